import type { Told } from '../told.ts';
import type { HouseLease, RoomStatus } from './houses.ts';

/** How far the proof has come that a house is real. */
export type VerifyStatus = 'TO_VERIFY' | 'TO_AUDIT' | 'TO_DOUBLE_AUDIT' | 'LACK_OF_EVIDENCE';

/** A file that proves something. Whatever else a form or the office keeps of it goes along. */
export type EvidenceFile = { url: string; fileTypeEnum: 'IMAGE' | 'VIDEO' | 'AUDIO' } & Told<{
  /** The follow-up whose call was recorded. */
  followId: string;
  /** Who was called: his name, and his number right behind it. */
  more: string;
  createTimeDesc: string;
}>;

/** Another house of the same contact. */
export type RelatedRoomItem = { roomId: string } & Told<{
  gardenName: string;
  buildingName: string;
  floorNames: string;
  roomNumber: string;
}>;

/** What a broker has handed in so far, and what the office says to it. */
export type RoomVerifyRecord = { id: string } & Told<{
  verifyStatusEnum: VerifyStatus;
  verifyRemark: string;
  imageModels: readonly EvidenceFile[];
  videoModels: readonly EvidenceFile[];
  audioModels: readonly EvidenceFile[];
  roomVOS: readonly RelatedRoomItem[];
}>;

/** Which house a request about verification means. */
export type VerifiedRoom = {
  roomId: string;
  roomNo: string;
  roomRentSaleTypeEnum: HouseLease;
};

export type SentProof = VerifiedRoom & {
  roomStatusEnum?: RoomStatus | null;
  roomIds: readonly string[];
  imageModels: readonly EvidenceFile[];
  videoModels: readonly EvidenceFile[];
  audioModels: readonly EvidenceFile[];
};

/** What was wanting goes to the proof that the office has. */
export type SentSupplement = SentProof & {
  id: string;
  verifyStatusEnum: VerifyStatus;
  verifyRemark?: string | null;
};
