import type { View } from '../View.ts';
import { heightOf, type TextStyle, widthOf } from './fonts.ts';

/** A part of a text with one style, or a view among the letters. */
type Piece = { text: string; style: TextStyle; inline?: View };
type Run = { text: string; style: TextStyle; x: number };
export type Line = { runs: Run[]; width: number; height: number };

const styled = [
  'fontSize',
  'fontWeight',
  'fontFamily',
  'fontStyle',
  'lineHeight',
  'letterSpacing',
  'color',
  'textDecorationLine',
  'textAlign',
] as const;

export const styleOf = (props: View['props']): TextStyle =>
  Object.fromEntries(styled.filter((name) => props[name] != null).map((name) => [name, props[name]]));

export function piecesOf({ props, children }: Pick<View, 'props' | 'children'>, outer = {}): Piece[] {
  const style: TextStyle = { ...outer, ...styleOf(props) };
  return children.flatMap((child) => {
    if (child.name === 'RCTRawText') return { text: String(child.props.text ?? ''), style };
    // The ground of the outermost text is that of its whole box.
    const { backgroundColor = style.backgroundColor } = child.props;
    if (/VirtualText|RCTText/.test(child.name)) return piecesOf(child, { ...style, backgroundColor });
    return { text: '', style, inline: child };
  });
}

/** What a box shows: typed text, or a hint. */
export function inputOf(view: View) {
  const { text, value, defaultValue, placeholder } = view.props;
  const typed =
    text ||
    value ||
    defaultValue ||
    piecesOf(view)
      .map((piece) => piece.text)
      .join('');
  return { text: String(typed || placeholder || ''), isHint: !typed, style: styleOf(view.props) };
}

export const textOf = (view: View) =>
  view.name.includes('TextInput')
    ? inputOf(view).text
    : piecesOf(view)
        .map(({ text }) => text)
        .join('');

/** A line ends between words, and around each Chinese sign, but not before a comma or a slash or after an opening bracket. */
const word =
  /\n|[“（《「]*(?:[\u2e80-\u9fff\uf900-\ufaff\uff10-\uff5a]|[^\s\u2e80-\u9fff\uf900-\ufaff\uff00-\uffef“”]+|[\uff00-\uffef\u3000-\u303f“”])[，。、；：？！）》」”…%/]*[^\S\n]*|[^\S\n]+/g;

/** Widths are sums of many small ones. */
const TOLERANCE = 0.01;

export function breakText(pieces: Piece[], room: number, numberOfLines?: number) {
  const lines: Line[] = [];
  let line: Line = { runs: [], width: 0, height: 0 };
  /** Where the next word begins. The line's own width leaves spaces at its end out. */
  let end = 0;

  function finish() {
    lines.push(line);
    line = { runs: [], width: 0, height: 0 };
    end = 0;
  }
  function add(text: string, style: TextStyle) {
    const bare = widthOf(text.trimEnd(), style);
    if (end + bare > room + TOLERANCE && line.runs.length) finish();
    if (bare > room + TOLERANCE && [...text].length > 1) return [...text].forEach((sign) => add(sign, style));
    line.runs.push({ text, style, x: end });
    line.width = end + bare;
    line.height = Math.max(line.height, heightOf(text, style));
    end += widthOf(text, style);
  }

  for (const { text, style, inline } of pieces) {
    if (inline) {
      end += Number(inline.props.width) || 0;
      line.width = end;
      line.height = Math.max(line.height, Number(inline.props.height) || 0);
    }
    for (const part of text.match(word) ?? []) {
      if (part !== '\n') add(part, style);
      else {
        line.height ||= heightOf('中', style);
        finish();
      }
    }
  }
  // Also a line without letters has a height, unless the whole text is empty.
  if (!line.height && pieces.some(({ text }) => text)) line.height = heightOf('中', pieces[0].style);
  if (line.height || !lines.length) lines.push(line);
  const isCut = !!numberOfLines && lines.length > numberOfLines;
  return { lines: isCut ? lines.slice(0, numberOfLines) : lines, isCut };
}
