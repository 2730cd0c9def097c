import { narrowed, UNSEEN } from '../../domain/copiedSigns';

type Rules = {
  /** Turns a typed text into the one that is stored. */
  clean: (typed: string) => string;
  maxLength: number;
  /** The keyboard writes each character at once, as that for numbers does. */
  isPlain: boolean;
  /** A name, a room number or a search: dictation ends also that as a sentence. */
  isLine?: boolean;
  /** It is cut only once pasted words such as "手机号：" are gone. They would cost the number its end. */
  isNumber?: boolean;
};

export type TypedText = {
  /** What stands in the box. */
  shown: string;
  /** What is stored of it: clean, and never too long. */
  taken: string;
  isTooLong: boolean;
};

/**
 * What an iPhone's pinyin on nine keys writes in place of a word until its characters are chosen, and what nobody sees
 * of a copied text.
 */
const STAND_INS = new RegExp(`[\\u278b-\\u2792\\u263b${UNSEEN}]`, 'g');
const FULL_STOP = /。\s*$/;
/** What keyboards put around and into a word that is still being written. */
const IN_WORDS = new RegExp(`[\\s'\\u2019]|${STAND_INS.source}`, 'g');

const WORDS = /[^\d\s.,+()*#-]/;

/** Reads a number as Chinese keyboards and spreadsheets write it, such as "３。５" or "9,000". */
export function readNumber(typed: string) {
  const plain = narrowed(typed).replace('。', '.').trim();
  return /^\d{1,3}(,\d{3})+([.]\d*)?$/.test(plain) ? plain.replaceAll(',', '') : plain;
}

/**
 * Reads what a box holds after a touch of the keyboard. Whatever the app changes in the box ends the word that is being
 * written there. So it takes only what is surely none, such as an emoji, and leaves the rest until he leaves the box:
 * also a sign that becomes longer, such as an arrow, and whatever would move an Android's cursor.
 */
export function readTyped(typed: string, last: TypedText, rules: Rules): TypedText {
  const { clean, maxLength, isPlain, isLine, isNumber } = rules;
  const meant = typed.replace(STAND_INS, '');
  const whole = clean(isLine ? meant.replace(FULL_STOP, '') : meant);
  const isCut = whole.length > maxLength && !(isNumber && WORDS.test(whole));
  const taken = isCut ? clean(cutTo(maxLength, whole, last.taken)) : whole;
  // Nobody misses a blank.
  const isTooLong = taken.trim() !== whole.trim();
  if (isPlain) return { shown: taken, taken, isTooLong };
  const { start, end } = changeBetween(last.shown, typed);
  const added = typed.slice(start, typed.length - end).replace(IN_WORDS, '');
  const wanted = clean(added).replace(IN_WORDS, '');
  const isUnwanted = wanted !== added && wanted.length <= added.length;
  // In the middle of a text the cursor moves in proportion to the new length.
  const movesCursor = !!end && whole.length !== typed.length;
  return { shown: isUnwanted && !movesCursor ? whole : typed, taken, isTooLong };
}

/** Cuts what has been added since the last text, as keyboards do, and not the end of what was there before. */
function cutTo(most: number, text: string, last: string) {
  const { end } = last.length <= most ? changeBetween(last, text) : { end: 0 };
  const begin = text.slice(0, most - end).replace(/[\ud800-\udbff]$/, '');
  return begin + text.slice(text.length - end);
}

/** How much the texts share at their start and at their end. An emoji, which has two halves, counts only whole. */
function changeBetween(last: string, next: string) {
  const shortest = Math.min(last.length, next.length);
  let start = 0;
  while (start < shortest && last[start] === next[start]) start++;
  if (/[\ud800-\udbff]$/.test(next.slice(0, start))) start--;
  let end = 0;
  while (end < shortest - start && last.at(-1 - end) === next.at(-1 - end)) end++;
  if (/^[\udc00-\udfff]/.test(next.slice(next.length - end))) end--;
  return { start, end };
}
