import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { type OrderFollowType, orderFollowTypes } from '../../domain/customers/customers';
import { items } from '../../domain/enumItems';
import type { Right } from '../../domain/rights';

type Broker = {
  id?: string;
  holds: (right: Right) => boolean;
  /** He comes along to one of the customer's viewings. */
  isCompanion: boolean;
};

const EDITED: OrderFollowType[] = ['FOLLOWING', 'PUT_OFF', 'DEAL'];

/**
 * What this broker may do with the customer. Brokers who share the customer may work with him until a deal is
 * made.
 */
export function customerActs(order: CustomerOrder, { id, holds, isCompanion }: Broker) {
  const { cooperation, myEnabledOrder, orderFollowTypeEnum: type, contractInfoForOrderVO } = order;
  const isOpen = type !== 'DEAL';
  const isWorkedOn = cooperation ? isOpen : myEnabledOrder;
  const isOwner = !cooperation || order.orderPersonId === id;
  return {
    edit: holds('KIV_ORDER_EDIT') && (cooperation ? isOpen : myEnabledOrder && EDITED.includes(type)),
    changeClass: isWorkedOn && isOpen && isOwner && holds('KIV_ORDER_FOLLOW_TYPE_CHANGE'),
    book: isWorkedOn && contractInfoForOrderVO?.contractStatusEnum !== 'PASS',
    follow: isWorkedOn,
    /** Change his viewing plan and his reports. The leader of the team can do that, too. */
    help: myEnabledOrder || !isCompanion,
  };
}

/** The classes that a customer can be moved to. `DEAL` is missing, because only a contract makes a deal. */
export const otherClasses = (type: OrderFollowType) =>
  items(orderFollowTypes).filter(({ id }) => id !== type && id !== 'DEAL');
