import { useEffect } from 'react';
import { ActivityIndicator, Animated, StyleSheet, Text, View } from 'react-native';

import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { colors, radius, space, text as sizes } from '../../core/theme/theme';
import { drawAbove } from './windows/openWindows';
import { useAppearing } from './windows/useAppearing';

type Props = { visible: boolean; text?: string };

/** A spinner over the screen and its open dialog. It takes all touches, and the back key does not close it. */
export function LoadingOverlay({ visible, text }: Props) {
  useEffect(() => (visible ? drawAbove(<Spinner text={text} />).remove : undefined), [visible, text]);
  return null;
}

// Not a window of its own: a dialog that opens right after it could not open on an iPhone.
function Spinner({ text }: Pick<Props, 'text'>) {
  useHardwareBack(() => true);
  const opacity = useAppearing();
  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={text ?? '加载中'}
      style={[styles.layer, { opacity }]}
    >
      <View style={styles.plate}>
        <ActivityIndicator size="large" color={colors.surface} />
        {!!text && <Text style={styles.text}>{text}</Text>}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  plate: {
    gap: space.medium,
    padding: space.large,
    alignItems: 'center',
    borderRadius: radius.large,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  text: { fontSize: sizes.normal, color: colors.surface },
});
