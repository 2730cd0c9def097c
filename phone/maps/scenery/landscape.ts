/*
 * Turns coordinates typed in by hand into the fixed scenery of the map: path strings for land,
 * hills, lakes and roads, and a list of names with their places. Corners go through the projection
 * first. After that coasts are roughened into straight pieces, while roads and blobs become
 * curves. All of it is worked out once, when the module loads, so helpers and tables have to stand
 * above the constants that use them. The camera plays no part here, and landAt picks the widths
 * and colours for each scale.
 */
import { type Point, toPoint } from '../geometry/projection.ts';
import { chance, smooth, straight, weathered } from './lines.ts';
import { tints } from './tints.ts';

/**
 * The tables below give latitude first, but a point is [x, y], with the east-west value first.
 * Going through here keeps the two orders from being mixed up.
 */
const pointAt = (latitude: number, longitude: number) => toPoint({ latitude, longitude });

/** "22.69,113.78 22.81,113.72": latitude and longitude of each corner. */
const read = (line: string) =>
  line.split(' ').map((corner) => {
    // Exactly one space may stand between corners. A second one would yield an empty corner, read
    // as latitude 0 with no longitude. That is why each piece of a long string ends with a space
    // before the next is added.
    const [latitude, longitude] = corner.split(',').map(Number);
    return pointAt(latitude, longitude);
  });

/** What lies around the practice city: both banks of the river, and the land across the bay. */
export const beyond = [
  '22.6,113.84 22.69,113.785 22.81,113.72 22.95,113.6 23.04,113.52 23.06,113.42 23.9,113.42 23.9,115.4 ' +
    '22.72,115.4 22.66,114.9 22.56,114.56 22.52,114.45 22.62,114.325 22.64,114.2 22.62,114',
  '23.9,113.43 23.07,113.43 22.98,113.52 22.8,113.6 22.6,113.62 22.42,113.6 22.24,113.6 21.8,113.4 21.8,112.3 ' +
    '23.9,112.3',
  '22.494,114.03 22.511,114.092 22.517,114.128 22.538,114.205 22.553,114.24 22.5,114.3 22.44,114.42 22.25,114.3 ' +
    '22.2,114.1 22.32,113.95 22.43,113.95',
]
  .map((coast) => straight(weathered(read(coast)), true))
  .join('');

/**
 * The radius is in kilometres, like the projected points. Flatness scales the north-south reach
 * only: 0.45 is a wide, low shape, 1.3 one that is taller than wide. Entries of greens without a
 * name are drawn, but sceneryNames skips them.
 */
type Blob = [latitude: number, longitude: number, radius: number, flatness: number, name?: string];

/** Something that grew or gathered, so nothing about it is quite round. */
function blob([latitude, longitude, radius, flatness]: Blob) {
  const [x, y] = pointAt(latitude, longitude);
  // Eleven corners, about 33 degrees apart. The first isn't repeated at the end, because the
  // closed curve wraps around by itself.
  const edge = Array.from({ length: 11 }, (_, step): Point => {
    const angle = (step / 11) * 2 * Math.PI;
    // Moves each corner in or out by up to 28 percent: a radius of 3.4 gives between 2.45 and
    // 4.35. The place and the step are the seed, so a blob keeps its shape at every load, but
    // changes it when its coordinates are edited.
    const reach = radius * (1 + 0.28 * chance(latitude * 90 + step, longitude));
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach * flatness];
  });
  return smooth(edge, true);
}

/** Hills and parks */
const greens: Blob[] = [
  [22.585, 114.0, 3.4, 0.45, '塘朗山'],
  [22.582, 114.192, 3.6, 0.6, '梧桐山'],
  [22.657, 113.968, 3.2, 0.75, '羊台山'],
  [22.69, 113.892, 2.6, 0.9],
  [22.745, 113.925, 2.4, 0.7],
  [22.745, 114.155, 2.8, 0.6],
  [22.655, 114.275, 3.6, 0.5],
  [22.625, 114.075, 1.7, 0.8],
  [22.582, 114.07, 1.1, 0.5],
  [22.49, 113.905, 0.9, 0.7],
  [22.92, 114.08, 8, 0.5],
  [22.88, 114.55, 7, 0.7],
  [22.4, 114.14, 6, 0.7],
  [23.18, 113.9, 6, 0.6],
  [22.508, 113.9485, 0.42, 0.5],
  [22.5475, 114.0585, 0.34, 0.8],
  [22.5595, 114.1435, 0.75, 0.9],
  [22.5535, 114.0445, 0.5, 0.7],
  [22.524, 114.0, 0.62, 0.35],
  [22.5325, 113.969, 0.55, 0.6],
  [22.552, 113.9, 0.5, 0.6],
  [22.538, 114.09, 0.26, 0.8],
  [22.66, 114.035, 0.5, 0.8],
  [22.716, 114.238, 0.45, 0.8],
  [22.622, 114.031, 0.35, 0.9],
];

/**
 * landAt draws these after the greens, so a lake within a hill stays visible.
 */
const lakes: Blob[] = [
  [22.62, 113.898, 1.5, 0.7],
  [22.597, 113.948, 0.85, 0.7],
  [22.571, 114.15, 0.8, 1.3],
  [22.577, 114.027, 0.42, 0.8],
  [22.712, 113.95, 0.8, 0.7],
  [22.7, 114.09, 0.6, 0.8],
  [22.67, 114.17, 0.55, 0.8],
  [22.553, 114.048, 0.14, 0.6],
];

/**
 * Every blob starts with its own M and ends with Z, so they can be joined without a separator and
 * still be separate shapes in a single path.
 */
export const green = greens.map(blob).join('');
export const lakeShores = lakes.map(blob).join('');

/**
 * Roads stay open and aren't weathered. The curve passes through every corner, so two roads meet
 * exactly where both list the same one, as three trunks do at 23.01,113.745. Change such a corner
 * in all of its lines.
 */
const roads = (lines: string[]) => lines.map((line) => smooth(read(line))).join('');

/** The last ones lead to the neighbouring cities. */
export const trunks = roads([
  '22.8,113.805 22.733,113.83 22.67,113.833 22.61,113.862 22.556,113.893 22.528,113.907 22.513,113.93 ' +
    '22.517,113.96 22.522,113.99 22.519,114.03 22.528,114.08 22.545,114.13 22.557,114.2 22.572,114.262 22.6,114.32',
  '22.575,113.885 22.566,113.93 22.561,113.975 22.566,114.03 22.574,114.08 22.573,114.12 22.585,114.135 ' +
    '22.645,114.185 22.685,114.205 22.725,114.255 22.8,114.275 22.92,114.33 23.09,114.41 23.3,114.46',
  '22.519,114.035 22.56,114.043 22.617,114.046 22.66,114.038 22.71,114.043 22.77,114.02 22.88,113.97 ' +
    '23.01,113.745 23.2,113.72',
  '22.74,113.785 22.722,113.88 22.708,113.96 22.7,114.05 22.695,114.13 22.705,114.21 22.683,114.345 22.78,114.5 ' +
    '22.8,114.9',
  '22.513,113.93 22.56,113.945 22.61,113.94 22.655,113.93 22.708,113.955 22.77,113.945',
  '22.61,113.862 22.622,113.93 22.618,114 22.617,114.046 22.61,114.1 22.62,114.16 22.645,114.185',
  '22.8,113.805 22.87,113.79 23.01,113.745 23.07,113.62 23.11,113.48 23.125,113.32 23.2,113.2',
  '23.01,113.745 23.03,114 23.1,114.2 23.09,114.41 23.05,114.8',
]);

/**
 * Drawn beneath the trunks, which therefore cover them where they cross.
 */
export const mains = roads([
  '22.553,113.875 22.541,113.92 22.5405,113.955 22.537,114 22.5385,114.03 22.541,114.06 22.543,114.09 ' +
    '22.546,114.12 22.553,114.15',
  '22.485,113.915 22.518,113.925 22.543,113.93 22.58,113.958 22.6,113.975',
  '22.521,114.06 22.5435,114.062 22.569,114.056',
  '22.535,114.116 22.562,114.113 22.603,114.12 22.65,114.125 22.69,114.13 22.75,114.12',
  '22.74,113.815 22.7,113.85 22.655,113.87 22.61,113.885 22.57,113.9',
  '22.656,113.99 22.656,114.03 22.665,114.08 22.69,114.13 22.72,114.18 22.722,114.25',
]);

/** Names that stand on the land and the water themselves. */
export const sceneryNames = [
  ...greens.map(([latitude, longitude, , , name]) => [name, latitude, longitude, tints.onGreen] as const),
  ['深圳湾', 22.488, 113.972, tints.onWater] as const,
  ['珠江口', 22.55, 113.8, tints.onWater] as const,
  ['大鹏湾', 22.54, 114.31, tints.onWater] as const,
  ['东莞市', 22.96, 113.82, tints.label] as const,
  ['惠州市', 23.03, 114.36, tints.label] as const,
  ['广州市', 23.17, 113.3, tints.label] as const,
].flatMap(([name, latitude, longitude, color]) =>
  name ? [{ name, at: pointAt(latitude, longitude), color }] : [],
);
