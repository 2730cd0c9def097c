import { queryOptions } from '@tanstack/react-query';

import { askOffice } from './askOffice';
import type { Spot } from './canvas/projection';

type Station = Spot & { metroStationId: string; name: string };

/** What the back office knows of a city besides its houses. */
export type CityMap = {
  regions: (Spot & { id: string; name: string; outline: [latitude: number, longitude: number][] })[];
  lines: { metroLineId: string; name: string; colour: string; stations: Station[] }[];
  landmarks: (Spot & { id: string; name: string })[];
};

export const cityMap = () =>
  queryOptions({
    queryKey: ['map', 'city'],
    queryFn: ({ signal }) =>
      askOffice<CityMap>('/openapi/combo/area/queryCityMap', { query: { cityCode: 'SHENZHEN' }, signal }),
    staleTime: Infinity,
    // Nobody asks for the land under the houses, so nobody would ask again.
    refetchInterval: ({ state }) => state.status === 'error' && 3000,
    gcTime: Infinity,
  });
