/*
 * Compares two values by content, going down through plain objects, arrays and the props of React
 * elements. Dates count by their time; anything else, such as a function, has to be identical.
 */
import { isValidElement } from 'react';

/**
 * The outermost values are level 0, so content is compared down to level 6. Below that only
 * identical values count as the same, which also ends the descent in circular content.
 */
const MOST_LEVELS = 6;

/** Whether two values have the same content, so that nothing would change if the second were drawn. */
export function sameContent(one: unknown, other: unknown, level = 0): boolean {
  if (Object.is(one, other)) return true;
  if (level > MOST_LEVELS || !isObject(one) || !isObject(other)) return false;
  if (one instanceof Date && other instanceof Date) return one.getTime() === other.getTime();
  if (isValidElement(one) && isValidElement(other))
    return one.type === other.type && one.key === other.key && sameContent(one.props, other.props, level + 1);
  if (!isPlain(one) || !isPlain(other) || Array.isArray(one) !== Array.isArray(other)) return false;

  // With equal counts, `in` still tells a missing name from one that is set to undefined.
  const names = Object.keys(one);
  return (
    names.length === Object.keys(other).length &&
    names.every((name) => name in other && sameContent(one[name], other[name], level + 1))
  );
}

type Content = Record<string, unknown>;
const isObject = (value: unknown): value is Content => typeof value === 'object' && value !== null;
const isPlain = (value: Content) =>
  [Object.prototype, Array.prototype].includes(Object.getPrototypeOf(value)) && !isValidElement(value);
