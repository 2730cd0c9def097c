import type { Screens } from '../core/navigation/Screens';
import type { CustomerOrder } from '../domain/customers/customerOrder';
import type { OrderFollowType } from '../domain/customers/customers';
import type { OutletListRecord } from '../domain/houses/outlets/outlets';

/** The screens of this folder, with their parameters. */
export type CustomerDetailRoutes = {
  CustomerDetails: {
    orderId: string;
    /** Which of the records to begin with: follow-ups, viewings, reports, cooperation */
    orderIndex?: number;
    /** False where the broker may not call the customer. */
    showPhoneType?: boolean;
  };
  ContractDetais: {
    orderId: string;
    /** The ids of the contracts, where they are known */
    contractTabList?: string[];
  };
  FollowList: { orderId: string };
  BandLookList: { orderDetail: CustomerOrder };
  RecommendList: { orderDetail: Partial<CustomerOrder> };
  ShareRecommendList: { orderDetail?: Partial<CustomerOrder>; data2?: readonly OutletListRecord[] };
  FollowInfo: Pick<
    CustomerOrder,
    'orderId' | 'orderRequirementTypeEnum' | 'orderFollowStatusEnum' | 'orderPutOffReasonEnum'
  >;
  SortFom: {
    type: 'FOLLOW' | 'REJECT';
    /** What the broker does: "转无需求" */
    title: string;
    orderId: string;
    /** The new class */
    orderFollowType?: OrderFollowType;
    /** The label of the class so far */
    oldStatus?: string;
  };
  Invalid: { orderId: string };
  AuditCancel: {
    title: string;
    /** The to-do that asks for the audit */
    item: { jsonStr: { orderFollowId: string } };
    /** Who shows the to-do reloads on this event. */
    eventName: string;
  };
};

export const screens: Screens<CustomerDetailRoutes> = {
  load: {
    CustomerDetails: () => require('./CustomerDetails').CustomerDetails,
    ContractDetais: () => require('./contracts/ContractDetais').ContractDetais,
    FollowList: () => require('./follow-ups/FollowList').FollowList,
    BandLookList: () => require('./viewings/BandLookList').BandLookList,
    RecommendList: () => require('./recommendations/RecommendList').RecommendList,
    ShareRecommendList: () => require('./recommendations/ShareRecommendList').ShareRecommendList,
    FollowInfo: () => require('./follow-ups/FollowInfo').FollowInfo,
    SortFom: () => require('./class-changes/SortFom').SortFom,
    Invalid: () => require('./class-changes/Invalid').Invalid,
    AuditCancel: () => require('./class-changes/AuditCancel').AuditCancel,
  },
  swipeBack: [
    'CustomerDetails',
    'ContractDetais',
    'BandLookList',
    'RecommendList',
    'ShareRecommendList',
    'FollowInfo',
    'SortFom',
    'Invalid',
    'AuditCancel',
  ],
  needs: {
    CustomerDetails: { orderId: true },
    ContractDetais: { orderId: true },
    FollowList: { orderId: true },
    BandLookList: { orderDetail: true },
    RecommendList: { orderDetail: true },
    ShareRecommendList: {},
    FollowInfo: {
      orderId: true,
      orderFollowStatusEnum: false,
      orderPutOffReasonEnum: false,
      orderRequirementTypeEnum: false,
    },
    SortFom: { orderId: true, type: true, title: false },
    Invalid: { orderId: true },
    AuditCancel: { item: true, eventName: false, title: false },
  },
};
