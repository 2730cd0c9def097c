import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { isWeb } from '../../../core/native/platform';
import { holdTaps } from '../../../core/native/touch/doubleTaps';

/** Runs from 0 to 1 when the component appears. If that moves what can be tapped, it `holdsTaps` until it is there. */
export function useAppearing({ holdsTaps = false } = {}) {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    const appearing = { toValue: 1, duration: 220, easing, useNativeDriver: !isWeb };
    Animated.timing(progress, appearing).start(holdsTaps ? holdTaps() : undefined);
  }, [progress, holdsTaps]);
  return progress;
}
