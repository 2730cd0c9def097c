import { useQuery } from '@tanstack/react-query';

import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { loadCommittee } from './commissionFields';
import { CommissionFormPage } from './CommissionFormPage';

/** Records the contract by which an owner in Shenzhen lets the broker sell his house, or corrects it. */
export function CommissionForm({ route: { key, params } }: ScreenProps<'CommissionForm'>) {
  const { roomKivDetail: house, pageType } = params;
  const isNew = pageType === 'ADD';
  const stored = useQuery({
    queryKey: ['sales contract', key],
    queryFn: async ({ signal }) => (isNew ? null : loadCommittee(house, signal)),
  });
  return (
    <LoadedForm title="委卖信息" query={stored}>
      {(committee) => <CommissionFormPage house={house} committee={committee} />}
    </LoadedForm>
  );
}
