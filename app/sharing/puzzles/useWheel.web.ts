import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

import type { useWheel as onPhones } from './useWheel';

/** Two fingers on a trackpad turn it, too, but only a little. */
const PINCH = 5;

/** Hears how far a mouse's wheel is turned over a view, which then doesn't scroll the page. */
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
