import { queryOptions } from '@tanstack/react-query';

import { app } from '../app';
import { readCity } from './readPlaces';

export const cityMap = () =>
  queryOptions({
    queryKey: ['map', 'city'],
    queryFn: ({ signal }) =>
      app.get('/openapi/combo/area/queryCityMap', { cityCode: 'SHENZHEN' }, signal).then(readCity),
    staleTime: Infinity,
    // It is tried again by itself: nobody asks for the land under the houses.
    refetchInterval: ({ state }) => state.status === 'error' && 3000,
    gcTime: Infinity,
  });
