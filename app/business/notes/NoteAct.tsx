/*
 * Draws an icon with a label as one button and swaps the icon for a spinner while `useSlowPress`
 * reports a slow request. The caller's `onPress` must return the promise of its work, since that
 * is what gets timed.
 */
import { ActivityIndicator, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors, text } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { useSlowPress } from '../../widgets/buttons/useSlowPress';

type Props = { label: string; icon: IconName; onPress: () => Promise<unknown> };

/** A small button on a note. Its icon turns if the request takes long. */
export function NoteAct({ label, icon, onPress }: Props) {
  const { isSlow, press } = useSlowPress(onPress);
  return (
    <ThemedButton type="view" accessibilityLabel={label} style={styles.act} onPress={() => void press()}>
      {isSlow ? (
        <ActivityIndicator accessibilityLabel="加载中" size={SIZE} color={colors.faint} />
      ) : (
        <IconFont name={icon} size={SIZE} color={colors.faint} />
      )}
      <Text style={styles.label}>{label}</Text>
    </ThemedButton>
  );
}

/**
 * Shared by the icon and the spinner, so that the label doesn't move when one replaces the other.
 * It is read only on rendering, so it may stand below the component.
 */
const SIZE = 16;

const styles = StyleSheet.create({
  act: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  label: { fontSize: text.normal, color: colors.faint },
});
