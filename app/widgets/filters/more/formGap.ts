import { space } from '../../../core/theme/theme';
import { ROW_GAP, ROW_HEIGHT } from '../choices/ChoiceButtons';

/** The measures of a section: its title, and the room between that and the first row. */
export const TITLE = 22;
export const BELOW_TITLE = 10;

const USUAL = space.large;
/** By how much the gap may differ from the usual one, in points. */
const MOST = 10;

const isMiddle = (depth: number, height: number) => depth > height / 3 && depth < (height * 2) / 3;

/** Whether a section that is cut off at this depth is seen to go on. */
const goesOn = (depth: number) =>
  depth < TITLE
    ? isMiddle(depth, TITLE)
    : isMiddle((depth - TITLE - BELOW_TITLE) % (ROW_HEIGHT + ROW_GAP), ROW_HEIGHT);

function isSeenToGoOn(heights: readonly number[], room: number, gap: number) {
  let top = space.medium;
  for (const height of heights) {
    const bottom = top + TITLE + BELOW_TITLE + height;
    if (bottom > room) return goesOn(room - top);
    top = bottom + gap;
  }
  return true;
}

/**
 * The gap between the sections of a form. `heights` are those of their buttons or boxes. In a window that ended
 * between two sections, nobody would look for the next one, so it ends in the middle of something.
 */
export function gapIn(heights: readonly number[], room: number) {
  for (let change = 0; change <= MOST; change++)
    for (const gap of [USUAL - change, USUAL + change]) if (isSeenToGoOn(heights, room, gap)) return gap;
  return USUAL;
}
