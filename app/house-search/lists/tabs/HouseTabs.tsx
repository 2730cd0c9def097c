import { useRoute } from '@react-navigation/native';
import { type ReactNode, useDeferredValue, useState } from 'react';

import { useAppEvent } from '../../../core/events';
import { push } from '../../../core/navigation/navigation';
import {
  type HouseKind,
  type HouseTypeTab,
  isSameKind,
  type SearchKind,
} from '../../../domain/houseTypeTabs';
import { PagedTabs } from '../../../widgets/page/PagedTabs';
import { SearchTabBar } from '../../../widgets/page/SearchTabBar';
import type { HousePageType } from '../houseFilter';
import { HouseList } from '../HouseList';
import { recordTab } from '../houseUsage';

type Props = {
  pageType: HousePageType;
  tabs: readonly HouseTypeTab[];
  /** What the houses can be searched by. */
  selectData: readonly SearchKind[];
  /** Where a search comes from, for the record. */
  from?: string;
  /** Quick chips and the tab for the houses' states. */
  hasQuickFilters?: boolean;
  onScroll?: () => void;
  /** Lies over the lists while no filter panel is open. */
  buttons?: (kind: HouseKind) => ReactNode;
};

/** A list of houses for each use and lease. `openHouseTab` leads to one of them. */
export function HouseTabs({ pageType, tabs, selectData, from, hasQuickFilters = false, ...props }: Props) {
  const { onScroll, buttons } = props;
  const [kind, setKind] = useState<HouseKind>(tabs[0]);
  const index = Math.max(
    tabs.findIndex((tab) => isSameKind(tab, kind)),
    0,
  );

  // Whoever opens the screen for certain houses hands over new parameters.
  const wanted = useRoute().params as Partial<HouseKind> | undefined;
  const [followed, setFollowed] = useState<typeof wanted>();
  if (wanted !== followed) {
    setFollowed(wanted);
    if (wanted?.leaseTypeEnum) setKind(wanted as HouseKind);
  }

  const [isLocked, setIsLocked] = useState(false);
  useAppEvent('open', () => setIsLocked(true));
  useAppEvent('close', () => setIsLocked(false));

  function goTo(next: number) {
    if (next === index) return;
    setKind(tabs[next]);
    recordTab(pageType, tabs[next].tabLabel);
  }

  const { leaseTypeEnum, actualUseEnum } = tabs[index];
  const current = { leaseTypeEnum, actualUseEnum };
  const search = () => push('SearchPage', { ...current, pageType, tabs, selectData, from });

  return (
    <>
      <PagedTabs
        tabs={tabs.map(({ tabLabel }) => tabLabel)}
        index={index}
        onIndexChange={goTo}
        locked={isLocked}
        tabBar={(bar) => <SearchTabBar {...bar} onSearch={search} />}
      >
        {tabs.map((tab) => (
          <Soon key={tab.tabLabel}>
            <HouseList
              pageType={pageType}
              leaseTypeEnum={tab.leaseTypeEnum}
              actualUseEnum={tab.actualUseEnum}
              quick={hasQuickFilters}
              houseStatusFilter={hasQuickFilters}
              defaultHouseStatus={tab.leaseTypeEnum === 'SHARE' ? [] : [tab.leaseTypeEnum]}
              onScroll={onScroll}
            />
          </Soon>
        ))}
      </PagedTabs>
      {!isLocked && buttons?.(current)}
    </>
  );
}

/** The tab answers the tap first; what it shows is then built bit by bit. */
const Soon = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
