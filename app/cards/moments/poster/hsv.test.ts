/*
 * Checks the colour conversions on a wheel with a radius of 50, whose middle is therefore at 50,
 * 50.
 */
import { colorAt, hexOf, placeOf } from './hsv';

const at = (x: number, y: number, brightness = 1) => hexOf({ ...colorAt({ x, y }, 50), brightness });

// Half way up means hue 90 and saturation 0.5, so red is 1 - 0.5 * 0.5 = 0.75 of 255, which is bf.
it.each([
  ['the middle', at(50, 50), '#ffffff'],
  ['the right', at(100, 50), '#ff0000'],
  ['far beyond the left', at(-400, 50), '#00ffff'],
  ['half way up', at(50, 25), '#bfff80'],
  ['the right in half the light', at(100, 50, 0.5), '#800000'],
])('%s of the wheel', (_place, color, hex) => expect(color).toBe(hex));

// The point is 20 left of the middle and 21 below it, a distance of 29 and so within the rim.
// Brightness plays no part in the place.
it('finds the point of a colour on the wheel', () => {
  const place = placeOf({ ...colorAt({ x: 30, y: 71 }, 50), brightness: 0.3 }, 50);
  expect(place.x).toBeCloseTo(30);
  expect(place.y).toBeCloseTo(71);
});
