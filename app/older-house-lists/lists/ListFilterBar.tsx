/*
 * Lays out the filter tabs above a list and writes each choice into the shared `filters`. Values
 * travel through `panel(name)` for most tabs, while price and area go through `ListRange`, which
 * first replaces the panel's label with that of `rangeLabel`, and then through `rangePanel`, which
 * also keeps `isTyped`. The kind of list decides which tabs, options and checks apply.
 */
import type { ComponentProps } from 'react';

import { centreSortInterval, olderSortInterval } from '../../domain/filters/sorts';
import { DropdownFilterBar, TabPane } from '../../widgets/filters/bar/DropdownFilterBar';
import type { useFilters } from '../../widgets/filters/bar/useFilters';
import { SortPanel } from '../../widgets/filters/choices/SortPanel';
import { MorePanel } from '../../widgets/filters/more/MorePanel';
import { CascadePanel } from '../../widgets/filters/places/CascadePanel';
import { PositionPanel } from '../../widgets/filters/places/PositionPanel';
import { RangePanel } from '../../widgets/filters/ranges/RangePanel';
import type { FoundPlace, ListedHouses } from './houseKinds';
import { type HouseFilter, noFilter } from './houseQuery';
import { moreForm } from './moreForm';
import { areasFor, regionsFor, towersOf } from './places';
import { areaFaultOf, areas, priceFaultOf, pricesOf, rangeLabel } from './ranges';

type Props = {
  list: ListedHouses;
  filters: ReturnType<typeof useFilters<HouseFilter>>;
  /** Height of the list, including this bar. */
  height: number;
};

/** Towers can be chosen only for a building, not for the houses of a company, a business centre or a code. */
const hasTowers = ({ gardenId, companyId, businessCenterId, keyword = '' }: FoundPlace, isBrief?: boolean) =>
  !!gardenId && !companyId && !businessCenterId && !(isBrief && /^([a-z]+\d{3,20}|\d+)$/i.test(keyword));

export function ListFilterBar({ list, filters, height }: Props) {
  const { found, isBrief, pageType, lease } = list;
  const { labels, panel, set } = filters;
  const isCentre = pageType === 'BUSINESS_AREA';
  // Binds one range to its filter. The type parameter ties the name to its choice, so a price
  // can't be stored as an area.
  const rangePanel = <Name extends 'price' | 'area'>(name: Name) => ({
    value: filters.values[name],
    onChange(choice: HouseFilter[Name], label: string) {
      // Both ranges share one `isTyped`, and the last confirmed one wins. In a sale list a typed
      // price sets it to true, and an area picked afterwards sets it to false. In a list to let, a
      // price leaves it as the area set it.
      set(name, choice, label);
      // After a reset there is no kind.
      if (choice.kind && (name === 'area' || lease === 'SALE')) set('isTyped', !!choice.typed);
    },
  });
  // A found place replaces the position tab, with towers if it has them. In a brief list the
  // keywords `A123` and `2024` count as codes and hide the towers, while `A12` has too few digits
  // for that.
  return (
    <DropdownFilterBar brief={isBrief} height={height} textWidth={64} navActionText={labels}>
      {!found && (
        <TabPane index="position" tab="位置">
          <PositionPanel
            areas={areasFor(list)}
            regions={regionsFor(list)}
            hasMetro={!isCentre}
            {...panel('position')}
          />
        </TabPane>
      )}
      {found && hasTowers(found, isBrief) && (
        <TabPane index="building" tab="楼栋">
          <CascadePanel
            levels={() => [{ options: () => towersOf(list, found) }]}
            clean={noFilter.building}
            {...panel('building')}
          />
        </TabPane>
      )}
      <TabPane index="price" tab="价格">
        <ListRange list={list} kinds={pricesOf(list)} faultOf={priceFaultOf(list)} {...rangePanel('price')} />
      </TabPane>
      <TabPane index="area" tab="面积">
        <ListRange list={list} kinds={areas} faultOf={areaFaultOf(list)} {...rangePanel('area')} />
      </TabPane>
      <TabPane index="more" tab="更多">
        <MorePanel form={moreForm(list)} {...panel('more')} />
      </TabPane>
      <TabPane index="sort" tab="排序" iconName="paixu">
        <SortPanel dataSource={isCentre ? centreSortInterval : olderSortInterval} {...panel('sort')} />
      </TabPane>
    </DropdownFilterBar>
  );
}

/**
 * `Kind` keeps `kinds`, the value and `onChange` in step for one range. `list` is needed only for
 * the label and isn't passed to `RangePanel`.
 */
type RangeProps<Kind extends string> = ComponentProps<typeof RangePanel<Kind>> & { list: ListedHouses };

/** A panel for a range. `rangeLabel` names the choice on the tab. */
const ListRange = <Kind extends string>({ list, onChange, ...panel }: RangeProps<Kind>) => (
  <RangePanel
    {...panel}
    atOnce
    read={(text) => text.trim()}
    onChange={(choice, label) => onChange(choice, rangeLabel(list, panel.kinds, choice, label))}
  />
);
