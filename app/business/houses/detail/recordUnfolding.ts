import { sendBuryingPoint } from '../../../core/usage';

/** Records that more is wanted than a page tells at first, by the list that the broker comes from. */
export function recordUnfolding(pageType: string | undefined) {
  if (pageType === 'house') void sendBuryingPoint('ROOM', 'ROOM_QUERY', 'QUERY_MORE_ROOM_INFO');
  if (pageType === 'invalidHouse') void sendBuryingPoint('ROOM', 'DATA_DISK', 'QUERY_MORE_ROOM_INFO');
}
