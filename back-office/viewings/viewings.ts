import type { Person } from '../account/persons.ts';
import { type Answers, type Ask, type Fields, page, Refusal } from '../answers.ts';
import { DAY, HOUR, minuteOf, momentIn } from '../calendar.ts';
import { writeFollowUp } from '../customers/followUps.ts';
import type { Order } from '../customers/order.ts';
import { seenOrderWith, sharedOrderWith } from '../customers/whose.ts';
import type { Office } from '../office.ts';
import { roomWith } from './rooms.ts';
import { markBooked, markEnded, type Viewing, viewingRecord, viewingWith } from './viewing.ts';

/** How long before a viewing it can still be changed, and how long after it can be written down. */
const limits = { UPDATE_BAND_LOOK: 2 * HOUR, COMPLETE_BAND_LOOK: 3 * DAY };

/** What a booking form says, checked as far as any viewing must hold. */
function written(office: Office, order: Order, body: Fields) {
  const roomIds = ((body.roomIds ?? []) as unknown[]).map(String);
  roomIds.forEach((id) => roomWith(office, id));
  const companionIds = ((body.bandLookOperatorIds ?? []) as unknown[]).map(String);
  if (!companionIds.length) throw new Refusal('E0001', '请选择带看人');
  if (!roomIds.length && ['LEASE', 'TRANSACTION'].includes(order.businessSegmentsEnum))
    throw new Refusal('E0001', '请添加带看房源');
  const time = momentIn(body.bandLookTime);
  if (isNaN(time)) throw new Refusal('E0001', '请选择带看时间');
  return {
    time,
    roomIds,
    companionIds,
    remark: String(body.remark ?? ''),
    meetLocation: String(body.meetLocation ?? ''),
    latitude: body.latitude ?? null,
    longitude: body.longitude ?? null,
  };
}

function needBooked(viewing: Viewing) {
  if (viewing.bandLookStatus !== 'APPOINT_BAND_LOOK') throw new Refusal('E0001', '带看已结束');
}

function openViewing(
  office: Office,
  person: Person,
  order: Order,
  facts: ReturnType<typeof written>,
): Viewing {
  const { list } = office.viewings;
  const viewing: Viewing = {
    bandLookId: String(Math.max(700_000, ...list.map(({ bandLookId }) => Number(bandLookId))) + 1),
    orderId: order.orderId,
    bandLookStatus: 'APPOINT_BAND_LOOK',
    operatorId: person.id,
    answeredIds: [],
    statusBefore: null,
    ...facts,
  };
  list.unshift(viewing);
  return viewing;
}

export function book(ask: Pick<Ask, 'office' | 'person'>, body: Fields) {
  const { office, person } = ask;
  const order = sharedOrderWith(ask, body.orderId);
  if (order.bandLookStatusEnum) throw new Refusal('E0001', '请先完成已为客户发起的约带看');
  const facts = written(office, order, body);
  if (facts.time < Date.now()) throw new Refusal('E0001', '选择的时间不能小于当前时间');
  markBooked(order, openViewing(office, person, order, facts));
  writeFollowUp(order, person, `预约带看：${minuteOf(facts.time)}，${facts.roomIds.length}套房源`);
  return true;
}

/** Finishes a booked viewing, or writes down one that nobody booked. */
export function finish(ask: Pick<Ask, 'office' | 'person'>, body: Fields) {
  const { office, person } = ask;
  const booked = body.bandLookId ? viewingWith(office, body.bandLookId) : null;
  const order = sharedOrderWith(ask, booked?.orderId ?? body.orderId);
  const facts = written(office, order, body);
  if (facts.time > Date.now()) throw new Refusal('E0001', '选择的时间不能大于当前时间');
  // A booked viewing can be finished however long ago it was.
  if (!booked && facts.time < Date.now() - limits.COMPLETE_BAND_LOOK)
    throw new Refusal('E0001', '选择的时间不能小于3天');
  if (booked) needBooked(booked);
  const viewing = booked ?? openViewing(office, person, order, facts);
  Object.assign(viewing, facts, { bandLookStatus: 'COMPLETE_BAND_LOOK' });
  if (booked) markEnded(order, 'HAD_TAKE_SEE');
  else if (!order.bandLookStatusEnum) order.orderFollowStatusEnum = 'HAD_TAKE_SEE';
  writeFollowUp(order, person, `${booked ? '完成' : '补录'}带看：${minuteOf(facts.time)}`);
  return true;
}

function change(ask: Ask) {
  const { office, body } = ask;
  const viewing = viewingWith(office, body.bandLookId);
  const order = sharedOrderWith(ask, viewing.orderId);
  needBooked(viewing);
  if (viewing.time - Date.now() < limits.UPDATE_BAND_LOOK) throw new Refusal('E0001', '时间过短,不允许变更');
  const facts = written(office, order, body);
  if (facts.time < Date.now()) throw new Refusal('E0001', '选择的时间不能小于当前时间');
  Object.assign(viewing, facts);
  return true;
}

function cancel(ask: Ask) {
  const { office, person, body } = ask;
  const viewing = viewingWith(office, body.bandLookId);
  const order = sharedOrderWith(ask, viewing.orderId);
  needBooked(viewing);
  office.viewings.list.splice(office.viewings.list.indexOf(viewing), 1);
  markEnded(order, viewing.statusBefore);
  writeFollowUp(order, person, `取消带看：${minuteOf(viewing.time)}`);
  return true;
}

export const viewingAnswers: Answers = {
  'GET /security/order/order/pageBandLook'(ask) {
    const { office, person, query } = ask;
    const order = seenOrderWith(ask, query.orderId);
    const viewings = office.viewings.list
      .filter(({ orderId }) => orderId === order.orderId)
      .toSorted((one, other) => other.time - one.time);
    const found = page(viewings, query);
    return { ...found, items: found.items.map((viewing) => viewingRecord(office, viewing, person)) };
  },
  'GET /security/order/order/getBandLookDetail'(ask) {
    const viewing = viewingWith(ask.office, ask.query.bandLookId);
    // Whoever comes along knows where to go, though the customer is a colleague's.
    if (!viewing.companionIds.includes(ask.person.id)) seenOrderWith(ask, viewing.orderId);
    return viewingRecord(ask.office, viewing, ask.person);
  },
  'GET /security/order/order/queryBandLookParameter': () => [
    { id: 'UPDATE_BAND_LOOK', name: String(limits.UPDATE_BAND_LOOK) },
    { id: 'COMPLETE_BAND_LOOK', name: String(limits.COMPLETE_BAND_LOOK) },
  ],
  'POST /security/order/order/appointBandLook': (ask) => book(ask, ask.body),
  'POST /security/order/order/updateBandLook': change,
  'POST /security/order/order/completeBandLook': (ask) => finish(ask, ask.body),
  'POST /security/order/order/cancelBandLook': cancel,
};
