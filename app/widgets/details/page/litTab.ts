/**
 * At which offset of the page each section's tab lights up. `tops` are the offsets that would bring the sections under
 * the bar. Those near the end of the page never get there: they share what is left of the way, so that the last one
 * lights up at the very end.
 */
export function lightingOffsets(tops: readonly number[], end: number) {
  const reached = tops.filter((top, index) => !index || top <= end).length;
  const last = Math.max(tops[reached - 1], 0);
  const step = Math.max(end - last, 0) / Math.max(tops.length - reached, 1);
  return tops.map((top, index) => {
    if (!index) return 0;
    return index < reached ? top : last + step * (index - reached + 1);
  });
}

/** Offsets come with fractions: a pixel short of a section is at the section. */
export const litTab = (offsets: readonly number[], offset: number) =>
  Math.max(
    offsets.findLastIndex((from) => from <= offset + 1),
    0,
  );
