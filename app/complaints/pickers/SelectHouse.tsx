/*
 * Lets the broker pick a house from tabs that are divided by kind of house. SelectHouse owns the
 * tabs and the answer to the caller, while the search, the mark and the paged query belong to the
 * Houses of a tab. A search in one tab therefore leaves the others as they are.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { BandLookRoomSearchForm } from '../../business/houses/picks/found/BandLookRoomSearchForm';
import { FoundRooms } from '../../business/houses/picks/found/FoundRooms';
import { listedFacts } from '../../business/houses/picks/found/roomFacts';
import { houseSearch } from '../../business/houses/picks/found/wantedRoom';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import type { HouseListQuery } from '../../domain/houses/houseQueries';
import type { RoomListRecord } from '../../domain/houses/houseRecords';
import { type HouseTypeTab, houseTypeTabs } from '../../domain/houses/houseTypeTabs';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import { ScrollTabBar } from '../../widgets/page/tabs/ScrollTabBar';
import { Soon } from '../../widgets/page/tabs/Soon';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';

/**
 * The labels, the pages and the index all go by this filtered list, so they have to be built from
 * it and not from houseTypeTabs.
 */
const tabs = houseTypeTabs.filter(({ leaseTypeEnum }) => leaseTypeEnum !== 'SHARE');

export function SelectHouse({ route: { params } }: ScreenProps<'SelectHouse'>) {
  // The house from before is recognised by its roomNo, whereas the marks in the list go by roomId.
  const answer = usePickerAnswer(params.event, { isUnchanged: ({ roomNo }) => roomNo === params.roomNo });
  const [index, setIndex] = useState(0);
  function goTo(next: number) {
    // The search form of the tab that is left may still hold the keyboard open.
    Keyboard.dismiss();
    setIndex(next);
  }
  return (
    <Page title="选择房源">
      <PagedTabs
        tabs={tabs.map(({ tabLabel }) => tabLabel)}
        index={index}
        onIndexChange={goTo}
        locked
        tabBar={(bar) => <ScrollTabBar {...bar} />}
      >
        {tabs.map((tab) => (
          <Soon key={tab.tabLabel}>
            <Houses tab={tab} onPick={answer} />
          </Soon>
        ))}
      </PagedTabs>
    </Page>
  );
}

type Props = { tab: HouseTypeTab; onPick: (house: RoomListRecord) => Promise<void> };

function Houses({ tab, onPick }: Props) {
  const { leaseTypeEnum, actualUseEnum } = tab;
  const [search, setSearch] = useState<HouseListQuery>({});
  // Empty until the first tap, so the house chosen earlier is not marked when the page opens.
  const [picked, setPicked] = useState('');
  // Houses for sale have a path of their own. A BUILDING tab asks for two uses, BUILDING and
  // LIVINGBUILDING, and another tab for just its own, which therefore has to be set. The search is
  // spread last, so a field in it replaces the default of the same name, such as the sort order.
  const query = usePages({
    path: leaseTypeEnum === 'SALE' ? APIS.pageSaleRoom : APIS.pageRoom,
    fields: {
      pageSize: 20,
      roomKivSortEnum: 'DEFAULT_SORT',
      actualUseEnumList: actualUseEnum === 'BUILDING' ? ['BUILDING', 'LIVINGBUILDING'] : [actualUseEnum!],
      roomStatusEnums: [leaseTypeEnum],
      operation: true,
      imgSize: '210x160',
      ...search,
    },
  });
  return (
    <FoundRooms
      form={<BandLookRoomSearchForm search={houseSearch(tab)} onSearch={setSearch} />}
      query={query}
      idOf={({ roomId }) => roomId}
      factsOf={listedFacts}
      isChosen={({ roomId }) => roomId === picked}
      onPress={(house) => {
        // Marks the house before the answer is given, so the tap shows at once.
        setPicked(house.roomId);
        void onPick(house);
      }}
    />
  );
}
