import { momentOf } from '../../core/time/dates';
import type { RoomRecord } from '../../domain/houses/roomRecord';

type Unverified = Pick<RoomRecord, 'differenceTime' | 'verifyTime'>;

/** The time that is left to prove that the house is real. */
export function secondsLeft({ differenceTime, verifyTime }: Unverified) {
  if (differenceTime != null) return differenceTime;
  return Math.max(Math.round((momentOf(verifyTime) - Date.now()) / 1000), 0);
}
