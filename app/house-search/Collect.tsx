/*
 * Shows favourites in one tab per entry of houseTypeTabs, with a button under each row to remove
 * it. The page holds the index of the open tab, while each tab has its own RemovableFavourites
 * with its own removals and its own opened row. A removal goes to useRemoval, whose "gone" is
 * handed to the list as the houses to leave out.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { CollectList } from '../business/houses/favourites/CollectList';
import { useRemoval } from '../business/houses/favourites/useRemoval';
import { HouseListRow } from '../business/houses/rows/HouseListRow';
import { ShareRoomListRow } from '../business/houses/rows/ShareRoomListRow';
import { sendBuryingPointAndSave } from '../core/usage';
import { listedId } from '../domain/houses/houseRecords';
import { type HouseKind, houseTypeTabs } from '../domain/houses/houseTypeTabs';
import { SwipeRow } from '../widgets/lists/SwipeRow';
import { Page } from '../widgets/page/Page';
import { PagedTabs } from '../widgets/page/tabs/PagedTabs';
import { Soon } from '../widgets/page/tabs/Soon';

/** The broker's favourite houses and shared offices. */
export function Collect() {
  const [index, setIndex] = useState(0);

  function goTo(next: number) {
    // Choosing the open tab again must not count as a switch in the usage data, nor close the
    // keyboard.
    if (next === index) return;
    Keyboard.dismiss();
    setIndex(next);
    sendBuryingPointAndSave('MY', 'MY_COLLECTION', 'SWITCH_TABS', {
      落地标签: houseTypeTabs[next].tabLabel,
    });
  }

  return (
    <Page title="我的收藏">
      <PagedTabs
        tabs={houseTypeTabs.map(({ tabLabel }) => tabLabel)}
        index={index}
        onIndexChange={goTo}
        // Swiping sideways opens the buttons of a row.
        locked
      >
        {houseTypeTabs.map(({ tabLabel, leaseTypeEnum, actualUseEnum }) => (
          <Soon key={tabLabel}>
            <RemovableFavourites leaseTypeEnum={leaseTypeEnum} actualUseEnum={actualUseEnum} />
          </Soon>
        ))}
      </PagedTabs>
    </Page>
  );
}

function RemovableFavourites(kind: HouseKind) {
  const { gone, remove } = useRemoval(kind);
  // One id for the whole list instead of a flag per row: opening a second row replaces the id and
  // thereby closes the first. Comparison and setter both go through listedId, so that shared
  // offices and houses are identified in the same way.
  const [openId, setOpenId] = useState('');

  return (
    <CollectList
      {...kind}
      without={gone}
      renderRow={(row) => (
        <SwipeRow
          action="取消收藏"
          onAction={() => void remove(row)}
          isOpen={listedId(row) === openId}
          onOpen={() => setOpenId(listedId(row))}
        >
          {row.shareRoomId != null ? <ShareRoomListRow item={row} /> : <HouseListRow {...kind} item={row} />}
        </SwipeRow>
      )}
    />
  );
}
