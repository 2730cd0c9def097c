import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { fetchedAhead } from '../../core/native/fetchedAhead';
import { colors } from '../../core/theme/theme';

const skyline = fetchedAhead(require('../../assets/img/account/skyline.png'));

/** The background of the first screens. */
export const Welcome = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <LinearGradient colors={['#DFE9FD', colors.surface]} style={styles.sky} />
    <View style={styles.land}>
      <View style={styles.air} />
      <Image source={skyline} style={styles.skyline} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 300 },
  // Below what he fills in, which reaches into its empty sky. A low page shows only the roofs.
  land: { position: 'absolute', top: 480, bottom: 0, left: 0, right: 0, overflow: 'hidden' },
  air: { flex: 1 },
  skyline: { width: '100%', height: 'auto', aspectRatio: 375 / 200 },
});
