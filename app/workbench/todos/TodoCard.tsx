/*
 * Lays out a to-do as a title, rows of facts and buttons, and runs the button that was tapped. A
 * tap is recorded, then confirmed if the act has a question, and only then carried out; the name
 * of a running act is the one piece of state, which shows the spinner and turns further taps away.
 * The number of acts decides the layout: a single button lies over the end of the last row,
 * several form a line below the facts.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors, radius, space, text } from '../../core/theme/theme';
import { toastFailure } from '../../core/toast';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { confirm } from '../../widgets/dialogs/confirm';
import { trackTodo } from './trackTodo';

export type TodoRow = {
  /** Without a label the value fills the line. */
  label?: string;
  value?: string | null;
};

type TodoAct = {
  text: string;
  /** The most likely choice, which stands out. */
  isMain?: boolean;
  /** Asked before `act` runs. */
  question?: Parameters<typeof confirm>[0];
  /**
   * A returned promise keeps the button loading until it settles. An act that returns nothing is
   * over at once.
   */
  act: () => Promise<unknown> | void;
};

type Props = {
  title: string;
  time?: string | null;
  rows: TodoRow[];
  /** A button at the end of the last row. */
  corner?: ReactNode;
  acts?: TodoAct[];
  /** Runs for a tap beside the buttons. */
  onPress?: () => void;
};

/** A to-do with its buttons. While one action runs, the others are disabled. */
export function TodoCard({ title, time, rows, corner, acts = [], onPress }: Props) {
  // Holds the text of the running act. The texts are also the React keys, so they must differ
  // within a card.
  const [running, setRunning] = useState<string>();

  async function run({ text: name, question, act }: TodoAct) {
    if (running) return;
    // Recorded before the question, so a tap counts even if the broker then says no.
    trackTodo(title, name);
    if (question && !(await confirm(question))) return;
    const work = act();
    if (!work) return;
    setRunning(name);
    // The failure ends here as a toast, so the next line runs either way and the buttons work
    // again.
    await work.catch(toastFailure);
    setRunning(undefined);
  }

  // A single button is beside the text instead of below it.
  const isLone = acts.length === 1;
  const buttons = acts.map((act) => (
    <ThemedButton
      key={act.text}
      type={act.isMain ? 'primary' : 'default'}
      width="auto"
      height={30}
      loading={running === act.text}
      style={isLone ? styles.lone : styles.act}
      onPress={() => run(act)}
    >
      {act.text}
    </ThemedButton>
  ));
  // A lone button takes the place of `corner`, which is therefore drawn only with no acts or with
  // at least two.
  const end = isLone ? buttons : corner;
  // Keeps the last row's text from running under what lies over it: the lone button is 72 wide, so
  // a padding of 80 leaves a gap of 8.
  const besideEnd = isLone ? styles.besideLone : !!corner && styles.besideCorner;

  return (
    <View style={styles.card}>
      <View>
        <Pressable
          role={onPress && 'button'}
          disabled={!onPress}
          onPress={onPress}
          style={({ pressed }) => [styles.facts, pressed && styles.pressed]}
        >
          <View style={styles.head}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            {!!time && <Text style={styles.time}>{time}</Text>}
          </View>
          {rows.map(({ label, value }, index) => (
            <View key={index} style={styles.row}>
              {!!label && <Text style={[styles.label, rows.length > 1 && styles.column]}>{label}</Text>}
              <Text style={[styles.value, index === rows.length - 1 && besideEnd]}>{value || '-'}</Text>
            </View>
          ))}
        </Pressable>
        {/* Lies over the texts, because a button can't contain another one. */}
        {!!end && <View style={styles.end}>{end}</View>}
      </View>
      {buttons.length > 1 && <View style={styles.acts}>{buttons}</View>}
    </View>
  );
}

/**
 * `act` grows from a basis of 0, so buttons in a line get equal widths whatever their texts.
 */
const styles = StyleSheet.create({
  card: { padding: space.medium, borderRadius: radius.medium, backgroundColor: colors.surface },
  facts: { gap: space.small },
  pressed: { opacity: 0.6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.small, marginBottom: 2 },
  title: { flexShrink: 1, fontSize: text.medium, fontWeight: 'bold', color: colors.text },
  time: { marginLeft: 'auto', fontSize: text.small, color: colors.faint },
  row: { flexDirection: 'row', gap: space.small },
  label: { fontSize: text.normal, lineHeight: 20, color: colors.faint },
  column: { minWidth: 60 },
  value: { flexShrink: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
  besideCorner: { paddingRight: 28 },
  besideLone: { paddingRight: 80 },
  end: { position: 'absolute', right: 0, bottom: 0 },
  acts: { flexDirection: 'row', gap: 10, marginTop: 12 },
  lone: { width: 72, height: 28 },
  act: { flexGrow: 1, flexBasis: 0, alignSelf: 'auto' },
});
