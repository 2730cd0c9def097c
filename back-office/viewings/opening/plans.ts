import type { PlanStatus } from '../../../app/domain/viewings/viewingPlans.ts';
import { atWork, HOUR } from '../../calendar.ts';
import { BUSIEST } from '../../customers/books.ts';
import type { Order } from '../../customers/order.ts';
import { diceOf } from '../../invention/dice.ts';
import type { Office } from '../../office.ts';
import { leaseTypeFor, type Plan } from '../plans.ts';
import { bestFirst, roomsFor } from '../rooms.ts';

/** By the place of the customer in his broker's list: the status of his plan, and how many rooms it has. */
const plans: [place: number, status: PlanStatus, rooms: number][] = [
  [0, 'LOOK', 4],
  [2, 'CREATE', 3],
  [4, 'SEND', 5],
  [8, 'ORDER', 3],
  [10, 'LOOK', 3],
  [BUSIEST, 'SEND', 12],
  [16, 'ORDER', 6],
  [20, 'CREATE', 2],
  [30, 'LOOK', 25],
];

const reasons = ['性价比高，近地铁', '', '精装带家具', '', '可注册，随时入住'];

/** `following` are the customers of one broker. */
export function openPlans(office: Pick<Office, 'houses'>, following: Order[]): Plan[] {
  const rented = office.houses.list.filter(
    ({ roomStatusEnum, actualUseEnum }) => roomStatusEnum === 'RENTED' && actualUseEnum === 'BUILDING',
  );
  return plans.flatMap(([place, planStatus, amount]) => {
    const order = following[place];
    const type = order && leaseTypeFor(order);
    if (!type) return [];
    const roomIds = roomsFor(office, order, diceOf(`plan ${order.orderId}`), amount);
    // Somebody else has rented this room meanwhile.
    if (!place && type === 'BUILDING_RENT') roomIds[amount - 1] = bestFirst(rented, order)[0].roomId;
    order.planStatus = planStatus;
    return {
      id: `8${order.orderId}`,
      orderId: order.orderId,
      planTitle: `${order.customerName}的看房方案`.slice(0, 15),
      planStatus,
      businessLeaseTypeEnum: type,
      updateTime: atWork(Date.now() - (place + 1) * 5 * HOUR),
      rooms: roomIds.map((roomId, index) => ({
        roomId,
        isOrder: planStatus === 'ORDER' && index % 3 === 0,
        reason: reasons[index % reasons.length],
      })),
    };
  });
}
