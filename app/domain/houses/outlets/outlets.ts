import type { Told } from '../../told.ts';
import type { ShareRoomType } from '../houseRecords.ts';

/** A place where a company lets seats and offices, as lists show it. */
export type OutletListRecord = {
  id: string;
  name: string;
  /** With "{size}" in it; empty while nobody has taken pictures. */
  imgUrl: string | null;
  gardenId: string;
  buildingName: string;
  cityCode: string;
  regionName: string;
  businessAreaName: string | null;
  /** 元 a month for a seat */
  minUnitPrice: number | null;
  maxUnitPrice: number | null;
  /** Seats that are free */
  rentAmount: number | null;
};

/** With "{size}" in its address. */
export type OutletPicture = { imgUrl: string };

/** A facility or service. Its id is the name of its icon, too. */
export type OutletOffer = { id: string; name: string };

/** A meeting room, a pantry or whatever else the tenants of an outlet share. */
export type SharedArea = { id: string } & Told<{
  /** What the outlet calls it, and what kind of area it is. */
  customName: string;
  nameDesc: string;
  images: readonly OutletPicture[];
  directions: string;
  /** "Y": it is paid for by the hour. */
  charge: string;
}>;

/** What an outlet has. Whatever it lets tells the same. */
export type OutletFacts = Told<{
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
  /** Anything but "ENABLED": it was taken off the public site. */
  extranetRoomStatus: string;
}>;

/** An outlet in full. */
export type OutletRecord = { id: string } & OutletFacts &
  Told<{
    name: string;
    businessAreaName: string;
    allImage: readonly OutletPicture[];
    /** 元 a month for a seat */
    minUnitPrice: number;
    maxUnitPrice: number;
    /** Seats that are free, all seats, and how many products are let. */
    rentAmount: number;
    stations: number;
    rentTypeAmount: number;
    commissionPlan: string;
  }>;

/** What an outlet lets, as its own page lists it. */
export type OutletListingRecord = {
  id: string;
  type: ShareRoomType;
  productAmount: number;
  /** The platform's own price, where it has one. */
  vmrUnitPrice: number | null;
} & Told<{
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

/** What a search for outlets finds: an outlet, a building with some, or the brand of several. */
export type OutletSearchRecord = Told<{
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
