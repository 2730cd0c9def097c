export type Spot = { latitude: number; longitude: number };

const METRES_PER_DEGREE = 111_320;

/** In metres. Within a city the earth may be taken as flat. */
export function distance(here: Spot, there: Spot) {
  const north = here.latitude - there.latitude;
  const east = (here.longitude - there.longitude) * Math.cos((here.latitude * Math.PI) / 180);
  return Math.round(Math.hypot(north, east) * METRES_PER_DEGREE);
}

/** `angle` in radians, counted from the east. */
export const awayFrom = ({ latitude, longitude }: Spot, metres: number, angle: number) => ({
  latitude: latitude + (Math.sin(angle) * metres) / METRES_PER_DEGREE,
  longitude:
    longitude + (Math.cos(angle) * metres) / (METRES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180)),
});
