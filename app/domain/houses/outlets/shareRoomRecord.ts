import type { Told } from '../../told.ts';
import type { ShareRoomType } from '../houseRecords.ts';
import type { OutletFacts, OutletPicture } from './outlets.ts';

/** Seats, an office or a space made to order in a shared office, in full. Facts of its outlet stand beside its own. */
export type ShareRoomRecord = { shareRoomId: string } & OutletFacts &
  Told<Product & ProductPrice & ProductLease & ProductOrigin & ProductPlace>;

type Product = {
  /** The product's code, which brokers tell each other. */
  productNo: string;
  name: string;
  brandName: string;
  type: ShareRoomType;
  typeDesc: string;
  imgUrlList: readonly OutletPicture[];
  /** Of all that the outlet's tenants share. */
  shareAreaImages: readonly OutletPicture[];
  /** What is left of it: offices, seats or ㎡. */
  productAmount: number;
  /** The fewest open seats that are let together. */
  rentLeast: number;
  /** Open seats and closed rooms of an office. */
  patternOpen: number;
  patternOffice: number;
  /** Seats that an office has, and how few and many it can hold. */
  stationAmount: number;
  minStorageStation: number;
  maxStorageStation: number;
  /** A space made to order is sold by ㎡ or by seat, from so many to so many. */
  customWay: 'AREA' | 'STATION' | '';
  customIntervalMin: number;
  customIntervalMax: number;
  structureDesc: string;
  decorationDesc: string;
  water: boolean;
  /** "Y": the lease can be put on record; seats can be added; they then cost more. */
  record: string;
  incStation: string;
  incStationNeedPay: string;
  /** Anything but "KEY": the door has a code. */
  keyType: string;
  keyTypeRemark: string;
};

/** 元 a month */
type ProductPrice = {
  minPrice: number;
  maxPrice: number;
  /** For a seat */
  minUnitPrice: number;
  maxUnitPrice: number;
  /** The platform's own price for all of it, where it has one. */
  vmrUnitPrice: number;
};

type ProductLease = {
  leaseTaxDesc: string;
  paymentWayDesc: string;
  paymentMoneyDesc: string;
  /** Months */
  minLeasePeriod: number;
  /** Days */
  freeDays: number;
  /** By how many percent the rent grows. */
  increasePoint: number;
  increasePointRemark: string;
};

/** Who brought it in, and what he says of it. */
type ProductOrigin = {
  expandName: string;
  expandPositionName: string;
  expandOrgName: string;
  expandTime: number;
  commissionContent: string;
  remark: string;
};

type ProductPlace = {
  cityId: string;
  businessName: string;
  buildingId: string;
  websiteId: string;
  websiteName: string;
  websiteContactModels: readonly OutletContact[];
};

/** Somebody of the outlet whom brokers can call. */
export type OutletContact = { id: string } & Told<{
  name: string;
  /** Masked ("138****1234") unless brokers may see it. */
  phone: string;
  relationDesc: string;
}>;
