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

/** The broker's answer to somebody who says that a house has left the market: it has (0), or it hasn't (1). */
type InvalidAnswer = {
  applyInvalidId: string | null | undefined;
  operationType: 0 | 1;
  remark?: string;
  fileModels?: EvidenceFile[];
};

/** What owners have signed for a sale, and the proof that a house is real. */
export type EntrustmentReplies = {
  /** By the house's code. */
  '/security/room/saleRoom/getRoomEntrust': Takes<{ id: string }, RoomEntrustRecord | null>;
  '/security/room/saleRoom/saveRoomEntrust': Takes<SentEntrust, unknown>;
  '/security/room/saleRoom/editRoomEntrust': Takes<
    { newForm: SentEntrust; oldForm: SentEntrust; entrustImageEditForms?: EntrustImageEdit[] },
    null
  >;

  '/security/sale/committee/getSaleCommitteeDetail': Takes<{ id: string }, SaleCommitteeRecord | null>;
  /** By the house's id. */
  '/security/sale/committee/getSaleCommitteeDetailByRoomId': Takes<
    { id: string },
    SaleCommitteeRecord | null
  >;
  /** With `revoke`, asks to end the contract that there is. */
  '/security/sale/committee/saveSaleCommittee': Takes<SentCommittee, unknown>;
  '/security/sale/committee/editSaleCommittee': Takes<SentCommitteeEdit, unknown>;

  /** The number of the main contact. Refuses when he can't get text messages. */
  '/security/verify/room/checkVerifyPhone': Takes<{ roomId: string }, string | null>;
  '/security/verify/room/sendVerifySms': Takes<VerifiedRoom, boolean>;
  '/security/verify/room/verifyRoomSms': Takes<VerifiedRoom & { code: string }, unknown>;

  /** By the house's id. There is nothing before the first proof. */
  '/security/verify/room/getVerifyDetailByRoomId': Takes<{ id: string }, RoomVerifyRecord | null>;
  '/security/verify/room/verifyRoomProof': Takes<SentProof, boolean>;
  '/security/verify/room/complaintRoomProof': Takes<SentSupplement, boolean>;
  /** Houses of the same contact that still have to be proved real. */
  '/security/verify/room/pageVerifyRoomByContact': Takes<
    { roomId: string; type: HouseLease },
    PageResult<RelatedRoomItem>
  >;
  /** Which of these may be proved together with the house. */
  '/security/verify/room/checkVerifyRoomByContact': Takes<
    { roomIds: string[]; toVerify: boolean; roomId: string; type: HouseLease },
    PageResult<RelatedRoomItem>
  >;

  '/security/room/room/confirmRoomApplyInValid': Takes<InvalidAnswer, boolean>;
  '/security/room/saleRoom/confirmRoomApplyInValid': Takes<InvalidAnswer, boolean>;
};
