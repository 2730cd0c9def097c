import { queryOptions } from '@tanstack/react-query';

import { APIS } from '../../../core/http/apis';
import { Explained, Interrupted } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import type { FilterOption } from '../../../domain/filters/FilterOption';
import type { PathTo, Sent } from '../../../domain/replies/replies';

// Places do not move: each list is asked for once while the app runs.
export const KEPT = { staleTime: Infinity, gcTime: Infinity };

type Reading = {
  /** The fields of the server's records that carry the id and, in counted lists, how much a place has to offer. */
  id?: string;
  count?: string;
  /** Led by "不限", if there are any places. Another text may stand in its place. */
  unlimited?: boolean | string;
  /** Where the server tells how much all of them offer together, for "不限". Without it, they are added up. */
  total?: PathTo<number>;
};

/**
 * A list of places as options, each once. They keep all fields of the server's records, such as the coordinates. For
 * the levels of a `CascadePanel`, too.
 */
export const placeOptions = <P extends PathTo<Place[] | null>>(
  path: P,
  query: Sent<P>,
  reading: Reading = {},
) =>
  queryOptions({
    queryKey: ['places', path, query, reading],
    async queryFn({ signal }) {
      const [places, total] = await Promise.all([
        (get(path, query, signal) as Promise<Place[] | null>).catch(sayWrong),
        // Without the total, the places can still be chosen.
        reading.total && get(reading.total, query, signal).catch(() => undefined),
      ]);
      return readPlaces(places, reading, total);
    },
    // Counts change.
    ...(!reading.count && KEPT),
  });

/** Whatever keeps a list of choices from coming, brokers read the same about it. */
export function sayWrong(error: unknown): never {
  throw error instanceof Interrupted ? error : new Explained('请求错误');
}

/** A column whose options are known. */
export const fixedOptions = (options: FilterOption[]) =>
  queryOptions({ queryKey: ['places', options], queryFn: () => options, initialData: options, ...KEPT });

type Place = { name: string; [field: string]: unknown };

export function readPlaces(
  places: Place[] | null,
  { id = 'id', count = '', unlimited }: Reading,
  total?: number,
): FilterOption[] {
  const options = (places ?? []).map((place) => ({
    ...place,
    value: String(place[id]),
    label: place.name,
    count: Number(place[count] ?? 0),
  }));
  const values = options.map(({ value }) => value);
  const unique = options.filter(({ value }, index) => values.indexOf(value) === index);
  if (!unlimited || !unique.length) return unique;
  const sum = unique.reduce((all, place) => all + place.count, 0);
  return [{ value: '', label: unlimited === true ? '不限' : unlimited, count: total ?? sum }, ...unique];
}

/** Cities, regions and metro lines, for `useQuery` in screens and `queryClient.fetchQuery` elsewhere. */
export const AreaRequests = {
  getCityData: () => placeOptions(APIS.getCity, {}),

  getCityCompanyData: () => placeOptions(APIS.queryCitiesForCityCompany, {}),

  /** Regions of cities. */
  getDaquData: (ids: string[], unlimited?: boolean) =>
    placeOptions(
      APIS.getRegions,
      { ids, operation: true, myMaintain: false, roomKivPageTypeEnum: 'ROOM_TYPE' },
      { unlimited },
    ),

  /** Regions of all cities that lists can be narrowed to. */
  getAllDaquData: (unlimited?: boolean) =>
    queryOptions({
      queryKey: ['places', 'all regions', unlimited],
      queryFn: async ({ client }) => {
        const cities = await client.ensureQueryData(AreaRequests.getCityData());
        return client.ensureQueryData(
          AreaRequests.getDaquData(
            cities.map(({ value }) => value),
            unlimited,
          ),
        );
      },
      ...KEPT,
    }),

  /** Business areas of a region. */
  getSquanData: (regionId: string, unlimited?: boolean) =>
    placeOptions(APIS.queryBusiness, { ids: regionId }, { unlimited }),

  /** Metro lines of a city. */
  getDiTiX: (cityCode: string) => placeOptions(APIS.getitieX, { cityCode }, { id: 'metroLineId' }),

  /** Stations of a line. */
  getDiTiZ: (metroLineId: string, cityCode: string, unlimited?: boolean) =>
    placeOptions(APIS.getitieZ, { metroLineId, cityCode }, { id: 'metroStationId', unlimited }),
};
