/*
 * Shows the name of a picture's kind, or a faint prompt without one, and opens a list of kinds
 * when pressed. The choice goes to `onChange` and isn't kept here, so the button shows it once the
 * parent passes the new `name`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space, text } from '../../../core/theme/theme';
import type { EnumItem } from '../../../domain/enumItems';
import type { Question } from '../../pickers/ChoiceSheet';
import { pickOption } from '../../pickers/pickOption';

/** A list of kinds, or the path to load it from. */
export type Kinds = Pick<Question, 'options' | 'url' | 'params'>;

/**
 * `selected` only goes to the list and `name` is only shown, so the parent has to change both
 * together.
 */
type Props = {
  selected?: string | null;
  name?: string | null;
  kinds: Kinds;
  disabled?: boolean;
  onChange: (kind: EnumItem) => void;
};

/** Shows a picture's kind under its tile, and lets the broker change it. */
export function KindButton({ selected, name, kinds, disabled, onChange }: Props) {
  async function choose() {
    const kind = await pickOption({ title: '图片类型', ...kinds, selected });
    // Without a choice nothing is reported, and the picture keeps the kind it had.
    if (kind) onChange(kind);
  }

  return (
    <Pressable
      role="button"
      disabled={disabled}
      hitSlop={{ top: space.tiny / 2, bottom: 10 }}
      onPress={choose}
      style={styles.button}
    >
      <Text numberOfLines={1} style={[styles.name, !name && styles.open]}>
        {name || '请选择类型'}
      </Text>
      {!disabled && <IconFont name="jiantou" size={8} color={colors.faint} style={styles.arrow} />}
    </Pressable>
  );
}

/**
 * A long name shrinks to one line, so that the arrow keeps its room beside it.
 */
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
