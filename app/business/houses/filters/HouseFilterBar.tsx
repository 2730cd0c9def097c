/*
 * Lays out the tabs above a list of houses and fits them to the lease type. The chosen values and
 * tab labels live in `filters`, which the caller gets from `useHouseFilters`; the panels read and
 * change them through `panel`. The states are kept apart from these, in `states` and `onStates`.
 * The tab "更多" has no panel but opens a page, whose result comes back through a callback.
 */
import { openPicker } from '../../../core/navigation/openPicker';
import { pickSortList } from '../../../domain/filters/sorts';
import type { HouseListQuery, ProductQuery } from '../../../domain/houses/houseQueries';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { DropdownFilterBar, TabPane } from '../../../widgets/filters/bar/DropdownFilterBar';
import { SortPanel } from '../../../widgets/filters/choices/SortPanel';
import { PositionPanel } from '../../../widgets/filters/places/PositionPanel';
import { AreaRangePanel } from '../../../widgets/filters/ranges/AreaRangePanel';
import { PriceRangePanel } from '../../../widgets/filters/ranges/PriceRangePanel';
import type { HousePageType, RoomStatusFilter } from './houseFilter';
import { stateLabel } from './houseStates';
import { HouseStatusPanel } from './HouseStatusPanel';
import { ShareTypePanel } from './ShareTypePanel';
import type { useHouseFilters } from './useHouseFilters';

type Props = {
  kind: HouseKind;
  pageType: HousePageType;
  /** The height of the list together with the bar. */
  height: number;
  filters: ReturnType<typeof useHouseFilters>;
  /**
   * The filters as a query. Here only the panel for the states reads it, to count houses.
   */
  query: HouseListQuery | ProductQuery;
  /**
   * Allows just one place in the position panel instead of several.
   */
  onePlace?: boolean;
  /** The chosen states. Without it the bar has no tab for states. */
  states?: RoomStatusFilter[];
  /**
   * Needed together with `states`: if either is missing, the tab for states isn't shown.
   */
  onStates?: (states: RoomStatusFilter[]) => void;
  /** The orders to choose from, if they aren't the usual ones of such a list. */
  sorts?: ReturnType<typeof pickSortList>;
  /** Called when the page "更多" opens. */
  onMore?: () => void;
};

export function HouseFilterBar({ kind, pageType, height, filters, query, onePlace, ...props }: Props) {
  const { states, onStates, onMore, sorts = pickSortList(kind.leaseTypeEnum, pageType) } = props;
  const { leaseTypeEnum } = kind;
  const { panel, labels, values, set } = filters;

  // Opens the page with the current choices and stores what it returns. A result such as `{ metro:
  // true }` gives the tab the label "多选"; an empty object gives an empty label, as nothing is
  // chosen then.
  function openMore() {
    onMore?.();
    openPicker('SelectMorePage', { ...kind, pageType, value: values.more }, (more) =>
      set('more', more, Object.keys(more).length ? '多选' : ''),
    );
  }

  // Shared offices get the tab "类型" in place of "面积", since their panel also takes the size. They
  // never get the tab for states, even if the caller passes some, because `HouseStatusPanel`
  // accepts only RENT and SALE.
  return (
    <DropdownFilterBar height={height} navActionText={{ ...labels, states: states && stateLabel(states) }}>
      {states && onStates && leaseTypeEnum !== 'SHARE' && (
        <TabPane index="states" tab="在租">
          <HouseStatusPanel
            value={states}
            params={query as HouseListQuery}
            leaseTypeEnum={leaseTypeEnum}
            onChange={onStates}
          />
        </TabPane>
      )}
      <TabPane index="position" tab="位置">
        <PositionPanel several={!onePlace} {...panel('position')} />
      </TabPane>
      <TabPane index="price" tab="价格">
        <PriceRangePanel leaseTypeEnum={leaseTypeEnum} {...panel('price')} />
      </TabPane>
      {leaseTypeEnum === 'SHARE' ? (
        <TabPane index="types" tab="类型">
          <ShareTypePanel {...panel('types')} />
        </TabPane>
      ) : (
        <TabPane index="area" tab="面积">
          <AreaRangePanel {...panel('area')} />
        </TabPane>
      )}
      <TabPane index="more" tab="更多" goToPage={openMore} />
      <TabPane index="roomKivSortEnum" tab="排序" iconName="paixu">
        <SortPanel dataSource={sorts} {...panel('roomKivSortEnum')} />
      </TabPane>
    </DropdownFilterBar>
  );
}
