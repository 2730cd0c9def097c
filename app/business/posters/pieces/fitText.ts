/** Widths of bold characters, as multiples of the font size. Other fonts are a little narrower. */
const widths: [characters: RegExp, width: number][] = [
  // The dot in Uighur names is as wide as a Chinese character in some fonts.
  [/[·\u2E80-\uFFFF]/, 1],
  [/[MW@%]/, 0.95],
  [/[A-Z&]/, 0.7],
  [/[\d\w+~]/, 0.6],
  [/./, 0.36],
];

const widthOf = (character: string) => widths.find(([characters]) => characters.test(character))?.[1] ?? 1;

/** The width of a text as a multiple of its font size. */
export const textWidth = (text: string) =>
  [...text].reduce((width, character) => width + widthOf(character), 0);

/** A line may shrink to this part of its size before it is broken into two. */
const SMALLER = 0.75;
/** Some room to spare, because no font has exactly these widths. */
export const SAFE = 0.97;

/** The height of a Chinese line as a multiple of the font size. All fonts use it. */
export const LINE = 1.35;

type Room = {
  fontSize: number;
  width: number;
  /** For two lines, if one would be too small */
  height?: number;
};

/** Breaks a text at the space nearest to its middle. If that is too far off, it breaks in the middle. */
export function inTwoLines(text: string) {
  const middle = Math.ceil(text.length / 2);
  const breaks = [...text.matchAll(/ |·|(?=[(（])/g)].map(({ 0: found, index }) => index + found.length);
  const offCentre = (at: number) => Math.abs(at - middle);
  const best = breaks.sort((one, other) => offCentre(one) - offCentre(other))[0] ?? 0;
  // At the dot of a name the break may be further from the middle.
  const tolerance = text[best - 1] === '·' ? 4 : 6;
  let at = offCentre(best) <= text.length / tolerance ? best : middle;
  // Not within a word or a number
  while (/\w\w/.test(text.slice(at - 1, at + 1))) at++;
  return [text.slice(0, at).trim(), text.slice(at).trim()];
}

/**
 * The lines of a text, and the font size at which they fit. Browsers
 * can't do this themselves, and a poster must look the same everywhere.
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
