import type { BandLookStatus } from '../../../app/domain/viewings/viewings.ts';
import type { Person } from '../../account/persons.ts';
import { DAY, HOUR, MINUTE } from '../../calendar.ts';
import { BUSIEST } from '../../customers/books.ts';
import type { Order } from '../../customers/order.ts';
import { diceOf } from '../../invention/dice.ts';
import type { Office } from '../../office.ts';
import { deskOf } from '../agents.ts';
import type { Plan } from '../plans.ts';
import { isProduct, roomWith } from '../rooms.ts';

type Known = Pick<Office, 'customers' | 'houses'>;

/** Why and about when a customer goes out with his broker. */
export type Outing = {
  order: Order;
  status: BandLookStatus;
  moment: number;
  companionIds: string[];
  /** What he has asked for, and how much else he is shown. */
  roomIds: string[];
  more: number;
};

/** Booked viewings of the first broker: one is over, one begins too soon to be changed. */
const booked: [place: number, from: number][] = [
  [3, -20 * HOUR],
  [6, 20 * MINUTE],
  [8, 3 * HOUR],
  [BUSIEST, DAY],
];

/** Viewings of his colleagues to which he comes along. Two are over, and he has to confirm that he was there. */
const joined = [5 * HOUR, 29 * HOUR, -DAY, -DAY];

/** How often customers have been out, by how far their brokers have got. */
const amounts: Record<string, number[]> = {
  HAD_TAKE_SEE: [1, 1, 2],
  TALKING: [1, 2, 2],
  PUT_OFF: [0, 0, 1, 2],
  NO_NEED: [0, 0, 1],
  OTHER_RENTED: [0, 1, 1, 2],
};

/** What he has marked in his plan. The busiest customer wants to see rooms in two buildings. */
function markedBy(office: Known, order: Order, plans: Plan[]) {
  const ids = (rooms: Plan['rooms']) => rooms.map(({ roomId }) => roomId);
  const rooms = plans.find(({ orderId }) => orderId === order.orderId)?.rooms ?? [];
  if (office.customers.list[BUSIEST] !== order) return ids(rooms.filter(({ isOrder }) => isOrder));
  const deskAt = ({ roomId }: Plan['rooms'][number]) => deskOf(roomWith(office, roomId));
  return ids([rooms[0], rooms.find((room) => deskAt(room) !== deskAt(rooms[0]))!]);
}

/** Between his first call and the end. Whoever has rented something had seen it. */
function* pastOf(office: Known, order: Order): Generator<Outing> {
  const { orderId, orderFollowStatusEnum, orderFollowTypeEnum } = order;
  const dice = diceOf(`outings ${orderId}`);
  const outing = (index: number) => ({
    order,
    status: 'COMPLETE_BAND_LOOK' as const,
    companionIds: dice(`shared ${index}`).chance(0.6) ? order.cooperatorIds : [],
  });
  const within = (from: number, until: number, index: number) =>
    from + (until - from) * dice(`moment ${index}`).between(0, 90) * 0.01;
  let since = order.cameIn + 3 * DAY;

  const leases = office.customers.leases.filter((lease) => lease.orderId === orderId);
  for (const [index, { roomId, signedAt }] of leases.entries()) {
    const room = roomWith(office, roomId);
    const from = Math.max(since, (isProduct(room) ? room.expandTime : room.cameIn) + DAY);
    const moment = within(from, signedAt - DAY, index);
    yield { ...outing(index), moment, roomIds: [roomId], more: index ? 0 : dice('more').between(0, 2) };
    since = signedAt + DAY;
  }
  if (leases.length) return;

  const isBusiest = office.customers.list[BUSIEST] === order;
  const amount = isBusiest
    ? 5
    : dice('amount').pick(amounts[orderFollowStatusEnum ?? orderFollowTypeEnum] ?? [0]);
  const step = ((order.leftAt ?? Date.now()) - DAY - since) / amount;
  for (let index = 0; index < amount; index++, since += step) {
    const more = isBusiest ? 3 : dice(`more ${index}`).between(1, 3);
    yield { ...outing(index), moment: within(since, since + step, index), roomIds: [], more };
  }
}

/** All outings, first those whose time matters most. `followed` returns the customers of a broker. */
export function outingsOf(
  office: Known,
  [first, ...others]: Person[],
  followed: (person: Person) => Order[],
  plans: Plan[],
): Outing[] {
  const now = Date.now();
  const own = followed(first);
  return [
    ...booked.map(([place, from]): Outing => {
      const order = own[place];
      const roomIds = markedBy(office, order, plans);
      const companionIds = [others[place % others.length].id];
      const more = roomIds.length ? 0 : 2;
      return { order, status: 'APPOINT_BAND_LOOK', moment: now + from, companionIds, roomIds, more };
    }),
    ...joined.map((from, index): Outing => {
      const [order] = followed(others[index]);
      const status = from > 0 ? 'APPOINT_BAND_LOOK' : 'COMPLETE_BAND_LOOK';
      return { order, status, moment: now + from, companionIds: [first.id], roomIds: [], more: 2 };
    }),
    ...office.customers.list.flatMap((order) => [...pastOf(office, order)]),
  ];
}
