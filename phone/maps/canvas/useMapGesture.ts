import {
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { app } from '../../app';
import { zoomed } from '../geometry/camera';
import type { CameraControl } from './useCamera';

const SLOWEST_FLICK = 120;
/** In points. A finger that taps a mark trembles by less. */
const LEAST_DRAG = 8;
/** For so many milliseconds after a mark was pressed, further taps count as part of that press. */
const DOUBLE_TAP = 400;

/** One finger moves the map. Two fingers zoom, and so does a double tap. */
export function useMapGesture(camera: CameraControl, closesBySwipe: boolean) {
  const { read, place, rest, slide, flyTo, motion } = camera;
  const { eventTime } = app;
  /** The touch has stopped a flight or a slide. */
  const hasCaught = useSharedValue(false);
  /** When the map was last dragged. In a browser a drag ends with a click, which must not press a mark. */
  const movedAt = useSharedValue(0);
  const pressedAt = useSharedValue(0);
  /** To phones, two quick pinches are a double tap, too. */
  const isPinch = useSharedValue(false);
  const meansMark = () => {
    'worklet';
    return eventTime() - pressedAt.get() < DOUBLE_TAP;
  };

  const pan = usePanGesture({
    averageTouches: true,
    minDistance: LEAST_DRAG,
    // There an iPhone's swipe closes the page.
    hitSlop: closesBySwipe ? { left: -30 } : undefined,
    onBegin: () => {
      hasCaught.set(motion.get() !== 'none' && !meansMark());
      if (hasCaught.get()) place(read());
    },
    onUpdate: ({ changeX, changeY }) => {
      const { x, y, scale } = read();
      place({ x: x + changeX, y: y + changeY, scale });
    },
    onDeactivate: ({ velocityX, velocityY }) => {
      movedAt.set(eventTime());
      if (Math.hypot(velocityX, velocityY) > SLOWEST_FLICK) slide(velocityX, velocityY);
      else scheduleOnRN(rest);
    },
    onFinalize: ({ canceled }) => {
      if (canceled && hasCaught.get()) scheduleOnRN(rest);
    },
  });

  const pinch = usePinchGesture({
    onBegin: () => isPinch.set(true),
    onUpdate: ({ scaleChange, focalX, focalY }) => place(zoomed(read(), scaleChange, focalX, focalY)),
    onDeactivate: () => scheduleOnRN(rest),
  });

  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    maxDistance: 10,
    maxDelay: 250,
    onBegin: () => isPinch.set(false),
    onActivate: ({ x, y }) => {
      if (!meansMark() && !isPinch.get()) scheduleOnRN(flyTo, zoomed(read(), 2, x, y));
    },
  });

  return {
    gesture: useSimultaneousGestures(pan, pinch, doubleTap),
    /** Presses a mark, unless the touch was the end of a drag. */
    press(act: () => void) {
      if (eventTime() - movedAt.get() < 100) return;
      pressedAt.set(eventTime());
      act();
    },
  };
}
