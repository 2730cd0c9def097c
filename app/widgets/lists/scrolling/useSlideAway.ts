import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { isWeb } from '../../../core/native/platform';

const SLIDE = 500;
const REST = 400;
/** How far the broker scrolls before he is on his way. */
const FAR = 100;

/** What lies over a list. `slide` goes from 0 (in place) to 1 (away). */
function useSlide() {
  const [slide] = useState(() => new Animated.Value(0));
  const isAway = useRef(false);

  function slideTo(toBeAway: boolean) {
    if (isAway.current === toBeAway) return;
    isAway.current = toBeAway;
    Animated.timing(slide, { toValue: toBeAway ? 1 : 0, duration: SLIDE, useNativeDriver: !isWeb }).start();
  }
  return { slide, isAway, slideTo };
}

/** Gives way while the list moves. */
export function useSlideAway() {
  const { slide, slideTo } = useSlide();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function slideAway() {
    clearTimeout(timer.current);
    slideTo(true);
    timer.current = setTimeout(() => slideTo(false), REST);
  }
  return { slide, slideAway };
}

/** Gives way to whoever reads on, and is back as soon as he turns round. */
export function useSlideAwayDownwards() {
  const { slide, isAway, slideTo } = useSlide();
  const turnedAt = useRef(0);

  function follow(offset: number) {
    const way = (offset - turnedAt.current) * (isAway.current ? -1 : 1);
    if (way > FAR) slideTo(!isAway.current);
    if (way > FAR || way < 0) turnedAt.current = offset;
  }
  return { slide, follow };
}
