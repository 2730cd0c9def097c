type Spot = { latitude: number; longitude: number };

const METRES_PER_DEGREE = 111_320;

/** Metres between two places of the same city, where the earth is flat enough. */
export function distance(here: Spot, there: Spot) {
  const north = here.latitude - there.latitude;
  const east = (here.longitude - there.longitude) * Math.cos((here.latitude * Math.PI) / 180);
  return Math.round(Math.hypot(north, east) * METRES_PER_DEGREE);
}

/** The place that lies that many metres away, in that direction. */
export const awayFrom = ({ latitude, longitude }: Spot, metres: number, angle: number) => ({
  latitude: latitude + (Math.sin(angle) * metres) / METRES_PER_DEGREE,
  longitude:
    longitude + (Math.cos(angle) * metres) / (METRES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180)),
});
