import { ScrollView, StyleSheet, View } from 'react-native';

import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import { globalToast } from '../../../core/toast';
import type { FilterChoice, FilterForm } from '../../../domain/filters/FilterForm';
import { usePanelChoice } from '../bar/filterBarContext';
import { FilterPanelFooter } from '../bar/FilterPanelFooter';
import { MoreForm } from './MoreForm';
import { useRequestData } from './requestEnumData';
import { type FilterValues, firstRangeFault, type OptionSection } from './sectionRules';

/** What is chosen in a form, and the names of the choices that can't be pressed now. */
export type MoreChoice = { values: FilterValues; greyed: readonly string[] };

/** Choices that don't go together. */
export type Exclusions = {
  /** The form as it opens with what was chosen before. */
  open: (values: FilterValues) => MoreChoice;
  /** What a press does to the other choices. `next` are the values after it. */
  afterPress: (old: MoreChoice, next: FilterValues) => MoreChoice;
  isGreyed: (greyed: readonly string[], section: OptionSection, choice: FilterChoice) => boolean;
};

export type MoreFiltersProps = {
  form: FilterForm;
  value: FilterValues;
  exclusions?: Exclusions;
  /** Hears the choices once their ranges make sense. */
  onConfirm: (values: FilterValues) => void;
  /** Runs when the form has been emptied. */
  onReset?: () => void;
};

/** The "更多" filters with their buttons, for a page or, as `MorePanel`, for a filter bar. */
export function MoreFilters({ form, value, exclusions, onConfirm, onReset }: MoreFiltersProps) {
  const [{ values, greyed }, setChoice] = usePanelChoice(
    exclusions?.open(value) ?? { values: value, greyed: [] },
  );
  const requestData = useRequestData(form);

  function confirm() {
    const fault = firstRangeFault(form, values);
    if (fault) globalToast.show(fault);
    else onConfirm(values);
  }

  function reset() {
    setChoice({ values: {}, greyed: [] });
    onReset?.();
  }

  return (
    <View style={styles.filters}>
      <ScrollView keyboardShouldPersistTaps="handled" {...dragHidesKeyboard}>
        <MoreForm
          form={form}
          value={values}
          onChange={(change, pressed) =>
            setChoice((old) => {
              const next = change(old.values);
              return pressed && exclusions ? exclusions.afterPress(old, next) : { ...old, values: next };
            })
          }
          requestData={requestData}
          isDisabled={(section, choice) => !!exclusions?.isGreyed(greyed, section, choice)}
        />
      </ScrollView>
      <FilterPanelFooter onReset={reset} onOk={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({ filters: { flex: 1 } });
