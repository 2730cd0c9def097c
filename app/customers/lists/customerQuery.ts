import type { CustomerListQuery } from '../../domain/customers/customerQueries';
import type { OrderFollowType, OrderRequirementType } from '../../domain/customers/customers';
import type { OrderSort } from '../../domain/filters/customerFilters';
import type { FilterOption } from '../../domain/filters/FilterOption';
import { rangeQuery } from '../../widgets/filters/filterQuery';
import type { FilterValues } from '../../widgets/filters/more/sectionRules';
import type { Bound, RangeChoice } from '../../widgets/filters/ranges/rangeRules';

export type CustomerFilter = {
  /** A city, or all regions. Within it at most one region with at most one business area. */
  position: FilterOption;
  /** The tab takes a total in 万元, the list over other screens 元/㎡ a month. */
  price: RangeChoice<'total' | 'unit'>;
  area: RangeChoice<'area'>;
  more: FilterValues;
  demandTypes: OrderRequirementType[];
  orderSortEnum: OrderSort;
};

/** `tab` is the list in the tab "客户", `stacked` one over other screens. */
export type ListPlace = 'tab' | 'stacked';

const cut = (bound: Bound = '') => (bound === '' ? bound : Math.trunc(Number(bound)));

/** Over other screens the server takes only whole numbers, and no lower bound from a chip that has none. */
export const inWhole = ({ min, max, typed }: RangeChoice) => ({
  min: typed ? cut(min) : cut(min) || '',
  max: cut(max),
});

export function customerListQuery(
  { position, price, area, more, demandTypes, orderSortEnum }: CustomerFilter,
  orderFollowTypeEnum: OrderFollowType,
  place: ListPlace,
): CustomerListQuery & { pageSize: number } {
  const region = position.children?.[0];
  const common: CustomerListQuery = {
    orderFollowTypeEnum,
    regionId: region?.value,
    businessAreaId: region?.children?.[0]?.value,
    ...(place === 'tab'
      ? rangeQuery(price, ['minPrice', 'maxPrice'], 10_000)
      : rangeQuery(inWhole(price), ['minPrice', 'maxPrice'])),
    ...rangeQuery(place === 'tab' ? area : inWhole(area), ['minArea', 'maxArea']),
    ...more,
    orderSortEnum,
  };
  if (place === 'tab') return { ...common, orderRequirementTypeEnums: demandTypes, pageSize: 20 };
  // Here shared customers are a flag, not a type.
  const isShared = more.customerTypeEnum === 'COOPERATION';
  return { ...common, ...(isShared && { customerTypeEnum: undefined, cooperation: true }), pageSize: 15 };
}
