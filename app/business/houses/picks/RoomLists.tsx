import { emit } from '../../../core/events';
import { confirm } from '../../../widgets/dialogs/confirm';
import type { Preset } from '../../../widgets/filters/bar/useFilters';
import { useIsFilterOpen } from '../../../widgets/filters/bar/useIsFilterOpen';
import { PagedTabs } from '../../../widgets/page/tabs/PagedTabs';
import { TextTabBar } from '../../../widgets/page/tabs/TextTabBar';
import type { HouseFilter } from '../filters/houseFilter';
import { PickRoomList, type PickRoomListProps } from './PickRoomList';
import type { RoomSearch } from './search/useRoomSearch';

type Props = {
  tabs: readonly ({ label: string } & Pick<PickRoomListProps, 'kind' | 'path'>)[];
  tab: number;
  onTab: (tab: number) => void;
  basket: {
    chosen: PickRoomListProps['chosen'];
    toggle: PickRoomListProps['onToggle'];
    /** Takes out the rooms that can't stay when another kind is picked. */
    dropForOthers: () => void;
  };
  search: RoomSearch;
  /** What the customer looks for, in the first list. */
  preset?: Preset<HouseFilter>;
  onFilter?: (tab: number, filter: HouseFilter) => void;
};

/** Rooms to put into the basket, a list for each kind. */
export function RoomLists({ tabs, tab, onTab, basket, search, preset, onFilter }: Props) {
  const isFilterOpen = useIsFilterOpen();

  /** The basket holds one kind of rooms. */
  async function goTo(next: number) {
    if (basket.chosen.length) {
      if (!(await confirm({ title: '切换房源类型将会丢失现有信息，确定切换？' }))) return onTab(tab);
      basket.dropForOthers();
    }
    emit('closeTab');
    // A name that came with the customer's wishes belongs to the first list.
    if (!search.text) search.forget();
    onTab(next);
  }
  function swipeTo(next: number) {
    onTab(next);
    void goTo(next);
  }

  return (
    <PagedTabs
      tabs={tabs.map(({ label }) => label)}
      index={tab}
      onIndexChange={swipeTo}
      locked={isFilterOpen}
      tabBar={(bar) => <TextTabBar {...bar} goToPage={(next) => void goTo(next)} />}
    >
      {tabs.map(({ label, kind, path }, index) => (
        <PickRoomList
          key={label}
          kind={kind}
          path={path}
          search={search.keys}
          preset={index ? undefined : preset}
          onPresetCleared={search.forget}
          chosen={basket.chosen}
          onToggle={basket.toggle}
          onFilter={(filter) => onFilter?.(index, filter)}
        />
      ))}
    </PagedTabs>
  );
}
