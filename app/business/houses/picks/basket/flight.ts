import type { TouchPoint } from '../pickTick';

const CURVATURE = 0.02;
/** Distance between two points of the path. */
const STEP = Math.sqrt(500);

/** The path of a thrown object, as offsets from its start. It rises first, then falls to its goal. */
export function flightPath(from: TouchPoint, to: TouchPoint): TouchPoint[] {
  const way = { x: to.x - from.x, y: to.y - from.y };
  // Straight up or down there is no curve.
  if (Math.abs(way.x) < 1) return [way];
  const slope = (way.y - CURVATURE * way.x ** 2) / way.x;
  const heightAt = (x: number) => CURVATURE * x ** 2 + slope * x;

  const path: TouchPoint[] = [];
  let x = 0;
  while (x !== way.x) {
    const next = x + (Math.sign(way.x) * STEP) / Math.hypot(2 * CURVATURE * x + slope, 1);
    x = Math.abs(next) > Math.abs(way.x) ? way.x : next;
    path.push({ x, y: heightAt(x) });
  }
  return path;
}
