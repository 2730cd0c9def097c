import { StyleSheet, View } from 'react-native';

import { globalToast } from '../../../core/toast';
import { EnterContext } from '../../../core/typing/EnterContext';
import type { FilterChoice, FilterForm } from '../../../domain/filters/FilterForm';
import { usePanelChoice } from '../bar/filterBarContext';
import { FilterPanelFooter } from '../bar/FilterPanelFooter';
import { useRequestData } from './requestEnumData';
import { ScrolledForm } from './ScrolledForm';
import { type FilterValues, firstRangeFault, type OptionSection } from './sectionRules';

/** What is chosen in a form, and the names of the choices that are greyed out. */
export type MoreChoice = { values: FilterValues; greyed: readonly string[] };

/** The rules for choices that exclude each other. */
export type Exclusions = {
  /** Returns the state of the form when it opens with these values. */
  open: (values: FilterValues) => MoreChoice;
  /** Returns the state of the form after a press. `next` are the values after it. */
  afterPress: (old: MoreChoice, next: FilterValues) => MoreChoice;
  isGreyed: (greyed: readonly string[], section: OptionSection, choice: FilterChoice) => boolean;
};

export type MoreFiltersProps = {
  form: FilterForm;
  value: FilterValues;
  exclusions?: Exclusions;
  /** Called with the choices, if their ranges are valid. */
  onConfirm: (values: FilterValues) => void;
  /** Called after the form has been emptied. */
  onReset?: () => void;
};

/** The "更多" filters with their buttons, for a page of their own. In a filter bar `MorePanel` shows them. */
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
      <EnterContext value={confirm}>
        <ScrolledForm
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
      </EnterContext>
      <FilterPanelFooter onReset={reset} onOk={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({ filters: { flex: 1 } });
