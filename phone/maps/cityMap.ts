import { queryOptions } from '@tanstack/react-query';

import { app } from '../app';
import { readCity } from './readPlaces';

export const cityMap = () =>
  queryOptions({
    queryKey: ['map', 'city'],
    queryFn: ({ signal }) =>
      app.get('/openapi/combo/area/queryCityMap', { cityCode: 'SHENZHEN' }, signal).then(readCity),
    staleTime: Infinity,
    // Tried again without asking: the map works without its background, so there is no button for it.
    refetchInterval: ({ state }) => state.status === 'error' && 3000,
    gcTime: Infinity,
  });
