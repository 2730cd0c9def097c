export type Spot = { latitude: number; longitude: number };

/** Kilometres east and south of the middle of the map. For a few cities the earth may be taken as flat. */
export type Point = readonly [x: number, y: number];

const MIDDLE = { latitude: 22.6, longitude: 114.05 };
const KM_PER_DEGREE = 111.32;
const NARROWER = Math.cos((MIDDLE.latitude * Math.PI) / 180);

export const toPoint = ({ latitude, longitude }: Spot): Point => [
  (longitude - MIDDLE.longitude) * KM_PER_DEGREE * NARROWER,
  (MIDDLE.latitude - latitude) * KM_PER_DEGREE,
];

export const metresBetween = (here: Spot, there: Spot) => {
  const [x, y] = toPoint(here);
  const [otherX, otherY] = toPoint(there);
  return Math.round(Math.hypot(x - otherX, y - otherY) * 1000);
};
