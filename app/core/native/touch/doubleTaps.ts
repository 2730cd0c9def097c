/**
 * The second tap of a double tap comes this soon after the first, in ms, and this
 * near it, in points: a thumb seldom meets the same place twice.
 */
const SOON = 400;
const NEAR = 24;
/** In points: a finger that taps moves by no more than this. */
const TREMBLE = 5;

type Point = { x: number; y: number };
type Begun<Thing> = Point & { time: number; on: Thing };
/** `first` is the touch that began a series of quick taps on the same button. */
type Touch = Begun<unknown> & { first?: Touch };

let latest: Touch | undefined;
let isStray = false;

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

const isSoonAndNear = (touch: Begun<unknown>) =>
  !!latest && touch.time - latest.time < SOON && distance(latest, touch) <= NEAR;

/**
 * Called when a touch begins. Returns true for the second half of a double tap if it hits something else
 * than the first: it was meant for what has gone and must not press what has just been opened or uncovered.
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

/** Called when a gesture or a scroll takes over a touch. If the finger has moved, it was no tap. */
export function endTouch(at: Point) {
  if (latest && distance(latest, at) > TREMBLE) latest = undefined;
}

/** For gestures: they get the stray touches, too, and must ignore them. */
export const isLatestStray = () => isStray;

const isDoubleTap = (one: Touch | undefined, other: Touch | undefined) =>
  !!one && !!other && one !== other && (one.first ?? one) === (other.first ?? other);

type Handled = { type?: string; nativeEvent?: { touches?: unknown } };

/**
 * Whether a button is being pressed right now, and no answer read. Browsers and React Native both tell by this global
 * which event they are handling.
 */
function isPress() {
  const { event } = globalThis as { event?: Handled };
  return event?.type === 'click' || !!event?.nativeEvent?.touches;
}

/** The touch that has opened or begun something last. */
let used: Touch | undefined;

/**
 * Call it before something opens or begins. Returns false within the second half of a double tap: the first has done it
 * already. What follows from an answer, and no tap, is free.
 */
export function takeTap() {
  if (isPress() && isDoubleTap(used, latest)) return false;
  used = latest;
  return true;
}
