/**
 * The range of signs that nobody sees, for a pattern. An iPhone puts some around a number that is copied from its
 * contacts, U+2006 between the letters of an unfinished Chinese word, and U+FFFC where somebody dictates. U+200D and
 * U+FE0F are none of them: emoji need those.
 */
export const UNSEEN = '\\u00ad\\u2006\\u200b\\u200e\\u200f\\u202a-\\u202e\\u2060-\\u206f\\ufeff\\ufffc';

/** Writes the wide digits and signs of Chinese keyboards as numbers have them. */
export const narrowed = (text: string) =>
  text.replace(/[\uff01-\uff5e]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - 0xfee0));
