/** In ms. A wheel that comes back to where it was reports nothing. */
const PATIENCE = 1500;
/** In points: touches that are farther apart are on two wheels. */
const WIDTH = 40;

/** The wheels of an iPhone's date. Each reports what all of them show, but only once it rests. */
export function createWheels(start: Date) {
  let shown = start;
  /** Where a finger has touched those that may still turn. */
  let turning: number[] = [];
  let take: ((date: Date) => void) | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function leave() {
    clearTimeout(timer);
    take = undefined;
    turning = [];
  }
  function answer() {
    const waiting = take;
    leave();
    waiting?.(shown);
  }

  return {
    start,
    /** What they have reported last. */
    shown: () => shown,
    touch(place: number) {
      if (!turning.some((other) => Math.abs(other - place) < WIDTH)) turning.push(place);
    },
    report(date: Date) {
      shown = date;
      turning.pop();
      if (!turning.length) answer();
    },
    /** Calls back once, with the date that they have come to. */
    whenResting(onRest: (date: Date) => void) {
      if (take) return;
      take = onRest;
      if (turning.length) timer = setTimeout(answer, PATIENCE);
      else answer();
    },
    /** They are gone, and with them what they were turning to. He confirms again what new ones show. */
    leave,
  };
}
