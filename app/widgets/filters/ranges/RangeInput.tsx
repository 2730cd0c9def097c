import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Explained } from '../../../core/http/failures';
import { colors } from '../../../core/theme/theme';
import { TextEntry } from '../../../core/typing/TextEntry';
import { HenText } from './HenText';
import { type Bound, isWrongBound, isWrongOrder, rangeFault } from './rangeRules';

export type Validated = {
  /** Throws an `Explained` with the first fault. */
  validate(): void;
};

type Props = {
  value?: readonly Bound[];
  onChange: (value: [low?: string, high?: string]) => void;
  placeholders?: readonly [low: string, high: string];
  rangeSeparator?: string;
  /** Corrects a typed text. */
  read?: (text: string) => string;
  unit?: string;
  /** False if the two numbers are no range, so that the first may be greater. */
  compare?: boolean;
  /** Only takes whole numbers. */
  integer?: boolean;
  /** Draws a frame around each box instead of a line below it. */
  border?: boolean;
  /** Shown after the boxes, whatever the name says. */
  renderBefore?: () => ReactNode;
  ref?: Ref<Validated>;
};

/** Two boxes for the ends of a range. A wrong one turns red; `rangeFault` returns what is wrong. */
export function RangeInput({
  value = [],
  onChange,
  rangeSeparator = '至',
  unit,
  border,
  read,
  renderBefore,
  ...props
}: Props) {
  const { placeholders = ['请输入', '请输入'], compare = true, integer = false, ref } = props;
  const checks = { compare, integer };
  const [low, high] = value.map((bound) => bound?.toString());

  useImperativeHandle(ref, () => ({
    validate() {
      const fault = rangeFault(value, checks);
      if (fault) throw new Explained(fault);
    },
  }));

  const box = (
    text: string | undefined,
    placeholder: string,
    isWrong: boolean,
    onType: (text: string) => void,
  ) => {
    const color = isWrong ? colors.danger : border ? colors.faint : colors.line;
    return (
      <View style={[styles.box, border && styles.framed, { borderColor: color }]}>
        <TextEntry
          value={text ?? ''}
          clean={read}
          onChangeText={onType}
          placeholder={placeholder}
          placeholderTextColor={colors.faint}
          inputMode={integer ? 'numeric' : 'decimal'}
          maxLength={8}
          style={[styles.input, !!unit && styles.besideUnit]}
        />
        {unit && <Text style={styles.unit}>{unit}</Text>}
      </View>
    );
  };

  return (
    <View style={styles.row}>
      {box(low, placeholders[0], isWrongBound(low, checks), (text) => onChange([text, high]))}
      <HenText>{rangeSeparator}</HenText>
      {box(high, placeholders[1], isWrongBound(high, checks) || isWrongOrder(value, checks), (text) =>
        onChange([low ?? '', text]),
      )}
      {renderBefore?.()}
    </View>
  );
}

export const RANGE_HEIGHT = 30;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: { flex: 1, height: RANGE_HEIGHT, borderBottomWidth: StyleSheet.hairlineWidth },
  framed: { borderWidth: StyleSheet.hairlineWidth, borderRadius: 4 },
  input: { flex: 1, minWidth: 0, padding: 0, fontSize: 13, textAlign: 'center', color: colors.text },
  besideUnit: { paddingRight: 20 },
  unit: { position: 'absolute', right: 4, lineHeight: RANGE_HEIGHT, fontSize: 13, color: '#A5AAB4' },
});
