import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

import type { useWheel as onPhones } from './useWheel';

/** Browsers report a pinch on a trackpad as a wheel with the control key, in small steps. */
const PINCH = 5;

/** Calls `onWheel` with the distance of a mouse wheel over the view, and keeps the page from scrolling. */
export const useWheel: typeof onPhones = (onWheel) => {
  const view = useRef<React.ComponentRef<typeof View>>(null);
  const turn = useEffectEvent((event: WheelEvent) => {
    event.preventDefault();
    onWheel(event.deltaY * (event.ctrlKey ? PINCH : 1));
  });
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const listener = (event: WheelEvent) => turn(event);
    element.addEventListener('wheel', listener, { passive: false });
    return () => element.removeEventListener('wheel', listener);
  }, []);
  return view;
};
