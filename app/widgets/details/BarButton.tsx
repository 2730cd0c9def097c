import { Pressable, StyleSheet, Text } from 'react-native';

import { colors } from '../../core/theme/theme';

type Props = { label: string; color: string; onPress: () => void };

/** One of the large buttons in the footer of a detail. Each takes an equal share of the row. */
export const BarButton = ({ label, color, onPress }: Props) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.button, { backgroundColor: color }, pressed && styles.pressed]}
  >
    <Text style={styles.text}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  button: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.8 },
  text: { fontSize: 15, fontWeight: '500', color: colors.surface },
});
