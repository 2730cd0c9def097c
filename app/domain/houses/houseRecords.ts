import type { ActualUse, HouseLease, RoomStatus } from './houses.ts';

/** A house for rent or for sale as the lists of the server show it. */
export type RoomListRecord = {
  roomId: string;
  /** The house's code, which brokers tell each other. */
  roomNo: string;
  /** Its id on the platform's public site. */
  extranetId: string;
  /** "DISABLED": customers can't open it there. */
  extranetRoomStatus?: string;
  /** With "{size}" in it; empty while nobody has taken pictures. */
  imgUrl: string | null;
  hasVideo: boolean;

  leaseTypeEnum: HouseLease;
  actualUseEnum: ActualUse;
  actualUseEnumDesc?: string;
  gardenId: string;
  gardenName: string;
  buildingName: string;
  floors: readonly { name: string }[] | null;
  roomNumber: string;
  regionName: string;
  businessAreaName: string;
  /** ㎡ */
  coveredArea: number | null;
  roomPropertyRightTypeEnumDesc: string;
  roomDecorationEnumDesc: string;
  roomDirectionEnumDesc: string;
  shopTypeEnumDesc: string;
  factoryUseTypeEnumDesc: string;

  /** 元 a month for rent, 万元 for sale */
  price: number | null;
  /** 元 per ㎡, for rent a month */
  unitPrice: number | null;

  /** The stage it has reached, or the state in which it left the market. */
  roomProcessStatusEnum: RoomStatus | (string & {});
  roomProcessStatusEnumDesc: string;
  /** When it was brought in, and when it left the market. */
  expandTime: number | null;
  invalidTime: number | null;
  expandId: string;
  /** Somebody asks to take it off the market. */
  roomApplyInvalidForRoomDetailVO: { roomApplyInvalidStatusEnum?: string } | null;

  goodRoom: boolean;
  toVerify: boolean;
  primaryAgent: boolean;
  havingEntrust: boolean;
  exclusiveEntrust: boolean;
  havingCommittee: boolean;
  exclusiveCommittee: boolean;
  hasKey: boolean;
  hasPassword: boolean;
  hasNote: boolean;
};

/** What the platform recommends for a customer */
export type RecommendedRoom = RoomListRecord | (ShareRoomListRecord & { leaseTypeEnum: 'SHARE' });

export const shareRoomTypes = {
  OPEN_STATION: '开放工位',
  PRIVATE_OFFICE: '独立办公室',
  CUSTOMIZABLE: '可定制',
};
export type ShareRoomType = keyof typeof shareRoomTypes;

/** Seats, an office or a space made to order in a shared office. */
export type ShareRoomListRecord = {
  shareRoomId: string;
  productNo: string;
  /** Its id on the platform's public site. */
  extranetId: string;
  /** "DISABLED": customers can't open it there. */
  extranetRoomStatus?: string;
  /** The cover is marked "Y". */
  imgUrlList: readonly { imgUrl: string; cover?: string }[] | null;
  brandName: string;
  gardenName: string;
  name: string;
  buildingName: string;
  businessName: string;
  type: ShareRoomType;
  typeDesc: string;
  /** How a space made to order is sold: by ㎡ or by seat. */
  customWay: 'AREA' | 'STATION' | '';
  customIntervalMin?: number | null;
  customIntervalMax?: number | null;
  /** How few open seats are let together. */
  rentLeast?: number | null;
  /** The seats and the rooms of an office */
  patternOpen?: number | null;
  patternOffice?: number | null;
  /** What is left of it. */
  productAmount: number;
  updateTime: number | null;

  /** 元 a month */
  minPrice?: number | null;
  maxPrice?: number | null;
  minUnitPrice?: number | null;
  maxUnitPrice?: number | null;
  /** The platform's own price, where it has one. */
  vmrUnitPrice: number | null;
};

/** Whatever a list of houses may show, and what tells one row from the others. */
export type ListedHouse = RoomListRecord | ShareRoomListRecord;
export const listedId = (row: ListedHouse) => ('shareRoomId' in row ? row.shareRoomId : row.roomId);
