import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { isWeb } from '../../core/native/platform';
import { scrollsByTouchWithin } from '../../core/native/touch/scrollsByTouch';
import { colors, text } from '../../core/theme/theme';

type Props = {
  /** What the button under the row says and does. */
  action: string;
  onAction: () => void;
  /** Only one row of a list should be open. */
  isOpen: boolean;
  onOpen: () => void;
  children: ReactNode;
};

/** A row that uncovers a button when it is swiped to the left, by finger or by mouse. */
export function SwipeRow({ action, onAction, isOpen, onOpen, children }: Props) {
  const row = useRef<SwipeableMethods>(null);
  const content = useRef<React.ComponentRef<typeof View>>(null);
  const [isMoved, setIsMoved] = useState(false);
  useEffect(() => (isOpen ? () => row.current?.close() : undefined), [isOpen]);
  useEffect(() => (isWeb && isMoved ? dropClicks(content.current) : undefined), [isMoved]);

  return (
    <Swipeable
      ref={row}
      overshootRight={false}
      {...scrollsByTouchWithin}
      renderRightActions={() => (
        <Pressable
          role="button"
          // Shows the button when it gets the focus by keyboard.
          onFocus={() => row.current?.openRight()}
          onPress={onAction}
          style={({ pressed }) => [styles.action, pressed && styles.pressed]}
        >
          <Text style={styles.label}>{action}</Text>
        </Pressable>
      )}
      onSwipeableOpenStartDrag={() => setIsMoved(true)}
      onSwipeableWillOpen={onOpen}
      onSwipeableClose={() => setIsMoved(false)}
    >
      <View ref={content} style={styles.row}>
        {children}
      </View>
    </Swipeable>
  );
}

/** Letting go of a swiped row with a mouse also clicks it. Drops those clicks. */
function dropClicks(content: unknown) {
  const listeners = new AbortController();
  const drop = (event: Event) => event.stopPropagation();
  (content as HTMLElement).addEventListener('click', drop, { capture: true, signal: listeners.signal });
  // The click comes right after the row has been let go.
  return () => void setTimeout(() => listeners.abort());
}

const styles = StyleSheet.create({
  row: { backgroundColor: colors.surface },
  action: { width: 90, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.danger },
  pressed: { opacity: 0.8 },
  label: { fontSize: text.medium, color: colors.surface },
});
