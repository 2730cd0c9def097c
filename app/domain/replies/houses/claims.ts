import type { ClaimRoomRecord } from '../../houses/claimRecords.ts';
import type { PageResult } from '../../pages.ts';

export type ClaimReplies = {
  '/security/room/claimRoom/pageClaimRoom': PageResult<ClaimRoomRecord>;
  '/security/room/claimRoom/claimRoom': boolean;
  '/security/room/claimRoom/claimRoomDisable': boolean;
  '/security/room/claimRoom/claimRoomExpand': boolean;
  /** These two take over a house whose broker has left. */
  '/security/room/room/claimRoom': boolean;
  '/security/room/saleRoom/claimRoom': boolean;
  '/security/room/claimRoom/getClaimNotify': {
    rentCount: number;
    saleCount: number;
    entrustCount: number;
  } | null;
  '/security/room/claimRoom/cancelClaimNotify': boolean;
};
