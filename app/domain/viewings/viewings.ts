/** Booked, or done: finished on the spot or written down later. */
export type BandLookStatus = 'APPOINT_BAND_LOOK' | 'COMPLETE_BAND_LOOK';

/** A house or a shared-office product that is looked at. */
export type BandLookRoom = {
  roomId: string;
  gardenName: string;
  buildingName: string;
  /** "整层" for whole floors; a shared office has none. */
  roomNumber?: string | null;
  floors?: readonly { name: string }[] | null;
  /** The outlet and the product's name: shared offices only. */
  websiteName?: string | null;
  shareName?: string | null;
  /** The building's leasing agent knows that the broker will come. */
  reported?: boolean;
  gardenId?: string;
  latitude?: number;
  longitude?: number;
};

/** An accompanied visit of houses, which brokers call 带看. Lists name the customer in other fields than the detail. */
export type BandLookRecord = {
  bandLookId: string;
  orderId: string;
  bandLookStatus: BandLookStatus;
  /** "2026-01-31 09:30", as `bandLookTimeDesc` */
  bandLookTime: string;
  bandLookTimeDesc: string;
  customerName: string;
  customerPhone: string;
  clientName: string;
  clientPhone: string;
  meetLocation: string | null;
  latitude: number | null;
  longitude: number | null;
  remark: string | null;
  bandLookRoomDetailVOS: readonly BandLookRoom[];
  /** Who comes along, the broker himself included. */
  bandLookOperatorVOS: readonly { id: string; name: string }[];
};

/** Somebody picked as a companion, or as the one whom a complaint is about. */
export type PeopleRef = {
  peopleId: string;
  peopleName: string;
  peopleOrgId?: string;
  peopleOrgName?: string | null;
  peoplePositionId?: string;
};

/** One house in the house list of a booking. The picker builds it, a stored viewing brings it back. */
export type BandLookRoomItem = {
  roomId: string;
  gardenId?: string;
  gardenName: string;
  buildingName: string;
  roomNumber?: string | null;
  floors?: readonly { name: string }[] | null;
  websiteId?: string;
  websiteName?: string | null;
  /** A shared-office product's */
  name?: string | null;
  latitude?: number;
  longitude?: number;
  maintainerId?: string;
  maintainerName?: string;
  maintainOrgId?: string;
  maintainPositionId?: string;
  type?: 'RENT' | 'SHARE';
};

/** A house as the picker of a booking lists it. */
export type BandLookRoomRow = {
  roomId: string;
  imgUrl: string | null;
  actualUseEnum: string;
  actualUseEnumDesc: string;
  gardenId: string;
  gardenName: string;
  buildingName: string;
  roomNumber: string;
  floors: readonly { name: string }[] | null;
  /** ㎡ */
  coverArea: number;
  decorationDesc: string | null;
  regionName: string;
  businessAreaName: string;
  expandTimeDesc: string;
  /** 万元, for sale only */
  roomPrice: number | null;
  roomUnitPrice: number;
  latitude: number;
  longitude: number;
  maintainId: string;
  maintainName: string;
  maintainOrgId: string;
  maintainPositionId: string;
};

/** A shared-office product as the picker of a booking lists it. */
export type BandLookShareRoomRow = {
  id: string;
  imgUrlList: readonly { imgUrl: string }[] | null;
  name: string;
  gardenId: string;
  gardenName: string;
  buildingName: string;
  websiteId: string;
  websiteName: string;
  regionName: string;
  businessAreaName: string;
  decorationDesc: string | null;
  type: 'OPEN_STATION' | 'PRIVATE_OFFICE' | 'CUSTOMIZABLE' | null;
  /** A private office's seats, and whether more can be put in */
  stationAmount: number;
  incStation: 'Y' | 'N';
  incStationNeedPay: 'Y' | 'N';
  customWay: 'AREA' | 'STATION' | '';
  customIntervalMin: number | null;
  customIntervalMax: number | null;
  /** The fewest seats that can be taken */
  rentLeast: number | null;
  productAmount: number | null;
  minPrice?: number | null;
  maxPrice?: number | null;
  latitude: number;
  longitude: number;
};

/** Where broker and customer meet. A place that was typed has no coordinates. */
export type MeetingPlace = { title: string; latitude?: number | null; longitude?: number | null };
