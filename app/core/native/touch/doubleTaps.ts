/**
 * The second tap of a double tap comes this soon after the first, in ms, and this
 * near it, in points: a thumb seldom meets the same place twice.
 */
const SOON = 400;
const NEAR = 24;
/** How long a thumb is on its way to what he has seen, in ms. */
const REACH = 400;

type Point = { x: number; y: number };
type Begun<Thing> = Point & { time: number; on: Thing };
/** `first` is the touch that began a series of quick taps on the same button. */
type Touch = Begun<unknown> & { first?: Touch };

/** A phone's view, or a browser's element. */
type Part = { contains(other: never): boolean };

let latest: Touch | undefined;
let isStray = false;
const holds = new Set<{ within?: Part }>();

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

/**
 * From now on no tap does anything, or none `within` a part of the screen, until the returned function is called. Nobody
 * can have meant what has only just come there.
 */
export function holdTaps(within?: Part) {
  const hold = { within };
  holds.add(hold);
  return () => void holds.delete(hold);
}

/** Called when something has come or moved that he doesn't expect: the tap that is on its way was meant for another thing. */
export const holdTapsBriefly = (within?: Part) => void setTimeout(holdTaps(within), REACH);

/** Whether none are held, nowhere on the screen. */
export const takesTaps = () => !holds.size;

/** Called first when a touch begins. One that is held is noted nowhere, or the next one would count as its second half. */
export function isHeldTouch(on: unknown) {
  isStray = [...holds].some(({ within }) => !within || within.contains(on as never));
  return isStray;
}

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

/**
 * Called when a touch has pressed nothing after all, as a list or a gesture has taken it. The next tap is then no second
 * half, however soon it comes.
 */
export function forgetTouch() {
  latest = undefined;
}

/** For gestures: they get the stray and the held touches, too, and must ignore them. */
export const isLatestStray = () => isStray;

const isDoubleTap = (one: Touch | undefined, other: Touch | undefined) =>
  !!one && !!other && one !== other && (one.first ?? one) === (other.first ?? other);

/** The touch that has opened or begun something last. */
let used: Touch | undefined;

/** Whether the latest touch is the second half of a double tap whose first has opened or begun something. */
export const isTaken = () => isDoubleTap(used, latest);

/** Whether a button is being clicked right now, and no answer read. Only browsers tell. Enter clicks 0 times. */
function isClick() {
  const { event } = globalThis as { event?: Partial<MouseEvent> };
  return event?.type === 'click' && event.detail !== 0;
}

/**
 * Call it before something opens or begins. Returns false within the second half of a double tap: the first has done it
 * already. What follows from an answer, and no tap, is free. On phones the second half presses no button at all then.
 */
export function takeTap() {
  if (isClick() && isTaken()) return false;
  used = latest;
  awaitDrawing(holdTaps());
  return true;
}

/**
 * A slow phone hears of further taps before it has drawn anything for this one. Two frames later it has gone through all
 * that were waiting.
 */
const awaitDrawing = (goOn: () => void) => requestAnimationFrame(() => requestAnimationFrame(goOn));
