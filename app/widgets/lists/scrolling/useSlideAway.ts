import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { isWeb } from '../../../core/native/platform';

const SLIDE = 500;
const REST = 400;

/** What lies over a list gives way while the list moves. `slide` goes from 0 (in place) to 1 (away). */
export function useSlideAway() {
  const [slide] = useState(() => new Animated.Value(0));
  const isAway = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const slideTo = (toValue: number) =>
    Animated.timing(slide, { toValue, duration: SLIDE, useNativeDriver: !isWeb }).start();

  function slideAway() {
    clearTimeout(timer.current);
    if (!isAway.current) slideTo(1);
    isAway.current = true;
    timer.current = setTimeout(() => {
      isAway.current = false;
      slideTo(0);
    }, REST);
  }

  return { slide, slideAway };
}
