/*
 * Builds the list of places that the map can mark or find by name, once, when the module loads.
 * Regions, business areas, buildings, metro lines, stations and landmarks all go through `place`,
 * which gives them one shape and works out which buildings belong to each. Later searches need
 * only these building ids, so a change in the geography after loading doesn't show here.
 */
import type { MapPlace } from '../../../app/domain/mapPlaces.ts';
import { businessAreas, regions } from '../../geography/cities.ts';
import { distance } from '../../geography/distance.ts';
import { type Garden, gardens, shortName } from '../../geography/gardens.ts';
import { metroLines, metroStations } from '../../geography/metro.ts';
import { landmarks } from '../../geography/outlines.ts';

/**
 * The least that `place` needs. Sources that name their id differently, such as buildings and
 * stations, set `id` themselves below.
 */
type Spot = { id: string; name: string; cityCode: string; latitude: number; longitude: number };

/** A place on the map. `holds` says which buildings belong to it. */
const place = (
  level: MapPlace['mapRoomLevelEnum'],
  spot: Spot,
  holds: (garden: Garden) => boolean,
  further = {},
) => ({
  id: spot.id,
  name: spot.name,
  mapRoomLevelEnum: level,
  cityCode: spot.cityCode,
  latitude: spot.latitude,
  longitude: spot.longitude,
  areaName: '',
  businessName: '',
  lineIds: [] as string[],
  ...further,
  gardenIds: gardens.filter(holds).map(({ gardenId }) => gardenId),
});

export type Place = ReturnType<typeof place>;

/**
 * The id must exist: for an unknown one the result is undefined, and taking its city below would
 * throw while the module loads.
 */
const regionOf = (wanted: string) => regions.find(({ id }) => id === wanted)!;

/** Metres around a landmark that count as near it. */
const NEARBY = 2000;

const stationOf = (wanted: string) => metroStations.find(({ metroStationId }) => metroStationId === wanted)!;

/**
 * The order here is also the order of marks and of places found by name, since both only filter
 * this list.
 */
export const places: Place[] = [
  ...regions.map((region) => place('REGION', region, ({ regionId }) => regionId === region.id)),
  ...businessAreas.map((area) => {
    // A business area is given the city of its region, and the region's name as `areaName`.
    const { cityCode, name } = regionOf(area.regionId);
    const holds = ({ businessAreaId }: Garden) => businessAreaId === area.id;
    return place('BUSINESS', { ...area, cityCode }, holds, { areaName: name });
  }),
  ...gardens.map((garden) =>
    place(
      'GARDEN',
      { ...garden, id: garden.gardenId, name: shortName(garden) },
      ({ gardenId }) => gardenId === garden.gardenId,
      {
        areaName: garden.regionName,
        businessName: garden.businessAreaName,
        gardenId: garden.gardenId,
        buildingId: garden.towers[0].id,
      },
    ),
  ),
  ...metroLines.map((line) => {
    // A line is marked at its middle station: of five stations the one at index 2, and of four
    // also the one at index 2.
    const middle = stationOf(line.stationIds[Math.floor(line.stationIds.length / 2)]);
    // Id and name come after the spread, so that the mark has the station's position but stands
    // for the line.
    const spot = { ...middle, id: line.metroLineId, name: line.name };
    return place('METRO_LINE', spot, ({ lineIds }) => lineIds.includes(line.metroLineId));
  }),
  ...metroStations.map((station) => {
    // A station can be on several lines. Their names are joined for display, and their ids let the
    // map show only the stations of a chosen line.
    const lines = metroLines.filter(({ stationIds }) => stationIds.includes(station.metroStationId));
    const holds = ({ metroStationIds }: Garden) => metroStationIds.includes(station.metroStationId);
    const areaName = lines.map(({ name }) => name).join('、');
    return place('METRO_STATION', { ...station, id: station.metroStationId }, holds, {
      areaName,
      lineIds: lines.map(({ metroLineId }) => metroLineId),
    });
  }),
  ...landmarks.map((landmark) =>
    place('LANDMARK', landmark, (garden) => distance(garden, landmark) < NEARBY),
  ),
];
