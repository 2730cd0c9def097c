import { useEffect, useState } from 'react';
import Animated, {
  scrollTo,
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useFrameCallback,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { screen } from '../../../core/native/metrics';
import { isWeb } from '../../../core/native/platform';
import { placeAt } from './placeAt';

/**
 * How near to the edge of the window the finger makes the list scroll, in points,
 * and how fast at most, in points per frame.
 */
const EDGE = 130;
const SPEED = 14;

export type DragSort = {
  /** The keys in the order that shows, also while a row is being dragged. */
  order: SharedValue<string[]>;
  /** The key of the dragged row, or empty. */
  held: SharedValue<string>;
  /** The top of the dragged row, in points. */
  heldTop: SharedValue<number>;
  lift: (key: string, finger: number) => void;
  move: (way: number, finger: number) => void;
  drop: () => void;
};

type Options = {
  keys: string[];
  fixed: string[];
  rowHeight: number;
  onSorted: (keys: string[]) => void;
};

/** Moves the other rows out of the way of the dragged one, and scrolls when the finger comes near an edge. */
export function useDragSort({ keys, fixed, rowHeight, onSorted }: Options) {
  const [isDragging, setIsDragging] = useState(false);
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));

  const order = useSharedValue(keys);
  const held = useSharedValue('');
  const heldTop = useSharedValue(0);
  const start = useSharedValue({ top: 0, offset: 0 });
  const touch = useSharedValue({ way: 0, finger: 0 });

  const joined = keys.join();
  useEffect(() => order.set(joined ? joined.split(',') : []), [order, joined]);

  const frames = useFrameCallback(() => {
    if (!held.get()) return;
    const { way, finger } = touch.get();
    const end = (order.get().length - 1) * rowHeight;
    const push = Math.max(finger - (screen.height - EDGE), 0) - Math.max(EDGE - finger, 0);
    if (push) scrollTo(scroller, 0, Math.max(offset.get() + (push / EDGE) * SPEED, 0), false);

    const top = start.get().top + way + offset.get() - start.get().offset;
    heldTop.set(Math.min(Math.max(top, 0), end));
    const place = Math.round(heldTop.get() / rowHeight);
    const next = placeAt(order.get(), fixed, held.get(), place);
    if (next.join() !== order.get().join()) order.set(next);
  }, false);

  function changeDragging(isOn: boolean) {
    setIsDragging(isOn);
    frames.setActive(isOn);
  }
  useEffect(() => (isWeb && isDragging ? holdPage() : undefined), [isDragging]);

  function finish(next: string[]) {
    changeDragging(false);
    if (next.join() !== joined) onSorted(next);
  }

  const sort: DragSort = {
    order,
    held,
    heldTop,
    lift(key, finger) {
      'worklet';
      const top = order.get().indexOf(key) * rowHeight;
      start.set({ top, offset: offset.get() });
      touch.set({ way: 0, finger });
      heldTop.set(top);
      held.set(key);
      scheduleOnRN(changeDragging, true);
    },
    move(way, finger) {
      'worklet';
      touch.set({ way, finger });
    },
    drop() {
      'worklet';
      const next = order.get();
      const top = next.indexOf(held.get()) * rowHeight;
      heldTop.set(
        withTiming(top, { duration: 150 }, () => {
          held.set('');
          scheduleOnRN(finish, next);
        }),
      );
    },
  };
  return { sort, scroller, onScroll, isDragging };
}

/** Keeps a browser from scrolling, which would take the row away from the finger. */
function holdPage() {
  const hold = (event: Event) => event.preventDefault();
  document.addEventListener('touchmove', hold, { passive: false });
  return () => document.removeEventListener('touchmove', hold);
}
