/*
 * Handles groups of brokers who share the commission for a customer. Saved shares are checked and
 * stored as an offer that every partner has yet to answer; the last consent puts the group in
 * force. A change and an answer both rewrite the order's `cooperatorIds` from all its groups, so a
 * value set there by hand is lost at the next one.
 */
import { type ConfirmStatus, MOST_COOPERATORS, MOST_GROUPS } from '../../app/domain/viewings/cooperation.ts';
import type { SentShares } from '../../app/domain/viewings/sentViewings.ts';
import { nameOf } from '../account/persons.ts';
import { type Answers, type Asker, Refusal } from '../answers.ts';
import type { Order } from '../customers/order.ts';
import { customerToRead, customerWith, ownCustomer } from '../customers/whose.ts';
import type { Office } from '../office.ts';
import { type Group, groupDetail, groupRecord, groupWith, todoIdOf, todoOf } from './group.ts';
import { notifyBroker } from '../workbench/notifications/notifyBroker.ts';
import { groupToChange, groupToRead } from './whose.ts';

/** Refuses shares unless everybody is named once and they add up to 100 percent. */
function sharesIn({ account }: Office, ownerId: string, { oriration, cooperatorList }: SentShares) {
  // The owner goes first, and the destructuring at the end relies on that. A text that is no
  // number becomes NaN, which `isShare` refuses.
  const shares = [
    { personId: ownerId, ration: Number(oriration) },
    ...cooperatorList.map(({ cooperatorId, ration }) => ({ personId: cooperatorId, ration: Number(ration) })),
  ];
  const isKnown = ({ personId }: (typeof shares)[number]) =>
    account.persons.some(({ id }) => id === personId);
  // Whole percents from 1 to 99: 50, 25 and 25 pass, but 33.5 and 66.5 don't, although they add up
  // to 100.
  const isShare = ({ ration }: (typeof shares)[number]) =>
    Number.isInteger(ration) && ration > 0 && ration < 100;
  // The owner counts in the length, so there may be one to MOST_COOPERATORS partners.
  if (!shares.every(isKnown) || shares.length < 2 || shares.length > MOST_COOPERATORS + 1)
    throw new Refusal('E0001', '请选择合作人');
  // The owner is among the shares, so this also keeps him from being his own partner.
  if (new Set(shares.map(({ personId }) => personId)).size < shares.length)
    throw new Refusal('E0001', '有重复人员，请重新选择合作人');
  if (!shares.every(isShare) || shares.reduce((sum, { ration }) => sum + ration, 0) !== 100)
    throw new Refusal('E0001', '分佣比例总和需要等于100%');
  const [owner, ...cooperators] = shares;
  return {
    ration: owner.ration,
    cooperators: cooperators.map((share) => ({ ...share, status: 'WAIT_CONFIRM_STATUS' as ConfirmStatus })),
  };
}

/** Who works with the customer through this group: everybody once it is in force, and whoever was in it before. */
const partnersIn = ({ cooperators, effectTime, formerIds = [] }: Group) =>
  cooperators
    .filter(
      ({ personId, status }) => effectTime || (formerIds.includes(personId) && status !== 'REJECT_STATUS'),
    )
    .map(({ personId }) => personId);

/**
 * Works from all groups of the customer: a partner who drops out of one stays as long as another
 * still counts him, and the Set names him once.
 */
function updatePartners({ viewings }: Office, order: Order) {
  const groups = viewings.groups.filter(({ orderId }) => orderId === order.orderId);
  order.cooperatorIds = [...new Set(groups.flatMap(partnersIn))];
}

function save(ask: Asker & { body: SentShares }) {
  const { office, body } = ask;
  const { groups } = office.viewings;
  const { group: known, order } = body.cooperationGroupId
    ? groupToChange(ask, body.cooperationGroupId)
    : { group: null, order: ownCustomer(ask, body.orderId) };
  if (order.orderFollowTypeEnum === 'DEAL') throw new Refusal('E0001', '客户已成交');
  const shares = sharesIn(office, order.orderPersonId, body);
  // After a change all partners have to agree again.
  const asked = { ...shares, createTime: Date.now(), effectTime: null };
  if (known) {
    // The arguments are evaluated before anything is assigned, so `partnersIn` still sees the old
    // group. If A and B were in force, both become `formerIds` and stay while they are asked
    // again; a partner whom the new shares leave out goes at once. The higher `changes` gives the
    // to-dos new ids, so `answer` can tell a reply to the old offer.
    Object.assign(known, asked, { formerIds: partnersIn(known), changes: (known.changes ?? 0) + 1 });
    updatePartners(office, order);
    return true;
  }
  if (groups.filter(({ orderId }) => orderId === order.orderId).length >= MOST_GROUPS)
    throw new Refusal('E0001', '最多三个合作组');
  // Without `effectTime` and `formerIds` nobody joins the customer yet, so his partners need no
  // update. The id follows from the length of the list: after three groups comes 900004. It stays
  // unique only while no group is removed.
  groups.push({ cooperationGroupId: String(900_001 + groups.length), orderId: order.orderId, ...asked });
  return true;
}

/**
 * Once all partners have agreed, they work with the customer, too. `todoId` names the offer that the partner has
 * read: the owner may have changed it since.
 */
export function answer(
  office: Office,
  personId: string,
  groupId: unknown,
  accepts: boolean,
  todoId?: string,
) {
  const group = groupWith(office, groupId);
  const share = group.cooperators.find((one) => one.personId === personId);
  if (!share) throw new Refusal('E0007', '您不在该合作组中');
  // Checked only if an id is given; the act `answerCooperation` answers without one.
  if (todoId && todoId !== todoIdOf(group, personId))
    throw new Refusal('E0001', '分佣比例已变更，请刷新后重新确认');
  if (share.status !== 'WAIT_CONFIRM_STATUS') throw new Refusal('E0001', '该合作已处理');
  share.status = accepts ? 'CONFIRM_STATUS' : 'REJECT_STATUS';
  const order = customerWith(office, group.orderId);
  notifyBroker(office, order.orderPersonId, accepts ? 'COOPERATION_CONFIRM' : 'COOPERATION_REJECT', {
    name: nameOf(office, personId),
    ids: { orderId: order.orderId },
  });
  // One refusal keeps the group out of force until its shares are changed. The time has to be set
  // before `updatePartners`, which would otherwise still leave out new partners.
  if (group.cooperators.every(({ status }) => status === 'CONFIRM_STATUS')) group.effectTime = Date.now();
  updatePartners(office, order);
  return true;
}

const asksFor = (personId: string) => (group: Group) =>
  group.cooperators.some((one) => one.personId === personId && one.status === 'WAIT_CONFIRM_STATUS');

/**
 * Accepting takes the boolean true in `operation`; anything else, even the text "true", counts as
 * a refusal.
 */
export const cooperationAnswers: Answers = {
  'GET /security/order/order/queryCooperationList'(ask) {
    const order = customerToRead(ask, ask.query.orderId);
    return ask.office.viewings.groups
      .filter(({ orderId }) => orderId === order.orderId)
      .map((group) => groupRecord(ask.office, ask.person, group));
  },
  'GET /security/order/order/queryCooperationDetail': (ask) =>
    groupDetail(ask.office, ask.person, groupToRead(ask, ask.query.cooperationGroupId)),
  'GET /security/order/order/queryCooperator': ({ office, query: { cooperatorName = '' } }) =>
    office.account.persons
      .filter(({ name }) => name.includes(String(cooperatorName).trim()))
      .map(({ id, name, orgName }) => ({ cooperatorId: id, cooperatorName: name, cooperatorOrg: orgName })),
  'POST /security/order/order/addCooperationGroup': save,
  'GET /security/order/order/pageTodoForCooperation': ({ office, person }) =>
    office.viewings.groups.filter(asksFor(person.id)).map((group) => todoOf(office, person, group)),
  'POST /security/order/order/cooperationAcceptOrReject': ({ office, person, body }) =>
    answer(office, person.id, body.cooperationGroupId, body.operation === true, body.todoId),
};
