/*
 * Checks `placeAt` with one letter for each key, so that orders read as words.
 */
import { placeAt } from './placeAt';

it.each([
  ['a', 2, '', 'bca'],
  ['c', 0, '', 'cab'],
  ['a', 3, 'bd', 'cbadef'],
  ['f', 0, 'a', 'afbcde'],
  ['b', 5, 'f', 'acdebf'],
  ['b', 4, 'b', 'abcdef'],
  ['z', 1, '', 'abc'],
])('moves %s to place %i around the fixed rows "%s": %s', (key, place, fixed, result) => {
  // A result of three letters starts from "abc", where "z" is unknown.
  const keys = [...'abcdef'].slice(0, result.length);
  expect(placeAt(keys, [...fixed], key, place).join('')).toBe(result);
});
