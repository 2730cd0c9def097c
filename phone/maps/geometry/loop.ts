import type { Point } from './projection';

/** Whether the point is inside the loop. The ends of the loop count as joined. */
export function holds(loop: Point[], [x, y]: Point) {
  let isInside = false;
  loop.forEach(([toX, toY], index) => {
    const [fromX, fromY] = loop.at(index - 1)!;
    const crosses = toY > y !== fromY > y;
    if (crosses && x < ((fromX - toX) * (y - toY)) / (fromY - toY) + toX) isInside = !isInside;
  });
  return isInside;
}
