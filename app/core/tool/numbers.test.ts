/*
 * Shows how amounts are written, added and compared when they come as numbers, as texts or not at
 * all.
 */
import { bfcPrice, isSome, rangeText, sumOf } from './numbers';

// Rounding goes by the stored binary value: 2.675 is held slightly below and gives 2.67, while
// 0.125 is exact and goes up.
it.each([
  [15000, true, '1.5'],
  ['12.30', false, '12.3'],
  [1.005, false, '1'],
  [2.675, false, '2.67'],
  [0.125, false, '0.13'],
  [0, false, '0'],
  [100, false, '100'],
  ['', false, ''],
  [null, true, ''],
  ['面议', false, ''],
])('writes the price %p (in ten-thousands: %p) as %p', (value, inTenThousands, text) => {
  expect(bfcPrice(value, inTenThousands)).toBe(text);
});

it('adds up what comes as numbers and as texts', () => {
  expect(sumOf(['12', 11, null, undefined, '', '0.5'])).toBe(23.5);
});

it.each([
  ['0', false],
  ['0.00', false],
  [null, false],
  ['面议', false],
  ['0.5', true],
])('takes %p for more than none: %p', (amount, isMore) => expect(isSome(amount)).toBe(isMore));

// A low end of 0 is left out, and ends that are equal once written appear only once, even as
// number and text.
it.each([
  [80, 300.5, '80-300'],
  ['120.9', null, '120'],
  [0, 45, '45'],
  [5000, '5000', '5000'],
  [undefined, '', ''],
])('writes %p to %p as %p', (low, high, text) => {
  expect(rangeText(low, high, Math.floor)).toBe(text);
});
