import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';

import { isWeb } from '../../core/native/platform';

/** The width of a round button, in points. */
export const ROUND = 44;
const MARGIN = 15;
const WAY = ROUND + 2 * MARGIN;
/** In a lower window, such as on a phone that lies on its side, they would cover what stands at its top. */
const LOW = 568;

/**
 * For each of the buttons. While they come back, a phone still measures them where they were out of sight, and takes a
 * thumb that moves a little for one that has left the button.
 */
export const heldWhileSliding = { pressRetentionOffset: { left: WAY + 20 } };

type Props = {
  /** From 0 (in place) to 1 (out of sight), from `useSlideAway`. */
  slide: Animated.Value;
  /** Distance from the lower edge of the page. */
  bottom?: number;
  isHidden?: boolean;
  children: ReactNode;
};

/** Round buttons over a list. They slide out to the right when `slide` says so. */
export function SlidingButtons({ slide, bottom = 136, isHidden = false, children }: Props) {
  const { height } = useWindowDimensions();
  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [0, WAY] });
  return (
    <Animated.View
      aria-hidden={isHidden}
      style={[
        styles.buttons,
        { bottom: bottom * Math.min(1, height / LOW), transform: [{ translateX }] },
        isHidden && styles.hidden,
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  buttons: { position: 'absolute', right: MARGIN, gap: 16 },
  // On a phone, buttons that aren't laid out would stop halfway, and stay there until the next scroll.
  hidden: isWeb ? { display: 'none' } : { opacity: 0, pointerEvents: 'none' },
});
