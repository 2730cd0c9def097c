/*
 * Maps the paths for customers, their follow-ups and contracts straight to the type of the answer,
 * without saying what a request must contain. Two unions of path names feed mapped records, where
 * one answer type serves the whole group; the remaining paths are written out one by one.
 */
import type { CustomerListRecord, CustomerOrder, OrderFollowRecord } from '../customerOrder.ts';
import type { ContractRecord } from '../dealContracts.ts';
import type { EnumItem } from '../enumItems.ts';
import type { RecommendedRoom } from '../houseRecords.ts';
import type { PageResult } from '../pages.ts';

/** The choices of the customer form. */
type Choices =
  | 'order/queryBusinessSegmentsEnum'
  | 'order/queryRequirementTypeEnum'
  | 'order/queryOrderChannelEnum'
  | 'order/queryOrderSourceEnum'
  | 'order/queryOrderLineTypeEnum'
  | 'enums/queryRentTypeEnum'
  | 'enums/queryOrderCompanyIndustryEnum';

/** Whether it was done. */
type Changes =
  | '/security/followinfo/followinfo/saveOrderFollowInfo'
  | '/security/order/order/changeOrderFollowType'
  | '/security/order/order/rejectOrder'
  | '/security/order/order/auditOrderFollowType';

/**
 * The parts are intersected, so a path belongs in only one of them: listed twice, its answer would
 * have to satisfy both types. `Choices` holds just the tail of a path, so
 * 'enums/queryRentTypeEnum' becomes '/openapi/combo/enums/queryRentTypeEnum', while `Changes`
 * holds whole paths.
 */
export type CustomerReplies = Record<`/openapi/combo/${Choices}`, readonly EnumItem<string>[] | null> &
  Record<Changes, boolean | null> & {
    '/security/order/order/pageOrderKiv': PageResult<CustomerListRecord>;
    '/security/order/order/getOrderRequirementStatistics': { urgencyAmount: number; priorityAmount: number };
    '/security/order/order/getOrderDetail': CustomerOrder;
    '/security/order/order/queryPortPersonInfo': { id: string; name: string; positionName: string } | null;
    '/security/order/order/getThirdPlatformAccount': string | null;
    '/security/followinfo/followinfo/pageOrderFollowInfo': PageResult<OrderFollowRecord>;
    /** Houses that suit what a customer wants */
    '/security/room/room/pageRoomKivForRecommend': PageResult<RecommendedRoom>;
    /** The ids of the contracts with a customer */
    '/security/contract/contract/queryContractDetail': string[] | null;
    '/security/contract/contract/getContractDetail': ContractRecord;
  };
