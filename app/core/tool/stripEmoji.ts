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

/** The server stores neither emoji nor arrows, stars and other drawn signs. */
export const stripEmoji = (text: string) => text.replace(EMOJI, '');
