/** Servers write "100.0" where the broker typed "100". */
const worded = (value: unknown) =>
  /^\d+[.]\d+$/.test(String(value)) ? String(value).replace(/[.]?0+$/, '') : String(value).trim();

const isNothing = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

/** Whether two values of a record say the same, in whatever words: nobody has changed anything between them. */
export function sameMeaning(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (isNothing(one) || isNothing(other)) return isNothing(one) && isNothing(other);
  if (!isObject(one) || !isObject(other))
    return !isObject(one) && !isObject(other) && worded(one) === worded(other);
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  return Object.keys({ ...one, ...other }).every((name) => sameMeaning(one[name], other[name]));
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
