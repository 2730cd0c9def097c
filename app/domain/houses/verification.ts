import type { Nullable } from '../nullable.ts';
import type { HouseLease, RoomStatus } from './houses.ts';

/** States of the proof that a house is real. */
export type VerifyStatus = 'TO_VERIFY' | 'TO_AUDIT' | 'TO_DOUBLE_AUDIT' | 'LACK_OF_EVIDENCE';

/** A file of evidence. Forms keep and send back any other fields that it has. */
export type EvidenceFile = { url: string; fileTypeEnum: 'IMAGE' | 'VIDEO' | 'AUDIO' } & Nullable<{
  /** The follow-up that contains the recorded call. */
  followId: string;
  /** The name and phone number of the person who was called, joined without a space. */
  more: string;
  createTimeDesc: string;
}>;

/** Another house with the same main contact. */
export type RelatedRoomItem = { roomId: string } & Nullable<{
  gardenName: string;
  buildingName: string;
  floorNames: string;
  roomNumber: string;
}>;

/** The evidence that a broker has handed in, and the office's answer. */
export type RoomVerifyRecord = { id: string } & Nullable<{
  verifyStatusEnum: VerifyStatus;
  verifyRemark: string;
  imageModels: readonly EvidenceFile[];
  videoModels: readonly EvidenceFile[];
  audioModels: readonly EvidenceFile[];
  roomVOS: readonly RelatedRoomItem[];
}>;

/** The house that a request is about. */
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

/** Further evidence for the proof with this `id`. */
export type SentSupplement = SentProof & {
  id: string;
  verifyStatusEnum: VerifyStatus;
  verifyRemark?: string | null;
};
