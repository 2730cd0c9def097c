import { useQuery } from '@tanstack/react-query';

import { get } from '../../core/http/request';
import { FormRows } from '../../widgets/forms/FormRows';
import { LoadedForm } from '../../widgets/forms/page/LoadedForm';
import type { SamplesProps } from '../Samples';
import { rows } from './sampleHouse';

/** What a broker sees if the record to edit fails to load. */
export function FailedForm({ title }: SamplesProps) {
  const record = useQuery({
    queryKey: ['gallery'],
    queryFn: ({ signal }) => get('/nowhere', {}, signal),
  });
  return (
    <LoadedForm title={title} query={record}>
      {(house) => <FormRows rows={rows} form={house} />}
    </LoadedForm>
  );
}
