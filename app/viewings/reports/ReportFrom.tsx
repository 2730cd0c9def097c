import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { firstFault } from '../../widgets/forms/checks';
import { useKept } from '../../widgets/forms/drafts/useKept';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { BandReportFormRow } from './BandReportFormRow';
import { reportChecks, type ReportFields, reportForms } from './reportForms';

/** Completes the reports of a viewing, one for each building or outlet. */
export function ReportFrom({ route }: ScreenProps<'ReportFrom'>) {
  const { listings, dateTime, event } = route.params;
  const [start] = useState(() => reportForms(listings, dateTime));
  const [forms, setForms] = useState(start);
  useKept(forms === start ? undefined : forms, setForms);
  const answer = usePickerAnswer(event);

  const change = (changed: number, part: Partial<ReportFields>) =>
    setForms((now) => now.map((form, index) => (index === changed ? { ...form, ...part } : form)));

  function submit() {
    const fault = firstFault(reportChecks, forms);
    if (fault) globalToast.show(fault);
    else void answer(forms);
  }

  return (
    <FormPage title="报备" buttons={[{ text: '提交', onPress: submit }]}>
      <Text role="heading" style={styles.title}>
        以下房源需要进行报备
      </Text>
      {forms.map((form, index) => (
        <BandReportFormRow key={index} item={form} pageKey={index} onChange={(part) => change(index, part)} />
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  title: { padding: space.small, fontSize: text.medium, color: colors.text },
});
