/*
 * Decides what a tap on a notification opens. findTarget reads the ids out of the record, takes
 * the first rule that matches and hands it the id it needs. The rule loads or checks what its
 * screen requires and returns a function, so nothing is opened until the caller runs it. Failures
 * while loading reach the caller as a rejected promise, before any navigation.
 */
import { leases } from '../../../business/houses/leases';
import { listChanged } from '../../../business/recordChanged';
import {
  findHouse,
  findPlan,
  openAppeal,
  openComplaint,
  openCustomer,
  openHouse,
} from '../../../business/targets/openTargets';
import { readDetails } from '../../../business/targets/readDetails';
import { emit } from '../../../core/events';
import { Explained } from '../../../core/http/failures';
import { get } from '../../../core/http/request';
import { push } from '../../../core/navigation/navigation';
import { guard } from '../../../core/session/permissions';
import type { NotifyPageType, NotifyRecord } from '../../../domain/workbench/notifications';

/**
 * roomTentSaleType is no id, but travels with roomId to tell a sale from a lease.
 */
type IdName =
  | 'roomId'
  | 'roomNo'
  | 'orderId'
  | 'complaintId'
  | 'appealId'
  | 'appointId'
  | 'committeeId'
  | 'roomTentSaleType';

/** The ids in a notification, by their names. */
type Related = Partial<Record<IdName, string>>;

/**
 * What a rule may look at. The category comes from the caller of findTarget, not from the record.
 */
type Case = { category: NotifyPageType; notification: NotifyRecord; about: Related };
type Opener = () => void;

/** The ids, with the one that the rule needs as `id`. */
type Subject = Related & { id: string };

type Rule = {
  matches: (notified: Case) => boolean;
  /** The id without which there is nothing to open. */
  needs?: IdName;
  /** Loads what the screen needs, and returns a function that opens it. */
  find: (about: Subject, notification: NotifyRecord) => Opener | Promise<Opener | undefined>;
};

/**
 * Falls back to an empty object, so that the rules can look up an id without checking first.
 */
export const readRelated = ({ relateInfo }: Pick<NotifyRecord, 'relateInfo'>): Related =>
  readDetails(relateInfo) ?? {};

const typed =
  (...types: string[]) =>
  ({ notification }: Case) =>
    types.includes(notification.notifyTypeEnum);

const inCategory =
  (...categories: NotifyPageType[]) =>
  ({ category }: Case) =>
    categories.includes(category);

/** For screens that need nothing loaded first. */
const opens =
  (open: (about: Subject, notification: NotifyRecord) => void): Rule['find'] =>
  (about, notification) =>
  () =>
    open(about, notification);

/**
 * Opens the house without looking first whether it is still on the market, unlike findStillThere.
 */
const findOwnHouse = opens(({ id: roomId, roomTentSaleType }) =>
  openHouse({ roomId, roomTentSaleType }, 'myHouse'),
);

/**
 * Goes through findHouse before there is an opener, so a house that is off the market ends in a
 * message and not on its screen.
 */
const findStillThere =
  (pageType?: 'myHouse'): Rule['find'] =>
  ({ id: roomId, roomTentSaleType }) =>
    findHouse({ roomId, roomTentSaleType }, pageType);

/** The first matching rule decides, so their order counts. */
const rules: Rule[] = [
  {
    matches: typed('ORDER_ALLOCATE'),
    find: opens(() => {
      // This rule needs no id, so it also works for a notification without any. The changes are
      // announced when the opener runs, not when it is found.
      listChanged.customer(true);
      emit('refreshHome');
      void guard('KIV_ORDER_SELECT', () => push('CustomerList'));
    }),
  },
  {
    matches: typed(
      'ROOM_AUDIT_PASS',
      'ROOM_NOTE_AUDIT_PASS',
      'ROOM_NOTE_AUDIT_REJECT',
      'EXPAND_CONFIRM_INVALID',
    ),
    needs: 'roomId',
    find: findStillThere(),
  },
  {
    // A colleague asks to take his house off the market: only there can he answer.
    matches: typed('APPLY_INVALID', 'APPLY_INVALID_CONFIRM_DELAY'),
    needs: 'roomId',
    find: findStillThere('myHouse'),
  },
  {
    matches: typed('LACK_OF_EVIDENCE'),
    needs: 'roomId',
    find: findEvidence,
  },
  {
    matches: typed(
      'ATTACHE_CONFIRM_VALID',
      'ATTACHE_CONFIRM_INVALID',
      'APPOINT_UPDATE',
      'AUTO_OFF_THE_SHELF',
      'ROOM_AUDIT_REJECT',
      'APPOINT_REMOVE',
      'ROOM_UPDATE',
      'ROOM_NOTE_DELETE',
      'VERIFY_ROOM',
      'VERIFY_REJECT',
      'VERIFY_PASS',
      'TO_VERIFY',
      'VERIFY_REMIND',
      'EDIT_MAJOR_CONTACT',
    ),
    needs: 'roomId',
    find: findOwnHouse,
  },
  {
    matches: inCategory('COMPLAINT'),
    needs: 'complaintId',
    find: opens(({ id }) => openComplaint(id)),
  },
  {
    matches: typed('APPOINT_AUDIT_REJECT'),
    needs: 'appointId',
    find: opens((_about, notification) =>
      push('AuditDetails', { msgItem: notification, eventName: 'refreshMsgMenu' }),
    ),
  },
  {
    matches: typed(
      'ROOM_APPEAL_VALID',
      'ROOM_APPEAL_INVALID',
      'ROOM_APPEAL_LACK_OF_EVIDENCE',
      'ROOM_REVIEW_APPEAL_VALID',
      'ROOM_REVIEW_APPEAL_INVALID',
    ),
    needs: 'appealId',
    find: opens(({ id }) => openAppeal(id)),
  },
  {
    matches: typed('SAAS_ROOM_REPORT_NOTICE'),
    needs: 'orderId',
    find: opens(({ id: orderId }) => openCustomer({ orderId })),
  },
  {
    matches: typed('COMMITTEE_UPDATE'),
    needs: 'committeeId',
    find: opens(({ id: committeeId, roomNo = '', roomId = '' }) =>
      push('CommissionForm', { pageType: 'EDIT', roomKivDetail: { roomNo, roomId, committeeId } }),
    ),
  },
  { matches: typed('LOOK_ROOM_PLAN_ORDER'), needs: 'orderId', find: ({ id }) => findPlan(id) },
  {
    // Takes whatever type the rules above left over in these two categories. COMMITTEE_UPDATE in
    // ENTRUST has already gone to its form by then. With { orderId: '5' } and no roomId the search
    // still stops here and ends in the message, not at the order rule below.
    matches: (notified) => inCategory('ENTRUST', 'ROLE')(notified) && !!notified.notification.relateInfo,
    needs: 'roomId',
    find: findOwnHouse,
  },
  {
    // The last resort for types that no rule names: an unknown type in TRADE with { orderId: '5' }
    // opens that customer. Above the others it would take every notification that also carries an
    // orderId.
    matches: ({ about }) => !!about.orderId,
    needs: 'orderId',
    async find({ id: orderId }) {
      // Fails if the broker may no longer see the customer.
      await get('/security/order/order/canGetInOrderDetail', { orderId });
      return () => openCustomer({ orderId });
    },
  },
];

/** Returns a function that opens what a notification is about, if there is anything. */
export async function findTarget(notification: NotifyRecord, category: NotifyPageType) {
  const about = readRelated(notification);
  const rule = rules.find(({ matches }) => matches({ category, notification, about }));
  if (!rule) return;
  // Empty if the rule needs no id, and also if the needed one is missing or null. The next line
  // tells these two apart.
  const id = (rule.needs && about[rule.needs]) ?? '';
  // `id` is added to a copy of the ids, so a rule can still read the others, such as roomNo beside
  // committeeId.
  if (id || !rule.needs) return rule.find({ ...about, id }, notification);
  // The row says that there is something to open.
  if (Object.keys(about).length) throw new Explained('该消息没有可查看的详情');
}

/**
 * Declared as a function because the rules above already refer to it when the module loads.
 * Whatever isn't 'SALE', a missing type included, is treated as 'RENT', which also picks the path
 * of the request.
 */
async function findEvidence({ id: roomId, roomTentSaleType }: Subject) {
  const leaseTypeEnum = roomTentSaleType === 'SALE' ? 'SALE' : 'RENT';
  const house = await get(leases[leaseTypeEnum].record, { roomId, imgSize: '750x556' });
  // leaseTypeEnum comes after the loaded fields, so it wins over a field of the same name.
  return () => push('AdduceEvidence', { roomKivDetail: { ...house, leaseTypeEnum } });
}
