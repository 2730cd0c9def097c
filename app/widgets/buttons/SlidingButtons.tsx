import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { RoundButton } from './RoundButton';

type Props = {
  /** From 0 (in place) to 1 (out of sight), from `useSlideAway`. */
  slide: Animated.Value;
  /** Distance from the lower edge of the page. */
  bottom?: number;
  children: ReactNode;
};

/** Round buttons over a list. They slide out to the right when `slide` says so. */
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
