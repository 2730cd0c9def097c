/** Widths of characters in parts of the font's size. Bold ones, to be on the safe side. */
const widths: [characters: RegExp, width: number][] = [
  [/[\u2E80-\uFFFF]/, 1],
  [/[MW@%]/, 0.95],
  [/[A-Z&]/, 0.7],
  [/[\d\w+~]/, 0.6],
  [/./, 0.36],
];

const widthOf = (character: string) => widths.find(([characters]) => characters.test(character))?.[1] ?? 1;

/** How wide a text is, in parts of its font's size. */
export const textWidth = (text: string) =>
  [...text].reduce((width, character) => width + widthOf(character), 0);

/** A line is rather made this much smaller than broken. */
const SMALLER = 0.75;
/** No font is exactly that wide, and lines don't break where it would suit best. */
export const SAFE = 0.97;
const FILLED = 0.88;

/** Lines are as high as Chinese ones are, whatever font the phone has. */
export const LINE = 1.35;

type Room = { fontSize: number; width: number; /** For two lines, if one is too small */ height?: number };

/**
 * The size at which a text has room: browsers can't shrink texts themselves, and a poster must look the same from
 * everywhere.
 */
export function fittedSize(text: string, { fontSize, width, height = 0 }: Room) {
  const onOneLine = (SAFE * width) / textWidth(text);
  if (!height || onOneLine >= fontSize * SMALLER) return Math.min(fontSize, onOneLine);
  return Math.min(fontSize * SMALLER, height / LINE / 2, onOneLine * 2 * FILLED);
}
