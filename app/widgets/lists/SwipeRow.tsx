import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { scrollsByTouch } from '../../core/native/touch/scrollsByTouch';
import { colors, text } from '../../core/theme/theme';

/** The width of the button under the row. */
const BUTTON = 90;
const SLIDE = { duration: 200 };
/** In seconds. When the finger lets go, the row counts as moved on by its speed for this long. */
const FLICK = 0.05;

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
  const offset = useSharedValue(0);
  const start = useSharedValue(0);
  const [isMoved, setIsMoved] = useState(false);

  function slideTo(place: number) {
    'worklet';
    offset.set(
      withTiming(place, SLIDE, (isThere) => {
        if (isThere && !place) scheduleOnRN(setIsMoved, false);
      }),
    );
  }
  const close = useEffectEvent(() => slideTo(0));
  useEffect(() => (isOpen ? () => close() : undefined), [isOpen]);

  const pan = usePanGesture({
    maxPointers: 1,
    // There an iPhone's swipe closes the page.
    hitSlop: { left: -30 },
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onActivate: () => {
      start.set(offset.get());
      scheduleOnRN(setIsMoved, true);
    },
    onUpdate: ({ translationX }) => {
      offset.set(Math.min(Math.max(start.get() + translationX, -BUTTON), 0));
    },
    onDeactivate: ({ velocityX }) => {
      const isOut = offset.get() + velocityX * FLICK < -BUTTON / 2;
      if (isOut) scheduleOnRN(onOpen);
      slideTo(isOut ? -BUTTON : 0);
    },
  });
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        // Shows the button when it gets the focus by keyboard.
        onFocus={() => slideTo(-BUTTON)}
        onPress={onAction}
        style={({ pressed }) => [styles.action, pressed && styles.pressed]}
      >
        <Text style={styles.label}>{action}</Text>
      </Pressable>
      <GestureDetector gesture={pan}>
        <Animated.View {...scrollsByTouch} style={[styles.content, sliding]}>
          {children}
          {isMoved && (
            // Closes an open row on a tap, in place of opening what it shows.
            <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={() => slideTo(0)} />
          )}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  content: { backgroundColor: colors.surface },
  action: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.danger,
  },
  pressed: { opacity: 0.8 },
  label: { fontSize: text.medium, color: colors.surface },
});
