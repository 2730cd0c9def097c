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

/** What a customer is looking for. Several names or ids are joined by commas; "不限" means any. */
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

  /** ㎡. A `maxArea` of -1 means no limit. */
  minArea?: Bound;
  maxArea?: Bound;
  minWorkStation?: Bound;
  maxWorkStation?: Bound;
  /**
   * In 元 a month to rent, 万元 to buy, 万元 a month to rent a factory. Lists call the same `minPrice` and
   * `maxPrice`.
   */
  minTotalRent?: Bound;
  maxTotalRent?: Bound;
  minPrice?: Bound;
  maxPrice?: Bound;
  /** In 元/㎡ a month to rent (元 a seat in shared offices, 元/㎡ a day for factories), 万元/㎡ to buy. */
  minUnitRent?: Bound;
  maxUnitRent?: Bound;

  roomDecorationEnum?: Text;
  roomDecorationEnumDesc?: Text;

  planId?: Text;
  planStatus?: Text;
  businessLeaseTypeEnum?: Text;
};

type CustomerRecord = CustomerDemand & {
  orderId: string;
  /** The broker to whom the customer belongs */
  orderPersonId: string;
  orderPersonName: string;
  /** Other brokers share this customer. */
  cooperation: boolean;
  /** The signed-in broker works with the customer, as his owner or as a partner. */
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

export type CustomerListRecord = CustomerRecord & {
  linkManName: string;
  /** Not masked, because lists dial it. */
  linkManTelephone: Text;
  regionName: Text;
  deal: boolean;
  orderFollowInfoModel: OrderFollowRecord | null;
};

/** As details show a customer and forms edit him. */
export type CustomerOrder = CustomerRecord & {
  customerName: string;
  orderNo: string;
  /** `MGR_PC` if the head office has entered him. */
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

  /** The main number, if the signed-in broker may see it */
  customerNumber?: Text;
  /** All numbers, and those that the signed-in broker may see. The app masks them itself. */
  orderContactModels: readonly OrderContact[] | null;
  showOrderContactModels: readonly OrderContact[] | null;
  /** Which prices a broker has entered: 0 totals, 1 unit prices. The others were worked out. */
  orderPriceEnum?: 0 | 1 | null;
  /** The wanted buildings, in the format of the building picker. */
  gardens: readonly { id: string; name: string }[];

  /** `APPOINT_BAND_LOOK` while a viewing is booked. */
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
  /** Exactly one contact is the main one. */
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
