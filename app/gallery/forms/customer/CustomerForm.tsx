/*
 * Ties a sample customer record to a page with a save button. `useRecordForm` holds the input,
 * `FormRows` draws it and reports edits through `change`, and `useSave` puts the checks and the
 * sending behind `submit`. The same `customerRows` go to both the drawing and the saving, so the
 * two work from one list.
 */
import { pause } from '../../../core/time/timers';
import { FormRows } from '../../../widgets/forms/FormRows';
import { FormPage } from '../../../widgets/forms/page/FormPage';
import { FormSection } from '../../../widgets/forms/page/FormSection';
import { useSave } from '../../../widgets/forms/saving/useSave';
import { useRecordForm } from '../../../widgets/forms/useRecordForm';
import type { SamplesProps } from '../../Samples';
import { customerRows } from './customerRows';
import { checks, empty } from './sampleCustomer';

/** A form whose input is still there after the broker has left it. */
export function CustomerForm({ title }: SamplesProps) {
  const customer = useRecordForm({ record: title, start: empty, draft: 'gallery' });
  const { form, change } = customer;
  // `submit` is taken out for the button, and what else `useSave` returns goes to `FormPage` as
  // its props.
  const { submit, ...page } = useSave(customer, {
    checks,
    rows: customerRows,
    send: () => pause(500),
    doneText: '保存成功',
    closes: true,
  });

  return (
    <FormPage title={title} {...page} buttons={[{ text: '保存', onPress: submit }]}>
      <FormSection>
        <FormRows rows={customerRows} form={form} onChange={change} />
      </FormSection>
    </FormPage>
  );
}
