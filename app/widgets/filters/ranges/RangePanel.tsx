import { ScrollView, StyleSheet, View } from 'react-native';

import { globalToast } from '../../../core/toast';
import { usePanelChoice, useFilterBar } from '../bar/filterBarContext';
import { FilterPanelFooter } from '../bar/FilterPanelFooter';
import { OptionRow } from '../choices/OptionRow';
import { kindOf, RangeFields, type RangeKind, typedRange } from './RangeFields';
import { type Bound, isChipChosen, type RangeChoice, rangeFault, rangeLabel } from './rangeRules';

type Props<Kind extends string> = {
  /** The first is the one that the panel starts with. */
  kinds: readonly RangeKind<Kind>[];
  /** The chips stand below each other, "不限" first, and a tap on one is the confirmation. */
  atOnce?: boolean;
  /** Cleans a typed text before it is kept. */
  read?: (text: string) => string;
  /** What is wrong with a typed range, if anything, where the rule isn't the usual one. */
  faultOf?: (range: readonly Bound[], kind: Kind) => string | undefined;
  /** What the tab says of a range. */
  labelOf?: (choice: RangeChoice<Kind>, word?: string) => string;
  value: RangeChoice<Kind>;
  onChange: (value: RangeChoice<Kind>, label: string) => void;
};

/** A range from a chip or from two boxes. */
export function RangePanel<Kind extends string>({ kinds, value, onChange, ...props }: Props<Kind>) {
  const {
    atOnce,
    read,
    faultOf = (range: readonly Bound[]) => rangeFault(range),
    labelOf = rangeLabel,
  } = props;
  const { close } = useFilterBar();
  const [draft, setDraft] = usePanelChoice(value);
  const { kind, word, chips } = kindOf(kinds, draft);

  async function report(choice: RangeChoice<Kind>, label = labelOf(choice, word)) {
    await close();
    onChange(choice, label);
  }

  function confirm() {
    const fault = faultOf(typedRange(draft), kind);
    if (fault) globalToast.show(fault);
    else void report({ ...draft, kind });
  }

  return (
    <View style={styles.panel}>
      <RangeFields kinds={kinds} read={read} value={draft} onChange={setDraft}>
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
      </RangeFields>
      <FilterPanelFooter onReset={() => report({})} onOk={confirm} />
    </View>
  );
}

// On a low screen the rows scroll, and the buttons stay in reach.
const styles = StyleSheet.create({ panel: { flexShrink: 1 } });
