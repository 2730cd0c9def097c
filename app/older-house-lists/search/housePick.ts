import type { HistoryName } from '../../core/storage/storageKeys';
import { houseName } from '../../domain/houses/names';
import type { RoomOptionItem } from '../../domain/houses/olderLists';
import type { FoundPlace, PageType } from '../lists/houseKinds';

/** The lists that the older search serves. `HOME` finds houses and business centres alike. */
export type SearchedType = 'HOME' | Extract<PageType, 'HOUSE' | 'myHouse' | 'BUSINESS_AREA' | 'myMaintain'>;

/** What the broker chose there, with its name. It is remembered, and opened again, as it is. */
export type HousePick = FoundPlace & {
  queryComplete: string;
  pageType: Exclude<SearchedType, 'HOME'>;
};

export const historyKeys: Record<HousePick['pageType'], HistoryName> = {
  HOUSE: 'gardenList',
  myHouse: 'myHouseList',
  BUSINESS_AREA: 'businessList',
  myMaintain: 'myMaintainList',
};

export function pickOf(found: RoomOptionItem, keyword: string, searched: SearchedType): HousePick {
  const { companyId, companyName, flag, businessAreaName, ...place } = found;
  const isCompany = !!flag && !!companyId;
  return {
    ...place,
    businessAreaName,
    keyword,
    queryComplete: isCompany ? (companyName ?? '') : houseName(found),
    pageType: searched === 'HOME' ? (found.businessCenterId ? 'BUSINESS_AREA' : 'HOUSE') : searched,
    ...(isCompany && { companyId, flag }),
  };
}

const MOST = 10;

/** The newest in front, each name once. */
export const withPick = (picks: HousePick[], pick: HousePick) =>
  [pick, ...picks.filter(({ queryComplete }) => queryComplete !== pick.queryComplete)].slice(0, MOST);
