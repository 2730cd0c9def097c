import type { ReactNode } from 'react';

import type { Preset } from '../../../widgets/filters/bar/useFilters';
import type { TabBarProps } from '../../../widgets/page/tabs/SearchTabBar';
import { Soon } from '../../../widgets/page/tabs/Soon';
import { TextTabBar } from '../../../widgets/page/tabs/TextTabBar';
import type { HouseFilter } from '../filters/houseFilter';
import { KindTabs } from './KindTabs';
import { PickRoomList, type PickRoomListProps } from './PickRoomList';
import type { RoomSearch } from './search/useRoomSearch';

type Props = {
  tabs: readonly ({ label: string } & Pick<PickRoomListProps, 'kind' | 'path'>)[];
  tab: number;
  onTab: (tab: number) => void;
  basket: {
    chosen: PickRoomListProps['chosen'];
    toggle: PickRoomListProps['onToggle'];
    /** Removes the chosen rooms, which can't stay when the kind changes. */
    dropForOthers: () => void;
  };
  search: RoomSearch;
  /** The customer's wishes, as filters of the first list. */
  preset?: Preset<HouseFilter>;
  onFilter?: (tab: number, filter: HouseFilter) => void;
  tabBar?: (bar: TabBarProps) => ReactNode;
};

const plainBar = (bar: TabBarProps) => <TextTabBar {...bar} />;

/** Lists of rooms to put into the basket, one for each kind. */
export function RoomLists({ tabs, tab, onTab, basket, search, preset, onFilter, tabBar = plainBar }: Props) {
  return (
    <KindTabs
      tabs={tabs.map(({ label }) => label)}
      tab={tab}
      onTab={onTab}
      hasPicks={!!basket.chosen.length}
      dropForOthers={basket.dropForOthers}
      onTurn={() => {
        // Without text, only the ids from the customer's wishes are left. They belong to the first list.
        if (!search.text) search.forget();
      }}
      tabBar={tabBar}
    >
      {tabs.map(({ label, kind, path }, index) => (
        <Soon key={label}>
          <PickRoomList
            kind={kind}
            path={path}
            search={search.keys}
            preset={index ? undefined : preset}
            onPresetCleared={search.forget}
            chosen={basket.chosen}
            onToggle={basket.toggle}
            onFilter={(filter) => onFilter?.(index, filter)}
          />
        </Soon>
      ))}
    </KindTabs>
  );
}
