import type { HouseLease } from '../houses/houses.ts';
import type { Told } from '../told.ts';

export type RoomNoteStatus = 'TO_AUDIT' | 'PASS' | 'REJECT';
export type RoomNoteComment = 'PRAISE' | 'TRAMPLE';

/** What a note says, section by section. By the house, a section may hold something else: see `noteSections`. */
export type NoteTexts = Told<{
  noteTitle: string;
  familyDecorate: string;
  brightSpot: string;
  industryUse: string;
  customerFlow: string;
  investmentAnalysis: string;
  moreAdvantage: string;
  specialOffers: string;
  aboutThePrice: string;
  commissionShows: string;
  businessSituation: string;
  otherInstructions: string;
}>;
export type NoteField = keyof NoteTexts;

type NoteWriter = Told<{
  operatorId: string;
  operatorName: string;
  operatorPhone: string;
  operatorPhotoUrl: string;
  operatorOrgId: string;
  operatorOrgName: string;
  operatorJobsId: string;
  operatorJobsName: string;
  createOperatorId: string;
}>;

/** What a broker has seen of a house on the spot. Each writes one note about a house at most. */
export type RoomNoteRecord = { roomNoteId: string; roomId: string; roomNo: string } & NoteTexts &
  NoteWriter &
  Told<{
    leaseTypeEnum: HouseLease;
    status: RoomNoteStatus;
    updateTime: number;
    /** Nobody has changed it for 90 days. */
    overtime: boolean;
    /** The signed-in broker wrote it. */
    itself: boolean;
    praiseAmount: number;
    /** What the signed-in broker thinks of it. */
    roomNoteCommentTypeEnum: RoomNoteComment;
  }>;
