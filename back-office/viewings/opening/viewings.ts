/*
 * Turns outings into viewings with rooms, times, companions and a meeting place. `openViewings`
 * collects them by customer, and `inTurn` then sorts them and fills in the ids and booking times
 * that were left blank. One diary is shared by all outings, and a customer's earlier viewings
 * decide which rooms are left for him, so the order of the outings affects the result.
 */
import { atWork, DAY, HOUR, MINUTE } from '../../calendar.ts';
import type { Order } from '../../customers/order.ts';
import { shortName } from '../../geography/gardens.ts';
import { diceOf } from '../../invention/dice.ts';
import type { Office } from '../../office.ts';
import { isProduct, type Room, roomsFor, roomWith } from '../rooms.ts';
import { markBooked, type Viewing } from '../viewing.ts';
import { openDiary } from './diary.ts';
import type { Outing } from './outings.ts';
import { remarks } from './sentences.ts';

type Known = Pick<Office, 'customers' | 'houses'>;

const doorOf = (room: Room) =>
  shortName(room.garden) + (isProduct(room) || room.tower.actualUse === 'BUILDING' ? '大堂' : '门口');

/** Numbers the customer's viewings, says when each was booked, and brings his own record up to date. */
function inTurn(order: Order, viewings: Viewing[]) {
  // Both the numbering and the look back at the previous viewing below rely on this order.
  viewings.sort((one, other) => one.time - other.time);
  viewings.forEach((viewing, index) => {
    viewing.bandLookId = `${order.orderId}${index + 1}`;
    const before = DAY + diceOf(viewing.bandLookId)('booked').between(0, 600) * MINUTE;
    // Booking is put at least a day before the viewing, but no later than ten minutes ago going
    // into `atWork`. A viewing three days ahead would otherwise be booked in the future.
    const bookedAt = atWork(Math.min(viewing.time - before, Date.now() - 10 * MINUTE));
    // From the second viewing on, booking comes at least an hour after the time of the one before.
    viewing.bookedAt = index ? Math.max(bookedAt, viewings[index - 1].time + HOUR) : bookedAt;
    // The viewing has its id and booking time by now, so `markBooked` gets it complete.
    if (viewing.bandLookStatus === 'APPOINT_BAND_LOOK') markBooked(order, viewing);
    else if (order.orderFollowTypeEnum === 'FOLLOWING' && order.orderFollowStatusEnum !== 'TALKING')
      order.orderFollowStatusEnum = 'HAD_TAKE_SEE';
  });
  return viewings;
}

/** Finds rooms and a time for each outing. Nobody sees a room twice, and every broker is at one place at a time. */
export function openViewings(office: Known, outings: Outing[]) {
  const findTime = openDiary();
  // Keyed by the order object itself, so outings must carry the same objects as the customer list.
  const known = new Map(office.customers.list.map((order) => [order, [] as Viewing[]]));
  for (const { order, status, moment, companionIds, more, ...asked } of outings) {
    const viewings = known.get(order)!;
    // The count of viewings so far is part of the seed, which gives a customer's next viewing
    // different dice.
    const dice = diceOf(`viewing ${order.orderId} ${viewings.length}`);
    const seen = [...asked.roomIds, ...viewings.flatMap(({ roomIds }) => roomIds)];
    const others = roomsFor(office, order, dice, more, { at: moment, seen, isOneWay: true });
    const roomIds = [...asked.roomIds, ...others];
    // An outing for which no room is found is dropped and takes no time in the diary.
    if (!roomIds.length) continue;
    // The broker comes first. This full list goes into the diary and the viewing, while
    // `answeredIds` takes the companions without him.
    const personIds = [order.orderPersonId, ...companionIds];
    const isDone = status === 'COMPLETE_BAND_LOOK';
    const room = roomWith(office, roomIds[0]);
    const words = remarks[roomIds.length > 1 ? 'more' : 'one'];
    viewings.push({
      bandLookId: '',
      orderId: order.orderId,
      bandLookStatus: status,
      time:
        moment > Date.now()
          ? findTime(personIds, room.garden, moment, 'after')
          : findTime(personIds, room.garden, atWork(moment), 'before'),
      bookedAt: 0,
      operatorId: order.orderPersonId,
      companionIds: personIds,
      // Who came along to the latest ones has yet to confirm it.
      answeredIds: moment < Date.now() - 2 * DAY ? companionIds : [],
      roomIds,
      meetLocation: doorOf(room),
      latitude: room.garden.latitude,
      longitude: room.garden.longitude,
      remark: isDone ? words[(Number(order.orderId) + viewings.length) % words.length] : '',
      statusBefore: null,
    });
  }
  return [...known].flatMap(([order, viewings]) => inTurn(order, viewings));
}
