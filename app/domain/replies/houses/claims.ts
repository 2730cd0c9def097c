import type { ClaimRoomRecord, ClaimStatus } from '../../houses/claimRecords.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

/** Where houses wait for a broker: the public pools, and what owners have entrusted. */
type Pool = 'RENT' | 'SALE' | 'ENTRUST';

export type ClaimReplies = {
  '/security/room/claimRoom/pageClaimRoom': Takes<
    { claimRoomTypeEnum: Pool; claimRoomStatusEnum: ClaimStatus; imgSize?: string },
    PageResult<ClaimRoomRecord>
  >;
  '/security/room/claimRoom/claimRoom': Takes<{ id: string; claimRoomTypeEnum: Pool }, boolean>;
  /** These two say what became of a house that its owner has entrusted. */
  '/security/room/claimRoom/claimRoomDisable': Takes<{ id: string }, boolean>;
  '/security/room/claimRoom/claimRoomExpand': Takes<{ id: string }, boolean>;
  /** These two take over a house whose broker has left. */
  '/security/room/room/claimRoom': Takes<{ id: string; claimType: 1 | 2 }, boolean>;
  '/security/room/saleRoom/claimRoom': Takes<{ id: string; claimType: 1 | 2 }, boolean>;
  '/security/room/claimRoom/getClaimNotify': Takes<
    object,
    { rentCount: number; saleCount: number; entrustCount: number } | null
  >;
  '/security/room/claimRoom/cancelClaimNotify': Takes<{ claimRoomTypeEnum: Pool }, boolean>;
};
