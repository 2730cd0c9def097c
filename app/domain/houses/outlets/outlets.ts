import type { Nullable } from '../../nullable.ts';
import type { ShareRoomType } from '../houseRecords.ts';

/** An outlet: a place where a company lets seats and offices. */
export type OutletListRecord = {
  id: string;
  name: string;
  /** Contains "{size}". Empty if there are no pictures yet. */
  imgUrl: string | null;
  gardenId: string;
  buildingName: string;
  cityCode: string;
  regionName: string;
  businessAreaName: string | null;
  /** 元 a month for each seat. */
  minUnitPrice: number | null;
  maxUnitPrice: number | null;
  /** Free seats. */
  rentAmount: number | null;
};

/** The address contains "{size}". */
export type OutletPicture = { imgUrl: string };

/** A facility or service. Its id is also the name of its icon. */
export type OutletOffer = { id: string; name: string };

/** A room that all tenants can use, such as a meeting room or a pantry. */
export type SharedArea = Nullable<{
  /** The outlet's own name for the room, and the kind of room. */
  customName: string;
  nameDesc: string;
  images: readonly OutletPicture[];
  directions: string;
  /** "Y": costs extra by the hour. */
  charge: string;
}>;

/** Facts of an outlet, which the records of its products contain, too. */
export type OutletFacts = Nullable<{
  cityCode: string;
  gardenId: string;
  gardenName: string;
  buildingName: string;
  floors: readonly { name?: string | null }[];
  regionName: string;
  latitude: number;
  longitude: number;
  websiteEnteredCompanyModelList: readonly { name: string }[];
  propertyRightType: 'RENTAL' | 'COMPANY' | (string & {});
  propertyRightTypeDesc: string;
  rentalCompanyName: string;
  rentalTrusteeshipName: string;
  companyName: string;
  sharedFacilityList: readonly OutletOffer[];
  provideServicesList: readonly OutletOffer[];
  websiteShareAreaModelList: readonly SharedArea[];
  /** Its id on the platform's public site. */
  extranetId: string;
  /** If it isn't "ENABLED", it is no longer on the public site. */
  extranetRoomStatus: string;
}>;

/** As the detail of an outlet shows it. */
export type OutletRecord = { id: string } & OutletFacts &
  Nullable<{
    name: string;
    businessAreaName: string;
    allImage: readonly OutletPicture[];
    /** 元 a month for each seat. */
    minUnitPrice: number;
    maxUnitPrice: number;
    /** Free seats, all seats, and how many products there are. */
    rentAmount: number;
    stations: number;
    rentTypeAmount: number;
    commissionPlan: string;
  }>;

/** A product in the list of its outlet's own page. */
export type OutletListingRecord = {
  id: string;
  type: ShareRoomType;
  productAmount: number;
  /** The platform's own price, if it has one. */
  vmrUnitPrice: number | null;
} & Nullable<{
  name: string;
  coverPicture: string;
  minPrice: number;
  maxPrice: number;
  minUnitPrice: number;
  maxUnitPrice: number;
  shareRoomCustomWayEnum: 'AREA' | 'STATION' | '';
  rentLeast: number;
  patternOpen: number;
  patternOffice: number;
  customIntervalMin: number;
  customIntervalMax: number;
}>;

/** A result of a search for outlets: an outlet, a building with outlets, or a brand. */
export type OutletSearchRecord = Nullable<{
  /** Only outlets have one. */
  id: string;
  name: string;
  gardenId: string;
  gardenName: string;
  brandId: string;
  brandName: string;
  regionName: string;
  businessAreaName: string;
  websiteSearchTypeEnum: 'WEBSITE' | 'BRAND' | (string & {});
}>;
