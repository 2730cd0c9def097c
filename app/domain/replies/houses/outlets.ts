/*
 * Types the requests for outlets of shared offices and for the products in them. An outlet can be
 * found through the paged list or by keyword, and is then read by its id; its products are listed
 * and counted by further paths. The field `id` changes its meaning with the path: a region, an
 * outlet or a product. Single records and plain lists can be null, pages can't.
 */
import type { OutletListingQuery, OutletListQuery } from '../../houses/outlets/outletQueries.ts';
import type {
  OutletListingRecord,
  OutletListRecord,
  OutletRecord,
  OutletSearchRecord,
} from '../../houses/outlets/outlets.ts';
import type { ShareRoomRecord } from '../../houses/outlets/shareRoomRecord.ts';
import type { PageResult } from '../../pages.ts';
import type { Nullable } from '../../nullable.ts';
import type { Takes } from '../Takes.ts';

/**
 * Lets prices be sent as text or as numbers. The list's entry first omits the same four names from
 * `OutletListQuery`, since an intersection keeps only what both sides allow: `number & (string |
 * number)` is just `number`.
 */
type Prices = Record<'minPrice' | 'maxPrice' | 'minUnitPrice' | 'maxUnitPrice', string | number>;

/** What the customer is looking for, to get outlets recommended for him. */
type CustomersWish = Nullable<{
  requirementTypeEnum: string;
  businessSegmentsEnum: string;
  /**
   * One string, even for several ids, so an array doesn't fit here.
   */
  regionIds: string;
  businessAreaIds: string;
  websiteIds: string;
  minWorkStation: string | number;
  maxWorkStation: string | number;
  isRecommend: boolean;
}>;

export type OutletReplies = {
  '/security/website/shareOffice/pageKivWebsite': Takes<
    Nullable<Omit<OutletListQuery, 'minPrice' | 'maxPrice' | 'minUnitPrice' | 'maxUnitPrice'> & Prices> &
      CustomersWish & { type?: string },
    PageResult<OutletListRecord>
  >;
  '/security/website/shareOffice/searchKivWebsite': Takes<
    { keyword: string; cityId?: string },
    OutletSearchRecord[] | null
  >;
  '/security/website/shareOffice/queryBusinessAreaByWebsite': Takes<
    /** `id` is the region's. */
    { id: string },
    { id: string; name: string; webSiteAmount: number }[] | null
  >;
  '/security/website/shareOffice/selectWebsiteById': Takes<
    { id: string; requestType?: string },
    OutletRecord | null
  >;

  '/security/shareRoom/shareOffice/queryShareRoomById': Takes<{ id: string }, ShareRoomRecord | null>;
  '/security/shareRoom/shareOffice/pageShareRoomForWebsiteDetail': Takes<
    Partial<OutletListingQuery> & { requestType?: string },
    PageResult<OutletListingRecord>
  >;
  /** How many products of each kind the outlet has. */
  '/security/shareRoom/shareOffice/selectShareRoomAmountForWebsiteDetail': Takes<
    { websiteId: string },
    { type: string; amount: number }[] | null
  >;
};
