/*
 * Draws a small dark badge with a spinner and the words "搜索中". It holds no state, so whoever
 * renders it decides when it shows.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../core/theme/theme';

/** Stands where a search will list what it finds. */
export const Searching = () => (
  <View role="status" style={styles.searching}>
    <ActivityIndicator size="small" color={colors.surface} />
    <Text style={styles.text}>搜索中</Text>
  </View>
);

/**
 * `alignSelf` keeps the badge as narrow as its content, where a column would otherwise stretch it.
 */
const styles = StyleSheet.create({
  searching: {
    alignSelf: 'center',
    flexDirection: 'row',
    gap: space.small,
    marginTop: 80,
    paddingVertical: 10,
    paddingHorizontal: space.medium,
    borderRadius: radius.medium,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  text: { fontSize: text.normal, color: colors.surface },
});
