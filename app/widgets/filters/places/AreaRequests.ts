import { queryOptions } from '@tanstack/react-query';

import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
import type {
  BusinessAreaItem,
  CityItem,
  FilterOption,
  MetroLineItem,
  MetroStationItem,
  RegionItem,
} from '../../../domain/places';

// Places do not move: each list is asked for once while the app runs.
export const KEPT = { staleTime: Infinity, gcTime: Infinity };

/**
 * A list of places as options, each once, led by "不限" if that is wanted and there are any. They keep all fields
 * of the server's records, such as the coordinates.
 */
export const placeOptions = <Item>(
  path: string,
  query: object,
  read: (item: Item) => FilterOption,
  unlimited = false,
) =>
  queryOptions({
    queryKey: ['places', path, query, unlimited],
    queryFn: async ({ signal }): Promise<FilterOption[]> => {
      const items = (await get<Item[] | null>(path, query, signal)) ?? [];
      const options = items.map((item) => ({ ...item, ...read(item) }));
      const values = options.map(({ value }) => value);
      const unique = options.filter(({ value }, index) => values.indexOf(value) === index);
      return unlimited && unique.length ? [{ value: '', label: '不限' }, ...unique] : unique;
    },
    ...KEPT,
  });

const byId = ({ id, name }: CityItem | RegionItem | BusinessAreaItem) => ({ value: id, label: name });
const line = ({ metroLineId, name }: MetroLineItem) => ({ value: metroLineId, label: name });
const station = ({ metroStationId, name }: MetroStationItem) => ({ value: metroStationId, label: name });

/** Cities, regions and metro lines, for `useQuery` in screens and `queryClient.fetchQuery` elsewhere. */
export const AreaRequests = {
  getCityData: () => placeOptions(APIS.getCity, {}, byId),

  getCityCompanyData: () => placeOptions(APIS.queryCitiesForCityCompany, {}, byId),

  /** Regions of cities. */
  getDaquData: (ids: string[]) =>
    placeOptions(
      APIS.getRegions,
      { ids, operation: true, myMaintain: false, roomKivPageTypeEnum: 'ROOM_TYPE' },
      byId,
    ),

  /** Regions of all cities that lists can be narrowed to. */
  getAllDaquData: () =>
    queryOptions({
      queryKey: ['places', 'all regions'],
      queryFn: async ({ client }) => {
        const cities = await client.ensureQueryData(AreaRequests.getCityData());
        return client.ensureQueryData(AreaRequests.getDaquData(cities.map(({ value }) => value)));
      },
      ...KEPT,
    }),

  /** Business areas of a region. */
  getSquanData: (regionId: string, unlimited?: boolean) =>
    placeOptions(APIS.queryBusiness, { ids: regionId }, byId, unlimited),

  /** Metro lines of a city. */
  getDiTiX: (cityCode: string) => placeOptions(APIS.getitieX, { cityCode }, line),

  /** Stations of a line. */
  getDiTiZ: (metroLineId: string, cityCode: string, unlimited?: boolean) =>
    placeOptions(APIS.getitieZ, { metroLineId, cityCode }, station, unlimited),
};
