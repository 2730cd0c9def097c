import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors, radius, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';

export type Fact = {
  label: string;
  /** A flag reads "是" or "否". Nothing, an empty text and 0 are `empty`. */
  text?: string | number | boolean | null;
  unit?: string;
  empty?: string;
  /** False leaves the fact out. */
  shown?: boolean;
  press?: () => void;
  /** After the text: what a press does ("复制", "查看"). */
  action?: string;
  /** After the text, by the name of its glyph. */
  icon?: IconName;
  /** Keeps the text on one line. If it is longer than so many characters, a press tells it in full. */
  limit?: number;
  /** In place of the text, where words will not do. */
  content?: ReactNode;
};

type Props = {
  /** Each on a line of its own; two in brackets share one. */
  facts: readonly (Fact | readonly Fact[])[];
  /** Longer labels take what they need. */
  labelWidth?: number;
};

/** Labels and what is known under them. */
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

function Cell({ label, labelWidth, limit, content, action, ...fact }: Fact & { labelWidth: number }) {
  const words = wordsOf(fact);
  const isCut = !!limit && words.length > limit;
  const press = fact.press ?? (isCut ? () => globalToast.show(words, 3000) : undefined);
  const icon = fact.icon ?? (isCut ? 'zhengyan' : undefined);
  return (
    <Pressable role={press && 'button'} disabled={!press} onPress={press} style={styles.cell}>
      <Text style={[styles.label, { minWidth: labelWidth }]}>{label}</Text>
      {content ?? (
        <Text numberOfLines={limit ? 1 : undefined} style={styles.text}>
          {words}
        </Text>
      )}
      {!!icon && <IconFont name={icon} size={15} color={colors.active} />}
      {!!action && <Text style={styles.action}>{action}</Text>}
    </Pressable>
  );
}

function wordsOf({ text: value, unit = '', empty = '--' }: Omit<Fact, 'label'>) {
  if (typeof value === 'boolean') return value ? '是' : '否';
  return value ? value + unit : empty;
}

const styles = StyleSheet.create({
  table: { gap: 10, paddingHorizontal: space.medium },
  line: { flexDirection: 'row', gap: space.small },
  cell: { flex: 1, flexDirection: 'row', alignItems: 'flex-start', gap: space.tiny },
  label: { fontSize: text.normal, lineHeight: 20, color: colors.faint },
  text: { flexShrink: 1, fontSize: text.normal, lineHeight: 20, color: colors.text },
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
