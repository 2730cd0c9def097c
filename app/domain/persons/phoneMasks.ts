/** What is shown of a number: its beginning and what stands from `tail` on, which counts from the end if negative. */
const masks = {
  customer: { head: 2, tail: 9, stars: '*******' },
  /** A lead that is still to become a customer. */
  lead: { head: 2, tail: -2, stars: '*******' },
  leadPackage: { head: 3, tail: 9, stars: '*******' },
  contract: { head: 3, tail: -4, stars: '****' },
};

/** Numbers are dialled in clear and shown like this. */
export function maskPhone(from: string | null | undefined, kind: keyof typeof masks = 'customer') {
  const phone = String(from ?? '');
  if (!phone) return '';
  const { head, tail, stars } = masks[kind];
  // Its two ends would meet: there is nothing between them to hide.
  if (phone.length < head - tail) return phone;
  // A landline number without its area code would otherwise show too much.
  const shown = tail === 9 && phone.length === 8 ? 1 : head;
  return phone.slice(0, shown) + stars + phone.slice(tail);
}
