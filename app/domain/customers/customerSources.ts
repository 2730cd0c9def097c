import type { CardKind } from '../chats/chats.ts';
import type { BusinessLeaseType } from '../leads/poolLeads.ts';
import type { CustomerOrder } from './customerOrder.ts';

// Records from which the customer form can start: leads, chat contacts, visitors and viewing plans. Only the
// fields that the form reads are listed here.

type Bound = number | string | null;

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

export type LeadForCustomer = Classified & {
  clueId: string;
  clueStatus?: string;
  /** Not masked. */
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
  /** 元/㎡, to let for a month. */
  minPrice?: Bound;
  maxPrice?: Bound;
  decoration?: string | null;
};

/** A lead of a bought package, as the phone's native view sends it. */
export type PackageClueRecord = {
  id?: string;
  customerNumber: string;
  /** Use and deal, as in "BUILDING_RENT". */
  businessType: BusinessLeaseType;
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

/** What the server has prepared for the form of a lead of the shared pool. */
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

export type ChatContact = Classified & {
  callerNumber: readonly string[];
  imUserId: string;
  /** The house that the chat began with */
  roomId?: string | null;
  gardenLeaseTypeEnum?: CardKind;
  callTimeDesc?: string;
};

/** The house of a chat in short. Its fields depend on the kind of house. */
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

/** Somebody who has looked at what the broker shared. */
export type VisitorForCustomer = Classified & { visitorId: string };

/** What a viewing plan that has no customer yet tells about him. */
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
