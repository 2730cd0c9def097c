/** Booked, or finished. Viewings that were entered afterwards count as finished. */
export type BandLookStatus = 'APPOINT_BAND_LOOK' | 'COMPLETE_BAND_LOOK';

/** A house or a product of a shared office. */
export type BandLookRoom = {
  roomId: string;
  gardenName: string;
  buildingName: string;
  /** "整层" for whole floors. Products have no number. */
  roomNumber?: string | null;
  floors?: readonly { name: string }[] | null;
  /** The outlet and the name of the product. Houses have neither. */
  websiteName?: string | null;
  shareName?: string | null;
  /** The agent of the building has been told of the viewing. */
  reported?: boolean;
  gardenId?: string;
  latitude?: number;
  longitude?: number;
};

/** What lists and details say of a viewing, which brokers call 带看. */
type Viewing = {
  bandLookId: string;
  orderId: string;
  bandLookStatus: BandLookStatus;
  /** As in "2026-01-31 09:30" */
  bandLookTime: string;
  meetLocation: string | null;
  latitude: number | null;
  longitude: number | null;
  remark: string | null;
  bandLookRoomDetailVOS: readonly BandLookRoom[];
  /** Everybody who comes along, including the broker himself. */
  bandLookOperatorVOS: readonly { id: string; name: string }[];
};

/** As lists show it. */
export type BandLookRecord = Viewing & { customerName: string; customerPhone: string };

/** As the form for changes shows it. Its `bandLookTimeDesc` is the same as `bandLookTime`. */
export type StoredBandLook = Viewing & { bandLookTimeDesc: string; clientName: string; clientPhone: string };

/** Somebody who was chosen as a companion, or as the accused of a complaint. */
export type PeopleRef = {
  peopleId: string;
  peopleName: string;
  peopleOrgId?: string;
  peopleOrgName?: string | null;
  peoplePositionId?: string;
};

/** A house in the form of a booking. It comes from the picker or from the stored viewing. */
export type BandLookRoomItem = {
  roomId: string;
  gardenId?: string;
  gardenName: string;
  buildingName: string;
  roomNumber?: string | null;
  floors?: readonly { name: string }[] | null;
  websiteId?: string;
  websiteName?: string | null;
  /** The name of a shared office's product. */
  name?: string | null;
  latitude?: number;
  longitude?: number;
  maintainerId?: string;
  maintainerName?: string;
  maintainOrgId?: string;
  maintainPositionId?: string;
  type?: 'RENT' | 'SHARE';
};

/** A row in the picker for houses. */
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
  /** 万元, only for sale. */
  roomPrice: number | null;
  roomUnitPrice: number;
  latitude: number;
  longitude: number;
  maintainId: string;
  maintainName: string;
  maintainOrgId: string;
  maintainPositionId: string;
};

/** A row in the picker for products of shared offices. */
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
  /** The seats of an office, whether more can be added, and whether those cost extra. */
  stationAmount: number;
  incStation: 'Y' | 'N';
  incStationNeedPay: 'Y' | 'N' | null;
  customWay: 'AREA' | 'STATION' | '';
  customIntervalMin: number | null;
  customIntervalMax: number | null;
  /** How many seats have to be taken at least. */
  rentLeast: number | null;
  productAmount: number | null;
  minPrice?: number | null;
  maxPrice?: number | null;
  latitude: number;
  longitude: number;
};

/** Where broker and customer meet. If the broker has typed it, it has no coordinates. */
export type MeetingPlace = { title: string; latitude?: number | null; longitude?: number | null };
