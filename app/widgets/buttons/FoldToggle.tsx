import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';

type Props = { visible: boolean; onChangeAllow: (visible: boolean) => void };

/** Folds the part above it away, and brings it back. */
export const FoldToggle = ({ visible, onChangeAllow }: Props) => (
  <Pressable
    role="button"
    aria-expanded={visible}
    onPress={() => onChangeAllow(!visible)}
    style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
  >
    <Text style={styles.text}>{visible ? '收起' : '展开'}</Text>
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
