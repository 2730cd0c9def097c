import { SAFE, textWidth } from '../pieces/fitText';
import type { ColumnPlace, Paragraph } from './PosterDocument';

/** What stays on one line: a word, or a character with the punctuation that may not begin the next one. */
const PIECES = /[（《“「(]*(?:[\w&@'.+~-]+|.)[，。、；：！？…）》”」,.;:!?)]*/gsu;

/** How many lines a text takes in `room`, which is given in parts of its font's size. It's rather one more than needed. */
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

/** Lines that stand as close as one can still read them, in parts of their font's size */
const CLOSE = 1.25;
/** Letters don't get smaller than this for lines that the writer broke where he liked. */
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
 * Paragraphs as they have room in a column that is only so high: their lines come closer, then the letters get smaller.
 * Browsers can't shrink texts themselves, and a card must look the same from everywhere.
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
