import { useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { type Camera, isSamePlace, type Size } from '../geometry/camera';
import type { CameraControl } from './useCamera';

/** How much land to draw beyond each edge of the screen, in parts of the screen's size. */
const AROUND = 0.4;

/** Draws the land anew when the map comes to rest, or when the screen leaves what was drawn. */
export function useDrawnLand({ x, y, scale, motion, size, aim, read }: CameraControl) {
  const [drawn, setDrawn] = useState<Camera>(aim);
  const redraw = () => {
    const now = read();
    setDrawn((old) => (isSamePlace(old, now) ? old : now));
  };

  useAnimatedReaction(
    () => {
      // A flight passes too much land to draw it on the way, so only its end is drawn.
      if (motion.get() === 'none' || motion.get() === 'flight') return motion.get();
      const shrunk = drawn.scale / scale.get();
      const left = drawn.x - x.get() * shrunk;
      const top = drawn.y - y.get() * shrunk;
      const isInside =
        left > -AROUND * size.width &&
        top > -AROUND * size.height &&
        left + size.width * shrunk < (1 + AROUND) * size.width &&
        top + size.height * shrunk < (1 + AROUND) * size.height;
      return isInside ? 'inside' : 'outside';
    },
    (now, before) => {
      if (now !== before && (now === 'none' || now === 'outside')) scheduleOnRN(redraw);
    },
  );

  return layerFor(drawn, size);
}

/** Grows the camera's view by the land around it. */
const layerFor = ({ x, y, scale }: Camera, { width, height }: Size) => ({
  camera: { scale, x: x + AROUND * width, y: y + AROUND * height },
  size: { width: width * (1 + 2 * AROUND), height: height * (1 + 2 * AROUND) },
});
