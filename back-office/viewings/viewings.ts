/*
 * Books, finishes, changes and cancels viewings, and answers requests to read them. The four
 * actions first find the viewing or customer that the person may work on, then make their checks,
 * and alter the list last or nearly so. Booked and finished viewings share office.viewings.list,
 * while the customer's order has a status of its own that must keep step with them. Cancelling
 * takes a viewing out of the list instead of giving it another status.
 */
import type { SentViewing } from '../../app/domain/viewings/sentViewings.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, type Asker, page, type Posted, Refusal } from '../answers.ts';
import { DAY, HOUR, minuteOf, momentIn } from '../calendar.ts';
import { writeFollowUp } from '../customers/followUps.ts';
import type { Order } from '../customers/order.ts';
import { customerToRead, customerToWorkOn } from '../customers/whose.ts';
import type { Office } from '../office.ts';
import { endReports, takeReports } from './reports.ts';
import {
  bookingWords,
  finishWords,
  markBooked,
  markEnded,
  storedViewing,
  type Viewing,
  viewingRecord,
} from './viewing.ts';
import { roomToRead, viewingToChange, viewingToRead } from './whose.ts';

/** How long before its time a viewing can be changed, and how long afterwards a new one can be entered. */
const limits = { UPDATE_BAND_LOOK: 2 * HOUR, COMPLETE_BAND_LOOK: 3 * DAY };

type Booking = Omit<SentViewing, 'bandLookRoomNames' | 'clientPhone' | 'remark'> & { remark?: string | null };

/** What the form says, with the checks that hold for every viewing. */
function written(ask: Asker, order: Order, body: Booking) {
  const { roomIds, bandLookOperatorIds: companionIds } = body;
  // The rooms returned here are dropped; the call matters for the refusal it can throw.
  roomIds.forEach((id) => roomToRead(ask, id));
  if (!companionIds.length) throw new Refusal('E0001', '请选择带看人');
  if (!roomIds.length && ['LEASE', 'TRANSACTION'].includes(order.businessSegmentsEnum))
    throw new Refusal('E0001', '请添加带看房源');
  const time = momentIn(body.bandLookTime);
  // NaN compares as false with any number, so an unreadable time would slip through the callers'
  // checks against the clock.
  if (isNaN(time)) throw new Refusal('E0001', '请选择带看时间');
  // Callers copy these fields over a stored viewing, so a remark or position left out of the form
  // clears the old one.
  return {
    time,
    roomIds,
    companionIds,
    remark: body.remark ?? '',
    meetLocation: body.meetLocation,
    latitude: body.latitude ?? null,
    longitude: body.longitude ?? null,
  };
}

function needBooked(viewing: Viewing) {
  if (viewing.bandLookStatus !== 'APPOINT_BAND_LOOK') throw new Refusal('E0001', '该带看已完成或已取消');
}

function openViewing(
  office: Office,
  person: Person,
  order: Order,
  facts: ReturnType<typeof written>,
): Viewing {
  const { list } = office.viewings;
  // The id is one above the highest in the list, and 700001 when the list is empty or holds lower
  // ones. With 6000041 as the highest, the next is 6000042.
  const viewing: Viewing = {
    bandLookId: String(Math.max(700_000, ...list.map(({ bandLookId }) => Number(bandLookId))) + 1),
    orderId: order.orderId,
    bandLookStatus: 'APPOINT_BAND_LOOK',
    bookedAt: Date.now(),
    operatorId: person.id,
    answeredIds: [],
    statusBefore: null,
    ...facts,
  };
  list.unshift(viewing);
  return viewing;
}

export function book(ask: Asker, body: Booking) {
  const { office, person } = ask;
  const order = customerToWorkOn(ask, body.orderId);
  if (order.bandLookStatusEnum) throw new Refusal('E0001', '请先完成已为客户发起的约带看');
  const facts = written(ask, order, body);
  if (facts.time < Date.now()) throw new Refusal('E0001', '选择的时间不能小于当前时间');
  takeReports(ask, order.orderId, body, facts.time);
  markBooked(order, openViewing(office, person, order, facts));
  writeFollowUp(order, person, bookingWords(facts));
  return true;
}

/** Finishes a booked viewing, or enters one that was never booked. */
export function finish(ask: Asker, body: Booking) {
  const { office, person } = ask;
  // With a viewing id, the customer comes from the stored viewing and body.orderId isn't looked
  // at.
  const { viewing: booked, order } = body.bandLookId
    ? viewingToChange(ask, body.bandLookId)
    : { viewing: null, order: customerToWorkOn(ask, body.orderId) };
  const facts = written(ask, order, body);
  if (facts.time > Date.now()) throw new Refusal('E0001', '选择的时间不能大于当前时间');
  // This limit is only for viewings that weren't booked.
  if (!booked && facts.time < Date.now() - limits.COMPLETE_BAND_LOOK)
    throw new Refusal('E0001', '选择的时间不能小于3天');
  if (booked) needBooked(booked);
  // Must run before the form is copied over the viewing, which replaces booked.roomIds. Both lists
  // are passed, so rooms dropped from or added to the booking are covered too.
  if (booked)
    endReports(office, order.orderId, [...booked.roomIds, ...facts.roomIds], {
      bandReportStatus: 'BAND_REPORT_COMPLETE',
      lookTime: facts.time,
    });
  const viewing = booked ?? openViewing(office, person, order, facts);
  // A viewing that was never booked is opened as booked and completed here at once. The search
  // below relies on this, or it would find this same viewing.
  Object.assign(viewing, facts, { bandLookStatus: 'COMPLETE_BAND_LOOK' });
  const next = office.viewings.list.find(
    (one) => one.orderId === order.orderId && one.bandLookStatus === 'APPOINT_BAND_LOOK',
  );
  // An unbooked viewing can be entered while another is still booked. The order's status then
  // stays as it is, and HAD_TAKE_SEE waits in that booking's statusBefore, which cancel passes on.
  if (booked) markEnded(order, 'HAD_TAKE_SEE');
  else if (next) next.statusBefore = 'HAD_TAKE_SEE';
  else order.orderFollowStatusEnum = 'HAD_TAKE_SEE';
  writeFollowUp(order, person, booked ? finishWords(facts) : `补录带看：${minuteOf(facts.time)}`);
  return true;
}

function change(ask: Posted<'/security/order/order/updateBandLook'>) {
  const { person, body } = ask;
  const { viewing, order } = viewingToChange(ask, body.bandLookId);
  needBooked(viewing);
  // Measured against the stored time, not the new one: a viewing at 15:00 can be changed until
  // 13:00. One whose time has passed gives a negative difference and is refused too.
  if (viewing.time - Date.now() < limits.UPDATE_BAND_LOOK) throw new Refusal('E0001', '时间过短,不允许变更');
  const facts = written(ask, order, body);
  if (facts.time < Date.now()) throw new Refusal('E0001', '选择的时间不能小于当前时间');
  takeReports(ask, order.orderId, body, facts.time);
  // Compares with the old time, so it has to come before the copy below. Other changes leave no
  // follow-up.
  if (facts.time !== viewing.time) writeFollowUp(order, person, `变更带看：${minuteOf(facts.time)}`);
  Object.assign(viewing, facts);
  return true;
}

function cancel(ask: Posted<'/security/order/order/cancelBandLook'>) {
  const { office, person, body } = ask;
  const { viewing, order } = viewingToChange(ask, body.bandLookId);
  needBooked(viewing);
  // The viewing was found in this same list, so indexOf can't give -1, which would remove the last
  // entry.
  office.viewings.list.splice(office.viewings.list.indexOf(viewing), 1);
  const { orderFollowStatusEnum: status } = order;
  // A broker may have given him another status since.
  markEnded(order, status === 'DATE_TO_TAKE_SEE' ? viewing.statusBefore : status);
  endReports(office, order.orderId, viewing.roomIds, { bandReportStatus: 'BAND_REPORT_CANCEL' });
  writeFollowUp(order, person, `取消带看：${minuteOf(viewing.time)}`);
  return true;
}

export const viewingAnswers: Answers = {
  'GET /security/order/order/pageBandLook'(ask) {
    const { office, person, query } = ask;
    const order = customerToRead(ask, query.orderId);
    const viewings = office.viewings.list
      .filter(({ orderId }) => orderId === order.orderId)
      .toSorted((one, other) => other.time - one.time);
    // Pages are cut before the records are built, so viewings outside the page cost no work.
    const found = page(viewings, query);
    return { ...found, items: found.items.map((viewing) => viewingRecord(office, viewing, person)) };
  },
  'GET /security/order/order/getBandLookDetail': (ask) =>
    storedViewing(ask.office, viewingToRead(ask, ask.query.bandLookId), ask.person),
  'GET /security/order/order/queryBandLookParameter': () => [
    { id: 'UPDATE_BAND_LOOK', name: String(limits.UPDATE_BAND_LOOK) },
    { id: 'COMPLETE_BAND_LOOK', name: String(limits.COMPLETE_BAND_LOOK) },
  ],
  'POST /security/order/order/appointBandLook': (ask) => book(ask, ask.body),
  'POST /security/order/order/updateBandLook': change,
  'POST /security/order/order/completeBandLook': (ask) => finish(ask, ask.body),
  'POST /security/order/order/cancelBandLook': cancel,
};
