/*
 * Turns the chosen filters into one set of query fields and loads from it both the pages of
 * customers and the urgent and priority amounts. Filter values pass from useFilters through
 * customerListQuery to usePages, and the state of those pages then steers useFigures. A
 * customerListRefresh event reloads the pages from outside.
 */
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { withoutEmpty } from '../../core/tool/emptiness';
import type { OrderFollowType } from '../../domain/customers/customers';
import { customerFilterForm } from '../../domain/filters/customerFilters';
import { useFilters } from '../../widgets/filters/bar/useFilters';
import { ANYWHERE } from '../../widgets/filters/places/PositionPanel';
import { useFigures } from '../../widgets/lists/useFigures';
import { usePages } from '../../widgets/lists/usePages';
import { type CustomerFilter, customerListQuery, type ListPlace } from './customerQuery';
import { trackFilter } from './customerUsage';

export function useCustomerList(followType: OrderFollowType, place: ListPlace) {
  // Only a list in the tab starts in SHENZHEN; any other place starts with ANYWHERE.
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

  // Stays undefined for every class but FOLLOWING, even after the pages have loaded again.
  const countedAt = followType === 'FOLLOWING' ? customers.loadedAt : undefined;
  // Takes the same fields as the pages, so that the amounts and the list follow the same filters.
  const { figures: amounts } = useFigures(
    APIS.demandTypeData,
    withoutEmpty(fields),
    countedAt,
    !customers.status,
  );

  return { form, filters, customers, amounts };
}
