/*
 * Shows the logo and name of the app in the middle of the screen. `NavigatorHost` draws it while
 * the app may not open yet or the first screen isn't known.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { colors, text } from '../core/theme/theme';

/** Shown until the first screen is ready. */
export function StartPicture() {
  return (
    <View style={styles.page} accessibilityLabel="正在启动">
      <Image source={require('../assets/img/start/start.png')} style={styles.mark} resizeMode="contain" />
      <Text style={styles.name}>Velmora经纪</Text>
    </View>
  );
}

/**
 * `absoluteFill` covers the whole parent, whatever its layout.
 */
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: colors.surface,
  },
  mark: { width: 120, height: 120 },
  name: { fontSize: text.title, fontWeight: 'bold', color: colors.text },
});
