import {
  usePanGesture,
  usePinchGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { zoomed } from '../geometry/camera';
import type { CameraControl } from './useCamera';

const SLOWEST_FLICK = 120;

/** One finger moves the map, two bring it closer, and so do two taps. */
export function useMapGesture({ read, place, rest, slide, flyTo, motion }: CameraControl) {
  /** The finger has stopped a flight. */
  const hasCaught = useSharedValue(false);
  /** In a browser a mouse that is let go has also clicked, even when it has moved the map. */
  const movedAt = useSharedValue(0);

  const pan = usePanGesture({
    averageTouches: true,
    minDistance: 4,
    onBegin: () => {
      hasCaught.set(motion.get() !== 'none');
      if (hasCaught.get()) place(read());
    },
    onUpdate: ({ changeX, changeY }) => {
      const { x, y, scale } = read();
      place({ x: x + changeX, y: y + changeY, scale });
    },
    onDeactivate: ({ velocityX, velocityY }) => {
      movedAt.set(now());
      if (Math.hypot(velocityX, velocityY) > SLOWEST_FLICK) slide(velocityX, velocityY);
      else scheduleOnRN(rest);
    },
    onFinalize: ({ canceled }) => {
      if (canceled && hasCaught.get()) scheduleOnRN(rest);
    },
  });

  const pinch = usePinchGesture({
    onUpdate: ({ scaleChange, focalX, focalY }) => place(zoomed(read(), scaleChange, focalX, focalY)),
    onDeactivate: () => scheduleOnRN(rest),
  });

  const doubleTap = useTapGesture({
    numberOfTaps: 2,
    maxDistance: 10,
    maxDelay: 250,
    onActivate: ({ x, y }) => scheduleOnRN(flyTo, zoomed(read(), 2, x, y)),
  });

  return {
    gesture: useSimultaneousGestures(pan, pinch, doubleTap),
    /** For marks on the map that can be pressed. */
    hasJustMoved: () => now() - movedAt.get() < 100,
  };
}

function now() {
  'worklet';
  return Date.now();
}
