import type { Nullable } from '../../nullable.ts';
import type { ShareRoomType } from '../houseRecords.ts';
import type { OutletFacts, OutletPicture } from './outlets.ts';

/**
 * A product of a shared office, as its detail shows it: seats, an office or a made-to-order space. It also
 * contains the facts of its outlet.
 */
export type ShareRoomRecord = { shareRoomId: string } & OutletFacts &
  Nullable<Product & ProductPrice & ProductLease & ProductOrigin & ProductPlace>;

type Product = {
  /** The product's code. Brokers use it among themselves. */
  productNo: string;
  name: string;
  brandName: string;
  type: ShareRoomType;
  typeDesc: string;
  imgUrlList: readonly OutletPicture[];
  /** Pictures of the rooms that all tenants can use. */
  shareAreaImages: readonly OutletPicture[];
  /** How much is still free: offices, seats or ㎡. */
  productAmount: number;
  /** How many open seats have to be taken at least. */
  rentLeast: number;
  /** Open seats and closed rooms of an office. */
  patternOpen: number;
  patternOffice: number;
  /** The seats of an office, and how few and how many would fit. */
  stationAmount: number;
  minStorageStation: number;
  maxStorageStation: number;
  /** Whether a made-to-order space is let by ㎡ or by seat, and its limits in that unit. */
  customWay: 'AREA' | 'STATION' | '';
  customIntervalMin: number;
  customIntervalMax: number;
  structureDesc: string;
  decorationDesc: string;
  water: boolean;
  /** "Y" or "N": can the lease be registered, can seats be added, do those cost extra? */
  record: string;
  incStation: string;
  incStationNeedPay: string;
  /** "KEY", or anything else for a door with a code. */
  keyType: string;
  keyTypeRemark: string;
};

/** 元 a month */
type ProductPrice = {
  minPrice: number;
  maxPrice: number;
  /** For each seat. */
  minUnitPrice: number;
  maxUnitPrice: number;
  /** The platform's own price for the whole product, if it has one. */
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
  /** Percent by which the rent rises. */
  increasePoint: number;
  increasePointRemark: string;
};

/** The broker who brought it in, and what he has noted. */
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

export type OutletContact = { id: string } & Nullable<{
  name: string;
  /** Masked, as in "138****1234", unless brokers may see it. */
  phone: string;
  relationDesc: string;
}>;
