import type { Told } from '../../told.ts';
import type { AirconditionerFee } from './airConditioning.ts';

/** Buildings that stand together under one name. Brokers call them 楼盘, the server calls them gardens. */
export type GardenProfile = Told<{
  /** What speaks for it, in free words. */
  gardenIntroduce: string;
  /** Its address. */
  gardenLocation: string;
  gardenCompletionDate: string;
  developersName: string;
  propertyCompany: string;
  propertyFee: string;
  parkAmounts: number;
  parkFeeDesc: string;
}>;

/** What is to be had in a garden. Its texts to copy, cards and posters are made of this. */
export type GardenStatistics = Told<{
  gardenName: string;
  cityCode: string;
  regionName: string;
  businessAreaName: string;
  latitude: number;
  longitude: number;
  /** Its id on the platform's public site. */
  extranetId: string;
  /** Anything but "ENABLED": it was taken off the public site. */
  extranetRoomStatus: string;
  roomRentTypeEnum: RoomRentType;

  /** Houses for rent: how many, ㎡, and 元 per ㎡ a month. */
  roomAmount: number;
  minCoveredArea: number;
  maxCoveredArea: number;
  minUnitRent: number;
  maxUnitRent: number;

  /** Houses for sale: how many, ㎡, and 元 per ㎡. */
  saleRoomAmount: number;
  saleMinCoveredArea: number;
  saleMaxCoveredArea: number;
  saleMinUnitRent: number;
  saleMaxUnitRent: number;

  /** What the public site shows of it. */
  gardenExtranentStatisticalInfoVO: Told<{
    images: readonly GardenImageItem[];
    minPropertyFee: number;
    maxPropertyFee: number;
    propFeeTypeDesc: string;
    bizAirconditionerFeeRemark: string;
    rentCount: number;
    beginUnitPrice: number;
    endUnitPrice: number;
  }>;
}>;

/** The same as it is shown to customers. */
export type SharedGarden = GardenStatistics & {
  gardenId: string;
  /** The first picture in full size. */
  imgUrl: string;
  gardenImage: readonly GardenImageItem[];
  /** The way to the nearest metro station. */
  metroDistance?: string;
  /** Whether houses for rent or for sale are spoken of. */
  leaseType?: 'RENT' | 'SALE';
};

/** An ordinary garden, or a centre that lets workstations. */
type RoomRentType = 'NORMAL' | 'BUSINESS_AREA';

/** Shared offices in a garden: how many outlets, and their prices a month. */
export type GardenWebsiteSummary = Told<{
  websiteAmount: number;
  minPrice: number;
  maxPrice: number;
  minUnitPrice: number;
  maxUnitPrice: number;
}>;

type Equipment = AirconditionerFee & {
  airconditionerOpenTime: string;
  airconditionerOvertimeFeeRates: string;
  /** "Y": each lift serves some of the floors. */
  liftZone: string;
  liftBrand: string;
  liftAmount: number;
  networkOperatorDtoEnumsDesc: string;
  enterprises: string;
};

/** The building that a house lies in, and its equipment. */
export type GardenBusinessInfo = Told<
  Equipment & {
    gardenId: string;
    gardenName: string;
    gardenLatitude: number;
    gardenLongitude: number;
    buildingId: string;
    /** How many floors it has. */
    floorAmounts: number;
    airconditionerTypeDtoEnum: 'CENTER' | 'SPLIT' | (string & {});
    parkAmounts: number;
    parkFeeDesc: string;
    propertyCompany: string;
  }
>;

/** One tower of a garden. */
export type BuildingRecord = Told<
  Equipment & {
    hasPlaneImg: boolean;
    buildingUseDesc: string;
    buildingCompletionDate: string;
    floorAmounts: number;
    /** Metres */
    minFloorHeight: number;
    maxFloorHeight: number;
    /** ㎡ */
    minStandardArea: number;
    maxStandardArea: number;
    /** 元 per ㎡ a month */
    maintenanceCosts: number;
    buildingMatchDtoEnumsDesc: string;
  }
>;

/** A picture or a plan, with its kind and the tower that it shows. The address has "{size}" in it. */
export type GardenImageItem = { imgUrl: string } & Told<{ typeDesc: string; unitName: string }>;

export type GardenVideo = Told<{
  fileUrl: string;
  /** The copy with the platform's mark. */
  waterUrl: string;
}>;

/** A house of a garden, or something that a business centre lets. */
export type GroupRoomRecord = { roomId: string } & Told<{
  imgUrl: string;
  buildingName: string;
  floors: readonly { name: string }[];
  roomNumber: string;
  roomTypeEnum: 'OPEN_LOCATION' | 'PRIVATE_OFFICE' | (string & {});
  decorationEnum: 'HARDCOVER' | 'NORMAL' | (string & {});
  /** ㎡ */
  coveredArea: number;
  /** 元 a month */
  price: number;
  unitPrice: number;
  updateTime: number;
}>;

/** A garden or a business centre as the lists of gardens show it. */
export type GardenListRecord = Told<{
  roomRentTypeEnum: RoomRentType;
  gardenId: string;
  businessCenterId: string;
  cityCode: string;
  gardenName: string;
  /** What the list called it. */
  completeName: string;
  gardenLatitude: number;
  gardenLongitude: number;
  regionName: string;
  businessAreaName: string;
  buildingName: string;
  minUnitRent: number;
  maxUnitRent: number;
  minCoveredArea: number;
  maxCoveredArea: number;
  roomTypeEnum: string;
}>;

/** Whose rooms are meant. */
export type RoomGroup = Pick<GardenListRecord, 'gardenId' | 'businessCenterId' | 'roomRentTypeEnum'>;

export const isBusinessCentre = ({ roomRentTypeEnum }: RoomGroup) => roomRentTypeEnum === 'BUSINESS_AREA';
