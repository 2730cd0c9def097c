import { queryOptions } from '@tanstack/react-query';

import { askOffice } from './askOffice';

export const cityMap = () =>
  queryOptions({
    queryKey: ['map', 'city'],
    queryFn: ({ signal }) =>
      askOffice('/openapi/combo/area/queryCityMap', { query: { cityCode: 'SHENZHEN' }, signal }),
    staleTime: Infinity,
    // Nobody asks for the land under the houses, so nobody would ask again.
    refetchInterval: ({ state }) => state.status === 'error' && 3000,
    gcTime: Infinity,
  });
