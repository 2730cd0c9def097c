const STRONG = /^<strong\s+class=['"]?strong['"]?\s*>$/i;
/** Only what begins like a mark is one: a visitor may have looked for rooms < 200㎡. */
const MARK = /(<\/?[a-z][^<>]*>)/i;

/** What a visitor did, piece by piece, with what matters highlighted. It is text and never becomes a page. */
export function interactionPieces(sentence: string | null | undefined) {
  let isStrong = false;
  return (sentence ?? '').split(MARK).flatMap((piece, index) => {
    // Every second piece is a mark.
    if (index % 2) isStrong = STRONG.test(piece);
    return index % 2 || !piece ? [] : [{ text: piece, isStrong }];
  });
}
