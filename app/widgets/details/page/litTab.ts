import { hasReached } from '../../../core/native/measures';

/**
 * Returns the scroll offset at which each section's tab is highlighted. `tops` are the
 * offsets that bring the sections to the bar. Sections near the end of the page never get
 * there: they share the rest of the way, so that the last one is highlighted at the very end.
 */
export function lightingOffsets(tops: readonly number[], end: number) {
  const reached = tops.filter((top, index) => !index || hasReached(end, top)).length;
  const last = Math.max(tops[reached - 1], 0);
  const step = Math.max(end - last, 0) / Math.max(tops.length - reached, 1);
  return tops.map((top, index) => {
    if (!index) return 0;
    return index < reached ? top : last + step * (index - reached + 1);
  });
}

/** The index of the highlighted tab. */
export const litTab = (offsets: readonly number[], offset: number) =>
  Math.max(
    offsets.findLastIndex((from) => hasReached(offset, from)),
    0,
  );
