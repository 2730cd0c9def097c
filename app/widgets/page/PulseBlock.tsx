/*
 * Draws a block in the line colour whose opacity falls from 1 to 0.4 in 800 ms, again and again,
 * until it unmounts.
 */
import { useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { isWeb } from '../../core/native/platform';
import { colors } from '../../core/theme/theme';

/** Keeps the place of something that is still loading. */
export function PulseBlock({ style }: { style?: StyleProp<ViewStyle> }) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    // The loop starts each round from 1 again, so the block jumps back instead of fading in.
    const fading = Animated.timing(opacity, { toValue: 0.4, duration: 800, useNativeDriver: !isWeb });
    const pulse = Animated.loop(fading);
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  // `opacity` comes last, so a passed `style` can't override the pulse.
  return <Animated.View aria-hidden style={[styles.block, style, { opacity }]} />;
}

const styles = StyleSheet.create({ block: { backgroundColor: colors.line } });
