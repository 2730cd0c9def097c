import { pause } from '../../../core/time/timers';
import { useStoredDraft } from '../../../widgets/forms/drafts/useDraft';
import { useKeptForm } from '../../../widgets/forms/drafts/useKeptForm';
import { FormRows } from '../../../widgets/forms/FormRows';
import { FormPage } from '../../../widgets/forms/page/FormPage';
import { FormSection } from '../../../widgets/forms/page/FormSection';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { useSubmit } from '../../../widgets/forms/useSubmit';
import type { SamplesProps } from '../../Samples';
import { customerRows } from './customerRows';
import { checks, type Customer, empty } from './sampleCustomer';

const DRAFT = 'gallery';

/** A form whose input is still there after the app was closed. */
export function CustomerForm({ title }: SamplesProps) {
  const stored = useStoredDraft<Customer>(DRAFT);
  return (
    <LoadedForm title={title} query={stored}>
      {(earlier) => <Fields title={title} start={{ ...empty, ...earlier }} />}
    </LoadedForm>
  );
}

function Fields({ title, start }: SamplesProps & { start: Customer }) {
  const { form, change, draft } = useKeptForm(start, { draft: DRAFT });
  const { submit, ...busy } = useSubmit({
    form,
    checks,
    rows: customerRows,
    send: () => pause(500),
    draft,
    doneText: '保存成功',
    closes: true,
  });

  return (
    <FormPage title={title} {...busy} buttons={[{ text: '保存', onPress: submit }]}>
      <FormSection>
        <FormRows rows={customerRows} form={form} onChange={change} />
      </FormSection>
    </FormPage>
  );
}
