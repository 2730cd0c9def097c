/*
 * Answers the lookups behind pickers and the map: cities, regions, business areas, metro lines and
 * stations, gardens, towers and floors. Everything is read from constant tables, so these handlers
 * change nothing and need no order of calls. Query values arrive loosely typed and are brought to
 * strings or lists of strings before they are compared with ids, which are strings throughout. One
 * table of answers covers areas and metro, the other buildings, and both are joined into a single
 * area at the end.
 */
import type { CityMap } from '../../app/domain/replies/places.ts';
import type { Answers, Fields } from '../answers.ts';
import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { isPartOf } from '../tables/matching.ts';
import { businessAreas, cities, regions, withCity } from './cities.ts';
import { floorsOf } from './floors.ts';
import { type Garden, gardens } from './gardens.ts';
import { metroLines, metroStations } from './metro.ts';
import { landmarks, outlineOf } from './outlines.ts';

/**
 * Accepts a missing value, a single id, a comma-separated text or an array of these: '1,2' and
 * ['1', '2'] both give ['1', '2']. Numbers come out as strings, so that includes() can match them.
 */
const list = (value: unknown) =>
  value == null ? [] : [value].flat().flatMap((ids) => String(ids).split(','));

/**
 * Takes the query first and the place second, so the result can be handed to filter(). Without a
 * city code every place passes.
 */
const inCity =
  ({ cityCode }: Fields) =>
  (place: { cityCode: string }) =>
    !cityCode || place.cityCode === cityCode;

/**
 * Keeps the order of the stops, which the drawn line depends on. The lookup can't miss, since the
 * station ids of the lines are made from the same names as the stations.
 */
const stationsOn = ({ stationIds }: (typeof metroLines)[number]) =>
  stationIds.map((id) => metroStations.find(({ metroStationId }) => metroStationId === id)!);

/** The drawn background of the app's map. */
export const cityMap = (place: Fields): CityMap => ({
  regions: regions.filter(inCity(place)).map((region) => ({ ...region, outline: outlineOf(region.name) })),
  lines: metroLines.filter(inCity(place)).map((line) => ({ ...line, stations: stationsOn(line) })),
  landmarks: landmarks.filter(inCity(place)),
});

const areaAnswers: Answers = {
  'GET /security/room/room/queryCitiesForAppFilter': () => cities,
  // The broker's company works only in Shenzhen and the cities around it.
  'GET /openapi/combo/area/queryCitiesForCityCompany': () =>
    cities.filter(({ code }) => code !== 'GUANGZHOU'),
  'GET /security/room/room/queryRegionsByCityIds'({ query }) {
    const cityIds = list(query.ids);
    const found = regions.filter(({ cityId }) => cityIds.includes(cityId));
    // With several cities asked for, regions outside the home city get their city's name in front,
    // so that they can be told apart: 天河区 becomes 广州天河区. With one city the bare name is enough.
    return cityIds.length > 1
      ? found.map((region) => ({ ...region, name: withCity(region.name, region.cityCode) }))
      : found;
  },
  'GET /openapi/combo/area/queryRegions': ({ query }) =>
    regions.filter(({ cityId }) => cityId === String(query.parentId)),
  'GET /openapi/combo/area/queryBusinessAreaByRegionIds': ({ query }) =>
    businessAreas.filter(({ regionId }) => list(query.ids).includes(regionId)),
  'GET /openapi/combo/metro/selectMetroLineByCityCode': ({ query }) => metroLines.filter(inCity(query)),
  'GET /openapi/combo/metro/selectMetroStationByCityCode': ({ query }) =>
    query.metroLineId
      ? metroLines.filter(({ metroLineId }) => metroLineId === query.metroLineId).flatMap(stationsOn)
      : metroStations.filter(inCity(query)),
  'GET /openapi/combo/area/queryCityMap': ({ query }) => cityMap(query),
};

const summary = ({
  gardenId,
  gardenName,
  cityCode,
  regionName,
  businessAreaName,
  latitude,
  longitude,
}: Garden) => ({
  gardenId,
  gardenName,
  cityCode,
  regionName,
  businessAreaName,
  latitude,
  longitude,
});

/**
 * An unknown or missing garden id gives an empty list, so callers can map over the result without
 * a check.
 */
const towersOf = (gardenId: unknown) =>
  gardens.find((garden) => garden.gardenId === String(gardenId))?.towers ?? [];

const towerItem = ({ id, name, actualUse }: Garden['towers'][number]) => ({ id, name, more: actualUse });

/** For pickers that read only `id` and `name`. */
const named = (things: { id: string; name: string }[], { keyword = '' }: Fields) =>
  things.filter(({ name }) => isPartOf(name, keyword)).map(({ id, name }) => ({ id, name }));

/**
 * The keyword is taken out of the query in the first answer, and what remains serves as the place
 * for the city filter. An empty keyword is the default where none is sent.
 */
const buildingAnswers: Answers = {
  'GET /openapi/combo/garden/queryGardensForLocalPerfect': ({ query: { keyword = '', ...place } }) =>
    gardens
      .filter(inCity(place))
      .filter(({ gardenName }) => isPartOf(gardenName, keyword))
      .map(summary),
  'GET /security/garden/garden/queryBuildingList': ({ query }) => towersOf(query.gardenId).map(towerItem),
  'GET /openapi/combo/garden/queryBuildingUnitByGardenId': ({ query }) =>
    towersOf(query.gardenId).map(towerItem),
  'GET /security/room/room/queryBandLookRoomGarden': ({ query }) =>
    named(
      gardens.map(({ gardenId, gardenName }) => ({ id: gardenId, name: gardenName })),
      query,
    ),
  'GET /security/room/room/queryBandLookRoomBuilding': ({ query }) => named(towersOf(query.gardenId), query),
  'GET /openapi/combo/garden/queryFloorList': ({ query }) => floorsOf(query.buildingId),
};

export const geography: Area = { answers: joined(areaAnswers, buildingAnswers) };
