import type { ActualUse, HouseLease, RoomStatus } from './houses.ts';

/** A house to let or for sale, as lists show it. */
export type RoomListRecord = {
  roomId: string;
  /** The server may send both ids of a row. The one that doesn't fit is null. */
  shareRoomId?: null;
  /** The house's code. Brokers use it among themselves. */
  roomNo: string;
  /** Its id on the platform's public site. */
  extranetId: string;
  /** "DISABLED": customers can't open it on the public site. */
  extranetRoomStatus?: string;
  /** Contains "{size}". Empty if there are no pictures yet. */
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
  decorationDesc: string;
  roomDirectionEnumDesc: string;
  shopTypeEnumDesc: string;
  factoryUseTypeEnumDesc: string;

  /** 元 a month to let, 万元 for sale. */
  price: number | null;
  /** 元 for each ㎡, to let for a month. */
  unitPrice: number | null;

  /** Its progress towards the market, or the state in which it left. */
  roomProcessStatusEnum: RoomStatus | (string & {});
  roomProcessStatusEnumDesc: string;
  /** When the house was brought in, and when it left the market. */
  expandTime: number | null;
  invalidTime: number | null;
  expandId: string;
  /** Set while somebody asks to take the house off the market. */
  roomApplyInvalidForRoomDetailVO: { roomApplyInvalidStatusEnum?: 'TO_CONFIRM' | null } | null;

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

/** A house or a product of a shared office that the platform recommends for a customer. */
export type RecommendedRoom = RoomListRecord | (ShareRoomListRecord & { leaseTypeEnum: 'SHARE' });

export const shareRoomTypes = {
  OPEN_STATION: '开放工位',
  PRIVATE_OFFICE: '独立办公室',
  CUSTOMIZABLE: '可定制',
};
export type ShareRoomType = keyof typeof shareRoomTypes;
export type CustomWay = 'AREA' | 'STATION' | '';

/** A product of a shared office: seats, an office or a made-to-order space. */
export type ShareRoomListRecord = {
  shareRoomId: string;
  roomId?: null;
  productNo: string;
  /** Its id on the platform's public site. */
  extranetId: string;
  /** "DISABLED": customers can't open it on the public site. */
  extranetRoomStatus?: string;
  /** The cover has `cover: "Y"`. */
  imgUrlList: readonly { imgUrl: string; cover?: string }[] | null;
  brandName: string;
  gardenName: string;
  name: string;
  buildingName: string;
  businessName: string;
  type: ShareRoomType;
  typeDesc: string;
  /** Whether a made-to-order space is let by ㎡ or by seat. Plans and chats give it the second name. */
  customWay?: CustomWay | null;
  shareRoomCustomWayEnum?: CustomWay | null;
  customIntervalMin?: number | null;
  customIntervalMax?: number | null;
  /** How many open seats have to be taken at least. */
  rentLeast?: number | null;
  /** Open seats and closed rooms of an office. */
  patternOpen?: number | null;
  patternOffice?: number | null;
  /** How much is still free. */
  productAmount: number;
  updateTime: number | null;

  /** 元 a month */
  minPrice?: number | null;
  maxPrice?: number | null;
  minUnitPrice?: number | null;
  maxUnitPrice?: number | null;
  /** The platform's own price, if it has one. */
  vmrUnitPrice: number | null;
};

/** A row of any list of houses, and the id by which rows are told apart. */
export type ListedHouse = RoomListRecord | ShareRoomListRecord;
export const listedId = (row: ListedHouse) => row.shareRoomId ?? row.roomId;
