import type { CustomerListRecord, CustomerOrder, OrderFollowRecord } from '../customerOrder.ts';
import type { EnumItem } from '../enumItems.ts';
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

export type CustomerReplies = Record<`/openapi/combo/${Choices}`, readonly EnumItem<string>[] | null> & {
  '/security/order/order/pageOrderKiv': PageResult<CustomerListRecord>;
  '/security/order/order/getOrderRequirementStatistics': { urgencyAmount: number; priorityAmount: number };
  '/security/order/order/getOrderDetail': CustomerOrder;
  '/security/order/order/queryPortPersonInfo': { id: string; name: string; positionName: string } | null;
  '/security/order/order/getThirdPlatformAccount': string | null;
  '/security/followinfo/followinfo/pageOrderFollowInfo': PageResult<OrderFollowRecord>;
};
