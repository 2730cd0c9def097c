import type {
  BusinessSegment,
  CustomerType,
  IntentionType,
  OrderChannel,
  OrderFollowStatus,
  OrderFollowType,
  OrderLineType,
  OrderPutOffReason,
  OrderRequirementType,
  OrderSource,
  RequirementType,
} from './customers.ts';

type Bound = number | string | null;
type Text = string | null;

/** What a customer is looking for. Names and ids are joined by commas; "不限" stands for any. */
export type CustomerDemand = {
  orderId?: string;
  customerName?: Text;

  businessSegmentsEnum?: BusinessSegment | null;
  businessSegmentsEnumDesc?: Text;
  requirementTypeEnum?: RequirementType | null;
  requirementTypeEnumDesc?: Text;
  newRequirementTypeEnumDesc?: Text;
  intentionType?: IntentionType | null;
  intentionTypeDesc?: Text;

  intentionCityId?: Text;
  intentionCityCode?: Text;
  intentionCityName?: Text;
  intentionRegionNames?: Text;
  intentionRegionIds?: Text;
  intentionBusinessAreaNames?: Text;
  intentionBusinessAreaIds?: Text;
  intentionGardenNames?: Text;
  intentionGardenIds?: Text;
  intentionWebsiteNames?: Text;
  intentionWebsiteIds?: Text;

  /** ㎡. A `maxArea` of -1 is none. */
  minArea?: Bound;
  maxArea?: Bound;
  minWorkStation?: Bound;
  maxWorkStation?: Bound;
  /**
   * Leases in 元 a month, sales in 万元, factories to let in 万元 a month. Lists have the same as `minPrice` and
   * `maxPrice`.
   */
  minTotalRent?: Bound;
  maxTotalRent?: Bound;
  minPrice?: Bound;
  maxPrice?: Bound;
  /** Leases in 元/㎡ a month (shared offices 元 a seat, factories 元/㎡ a day), sales in 万元/㎡. */
  minUnitRent?: Bound;
  maxUnitRent?: Bound;

  roomDecorationEnum?: Text;
  roomDecorationEnumDesc?: Text;

  planId?: Text;
  planStatus?: Text;
  businessLeaseTypeEnum?: Text;
};

/** What lists and details know of a customer. */
type CustomerRecord = CustomerDemand & {
  orderId: string;
  /** The broker to whom the customer belongs */
  orderPersonId: string;
  orderPersonName: string;
  /** Other brokers have a share in the customer. */
  cooperation: boolean;
  /** The asking broker works with the customer: he is his own, or he has a share in him. */
  myEnabledOrder: boolean;

  customerTypeEnum: CustomerType;
  customerTypeEnumDesc: string;
  orderFollowTypeEnum: OrderFollowType;
  orderFollowTypeEnumDesc: string;
  orderFollowStatusEnum: OrderFollowStatus | null;
  orderFollowStatusEnumDesc?: Text;
  orderRequirementTypeEnum: OrderRequirementType | null;
  orderRequirementTypeEnumDesc?: Text;
  callTimeDesc: Text;
};

/** A customer as lists show him. */
export type CustomerListRecord = CustomerRecord & {
  linkManName: string;
  /** In clear: lists dial it. */
  linkManTelephone: Text;
  regionName: Text;
  deal: boolean;
  orderFollowInfoModel: OrderFollowRecord | null;
};

/** A customer as his detail shows him and as the form edits him. */
export type CustomerOrder = CustomerRecord & {
  customerName: string;
  orderNo: string;
  /** `MGR_PC` where the head office entered him */
  platformEnum: Text;
  companyName: Text;
  orderCompanyIndustryEnum: Text;
  orderCompanyIndustryEnumDesc?: Text;
  requirement: Text;
  orderPutOffReasonEnum: OrderPutOffReason | null;

  orderChannelEnum: OrderChannel | null;
  orderChannelEnumDesc?: Text;
  orderSourceEnum: OrderSource | null;
  orderSourceEnumDesc?: Text;
  orderLineTypeEnum: OrderLineType | null;
  orderLineTypeEnumDesc?: Text;
  lineRoom: Text;
  portPersonId: Text;
  portPersonName: Text;

  orderThirdPlatformEnum: 'WECHAT' | 'QQ' | null;
  /** Masked until the broker looks it up or edits the customer */
  orderThirdPlatformAccount: Text;

  /** All numbers, and those that the asking broker may see. In clear: the app masks and dials them. */
  orderContactModels: readonly OrderContact[] | null;
  showOrderContactModels: readonly OrderContact[] | null;
  /** The buildings wanted, as the building picker opens with them */
  gardens: readonly { id: string; name: string }[];

  /** `APPOINT_BAND_LOOK` while a booked viewing has not taken place */
  bandLookStatusEnum: Text;
  bandReportStatusCount: number;
  contractInfoForOrderVO: { contractStatusEnum: string } | null;
};

export const orderContactKinds = {
  CALLER: '来电号码',
  PHONE_FROM_CUSTOMER: '客户号码',
  PHONE_FROM_BROKER: '经纪人录入',
};

export type OrderContact = {
  orderId?: string;
  orderContactEnum: keyof typeof orderContactKinds;
  orderContactEnumDesc?: string;
  phone: string;
  /** The one main number */
  major: boolean;
};

export type OrderFollowRecord = {
  followInfo: string;
  createTimeDesc: string;
  createOperatorName: string;
  createOperatorPositionLinkName?: Text;
  accessoryList?: readonly FollowAccessory[] | null;
};

export type FollowAccessory = {
  accessoryEnum: 'IMAGE' | 'VIDEO';
  accessoryUrl: string;
  sequence?: number;
  videoCoverUrl?: Text;
};
