import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import Animated, {
  scrollTo,
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useFrameCallback,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { isWeb } from '../../../core/native/platform';
import { placeAt } from './placeAt';

/**
 * How near to the edge of the window the finger makes the list scroll, in points,
 * and how fast at most, in points per ms.
 */
const EDGE = 130;
const SPEED = 0.84;
/** How far the finger must have moved towards that edge, in points: one that only rests there sorts nothing. */
const WAY = 12;

export type DragSort = {
  /** The keys in the order that shows, also while a row is being dragged. */
  order: SharedValue<string[]>;
  /** The key of the dragged row, or empty. */
  held: SharedValue<string>;
  /** The key of the row that was dragged last. It stays above the others while it glides to its place. */
  latest: SharedValue<string>;
  /** The top of the dragged row, in points. */
  heldTop: SharedValue<number>;
  lift: (key: string, finger: number) => void;
  move: (key: string, way: number, finger: number) => void;
  drop: (key: string) => void;
};

type Options = {
  keys: string[];
  fixed: string[];
  rowHeight: number;
  onSorted: (keys: string[]) => void;
};

/** Moves the other rows out of the way of the dragged one, and scrolls when the finger comes near an edge. */
export function useDragSort({ keys, fixed, rowHeight, onSorted }: Options) {
  const { height } = useWindowDimensions();
  const [isDragging, setIsDragging] = useState(false);
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

  const given = useSharedValue(keys);
  const order = useSharedValue(keys);
  const held = useSharedValue('');
  const latest = useSharedValue('');
  const heldTop = useSharedValue(0);
  const start = useSharedValue({ top: 0, offset: 0 });
  const touch = useSharedValue({ way: 0, finger: 0 });
  /** Where the finger was highest and lowest since it has lifted the row. */
  const reach = useSharedValue({ top: 0, bottom: 0 });

  const joined = keys.join();
  useEffect(() => {
    const next = joined ? joined.split(',') : [];
    given.set(next);
    order.set(next);
  }, [given, order, joined]);

  /** Puts the dragged row where the finger is, and the others out of its way. */
  const follow = () => {
    'worklet';
    const end = (order.get().length - 1) * rowHeight;
    const top = start.get().top + touch.get().way + offset.get() - start.get().offset;
    heldTop.set(Math.min(Math.max(top, 0), end));
    const next = placeAt(order.get(), fixed, held.get(), Math.round(heldTop.get() / rowHeight));
    if (next.join() !== order.get().join()) order.set(next);
  };

  const release = () => {
    'worklet';
    held.set('');
    scheduleOnRN(setIsDragging, false);
  };

  const frames = useFrameCallback(({ timeSincePreviousFrame }) => {
    if (!held.get()) return;
    // A newly loaded list may lack the row.
    if (!order.get().includes(held.get())) return release();
    const { finger } = touch.get();
    const { top, bottom } = reach.get();
    const down = finger - top < WAY ? 0 : Math.max(finger - (height - EDGE), 0);
    const up = bottom - finger < WAY ? 0 : Math.max(EDGE - finger, 0);
    const step = ((down - up) / EDGE) * SPEED * (timeSincePreviousFrame ?? 0);
    if (step) scrollTo(scroller, 0, Math.max(offset.get() + step, 0), false);
    follow();
  }, false);

  useEffect(() => frames.setActive(isDragging), [frames, isDragging]);
  useEffect(() => (isWeb && isDragging ? holdPage() : undefined), [isDragging]);

  const sort: DragSort = {
    order,
    held,
    latest,
    heldTop,
    lift(key, finger) {
      'worklet';
      // Another finger holds a row already.
      if (held.get()) return;
      const top = order.get().indexOf(key) * rowHeight;
      start.set({ top, offset: offset.get() });
      touch.set({ way: 0, finger });
      reach.set({ top: finger, bottom: finger });
      heldTop.set(top);
      held.set(key);
      latest.set(key);
      scheduleOnRN(setIsDragging, true);
    },
    move(key, way, finger) {
      'worklet';
      if (held.get() !== key) return;
      touch.set({ way, finger });
      const { top, bottom } = reach.get();
      reach.set({ top: Math.min(top, finger), bottom: Math.max(bottom, finger) });
    },
    drop(key) {
      'worklet';
      if (held.get() !== key) return;
      follow();
      release();
      const next = order.get();
      if (next.join() !== given.get().join()) scheduleOnRN(onSorted, next);
    },
  };
  return { sort, scroller, onScroll, isDragging };
}

/** Keeps a browser from scrolling, which would take the row away from the finger. */
function holdPage() {
  const hold = (event: Event) => event.preventDefault();
  const moves = ['touchmove', 'mousemove'];
  for (const move of moves) document.addEventListener(move, hold, { passive: false });
  return () => moves.forEach((move) => document.removeEventListener(move, hold));
}
