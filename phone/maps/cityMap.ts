import { queryOptions } from '@tanstack/react-query';

import { app } from '../app';

export const cityMap = () =>
  queryOptions({
    queryKey: ['map', 'city'],
    queryFn: ({ signal }) => app.get('/openapi/combo/area/queryCityMap', { cityCode: 'SHENZHEN' }, signal),
    staleTime: Infinity,
    // Nobody asks for the land under the houses, so nobody would ask again.
    refetchInterval: ({ state }) => state.status === 'error' && 3000,
    gcTime: Infinity,
  });
