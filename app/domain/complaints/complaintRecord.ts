import type { RoomFollowRecord } from '../houses/roomFollows.ts';
import type { RoomPicture, RoomVideo } from '../houses/roomRecord.ts';
import type { NoteTexts } from '../notes/roomNotes.ts';
import type { Nullable } from '../nullable.ts';
import type { ComplaintAppealStatus, ComplaintStatus, ComplaintType } from './complaints.ts';

export type ComplaintRecord = {
  id: string;
  createTime: number;
  complaintStatusEnum: ComplaintStatus;
  complaintTypeEnum: ComplaintType;
  complaintReasonEnumDesc: string;
  /** What the office answered. */
  auditOpinion: string | null;

  // The house
  leaseTypeEnum?: 'RENT' | 'SALE' | 'SHARE' | null;
  roomPropertyEnum?: string | null;
  gardenName?: string | null;
  buildingName?: string | null;
  roomNumber?: string | null;
  /** Shared offices have these two in place of the three above. */
  websiteName?: string | null;
  productName?: string | null;

  // The accused: a broker or a rental company
  respondentName?: string | null;
  rentalCompanyId?: string | null;
  rentalCompanyName?: string | null;

  // Only if the complaint is about a lead
  customerNo?: string | null;
  businessTypeDesc?: string | null;
};

/** Evidence. `imageModels` may also hold PDF files. */
export type Evidence = Nullable<{
  imageModels: readonly { imgUrl: string }[];
  videoModels: readonly { videoUrl: string }[];
}>;

type Handled = Nullable<{ handlingTimeDesc: string; auditOpinion: string }>;

/** Further evidence that the office has asked for. */
export type Supplement = Evidence & Handled & Nullable<{ supplementRemark: string }>;

/** A follow-up that somebody complains about. It comes without its id. */
export type AccusedFollow = Pick<
  RoomFollowRecord,
  'followInfo' | 'createOperatorName' | 'peopleOrgName' | 'peoplePositionName' | 'createTimeDesc'
>;

export type ComplaintDetail = ComplaintRecord &
  Evidence &
  Nullable<{
    complaintNo: string;
    complaintTypeEnumDesc: string;
    roomId: string;
    respondentId: string;
    /** What the complainant wrote. */
    remark: string;

    // Subjects other than the house
    complaintRoomNoteModel: NoteTexts;
    complaintRoomFollowModel: AccusedFollow;
    appointImageModels: readonly RoomPicture[];
    appointVideoModels: readonly RoomVideo[];
    packageName: string;
    customerOrderNo: string;
    areaName: string;

    // What the office did
    handlingTime: number;
    handlingTimeDesc: string;
    complaintSupplement: Supplement;
    complaintAppeal: Nullable<{
      appealId: string;
      appealNo: string;
      createTimeDesc: string;
      complaintAppealDesc: string;
    }>;
    reviewComplaintTimeDesc: string;
    reviewReason: string;
  }>;

/** The accused broker's appeal against a complaint. */
export type ComplaintAppealRecord = {
  appealId: string;
  complaintAppealStatus: ComplaintAppealStatus;
} & Evidence &
  Handled &
  Nullable<{
    appealNo: string;
    createTime: number;
    createOperatorName: string;
    createOperatorOrgName: string;
    appealRemark: string;
    handlingTime: number;
    complaintAppealSupplement: Supplement;
    reviewAppealTimeDesc: string;
    reviewReason: string;
  }>;
