/*
 * Lays out the filter bar above a list of customers. The place of the list decides which panes for
 * position, price and area come first; the panes for further choices and for sorting follow in
 * both places. The bar keeps no state of its own: the chosen values, the labels and the way to
 * change them come in through `filters`.
 */
import type { OrderFollowType } from '../../domain/customers/customers';
import { customerSorts } from '../../domain/filters/customerFilters';
import type { FilterForm } from '../../domain/filters/FilterForm';
import { DropdownFilterBar, TabPane } from '../../widgets/filters/bar/DropdownFilterBar';
import type { useFilters } from '../../widgets/filters/bar/useFilters';
import { SortPanel } from '../../widgets/filters/choices/SortPanel';
import { MorePanel } from '../../widgets/filters/more/MorePanel';
import { placeOptions } from '../../widgets/filters/places/AreaRequests';
import { PositionPanel } from '../../widgets/filters/places/PositionPanel';
import { RegionPanel } from '../../widgets/filters/places/RegionPanel';
import { AreaRangePanel } from '../../widgets/filters/ranges/AreaRangePanel';
import { areaFault, priceFault } from '../../widgets/filters/ranges/namedFaults';
import { PriceRangePanel } from '../../widgets/filters/ranges/PriceRangePanel';
import { RangePanel } from '../../widgets/filters/ranges/RangePanel';
import { rangeLabel } from '../../widgets/filters/ranges/rangeRules';
import { type CustomerFilter, inWhole, type ListPlace } from './customerQuery';
import { demandArea, demandPrice } from './demandRanges';

/**
 * `filters` holds the choices and belongs to the caller, while `form` describes the sections that
 * the panel "更多" offers. `followType` is needed here only for the sort orders.
 */
type Props = {
  place: ListPlace;
  followType: OrderFollowType;
  form: FilterForm;
  filters: ReturnType<typeof useFilters<CustomerFilter>>;
  /** Height of the list, including this bar. */
  height: number;
};

/**
 * Gives the position panel the areas within one region. As it stands outside the component, the
 * panel receives the same function on every render.
 */
const officeAreas = (regionId: string) =>
  placeOptions(
    '/security/room/room/selectRegionRoomAmountByRegionId',
    { regionId, actualUseEnum: 'BUILDING', roomKivPageTypeEnum: 'ROOM_TYPE', operation: true },
    { unlimited: true },
  );

/**
 * Over other screens the list offers the regions of all cities, takes prices per ㎡, and applies a range as
 * soon as it is tapped.
 */
export function CustomerFilterBar({ place, followType, form, filters, height }: Props) {
  // `panel(name)` gives the props that tie a panel to one field of the filter. Each pane uses that
  // same name as its `index`, so keep the two alike when adding one.
  const { labels, panel } = filters;
  // The panes carry keys because they are handed over as an array. Their order differs too: price
  // comes before area in the tab, and after it elsewhere. The label of a price by ㎡ goes through
  // `inWhole` so that it matches the query: typed bounds of 79.9 and 100.5 read as 79 and 100, and
  // a chip from 0 to 50 loses its lower bound.
  const panes =
    place === 'tab'
      ? [
          <TabPane key="position" index="position" tab="城市">
            <RegionPanel multiple={false} {...panel('position')} />
          </TabPane>,
          <TabPane key="price" index="price" tab="价格">
            <PriceRangePanel single {...panel('price')} />
          </TabPane>,
          <TabPane key="area" index="area" tab="面积">
            <AreaRangePanel {...panel('area')} />
          </TabPane>,
        ]
      : [
          <TabPane key="position" index="position" tab="区域">
            <PositionPanel hasMetro={false} areas={officeAreas} {...panel('position')} />
          </TabPane>,
          <TabPane key="area" index="area" tab="面积">
            <RangePanel atOnce kinds={demandArea} faultOf={areaFault} {...panel('area')} />
          </TabPane>,
          <TabPane key="price" index="price" tab="价格">
            <RangePanel
              atOnce
              kinds={demandPrice}
              faultOf={priceFault('单价')}
              // As it is sent.
              labelOf={(price) => rangeLabel({ ...price, ...inWhole(price) })}
              {...panel('price')}
            />
          </TabPane>,
        ];
  // `panes` comes first and the two shared panes after it. Sort orders depend on the class of
  // customers, so they are worked out anew from `followType`.
  return (
    <DropdownFilterBar brief={place === 'stacked'} height={height} navActionText={labels}>
      {panes}
      <TabPane index="more" tab="更多">
        <MorePanel form={form} {...panel('more')} />
      </TabPane>
      <TabPane index="orderSortEnum" tab="排序" iconName="paixu">
        <SortPanel dataSource={customerSorts(followType)} {...panel('orderSortEnum')} />
      </TabPane>
    </DropdownFilterBar>
  );
}
