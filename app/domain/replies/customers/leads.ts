import type { ClueRecord, RoomCheck } from '../../leads/leads.ts';
import type { LeadPackageRecord } from '../../leads/packageLeads.ts';
import type {
  BusinessLeaseType,
  ClueCustomerTag,
  ClueLevel,
  ClueTransferWay,
  ShareClueCount,
  ShareClueRecord,
} from '../../leads/poolLeads.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

export type LeadReplies = {
  '/security/clue/clue/pageClue': Takes<{ type: string; noAnswered: boolean }, PageResult<ClueRecord>>;
  /** Reasons why a lead is useless. */
  '/openapi/combo/enums/queryOrderInvalidReasonEnumForKiv': Takes<
    object,
    { id: string; name: string }[] | null
  >;
  /** If the answer is false, the message says why. The same goes for `checkTransfer`. */
  '/security/room/room/checkRoomInvalid': Takes<RoomCheck, boolean | null>;

  '/security/shareclue/shareclue/pageShareClue': Takes<
    {
      shareClueBusinessTypes?: readonly BusinessLeaseType[];
      transferWays?: readonly ClueTransferWay[];
      clueLevels?: readonly ClueLevel[];
      isViewToday?: boolean;
    },
    PageResult<ShareClueRecord>
  >;
  '/security/shareclue/shareclue/getShareClueCount': Takes<object, ShareClueCount | null>;
  /** Whether the broker may make a customer of the lead. */
  '/security/shareclue/shareclue/checkTransfer': Takes<{ id: string }, boolean | null>;
  '/security/shareclue/shareclue/updateShareClueByCustomerTag': Takes<
    { id: string; customerTag: ClueCustomerTag },
    unknown
  >;
  /** How many phone numbers the broker may still look up today. */
  '/security/clue/clue/getClueContactRecordCount': Takes<object, number | null>;
  /** A number that leads to the customer. Bought leads send `clueManagementId`, others `clueId`. */
  '/security/clue/clue/saveClueContactRecord': Takes<
    { clueId?: string; clueNo?: string; clueManagementId?: string },
    { virtualNumber: string } | null
  >;
  /** Whether the broker has called a customer without reporting how it went. */
  '/security/clue/clue/checkClueDialed': Takes<object, boolean | null>;

  '/security/portproduct/clueManagement/selectPackageClueManagement': Takes<
    object,
    LeadPackageRecord[] | null
  >;
  '/security/portproduct/clueManagement/selectPackageDetail': Takes<{ id: string }, LeadPackageRecord | null>;
};
