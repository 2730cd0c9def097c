import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { colors, text } from '../../core/theme/theme';
import { BackButton } from '../page/BackButton';
import { LightStatusBar } from '../page/front/LightStatusBar';

/** Below the phone's own bar. */
export const BAR_HEIGHT = 40;

type Props = { title?: string; right?: ReactNode; onBack?: () => void };

/** The bar over a picture or video on black: the way back, what is shown, and what can be done with it. */
export function ViewerBar({ title, right, onBack }: Props) {
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  // A viewer may be a screen of its own. Escape closes it all the same.
  useHardwareBack(() => {
    if (onBack) onBack();
    else navigation.goBack();
    return true;
  });

  return (
    <View style={[styles.bar, { top: Math.max(top, 12) }]}>
      <LightStatusBar />
      <View style={styles.side}>
        <BackButton color={colors.surface} onBackPress={onBack} />
      </View>
      {!!title && (
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      )}
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  // Equal sides keep the title in the middle.
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  title: { maxWidth: '70%', fontSize: text.large, fontWeight: '600', color: colors.surface },
});
