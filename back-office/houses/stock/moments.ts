import { atWork, DAY } from '../../calendar.ts';
import { diceOf } from '../../invention/dice.ts';

/** A house that nobody has kept up for so long leaves the market by itself. Only its data stay. */
const NEGLECTED = 90 * DAY;

/** How long ago a house on the market was last kept up, by its progress. */
const idleTimes: Record<string, [least: number, most: number]> = {
  TO_MAINTAIN: [15 * DAY, 30 * DAY],
  DELAY_MAINTAIN: [30 * DAY, 60 * DAY],
};

/** Spreads neighbours as evenly as it can, so that each list has some that came in today. */
const spread = (roomId: string) => (Number(roomId) * 0.618034) % 1;

/** When a house came in, was last kept up, and left the market. `state` is its progress, or how it left. */
export function momentsOf(roomId: string, state: string, isOffered: boolean) {
  const dice = diceOf(roomId);
  const now = Date.now();
  const [least, most] = idleTimes[state] ?? [0, 15 * DAY];
  // There are more new houses than old ones.
  const age = least + 500 * DAY * spread(roomId) ** 2;
  const left = isOffered ? now : now - dice('left').between(0, 300 * DAY);
  const idle = state === 'INFORMATION' ? NEGLECTED : Math.min(dice('followTime').between(least, most), age);
  const cameIn = left - age - (isOffered ? 0 : NEGLECTED);
  return {
    /** `expandTime` before it was moved into working hours. What follows from it is counted from here. */
    cameIn,
    expandTime: atWork(cameIn, now),
    followTime: atWork(left - idle, now),
    invalidTime: isOffered ? null : atWork(left, now),
  };
}
