import { queryOptions } from '@tanstack/react-query';

import type { FilterOption } from '../../../domain/filters/FilterOption';
import { AreaRequests, KEPT } from './AreaRequests';
import { type CascadeLevel, CascadePanel, type PlacePanelProps } from './CascadePanel';

const SHENZHEN: FilterOption = { value: 'SHENZHEN', label: '' };

/** The cities of the broker's company. Their `value` is the city's code, their `id` its id. */
const cities = () =>
  queryOptions({
    queryKey: ['places', 'company cities'],
    queryFn: async ({ client }): Promise<readonly FilterOption[]> => {
      const options = await client.fetchQuery(AreaRequests.getCityCompanyData());
      return options.map((city) => ({ ...city, id: city.value, value: city.code ?? city.value }));
    },
    ...KEPT,
  });

const regions = (code: string) =>
  queryOptions({
    queryKey: ['places', 'company regions', code],
    queryFn: async ({ client }) => {
      const options = await client.fetchQuery(cities());
      const city = options.find(({ value }) => value === code) ?? options[0];
      return city ? client.fetchQuery(AreaRequests.getDaquData([city.id!])) : [];
    },
    ...KEPT,
  });

const levels = (multiple: boolean) => (): CascadeLevel[] => [
  { options: cities },
  { options: ([city]) => regions(city.value) },
  { options: ([, region]) => AreaRequests.getSquanData(region.value, !multiple), several: multiple },
];

/**
 * City, region and business area. With `multiple` several areas of a region can be
 * chosen, and are confirmed by "确定".
 */
export const RegionPanel = ({ multiple = true, ...props }: PlacePanelProps & { multiple?: boolean }) => (
  <CascadePanel levels={levels(multiple)} clean={SHENZHEN} {...props} />
);
