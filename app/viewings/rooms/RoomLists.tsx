/*
 * Pages through lists of rooms that share one basket and one search. A tap on a tab and a swipe
 * both end in `goTo`, which asks before rooms of another kind are lost. The current tab belongs to
 * the caller and changes only through `onTab`.
 */
import type { HouseFilter } from '../../business/houses/filters/houseFilter';
import { PickRoomList } from '../../business/houses/picks/PickRoomList';
import type { RoomSearch } from '../../business/houses/picks/useRoomSearch';
import { emit } from '../../core/events';
import { businessLeaseTypes } from '../../domain/viewings/viewingPlans';
import { confirm } from '../../widgets/dialogs/confirm';
import type { Preset } from '../../widgets/filters/bar/useFilters';
import { useIsFilterOpen } from '../../widgets/filters/bar/useIsFilterOpen';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { TextTabBar } from '../../widgets/page/tabs/TextTabBar';
import type { RoomTab } from './roomTabs';
import type { PlanRooms } from './usePlanRooms';

type Props = {
  tabs: readonly RoomTab[];
  tab: number;
  onTab: (tab: number) => void;
  basket: Pick<PlanRooms, 'chosen' | 'toggle' | 'dropUnwanted'>;
  search: RoomSearch;
  /** What the customer looks for, in the first list. */
  preset?: Preset<HouseFilter>;
  /**
   * The index tells the caller which list the filter belongs to, as each list reports its own.
   */
  onFilter: (tab: number, filter: HouseFilter) => void;
};

/** Rooms to put into the basket, a list for each kind. */
export function RoomLists({ tabs, tab, onTab, basket, search, preset, onFilter }: Props) {
  // An open filter locks the pages, so they can't be swiped away beneath it.
  const isFilterOpen = useIsFilterOpen();

  /** A plan holds one kind of rooms. */
  async function goTo(next: number) {
    // With an empty basket nothing can be lost, so the question is skipped. On refusal `onTab`
    // gets the tab of this render again, which takes back a swipe.
    if (basket.chosen.length) {
      if (!(await confirm({ title: '切换房源类型将会丢失现有信息，确定切换？' }))) return onTab(tab);
      basket.dropUnwanted();
    }
    emit('closeTab');
    // What his customer asks for by name belongs to the first list.
    if (!search.text) search.forget();
    onTab(next);
  }
  // The page has already moved when a swipe is reported, so the index follows at once and the
  // question comes after. `goTo` still holds the old `tab` and can return to it.
  function swipeTo(next: number) {
    onTab(next);
    void goTo(next);
  }

  // The preset goes to index 0 only; the other lists start without the customer's wishes.
  return (
    <PagedTabs
      tabs={tabs.map(({ type }) => businessLeaseTypes[type])}
      index={tab}
      onIndexChange={swipeTo}
      locked={isFilterOpen}
      tabBar={(bar) => <TextTabBar {...bar} goToPage={(next) => void goTo(next)} />}
    >
      {tabs.map(({ type, kind }, index) => (
        <PickRoomList
          key={type}
          kind={kind}
          search={search.keys}
          preset={index ? undefined : preset}
          onPresetCleared={search.forget}
          chosen={basket.chosen}
          onToggle={basket.toggle}
          onFilter={(filter) => onFilter(index, filter)}
        />
      ))}
    </PagedTabs>
  );
}
