import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { fetchedAhead } from '../../core/native/fetchedAhead';
import { screen } from '../../core/native/metrics';
import { colors } from '../../core/theme/theme';

const skyline = fetchedAhead(require('../../assets/img/account/skyline.png'));

/** The background of the first screens. */
export const Welcome = ({ children }: { children: ReactNode }) => (
  <View style={styles.page}>
    <LinearGradient colors={['#DFE9FD', colors.surface]} style={styles.sky} />
    <Image source={skyline} style={styles.skyline} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 300 },
  skyline: { position: 'absolute', bottom: 0, width: screen.width, height: (screen.width * 200) / 375 },
});
