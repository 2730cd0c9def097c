/*
 * Draws a hint with a button beside it and keeps no state of its own. Whoever shows it must reset
 * the filters and take it away in `onClear`, as `clearPreset` in `PickRoomList` does.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';

/** Tells the broker that the list is filtered by the customer's wishes, and lets him clear that. */
export const DemandPresetBanner = ({ onClear }: { onClear: () => void }) => (
  <View style={styles.banner}>
    <Text style={styles.hint}>已根据客户需求，为您智能推荐以下房源</Text>
    <ThemedButton type="text" style={styles.clear} fontStyle={styles.clearText} onPress={onClear}>
      清空筛选条件
    </ThemedButton>
  </View>
);

/**
 * The hint may shrink and wrap on a narrow screen, so the button keeps its place, and `minHeight`
 * lets the bar grow with it.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.small,
    paddingVertical: space.tiny,
    paddingHorizontal: space.medium,
    backgroundColor: '#EEF4FC',
  },
  hint: { flexShrink: 1, fontSize: text.normal, lineHeight: 20, color: colors.accent },
  clear: { backgroundColor: 'transparent' },
  clearText: { fontSize: 11, color: colors.faint },
});
