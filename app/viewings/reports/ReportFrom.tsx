/*
 * Builds a form for each listing in the route params, has them completed on one page and hands the
 * list back to whoever opened the screen. Submitting posts nothing from here: the checks run,
 * `send` passes the forms through, and `onDone` gives them to the picker's answer.
 */
import { StyleSheet, Text } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space, text } from '../../core/theme/theme';
import { firstFault } from '../../widgets/forms/checks';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { BandReportFormRow } from './BandReportFormRow';
import { reportChecks, type ReportFields, reportForms } from './reportForms';

/** Completes the reports of a viewing, one for each building or outlet. */
export function ReportFrom({ route }: ScreenProps<'ReportFrom'>) {
  const { listings, dateTime, event } = route.params;
  // The form is identified by its room ids: rooms 1 and 2 in one listing and 3 in the next give
  // `1,2,3`. Listings without rooms add nothing.
  const reports = useRecordForm({
    record: listings
      .flatMap((listing) => listing.bandReportRoomInfoList ?? [])
      .map(({ roomId }) => roomId)
      .join(),
    start: () => ({ forms: reportForms(listings, dateTime) }),
  });
  const { forms } = reports.form;
  // Only the form at the changed index is replaced; the others stay the same objects in the same
  // order, on which the index keys rely.
  const change = (changed: number, part: Partial<ReportFields>) =>
    reports.change({ forms: forms.map((form, index) => (index === changed ? { ...form, ...part } : form)) });
  const answer = usePickerAnswer(event);
  const { submit, ...page } = useSave(reports, {
    checks: [['forms', (complete) => firstFault(reportChecks, complete)]],
    send: async (complete) => complete,
    onDone: (_, complete) => answer(complete.forms),
  });

  return (
    <FormPage title="报备" {...page} buttons={[{ text: '提交', onPress: submit }]}>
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
