/*
 * Answers a search around a point with the metro stations inside the radius, nearest first, each
 * with the names of its lines as the address.
 */
import { Hono } from 'hono';

import { distance } from './distance.ts';
import { metroLines, metroStations } from './metro.ts';

const linesAt = (id: string) =>
  metroLines.filter(({ stationIds }) => stationIds.includes(id)).map(({ name }) => name);

/** Stands in for the map service's search for places. It finds only metro stations. */
export const placeSearch = new Hono().get('/place/v2/search', (c) => {
  const { location = '', radius, ak } = c.req.query();
  if (!ak) return c.json({ status: 101, message: 'AK参数不存在' });
  // Latitude comes first. Without a usable location or radius the comparison is with NaN, which is
  // false, so the result is empty rather than an error.
  const [latitude, longitude] = location.split(',').map(Number);
  const results = metroStations
    .map((station) => ({ station, away: distance({ latitude, longitude }, station) }))
    .filter(({ away }) => away < Number(radius))
    .toSorted((one, other) => one.away - other.away)
    .map(({ station, away }) => ({
      name: station.name,
      address: linesAt(station.metroStationId).join(';'),
      detail_info: { distance: away },
    }));
  return c.json({ status: 0, message: 'ok', results });
});
