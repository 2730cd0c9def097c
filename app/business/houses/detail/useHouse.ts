import { useQueryClient } from '@tanstack/react-query';

import type { HouseLease } from '../../../domain/houses/houses';
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import { askAhead, useRecord } from '../../../widgets/details/useRecord';
import { businessQuestion } from '../building/useBusinessInfo';
import { leases } from '../leases';

const fieldsOf = (roomId: string) => ({ roomId, imgSize: '750x556' });
const sectionQuestions = (house: RoomRecord) => [businessQuestion(house)];

/** Everything about one house. */
export const useHouse = (lease: HouseLease, roomId: string) =>
  useRecord(leases[lease].record, fieldsOf(roomId), 'get', sectionQuestions);

/** Asks for a house while the finger is still on it: the detail then opens with the record. */
export function useHouseAhead() {
  const client = useQueryClient();
  return (lease: HouseLease, roomId: string) =>
    askAhead(client, [leases[lease].record, fieldsOf(roomId)], sectionQuestions);
}
