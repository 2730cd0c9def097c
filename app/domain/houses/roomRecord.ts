import type { Told } from '../told.ts';
import type {
  ActualUse,
  HouseLease,
  KeyType,
  RoomContactRelation,
  RoomRentWay,
  RoomStatus,
} from './houses.ts';
import type { RoomFacts, RoomOwner } from './roomFacts.ts';
import type { VerifyStatus } from './verification.ts';

/** A house for rent or for sale in full, as its detail shows it and forms start from it. */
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
  RoomPlace & RoomStates & RoomPeople & RoomKey & RoomSaleContracts & RoomMedia & RoomFacts & RoomOwner
>;

type RoomPlace = {
  /** Its id on the platform's public site. */
  extranetId: string;
  leaseTypeEnumDesc: string;
  actualUseEnumDesc: string;
  cityId: string;
  cityName: string;
  regionName: string;
  businessAreaName: string;
  buildingName: string;
  roomRentTypeEnum: string;
  /** Of a house in a business centre (`BUSINESS_AREA`). */
  businessCenterName: string;
  gardenLatitude: number;
  gardenLongitude: number;
  floors: readonly { id?: string; name: string }[];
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
  verifyStatusEnum: VerifyStatus | '';
  /** What the office says of the evidence. */
  verifyRemark: string;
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
  auditTime: number;
  updateTime: number;
};

type InvalidApplication = Told<{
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
  expandOrgId: string;
  expandOrgName: string;
  expandPositionLinkId: string;
  maintainName: string;
  /** Who surveyed it. */
  appointOperatorId: string;
  entrustOperatorId: string;
  dutyMaintainerVOS: readonly { maintainerId: string }[];
  roomContactModels: readonly RoomContact[];
};

/** Somebody on the owner's side, or the broker who brought the house in. */
export type RoomContact = { contactId: string } & Told<{
  /** Only entries that are no contacts of the owner's carry one, such as the broker himself. */
  id: string;
  name: string;
  /** Masked ("138****1234") unless the broker may see it. */
  phone: string;
  roomContactRelationEnum: RoomContactRelation;
  roomContactRelationEnumDesc: string;
  /** The one whom brokers call first. */
  major: boolean;
  /** "Y": the number was checked. */
  real: string;
  contactRemark: string;
  operatorPhotoUrl: string;
}>;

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
  id: string;
  /** What it shows. Each use has its own list. */
  appointImageTypeEnum: string;
  appointImageTypeEnumDesc: string;
  cover: boolean;
  /** Both say of a photo that a completed survey needs it. The spelling is the server's. */
  remark: 'COMPLETE' | (string & {});
  diabled: boolean;
  /** 1 while it stands. */
  deleteFlag: number;
  createOperatorId: string;
  peopleName: string;
  createTime: string;
}>;
export type RoomVideo = Told<{
  videoUrl: string;
  videoName: string;
  videoStatusEnum: string;
  /** The copy with the platform's mark. */
  waterVideoUrl: string;
  peopleName: string;
  createTime: string;
}>;

/** What a broker has decided about a survey of former times. */
export type AppointConfirmation = 'NON_CONFIRM' | 'CONFIRM_EFFECTIVE' | 'CONFIRM_INVALID';

type RoomMedia = {
  confirmAppoint: AppointConfirmation | '';
  appointImageModel: readonly RoomPicture[];
  waitAppointImageModel: readonly RoomPicture[];
  videoModel: RoomVideo;
  waitVideoModel: RoomVideo;
  hasPlaneImg: boolean;
};
