/*
 * Draws a slim row saying that the last filters are still in use, with a button to clear them.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';

/**
 * Keeps no state or timer: the parent decides when it is mounted, and `onClear` has to clear the
 * filters and hide the row.
 */
export const LastFiltersHint = ({ onClear }: { onClear: () => void }) => (
  <View style={styles.row}>
    <Text style={styles.text}>已使用上次筛选条件</Text>
    <ThemedButton type="text" fontStyle={styles.link} onPress={onClear}>
      清除
    </ThemedButton>
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
    backgroundColor: colors.page,
  },
  text: { fontSize: text.small, color: colors.text },
  link: { fontSize: text.small },
});
