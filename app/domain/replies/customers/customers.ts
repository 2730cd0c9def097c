import type { ContractRecord } from '../../contracts/dealContracts.ts';
import type { CustomerListRecord, CustomerOrder, OrderFollowRecord } from '../../customers/customerOrder.ts';
import type { PoolLeadForCustomer } from '../../customers/customerSources.ts';
import type { EnumItem } from '../../enumItems.ts';
import type { RecommendedRoom } from '../../houses/houseRecords.ts';
import type { PageResult } from '../../pages.ts';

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

/** They answer the saved customer's id. */
type Saves = Record<
  | '/security/order/order/saveOrder'
  | '/security/order/order/saveOrderForAutomaticAllocate'
  | '/security/order/order/updateOrder'
  | '/security/clue/clue/changeClueStatus',
  string | null
>;

type Questions = Record<
  | '/security/order/order/canChangeCity'
  | '/security/order/order/automaticSwitchIsOpen'
  | '/security/order/order/checkCallerNumberExist',
  boolean | null
>;

export type CustomerReplies = Saves &
  Questions &
  Record<Changes, boolean | null> &
  Record<`/openapi/combo/${Choices}`, readonly EnumItem<string>[] | null> & {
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
    '/security/shareclue/shareclue/initOrderInfoByShareClueId': PoolLeadForCustomer | null;
  };
