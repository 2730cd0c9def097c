import type { ReactNode } from 'react';

import { emit } from '../../../core/events';
import { useWork } from '../../../core/useWork';
import { useIsFilterOpen } from '../../../widgets/filters/bar/useIsFilterOpen';
import { PagedTabs } from '../../../widgets/page/tabs/PagedTabs';
import type { TabBarProps } from '../../../widgets/page/tabs/SearchTabBar';
import { mayChangeKind } from './mayChangeKind';

type Props = {
  tabs: string[];
  tab: number;
  onTab: (tab: number) => void;
  hasPicks: boolean;
  /** Removes the chosen rooms, which can't stay when the kind changes. */
  dropForOthers: () => void;
  onTurn?: () => void;
  tabBar: (bar: TabBarProps) => ReactNode;
  children: ReactNode;
};

/**
 * A page for each kind of rooms. Chosen rooms have to be of one kind, so with some chosen another tab asks first. No swipe
 * leads there then: he may only have wanted to scroll.
 */
export function KindTabs({ tabs, tab, onTab, hasPicks, dropForOthers, onTurn, tabBar, children }: Props) {
  const isFilterOpen = useIsFilterOpen();
  // While the page is still turning, this keeps it from asking again.
  const work = useWork();

  const goTo = (next: number) =>
    work(async () => {
      if (hasPicks) {
        if (!(await mayChangeKind())) return onTab(tab);
        dropForOthers();
      }
      emit('closeTab');
      onTurn?.();
      onTab(next);
    });
  function swipeTo(next: number) {
    onTab(next);
    void goTo(next);
  }

  return (
    <PagedTabs
      tabs={tabs}
      index={tab}
      onIndexChange={swipeTo}
      locked={isFilterOpen || hasPicks}
      tabBar={(bar) => tabBar({ ...bar, goToPage: (next) => void goTo(next) })}
    >
      {children}
    </PagedTabs>
  );
}
