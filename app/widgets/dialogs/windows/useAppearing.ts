import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { isWeb } from '../../../core/native/platform';

/** Runs from 0 to 1 when the component appears. */
export function useAppearing() {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(progress, { toValue: 1, duration: 220, easing, useNativeDriver: !isWeb }).start();
  }, [progress]);
  return progress;
}
