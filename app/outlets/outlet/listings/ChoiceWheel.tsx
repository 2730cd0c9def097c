import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { isAt } from '../../../core/native/measures';
import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, text } from '../../../core/theme/theme';

type Choice<Value> = Readonly<{ value: Value; label: string }>;
type Props<Value> = { choices: readonly Choice<Value>[]; value: Value; onChange: (value: Value) => void };

const ROW = 50;

/** The row in the middle. The next row takes over a little after half the way. */
export const rowAt = (offset: number) => Math.max(Math.ceil((offset - 30) / ROW), 0);

/** A wheel whose middle row is chosen. A tap on another row turns it there. */
export function ChoiceWheel<Value extends string>({ choices, value, onChange }: Props<Value>) {
  const wheel = useRef<React.ComponentRef<typeof ScrollView>>(null);
  const start = useRef(choices.findIndex((choice) => choice.value === value) * ROW);
  useEffect(() => wheel.current?.scrollTo({ y: Math.max(start.current, 0), animated: false }), []);

  // On the way to a tapped row the wheel passes rows that nobody has chosen.
  const goal = useRef<number>(undefined);
  function turned(offset: number) {
    if (goal.current !== undefined && !isAt(offset, goal.current)) return;
    goal.current = undefined;
    const inFrame = choices[Math.min(rowAt(offset), choices.length - 1)];
    if (inFrame.value !== value) onChange(inFrame.value);
  }

  return (
    <View style={styles.wheel}>
      <ScrollView
        ref={wheel}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => turned(nativeEvent.contentOffset.y)}
        onScrollBeginDrag={() => (goal.current = undefined)}
      >
        {choices.map((choice, index) => (
          <Pressable
            key={choice.value}
            role="radio"
            aria-checked={choice.value === value}
            accessibilityLabel={choice.label}
            style={styles.row}
            onPress={() => {
              goal.current = index * ROW;
              wheel.current?.scrollTo({ y: goal.current });
              onChange(choice.value);
            }}
          >
            <Text style={[styles.label, choice.value === value && styles.chosen]}>{choice.label}</Text>
          </Pressable>
        ))}
      </ScrollView>
      <View style={styles.frame} />
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { height: 5 * ROW },
  // Lets the first and the last row reach the middle.
  rows: { paddingVertical: 2 * ROW },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: text.medium, color: colors.muted },
  chosen: { fontWeight: '500', color: colors.active },
  frame: {
    position: 'absolute',
    top: 2 * ROW,
    left: 0,
    right: 0,
    height: ROW,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    pointerEvents: 'none',
  },
});
