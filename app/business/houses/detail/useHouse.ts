import { useQueryClient } from '@tanstack/react-query';

import type { HouseLease } from '../../../domain/houses/houses';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { askAhead, useRecord } from '../../../widgets/details/useRecord';
import { leases } from '../leases';
import { sectionQuestions } from './sectionQuestions';

const fieldsOf = (roomId: string) => ({ roomId, imgSize: '750x556' });
// The server may leave the lease out.
const nextOf = (leaseTypeEnum: HouseLease) => (house: RoomRecord) =>
  sectionQuestions({ ...house, leaseTypeEnum });

/** Everything about one house. */
export const useHouse = (lease: HouseLease, roomId: string) =>
  useRecord(leases[lease].record, fieldsOf(roomId), 'get', nextOf(lease));

/** Asks for a house while the finger is still on it: the detail then opens with all that is known of it. */
export function useHouseAhead() {
  const client = useQueryClient();
  return (lease: HouseLease, roomId: string) =>
    askAhead(client, [leases[lease].record, fieldsOf(roomId)], nextOf(lease));
}
