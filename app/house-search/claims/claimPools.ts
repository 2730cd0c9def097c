/*
 * Defines the pools and statuses that the claiming page offers. The order of claimPools is the
 * order of the tabs, and the page finds a pool by its tab's index.
 */
import { APIS } from '../../core/http/apis';
import type { ClaimStatus } from '../../domain/houses/claimRecords';

/** Two public pools, and the houses that owners have entrusted to the platform. */
export const claimPools = [
  { tabLabel: '公盘租', claimRoomTypeEnum: 'RENT', right: 'KIV_CLAIM_RENT_ROOM' },
  { tabLabel: '公盘售', claimRoomTypeEnum: 'SALE', right: 'KIV_CLAIM_SALE_ROOM' },
  { tabLabel: '业主委托', claimRoomTypeEnum: 'ENTRUST', right: 'KIV_CLAIM_PUT_ROOM' },
] as const;
/**
 * Thanks to "as const" the values stay literal types, so a wrong pool name fails to compile.
 */
export type ClaimPool = (typeof claimPools)[number];

export const claimStatuses: { value: ClaimStatus; label: string }[] = [
  { value: 'UNCLAIMED', label: '待认领' },
  { value: 'CLAIMED', label: '已认领' },
];

export const CLAIM_LIST = APIS.claimRoomPage;
