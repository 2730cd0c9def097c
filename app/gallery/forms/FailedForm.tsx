import { get } from '../../core/http/request';
import { FormRows } from '../../widgets/forms/FormRows';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import type { SamplesProps } from '../Samples';
import { rows } from './sampleHouse';

/** What a broker sees if the record to edit fails to load. */
export function FailedForm({ title }: SamplesProps) {
  return (
    <LoadedForm title={title} load={(signal) => get('/nowhere', {}, signal)}>
      {(house) => <FormRows rows={rows} form={house} />}
    </LoadedForm>
  );
}
