/*
 * Lays out the filter bar above the list of outlets, with a pane each for position, type, price,
 * further filters and sorting. It holds no state: values and labels live in the `filters` object
 * of the caller, and each pane reads from it and writes back to it. The price and type panes share
 * the same rules for typed numbers.
 */
import { ShareTypePanel } from '../../business/houses/filters/ShareTypePanel';
import type { City } from '../../business/listedCity';
import { APIS } from '../../core/http/apis';
import { options } from '../../domain/enumItems';
import { outletSorts } from '../../domain/houses/outlets/outletQueries';
import { DropdownFilterBar, TabPane } from '../../widgets/filters/bar/DropdownFilterBar';
import type { useFilters } from '../../widgets/filters/bar/useFilters';
import { SortPanel } from '../../widgets/filters/choices/SortPanel';
import { MorePanel } from '../../widgets/filters/more/MorePanel';
import { AreaRequests, placeOptions } from '../../widgets/filters/places/AreaRequests';
import { placeLabel } from '../../widgets/filters/places/onePlace';
import { PositionPanel } from '../../widgets/filters/places/PositionPanel';
import { RangePanel } from '../../widgets/filters/ranges/RangePanel';
import { outletForm } from '../filters/moreForms';
import { orderFault, priceLabel, prices, typedNumber } from '../filters/ranges';
import type { OutletFilter } from './outletFilter';

type Props = {
  /** Height of the list, including this bar. */
  height: number;
  /**
   * The pane names below double as its keys, so a renamed filter must change in `OutletFilter` and
   * here together.
   */
  filters: ReturnType<typeof useFilters<OutletFilter>>;
  /**
   * Only its code is used, for the position pane. The regions on offer follow from `cityIds`.
   */
  city: City;
  /** The cities whose regions are offered. */
  cityIds: string[];
  /** A search replaces the position. */
  isSearching: boolean;
};

/**
 * For both panes with typed ranges. `read` trims " 12 " to "12" and turns "-5" or "abc" into an
 * empty text, and `faultOf` gives the message for a minimum above the maximum.
 */
const rules = { read: typedNumber, faultOf: orderFault };

/**
 * Loads the business areas for an id, and names `webSiteAmount` as the field that holds their
 * count.
 */
const countedAreas = (id: string) =>
  placeOptions(APIS.queryBusinessAreaByWebsite, { id }, { count: 'webSiteAmount' });

/**
 * The position is set by hand because its label has to be made from the chosen place with
 * `placeLabel`. The other panes get their props from `filters.panel`. While searching, the
 * position pane is left out, but this bar doesn't clear the stored position.
 */
export const OutletFilterBar = ({ height, filters, city, cityIds, isSearching }: Props) => (
  <DropdownFilterBar height={height} navActionText={filters.labels} brief>
    {!isSearching && (
      <TabPane index="position" tab="位置">
        <PositionPanel
          atOnce
          areas={countedAreas}
          regions={AreaRequests.getDaquData(cityIds, true)}
          cityCode={city.code}
          value={filters.values.position}
          onChange={(position) => filters.set('position', position, placeLabel(position))}
        />
      </TabPane>
    )}
    <TabPane index="types" tab="类型">
      <ShareTypePanel {...rules} {...filters.panel('types')} />
    </TabPane>
    <TabPane index="price" tab="价格">
      <RangePanel kinds={prices} {...rules} labelOf={priceLabel} {...filters.panel('price')} />
    </TabPane>
    <TabPane index="more" tab="更多">
      <MorePanel form={outletForm} {...filters.panel('more')} />
    </TabPane>
    <TabPane index="sort" tab="排序" iconName="paixu">
      <SortPanel dataSource={options(outletSorts)} {...filters.panel('sort')} />
    </TabPane>
  </DropdownFilterBar>
);
