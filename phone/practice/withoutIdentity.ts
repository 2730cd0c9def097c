/**
 * Walks through arrays and plain objects and puts '***' in place of what stands under a matching
 * key.
 */
const IDENTITY = /^(certNo|cardId|cardNumber|cardFrontUrl|cardBackUrl|idCard.*)$/;

/** A copy without names and numbers of identity cards. */
export function withoutIdentity<T>(value: T): T {
  if (Array.isArray(value)) return value.map(withoutIdentity) as T;
  // Primitives, null and class instances come back as they are, not copied.
  if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
  return Object.fromEntries(
    Object.entries(value).map(([key, inner]) => [
      key,
      inner && IDENTITY.test(key) ? '***' : withoutIdentity(inner),
    ]),
  ) as T;
}
