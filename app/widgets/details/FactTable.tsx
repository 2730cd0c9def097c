import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { NARROWNESS } from '../../core/theme/ScreenRatio';
import { colors, radius, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';

export type Fact = {
  label: string;
  /** True and false show as "是" and "否". */
  text?: string | number | boolean | null;
  unit?: string;
  /** Shown if the text is missing, empty or 0. */
  empty?: string;
  /** False hides the fact. */
  shown?: boolean;
  /** Called when the fact is pressed. An unknown one can't be. */
  press?: (event: GestureResponderEvent) => void;
  /** Shown after the text: what a press does, such as "复制". */
  action?: string;
  icon?: IconName;
  /** Shown at the right edge of the line. */
  end?: ReactNode;
  /**
   * Cuts the text to one line; a press shows all of it in a toast. If it has more
   * characters than this, an eye marks it.
   */
  limit?: number;
  /** Shown instead of the text. */
  content?: ReactNode;
};

type Props = {
  /** One fact for each line. Several in an array share a line. */
  facts: readonly (Fact | readonly Fact[])[];
  /** The least width of the labels. */
  labelWidth?: number;
  /** Shown for unknown facts. */
  empty?: string;
};

export const FactTable = ({ facts, ...table }: Props) => (
  <View style={styles.table}>
    {facts.map((line, number) => {
      const cells = [line].flat().filter(({ shown = true }) => shown);
      if (cells.length < 2) return cells.map((fact) => <Cell key={number} {...table} {...fact} />);
      return (
        <View key={number} style={styles.line}>
          {cells.map((fact) => (
            <Cell key={fact.label} {...table} {...fact} isBesideOthers />
          ))}
        </View>
      );
    })}
  </View>
);

type CellProps = Fact & Pick<Props, 'labelWidth'> & { isBesideOthers?: boolean };

function Cell({ label, labelWidth, limit = Infinity, content, isBesideOthers, ...fact }: CellProps) {
  const frame = isBesideOthers ? styles.share : styles.cell;
  const words = wordsOf(fact);
  const isKnown = !!words || !!content;
  const isOneLine = limit < Infinity;
  const press = fact.press ?? (isOneLine ? () => globalToast.show(words, 3000) : undefined);
  const icon = fact.icon ?? (words.length > limit ? 'zhengyan' : undefined);
  const isLink = fact.press && !icon && !fact.action;

  const cell = (
    <>
      <Text style={[styles.label, !!labelWidth && { minWidth: labelWidth }]}>{label}</Text>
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
      {fact.end && <View style={styles.end}>{fact.end}</View>}
    </>
  );
  if (!press || !isKnown) return <View style={frame}>{cell}</View>;
  return (
    <Pressable role="button" onPress={press} style={({ pressed }) => [frame, pressed && styles.pressed]}>
      {cell}
    </Pressable>
  );
}

function wordsOf({ text: value, unit = '' }: Omit<Fact, 'label'>) {
  if (typeof value === 'boolean') return value ? '是' : '否';
  return value && !/^0([.]0+)?$/.test(String(value)) ? value + unit : '';
}

const type: TextStyle = { fontSize: text.normal * NARROWNESS, lineHeight: 20 };

const cell: ViewStyle = { flexDirection: 'row', alignItems: 'flex-start', gap: space.tiny };

const styles = StyleSheet.create({
  table: { gap: 10, paddingHorizontal: space.medium },
  line: { flexDirection: 'row', gap: space.small },
  cell,
  share: { ...cell, flex: 1 },
  pressed: { opacity: 0.7 },
  label: { ...type, minWidth: 66 * NARROWNESS, color: colors.faint },
  // In browsers a long link would otherwise widen the line.
  text: { ...type, flexShrink: 1, minWidth: 0, color: colors.text },
  link: { color: colors.active },
  icon: { lineHeight: 20 },
  end: { marginLeft: 'auto' },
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
