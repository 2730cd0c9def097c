import { pause } from '../../../core/time/timers';
import { useDraft, useStoredDraft } from '../../../widgets/forms/drafts/useDraft';
import { FormRows } from '../../../widgets/forms/FormRows';
import { FormPage } from '../../../widgets/forms/page/FormPage';
import { FormSection } from '../../../widgets/forms/page/FormSection';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { useForm } from '../../../widgets/forms/useForm';
import { useSubmit } from '../../../widgets/forms/useSubmit';
import type { SamplesProps } from '../../Samples';
import { customerRows } from './customerRows';
import { checks, type Customer, empty } from './sampleCustomer';

const DRAFT = 'gallery';

/** A form that is there again after the app was closed. */
export function CustomerForm({ title }: SamplesProps) {
  const draft = useStoredDraft<Customer>(DRAFT);
  return (
    <LoadedForm title={title} query={draft}>
      {(stored) => <Fields title={title} start={{ ...empty, ...stored }} />}
    </LoadedForm>
  );
}

function Fields({ title, start }: SamplesProps & { start: Customer }) {
  const { form, change, isChanged } = useForm(start);
  const draft = useDraft(DRAFT, form, isChanged);
  const { submit, ...busy } = useSubmit({
    form,
    checks,
    rows: customerRows,
    send: () => pause(500),
    doneText: '保存成功',
    onDone: draft.remove,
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
