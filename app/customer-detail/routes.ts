import type { Screens } from '../core/navigation/Screens';
import type { CustomerOrder } from '../domain/customers/customerOrder';
import type { OrderFollowType } from '../domain/customers/customers';
import type { OutletListRecord } from '../domain/houses/outlets/outlets';

export type CustomerDetailRoutes = {
  CustomerDetails: {
    orderId: string;
    /** The tab of records that opens first: 0 follow-ups, 1 viewings, 2 reports, 3 cooperation. */
    orderIndex?: number;
    /** False for a broker who only comes along to a viewing. He may not call the customer. */
    showPhoneType?: boolean;
  };
  ContractDetais: {
    orderId: string;
    /** Ids of the contracts, if the opener knows them. */
    contractTabList?: string[];
  };
  FollowList: { orderId: string };
  BandLookList: { orderDetail: CustomerOrder };
  RecommendList: { orderDetail: Partial<CustomerOrder> };
  ShareRecommendList: { orderDetail?: Partial<CustomerOrder>; data2?: readonly OutletListRecord[] };
  FollowInfo: Pick<
    CustomerOrder,
    'orderId' | 'orderRequirementTypeEnum' | 'orderFollowStatusEnum' | 'orderPutOffReasonEnum'
  > & { customerName?: string };
  SortFom: {
    type: 'FOLLOW' | 'REJECT';
    /** The title of the form, such as "转无需求". */
    title: string;
    orderId: string;
    customerName?: string;
    /** The new class. */
    orderFollowType?: OrderFollowType;
    /** The label of the present class. */
    oldStatus?: string;
  };
  Invalid: { orderId: string };
  AuditCancel: {
    title: string;
    /** The to-do that asks for the audit. */
    item: { jsonStr: { orderFollowId: string } };
    /** Sent when the audit is done, to reload the list of to-dos. */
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
