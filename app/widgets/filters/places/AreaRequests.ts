import { queryOptions } from '@tanstack/react-query';

import { APIS } from '../../../core/http/apis';
import { Explained, Interrupted } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import type { FilterOption } from '../../../domain/filters/FilterOption';
import type { PathTo, Sent } from '../../../domain/replies/replies';

/**
 * Places don't change, so each list is loaded only once while the app runs. One that came empty is asked for again
 * the next time it is needed: `fetchQuery` does so, while `ensureQueryData` is content with it.
 */
export const KEPT = {
  staleTime: ({ state }: { state: { data?: readonly unknown[] } }) => (state.data?.length ? Infinity : 0),
  gcTime: Infinity,
};

type Reading = {
  /** The fields of the server's records with the id and, in some lists, with the number of houses there. */
  id?: string;
  count?: string;
  /** Adds "不限", or another text, as the first option, if there are any places. */
  unlimited?: boolean | string;
  /** The path that returns the total for "不限". By default the numbers are added up. */
  total?: PathTo<number>;
};

/**
 * Loads a list of places as options, without duplicates. All fields of the server's
 * records are kept, such as the coordinates. Can also be a level of a `CascadePanel`.
 */
export const placeOptions = <P extends PathTo<readonly Place[] | null>, Names extends PropertyKey>(
  path: P,
  query: Sent<P, Names>,
  reading: Reading = {},
) =>
  queryOptions({
    queryKey: ['places', path, query, reading],
    async queryFn({ signal }) {
      const [places, total] = await Promise.all([
        (get(path, query, signal) as Promise<readonly Place[] | null>).catch(throwExplained),
        // The places can be chosen even without the total.
        reading.total && get(reading.total, query as Sent<P>, signal).catch(() => undefined),
      ]);
      return readPlaces(places, reading, total);
    },
    // Lists with numbers are loaded anew, since these change.
    ...(!reading.count && KEPT),
  });

/** Turns any failure of a list of choices into the same message. */
export function throwExplained(error: unknown): never {
  throw error instanceof Interrupted ? error : new Explained('请求错误');
}

/** Options that needn't be loaded. */
export const fixedOptions = (options: readonly FilterOption[]) =>
  queryOptions({ queryKey: ['places', options], queryFn: () => options, initialData: options, ...KEPT });

type Place = { name: string; [field: string]: unknown };

export function readPlaces(
  places: readonly Place[] | null,
  { id = 'id', count = '', unlimited }: Reading,
  total?: number,
): readonly FilterOption[] {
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

/**
 * Queries for cities, regions and metro lines: for `useQuery`, or for
 * `queryClient.fetchQuery` outside of components.
 */
export const AreaRequests = {
  getCityData: () => placeOptions(APIS.getCity, {}),

  getCityCompanyData: () => placeOptions(APIS.queryCitiesForCityCompany, {}),

  /** Regions of the cities with these ids. */
  getDaquData: (ids: string[], unlimited?: boolean) =>
    placeOptions(
      APIS.getRegions,
      { ids, operation: true, myMaintain: false, roomKivPageTypeEnum: 'ROOM_TYPE' },
      { unlimited },
    ),

  /** Regions of all the cities that lists can be filtered by. */
  getAllDaquData: (unlimited?: boolean) =>
    queryOptions({
      queryKey: ['places', 'all regions', unlimited],
      queryFn: async ({ client }) => {
        const cities = await client.fetchQuery(AreaRequests.getCityData());
        return client.fetchQuery(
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
