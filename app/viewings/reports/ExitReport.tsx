/*
 * Loads one stored report, edits it in a form and posts it back. The first load and the form's own
 * reload both go through `loadReport`, so both yield the same `StoredForm` shape. `useRecordForm`
 * holds the edits, while `useSave` runs the checks, sends the form and supplies the page props.
 */
import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { Explained, needed } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { firstFault } from '../../widgets/forms/checks';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { useSave } from '../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../widgets/forms/useRecordForm';
import { BandReportFormRow } from './BandReportFormRow';
import { formOfStored, reportChecks, reportParts, type StoredForm } from './reportForms';

const TITLE = '编辑报备';

/** Changes the time or the agent of a stored report. */
export function ExitReport({ route: { params } }: ScreenProps<'ExitReport'>) {
  return (
    <LoadedForm title={TITLE} load={(signal) => loadReport(params, signal)}>
      {(report) => <ReportForm ids={params} start={report} />}
    </LoadedForm>
  );
}

type Ids = { bandReportId: string; orderId: string };
type Props = { ids: Ids; start: StoredForm };

const loadReport = async (ids: Ids, signal: AbortSignal) =>
  formOfStored(needed(await get(APIS.queryDetails, ids, signal)));

function ReportForm({ ids, start }: Props) {
  // The agent's id, name and phone and his company are listed as one group, since a mix of two
  // agents' fields would describe nobody.
  const report = useRecordForm({
    record: ids.bandReportId,
    start,
    load: (signal) => loadReport(ids, signal),
    together: [['saasPersonId', 'saasPersonName', 'saasPersonPhone', 'companyId', 'companyName']],
  });
  // The checks are written for a list of reports, so this single one is wrapped in an array.
  const { submit, ...page } = useSave(report, {
    checks: [[null, (_, form) => firstFault(reportChecks, [form])]],
    otherParts: reportParts,
    async send(form, { signal }) {
      // `ids` is spread after the form, so the route's ids win over fields of the same name.
      const body = { ...form, ...ids, phone: form.saasPersonPhone };
      // A falsy answer such as `false` arrives without an error, so it is turned into one here.
      if (!(await post(APIS.savReports, body, signal))) throw new Explained('保存失败');
    },
    about: ({ bandReportNo }) => bandReportNo,
    doneText: '保存成功',
    tellOthers: recordChanged.viewing,
    closes: true,
  });

  return (
    <FormPage
      title={TITLE}
      {...page}
      right={
        <ThemedButton type="text" onPress={submit}>
          保存
        </ThemedButton>
      }
    >
      <BandReportFormRow item={report.form} pageKey={0} onChange={report.change} />
    </FormPage>
  );
}
