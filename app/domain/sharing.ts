import type { SharedGarden } from './houses/gardenRecords.ts';
import type { ShareRoomType } from './houses/houseRecords.ts';
import type { RoomRecord } from './houses/roomRecord.ts';
import type { PersonRecord } from './persons.ts';
import type { Told } from './told.ts';
import type { WechatCardRecord } from './wechatCard.ts';

/** A house for rent, one for sale, a building, a shared office, and what is let in one. */
export type SharePageType = 'ROOM' | 'SALEROOM' | 'GARDEN' | 'WEBSITE' | 'SHAREROOM';

export type SharedHouse = RoomRecord & {
  /** The way to the nearest metro station. */
  metroDistance?: string;
};

/** A shared office as customers see it. Prices are 元 a month. */
export type SharedOutlet = { id: string } & Told<{
  name: string;
  /** Its id on the platform's public site. */
  extranetId: string;
  cityCode: string;
  gardenName: string;
  regionName: string;
  businessAreaName: string;
  allImage: readonly SharedPicture[];
  /** For a seat */
  minUnitPrice: number;
  /** Seats that are free, and kinds of rooms that are let. */
  rentAmount: number;
  rentTypeAmount: number;
  metroDistance: string;
}>;

/** Seats, an office or a space made to order in a shared office, as customers see it. */
export type SharedProduct = { shareRoomId: string } & Told<{
  productNo: string;
  /** Its id on the platform's public site. */
  extranetId: string;
  cityCode: string;
  name: string;
  websiteName: string;
  brandName: string;
  gardenName: string;
  regionName: string;
  businessName: string;
  imgUrlList: readonly SharedPicture[];
  type: ShareRoomType;

  /** 元 a month */
  minPrice: number;
  /** The platform's own price, where it has one. */
  vmrUnitPrice: number;
  /** What is left of it. */
  productAmount: number;
  /** The fewest seats that are let. */
  rentLeast: number;
  patternOpen: number;
  patternOffice: number;
  minStorageStation: number;
  maxStorageStation: number;
  /** A space made to order is sold by ㎡ or by seat, from so many to so many. */
  customWay: 'AREA' | 'STATION' | '';
  customIntervalMin: number;
  customIntervalMax: number;

  directRent: boolean;
  elevator: boolean;
  water: boolean;
  record: boolean;
  roomShopModel: Told<{ transferShop: boolean }>;
  metroDistance: string;
}>;

/** With "{size}" in its address. */
export type SharedPicture = { imgUrl: string };

export type SharedRecords = {
  ROOM: SharedHouse;
  SALEROOM: SharedHouse;
  GARDEN: SharedGarden;
  WEBSITE: SharedOutlet;
  SHAREROOM: SharedProduct;
};

/** What is shown to customers. */
export type Shared<Type extends SharePageType = SharePageType> = {
  [Each in Type]: { sharePageType: Each; shareData: SharedRecords[Each] };
}[Type];

/** The same with the broker who shows it. The screens of sharing hand this on to each other. */
export type Sharing<Type extends SharePageType = SharePageType> = Shared<Type> & {
  personInfo: Partial<PersonRecord>;
  wechatCard: WechatCardRecord;
};
