/** Widths of characters in parts of the font's size. Bold ones, to be on the safe side. */
const widths: [characters: RegExp, width: number][] = [
  // The dot within Uighur names is as wide as a character in some Chinese fonts.
  [/[·\u2E80-\uFFFF]/, 1],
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
/** No font is exactly that wide. */
export const SAFE = 0.97;

/** Lines are as high as Chinese ones are, whatever font the phone has. */
export const LINE = 1.35;

type Room = { fontSize: number; width: number; /** For two lines, if one is too small */ height?: number };

/** Two lines look intended when they are about equally long: broken at a space near the middle, or in the middle. */
export function inTwoLines(text: string) {
  const middle = Math.ceil(text.length / 2);
  const breaks = [...text.matchAll(/ |·|(?=[(（])/g)].map(({ 0: found, index }) => index + found.length);
  const offCentre = (at: number) => Math.abs(at - middle);
  const best = breaks.sort((one, other) => offCentre(one) - offCentre(other))[0] ?? 0;
  // A name is rather broken at its dot.
  const tolerance = text[best - 1] === '·' ? 4 : 6;
  let at = offCentre(best) <= text.length / tolerance ? best : middle;
  // Not within a word or a number
  while (/\w\w/.test(text.slice(at - 1, at + 1))) at++;
  return [text.slice(0, at).trim(), text.slice(at).trim()];
}

/**
 * A text in its lines, and the size at which they have room: browsers can't shrink texts themselves, and a poster must
 * look the same from everywhere.
 */
export function fitText(written: string | null | undefined, { fontSize, width, height = 0 }: Room) {
  const text = String(written ?? '');
  const onOneLine = (SAFE * width) / textWidth(text);
  const lines = inTwoLines(text);
  const onTwoLines = Math.min(height / LINE / 2, (SAFE * width) / Math.max(...lines.map(textWidth)));
  return onOneLine >= Math.min(fontSize * SMALLER, onTwoLines)
    ? { text, fontSize: Math.min(fontSize, onOneLine) }
    : { text: lines.join('\n'), fontSize: Math.min(fontSize, onTwoLines) };
}
