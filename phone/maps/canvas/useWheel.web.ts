import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

import { zoomed } from '../geometry/camera';
import type { CameraControl } from './useCamera';

/**
 * Milliseconds without a wheel event after which the movement counts as over.
 */
const PAUSE = 160;

/** Zooms around the pointer, with a mouse wheel or two fingers on a trackpad. */
export function useWheel({ read, place, rest }: CameraControl) {
  const view = useRef<React.ComponentRef<typeof View>>(null);
  // The exponent makes equal turns forth and back cancel out. A `deltaY` of 100 scales by
  // exp(-0.2), about 0.82. Browsers report a trackpad pinch as a wheel with `ctrlKey` and small
  // deltas, hence the larger factor.
  const turn = useEffectEvent(({ deltaY, clientX, clientY, ctrlKey }: WheelEvent, { left, top }: DOMRect) =>
    place(zoomed(read(), Math.exp(-deltaY * (ctrlKey ? 0.01 : 0.002)), clientX - left, clientY - top)),
  );
  // Called without an argument, so `rest` reads where the last `place` left the map.
  const stop = useEffectEvent(rest);

  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    let pause: ReturnType<typeof setTimeout>;
    const onWheel = (event: WheelEvent) => {
      // Otherwise the browser would zoom the page.
      event.preventDefault();
      turn(event, element.getBoundingClientRect());
      clearTimeout(pause);
      pause = setTimeout(() => stop(), PAUSE);
    };
    // `preventDefault` has no effect in a passive listener.
    element.addEventListener('wheel', onWheel, { passive: false });
    return () => {
      clearTimeout(pause);
      element.removeEventListener('wheel', onWheel);
    };
  }, []);
  return view;
}
