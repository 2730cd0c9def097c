/*
 * Draws one row of a picker: a tick, a name and, in brackets, the use of a floor. It holds no
 * state, so the parent says whether the row is chosen or grey and decides what a press does.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { actualUses } from '../../domain/houses/houses';
import { TickMark } from '../../widgets/buttons/TickMark';

type Props = {
  name: string;
  use?: string | null;
  isChosen: boolean;
  /** Can be unticked, but not ticked. */
  isGrey?: boolean;
  onPress: () => void;
};

/**
 * Looked up with any string that a floor carries. STOREHOUSE stands after the spread, so this
 * label wins over one in actualUses. A use without a label gives undefined, and the brackets are
 * left out.
 */
const uses: Record<string, string> = { ...actualUses, STOREHOUSE: '仓库' };

export function EntryRow({ name, use, isChosen, isGrey, onPress }: Props) {
  // A grey row shows no tick even when it is chosen. It still calls onPress, because only
  // aria-disabled is set.
  const isMarked = isChosen && !isGrey;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isMarked}
      aria-disabled={isGrey}
      accessibilityLabel={name}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <TickMark
        isChosen={isMarked}
        size={15}
        color={colors.accent}
        emptyColor={isGrey ? colors.line : colors.prompt}
      />
      <Text style={[styles.name, isGrey && styles.grey]}>
        {name}
        {!!use && !!uses[use] && <Text style={styles.use}>{` (${uses[use]})`}</Text>}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
  },
  pressed: { backgroundColor: colors.chosenRow },
  name: { flex: 1, fontSize: text.medium, lineHeight: 21, color: colors.text },
  grey: { color: colors.disabled },
  use: { fontSize: text.normal, color: colors.faint },
});
