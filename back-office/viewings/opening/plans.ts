import type { PlanStatus } from '../../../app/domain/viewings/viewingPlans.ts';
import { atWork } from '../../calendar.ts';
import { BUSIEST } from '../../customers/books.ts';
import type { Order } from '../../customers/order.ts';
import { diceOf } from '../../invention/dice.ts';
import type { Office } from '../../office.ts';
import { leaseTypeFor, type Plan } from '../plans.ts';
import { roomsFor } from '../rooms.ts';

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

/** True of any room. */
const reasons = ['业主配合看房', '', '周边配套齐', '', '楼里口碑不错'];

/** `following` are the customers of one broker. */
export function openPlans(office: Pick<Office, 'houses'>, following: Order[]): Plan[] {
  return plans.flatMap(([place, planStatus, amount]) => {
    const order = following[place];
    const type = order && leaseTypeFor(order);
    if (!type) return [];
    const dice = diceOf(`plan ${order.orderId}`);
    const now = Date.now();
    const moment = order.cameIn + (now - order.cameIn) * dice('time').between(30, 90) * 0.01;
    order.planStatus = planStatus;
    order.orderFollowStatusEnum ??= 'RECOMMENDED';
    return {
      id: `8${order.orderId}`,
      orderId: order.orderId,
      planTitle: `${order.customerName}的看房方案`.slice(0, 15),
      planStatus,
      businessLeaseTypeEnum: type,
      updateTime: atWork(moment),
      // Of those that he has only looked at, some may have been let or sold meanwhile.
      rooms: roomsFor(office, order, dice, amount, {
        at: moment,
        until: planStatus === 'LOOK' ? moment : now,
      }).map((roomId, index) => ({
        roomId,
        isOrder: planStatus === 'ORDER' && index % 3 === 0,
        reason: reasons[index % reasons.length],
      })),
    };
  });
}
