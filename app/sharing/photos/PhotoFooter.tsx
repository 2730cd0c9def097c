/*
 * Draws the bar below a choice of photos, with the limit on the left and the button to confirm on
 * the right. It only reads the choice. Look and `disabled` of the button depend on the same test,
 * so `onConfirm` can count on at least one chosen photo.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { type ChosenPhotos, LIMIT } from './useChosenPhotos';

export const PhotoFooter = ({ choice, onConfirm }: { choice: ChosenPhotos; onConfirm: () => void }) => (
  <View style={styles.footer}>
    <Text style={styles.limit}>{LIMIT}</Text>
    <ThemedButton
      type={choice.chosen.length ? 'highlight' : 'disabled'}
      radius
      width={120}
      disabled={!choice.chosen.length}
      onPress={onConfirm}
    >
      确定
    </ThemedButton>
  </View>
);

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: space.small,
    paddingHorizontal: space.medium,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.surface,
  },
  limit: { fontSize: text.normal, color: colors.muted },
});
