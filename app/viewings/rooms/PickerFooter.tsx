/*
 * Draws a bar with two equal halves, one to cancel the choice, with the number of chosen rooms on
 * it, and one to go on. It keeps no state: the count and both handlers come from the caller.
 */
import { StyleSheet, Text, View } from 'react-native';

import { colors } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';

/**
 * Both buttons stay active at a count of 0, so the handlers have to deal with an empty choice.
 */
type Props = { count: number; onCancel: () => void; onOk: () => void };

export const PickerFooter = ({ count, onCancel, onOk }: Props) => (
  <View style={styles.footer}>
    <View style={styles.half}>
      <ThemedButton
        radius
        width="100%"
        height={44}
        style={styles.cancel}
        fontStyle={styles.label}
        onPress={onCancel}
      >
        取消选择
      </ThemedButton>
      <Text accessibilityLabel={`已选${count}套`} style={styles.count}>
        {count}
      </Text>
    </View>
    <View style={styles.half}>
      <ThemedButton type="highlight" radius width="100%" height={44} fontStyle={styles.label} onPress={onOk}>
        下一步
      </ThemedButton>
    </View>
  </View>
);

/**
 * The count is placed from the middle of its half, 33 to the right. Its minimum width and line
 * height of 18 with a radius of 9 make a circle, which widens for longer numbers.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    gap: 7.5,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: '#eee',
    backgroundColor: colors.surface,
  },
  half: { flex: 1 },
  cancel: { backgroundColor: '#BBBFC8' },
  label: { fontSize: 15, color: colors.surface },
  count: {
    position: 'absolute',
    top: 3,
    left: '50%',
    marginLeft: 33,
    minWidth: 18,
    overflow: 'hidden',
    borderRadius: 9,
    fontSize: 10,
    lineHeight: 18,
    textAlign: 'center',
    color: colors.surface,
    backgroundColor: colors.price,
  },
});
