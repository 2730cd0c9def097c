/*
 * Keeps the viewing plans of customers: reads them for display, saves new ones and updates
 * existing ones. A customer has at most one plan saved here, and `planOf` finds it by his order
 * id. `save` and `update` both check the rooms through `roomsIn` before they change anything, then
 * set the status through `setPlanStatus`, which keeps the plan and the customer in step. For
 * reading, `planRecord` looks up the rooms afresh, so the plan itself stores no more than their
 * ids, marks and reasons.
 */
import {
  type BusinessLeaseType,
  businessLeaseTypes,
  MOST_PLAN_ROOMS,
  type PlanRoom,
  type PlanStatus,
  planStatuses,
  type ViewingPlanRecord,
} from '../../app/domain/viewings/viewingPlans.ts';
import type { BusinessSegment, RequirementType } from '../../app/domain/customers/customers.ts';
import type { SentPlan } from '../../app/domain/viewings/sentViewings.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, type Asker, Refusal, withRight } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import type { Order } from '../customers/order.ts';
import { customerToHelp, customerToRead, customerWith } from '../customers/whose.ts';
import { listRow } from '../houses/lists/listRecord.ts';
import { offeredRecord } from '../houses/shared-offices/products.ts';
import type { Office } from '../office.ts';
import { hasEntry } from '../tables/entries.ts';
import { isProduct, roomWith } from './rooms.ts';
import { planToChange, roomToRead } from './whose.ts';

export type Plan = {
  id: string;
  orderId: string;
  planTitle: string;
  planStatus: PlanStatus;
  businessLeaseTypeEnum: BusinessLeaseType;
  updateTime: number;
  /** When the customer last marked rooms. */
  markedAt?: number;
  rooms: readonly { roomId: string; isOrder: boolean; reason: string }[];
};

/** The kind of plan that suits the customer; null for factories and new houses, which have no plans. */
export function leaseTypeFor(order: Order): BusinessLeaseType | null {
  if (order.intentionType === 'SHARE') return 'SHARE';
  const segments: Partial<Record<BusinessSegment, string>> = { LEASE: 'RENT', TRANSACTION: 'SALE' };
  const requirements: Partial<Record<RequirementType, string>> = { GARDEN: 'BUILDING', SHOP: 'SHOP' };
  const { requirementTypeEnum: requirement, businessSegmentsEnum: segment } = order;
  // GARDEN with LEASE gives BUILDING_RENT. A requirement or segment without an entry leaves its
  // part empty, as in `_RENT`, and the lookup below turns such a name into null.
  const type = [requirement && requirements[requirement], segments[segment]].join('_');
  return type in businessLeaseTypes ? (type as BusinessLeaseType) : null;
}

/**
 * The id is turned into a string first, so a number from a request finds its plan too.
 */
export const planOf = ({ viewings }: Office, orderId: unknown) =>
  viewings.plans.find((plan) => plan.orderId === String(orderId));

function roomOf(
  office: Office,
  person: Person,
  { roomId, ...recommendation }: Plan['rooms'][number],
): PlanRoom {
  const room = roomWith(office, roomId);
  // The recommendation is spread last, so the plan's own mark and reason win over fields of the
  // same name in the record.
  return isProduct(room)
    ? { ...offeredRecord(room), ...recommendation }
    : { ...listRow(room, person), ...recommendation };
}

const planRecord = (office: Office, person: Person, plan: Plan): ViewingPlanRecord => ({
  id: plan.id,
  planTitle: plan.planTitle,
  planStatus: plan.planStatus,
  businessLeaseTypeEnum: plan.businessLeaseTypeEnum,
  updateTime: plan.updateTime,
  updateTimeDesc: minuteOf(plan.updateTime),
  roomList: plan.rooms.map((room) => roomOf(office, person, room)),
});

/** Lists of customers show the status, too. */
export function setPlanStatus(office: Office, plan: Plan, status: PlanStatus) {
  // The status is held twice, in the plan and in the customer's record. Changing one without the
  // other would make lists disagree with the plan.
  plan.planStatus = status;
  customerWith(office, plan.orderId).planStatus = status;
}

type Saving = Asker & { body: SentPlan };

function roomsIn(ask: Saving): Plan['rooms'] {
  const { roomIds: rooms } = ask.body;
  if (!rooms.length) throw new Refusal('E0001', '请选择房源');
  if (rooms.length > MOST_PLAN_ROOMS) throw new Refusal('E0001', `最多选择${MOST_PLAN_ROOMS}套房源`);
  // The result is not used: the call is there to check each room before the list is stored.
  rooms.forEach(({ roomId }) => roomToRead(ask, roomId));
  return rooms;
}

/**
 * Null stands for a missing or unknown status. `save` then falls back to CREATE, and `update` to
 * the status the plan has.
 */
const statusIn = ({ lookRoomPlanStatusEnum: status }: SentPlan) =>
  hasEntry(planStatuses, status) ? status : null;

function save(ask: Saving) {
  const { office, body } = ask;
  const order = customerToHelp(ask, body.orderId);
  // `planOf` returns the first match, so a second plan for the same customer would never be found.
  if (planOf(office, order.orderId)) throw new Refusal('E0001', '该客户已有看房方案');
  // The number follows from how many plans there are: with 9 stored, the next is 800010. This
  // holds as long as plans are not removed. The lease type is the one sent, else the one that
  // suits the customer, else BUILDING_RENT. If `roomsIn` refuses, the plan has not been stored
  // yet.
  const plan: Plan = {
    id: String(800_001 + office.viewings.plans.length),
    orderId: order.orderId,
    planTitle: body.planTitle,
    planStatus: 'CREATE',
    businessLeaseTypeEnum: body.businessLeaseTypeEnum ?? leaseTypeFor(order) ?? 'BUILDING_RENT',
    updateTime: Date.now(),
    rooms: roomsIn(ask),
  };
  office.viewings.plans.push(plan);
  setPlanStatus(office, plan, statusIn(body) ?? 'CREATE');
  return plan.id;
}

function update(ask: Saving) {
  const { office, body } = ask;
  const plan = planToChange(ask, body.planId);
  // All new values are worked out before `assign` writes any, so a refusal by `roomsIn` leaves the
  // plan as it was, and `markedAt` falls back to the old `updateTime`. An empty lease type keeps
  // the old one, while an empty title is taken over, since only a missing one falls back.
  Object.assign(plan, {
    rooms: roomsIn(ask),
    planTitle: body.planTitle ?? plan.planTitle,
    businessLeaseTypeEnum: body.businessLeaseTypeEnum || plan.businessLeaseTypeEnum,
    updateTime: Date.now(),
    // Plans that were marked before the office opened don't tell when.
    markedAt: plan.markedAt ?? plan.updateTime,
  });
  setPlanStatus(office, plan, statusIn(body) ?? plan.planStatus);
  return plan.id;
}

export const planAnswers: Answers = {
  'GET /security/lookRoomPlan/lookRoomPlan/getLookRoomPlanDetail': withRight('KIV_LOOK_ROOM_PLAN', (ask) => {
    // Access to the customer is checked first, whether or not he has a plan. Without one the
    // answer is null, not a refusal.
    const plan = planOf(ask.office, customerToRead(ask, ask.query.id).orderId);
    return plan ? planRecord(ask.office, ask.person, plan) : null;
  }),
  'POST /security/lookRoomPlan/lookRoomPlan/saveLookRoomPlan': withRight('KIV_LOOK_ROOM_PLAN', save),
  'POST /security/lookRoomPlan/lookRoomPlan/updateLookRoomPlan': withRight('KIV_LOOK_ROOM_PLAN', update),
};
