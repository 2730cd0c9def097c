import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { LoadedForm } from '../../../widgets/forms/page/LoadedForm';
import { loadCommittee } from './commissionFields';
import { CommissionFormPage } from './CommissionFormPage';

/** Records or corrects the sales contract (委卖) between an owner in Shenzhen and the broker. */
export function CommissionForm({ route: { params } }: ScreenProps<'CommissionForm'>) {
  const { roomKivDetail: house, pageType } = params;
  const isNew = pageType === 'ADD';
  return (
    <LoadedForm title="委卖信息" load={(signal) => (isNew ? null : loadCommittee(house, signal))}>
      {(committee) => <CommissionFormPage house={house} committee={committee} />}
    </LoadedForm>
  );
}
