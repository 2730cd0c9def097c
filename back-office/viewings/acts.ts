/*
 * Moves a customer's business on without a request from a signed-in broker. Except for the answer
 * to a cooperation offer, which goes by group and phone number, an act finds the customer first
 * and from him the plan, the viewing or the broker in whose name it books and finishes. If the
 * plan or the booked viewing is missing, it throws a plain Error instead of a Refusal.
 */
import { personWith } from '../account/persons.ts';
import type { Acts, Fields } from '../answers.ts';
import { HOUR, minuteOf } from '../calendar.ts';
import { BUSIEST } from '../customers/books.ts';
import { customerWith } from '../customers/whose.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import { diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { notifyBroker } from '../workbench/notifications/notifyBroker.ts';
import { answer } from './cooperation.ts';
import { planOf, setPlanStatus } from './plans.ts';
import { roomsFor } from './rooms.ts';
import { book, finish } from './viewings.ts';

/** Without an `orderId` it is the customer with the most viewings. */
const orderIn = (office: Office, { orderId = office.customers.list[BUSIEST].orderId }: Fields) =>
  customerWith(office, orderId);

function planIn(office: Office, fields: Fields) {
  const plan = planOf(office, orderIn(office, fields).orderId);
  if (!plan) throw new Error('The customer has no plan.');
  return plan;
}

/** The broker to whom the customer belongs. */
const ownerOf = (office: Office, fields: Fields) =>
  office.account.persons.find(({ id }) => id === orderIn(office, fields).orderPersonId)!;

export const viewingActs: Acts = {
  openPlan(office, fields) {
    const plan = planIn(office, fields);
    // A plan with the status ORDER keeps it, so opening it again doesn't set it back to LOOK.
    if (plan.planStatus !== 'ORDER') setPlanStatus(office, plan, 'LOOK');
    return plan;
  },
  /** The customer marks the rooms of his plan that he wants to see: `roomIds`, or the first one. */
  markRooms(office, fields) {
    const plan = planIn(office, fields);
    // Ids are compared as texts, so 12 matches a room with the id "12". Ids outside the plan have
    // no effect, and an empty list clears all marks.
    const wanted = ((fields.roomIds ?? [plan.rooms[0].roomId]) as unknown[]).map(String);
    plan.rooms = plan.rooms.map((room) => ({ ...room, isOrder: wanted.includes(room.roomId) }));
    plan.markedAt = Date.now();
    setPlanStatus(office, plan, 'ORDER');
    const { orderId, customerName, orderPersonId } = orderIn(office, fields);
    notifyBroker(office, orderPersonId, 'LOOK_ROOM_PLAN_ORDER', { name: customerName, ids: { orderId } });
    return plan;
  },
  bookViewing(office, { hours = 4, ...fields }) {
    const order = orderIn(office, fields);
    const person = ownerOf(office, fields);
    const suited = roomsFor(office, order, diceOf(`act ${order.orderId}`), 2);
    const offered = office.houses.list.filter(isOffered).map(({ roomId }) => roomId);
    // Suited rooms come first, and offered ones fill up to two. The Set drops repeats: suited 7
    // with offered 7, 8 and 9 gives 7 and 8.
    const form = {
      orderId: order.orderId,
      bandLookTime: minuteOf(Date.now() + hours * HOUR),
      roomIds: [...new Set([...suited, ...offered])].slice(0, 2),
      bandLookOperatorIds: [person.id],
      meetLocation: '大堂',
    };
    book({ office, person }, form);
    // Reads the new viewing from the front of the list, so `book` has to put it there.
    return office.viewings.list[0];
  },
  finishViewing(office, fields) {
    const { orderId } = orderIn(office, fields);
    const viewing = office.viewings.list.find(
      (one) => one.orderId === orderId && one.bandLookStatus === 'APPOINT_BAND_LOOK',
    );
    if (!viewing) throw new Error('The customer has no booked viewing.');
    // The stored viewing serves as the form, with the present minute as its time and its
    // companions under the form's field name.
    const form = {
      ...viewing,
      bandLookTime: minuteOf(Date.now()),
      bandLookOperatorIds: viewing.companionIds,
    };
    finish({ office, person: ownerOf(office, fields) }, form);
    return viewing;
  },
  /** The partner with this phone number accepts his share, or refuses it with `accepts: false`. */
  answerCooperation: (office, { cooperationGroupId, phone, accepts = true }) => ({
    result: answer(office, personWith(office, phone).id, cooperationGroupId, accepts),
  }),
};
