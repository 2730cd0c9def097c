import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { RoundButton } from './RoundButton';

type Props = {
  /** From 0 (in place) to 1 (out of sight), as `useSlideAway` moves it. */
  slide: Animated.Value;
  /** From the end of the page */
  bottom?: number;
  children: ReactNode;
};

/** Round buttons over a list, which give way to it at the right. */
export function SlidingButtons({ slide, bottom = 136, children }: Props) {
  const translateX = slide.interpolate({
    inputRange: [0, 1],
    outputRange: [0, RoundButton.size + 2 * MARGIN],
  });
  return (
    <Animated.View style={[styles.buttons, { bottom, transform: [{ translateX }] }]}>
      {children}
    </Animated.View>
  );
}

const MARGIN = 15;

const styles = StyleSheet.create({
  buttons: { position: 'absolute', right: MARGIN, gap: 16 },
});
