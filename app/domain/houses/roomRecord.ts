import type {
  ActualUse,
  KeyType,
  HouseLease,
  RoomPropertyRightType,
  RoomRentWay,
  RoomStatus,
} from './houses.ts';
import type {
  StoredContact,
  StoredFactory,
  StoredShop,
  StoredTerms,
  StoredValues,
} from '../houseEntry/storedValues.ts';
import type { Told } from '../told.ts';

/** A house for rent or for sale in full, as its detail shows it and hands it to the screens that it opens. */
export type RoomRecord = {
  roomId: string;
  /** The house's code, which brokers tell each other. */
  roomNo: string;
  leaseTypeEnum: HouseLease;
  actualUseEnum: ActualUse;
  cityCode: string;
  gardenId: string;
  gardenName: string;
  buildingId: string;
} & Told<
  RoomPlace & RoomStates & RoomPeople & RoomKey & RoomSaleContracts & RoomMedia & RoomFacts & StoredValues
>;

type RoomPlace = {
  /** Its id on the platform's public site. */
  extranetId: string;
  leaseTypeEnumDesc: string;
  actualUseEnumDesc: string;
  regionName: string;
  businessAreaName: string;
  buildingName: string;
  gardenLatitude: number;
  gardenLongitude: number;
  floors: { id?: string; name: string }[];
  /** How high it lies, as customers may read it: "高楼层". */
  floorDesc: string;
  /** "**" until this broker has looked it up. */
  roomNumber: string;
  roomRentWayEnum: RoomRentWay;
  /** ㎡ */
  coveredArea: number;
  insideArea: number;
  /** The same house on the other side of the market. */
  roomIdAndNoModel: { roomId: string };
};

export type RoomSurveyStatus = 'TO_SURVEY' | 'TO_AUDIT' | 'END_SURVEY' | 'AUDIT_REJECT';

type RoomStates = {
  /** Where it stands with the market. */
  roomStatusEnum: RoomStatus;
  roomStatusEnumDesc: string;
  /** The stage it has reached, or the state in which it left the market. */
  roomProcessStatusEnum: RoomStatus | (string & {});
  roomProcessStatusEnumDesc: string;
  roomSurveyStatusEnum: RoomSurveyStatus;
  verifyStatusEnum: string;
  /** Until when it has to be verified, and how many seconds are left. */
  verifyTime: number;
  differenceTime: number;
  /** A broker's own house, or the platform's. */
  roomPropertyEnum: 'PERSONAL' | 'COMPANY' | (string & {});
  /** Anything but "ENABLED": it was taken off the public site. */
  extranetRoomStatus: string;
  goodRoom: boolean;
  primaryAgent: boolean;
  /** "NON_CONFIRM" while an entrustment waits for the broker's word. */
  confirmEntrust: string;
  /** Somebody asks to take it off the market. */
  roomApplyInvalidForRoomDetailVO: InvalidApplication;
  expandTime: number;
  updateTime: number;
};

export type InvalidApplication = Told<{
  applyInvalidId: string;
  roomApplyInvalidStatusEnum: 'TO_CONFIRM' | (string & {});
  applyInvalidOperationName: string;
  applyInvalidCreateTimeDesc: string;
  applyInvalidRemark: string;
}>;

type RoomPeople = {
  /** Who brought it in. */
  expandId: string;
  expandName: string;
  expandPositionName: string;
  expandOrgName: string;
  /** Who surveyed it. */
  appointOperatorId: string;
  entrustOperatorId: string;
  dutyMaintainerVOS: { maintainerId: string }[];
  roomContactModels: RoomContact[];
};

/** Somebody on the owner's side, or the broker who brought the house in. */
export type RoomContact = { contactId: string } & Told<
  StoredContact & {
    name: string;
    /** Masked ("138****1234") unless the broker may see it. */
    phone: string;
    roomContactRelationEnumDesc: string;
    /** "Y": the number was checked. */
    real: string;
    contactRemark: string;
    operatorPhotoUrl: string;
  }
>;

type RoomKey = {
  keyTypeEnum: KeyType | '';
  keyTypeEnumDesc: string;
  /** Where the key is, or the code of the door. "**" until this broker has looked it up. */
  keyRemark: string;
};

/** What the owner of a house for sale has signed, and what this broker may do about it. */
type RoomSaleContracts = {
  exclusiveEntrust: boolean;
  havingCommittee: boolean;
  exclusiveCommittee: boolean;
  committeeSave: boolean;
  committeeEdit: boolean;
  committeeId: string;
};

/** A picture or video as the survey has left it. Addresses of pictures have "{size}" in them. */
export type RoomPicture = { imgUrl: string } & Told<{
  appointImageTypeEnumDesc: string;
  createOperatorId: string;
  peopleName: string;
  createTime: string;
}>;
export type RoomVideo = Told<{
  videoUrl: string;
  /** The copy with the platform's mark. */
  waterVideoUrl: string;
  peopleName: string;
  createTime: string;
}>;

type RoomMedia = {
  appointImageModel: RoomPicture[];
  waitAppointImageModel: RoomPicture[];
  videoModel: RoomVideo;
  waitVideoModel: RoomVideo;
  hasPlaneImg: boolean;
};

type RoomFacts = {
  roomRentInfoModel: RoomTerms;
  roomShopModel: ShopFacts;
  roomFactoryModel: FactoryFacts;

  propertyFee: string;
  propertyFeeForBuilding: string;
  minStation: number;
  maxStation: number;
  officePattern: number;
  openPattern: number;
  roomDecorationEnum: string;
  roomDecorationEnumDesc: string;
  /** Percent */
  usageRate: number;
  roomDirectionEnumDesc: string;
  roomStructureEnumDesc: string;
  water: boolean;
  elevator: boolean;
  metro: boolean;
  record: boolean;
  /** Metres */
  floorHeight: number;
  bankArrearEnumDesc: string;
  mortgageArrears: string | number;
  roomSourceEnumDesc: string;
  roomLeaseTaxEnum: string;
  hasLeaseDesc: string;
  extraAircondition: string;
  elevatorNum: string | number;
  propertyCompanyTel: string;
  propertyCompanyAddress: string;

  commissionContent: string;
  saas: boolean;
  saasCommissionContent: string;
  settlementCondition: string;
  settlementTime: string;
  remark: string;

  roomPropertyRightTypeEnum: RoomPropertyRightType;
  roomPropertyRightTypeEnumDesc: string;
  propertyRightStatusEnumDesc: string;
  directRent: boolean;
  developerName: string;
  companyName: string;
  rentCompany: Told<{ rentalCompanyId: string; rentalCompanyName: string }>;
  websiteName: string;
};

/** Prices for rent in 元 a month, for sale in 万元; unit prices in 元 per ㎡. */
export type RoomTerms = Told<
  StoredTerms & {
    price: number;
    unitPrice: number;
    saleRoomPriceTypeEnumDesc: string;
    /** Months */
    roomTenancyAmount: number;
    freeDays: number;
    roomPaymentWayEnumDesc: string;
    roomPaymentMoneyEnumDesc: string;
    /** Percent a year */
    increasePoint: number;
    increasePointRemark: string;
    waterPrice: number;
    powerPrice: number;
  }
>;

export type ShopFacts = Told<
  StoredShop & {
    shopTypeEnumDesc: string;
    shopDetailTypeEnumDesc: string;
    transferShop: boolean;
    shopIndustryTypeEnumDesc: string[];
    managementStatusEnumDesc: string;
    shopDeep: number;
    facadeWidth: number;
    entranceFees: number;
    shopFeaturesTypeEnumDesc: string[];
  }
>;

export type FactoryFacts = Told<
  StoredFactory & {
    factoryUseTypeEnumDesc: string;
    factoryTypeEnumDesc: string;
    floorStructureEnumDesc: string;
    factoryArea: number;
    division: boolean;
    fireControl: boolean;
    officeArea: number;
    dormitoryArea: number;
    openSpaceArea: number;
    newOldDegreeEnumDesc: string;
    supplyVoltage: number;
  }
>;
