import type { Point } from '../geometry/projection.ts';

/** Coordinates of paths are whole metres, not kilometres. */
export const METRES = 1000;

export const write = ([x, y]: Point) => `${Math.round(x * METRES)} ${Math.round(y * METRES)}`;

export const straight = (points: Point[], closed = false) =>
  'M' + points.map(write).join('L') + (closed ? 'Z' : '');

/** A curve through all points. */
export function smooth(points: Point[], closed = false) {
  const at = (index: number) =>
    closed
      ? points[(index + points.length) % points.length]
      : points[Math.min(Math.max(index, 0), points.length - 1)];
  const bends = points.slice(closed ? 0 : 1).map((_, step) => {
    const index = closed ? step : step + 1;
    const [before, from, to, after] = [at(index - 2), at(index - 1), at(index), at(index + 1)];
    const leave: Point = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6];
    const arrive: Point = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6];
    return `C${write(leave)} ${write(arrive)} ${write(to)}`;
  });
  return `M${write(at(closed ? -1 : 0))}${bends.join('')}${closed ? 'Z' : ''}`;
}

/** A number between -1 and 1 that looks random, but is always the same for the same place. */
export function chance(x: number, y: number) {
  const number = Math.sin(x * 127.1 + y * 311.7) * 43758.5453;
  return (number - Math.floor(number)) * 2 - 1;
}

function bend(from: Point, to: Point, depth: number): Point[] {
  if (!depth) return [];
  // Two regions draw their common border from opposite ends. Both must get the same line.
  const side = from[0] < to[0] || (from[0] === to[0] && from[1] < to[1]) ? 1 : -1;
  const by = side * 0.16 * chance(from[0] + to[0], from[1] + to[1]);
  const middle: Point = [
    (from[0] + to[0]) / 2 + (to[1] - from[1]) * by,
    (from[1] + to[1]) / 2 - (to[0] - from[0]) * by,
  ];
  return [...bend(from, middle, depth - 1), middle, ...bend(middle, to, depth - 1)];
}

/** Makes straight borders look natural. They still go through the same corners. */
export const weathered = (corners: Point[]) =>
  corners.flatMap((corner, index) => [corner, ...bend(corner, corners[(index + 1) % corners.length], 4)]);
