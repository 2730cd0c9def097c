import { StyleSheet, View } from 'react-native';

import { globalToast } from '../../../core/toast';
import { EnterContext } from '../../../core/typing/EnterContext';
import { ChoiceRows } from '../../lists/ChoiceRows';
import { usePanelChoice, useFilterBar } from '../bar/filterBarContext';
import { FilterPanelFooter, FOOTER_HEIGHT } from '../bar/FilterPanelFooter';
import { OPTION_HEIGHT, OptionRow } from '../choices/OptionRow';
import { kindOf, RangeFields, type RangeKind, typedRange } from './RangeFields';
import { type Bound, isChipChosen, type RangeChoice, rangeFault, rangeLabel } from './rangeRules';

type Props<Kind extends string> = {
  /** The first is chosen at the start. */
  kinds: readonly RangeKind<Kind>[];
  /** Shows the chips as a list with "不限" first, and takes a tapped one without "确定". */
  atOnce?: boolean;
  /** Corrects a typed text. */
  read?: (text: string) => string;
  /** Returns what is wrong with a typed range, if the usual check won't do. */
  faultOf?: (range: readonly Bound[], kind: Kind) => string | undefined;
  /** Returns the text of the tab for a range. */
  labelOf?: (choice: RangeChoice<Kind>, word?: string) => string;
  value: RangeChoice<Kind>;
  onChange: (value: RangeChoice<Kind>, label: string) => void;
};

/** The panel for a range that is chosen by a chip or typed into two boxes. */
export function RangePanel<Kind extends string>({ kinds, value, onChange, ...props }: Props<Kind>) {
  const {
    atOnce,
    read,
    faultOf = (range: readonly Bound[]) => rangeFault(range),
    labelOf = rangeLabel,
  } = props;
  const { close, room } = useFilterBar();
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
      <EnterContext value={confirm}>
        <RangeFields kinds={kinds} read={read} value={draft} onChange={setDraft}>
          {atOnce && (
            <ChoiceRows room={room - AROUND_ROWS} rowHeight={OPTION_HEIGHT}>
              {[{ label: '不限', min: undefined, max: undefined }, ...chips].map(({ label, ...chip }) => (
                <OptionRow
                  key={label}
                  item={{ value: label, label }}
                  selectList={isChipChosen(draft, chip) ? [label] : []}
                  onPress={() => report({ kind, ...chip }, chip.min === undefined ? '' : label)}
                />
              ))}
            </ChoiceRows>
          )}
        </RangeFields>
      </EnterContext>
      <FilterPanelFooter onReset={() => report({})} onOk={confirm} />
    </View>
  );
}

/** The heights of the titles, the boxes and the buttons. */
const AROUND_ROWS = 53 + 45 + FOOTER_HEIGHT;

// On a low screen the rows scroll, so that the buttons can be reached.
const styles = StyleSheet.create({ panel: { flexShrink: 1 } });
