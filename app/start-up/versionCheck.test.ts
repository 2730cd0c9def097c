/*
 * Covers parts of several digits, and missing parts, which count as zero.
 */
import { isOlder } from './versionCheck';

it.each([
  ['1.9.10', '1.10.0', true],
  ['1.10.0', '1.9.10', false],
  ['2.0', '2.0.0', false],
  ['2.0', '2.0.1', true],
  ['1.0.0', '1.0.0', false],
])('%s is older than %s: %s', (version, other, expected) => expect(isOlder(version, other)).toBe(expected));
