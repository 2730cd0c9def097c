import { useContext, useEffect } from 'react';
import { ActivityIndicator, Animated, StyleSheet, Text } from 'react-native';

import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { colors, space, text as sizes } from '../../core/theme/theme';
import { drawAbove, WindowContext } from './openWindows';
import { useAppearing } from './useAppearing';

type Props = { visible: boolean; text?: string };

/** A spinner over the whole window. It takes all touches, and the back key does not close it. */
export function LoadingOverlay({ visible, text }: Props) {
  const window = useContext(WindowContext);
  useEffect(
    () => (visible ? drawAbove(<Spinner text={text} />, window).remove : undefined),
    [visible, text, window],
  );
  return null;
}

// Not a window of its own: a dialog that opens right after it could not open on an iPhone.
function Spinner({ text }: Pick<Props, 'text'>) {
  useHardwareBack(() => true);
  const opacity = useAppearing();
  return (
    <Animated.View role="progressbar" aria-label={text ?? '加载中'} style={[styles.layer, { opacity }]}>
      <ActivityIndicator size="large" color={colors.surface} />
      {!!text && <Text style={styles.text}>{text}</Text>}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    gap: space.medium,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  text: { fontSize: sizes.normal, color: colors.surface },
});
