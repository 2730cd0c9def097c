import { useQuery } from '@tanstack/react-query';

import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { Explained, needed } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { useKeptForm } from '../../widgets/forms/drafts/useKeptForm';
import { FormPage } from '../../widgets/forms/page/FormPage';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import { useSubmit } from '../../widgets/forms/useSubmit';
import { BandReportFormRow } from './BandReportFormRow';
import { formOfStored, reportChecks, type StoredForm } from './reportForms';

const TITLE = '编辑报备';

/** Changes the time or the agent of a stored report. */
export function ExitReport({ route: { params } }: ScreenProps<'ExitReport'>) {
  const stored = useQuery({
    queryKey: ['report', params],
    queryFn: ({ signal }) => loadReport(params, signal),
  });
  return (
    <LoadedForm title={TITLE} query={stored}>
      {(report) => <ReportForm ids={params} start={report} />}
    </LoadedForm>
  );
}

type Ids = { bandReportId: string; orderId: string };
type Props = { ids: Ids; start: StoredForm };

const loadReport = async (ids: Ids, signal: AbortSignal) =>
  formOfStored(needed(await get(APIS.queryDetails, ids, signal)));

function ReportForm({ ids, start }: Props) {
  const { form, change, renew } = useKeptForm(start);
  const { submit, ...busy } = useSubmit({
    form: [form],
    checks: reportChecks,
    renew: async (_, signal) => [renew(await loadReport(ids, signal))],
    async send([report], signal) {
      const body = { ...report, ...ids, phone: report.saasPersonPhone };
      if (!(await post(APIS.savReports, body, signal))) throw new Explained('保存失败');
    },
    doneText: '保存成功',
    tellOthers: () => emit('reportRefreshList'),
    closes: true,
  });

  return (
    <FormPage
      title={TITLE}
      {...busy}
      right={
        <ThemedButton type="text" onPress={submit}>
          保存
        </ThemedButton>
      }
    >
      <BandReportFormRow item={form} pageKey={0} onChange={change} />
    </FormPage>
  );
}
