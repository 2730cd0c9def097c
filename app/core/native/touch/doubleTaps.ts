/** The second tap of a double tap comes so many milliseconds after the first at most, */
const SOON = 400;
/** and so many points away: a thumb seldom meets the same place twice. */
const NEAR = 24;
/** A finger that taps moves by less. */
const TREMBLE = 5;

type Point = { x: number; y: number };
type Begun<Thing> = Point & { time: number; on: Thing };
/** `first` is the one that a series of quick taps on the same button began with. */
export type Touch = Begun<unknown> & { first?: Touch };

let latest: Touch | undefined;
let isStray = false;

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

const isSoonAndNear = (touch: Begun<unknown>) =>
  !!latest && touch.time - latest.time < SOON && distance(latest, touch) <= NEAR;

/**
 * Hears of every touch as it begins. The second half of a double tap that falls on something else than the first was meant
 * for what has gone, and would press whatever has just been opened or uncovered. Of that one the answer is true, and it
 * may press nothing.
 */
export function isStrayTouch<Thing>(
  touch: Begun<Thing>,
  isSame: (one: Thing, other: Thing) => boolean,
  isSecond = isSoonAndNear(touch),
) {
  const before = isSecond ? latest : undefined;
  isStray = !!before && !isSame(before.on as Thing, touch.on);
  if (!isStray) latest = { ...touch, first: before && (before.first ?? before) };
  return isStray;
}

/** For a touch that has been taken away, by a gesture or because it scrolls. Then it was no tap. */
export function endTouch(at: Point) {
  if (latest && distance(latest, at) > TREMBLE) latest = undefined;
}

/** For gestures, which hear every touch. */
export const isLatestStray = () => isStray;

export const latestTouch = () => latest;

/** Whether these are two taps of one double tap on the same button. */
export const isDoubleTap = (one: Touch | undefined, other: Touch | undefined) =>
  !!one && !!other && one !== other && (one.first ?? one) === (other.first ?? other);
