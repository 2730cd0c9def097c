import { Fragment, type ReactNode } from 'react';

import { useAppEvent } from '../core/events';
import { actualUses } from '../domain/houses/houses';
import { useIsFilterOpen } from '../widgets/filters/bar/useIsFilterOpen';
import { PagedTabs } from '../widgets/page/tabs/PagedTabs';
import type { ListUse } from './lists/houseKinds';

type Props = {
  uses: readonly ListUse[];
  /** The one that is shown. */
  use: ListUse;
  onChange: (use: ListUse) => void;
  children: (use: ListUse) => ReactNode;
};

/** A list for each use of houses. A house that has changed brings its own to the front. */
export function UseTabs({ uses, use, onChange, children }: Props) {
  const isFilterOpen = useIsFilterOpen();
  useAppEvent('refreshHouseList', (changed) => {
    const next = uses.find((one) => one === (changed === 'LIVINGBUILDING' ? 'BUILDING' : changed));
    if (next) onChange(next);
  });
  return (
    <PagedTabs
      tabs={uses.map((one) => actualUses[one])}
      index={uses.indexOf(use)}
      onIndexChange={(index) => onChange(uses[index])}
      locked={isFilterOpen}
    >
      {uses.map((one) => (
        <Fragment key={one}>{children(one)}</Fragment>
      ))}
    </PagedTabs>
  );
}
