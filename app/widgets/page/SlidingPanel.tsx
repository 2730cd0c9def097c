/*
 * Keeps a panel mounted for as long as it is open or still moving. `isOpen` says where it should
 * go, `isThere` whether it is drawn, and `progress` runs between 0 (outside) and 1 (in place).
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

import { screen } from '../../core/native/metrics';
import { isWeb } from '../../core/native/platform';
import { holdTaps } from '../../core/native/touch/doubleTaps';

type Props = {
  isOpen: boolean;
  from: 'right' | 'bottom' | 'top';
  /** In ms, each way. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Slides in over the page. When it closes, it slides out before it is removed. */
export function SlidingPanel({ isOpen, from, duration, style, children }: Props) {
  const [isThere, setIsThere] = useState(isOpen);
  // Set while rendering, so the panel is drawn in time for the effect to slide it in; the check on
  // `isThere` prevents an endless loop.
  if (isOpen && !isThere) setIsThere(true);
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    const sliding = { toValue: isOpen ? 1 : 0, duration, easing, useNativeDriver: !isWeb };
    const letGo = isOpen ? holdTaps() : undefined;
    // Also called when a newer slide interrupts this one: taps are released either way, but only a
    // finished slide may remove the panel.
    Animated.timing(progress, sliding).start(({ finished }) => {
      letGo?.();
      if (finished) setIsThere(isOpen);
    });
  }, [progress, isOpen, duration]);

  if (!isThere) return null;
  const outside = { right: screen.width, bottom: screen.height, top: -screen.height }[from];
  // From the right on a screen 375 wide, progress 0.6 leaves a shift of 150.
  const way = progress.interpolate({ inputRange: [0, 1], outputRange: [outside, 0] });
  const transform = from === 'right' ? [{ translateX: way }] : [{ translateY: way }];
  return <Animated.View style={[style, { transform }]}>{children}</Animated.View>;
}
