import { elevatorList } from '../../domain/houseFormLists';
import { FormPage } from '../../widgets/forms/FormPage';
import type { FormRow } from '../../widgets/forms/FormRow';
import { FormRows } from '../../widgets/forms/FormRows';
import { FormSection } from '../../widgets/forms/FormSection';
import { useForm } from '../../widgets/forms/useForm';
import type { SamplesProps } from '../Samples';

const numbers = Array.from({ length: 80 }, (_, index) => index + 1);
const empty = Object.fromEntries(numbers.map((number) => [`field${number}`, '']));

/** Every fifth row is a choice, the others take text. */
const rows = numbers.map((number): FormRow<typeof empty> => {
  const row = { label: `第${number}项`, field: `field${number}` };
  return number % 5 ? { ...row, kind: 'text' } : { ...row, kind: 'select', options: elevatorList };
});

/** A form as long as they get, to see that typing stays fluid. */
export function LongForm({ title }: SamplesProps) {
  const { form, change } = useForm(empty);
  return (
    <FormPage title={title}>
      <FormSection>
        <FormRows rows={rows} form={form} onChange={change} />
      </FormSection>
    </FormPage>
  );
}
