import type { RoomFollowRecord } from '../houses/roomFollows.ts';
import type { RoomPicture, RoomVideo } from '../houses/roomRecord.ts';
import type { NoteTexts } from '../notes/roomNotes.ts';
import type { Told } from '../told.ts';
import type { ComplaintAppealStatus, ComplaintStatus, ComplaintType } from './complaints.ts';

/** A complaint as the server lists it. */
export type ComplaintRecord = {
  id: string;
  createTime: number;
  complaintStatusEnum: ComplaintStatus;
  complaintTypeEnum: ComplaintType;
  complaintReasonEnumDesc: string;
  /** What the office made of it. */
  auditOpinion: string | null;

  // The house
  leaseTypeEnum?: 'RENT' | 'SALE' | 'SHARE' | null;
  roomPropertyEnum?: string | null;
  gardenName?: string | null;
  buildingName?: string | null;
  roomNumber?: string | null;
  /** Shared offices have an outlet and a product in place of the three above. */
  websiteName?: string | null;
  productName?: string | null;

  // Who it is about: a broker, or a rental company
  respondentName?: string | null;
  rentalCompanyId?: string | null;
  rentalCompanyName?: string | null;

  // The lead, where it is about one
  customerNo?: string | null;
  businessTypeDesc?: string | null;
};

/** Pictures or PDF files, and videos, that prove what a broker says. */
export type Evidence = Told<{
  imageModels: readonly { imgUrl: string }[];
  videoModels: readonly { videoUrl: string }[];
}>;

type Handled = Told<{ handlingTimeDesc: string; auditOpinion: string }>;

/** Further evidence, which the office had asked for. */
export type Supplement = Evidence & Handled & Told<{ supplementRemark: string }>;

/** One complaint, as far as the broker who asks may know it. */
export type ComplaintDetail = ComplaintRecord &
  Evidence &
  Told<{
    complaintNo: string;
    complaintTypeEnumDesc: string;
    roomId: string;
    respondentId: string;
    /** The words of the broker who complained. */
    remark: string;

    // What it is about, beside the house
    complaintRoomNoteModel: NoteTexts;
    complaintRoomFollowModel: RoomFollowRecord;
    appointImageModels: readonly RoomPicture[];
    appointVideoModels: readonly RoomVideo[];
    packageName: string;
    customerOrderNo: string;
    areaName: string;

    // What became of it
    handlingTime: number;
    handlingTimeDesc: string;
    complaintSupplement: Supplement;
    complaintAppeal: Told<{
      appealId: string;
      appealNo: string;
      createTimeDesc: string;
      complaintAppealDesc: string;
    }>;
    reviewComplaintTimeDesc: string;
    reviewReason: string;
  }>;

/** What the broker whom a complaint is about has to say against it. */
export type ComplaintAppealRecord = {
  appealId: string;
  complaintAppealStatus: ComplaintAppealStatus;
} & Evidence &
  Handled &
  Told<{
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
