import type { ClaimRoomRecord, ClaimStatus } from '../../houses/claimRecords.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

/** Houses to let, houses for sale, and those that owners entrusted to the platform. */
type Pool = 'RENT' | 'SALE' | 'ENTRUST';

export type ClaimReplies = {
  '/security/room/claimRoom/pageClaimRoom': Takes<
    { claimRoomTypeEnum: Pool; claimRoomStatusEnum: ClaimStatus; imgSize?: string },
    PageResult<ClaimRoomRecord>
  >;
  '/security/room/claimRoom/claimRoom': Takes<{ id: string; claimRoomTypeEnum: Pool }, boolean>;
  /** These two report what became of a claimed house that its owner had entrusted. */
  '/security/room/claimRoom/claimRoomDisable': Takes<{ id: string }, boolean>;
  '/security/room/claimRoom/claimRoomExpand': Takes<{ id: string }, boolean>;
  /** These two take over houses whose brokers have left the company. */
  '/security/room/room/claimRoom': Takes<{ id: string; claimType: 1 | 2 }, boolean>;
  '/security/room/saleRoom/claimRoom': Takes<{ id: string; claimType: 1 | 2 }, boolean>;
  '/security/room/claimRoom/getClaimNotify': Takes<
    object,
    { rentCount: number; saleCount: number; entrustCount: number } | null
  >;
  '/security/room/claimRoom/cancelClaimNotify': Takes<{ claimRoomTypeEnum: Pool }, boolean>;
};
