/*
 * Checks the arithmetic of `moved` with plain points, without gestures or a screen.
 */
import { moved, type Touch, UNTOUCHED } from './framing';

const finger = (x: number, y = 0) => ({ x, y });
const still = UNTOUCHED.shift;

test('one finger moves a photo from where it was left, two zoom it', () => {
  const left = { scale: 1, shift: { x: 10, y: 0 } };
  const pan: Touch = { fingers: [finger(0)], shift: left.shift };
  // 35 / 1.75 = 20 is added to the 10 from before, and 70 / 1.75 = 40 to 0.
  expect(moved(left, pan, [finger(35, 70)])).toEqual({ scale: 1, shift: { x: 30, y: 40 } });

  const pinch: Touch = { fingers: [finger(0), finger(100)], shift: still };
  // The distance grows from 100 to 170, so the scale gains 0.7 / 7 = 0.1, and gains it again when
  // the same fingers are reported once more.
  const once = moved(UNTOUCHED, pinch, [finger(0), finger(170)]);
  expect(once.scale).toBeCloseTo(1.1);
  expect(moved(once, pinch, [finger(0), finger(170)]).scale).toBeCloseTo(1.2);
});

test.each<[string, Touch['fingers'], Touch['fingers']]>([
  ['would get too small', [finger(0), finger(700)], [finger(0), finger(0)]],
  ['is touched by two fingers at one point', [finger(5), finger(5)], [finger(0), finger(50)]],
  ['has lost one of two fingers', [finger(0), finger(100)], [finger(60)]],
  ['has a third finger on it', [finger(0), finger(100)], [finger(0), finger(9), finger(200)]],
])('a photo keeps its framing when it %s', (_, fingers, now) => {
  // Pinching 700 down to 0 would take off 1/7 and leave about 0.76, below the limit of 0.8.
  const framing = { scale: 0.9, shift: still };
  expect(moved(framing, { fingers, shift: still }, now)).toBe(framing);
});
