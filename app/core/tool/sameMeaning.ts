/** The names of fields that hold no amount, even if it looks like one: a room 12.10 isn't the room 12.1. */
const TEXTS = /(name|number|remark|content|title|password|lineRoom)$/i;

/** Servers write "100.0" where the broker typed "100". */
const worded = (value: unknown, isText: boolean) =>
  !isText && /^\d+[.]\d+$/.test(String(value)) ? String(value).replace(/[.]?0+$/, '') : String(value).trim();

const isNothing = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && !value.length);

/**
 * Whether two values of a record say the same, in whatever words: nobody has changed anything between them. `name` is
 * the name of their field.
 */
export function sameMeaning(one: unknown, other: unknown, name: PropertyKey = ''): boolean {
  if (Object.is(one, other)) return true;
  if (isNothing(one) || isNothing(other)) return isNothing(one) && isNothing(other);
  if (!isObject(one) || !isObject(other)) {
    const isText = TEXTS.test(String(name));
    return !isObject(one) && !isObject(other) && worded(one, isText) === worded(other, isText);
  }
  if (Array.isArray(one) !== Array.isArray(other)) return false;
  return Object.keys({ ...one, ...other }).every((field) => sameMeaning(one[field], other[field], field));
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
