/*
 * Draws a pressable row with a text and an arrow that asks for more or less to be shown. It keeps
 * no state: the parent passes `visible`, gets the opposite value on a press, and has to pass that
 * back before the row changes.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';

/**
 * `words` is indexed by the state: folded takes the first text, unfolded the second.
 */
type Props = {
  visible: boolean;
  onChangeAllow: (visible: boolean) => void;
  /** The texts for showing more and for showing less. */
  words?: readonly [more: string, less: string];
};

/** Folds and unfolds the part above it. */
export const FoldToggle = ({ visible, onChangeAllow, words = ['展开', '收起'] }: Props) => (
  <Pressable
    role="button"
    aria-expanded={visible}
    onPress={() => onChangeAllow(!visible)}
    style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
  >
    <Text style={styles.text}>{words[visible ? 1 : 0]}</Text>
    <IconFont name={visible ? 'jiantoushang' : 'jiantouzuo1'} size={10} color={colors.faint} />
  </Pressable>
);

const styles = StyleSheet.create({
  toggle: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.tiny,
    backgroundColor: colors.surface,
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: text.small, color: colors.faint },
});
