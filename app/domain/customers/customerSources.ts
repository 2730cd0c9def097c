import type { CardKind } from '../chats/chats.ts';
import type { CustomerOrder } from './customerOrder.ts';

// What becomes a customer: leads, chat contacts, visitors and viewing plans, as the customer form is given them. The
// records of those areas hold more.

type Bound = number | string | null;

/** What is known of where somebody came from and what he wants. */
type Classified = Partial<
  Pick<
    CustomerOrder,
    | 'customerTypeEnum'
    | 'customerTypeEnumDesc'
    | 'businessSegmentsEnum'
    | 'businessSegmentsEnumDesc'
    | 'requirementTypeEnum'
    | 'requirementTypeEnumDesc'
    | 'orderChannelEnum'
    | 'orderChannelEnumDesc'
    | 'orderSourceEnum'
    | 'orderSourceEnumDesc'
    | 'orderLineTypeEnum'
    | 'orderLineTypeEnumDesc'
    | 'intentionType'
    | 'intentionTypeDesc'
  >
>;

/** A lead of the broker's own. */
export type LeadForCustomer = Classified & {
  clueId: string;
  clueStatus?: string;
  /** In clear */
  callerNumber: string;
  callTime?: number;
  callTimeDesc?: string;
  lineRoom?: string | null;
  intentionCityId?: string | null;
  intentionCityCode?: string | null;
  intentionCityName?: string | null;
  regionId?: string | null;
  regionName?: string | null;
  businessId?: string | null;
  businessAreaName?: string | null;
  gardenId?: string | null;
  gardenName?: string | null;
  webSiteId?: string | null;
  webSiteName?: string | null;
  area?: Bound;
  minWorkStation?: Bound;
  maxWorkStation?: Bound;
  /** 元/㎡: a month, or for sale */
  minPrice?: Bound;
  maxPrice?: Bound;
  decoration?: string | null;
};

/** A lead of a package, as the phone's own view hands it over. */
export type PackageClueRecord = {
  id?: string;
  customerNumber: string;
  /** "BUILDING_RENT" and so on: use and deal */
  businessType: string;
  allocateTime?: number;
  allocateTimeDesc?: string;
  cityId?: string | null;
  cityCode?: string | null;
  cityName?: string | null;
  areaId?: string | null;
  areaName?: string | null;
  businessAreaId?: string | null;
  businessAreaName?: string | null;
};

/** What the server has ready for a lead of the common pool. */
export type PoolLeadForCustomer = Classified & {
  callerNumber: string | null;
  intentionCityIds: string | null;
  intentionCityName: string | null;
  intentionRegionIds: string | null;
  intentionRegionNames: string | null;
  intentionBusinessAreaIds: string | null;
  intentionBusinessAreaNames: string | null;
  minArea: Bound;
  maxArea: Bound;
  minTotalRent: Bound;
  maxTotalRent: Bound;
  minUnitRent: Bound;
  maxUnitRent: Bound;
};

/** Somebody with whom the broker chats. */
export type ChatContact = Classified & {
  callerNumber: readonly string[];
  imUserId: string;
  /** The house that the chat began with */
  roomId?: string | null;
  gardenLeaseTypeEnum?: CardKind;
  callTimeDesc?: string;
};

/** That house in short; which fields there are depends on its kind. */
export type ChatRoom = Partial<
  Record<
    /** Its id on the public site */
    | 'extranetId'
    | 'imgUrl'
    | 'priceDesc'
    | 'gardenId'
    | 'gardenName'
    | 'buildingName'
    | 'businessAffairs'
    | 'productName'
    | 'businessCenterName'
    | 'regionId'
    | 'regionName'
    | 'businessAreaId'
    | 'businessAreaName',
    string | null
  > &
    Record<'coveredArea' | 'coveredAreaMin' | 'coveredAreaMax' | 'minPrice' | 'maxPrice' | 'unitPrice', Bound>
>;

/** Somebody who looked at what the broker shared. */
export type VisitorForCustomer = Classified & { visitorId: string };

/** What a viewing plan without a customer says of him */
export type PlanForCustomer = Partial<
  Pick<
    CustomerOrder,
    | 'intentionType'
    | 'requirementTypeEnum'
    | 'intentionRegionIds'
    | 'intentionRegionNames'
    | 'intentionBusinessAreaIds'
    | 'intentionBusinessAreaNames'
    | 'minArea'
    | 'maxArea'
    | 'minTotalRent'
    | 'maxTotalRent'
    | 'minUnitRent'
    | 'maxUnitRent'
  >
>;
