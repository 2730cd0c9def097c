import type { Handset } from '../Handset.ts';
import type { Point, View } from '../View.ts';

export type Config = Record<string, any>;
/** One of react-native-gesture-handler's, on a view around the touched one. */
export type Gesture = {
  kind: 'Pan' | 'Tap' | 'Pinch';
  tag: number;
  detector: View;
  config: Config;
  /** Others that may go on when this one begins to follow the fingers, and those that it waits for. */
  beside: readonly number[];
  after: readonly number[];
};

/** As it names them to the app. */
const States = { UNDETERMINED: 0, FAILED: 1, BEGAN: 2, CANCELLED: 3, ACTIVE: 4, END: 5 };
/** How far a finger moves before something follows it, in points. */
export const SLOP = 8;
/** How long a tap takes at most, and how soon another one makes it a double tap, in ms. */
const TAP = { maxDurationMs: 500, maxDelayMs: 200 };
/** How far apart two fingers come down, in points. */
const SPAN = 100;

const isBeyond = (config: Config, range: string, { x, y }: Point) =>
  x < Number(config[`${range}XStart`]) ||
  x > Number(config[`${range}XEnd`]) ||
  y < Number(config[`${range}YStart`]) ||
  y > Number(config[`${range}YEnd`]);

function isMeant(config: Config, way: Point) {
  const hasRange = Object.keys(config).some((key) => key.startsWith('activeOffset'));
  const least = Number(config.minDist ?? (hasRange ? Infinity : SLOP));
  return Math.hypot(way.x, way.y) >= least || isBeyond(config, 'activeOffset', way);
}

const hasFailed = (config: Config, way: Point) =>
  isBeyond(config, 'failOffset', way) || (!!config.activateAfterLongPress && Math.hypot(way.x, way.y) > SLOP);

/** What gestures make of one finger or two. Double taps aren't played, but waited for. */
export function touchGestures({ system, screen, later }: Handset, gestures: Gesture[], start: Point) {
  const begun = Date.now();
  let at = start;
  let speed = { x: 0, y: 0 };
  let fingers = 1;
  /** How far apart two fingers are, and were when a pinch began to follow them. */
  const spread = { now: 1, first: 1 };
  const touched = gestures.map((one) => ({ ...one, state: States.UNDETERMINED, from: start }));
  type Touched = (typeof touched)[number];
  const those = (kind: Gesture['kind'], state: number) =>
    touched.filter((one) => one.kind === kind && one.state === state);
  const isActive = () => touched.some(({ state }) => state === States.ACTIVE);

  function tell({ tag: handlerTag, detector, state, from }: Touched, oldState?: number) {
    const place = { x: at.x, y: at.y, absoluteX: at.x, absoluteY: at.y, focalX: at.x, focalY: at.y };
    const way = { translationX: at.x - from.x, translationY: at.y - from.y };
    const velocity = { velocityX: speed.x, velocityY: speed.y };
    const scale = spread.now / spread.first;
    const handlerData = { ...place, ...way, ...velocity, scale, numberOfPointers: fingers };
    const type = oldState === undefined ? 'topGestureHandlerEvent' : 'topGestureHandlerStateChange';
    screen.tell(detector, type, { handlerTag, state, oldState, handlerData });
  }
  function turn(gesture: Touched, state: number) {
    const oldState = gesture.state;
    gesture.state = state;
    // Nobody hears of one that has never begun.
    if (oldState !== States.UNDETERMINED || state === States.BEGAN) tell(gesture, oldState);
  }
  function cancel(gesture: Touched) {
    if ([States.UNDETERMINED, States.BEGAN, States.ACTIVE].includes(gesture.state))
      turn(gesture, States.CANCELLED);
  }
  function activate(gesture: Touched) {
    touched
      .filter((other) => other !== gesture && !gesture.beside.includes(other.tag))
      .forEach((other) => cancel(other));
    gesture.from = at;
    turn(gesture, States.ACTIVE);
  }

  /** A tap that could become a double one counts once that hasn't come. */
  function endTaps() {
    const taps = those('Tap', States.BEGAN);
    const isLate = (tap: Touched) => Date.now() - begun > (tap.config.maxDurationMs ?? TAP.maxDurationMs);
    taps.filter(isLate).forEach((tap) => turn(tap, States.FAILED));
    for (const tap of those('Tap', States.BEGAN)) {
      const delay = tap.config.maxDelayMs ?? TAP.maxDelayMs;
      if (tap.config.numberOfTaps > 1) {
        later(() => turn(tap, States.FAILED), delay);
        continue;
      }
      const doubled = taps.filter(({ tag, state }) => tap.after.includes(tag) && state === States.BEGAN);
      const succeed = () => {
        activate(tap);
        turn(tap, States.END);
      };
      const wait = Math.max(0, ...doubled.map(({ config }) => config.maxDelayMs ?? TAP.maxDelayMs));
      if (wait) later(succeed, wait);
      else succeed();
    }
  }

  touched.filter(({ kind }) => kind !== 'Pinch').forEach((gesture) => turn(gesture, States.BEGAN));
  return {
    isActive,
    /** The finger lies still until what can be dragged has noticed it. */
    rest() {
      const held = those('Pan', States.BEGAN).find(({ config }) => config.activateAfterLongPress);
      if (held) activate(held);
      return !!held;
    },
    /** After so many ms. */
    move(to: Point, time: number) {
      speed = { x: ((to.x - at.x) / time) * 1000, y: ((to.y - at.y) / time) * 1000 };
      at = to;
      const way = { x: to.x - start.x, y: to.y - start.y };
      those('Tap', States.BEGAN)
        .filter(({ config }) => Math.hypot(way.x, way.y) > Number(config.maxDist))
        .forEach((tap) => turn(tap, States.FAILED));
      for (const pan of those('Pan', States.BEGAN)) {
        if (pan.state !== States.BEGAN) continue;
        if (hasFailed(pan.config, way)) turn(pan, States.FAILED);
        else if (isMeant(pan.config, way)) activate(pan);
      }
    },
    /** Tells what follows the fingers where they are. */
    tellMove: () =>
      touched.filter(({ state }) => state === States.ACTIVE).forEach((gesture) => tell(gesture)),

    /** A second finger comes down, with the first one in the middle of both from now on. */
    land() {
      fingers = 2;
      const isTooMany = ({ config }: Touched) => Number(config.maxPointers) < fingers;
      those('Pan', States.BEGAN)
        .filter(isTooMany)
        .forEach((pan) => turn(pan, States.FAILED));
      // `PanGestureHandler.kt`. An iPhone's system decides this itself.
      if (system === 'android') those('Pan', States.ACTIVE).filter(isTooMany).forEach(cancel);
      those('Pinch', States.UNDETERMINED).forEach((pinch) => turn(pinch, States.BEGAN));
    },
    /** The fingers are so many times as far apart as they were when they came down. Their middle stays. */
    spread(to: number) {
      spread.now = to;
      if (isActive() || Math.abs(to - 1) * SPAN <= SLOP) return;
      spread.first = to;
      those('Pinch', States.BEGAN).forEach(activate);
    },

    cancel: () => touched.forEach(cancel),
    end() {
      touched.filter(({ state }) => state === States.ACTIVE).forEach((one) => turn(one, States.END));
      for (const kind of ['Pan', 'Pinch'] as const)
        those(kind, States.BEGAN).forEach((one) => turn(one, States.FAILED));
      endTaps();
    },
  };
}
