/*
 * Checks that joining keeps distinct names and refuses a shared one.
 */
import { joined } from './joined.ts';

it('refuses two tables with one name', () => {
  expect(joined({ a: 1 }, { b: 2 })).toEqual({ a: 1, b: 2 });
  expect(() => joined({ a: 1 }, { b: 2, a: 1 })).toThrow('"a"');
});
