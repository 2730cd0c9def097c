import type { ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors, radius, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';

export type Fact = {
  label: string;
  /** A flag reads "是" or "否". */
  text?: string | number | boolean | null;
  unit?: string;
  /** Shown for nothing, an empty text and 0. */
  empty?: string;
  /** False leaves the fact out. */
  shown?: boolean;
  /** Only a fact that is known can be pressed. */
  press?: (event: GestureResponderEvent) => void;
  /** After the text: what a press does, as in "复制". */
  action?: string;
  icon?: IconName;
  /** Keeps the text on one line; a press tells it in full. An eye says so if it has more characters than this. */
  limit?: number;
  /** In place of the text, where words will not do. */
  content?: ReactNode;
};

type Props = {
  /** Each on a line of its own. Those in brackets share one. */
  facts: readonly (Fact | readonly Fact[])[];
  /** Longer labels take what they need. */
  labelWidth?: number;
};

/** Labels, and what is known under them. */
export const FactTable = ({ facts, labelWidth = 66 }: Props) => (
  <View style={styles.table}>
    {facts.map((line, number) => {
      const cells = [line].flat().filter(({ shown = true }) => shown);
      return (
        cells.length > 0 && (
          <View key={number} style={styles.line}>
            {cells.map((fact) => (
              <Cell key={fact.label} {...fact} labelWidth={labelWidth} />
            ))}
          </View>
        )
      );
    })}
  </View>
);

function Cell({ label, labelWidth, limit = Infinity, content, ...fact }: Fact & { labelWidth: number }) {
  const words = wordsOf(fact);
  const isKnown = !!words || !!content;
  const isOneLine = limit < Infinity;
  const press = fact.press ?? (isOneLine ? () => globalToast.show(words, 3000) : undefined);
  const icon = fact.icon ?? (words.length > limit ? 'zhengyan' : undefined);
  const isLink = fact.press && !icon && !fact.action;

  const cell = (
    <>
      <Text style={[styles.label, { minWidth: labelWidth }]}>{label}</Text>
      {content ?? (
        <Text
          numberOfLines={isOneLine ? 1 : undefined}
          style={[styles.text, isKnown && isLink && styles.link]}
        >
          {words || (fact.empty ?? '--')}
        </Text>
      )}
      {isKnown && icon && <IconFont name={icon} size={15} color={colors.active} style={styles.icon} />}
      {isKnown && fact.action && <Text style={styles.action}>{fact.action}</Text>}
    </>
  );
  if (!press || !isKnown) return <View style={styles.cell}>{cell}</View>;
  return (
    <Pressable
      role="button"
      onPress={press}
      style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
    >
      {cell}
    </Pressable>
  );
}

function wordsOf({ text: value, unit = '' }: Omit<Fact, 'label'>) {
  if (typeof value === 'boolean') return value ? '是' : '否';
  return value ? value + unit : '';
}

const styles = StyleSheet.create({
  table: { gap: 10, paddingHorizontal: space.medium },
  line: { flexDirection: 'row', gap: space.small },
  cell: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: space.tiny },
  pressed: { opacity: 0.7 },
  label: { fontSize: text.normal, lineHeight: 20, color: colors.faint },
  text: { flexShrink: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
  link: { color: colors.active },
  icon: { lineHeight: 20 },
  action: {
    paddingHorizontal: 6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.accent,
    borderRadius: radius.small,
    fontSize: text.small,
    lineHeight: 18,
    color: colors.accent,
  },
});
