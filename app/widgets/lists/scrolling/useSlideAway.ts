import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { isWeb } from '../../../core/native/platform';

const SLIDE = 500;
const REST = 400;
/** In points: who has scrolled this far in one direction means to go there. */
const FAR = 100;

/** For something that lies over a list. `slide` goes from 0 (in place) to 1 (away). */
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

/** Slides it away while the list moves. */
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

/** Slides it away while the broker scrolls down, and back as soon as he scrolls up. */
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
