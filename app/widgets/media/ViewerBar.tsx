import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useHardwareBack } from '../../core/navigation/hardwareBack';
import { colors, text } from '../../core/theme/theme';
import { BackButton } from '../page/BackButton';
import { LightStatusBar } from '../page/front/LightStatusBar';

const HEIGHT = 40;

/** Where the bar ends, in a window whose first `top` points are the phone's own. */
export const endOfBar = (top: number) => Math.max(top, 12) + HEIGHT;

/** Behind the bar, and behind what continues it, so that both can be read on a bright picture. */
export const barGround = 'rgba(0, 0, 0, 0.7)';

type Props = { title?: string; right?: ReactNode; onBack?: () => void };

/** The bar over a picture or video: the way back, what is shown, and what can be done with it. */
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
    <View style={[styles.bar, { paddingTop: endOfBar(top) - HEIGHT }]}>
      <LightStatusBar />
      <View style={styles.side}>
        <BackButton color={colors.surface} onBackPress={onBack} />
      </View>
      {!!title && (
        <View style={styles.middle}>
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </View>
      )}
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    backgroundColor: barGround,
    pointerEvents: 'box-none',
  },
  // Equal sides keep the title in the middle.
  side: {
    flex: 1,
    height: HEIGHT,
    alignItems: 'flex-start',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  right: { alignItems: 'flex-end' },
  middle: { maxWidth: '70%', justifyContent: 'center', pointerEvents: 'none' },
  title: { fontSize: text.large, fontWeight: '600', color: colors.surface },
});
