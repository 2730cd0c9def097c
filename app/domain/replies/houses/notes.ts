import type { HouseLease } from '../../houses/houses.ts';
import type { NoteTexts, RoomNoteComment, RoomNoteRecord, RoomNoteStatus } from '../../notes/roomNotes.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

type Order = 'ASC' | 'DESC';

/** Orders and filters of the list. Without an order the newest notes come first. */
export type NoteListFields = {
  time?: Order;
  praiseAmount?: Order;
  roomNoteDateEnum?: 'SEVEN_DAY' | 'ONE_MONTH';
};

type WrittenNote = NoteTexts & { roomId: string; roomNo: string; leaseTypeEnum: HouseLease };

type Deletion = Takes<{ roomNoteId: string; leaseTypeEnum: HouseLease; reasonDesc?: string }, unknown>;

export type NoteReplies = {
  '/security/room/roomNote/pageRoomNote': Takes<
    { roomNo: string } & NoteListFields,
    PageResult<RoomNoteRecord>
  >;
  /** Whether the broker has written a note about the house. */
  '/security/room/roomNote/checkHavingRoomNote': Takes<{ roomNo: string }, boolean>;
  /** The note with this id, or the one that `operatorId` has written about the house. */
  '/security/room/roomNote/getRoomNoteDetail': Takes<
    { roomNoteId?: string; roomNo?: string; operatorId?: string },
    RoomNoteRecord | null
  >;

  '/security/room/roomNote/saveRoomNote': Takes<WrittenNote & { createOperatorPositionId?: string }, unknown>;
  '/security/room/roomNote/updateRoomNote': Takes<WrittenNote & { roomNoteId: string }, unknown>;
  '/security/room/roomNote/saveRoomNoteComment': Takes<
    { roomNoteId: string; roomNoteCommentTypeEnum: RoomNoteComment },
    unknown
  >;
  '/security/room/roomNote/deleteRoomNote': Deletion;
  '/security/room/roomNote/deleteRoomNoteOfSelf': Deletion;

  '/security/room/roomNote/auditRoomNote': Takes<
    {
      roomNoteId: string;
      roomNoteStatusEnum: Exclude<RoomNoteStatus, 'TO_AUDIT'>;
      rejectReason?: string;
      /** The version that the leader has read. A note that was changed since can't be accepted. */
      updateTime?: number | null;
    },
    boolean | null
  >;
};
