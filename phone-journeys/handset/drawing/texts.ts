/*
 * Writes the texts and text boxes of views. `innerOf` finds the room inside border and padding,
 * `breakText` divides the pieces into lines for that width, and `drawLines` sets each line's runs
 * below the last. Fonts, widths and line breaks come from the layout's modules, so a change there
 * also moves what is painted here.
 */
import { fontOf, type TextStyle, widthOf } from '../layout/fonts.ts';
import type { Frame } from '../layout/layOut.ts';
import { breakText, inputOf, type Line, piecesOf } from '../layout/lines.ts';
import { INPUT_PADDING } from '../layout/styles.ts';
import type { View } from '../View.ts';
import { colorOf, type Pen } from './shapes.ts';

/** A view with what its border and padding leave. */
function innerOf({ width, height }: Frame, { name, props }: View) {
  const usual = name === 'AndroidTextInput' ? INPUT_PADDING : { Left: 0, Right: 0, Top: 0, Bottom: 0 };
  const taken = (end: keyof typeof usual, both: string, other = end) => {
    // The most particular padding wins: with `paddingLeft` 0, `paddingHorizontal` 8 and `padding`
    // 10 the left side gets 0, since only null and undefined are passed over. The usual padding
    // counts only if none is given.
    const padding = [end, other, both, ''].map((one) => props[`padding${one}`]).find((one) => one != null);
    return Number(padding ?? usual[end]) + Number(props[`border${end}Width`] ?? props.borderWidth ?? 0);
  };
  const left = taken('Left', 'Horizontal');
  const top = taken('Top', 'Vertical');
  return {
    left,
    top,
    width: width - left - taken('Right', 'Horizontal'),
    height: height - top - taken('Bottom', 'Vertical'),
  };
}

function drawLines(
  pen: Pen,
  lines: Line[],
  { left, top, width }: ReturnType<typeof innerOf>,
  align?: string,
) {
  for (const line of lines) {
    const rest = width - line.width;
    // In a width of 100 a line of 60 starts 20 further in for `center` and 40 for `right`. Any
    // other alignment starts at the left.
    const start = left + ({ center: rest / 2, right: rest }[align ?? ''] ?? 0);
    for (const { text, style, x } of line.runs) {
      pen.fillStyle = colorOf(style.backgroundColor) ?? 'transparent';
      pen.fillRect(start + x, top, widthOf(text, style), line.height);
      drawRun(pen, text, style, start + x, top + line.height / 2);
    }
    top += line.height;
  }
}

function drawRun(pen: Pen, text: string, style: TextStyle, x: number, middle: number) {
  const { fontSize = 14, color, textDecorationLine = '' } = style;
  pen.font = fontOf(style);
  pen.fillStyle = colorOf(color) ?? '#000';
  // The canvas places a text by its baseline, which lies 0.36 of the font size below the line's
  // middle: 5.04 points for a size of 14.
  pen.fillText(text, x, middle + fontSize * 0.36);
  const width = pen.measureText(text).width;
  if (textDecorationLine.includes('underline')) pen.fillRect(x, middle + fontSize * 0.45, width, 1);
  if (textDecorationLine.includes('through')) pen.fillRect(x, middle, width, 1);
}

/** Breaking a text once more may not find it wider than it was measured. */
const TOLERANCE = 0.4;

export function drawText(pen: Pen, frame: Frame, view: View) {
  const inner = innerOf(frame, view);
  const { textAlign, numberOfLines } = view.props;
  const { lines, isCut } = breakText(piecesOf(view), inner.width + TOLERANCE, numberOfLines);
  drawLines(pen, lines, inner, textAlign);
  if (isCut) {
    // Where a phone writes "…".
    pen.fillStyle = '#f0f';
    pen.fillRect(frame.width - 3, frame.height - 3, 3, 3);
  }
}

export function drawInput(pen: Pen, frame: Frame, view: View) {
  const inner = innerOf(frame, view);
  const { multiline, secureTextEntry, placeholderTextColor = '#aaa' } = view.props;
  const { text, isHint, style } = inputOf(view);
  // Hides a password behind as many dots as its length, but leaves the hint legible.
  const shown = secureTextEntry && !isHint ? '•'.repeat(text.length) : text;
  const pieces = [{ text: shown, style: isHint ? { ...style, color: placeholderTextColor } : style }];
  const { lines } = breakText(pieces, multiline ? inner.width : Infinity);
  const height = lines.reduce((sum, line) => sum + line.height, 0);
  // A box of one line is never wrapped and stands in the middle of the whole frame: 20 points of
  // text in a height of 40 start at 10. One of several lines starts below its padding.
  const top = multiline ? inner.top : (frame.height - height) / 2;
  drawLines(pen, lines, { ...inner, top }, style.textAlign);
}
