/** Writes a hotline "4001234567,123" as it is read out. */
export function formatOnlineNumber(text?: string | null) {
  if (!text) return '';
  const [number, extension] = text.split(',');
  const grouped = number.replace(/^(.{3})(.{3})(.{4})/, '$1 $2 $3 ');
  return extension ? `${grouped} 转 ${extension}` : grouped.trim();
}

/** The beginning of a text that fits where five and a half Chinese characters do. */
export function str10(text?: string | null) {
  let width = 0;
  return [...String(text ?? '')]
    .filter((character) => (width += character > '\u00ff' ? 2 : 1) <= 11)
    .join('');
}

/** The text before, in and after a search hit. */
export function strMatchPart(text?: string | null, keyword?: string | null): [string, string, string] {
  const start = text && keyword?.trim() ? text.indexOf(keyword) : -1;
  if (!text || !keyword || start < 0) return [text ?? '', '', ''];
  return [text.slice(0, start), keyword, text.slice(start + keyword.length)];
}

/** Joins those of the texts that aren't empty. */
export const joined = (texts: readonly (string | null | undefined | false)[], separator: string) =>
  texts.filter(Boolean).join(separator);

/** Allows a line break between "/" and a number. Without it the line would break inside the word before them. */
export const breakable = (text: string) => text.replace(/\/(?=\d)/g, '/\u200b');

const BLANKS: Record<number, string> = { 2: '\u2003\u2003', 3: '\u2002' };

/** Gives a label of two or three characters the width of four, so that it lines up with others. */
export const spread = (label: string) => [...label].join(BLANKS[label.length] ?? '');

// Characters that only together make one picture are joined by U+200D; U+FE0F asks for the coloured form.
const EMOJI = new RegExp(
  [
    '[\\u{1F000}-\\u{1FBFF}][\\u200D\\uFE0F]?',
    '[\\d*#]\\uFE0F\\u20E3',
    '[\\d#]\\u20E3',
    '[\\u203C-\\u3299]\\uFE0F\\u200D?',
    '[\\u2122-\\u2B55\\u303D\\u3030\\u00A9\\u00AE]',
  ].join('|'),
  'gu',
);

/** Without their signs, "820→835" and "①840" would be other numbers. */
const spellOut = (text: string) =>
  text
    .replace(/[→➔➡]\ufe0f?/g, '->')
    .replace(/[①-⑳]/g, (sign) => `(${sign.normalize('NFKC')})`)
    .replace(/[Ⅰ-ⅿ]/g, (sign) => sign.normalize('NFKC'))
    .replace(/≥/g, '>=')
    .replace(/≤/g, '<=')
    .replace(/≈/g, '约');

/** The server stores neither emoji nor arrows, stars and other drawn signs. */
export const stripEmoji = (text: string) => spellOut(text).replace(EMOJI, '');

/** What a form stores of a text. Blanks or emoji alone leave it empty. */
export const cleanText = (typed: string) => stripEmoji(typed.trim());

export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Whether one text begins with the other, as while somebody types. */
export const isTypedFurther = (one = '', other = '') => one.startsWith(other) || other.startsWith(one);
