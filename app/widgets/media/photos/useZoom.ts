import { useContext, useEffect, useEffectEvent } from 'react';
import {
  useExclusiveGestures,
  useLongPressGesture,
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { isLatestStray } from '../../../core/native/touch/doubleTaps';
import { FrontContext } from '../../page/front/useIsFront';

const CLOSE_UP = 2.5;
const CLOSEST = 5;
/** What is zoomed by less than this looks whole, and becomes so. */
const HARDLY = 1.1;
/** How far a finger goes on at the edge until that turns the page, in points. */
const FAR = 60;

type Size = { width: number; height: number };
type Options = {
  /** `area` is what the content moves in, `content` its size when all of it fits there. */
  area: Size;
  content: Size;
  isZoomed: boolean;
  onZoom: (isZoomed: boolean) => void;
  /** He has pulled the zoomed content on from its edge. */
  onPullOver: (step: 1 | -1) => void;
  onPress?: () => void;
  onLongPress?: () => void;
};

/** Two fingers or a double tap zoom in, one finger moves the content. Its edges never come inside the area. */
export function useZoom({ area, content, isZoomed, onZoom, onPullOver, onPress, onLongPress }: Options) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const before = useSharedValue({ scale: 1, x: 0, y: 0, focusX: 0, focusY: 0 });
  const pinched = useSharedValue({ fingers: 0, scale: 1 });
  /** A quick pinch whose middle stays in place is a tap to phones, too. */
  const isPinch = useSharedValue(false);

  const within = (place: number, room: number, size: number, by: number) => {
    'worklet';
    const slack = Math.max(0, (size * by - room) / 2);
    return Math.min(Math.max(place, -slack), slack);
  };

  const showWhole = () => {
    'worklet';
    scale.set(withTiming(1));
    x.set(withTiming(0));
    y.set(withTiming(0));
  };
  const isFront = useContext(FrontContext);
  const leave = useEffectEvent(showWhole);
  useEffect(() => (isFront ? () => leave() : undefined), [isFront]);

  /** Where the content has to move so that the point under the fingers stays there. */
  const zoomTo = (next: number, focusX: number, focusY: number) => {
    'worklet';
    const old = before.get();
    const grown = next / old.scale;
    return {
      x: within(focusX - (old.focusX - old.x) * grown, area.width, content.width, next),
      y: within(focusY - (old.focusY - old.y) * grown, area.height, content.height, next),
    };
  };

  const remember = (focusX = 0, focusY = 0) => {
    'worklet';
    before.set({ scale: scale.get(), x: x.get(), y: y.get(), focusX, focusY });
  };

  const holdWith = (fingers: number, by: number, focusX: number, focusY: number) => {
    'worklet';
    pinched.set({ fingers, scale: by });
    remember(focusX, focusY);
  };

  const pinch = usePinchGesture({
    onBegin: () => isPinch.set(true),
    onActivate: ({ numberOfPointers, scale: by, focalX, focalY }) =>
      holdWith(numberOfPointers, by, focalX - area.width / 2, focalY - area.height / 2),
    onUpdate: (event) => {
      const focusX = event.focalX - area.width / 2;
      const focusY = event.focalY - area.height / 2;
      // A pinch goes on with one finger, and its middle leaps whenever one comes or goes.
      if (event.numberOfPointers !== pinched.get().fingers)
        holdWith(event.numberOfPointers, event.scale, focusX, focusY);
      if (event.numberOfPointers < 2) return;
      const by = event.scale / pinched.get().scale;
      const next = Math.min(Math.max(before.get().scale * by, 1), CLOSEST);
      const place = zoomTo(next, focusX, focusY);
      scale.set(next);
      x.set(place.x);
      y.set(place.y);
    },
    onDeactivate: () => {
      const isClose = scale.get() >= HARDLY;
      if (!isClose) showWhole();
      scheduleOnRN(onZoom, isClose);
    },
  });

  const pan = usePanGesture({
    enabled: isZoomed,
    maxPointers: 1,
    onActivate: () => remember(),
    onUpdate: ({ translationX, translationY }) => {
      x.set(within(before.get().x + translationX, area.width, content.width, scale.get()));
      y.set(within(before.get().y + translationY, area.height, content.height, scale.get()));
    },
    onDeactivate: ({ translationX, translationY, canceled }) => {
      const isAtEdge = x.get() === before.get().x;
      if (canceled || !isAtEdge || Math.abs(translationX) < Math.max(FAR, Math.abs(translationY))) return;
      scheduleOnRN(onPullOver, translationX < 0 ? 1 : -1);
    },
  });
  const beginTap = () => {
    'worklet';
    isPinch.set(false);
  };

  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    maxDistance: 10,
    maxDelay: 250,
    onBegin: beginTap,
    onActivate: (event) => {
      if (isPinch.get()) return;
      const next = scale.get() > 1 ? 1 : CLOSE_UP;
      const focusX = event.x - area.width / 2;
      const focusY = event.y - area.height / 2;
      remember(focusX, focusY);
      const place = zoomTo(next, focusX, focusY);
      scale.set(withTiming(next));
      x.set(withTiming(place.x));
      y.set(withTiming(place.y));
      scheduleOnRN(onZoom, next > 1);
    },
  });
  const press = () => isLatestStray() || onPress?.();
  const tap = useTapGesture({
    enabled: !!onPress,
    maxDistance: 10,
    onBegin: beginTap,
    onActivate: () => {
      if (!isPinch.get()) scheduleOnRN(press);
    },
  });

  const hold = useLongPressGesture({
    enabled: !!onLongPress,
    onActivate: () => onLongPress && scheduleOnRN(onLongPress),
  });

  const gesture = useSimultaneousGestures(pinch, pan, useExclusiveGestures(hold, doubleTap, tap));
  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
  }));
  return { gesture, style };
}
