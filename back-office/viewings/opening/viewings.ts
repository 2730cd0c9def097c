import type { Person } from '../../account/persons.ts';
import { atWork, DAY, HOUR } from '../../calendar.ts';
import { BUSIEST } from '../../customers/books.ts';
import type { Order } from '../../customers/order.ts';
import { diceOf } from '../../invention/dice.ts';
import type { Office } from '../../office.ts';
import { roomsFor, roomWith } from '../rooms.ts';
import { markBooked, type Viewing } from '../viewing.ts';

type Known = Pick<Office, 'houses'>;

/** Booked viewings of the first broker: one is over, one begins too soon to be changed. */
const booked: [place: number, from: number][] = [
  [3, -20 * HOUR],
  [6, HOUR],
  [8, 3 * HOUR],
  [BUSIEST, DAY],
];

/** What the office takes or refuses soon depends on the time that is left. */
const isUrgent = (time: number) => time > Date.now() && time < Date.now() + 4 * HOUR;

function openViewing(office: Known, order: Order, time: number, companionIds: string[]): Viewing {
  const bandLookId = `${order.orderId}${Math.abs(Math.round((time - Date.now()) / HOUR))}`;
  const dice = diceOf(`viewing ${bandLookId}`);
  const roomIds = roomsFor(office, order, dice, dice('amount').between(1, 4));
  const { garden } = roomWith(office, roomIds[0]);
  return {
    bandLookId,
    orderId: order.orderId,
    bandLookStatus: 'COMPLETE_BAND_LOOK',
    time: isUrgent(time) ? time : atWork(time),
    operatorId: order.orderPersonId,
    companionIds: [...new Set([order.orderPersonId, ...companionIds])],
    answeredIds: companionIds,
    roomIds,
    meetLocation: `${garden.gardenName.split(/[,，]/)[0]}大堂`,
    latitude: garden.latitude,
    longitude: garden.longitude,
    remark: dice('remark').pick([
      '',
      '客户比较满意，准备带合伙人复看。',
      '客户觉得第一套采光好，但是价格超出预算，第二套离地铁太远，希望再看看同商圈的其他房源再做决定。',
    ]),
    statusBefore: null,
  };
}

/** `followed` returns the customers of a broker. */
export function openViewings(
  office: Known,
  [first, ...others]: Person[],
  followed: (person: Person) => Order[],
) {
  const past = (order: Order, amount: number) =>
    Array.from({ length: amount }, (_, count) =>
      openViewing(office, order, Date.now() - (count * 6 + 2) * DAY, []),
    );
  const own = followed(first);
  const ahead = (order: Order, from: number, companionIds: string[]) => {
    const viewing = openViewing(office, order, Date.now() + from, companionIds);
    markBooked(order, viewing);
    return { ...viewing, bandLookStatus: 'APPOINT_BAND_LOOK' as const, answeredIds: [], remark: '' };
  };
  const had = own.filter(({ orderFollowStatusEnum: status }) => status === 'HAD_TAKE_SEE');
  return [
    ...past(own[BUSIEST], 5),
    ...had.filter((order) => order !== own[BUSIEST]).flatMap((order, index) => past(order, 1 + (index % 2))),
    ...booked.map(([place, from]) => ahead(own[place], from, [others[place % others.length].id])),
    // Viewings of colleagues with the first broker as companion. He still has to confirm two of them.
    ...others
      .slice(0, 2)
      .map((other, index) => ahead(followed(other)[0], (index * 24 + 5) * HOUR, [first.id])),
    ...others.slice(2, 4).map((other) => ({
      ...openViewing(office, followed(other)[0], Date.now() - DAY, [first.id]),
      answeredIds: [],
    })),
  ];
}
