const STRONG = /^<strong\s+class=['"]?strong['"]?\s*>$/i;
/** Only a "<" with a letter after it begins a tag: a visitor may have searched for rooms < 200㎡. */
const MARK = /(<\/?[a-z][^<>]*>)/i;

/** Splits the server's HTML sentence into plain and highlighted texts. It is never shown as HTML. */
export function interactionPieces(sentence: string | null | undefined) {
  let isStrong = false;
  return (sentence ?? '').split(MARK).flatMap((piece, index) => {
    // Every second piece is a tag.
    if (index % 2) isStrong = STRONG.test(piece);
    return index % 2 || !piece ? [] : [{ text: piece, isStrong }];
  });
}
