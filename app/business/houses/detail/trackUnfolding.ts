import { sendBuryingPointAndSave } from '../../../core/usage';

/** Tracks that a broker has opened the further facts. The event depends on the list from which he came. */
export function trackUnfolding(pageType: string | undefined) {
  if (pageType === 'house') sendBuryingPointAndSave('ROOM', 'ROOM_QUERY', 'QUERY_MORE_ROOM_INFO');
  if (pageType === 'invalidHouse') sendBuryingPointAndSave('ROOM', 'DATA_DISK', 'QUERY_MORE_ROOM_INFO');
}
