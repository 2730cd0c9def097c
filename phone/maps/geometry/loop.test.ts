import { holds } from './loop';
import type { Point } from './projection';

/** Like a U, open at the top. The line ends shortly before the place where it began. */
const loop: Point[] = [
  [0, 0],
  [2, 0],
  [2, 6],
  [4, 6],
  [4, 0],
  [6, 0],
  [6, 8],
  [0, 8],
];

it.each([
  ['one arm', [1, 3], true],
  ['the foot', [3, 7], true],
  ['between the arms', [3, 3], false],
  ['beside it', [7, 3], false],
  ['level with a corner', [-1, 6], false],
] as [string, Point, boolean][])('knows what a drawn loop holds: %s', (_, point, isInside) =>
  expect(holds(loop, point)).toBe(isInside),
);
