/** A text in pieces, of which every second one is the keyword. Letters count in either case. */
export function piecesOf(text: string, keyword: string, everywhere = false) {
  if (!keyword) return [text];
  const literally = keyword.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const pieces = text.split(new RegExp(`(${literally})`, 'i'));
  if (everywhere || pieces.length === 1) return pieces;
  const [before, found, ...rest] = pieces;
  return [before, found, rest.join('')];
}
