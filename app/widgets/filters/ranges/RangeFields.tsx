import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, space, text } from '../../../core/theme/theme';
import type { Interval } from '../../../domain/filters/intervals';
import { ChoiceButtons } from '../choices/ChoiceButtons';
import { RangeInput } from './RangeInput';
import { isChipChosen, type RangeChoice, tapChip } from './rangeRules';

/** A quantity whose range can be chosen, such as the unit price. */
export type RangeKind<Kind extends string = string> = Readonly<{
  kind: Kind;
  title: string;
  /** Shown beside the title. */
  unit: string;
  /** The unit after the numbers on the tab. */
  word?: string;
  /** The placeholders of the boxes, if not "最低" and "最高". */
  placeholders?: readonly [low: string, high: string];
  chips: readonly Interval[];
}>;

type Props<Kind extends string> = {
  /** The first is chosen at the start. */
  kinds: readonly RangeKind<Kind>[];
  value: RangeChoice<Kind>;
  onChange: (value: RangeChoice<Kind>) => void;
  /** Corrects a typed text. */
  read?: (text: string) => string;
  /** Shown above the boxes, instead of the chips below them. */
  children?: ReactNode;
};

export const kindOf = <Kind extends string>(kinds: readonly RangeKind<Kind>[], { kind }: RangeChoice<Kind>) =>
  kinds.find((one) => one.kind === kind) ?? kinds[0];

export const typedRange = ({ typed, min, max }: RangeChoice) => (typed ? [min, max] : []);

/** A range that is chosen by a chip or typed into two boxes. For another `kind` it starts empty. */
export function RangeFields<Kind extends string>({ kinds, value, onChange, read, children }: Props<Kind>) {
  const { kind, chips, placeholders = ['最低', '最高'] } = kindOf(kinds, value);
  return (
    <>
      <View style={styles.titles}>
        {kinds.map((one) => {
          const color = kinds.length === 1 ? colors.text : one.kind === kind ? colors.active : colors.faint;
          return (
            <Pressable
              key={one.kind}
              role="tab"
              aria-selected={one.kind === kind}
              disabled={one.kind === kind}
              style={styles.kind}
              onPress={() => onChange({ kind: one.kind })}
            >
              <Text style={[styles.title, { color }]}>{one.title}</Text>
              <Text style={{ color, fontSize: text.small }}>({one.unit})</Text>
            </Pressable>
          );
        })}
      </View>
      {children}
      <ScrollView
        bounces={false}
        style={[styles.window, !!children && styles.whole]}
        contentContainerStyle={styles.body}
      >
        <RangeInput
          placeholders={placeholders}
          read={read}
          value={typedRange(value)}
          onChange={([min, max]) => onChange({ kind, typed: true, min, max })}
        />
        {!children && chips.length > 0 && (
          <ChoiceButtons
            perRow={3}
            options={chips}
            isChosen={(chip) => isChipChosen(value, chip)}
            onPress={(chip) => onChange(tapChip({ ...value, kind }, chip))}
          />
        )}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  titles: {
    paddingHorizontal: space.medium - space.large / 2,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  kind: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: space.tiny,
    paddingVertical: space.medium,
    paddingHorizontal: space.large / 2,
  },
  title: { fontSize: 16, fontWeight: 'bold' },
  // Above a keyboard the chips scroll, so that the buttons below stay in reach.
  window: { flexGrow: 0 },
  whole: { flexShrink: 0 },
  body: { gap: space.medium, paddingHorizontal: space.medium, paddingTop: space.medium },
});
