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

/** Whether the broker may call the customer. Once a shared customer's deal is done, his owner alone does. */
export function useCanDial({ orderFollowTypeEnum: type, cooperation, orderPersonId }: Order) {
  const rights = useRights();
  const { data: person } = usePerson();
  const isOthers = cooperation && type === 'DEAL' && orderPersonId !== person?.id;
  return rights.holds('ORDER_CALL') && type in orderFollowTypes && !isOthers;
}

/** Hands the number, which must be the clear one, to the phone's dialler. */
export function dialCustomer(phone: string | null | undefined, from: '客户列表' | '客户详情') {
  void sendBuryingPointAndSave('CUSTOMER_MANAGEMENT', 'OPERATION_CUSTOMER', 'DIAL_CUSTOMER_PHONE', {
    入口: from,
  });
  return dial(phone);
}
