import { SAFE, textWidth } from '../pieces/fitText';
import type { ColumnPlace, Paragraph } from './PosterDocument';

/** Parts that stay on one line: a word, or a character with punctuation that may not begin a line. */
const PIECES = /[（《“「(]*(?:[\w&@'.+~-]+|.)[，。、；：！？…）》”」,.;:!?)]*/gsu;

/**
 * The number of lines that a text needs. `room` is the width as a multiple
 * of the font size. The result may be one too high, but never too low.
 */
export function countLines(text: string, room: number) {
  let lines = 0;
  for (const line of text.split('\n')) {
    lines++;
    let taken = 0;
    for (const piece of line.match(PIECES) ?? []) {
      const width = textWidth(piece);
      if (taken && taken + width > room) {
        lines++;
        taken = 0;
      }
      lines += Math.ceil(width / room) - 1;
      taken += width;
    }
  }
  return lines;
}

/** The least line height at which a text can still be read, as a multiple of the font size. */
const CLOSE = 1.25;
/** Below this size the writer's own line breaks are given up, to keep the letters larger. */
const SMALLEST = 0.75;
const STEP = 0.02;

const PROMPT_HEIGHT = 19.5;

function heightOf({ data, label, css, prompt }: Paragraph, column: number) {
  const { fontSize, lineHeight, indent = 0, width = column - indent, minHeight = 0 } = css;
  if (prompt) return Math.max(lineHeight, PROMPT_HEIGHT);
  const lines = countLines((label?.data ?? '') + data, (SAFE * width) / fontSize);
  return Math.max(lines * lineHeight, minHeight);
}

const inSize = (size: number, spacing: number) => (paragraph: Paragraph) => {
  const { fontSize, lineHeight, minHeight = 0 } = paragraph.css;
  const css = {
    ...paragraph.css,
    fontSize: fontSize * size,
    lineHeight: Math.min(lineHeight, fontSize * spacing) * size,
    minHeight: minHeight * size,
  };
  return { ...paragraph, css };
};

const runOn = (paragraph: Paragraph) => ({
  ...paragraph,
  data: paragraph.data
    .trim()
    .split(/\s*\n\s*/)
    .join(' '),
});

/**
 * Makes paragraphs fit into the height of a column: first the lines move closer, then the letters
 * get smaller. Browsers can't do this themselves, and a card must look the same everywhere.
 */
export function fitParagraphs(written: Paragraph[], { width, height, gap = 0 }: ColumnPlace) {
  if (!height) return written;
  const fits = (rows: Paragraph[]) =>
    rows.reduce((sum, row) => sum + heightOf(row, width) + gap, -gap) <= height;

  for (const [rows, smallest] of [[written, SMALLEST] as const, [written.map(runOn), STEP] as const]) {
    for (let size = 1; size >= smallest; size -= STEP) {
      for (const spacing of [Infinity, CLOSE]) {
        const fitted = rows.map(inSize(size, spacing));
        if (fits(fitted)) return fitted;
      }
    }
  }
  return written;
}
