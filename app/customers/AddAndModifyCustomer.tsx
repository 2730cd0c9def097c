/*
 * Serves new and known customers with one form: `LoadedForm` waits for `loadCustomerForm` and
 * passes its result to `CustomerFields` as the start. Only a non-empty `orderId` in the params
 * makes the title that of an edit.
 */
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { LoadedForm } from '../widgets/forms/page/LoadedForm';
import { CustomerFields } from './form/CustomerFields';
import { loadCustomerForm } from './form/loadCustomerForm';

/** Leads, chats, visitors and viewing plans open it filled in. */
export function AddAndModifyCustomer({ route: { params = {} } }: ScreenProps<'AddAndModifyCustomer'>) {
  const title = 'orderId' in params && params.orderId ? '修改客户信息' : '新建客户';
  return (
    <LoadedForm title={title} load={(signal) => loadCustomerForm(params, signal)}>
      {(form) => <CustomerFields title={title} params={params} start={form} />}
    </LoadedForm>
  );
}
