/** Splits a text so that every second piece is the keyword, in upper or lower case. */
export function piecesOf(text: string, keyword: string, everywhere = false) {
  if (!keyword) return [text];
  const literally = keyword.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const pieces = text.split(new RegExp(`(${literally})`, 'i'));
  if (everywhere || pieces.length === 1) return pieces;
  const [before, found, ...rest] = pieces;
  return [before, found, rest.join('')];
}
