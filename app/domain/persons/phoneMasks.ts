/**
 * `head` is how many characters are shown at the beginning. At the end, the characters from `tail` on are
 * shown; a negative `tail` counts from the end.
 */
const masks = {
  customer: { head: 2, tail: 9, stars: '*******' },
  /** For leads that aren't customers yet. */
  lead: { head: 2, tail: -2, stars: '*******' },
  leadPackage: { head: 3, tail: 9, stars: '*******' },
  contract: { head: 3, tail: -4, stars: '****' },
};

/** Masks a number for the screen. Dialling needs the full one. */
export function maskPhone(from: string | null | undefined, kind: keyof typeof masks = 'customer') {
  const phone = String(from ?? '');
  if (!phone) return '';
  const { head, tail, stars } = masks[kind];
  // Too short to have anything between its two ends that could be masked.
  if (phone.length < head - tail) return phone;
  // A landline number without area code is short: of its first digits only one is shown.
  const shown = tail === 9 && phone.length === 8 ? 1 : head;
  return phone.slice(0, shown) + stars + phone.slice(tail);
}

/** What is shown of a number before and after its stars. Without any, both are the whole number. */
function endsOf(phone: string) {
  const shown = phone.split('*');
  return { head: shown[0], tail: shown.at(-1)! };
}

/**
 * Whether two numbers may be the same one though the office has masked one of them, or both. It doesn't always take as
 * many stars, and stars alone tell nothing.
 */
export function mayBeSamePhone(first: string, second: string) {
  if (!first.includes('*') && !second.includes('*')) return first === second;
  const [one, other] = [endsOf(first), endsOf(second)];
  return (
    [one, other].every(({ head, tail }) => head || tail) &&
    (one.head.startsWith(other.head) || other.head.startsWith(one.head)) &&
    (one.tail.endsWith(other.tail) || other.tail.endsWith(one.tail))
  );
}
