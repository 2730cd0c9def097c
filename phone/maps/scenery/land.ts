import type { CityMap } from '../../../app/domain/replies/places.ts';
import type { Camera, Size } from '../geometry/camera.ts';
import { toPoint } from '../geometry/projection.ts';
import { beyond, green, lakeShores, mains, trunks } from './landscape.ts';
import { METRES, smooth, straight, weathered } from './lines.ts';
import { streetsOf } from './streets.ts';
import { tints } from './tints.ts';

/** Streets and houses show from these scales on. */
const WIDE_STREETS = 26;
const NARROW_STREETS = 90;
const HOUSES = 140;

/** A path in metres, with SVG's names for how it looks. */
export type Shape = {
  d: string;
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  strokeOpacity?: number;
  strokeDasharray?: number[];
};

const outlineOf = ({ outline }: CityMap['regions'][number]) =>
  outline.length
    ? straight(weathered(outline.map(([latitude, longitude]) => toPoint({ latitude, longitude }))), true)
    : '';

/** The background of the map. Later shapes cover earlier ones. */
export function landAt({ x, y, scale }: Camera, { width, height }: Size, city?: CityMap) {
  const area = {
    west: -x / scale,
    east: (width - x) / scale,
    north: -y / scale,
    south: (height - y) / scale,
  };
  const streets = scale > WIDE_STREETS && streetsOf(area, scale > NARROW_STREETS, scale > HOUSES);
  const outlines = (city?.regions ?? []).map(outlineOf).join('');
  /** Converts a width on the screen to a width on the land. */
  const points = (count: number) => (count * METRES) / scale;
  /** Roads get wider when the map is zoomed in, but less than the land. */
  const road = (width: number) => points(width * Math.min(Math.max((scale / 8) ** 0.42, 0.8), 5));

  const ground: Shape[] = [
    { d: beyond, fill: tints.beyond },
    { d: outlines, fill: tints.land, stroke: tints.land, strokeWidth: points(1.5) },
  ];
  const inland: Shape[] = [
    ...(streets
      ? [
          { d: streets.houses, fill: tints.house },
          { d: streets.narrow, stroke: tints.street, strokeWidth: road(1.6) },
          { d: streets.wide, stroke: tints.street, strokeWidth: road(2.6) },
        ]
      : []),
    { d: green, fill: tints.green },
    { d: lakeShores, fill: tints.water },
  ];
  const above: Shape[] = [
    { d: mains, stroke: tints.kerb, strokeWidth: road(2.6) },
    { d: mains, stroke: tints.street, strokeWidth: road(1.8) },
    { d: trunks, stroke: tints.trunkKerb, strokeWidth: road(3.2) },
    { d: trunks, stroke: tints.trunk, strokeWidth: road(2.2) },
    {
      d: outlines,
      stroke: tints.border,
      strokeWidth: points(1),
      strokeDasharray: [points(4), points(3)],
      strokeOpacity: 0.8,
    },
    ...(city?.lines ?? []).map(({ colour, stations }) => ({
      d: smooth(stations.map(toPoint)),
      stroke: colour,
      strokeOpacity: 0.45,
      strokeWidth: points(scale > WIDE_STREETS ? 3 : 1.6),
    })),
  ];
  return {
    ground,
    /** Has to be cut off at the coast. */
    inland,
    coast: outlines + beyond,
    above,
  };
}
