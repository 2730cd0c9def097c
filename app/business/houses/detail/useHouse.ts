import { useQueryClient } from '@tanstack/react-query';
import { useEffectEvent, useLayoutEffect } from 'react';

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
export function useHouse(lease: HouseLease, roomId: string) {
  const query = useRecord(leases[lease].record, fieldsOf(roomId), 'get', nextOf(lease));
  // A house that was changed, closed and opened again at once must not show what it was before. An ordinary effect
  // would end too late to see that its new record is still on the way.
  const leave = useEffectEvent(query.dropOutdated);
  useLayoutEffect(() => () => leave(), []);
  return query;
}

/** Asks for a house while the finger is still on it: the detail then opens with all that is known of it. */
export function useHouseAhead() {
  const client = useQueryClient();
  return (lease: HouseLease, roomId: string) =>
    askAhead(client, [leases[lease].record, fieldsOf(roomId)], nextOf(lease));
}
