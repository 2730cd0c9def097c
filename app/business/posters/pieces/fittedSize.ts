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
export const textWidth = (text: string) => [...text].reduce((width, character) => width + widthOf(character), 0);

/** Above this a line is rather made smaller than broken. */
const SMALLER = 0.75;
/** Lines don't break where it would suit best. */
const FILLED = 0.9;

type Room = { fontSize: number; width: number; lines?: number };

/**
 * The size at which a text has room: browsers can't shrink texts themselves, and a poster must look the same from
 * everywhere.
 */
export function fittedSize(text: string, { fontSize, width, lines = 1 }: Room) {
  const onOneLine = width / textWidth(text);
  if (lines === 1 || onOneLine >= fontSize * SMALLER) return Math.min(fontSize, onOneLine);
  return Math.min(fontSize * SMALLER, onOneLine * lines * FILLED);
}
