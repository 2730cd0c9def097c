type Rules = {
  /** Turns a typed text into the one that is stored. */
  clean: (typed: string) => string;
  maxLength: number;
  /** The keyboard writes each character at once, as that for numbers does. */
  isPlain: boolean;
};

export type TypedText = {
  /** What stands in the box. */
  shown: string;
  /** What is stored of it: clean, and never too long. */
  taken: string;
  isTooLong: boolean;
};

/** What an iPhone's pinyin on nine keys writes in place of a word until its characters are chosen. */
const STAND_INS = /[\u278b-\u2792\u263b]/g;
/** What keyboards put around and into a word that is still being written. */
const IN_WORDS = /[\s'\u2019\u278b-\u2792\u263b]/g;

/**
 * Reads what a box holds after a touch of the keyboard. Whatever the app changes in the box ends the word that is being
 * written there. So it takes only what is surely none, such as an emoji, and leaves the rest until he leaves the box.
 */
export function readTyped(typed: string, last: TypedText, { clean, maxLength, isPlain }: Rules): TypedText {
  const whole = clean(typed.replace(STAND_INS, ''));
  const isTooLong = whole.length > maxLength;
  const taken = isTooLong ? clean(cutTo(maxLength, whole, last.taken)) : whole;
  if (isPlain) return { shown: taken, taken, isTooLong: false };
  const { start, end } = changeBetween(last.shown, typed);
  const added = typed.slice(start, typed.length - end);
  const isUnwanted = clean(added).replace(IN_WORDS, '') !== added.replace(IN_WORDS, '');
  return { shown: isUnwanted ? whole : typed, taken, isTooLong };
}

/** Cuts what has been added since the last text, as keyboards do, and not the end of what was there before. */
function cutTo(most: number, text: string, last: string) {
  const { end } = last.length <= most ? changeBetween(last, text) : { end: 0 };
  const begin = text.slice(0, most - end).replace(/[\ud800-\udbff]$/, '');
  return begin + text.slice(text.length - end);
}

/** How many characters the texts share at their start and at their end. */
function changeBetween(last: string, next: string) {
  const shortest = Math.min(last.length, next.length);
  let start = 0;
  while (start < shortest && last[start] === next[start]) start++;
  let end = 0;
  while (end < shortest - start && last.at(-1 - end) === next.at(-1 - end)) end++;
  return { start, end };
}
