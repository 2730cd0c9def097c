import type { Nullable } from '../nullable.ts';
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

/** A house to let or for sale, as its detail shows it. Forms start from it, too. */
export type RoomRecord = {
  roomId: string;
  /** The house's code. Brokers use it among themselves. */
  roomNo: string;
  leaseTypeEnum: HouseLease;
  actualUseEnum: ActualUse;
  cityCode: string;
  gardenId: string;
  gardenName: string;
  buildingId: string;
} & Nullable<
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
  /** Only for houses in a business centre (`BUSINESS_AREA`). */
  businessCenterName: string;
  gardenLatitude: number;
  gardenLongitude: number;
  floors: readonly { id?: string; name: string }[];
  /** Roughly how high it is, as in "高楼层". Customers may read this, but not the floor. */
  floorDesc: string;
  /** "**" until this broker has looked it up. */
  roomNumber: string;
  roomRentWayEnum: RoomRentWay;
  /** ㎡ */
  coveredArea: number;
  insideArea: number;
  /** The listing of the same house for sale, if this one is to let, and the other way round. */
  roomIdAndNoModel: { roomId: string };
};

export type RoomSurveyStatus = 'TO_SURVEY' | 'TO_AUDIT' | 'END_SURVEY' | 'AUDIT_REJECT';

type RoomStates = {
  /** Whether it is on the market, or how it left. */
  roomStatusEnum: RoomStatus;
  roomStatusEnumDesc: string;
  /** Its progress towards the market, or the state in which it left. */
  roomProcessStatusEnum: RoomStatus | (string & {});
  roomProcessStatusEnumDesc: string;
  roomSurveyStatusEnum: RoomSurveyStatus;
  verifyStatusEnum: VerifyStatus | '';
  /** What the office wrote about the evidence. */
  verifyRemark: string;
  /** The time by which the house has to be proved real, and the seconds that are left. */
  verifyTime: number;
  differenceTime: number;
  /** Whether the house belongs to a broker or to the platform. */
  roomPropertyEnum: 'PERSONAL' | 'COMPANY' | (string & {});
  /** If it isn't "ENABLED", the house is no longer on the public site. */
  extranetRoomStatus: string;
  goodRoom: boolean;
  primaryAgent: boolean;
  /** Set while the broker still has to confirm an entrustment. */
  confirmEntrust: 'NON_CONFIRM' | null;
  /** Set while somebody asks to take the house off the market. */
  roomApplyInvalidForRoomDetailVO: InvalidApplication;
  expandTime: number;
  auditTime: number;
  updateTime: number;
};

type InvalidApplication = Nullable<{
  applyInvalidId: string;
  /** Set while the house's broker still has to answer. */
  roomApplyInvalidStatusEnum: 'TO_CONFIRM' | null;
  applyInvalidOperationName: string;
  applyInvalidCreateTimeDesc: string;
  applyInvalidRemark: string;
}>;

type RoomPeople = {
  /** The broker who brought the house in. */
  expandId: string;
  expandName: string;
  expandPositionName: string;
  expandOrgId: string;
  expandOrgName: string;
  expandPositionLinkId: string;
  maintainName: string;
  /** The broker who surveyed it. */
  appointOperatorId: string;
  entrustOperatorId: string;
  dutyMaintainerVOS: readonly { maintainerId: string }[];
  roomContactModels: readonly RoomContact[];
};

/** A contact on the owner's side, or the broker who brought the house in. */
export type RoomContact = { contactId: string } & Nullable<{
  /** Only entries that aren't the owner's contacts have one, such as the house's own broker. */
  id: string;
  name: string;
  /** Masked, as in "138****1234", unless the broker may see it. */
  phone: string;
  roomContactRelationEnum: RoomContactRelation;
  roomContactRelationEnumDesc: string;
  /** The contact whom brokers call first. */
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

/** Contracts for the sale of the house, and what this broker may do with them. */
type RoomSaleContracts = {
  exclusiveEntrust: boolean;
  havingCommittee: boolean;
  exclusiveCommittee: boolean;
  committeeSave: boolean;
  committeeEdit: boolean;
  committeeId: string;
};

/** A picture of a survey. The address contains "{size}". */
export type RoomPicture = { imgUrl: string } & Nullable<{
  id: string;
  /** What the picture shows. Each use of a house has its own kinds. */
  appointImageTypeEnum: string;
  appointImageTypeEnumDesc: string;
  cover: boolean;
  /**
   * Set once the office has accepted the photo: it can't be
   * removed any more. `diabled` is the server's spelling.
   */
  remark: 'COMPLETE' | (string & {});
  diabled: boolean;
  /** 1 while the photo is in use. */
  deleteFlag: number;
  createOperatorId: string;
  peopleName: string;
  createTime: string;
}>;
export type RoomVideo = Nullable<{
  videoUrl: string;
  videoName: string;
  videoStatusEnum: string;
  /** The copy with the platform's watermark. */
  waterVideoUrl: string;
  peopleName: string;
  createTime: string;
}>;

/** Whether a broker has confirmed a survey from before today's brokers. */
export type AppointConfirmation = 'NON_CONFIRM' | 'CONFIRM_EFFECTIVE' | 'CONFIRM_INVALID';

type RoomMedia = {
  confirmAppoint: AppointConfirmation | '';
  appointImageModel: readonly RoomPicture[];
  waitAppointImageModel: readonly RoomPicture[];
  videoModel: RoomVideo;
  waitVideoModel: RoomVideo;
  hasPlaneImg: boolean;
};
