import type { HistoryName } from '../../core/storage/storageKeys';
import { houseName } from '../../domain/houses/names';
import type { RoomOptionItem } from '../../domain/houses/olderLists';
import type { FoundPlace, PageType } from '../lists/houseKinds';

/** The lists that this search is for. `HOME` finds houses and business centres. */
export type SearchedType = 'HOME' | Extract<PageType, 'HOUSE' | 'myHouse' | 'BUSINESS_AREA' | 'myMaintain'>;

/** A chosen suggestion with its name. The history stores it, so that it can be opened again. */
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

/** Puts the newest pick first, and keeps each name once. */
export const withPick = (picks: HousePick[], pick: HousePick) =>
  [pick, ...picks.filter(({ queryComplete }) => queryComplete !== pick.queryComplete)].slice(0, MOST);
