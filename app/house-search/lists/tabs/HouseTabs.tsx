/*
 * Puts a house list behind each tab and keeps track of which kind of houses is open. The kind is
 * the one piece of state that matters: swiping, pressing a tab and new route parameters all set
 * it, and the index is worked out from it. The tab in turn decides what the search, the map button
 * and the usage points refer to. An open filter locks the tabs and hides the round buttons.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import type { HousePageType } from '../../../business/houses/filters/houseFilter';
import { trackTab } from '../../../business/houses/filters/houseUsage';
import { push } from '../../../core/navigation/navigation';
import {
  type HouseKind,
  type HouseTypeTab,
  isSameKind,
  type SearchKind,
} from '../../../domain/houses/houseTypeTabs';
import { useIsFilterOpen } from '../../../widgets/filters/bar/useIsFilterOpen';
import { useSlideAway } from '../../../widgets/lists/scrolling/useSlideAway';
import { PagedTabs } from '../../../widgets/page/tabs/PagedTabs';
import { SearchTabBar } from '../../../widgets/page/tabs/SearchTabBar';
import { Soon } from '../../../widgets/page/tabs/Soon';
import { HouseList } from '../HouseList';
import { HouseButtons } from './HouseButtons';

/**
 * `tabs` needs at least one entry, because the first one is both the start and the fallback.
 */
type Props = {
  pageType: HousePageType;
  tabs: readonly HouseTypeTab[];
  /** What a search can look for. */
  selectData: readonly SearchKind[];
  /** Where a search was opened, for the usage points. */
  from?: string;
};

/** A list for each kind of houses. `openHouseTab` opens one of them. */
export function HouseTabs({ pageType, tabs, selectData, from }: Props) {
  // The broker's own houses and the data pool are short and have no quick filters.
  const isEverything = pageType === 'house';
  const { slide, slideAway } = useSlideAway();
  const [kind, setKind] = useState<HouseKind>(tabs[0]);
  // A kind that no tab has gives -1 from the search, which becomes 0 and opens the first tab.
  const index = Math.max(
    tabs.findIndex((tab) => isSameKind(tab, kind)),
    0,
  );

  // `openHouseTab` changes the parameters of a screen that is already open.
  const wanted = useRoute().params as Partial<HouseKind> | undefined;
  // Starts empty, so parameters that the screen was opened with are followed as well.
  const [followed, setFollowed] = useState<typeof wanted>();
  // Compares the objects themselves, so each new set of parameters is followed once. Without
  // remembering it, the state would be set again on each render, and a tab the broker has swiped
  // to would jump back. Setting state while rendering makes React render again before it shows the
  // old tab.
  if (wanted !== followed) {
    setFollowed(wanted);
    if (wanted?.leaseTypeEnum) setKind(wanted as HouseKind);
  }

  const isFilterOpen = useIsFilterOpen();

  const { tabLabel, leaseTypeEnum, actualUseEnum } = tabs[index];
  // Holds the label last seen, so a run of the effect without a new label reports nothing.
  const tracked = useRef(tabLabel);
  useEffect(() => {
    if (tracked.current === tabLabel) return;
    tracked.current = tabLabel;
    trackTab(pageType, tabLabel);
  }, [pageType, tabLabel]);

  const current = { leaseTypeEnum, actualUseEnum };
  // The search starts with the kind of the open tab, but also receives all tabs.
  const search = () => push('SearchPage', { ...current, pageType, tabs, selectData, from });

  return (
    <>
      <PagedTabs
        tabs={tabs.map(({ tabLabel }) => tabLabel)}
        index={index}
        onIndexChange={(next) => setKind(tabs[next])}
        locked={isFilterOpen}
        tabBar={(bar) => <SearchTabBar {...bar} onSearch={search} />}
      >
        {tabs.map((tab) => (
          <Soon key={tab.tabLabel}>
            <HouseList
              pageType={pageType}
              leaseTypeEnum={tab.leaseTypeEnum}
              actualUseEnum={tab.actualUseEnum}
              quick={isEverything}
              houseStatusFilter={isEverything}
              defaultHouseStatus={tab.leaseTypeEnum === 'SHARE' ? [] : [tab.leaseTypeEnum]}
              onScroll={isEverything ? slideAway : undefined}
            />
          </Soon>
        ))}
      </PagedTabs>
      {isEverything && <HouseButtons kind={current} slide={slide} isHidden={isFilterOpen} />}
    </>
  );
}
