import type { Nullable } from '../../nullable.ts';
import type { AirconditionerFee } from './airConditioning.ts';

/** One or several towers under one name. Brokers call them 楼盘, the server calls them gardens. */
export type GardenProfile = Nullable<{
  /** A description in free text. */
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

/** What is offered in a garden. Texts to copy, cards and posters are made from this. */
export type GardenStatistics = Nullable<{
  gardenName: string;
  cityCode: string;
  regionName: string;
  businessAreaName: string;
  latitude: number;
  longitude: number;
  /** Its id on the platform's public site. */
  extranetId: string;
  /** If it isn't "ENABLED", the garden is no longer on the public site. */
  extranetRoomStatus: string;
  roomRentTypeEnum: RoomRentType;

  /** Houses to let: their number, ㎡, and 元 for each ㎡ a month. */
  roomAmount: number;
  minCoveredArea: number;
  maxCoveredArea: number;
  minUnitRent: number;
  maxUnitRent: number;

  /** Houses for sale: their number, ㎡, and 元 for each ㎡. */
  saleRoomAmount: number;
  saleMinCoveredArea: number;
  saleMaxCoveredArea: number;
  saleMinUnitRent: number;
  saleMaxUnitRent: number;

  /** What the public site shows of it. */
  gardenExtranentStatisticalInfoVO: Nullable<{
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

/** A garden as it is shared with customers. */
export type SharedGarden = GardenStatistics & {
  gardenId: string;
  /** The first picture in full size. */
  imgUrl: string;
  gardenImage: readonly GardenImageItem[];
  /** Distance to the nearest metro station. */
  metroDistance?: string;
  /** Whether houses to let or houses for sale are meant. */
  leaseType?: 'RENT' | 'SALE';
};

/** An ordinary garden, or a business centre, which lets workstations. */
type RoomRentType = 'NORMAL' | 'BUSINESS_AREA';

/** Shared offices in a garden: the number of outlets, and their prices for a month. */
export type GardenWebsiteSummary = Nullable<{
  websiteAmount: number;
  minPrice: number;
  maxPrice: number;
  minUnitPrice: number;
  maxUnitPrice: number;
}>;

type Equipment = AirconditionerFee & {
  airconditionerOpenTime: string;
  airconditionerOvertimeFeeRates: string;
  /** "Y": each lift goes only to some of the floors. */
  liftZone: string;
  liftBrand: string;
  liftAmount: number;
  networkOperatorDtoEnumsDesc: string;
  enterprises: string;
};

/** The building of a house, with its equipment. */
export type GardenBusinessInfo = Nullable<
  Equipment & {
    gardenId: string;
    gardenName: string;
    gardenLatitude: number;
    gardenLongitude: number;
    buildingId: string;
    floorAmounts: number;
    airconditionerTypeDtoEnum: 'CENTER' | 'SPLIT' | (string & {});
    parkAmounts: number;
    parkFeeDesc: string;
    propertyCompany: string;
  }
>;

/** One tower of a garden. */
export type BuildingRecord = Nullable<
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
    /** 元 for each ㎡ a month. */
    maintenanceCosts: number;
    buildingMatchDtoEnumsDesc: string;
  }
>;

/** A picture or floor plan. `unitName` is the tower that it shows. The address contains "{size}". */
export type GardenImageItem = { imgUrl: string } & Nullable<{ typeDesc: string; unitName: string }>;

export type GardenVideo = Nullable<{
  fileUrl: string;
  /** The copy with the platform's watermark. */
  waterUrl: string;
}>;

/** A house in a garden, or a workstation in a business centre. */
export type GroupRoomRecord = { roomId: string } & Nullable<{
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

/** A garden or a business centre. */
export type GardenListRecord = Nullable<{
  roomRentTypeEnum: RoomRentType;
  gardenId: string;
  businessCenterId: string;
  cityCode: string;
  gardenName: string;
  /** The name that the list has shown. */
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

/** The garden or business centre whose rooms are listed. */
export type RoomGroup = Pick<GardenListRecord, 'gardenId' | 'businessCenterId' | 'roomRentTypeEnum'>;

export const isBusinessCentre = ({ roomRentTypeEnum }: RoomGroup) => roomRentTypeEnum === 'BUSINESS_AREA';
