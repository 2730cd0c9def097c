import { useQuery } from '@tanstack/react-query';

import { APIS } from '../../../core/http/apis';
import { needed } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { CommissionFormPage } from './CommissionFormPage';

/** Records the contract by which an owner in Shenzhen lets the broker sell his house, or corrects it. */
export function CommissionForm({ route: { key, params } }: ScreenProps<'CommissionForm'>) {
  const { roomKivDetail: house, pageType } = params;
  const isNew = pageType === 'ADD';
  const stored = useQuery({
    queryKey: ['sales contract', key],
    async queryFn() {
      if (isNew) return null;
      const contract = await get(APIS.getSaleCommitteeDetail, { id: house.committeeId ?? '' });
      // A notice may ask for corrections long after the contract has ended.
      return needed(contract, '该房源的委卖已撤销，无需再修改');
    },
  });
  return (
    <LoadedForm title="委卖信息" query={stored}>
      {(committee) => <CommissionFormPage house={house} committee={committee} />}
    </LoadedForm>
  );
}
