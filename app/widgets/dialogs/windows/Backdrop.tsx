import { Pressable, StyleSheet } from 'react-native';

type Props = { onPress?: () => void; isDark?: boolean };

/** Dims what lies below a dialog and keeps touches off it. The back key does for a screen reader what a tap does here. */
export const Backdrop = ({ onPress, isDark = true }: Props) => (
  <Pressable
    aria-hidden
    tabIndex={-1}
    testID="backdrop"
    // Whoever closes with an answer must not take the touch for one.
    onPress={onPress && (() => onPress())}
    style={[styles.layer, isDark && styles.dark]}
  />
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
