import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { withoutEmpty } from '../../core/tool/emptiness';
import type { OrderFollowType } from '../../domain/customers/customers';
import { customerFilterForm } from '../../domain/filters/customerFilters';
import { useFilters } from '../../widgets/filters/bar/useFilters';
import { ANYWHERE } from '../../widgets/filters/places/PositionPanel';
import { usePages } from '../../widgets/lists/usePages';
import { type CustomerFilter, customerListQuery, type ListPlace } from './customerQuery';
import { trackFilter } from './customerUsage';

export function useCustomerList(followType: OrderFollowType, place: ListPlace) {
  const clean: CustomerFilter = {
    position: place === 'tab' ? { value: 'SHENZHEN', label: '' } : ANYWHERE,
    price: {},
    area: {},
    more: {},
    demandTypes: [],
    orderSortEnum: 'DEFAULT_SORT',
  };
  const form = customerFilterForm(followType, place === 'stacked');
  const filters = useFilters(clean, {
    onChange: (name, label, values) => trackFilter(name, label, values, form),
  });
  const fields = customerListQuery(filters.values, followType, place);
  const customers = usePages({ path: APIS.pageOrderKiv, fields });
  // A new customer is on the first page. After any other change the broker stays where he was.
  useAppEvent('customerListRefresh', (firstPage) => (firstPage ? customers.refresh() : customers.reload()));

  const { data: amounts } = useQuery({
    // Counts again whenever the first page is loaded.
    queryKey: ['demand types', withoutEmpty(fields), customers.loadedAt],
    queryFn: ({ signal }) => get(APIS.demandTypeData, withoutEmpty(fields), signal),
    enabled: followType === 'FOLLOWING' && !!customers.loadedAt,
    placeholderData: customers.status ? undefined : keepPreviousData,
    gcTime: 0,
  });

  return { form, filters, customers, amounts };
}
