/*
 * Loads the record of one house through the request that `leases` holds for its lease type, with
 * pictures of 750x556.
 */
import type { HouseLease } from '../../../domain/houses/houses';
import { useRecord } from '../../../widgets/details/useRecord';
import { leases } from '../leases';

export const useHouse = (lease: HouseLease, roomId: string) =>
  useRecord(leases[lease].record, { roomId, imgSize: '750x556' });
