/*
 * Builds a house screen from its route name: `houseScreenOf` gives the lease, the default page
 * type and the title, and the params may override the page type. With a title, one
 * `FilteredHouses` fills the page. Without one, `UseTabs` renders a `FilteredHouses` for a use,
 * and a found place turns the search box into a way back to the search.
 */
import { useState } from 'react';

import type { ScreenProps } from '../core/navigation/ScreenProps';
import { Page } from '../widgets/page/Page';
import { HeaderSearchBox } from '../widgets/search/HeaderSearchBox';
import { HouseMenu } from './HouseMenu';
import { houseScreenOf, type HouseScreenName, usesOf } from './houseScreens';
import { FilteredHouses } from './lists/FilteredHouses';
import { openHouseSearch, searchHints } from './search/openHouseSearch';
import { UseTabs } from './tabs/UseTabs';

/** Twelve screens with houses of one kind, told apart by `houseScreens`. */
export function HouseTabs({ route, navigation }: ScreenProps<HouseScreenName>) {
  const { lease, title, historyKey, ...screen } = houseScreenOf(route.name);
  const { pageType = screen.pageType, pageKey, item: found, keyword = '' } = route.params ?? {};
  const uses = usesOf(pageType);
  // A missing or unknown `pageKey` selects the first use. In the data pool, for example, 'SHOP'
  // isn't among the uses, so 'BUILDING' is selected.
  const [use, setUse] = useState(uses.find((one) => one === pageKey) ?? uses[0]);

  // Here `pageKey` goes on unchecked, and without it the list covers all uses.
  if (title) {
    return (
      <Page title={title} right={<HouseMenu leaseType={lease} />}>
        <FilteredHouses lease={lease} pageType={pageType} use={pageKey} />
      </Page>
    );
  }
  return (
    <Page
      box={
        found ? (
          <HeaderSearchBox isAnswer text={keyword} onPress={navigation.goBack} />
        ) : (
          <HeaderSearchBox
            text={searchHints[lease]}
            onPress={() => openHouseSearch({ lease, pageType, use }, historyKey)}
          />
        )
      }
      right={!found && <HouseMenu leaseType={lease} />}
    >
      <UseTabs hasHomes uses={uses} use={use} onChange={setUse}>
        {(one, onScroll) => (
          <FilteredHouses
            lease={lease}
            pageType={pageType}
            use={one}
            found={found}
            onScroll={found && onScroll}
          />
        )}
      </UseTabs>
    </Page>
  );
}
