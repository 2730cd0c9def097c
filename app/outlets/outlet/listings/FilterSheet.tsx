/*
 * Draws the common frame of a filter sheet: a head with two text buttons around a title, and the
 * caller's content below. It keeps no state of its own; visibility and the meaning of each button
 * come from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { BottomSheet } from '../../../widgets/dialogs/BottomSheet';

type Props = {
  visible: boolean;
  title: string;
  /** The text of the left button. */
  left: string;
  /**
   * Kept apart from onClose, so the left button can do something other than dismiss the sheet.
   */
  onLeft: () => void;
  /**
   * Runs alone when 确定 is pressed. The sheet does not call onClose as well, so the caller has to
   * hide it.
   */
  onOk: () => void;
  /** A tap beside the sheet, or the back key. */
  onClose: () => void;
  children: ReactNode;
};

export const FilterSheet = ({ visible, title, left, onLeft, onOk, onClose, children }: Props) => (
  <BottomSheet visible={visible} onClose={onClose}>
    <View style={styles.head}>
      <ThemedButton type="text" fontStyle={styles.left} onPress={onLeft}>
        {left}
      </ThemedButton>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <ThemedButton type="text" onPress={onOk}>
        确定
      </ThemedButton>
    </View>
    <View style={styles.body}>{children}</View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  head: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  left: { color: colors.muted },
  title: { fontSize: text.medium, fontWeight: 'bold', color: colors.text },
  body: { minHeight: 190 },
});
