import { useState } from 'react';
import { ScrollView } from 'react-native';

import type { ScreenProps } from '../core/navigation/ScreenProps';
import { useRights } from '../core/session/permissions';
import { globalToast } from '../core/toast';
import { pickFilterForm } from '../domain/filters/pickFilterForm';
import type { Right } from '../domain/rights';
import { FilterPanelFooter } from '../widgets/filters/bar/FilterPanelFooter';
import { MoreForm } from '../widgets/filters/more/MoreForm';
import { useRequestData } from '../widgets/filters/more/requestEnumData';
import { firstRangeFault } from '../widgets/filters/more/sectionRules';
import { Page } from '../widgets/page/Page';
import { usePickerAnswer } from '../widgets/pickers/usePickerAnswer';
import { afterPress, isGreyed, openChoice } from '../business/houses/filters/more/exclusions';
import { moreAnswer } from '../business/houses/filters/more/moreAnswer';

type Props = ScreenProps<'SelectMorePage'>;

/** All further filters of a house list. Left without "确定" it changes nothing. */
export function SelectMorePage({ route }: Props) {
  const rights = useRights();
  return (
    <Page title="更多筛选">
      {rights.loaded && <Filters asked={route.params} holdsRight={rights.holds} />}
    </Page>
  );
}

type FiltersProps = { asked: Props['route']['params']; holdsRight: (right: Right) => boolean };

function Filters({ asked, holdsRight }: FiltersProps) {
  const { leaseTypeEnum, actualUseEnum, pageType, value = {}, event } = asked;
  const answer = usePickerAnswer(event);
  const form = pickFilterForm(leaseTypeEnum, actualUseEnum, pageType);
  const requestData = useRequestData(form);
  const [{ values, greyed }, setChoice] = useState(() => openChoice(form, value, holdsRight));

  function confirm() {
    const fault = firstRangeFault(form, values);
    if (fault) globalToast.show(fault);
    else void answer(moreAnswer(values));
  }

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
        <MoreForm
          form={form}
          value={values}
          onChange={(change, pressed) =>
            setChoice((old) => {
              const next = change(old.values);
              return pressed ? afterPress(old, next) : { ...old, values: next };
            })
          }
          requestData={requestData}
          isDisabled={(section, choice) => isGreyed(greyed, section, choice)}
        />
      </ScrollView>
      <FilterPanelFooter onReset={() => setChoice({ values: {}, greyed: [] })} onOk={confirm} />
    </>
  );
}
