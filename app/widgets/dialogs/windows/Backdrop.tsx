import type { Ref } from 'react';
import { type GestureResponderEvent, type HostInstance, Pressable, StyleSheet } from 'react-native';

import { isWeb } from '../../../core/native/platform';

type Props = {
  ref?: Ref<HostInstance>;
  onPress?: () => void;
  /** What Enter does in a new window, whose focus a browser gives to this. */
  onEnter?: () => void;
  isDark?: boolean;
};

/** Browsers press by Enter whatever has the focus. */
const isByKey = (event: GestureResponderEvent) => 'key' in event;

/**
 * Dims what lies below a dialog and keeps touches off it. Hidden from screen readers,
 * which close the dialog with the back key, or on an iPhone with two fingers.
 */
export const Backdrop = ({ ref, onPress, onEnter, isDark = true }: Props) => (
  <Pressable
    ref={ref}
    aria-hidden
    tabIndex={-1}
    testID="backdrop"
    // Called without the event: some dialogs take the first argument for their answer.
    // An Android clicks audibly wherever there is something to call.
    onPress={isWeb || onPress ? (event) => (isByKey(event) ? onEnter : onPress)?.() : undefined}
    style={[styles.layer, isDark && styles.dark]}
  />
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
