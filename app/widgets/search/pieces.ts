/** A text in pieces, of which every second one is the keyword. Letters count in either case. */
export function piecesOf(text: string, keyword: string) {
  if (!keyword) return [text];
  const literally = keyword.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  return text.split(new RegExp(`(${literally})`, 'i'));
}
