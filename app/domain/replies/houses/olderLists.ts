/*
 * Ties the paths of several house lists, their search suggestions and the counts of houses in a
 * broker's care to the fields they take and the replies they give. Nothing here runs: `replies.ts`
 * merges this table with the others, and there a request's path picks its fields and its reply.
 * Replies in pages are declared without null, but the plain lists can be null, so callers have to
 * handle null as well as an empty list.
 */
import type { HouseListQuery } from '../../houses/houseQueries.ts';
import type { CentreRecord, ListedHouse, PutRoomRecord, RoomOptionItem } from '../../houses/olderLists.ts';
import type { PageResult } from '../../pages.ts';
import type { Nullable } from '../../nullable.ts';
import type { CityRecord, CountedAreaRecord, CountedRooms } from '../places.ts';
import type { Takes } from '../Takes.ts';

/**
 * Rent and sale paths share this one entry. A path whose rows differ has to leave the union and
 * get its own, as `pageRoomForGroup` has.
 */
type Houses = Record<
  | '/security/room/room/pageMyExpandRoom'
  | '/security/room/room/pageMyMaintain'
  | '/security/room/room/pageInvalidRoom'
  | '/security/room/saleRoom/pageSaleRoomInvalid'
  | '/security/room/saleRoom/pageQuitSaleRoom'
  | '/security/room/saleRoom/pageMyExpandSaleRoom',
  Takes<HouseListQuery, PageResult<ListedHouse>>
>;

type Search = Takes<
  { keyword: string } & Nullable<{
    /**
     * A plain string, so the compiler doesn't notice a misspelled value.
     */
    actualUseEnum: string;
    /**
     * True or false here, whereas `pagePutRoom` takes 1 or 2 under the same name.
     */
    operation: boolean;
    roomStatusEnum: string;
    roomKivPageTypeEnum: string;
  }>,
  RoomOptionItem[] | null
>;
type Searches = Record<
  | '/security/room/room/selectIndexRoomOption'
  | '/security/room/room/selectRoomOption'
  | '/security/room/room/selectMyMaintainRoomOption'
  | '/security/room/saleRoom/selectSaleRoomOption',
  Search
>;

/**
 * Each path belongs in only one of these parts, because `&` would merge two entries for it instead
 * of reporting a clash.
 */
export type OlderListReplies = Houses &
  Searches & {
    /** Business centres */
    '/security/room/room/pageRoomForGroup': Takes<HouseListQuery, PageResult<CentreRecord>>;

    /** `operation`: 1 for houses that wait to be claimed, 2 for those that this broker has claimed. */
    '/security/room/room/pagePutRoom': Takes<
      { operation: 1 | 2 } & Nullable<{
        claimantId: string;
        typeIndex: string;
        geographyName: string;
        businessAreaName: string;
      }>,
      PageResult<PutRoomRecord>
    >;
    '/security/room/room/claimPutRoom': Takes<{ id: string; claimType: 3 }, boolean>;

    /** How many of the broker's houses need care now, and how many are overdue. */
    '/security/room/room/getMyMaintainAmount': Takes<
      object,
      Nullable<{ toMaintainAmount: number; maintainDelayAmount: number }> | null
    >;
    '/security/room/room/queryForMaintainCities': Takes<object, CityRecord[] | null>;
    '/security/room/room/selectMyMaintainRegionRoomAmountByRegionId': Takes<
      CountedRooms,
      CountedAreaRecord[] | null
    >;
    '/security/room/room/getMyMaintainRegionRoomTotalAmount': Takes<CountedRooms, number>;
    '/security/garden/garden/buildingMyMaintainTotalAmount': Takes<
      { gardenId: string; cityCode?: string; operation?: boolean },
      { id: string; name: string; more: number }[] | null
    >;
  };
