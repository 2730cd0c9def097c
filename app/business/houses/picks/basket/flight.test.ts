/*
 * Checks `flightPath` with a curve down to the left, and with a straight drop that needs just one
 * point.
 */
import { flightPath } from './flight';

it('follows a curve that ends at its goal', () => {
  const path = flightPath({ x: 300, y: 400 }, { x: 120, y: 740 });
  expect(path).toHaveLength(21);
  expect(path[0].x).toBeCloseTo(-11.3, 1);
  expect(path[0].y).toBeCloseTo(-16.8, 1);
  expect(path.at(-1)!.x).toBe(-180);
  expect(path.at(-1)!.y).toBeCloseTo(340);
});

it('goes straight to a goal right below', () => {
  expect(flightPath({ x: 120, y: 100 }, { x: 120, y: 740 })).toEqual([{ x: 0, y: 640 }]);
});
