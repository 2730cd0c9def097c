import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';

import { isWeb } from '../../core/native/platform';
import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { colors } from '../../core/theme/theme';

type Props = { onClose: () => void; children: ReactNode };

/** A panel that slides down over the page. A tap beside it closes it. */
export function DropPanel({ onClose, children }: Props) {
  const [slide] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const easing = Easing.out(Easing.ease);
    Animated.timing(slide, { toValue: 1, duration: 150, easing, useNativeDriver: !isWeb }).start();
  }, [slide]);
  useHardwareBack(() => {
    onClose();
    return true;
  });

  const translateY = slide.interpolate({ inputRange: [0, 1], outputRange: ['-100%', '0%'] });
  return (
    <View style={styles.area}>
      <Pressable role="button" accessibilityLabel="收起筛选" onPress={onClose} style={styles.shade} />
      <Animated.View style={[styles.panel, { transform: [{ translateY }] }]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  panel: { maxHeight: '80%', backgroundColor: colors.surface },
});
