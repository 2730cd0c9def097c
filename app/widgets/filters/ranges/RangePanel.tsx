import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import type { Interval } from '../../../domain/filters/intervals';
import { useDraft, useFilterBar } from '../bar/filterBarContext';
import { FilterPanelFooter } from '../bar/FilterPanelFooter';
import { ChoiceButtons } from '../choices/ChoiceButtons';
import { OptionRow } from '../choices/OptionRow';
import { RangeInput } from './RangeInput';
import { type Bound, isChipChosen, type RangeChoice, rangeFault, rangeLabel, tapChip } from './rangeRules';

/** One thing to set a range of, such as the unit price. */
export type RangeKind<Kind extends string = string> = Readonly<{
  kind: Kind;
  title: string;
  /** Stands beside the title. */
  unit: string;
  /** Follows the numbers on the tab. */
  word?: string;
  chips: readonly Interval[];
}>;

type Props<Kind extends string> = {
  /** The first is the one that the panel starts with. */
  kinds: readonly RangeKind<Kind>[];
  /** The chips stand below each other, "不限" first, and a tap on one is the confirmation. */
  atOnce?: boolean;
  /** What is wrong with a typed range, if anything, where the rule isn't the usual one. */
  faultOf?: (range: readonly Bound[]) => string | undefined;
  value: RangeChoice<Kind>;
  onChange: (value: RangeChoice<Kind>, label: string) => void;
};

/** A range from a chip or from two boxes. */
export function RangePanel<Kind extends string>({ kinds, value, onChange, ...props }: Props<Kind>) {
  const { atOnce, faultOf = rangeFault } = props;
  const { close } = useFilterBar();
  const [draft, setDraft] = useDraft(value);
  const { kind, word, chips } = kinds.find((one) => one.kind === draft.kind) ?? kinds[0];
  const typed = draft.typed ? [draft.min, draft.max] : [];

  async function report(choice: RangeChoice<Kind>, label = rangeLabel(choice, word)) {
    await close();
    onChange(choice, label);
  }

  function confirm() {
    const fault = faultOf(typed);
    if (fault) globalToast.show(fault);
    else void report({ ...draft, kind });
  }

  return (
    <View>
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
              onPress={() => setDraft({ kind: one.kind })}
            >
              <Text style={[styles.title, { color }]}>{one.title}</Text>
              <Text style={{ color, fontSize: text.small }}>({one.unit})</Text>
            </Pressable>
          );
        })}
      </View>
      {atOnce && (
        <ScrollView>
          {[{ label: '不限', min: undefined, max: undefined }, ...chips].map(({ label, ...chip }) => (
            <OptionRow
              key={label}
              item={{ value: label, label }}
              selectList={isChipChosen(draft, chip) ? [label] : []}
              onPress={() => report({ kind, ...chip }, chip.min === undefined ? '' : label)}
            />
          ))}
        </ScrollView>
      )}
      <View style={styles.body}>
        <RangeInput
          placeholders={['最低', '最高']}
          value={typed}
          onChange={([min, max]) => setDraft({ kind, typed: true, min, max })}
        />
        {!atOnce && (
          <ChoiceButtons
            perRow={3}
            options={chips}
            isChosen={(chip) => isChipChosen(draft, chip)}
            onPress={(chip) => setDraft(tapChip({ ...draft, kind }, chip))}
          />
        )}
      </View>
      <FilterPanelFooter onReset={() => report({})} onOk={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  titles: {
    flexDirection: 'row',
    gap: space.large,
    padding: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  kind: { flexDirection: 'row', alignItems: 'baseline', gap: space.tiny },
  title: { fontSize: 16, fontWeight: 'bold' },
  body: { gap: space.medium, paddingHorizontal: space.medium, paddingTop: space.medium },
});
