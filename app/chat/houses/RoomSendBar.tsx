/*
 * Draws the button below a list of houses that sends the picked ones.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';

type Props = { label: string; count: number; onOk: () => void };

/**
 * With a count of 2 the label '发 送' becomes '发 送(2)'. At 0 the number is left out and the button
 * is disabled and grey.
 */
export const RoomSendBar = ({ label, count, onOk }: Props) => (
  <View>
    <ThemedButton
      type="highlight"
      width="100%"
      disabled={!count}
      style={[styles.button, !count && styles.off]}
      fontStyle={styles.label}
      onPress={onOk}
    >
      {label + (count ? `(${count})` : '')}
    </ThemedButton>
  </View>
);

const styles = StyleSheet.create({
  button: { borderRadius: 0, backgroundColor: '#3D6FE0' },
  off: { backgroundColor: colors.disabled },
  label: { fontSize: 16 },
});
