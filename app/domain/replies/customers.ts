import type { CustomerListRecord, CustomerOrder, OrderFollowRecord } from '../customerOrder.ts';
import type { PageResult } from '../pages.ts';

export type CustomerReplies = {
  '/security/order/order/pageOrderKiv': PageResult<CustomerListRecord>;
  '/security/order/order/getOrderRequirementStatistics': { urgencyAmount: number; priorityAmount: number };
  '/security/order/order/getOrderDetail': CustomerOrder;
  '/security/order/order/getThirdPlatformAccount': string | null;
  '/security/followinfo/followinfo/pageOrderFollowInfo': PageResult<OrderFollowRecord>;
};
