/*
 * Checks `readTyped` and `readNumber` without drawing a box. What `readTyped` returns for one text
 * is the `last` of the next, as in the real box, so a case can play several touches of the
 * keyboard. `shown` and `taken` are compared apart, because an unfinished word may stay in the box
 * while something shorter is stored.
 */
import { stripEmoji } from '../tool/texts';
import { readNumber, readTyped } from './typedText';

const trimmed = (typed: string) => typed.trim();
const rules = { clean: trimmed, maxLength: 10, isPlain: false };
const nothing = { shown: '', taken: '', isTooLong: false };

/** Types one text after the other, as a keyboard reports them, and returns what comes of it. */
const type = (texts: readonly string[], own: Partial<typeof rules> = {}) =>
  texts.reduce((last, text) => readTyped(text, last, { ...rules, ...own }), nothing);

// An emoji at the end leaves the box at once. Before 李 it stays, since removing it there would
// move the cursor. "→" stays as well, because its stored form "->" is longer.
it.each([
  ['letters of a word over the limit', ['wang xiao m', 'wang xiao ming'], 'wang xiao ming', 'wang xiao'],
  ['its characters', ['wang xiao ming', '王小明'], '王小明', '王小明'],
  ['a word on nine keys', ['王', '王➋', '王➋➌☻'], '王➋➌☻', '王'],
  ['apostrophes between syllables', ["xi'an"], "xi'an", "xi'an"],
  ['blanks around a name', [' 王 '], ' 王 ', '王'],
  ['an emoji', ['王', '王👍'], '王', '王'],
  ['signs that nobody sees around a copied name', ['\u202d王小明\u202c'], '\u202d王小明\u202c', '王小明'],
  ['an emoji before other words', ['王李', '王👍李'], '王👍李', '王李'],
  ['an arrow', ['820', '820→'], '820→', '820->'],
  ['the end of a dictated name', ['王小明。', '王小明。\ufffc'], '王小明。\ufffc', '王小明'],
  ['a word beside signs that came from elsewhere', ['①层w', '①层wu'], '①层wu', '(1)层wu'],
])('leaves what may be half a word in the box, and stores what fits: %s', (_, texts, shown, taken) => {
  // The signs stood there before he began to type.
  const stored = texts[0].startsWith('①') ? { shown: '①层', taken: '①层', isTooLong: false } : nothing;
  const typed = texts.reduce(
    (last, text) => readTyped(text, last, { ...rules, isLine: true, clean: (one) => stripEmoji(one).trim() }),
    stored,
  );
  expect(typed).toMatchObject({ shown, taken });
});

// What stood behind the cursor is kept, and the new part gives way. From "01234567" to
// "01王小明234567" the last six characters are shared, so four of the ten places are left for "01王小".
// If the last text was itself over the limit, the end is cut instead.
it.each([
  ['at the end', '0123456789', '0123456789王', '0123456789'],
  ['in the middle', '0123456789', '01234王明56789', '0123456789'],
  ['partly', '01234567', '01王小明234567', '01王小234567'],
  ['of a pasted text', '', '0123456789王小明', '0123456789'],
  ['of a repeated one', 'aaaa', 'aaaabaaaaaaa', 'aaaabaaaaa'],
  ['of one that was stored too long', '0123456789王小明', '0123456789王小', '0123456789'],
  ['without half an emoji', '', '012345678👍', '012345678'],
  ['before an emoji that begins like it', '01234567👍', '01234567👎👍', '01234567👍'],
])('cuts what he has added: %s', (_, last, next, taken) => {
  expect(readTyped(next, { shown: last, taken: last, isTooLong: false }, rules)).toMatchObject({
    shown: next,
    taken,
    isTooLong: true,
  });
});

it('calls no text too long of which only a blank is cut', () => {
  const clean = (typed: string) => typed;
  expect(type(['0123456789 '], { clean })).toMatchObject({ taken: '0123456789', isTooLong: false });
});

// Cut first, the eleven characters "+86 138 000" would leave only 138000.
it('cleans a pasted number before it is cut', () => {
  const clean = (typed: string) => typed.replace(/^\+86|\s/g, '');
  expect(type(['\u202d+86 138 0000 0001\u202c'], { clean, maxLength: 11, isPlain: true })).toMatchObject({
    shown: '13800000001',
    taken: '13800000001',
  });
});

// Commas go only where three digits follow each, so "3,5" stays as it was typed.
it.each([
  ['3。5', '3.5'],
  ['９０００', '9000'],
  ['100 ', '100'],
  ['1,234，567.5', '1234567.5'],
  ['3,5', '3,5'],
])('reads the number "%s" as "%s"', (typed, number) => expect(readNumber(typed)).toBe(number));
