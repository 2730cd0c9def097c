/*
 * Opens a sheet of kinds when pressed and reports the chosen one through `onChange`. It doesn't
 * remember the choice: the label comes from `name`, so it changes only once the caller passes
 * another.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import type { EnumItem } from '../../domain/enumItems';
import { ActionSheet } from '../dialogs/ActionSheet';

type Props = {
  /** The chosen kind's name. */
  name?: string | null;
  kinds: readonly EnumItem<string>[];
  onChange: (kind: EnumItem<string>) => void;
};

/** Says under a tile what the picture shows, and lets the broker change it. */
export function KindButton({ name, kinds, onChange }: Props) {
  // Row 0 is the cancel entry in front of the kinds, so each kind sits one row below its index.
  // With two kinds, row 2 gives `kinds[1]`, and row 0 changes nothing.
  const choose = () =>
    ActionSheet.showActionSheetWithOptions(
      { title: '图片类型', options: ['取消', ...kinds.map((kind) => kind.name)], cancelButtonIndex: 0 },
      (row) => row > 0 && onChange(kinds[row - 1]),
    );

  // An undefined, null or empty `name` shows the prompt in the faint colour.
  return (
    <Pressable role="button" onPress={choose} style={styles.button}>
      <Text numberOfLines={1} style={[styles.name, !name && styles.open]}>
        {name || '请选择类型'}
      </Text>
      <IconFont name="jiantou" size={8} color={colors.faint} style={styles.arrow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.tiny,
    paddingHorizontal: space.tiny,
    borderRadius: radius.small,
    backgroundColor: colors.field,
  },
  name: { flexShrink: 1, fontSize: text.small, color: colors.text },
  open: { color: colors.faint },
  arrow: { transform: [{ rotate: '90deg' }] },
});
