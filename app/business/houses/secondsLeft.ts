import type { RoomRecord } from '../../domain/houses/roomRecord';

type Unverified = Pick<RoomRecord, 'differenceTime' | 'verifyTime'>;

/** How long a house can still be proved real. */
export function secondsLeft({ differenceTime, verifyTime }: Unverified) {
  if (differenceTime != null) return differenceTime;
  return Math.max(Math.round(((verifyTime ?? 0) - Date.now()) / 1000), 0);
}
