import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors } from '../../core/theme/theme';

const SIZE = 44;

type Props = { icon: IconName; label: string; onPress: () => void };

const Button = ({ icon, label, onPress }: Props) => (
  <Pressable role="button" accessibilityLabel={label} onPress={onPress}>
    <LinearGradient
      colors={['#35B8F6', '#376DEA']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.button}
    >
      <IconFont name={icon} size={16} color={colors.surface} />
      <Text style={styles.label}>{label}</Text>
    </LinearGradient>
  </Pressable>
);

/** A round button that floats over a list. */
export const RoundButton = Object.assign(Button, { size: SIZE });

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    boxShadow: '0 1px 4px rgba(80, 129, 239, 0.35)',
  },
  label: { fontSize: 11, lineHeight: 13, fontWeight: 'bold', color: colors.surface },
});
