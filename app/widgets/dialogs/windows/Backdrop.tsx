import { Pressable, StyleSheet } from 'react-native';

type Props = { onPress?: () => void; isDark?: boolean };

/**
 * Dims what lies below a dialog and keeps touches off it. Hidden from screen readers,
 * which close the dialog with the back key, or on an iPhone with two fingers.
 */
export const Backdrop = ({ onPress, isDark = true }: Props) => (
  <Pressable
    aria-hidden
    tabIndex={-1}
    testID="backdrop"
    // Called without the touch event: some dialogs take the first argument for their answer.
    onPress={onPress && (() => onPress())}
    style={[styles.layer, isDark && styles.dark]}
  />
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
