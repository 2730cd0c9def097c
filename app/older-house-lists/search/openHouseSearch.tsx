/*
 * Opens a search page for houses to rent or for sale, configured entirely through its route
 * params. The lease picks the endpoint, the fields and the result tabs, while the page type
 * narrows the query. Found names are shortened before the page gets them, so the row, the keyword
 * and the opened item agree.
 */
import { get } from '../../core/http/request';
import { push } from '../../core/navigation/navigation';
import type { HistoryName } from '../../core/storage/storageKeys';
import { firstName } from '../../domain/houses/names';
import type { RoomOptionItem } from '../../domain/houses/olderLists';
import type { FoundPlace, ListedHouses } from '../lists/houseKinds';
import { SuggestRow } from './SuggestRow';

/**
 * The building name wins. `||` also passes over an empty name, so a record with only a company
 * still gets a text.
 */
const nameOf = ({ gardenName, companyName }: RoomOptionItem) => gardenName || companyName || '';

/** What can be searched for, as the search box says it. */
export const searchHints = { RENT: '大厦名/包租公司/房源编码', SALE: '大厦名/房源编号' };

/** Searches for a building or a rental company, and lists its houses. */
export function openHouseSearch(
  { lease, pageType, use }: ListedHouses,
  historyKey?: HistoryName,
  page: 'RentHouseSearch' | 'SellHouseSearch' = 'RentHouseSearch',
) {
  const isSale = lease === 'SALE';
  // `noHouse` sends no `operation`, `myHouse` sends false and the other page types send true.
  // `invalidDataHouse` therefore sends true together with its room status.
  const query = {
    actualUseEnum: use,
    ...(pageType !== 'noHouse' && { operation: pageType !== 'myHouse' }),
    ...(pageType === 'invalidDataHouse' && { roomStatusEnum: 'INVALID_DATA' }),
  };
  const path = isSale
    ? '/security/room/saleRoom/selectSaleRoomOption'
    : '/security/room/room/selectIndexRoomOption';

  push(page, {
    historyKey,
    key: isSale ? ['gardenId'] : ['gardenId', 'companyId'],
    desc: isSale ? ['gardenName'] : ['gardenName', 'companyName'],
    pause: 500,
    placeholder: searchHints[lease],
    async onChange(keyword) {
      const found = await get(path, { keyword, ...query });
      const named = found?.map((one) => ({ ...one, gardenName: firstName(one.gardenName) }));
      return { status: 'C0000', result: named };
    },
    // The results get the name as the keyword and the whole record as the item, so its ids travel
    // along.
    onPress: (chosen) =>
      push(isSale ? 'SearchSellTabs' : 'SearchRentTabs', {
        pageType,
        pageKey: use,
        keyword: nameOf(chosen),
        item: chosen as FoundPlace,
      }),
    renderListItem: (entry: RoomOptionItem, keyword) => (
      <SuggestRow name={nameOf(entry)} keyword={keyword} area={entry.businessAreaName} />
    ),
  });
}
