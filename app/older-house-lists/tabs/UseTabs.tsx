import { Fragment, type ReactNode } from 'react';

import { useAppEvent } from '../../core/events';
import { actualUses } from '../../domain/houses/houses';
import { useIsFilterOpen } from '../../widgets/filters/bar/useIsFilterOpen';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import type { ListUse } from '../lists/houseKinds';
import { RisingTabs } from './RisingTabs';
import { useFarDown } from './useFarDown';

type Props = {
  uses: readonly ListUse[];
  /** The use whose list is shown. */
  use: ListUse;
  onChange: (use: ListUse) => void;
  /**
   * Draws the list of a use. If the list reports its scroll offset, it can't be swiped away while it is far
   * down.
   */
  children: (use: ListUse, onScroll: (offset: number) => void) => ReactNode;
  /** The list of offices also has the homes that may be used as offices. */
  hasHomes?: boolean;
  /** The tabs slide away while the list is far down. */
  rising?: boolean;
};

/** A list for each use. When a house has changed, the list with its use comes to the front. */
export function UseTabs({ uses, use, onChange, hasHomes, rising, children }: Props) {
  const isFilterOpen = useIsFilterOpen();
  const { isFar, follow } = useFarDown(use);
  useAppEvent('refreshHouseList', (changed) => {
    const next = uses.find(
      (one) => one === (hasHomes && changed === 'LIVINGBUILDING' ? 'BUILDING' : changed),
    );
    if (next) onChange(next);
  });
  const tabs = (
    <PagedTabs
      tabs={uses.map((one) => actualUses[one])}
      index={uses.indexOf(use)}
      onIndexChange={(index) => onChange(uses[index])}
      locked={isFilterOpen || isFar}
    >
      {uses.map((one) => (
        <Fragment key={one}>{children(one, follow(one))}</Fragment>
      ))}
    </PagedTabs>
  );
  return rising ? <RisingTabs isUp={isFar}>{tabs}</RisingTabs> : tabs;
}
