/*
 * Shows houses for rent in one tab per use, under a search box that opens `HouseSearch` for the
 * current tab. Each tab's list has its count from `clearings` as its React key. Raising a count
 * therefore mounts that list afresh and drops the state it held.
 */
import { useState } from 'react';

import { openPicker } from '../core/navigation/openPicker';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { Page } from '../widgets/page/Page';
import { HeaderSearchBox } from '../widgets/search/HeaderSearchBox';
import { HouseMenu } from './HouseMenu';
import { usesOf } from './houseScreens';
import { FilteredHouses } from './lists/FilteredHouses';
import type { ListUse } from './lists/houseKinds';
import { listEnd } from './tabs/RisingTabs';
import { UseTabs } from './tabs/UseTabs';

/** Houses for rent, the broker's own or business centres, with a tab for each use. */
export function GardenList({ route }: ScreenProps<'GardenList'>) {
  const { roomRentPageTypeEnum: pageType } = route.params;
  const [use, setUse] = useState<ListUse>('BUILDING');
  // After an answer to a search from the shop tab this is `{ BUILDING: 0, SHOP: 1, FACTORY: 0 }`,
  // so the other two lists keep their state.
  const [clearings, setClearings] = useState({ BUILDING: 0, SHOP: 0, FACTORY: 0 });

  // The callback keeps the `use` of the render in which the search was opened, so the answer
  // counts for that tab.
  const search = () =>
    openPicker('HouseSearch', { pageType: 'HOUSE', pageKey: use }, () =>
      setClearings((old) => ({ ...old, [use]: old[use] + 1 })),
    );

  return (
    <Page
      box={
        <HeaderSearchBox
          text={pageType === 'BUSINESS_AREA' ? '大厦名/房源编码' : '大厦名/包租公司/房源编码'}
          onPress={search}
        />
      }
      right={<HouseMenu leaseType="RENT" />}
    >
      <UseTabs rising uses={usesOf(pageType)} use={use} onChange={setUse}>
        {(one, onScroll) => (
          <FilteredHouses
            key={clearings[one]}
            isBrief
            lease="RENT"
            pageType={pageType}
            use={one}
            onScroll={onScroll}
            contentContainerStyle={listEnd}
          />
        )}
      </UseTabs>
    </Page>
  );
}
