import type {
  EntrustImageEdit,
  RoomEntrustRecord,
  SaleCommitteeRecord,
  SentCommittee,
  SentCommitteeEdit,
  SentEntrust,
} from '../../contracts/saleContracts.ts';
import type { HouseLease } from '../../houses/houses.ts';
import type {
  EvidenceFile,
  RelatedRoomItem,
  RoomVerifyRecord,
  SentProof,
  SentSupplement,
  VerifiedRoom,
} from '../../houses/verification.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

/** The broker's answer when somebody says that his house is off the market: yes (0) or no (1). */
type InvalidAnswer = {
  applyInvalidId: string | null | undefined;
  operationType: 0 | 1;
  remark?: string;
  fileModels?: EvidenceFile[];
};

/** Contracts with owners who sell, and proofs that a house is real. */
export type EntrustmentReplies = {
  /** `id` is the house's code. */
  '/security/room/saleRoom/getRoomEntrust': Takes<{ id: string }, RoomEntrustRecord | null>;
  '/security/room/saleRoom/saveRoomEntrust': Takes<SentEntrust, unknown>;
  '/security/room/saleRoom/editRoomEntrust': Takes<
    { newForm: SentEntrust; oldForm: SentEntrust; entrustImageEditForms?: EntrustImageEdit[] },
    null
  >;

  '/security/sale/committee/getSaleCommitteeDetail': Takes<{ id: string }, SaleCommitteeRecord | null>;
  /** `id` is the house's. */
  '/security/sale/committee/getSaleCommitteeDetailByRoomId': Takes<
    { id: string },
    SaleCommitteeRecord | null
  >;
  /** With `revoke` it asks to end the existing contract early. */
  '/security/sale/committee/saveSaleCommittee': Takes<SentCommittee, unknown>;
  '/security/sale/committee/editSaleCommittee': Takes<SentCommitteeEdit, unknown>;

  /** The number of the main contact. Refuses if he can't get text messages. */
  '/security/verify/room/checkVerifyPhone': Takes<{ roomId: string }, string | null>;
  '/security/verify/room/sendVerifySms': Takes<VerifiedRoom, boolean>;
  '/security/verify/room/verifyRoomSms': Takes<VerifiedRoom & { code: string }, unknown>;

  /** `id` is the house's. Null if no proof was handed in yet. */
  '/security/verify/room/getVerifyDetailByRoomId': Takes<{ id: string }, RoomVerifyRecord | null>;
  '/security/verify/room/verifyRoomProof': Takes<SentProof, boolean>;
  '/security/verify/room/complaintRoomProof': Takes<SentSupplement, boolean>;
  /** Houses with the same main contact that also still need proof. */
  '/security/verify/room/pageVerifyRoomByContact': Takes<
    { roomId: string; type: HouseLease },
    PageResult<RelatedRoomItem>
  >;
  /** Those of `roomIds` that can be proved together with the house. */
  '/security/verify/room/checkVerifyRoomByContact': Takes<
    { roomIds: string[]; toVerify: boolean; roomId: string; type: HouseLease },
    PageResult<RelatedRoomItem>
  >;

  '/security/room/room/confirmRoomApplyInValid': Takes<InvalidAnswer, boolean>;
  '/security/room/saleRoom/confirmRoomApplyInValid': Takes<InvalidAnswer, boolean>;
};
