import type { HouseLease } from '../houses/houses.ts';
import type { Nullable } from '../nullable.ts';

export type RoomNoteStatus = 'TO_AUDIT' | 'PASS' | 'REJECT';
export type RoomNoteComment = 'PRAISE' | 'TRAMPLE';

/** The texts of a note. What each section is about depends on the house: see `noteSections`. */
export type NoteTexts = Nullable<{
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

type NoteWriter = Nullable<{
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

/** A broker's note about a house that he has seen. Each broker can write one about a house. */
export type RoomNoteRecord = { roomNoteId: string; roomId: string; roomNo: string } & NoteTexts &
  NoteWriter &
  Nullable<{
    leaseTypeEnum: HouseLease;
    status: RoomNoteStatus;
    updateTime: number;
    /** It hasn't been changed for 90 days. */
    overtime: boolean;
    /** The signed-in broker wrote it. */
    itself: boolean;
    praiseAmount: number;
    /** The signed-in broker's opinion of it. */
    roomNoteCommentTypeEnum: RoomNoteComment;
  }>;

/** Tells a note from others, in words. */
export const noteName = ({ roomNo, operatorName }: Pick<RoomNoteRecord, 'roomNo' | 'operatorName'>) =>
  `${operatorName ?? ''}关于${roomNo}的看房笔记`;
