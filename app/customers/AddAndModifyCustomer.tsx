import { useQuery } from '@tanstack/react-query';

import type { ScreenProps } from '../core/navigation/ScreenProps';
import { useStoredDraft } from '../widgets/forms/drafts/useDraft';
import { LoadedForm } from '../widgets/forms/LoadedForm';
import { CustomerFields } from './form/CustomerFields';
import type { CustomerForm } from './form/customerForm';
import { draftOf } from './form/draft';
import { loadCustomer } from './form/loadCustomer';

/** Records a customer, or changes one. What else can become a customer opens it filled in. */
export function AddAndModifyCustomer({ route: { params = {} } }: ScreenProps<'AddAndModifyCustomer'>) {
  const title = 'orderId' in params && params.orderId ? '修改客户信息' : '新建客户';
  const start = useQuery({
    queryKey: ['customer form', JSON.stringify(params)],
    queryFn: ({ signal }) => loadCustomer(params, signal),
    gcTime: 0,
  });
  const draft = useStoredDraft<CustomerForm>(draftOf(params));

  return (
    <LoadedForm title={title} query={start}>
      {({ form, order }) => (
        <LoadedForm title={title} query={draft}>
          {(typed) => <CustomerFields {...{ title, params, order, typed }} start={form} />}
        </LoadedForm>
      )}
    </LoadedForm>
  );
}
