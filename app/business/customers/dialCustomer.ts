/*
 * Decides whether the broker may call a customer, and makes the call with a record of where it was
 * started. The two are separate: dialling doesn't check the rights again, so callers have to ask
 * the hook first.
 */
import { dial } from '../../core/native/other-apps/dial';
import { useRights } from '../../core/session/permissions';
import { usePerson } from '../../core/session/person';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { CustomerListRecord, CustomerOrder } from '../../domain/customers/customerOrder';
import { orderFollowTypes } from '../../domain/customers/customers';

type Order = Pick<
  CustomerListRecord | CustomerOrder,
  'orderFollowTypeEnum' | 'cooperation' | 'orderPersonId'
>;

/** Once there is a deal with a shared customer, only his owner may call him. */
export function useCanDial({ orderFollowTypeEnum: type, cooperation, orderPersonId }: Order) {
  const rights = useRights();
  const { data: person } = usePerson();
  // Until the person is loaded, his id is undefined, so a shared deal that has an owner counts as
  // someone else's and can't be called yet.
  const isOthers = cooperation && type === 'DEAL' && orderPersonId !== person?.id;
  return rights.holds('ORDER_CALL') && type in orderFollowTypes && !isOthers;
}

/** The number mustn't be masked. */
export function dialCustomer(phone: string | null | undefined, from: '客户列表' | '客户详情') {
  // Recorded before dialling, so the tap counts whatever becomes of the call.
  sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'OPERATION_CUSTOMER', 'DIAL_CUSTOMER_PHONE', {
    入口: from,
  });
  return dial(phone);
}
