import type { Point } from './projection';

export type Size = { width: number; height: number };

/** A place on the map, in kilometres, is on the screen at kilometres × `scale` + `x` (or `y`) points. */
export type Camera = { x: number; y: number; scale: number };

export const isSamePlace = (one: Camera, other: Camera) =>
  one.x === other.x && one.y === other.y && one.scale === other.scale;

/** Points for each kilometre: from several cities on the screen to a single block. */
const FARTHEST = 2.4;
const CLOSEST = 500;

/** Borders for the middle of the screen, in kilometres. */
const WEST = -85;
const EAST = 45;
const NORTH = -70;
const SOUTH = 18;

/** The allowed camera that is nearest to the wanted one. */
export function within({ width, height }: Size, wanted: Camera): Camera {
  'worklet';
  const scale = Math.min(Math.max(wanted.scale, FARTHEST), CLOSEST);
  return {
    scale,
    x: Math.min(Math.max(wanted.x, width / 2 - EAST * scale), width / 2 - WEST * scale),
    y: Math.min(Math.max(wanted.y, height / 2 - SOUTH * scale), height / 2 - NORTH * scale),
  };
}

/** Zooms while the land at the focus stays in its place on the screen. */
export function zoomed({ x, y, scale }: Camera, factor: number, focusX: number, focusY: number): Camera {
  'worklet';
  const next = Math.min(Math.max(scale * factor, FARTHEST), CLOSEST);
  const grown = next / scale;
  return { scale: next, x: focusX - (focusX - x) * grown, y: focusY - (focusY - y) * grown };
}

export const centred = ([x, y]: Point, scale: number, { width, height }: Size): Camera => ({
  scale,
  x: width / 2 - x * scale,
  y: height / 2 - y * scale,
});

/** Room at the edges of the screen, because a mark reaches beyond its place. */
const MARGIN = { x: 60, y: 90 };

/** The closest camera that shows all points, with a scale between `least` and `most`. */
export function fitting(points: Point[], size: Size, [least, most]: readonly [number, number]): Camera {
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  const [west, east, north, south] = [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)];
  const scale = Math.min(
    (size.width - 2 * MARGIN.x) / (east - west || Number.EPSILON),
    (size.height - 2 * MARGIN.y) / (south - north || Number.EPSILON),
  );
  const middle: Point = [(west + east) / 2, (north + south) / 2];
  return centred(middle, Math.min(Math.max(scale, least), most), size);
}
