/*
 * Lets the broker choose a kind of shared office with its unit and range, and reports the choice
 * only when it is confirmed or reset. All inputs change a draft. `confirm` checks the range and
 * hands the draft to `report`, which closes the panel and then calls `onChange`. Choosing another
 * kind or unit starts the draft afresh, so that no field of the earlier choice is sent along.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../../core/theme/ScrollView';
import { colors, space, text } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import { digitsOf } from '../../../core/tool/texts';
import { EnterContext } from '../../../core/typing/EnterContext';
import { TextEntry } from '../../../core/typing/TextEntry';
import { options } from '../../../domain/enumItems';
import { shareRoomTypes } from '../../../domain/houses/houseRecords';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { usePanelChoice, useFilterBar } from '../../../widgets/filters/bar/filterBarContext';
import { FilterPanelFooter } from '../../../widgets/filters/bar/FilterPanelFooter';
import { RangeInput } from '../../../widgets/filters/ranges/RangeInput';
import { type Bound, rangeFault } from '../../../widgets/filters/ranges/rangeRules';
import { RadioOption } from '../../../widgets/forms/inputs/RadioOption';
import type { ShareTypes } from './houseFilter';

/**
 * The units for a "CUSTOMIZABLE" space. The values are those of `amountType` in `ShareTypes`; the
 * empty one means any size and hides the range.
 */
const spaces = [
  { value: '', label: '不限' },
  { value: '2', label: '工位' },
  { value: '3', label: '面积' },
] as const;

type Props = {
  value: ShareTypes;
  /**
   * `read` cleans a typed number, `faultOf` returns what is wrong
   * with a range. Only needed if the usual rules don't fit.
   */
  read?: (text: string) => string;
  faultOf?: (range: readonly Bound[]) => string | undefined;
  /**
   * The label is the name of the chosen kind, such as "可定制", or empty if no kind is chosen.
   */
  onChange: (value: ShareTypes, label: string) => void;
};

/** The filter for the kind and size of shared offices. */
export function ShareTypePanel({ value, read, faultOf = rangeFault, onChange }: Props) {
  const { close } = useFilterBar();
  // Edits stay in the draft. The caller's `value` changes only through `onChange`.
  const [draft, setDraft] = usePanelChoice(value);
  // The default for `amountType` marks "不限" as soon as a "CUSTOMIZABLE" space is chosen, before
  // any unit was tapped.
  const { type, amountType = '', minAmount, maxAmount, patternOffice = '' } = draft;
  const isCustom = type === 'CUSTOMIZABLE';
  // A range needs a unit. Open seats and private offices have a fixed one, so the kind is enough;
  // a "CUSTOMIZABLE" space has a range only after "工位" or "面积" was chosen. The same value decides
  // whether the inputs are shown and whether they are checked.
  const hasRange = type && !(isCustom && !amountType);

  // Waits until the panel has closed before the caller hears of the choice. `{ type:
  // 'CUSTOMIZABLE' }` is reported with "可定制", and the `{}` of a reset with an empty label.
  async function report(types: ShareTypes) {
    await close();
    onChange(types, types.type ? shareRoomTypes[types.type] : '');
  }

  // Runs for the button and, through `EnterContext`, for the text fields. A fault in the range
  // shows a toast and leaves the panel open with the draft as typed. Without a range there is
  // nothing to check, and the draft is reported directly.
  function confirm() {
    const fault = hasRange && faultOf([minAmount, maxAmount]);
    if (fault) globalToast.show(fault);
    else void report(draft);
  }

  return (
    <View style={styles.panel}>
      <ScrollView bounces={false} style={styles.window} contentContainerStyle={styles.body}>
        <View style={styles.row}>
          <Text style={styles.title}>类型</Text>
          {options(shareRoomTypes).map((option) => (
            <ThemedButton
              key={option.value}
              type={option.value === type ? 'primary' : 'default'}
              aria-selected={option.value === type}
              width={80}
              height={35}
              style={styles.type}
              fontStyle={styles.option}
              onPress={() => setDraft(option.value === type ? {} : { type: option.value })}
            >
              {option.label}
            </ThemedButton>
          ))}
        </View>
        {type && (
          <View style={styles.row}>
            <Text style={styles.title}>空间</Text>
            <EnterContext value={confirm}>
              <View style={styles.space}>
                {isCustom && (
                  <View role="radiogroup" style={styles.ways}>
                    {spaces.map((option) => (
                      <RadioOption
                        key={option.value}
                        label={option.label}
                        isChosen={option.value === amountType}
                        style={styles.line}
                        textStyle={{ color: option.value === amountType ? colors.active : colors.muted }}
                        // The numbers were for the other unit, so they are cleared.
                        onPress={() => {
                          // A tap on the unit that is already chosen must do nothing: the new
                          // draft holds only kind and unit, so a typed minimum of 5 would be lost.
                          // This differs from the kinds above, where a second tap clears the
                          // choice.
                          if (option.value !== amountType) setDraft({ type, amountType: option.value });
                        }}
                      />
                    ))}
                  </View>
                )}
                {hasRange && (
                  <View style={styles.line}>
                    <Text style={styles.name}>{amountType === '3' ? '面积：' : '工位：'}</Text>
                    <View style={styles.range}>
                      <RangeInput
                        placeholders={['最低', '最高']}
                        read={read}
                        value={[minAmount, maxAmount]}
                        onChange={([min, max]) => setDraft({ ...draft, minAmount: min, maxAmount: max })}
                      />
                    </View>
                  </View>
                )}
                {type === 'PRIVATE_OFFICE' && (
                  <View style={styles.line}>
                    <Text style={styles.name}>办公室：</Text>
                    <TextEntry
                      aria-label="办公室数量"
                      value={patternOffice}
                      clean={digitsOf}
                      onChangeText={(count) => setDraft({ ...draft, patternOffice: count })}
                      inputMode="numeric"
                      maxLength={8}
                      style={styles.count}
                    />
                  </View>
                )}
              </View>
            </EnterContext>
          </View>
        )}
      </ScrollView>
      <FilterPanelFooter onReset={() => report({})} onOk={confirm} />
    </View>
  );
}

/**
 * The height of one line of the form. The longest form has three: the kinds, the units and the
 * range. The four spaces added to them in `body` are the padding above and below, the gap between
 * the two rows and the gap between units and range. Another line in the form needs a higher
 * `minHeight` too.
 */
const LINE = 35;

const styles = StyleSheet.create({
  // Above a keyboard the form scrolls, so that the buttons below stay in reach.
  panel: { flexShrink: 1 },
  window: { flexGrow: 0 },
  // As high as the longest form, so that the buttons below don't move.
  body: { gap: space.medium, minHeight: 3 * LINE + 4 * space.medium, padding: space.medium },
  row: { flexDirection: 'row', gap: space.medium },
  title: { fontSize: 16, lineHeight: LINE, fontWeight: 'bold', color: colors.text },
  type: { flexShrink: 1 },
  option: { fontSize: text.normal },
  space: { flex: 1, gap: space.medium },
  ways: { flexDirection: 'row', gap: space.large },
  line: { minHeight: LINE, flexDirection: 'row', alignItems: 'center' },
  name: { fontSize: text.normal, color: colors.text },
  range: { flex: 1 },
  count: {
    width: 120,
    height: 30,
    padding: 0,
    fontSize: 13,
    textAlign: 'center',
    color: colors.text,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
});
