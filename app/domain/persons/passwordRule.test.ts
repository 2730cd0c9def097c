/*
 * Tries both length limits, 6 and 16, and passwords of a single kind, where punctuation and spaces
 * count together.
 */
import { passwordRule } from './passwordRule';

it.each([
  ['abc12', false],
  ['abcdef', false],
  ['ABCDEF', false],
  ['123456', false],
  ['()!? ，', false],
  ['abcDEF', true],
  ['12345，', true],
  ['a1b2c3d4e5f6g7h8', true],
  ['a1b2c3d4e5f6g7h8i', false],
])('takes %s for a new password: %s', (password, isGood) => expect(passwordRule(password)).toBe(isGood));
