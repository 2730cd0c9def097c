import { eyesOn, wordsOf } from './eyes.ts';
import type { Handset } from './handset/Handset.ts';
import { canScroll, isInput, type Point, type View } from './handset/View.ts';
import { middleOf, type Sight } from './sights.ts';

/** Nobody means two things at the same place so soon, and the app takes it for a double tap. */
const DOUBLE_TAP = { time: 450, distance: 30 };

/** How far from the first touch a thumb meets the same thing again, in points. */
const BESIDE = 18;

/** How soon a finger that has only scrolled comes down again, in ms. */
const AT_ONCE = 200;

/** How wide an iPhone's own edge is, in points. */
const EDGE = 20;

/** How often a finger tells its place, in ms. */
const FRAME = 16;
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** Touches go where a finger would, and reach what lies on top there. */
export function fingersOn(handset: Handset) {
  const eyes = eyesOn(handset);
  const { screen, keyboard, windows } = handset;

  /** The last touch. */
  let last = { x: 0, y: 0, time: 0 };
  let isHurried = false;
  /** Returns when the next touch begins. */
  async function liftsFinger({ x, y }: Point) {
    const isSoon = isHurried;
    isHurried = false;
    // The phone says when he touched it, however busy the app is.
    if (isSoon) return last.time + AT_ONCE;
    const rest = last.time + DOUBLE_TAP.time - Date.now();
    if (rest > 0 && Math.hypot(x - last.x, y - last.y) < DOUBLE_TAP.distance) await pause(rest);
    return Date.now();
  }

  function tell({ view, box }: Sight, type: string, { x, y }: Point, isDown: boolean, time = Date.now()) {
    if (type === 'topTouchStart') last = { x, y, time };
    const touch = {
      identifier: 0,
      target: view.tag,
      pageX: x,
      pageY: y,
      locationX: x - box.left,
      locationY: y - box.top,
      timestamp: time,
    };
    const touches = isDown ? [touch] : [];
    screen.tell(view, type, { ...touch, touches, targetTouches: touches, changedTouches: [touch] });
  }

  /** What a finger meets in the middle of what can be seen of a view. Fails if something else lies above it. */
  function meets(sight: Sight, at: Point) {
    const [words] = wordsOf(sight.view);
    if (windows.isFrozen()) throw new Error('The app is frozen behind a window that nobody sees.');
    const met = eyes.touchedAt(at);
    if (!met || !eyes.isReachable(sight))
      throw new Error(`“${words}” is covered by ${met ? wordsOf(met.view)[0] || met.view.name : 'nothing'}.`);
    return met;
  }

  /** The page that an iPhone closes when nothing else follows a finger from its edge. */
  const closedFrom = ({ path }: Sight, { x }: Point) =>
    handset.system === 'ios' && x < EDGE
      ? path.find(({ name, props }) => name === 'RNSScreen' && props.gestureEnabled !== false)
      : undefined;

  const follow = ({ path }: Sight, at: Point) =>
    handset.gestures.begin(path, eyes.touchedAt(at, 'held')!.path, at);

  const sightAt = ({ x, y }: Point): Sight => ({
    ...eyes.touchedAt({ x, y })!,
    visible: { left: x - 1, top: y - 1, right: x + 1, bottom: y + 1 },
  });

  const fingers = {
    /** Touches the middle of what can be seen of a view. */
    async press(sight: Sight, time = 60) {
      const at = middleOf(sight.visible);
      const begin = await liftsFinger(at);
      const met = meets(sight, at);
      tell(met, 'topTouchStart', at, true, begin);
      const touch = follow(met, at);
      await pause(time);
      touch.end();
      tell(met, 'topTouchEnd', at, false);
      if (isInput(met.view)) keyboard.focus(met.view);
    },

    /**
     * Moves two fingers around its middle until they are so many times as far apart. The first one may come earlier, and
     * have slid to the right meanwhile.
     */
    async pinch(sight: Sight, by: number, slid = 0) {
      const at = middleOf(sight.visible);
      const begin = await liftsFinger(at);
      const met = meets(sight, at);
      tell(met, 'topTouchStart', at, true, begin);
      const touch = follow(met, at);
      for (let step = 1; slid && step <= 5; step++) {
        touch.move({ x: at.x + (slid * step) / 5, y: at.y }, FRAME);
        await pause(FRAME);
      }
      touch.land();
      for (let step = 1; step <= 10; step++) {
        touch.spread(1 + ((by - 1) * step) / 10);
        touch.tellMove();
        await pause(FRAME);
      }
      touch.end();
      tell(met, 'topTouchCancel', at, false);
    },

    /** Touches it twice, as a thumb does by mistake. */
    async pressTwice(sight: Sight) {
      const at = middleOf(sight.visible);
      await liftsFinger(at);
      // The phone says when he touched it, however busy the app is.
      const start = Date.now();
      for (const time of [start, start + 150]) {
        const met = meets(sight, at);
        tell(met, 'topTouchStart', at, true, time);
        tell(met, 'topTouchEnd', at, false, time);
      }
    },

    /** Moves a finger from there, perhaps after a rest. A gesture follows it, or a list. */
    async swipe(sight: Sight, right: number, down: number, isHeld = false) {
      const at = middleOf(sight.visible);
      const begin = await liftsFinger(at);
      // What takes no touches leaves them to what lies below.
      const met = sight.takesTouches ? meets(sight, at) : eyes.touchedAt(at)!;
      tell(met, 'topTouchStart', at, true, begin);
      const touch = follow(met, at);
      let taken: View | boolean = false;
      function give(next: View | boolean, to: Point) {
        // An iPhone's list leaves the touch to React Native.
        const isLeft = handset.system === 'ios' && typeof next === 'object';
        if (next && !taken && !isLeft) tell(met, 'topTouchCancel', to, false);
        taken = next;
      }
      if (isHeld) give(touch.rest(), at);
      for (let step = 1; step <= 20 && typeof taken === 'boolean'; step++) {
        const to = { x: at.x + (right * step) / 20, y: at.y + (down * step) / 20 };
        give(touch.move(to, FRAME), to);
        await pause(FRAME);
      }
      if (typeof taken === 'object') {
        await fingers.drag(taken, -down, -right);
        if (handset.system === 'ios') tell(met, 'topTouchEnd', at, false);
        return;
      }
      touch.end();
      const closed = !taken && right > EDGE && closedFrom(met, at);
      // Its box loses the focus as the swipe begins, and the app hears of that first.
      if (closed && closed.props.hideKeyboardOnSwipe) {
        keyboard.blur();
        await pause(FRAME);
      }
      // What asks before it closes slides back in.
      const isKept = closed && closed.props.preventNativeDismiss;
      if (closed)
        screen.tell(closed, isKept ? 'topNativeDismissCancelled' : 'topDismissed', { dismissCount: 1 });
      if (!taken) tell(met, closed ? 'topTouchCancel' : 'topTouchEnd', at, false);
    },

    /** Swipes to the right from the edge of the window beside a view. */
    swipeBack: ({ visible }: Sight) =>
      fingers.swipe(sightAt({ x: EDGE / 2, y: middleOf(visible).y }), 200, 0),

    /** Touches whatever lies there, right after another touch. */
    async pressAtOnce(at: Point) {
      isHurried = true;
      await fingers.press(sightAt(at));
    },

    /** Swipes again from the same place at once. */
    async swipeOn(right: number, down: number) {
      isHurried = true;
      await fingers.swipe(sightAt(last), right, down);
    },

    /** Stops a rolling list beside a view, and then touches that at once. */
    async stopAndPress(sight: Sight) {
      const { x, y } = middleOf(sight.visible);
      const at = { x, y: y + BESIDE };
      const time = await liftsFinger(at);
      const met = eyes.touchedAt(at)!;
      const list = met.path.findLast((view) => canScroll(view) && !screen.isAcross(view))!;
      screen.roll(list, true);
      await pause(FRAME);
      tell(met, 'topTouchStart', at, true, time);
      // An Android's list takes the touch before the finger has moved (`ReactScrollView.kt`).
      tell(met, handset.system === 'android' ? 'topTouchCancel' : 'topTouchEnd', at, false);
      screen.roll(list, false);
      await pause(2 * FRAME);
      await fingers.pressAtOnce({ x, y });
    },

    /** Moves a list, in many small steps. */
    async drag(list: View, down: number, right = 0) {
      const steps = Math.ceil(Math.max(Math.abs(down), Math.abs(right)) / 60);
      const pull = screen.pull(list);
      for (let step = 0; step < steps; step++) {
        pull.move(right / steps, down / steps);
        await pause(FRAME);
      }
      pull.end();
      // A list that is still moving takes the next touch.
      await pause(50);
    },

    /** The list in the middle of the window that moves this way. */
    listThere(isAcross: boolean) {
      const { width, height } = handset.size;
      const met = eyes.touchedAt({ x: width / 2, y: height / 2 });
      const list = met?.path.findLast((view) => canScroll(view) && screen.isAcross(view) === isAcross);
      if (!list) throw new Error('No list is there.');
      return list;
    },
  };
  return fingers;
}
