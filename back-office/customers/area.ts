import { type Answers, type Ask, page, Refusal, withRight } from '../answers.ts';
import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { openCustomers } from './books.ts';
import { contractAnswers } from './contracts.ts';
import { choiceAnswers } from './labels.ts';
import { progressAnswers } from './progress.ts';
import { recommendationAnswers } from './recommendations.ts';
import { detailRecord, followRecord, listRecord } from './records.ts';
import { savingAnswers } from './saving.ts';
import { findOrders, isShared, orderWith, sorted } from './search.ts';
import { sourceAnswers } from './sources.ts';

const orderAsked = ({ office, query }: Ask) => orderWith(office, query.orderId);

const answers: Answers = {
  'GET /security/order/order/pageOrderKiv': withRight('KIV_ORDER_SELECT', (ask) => {
    const found = page(sorted(findOrders(ask, ask.query), ask.query.orderSortEnum), ask.query);
    return { ...found, items: found.items.map((order) => listRecord(order, ask.person)) };
  }),

  /** How many of the customers that the rest of the filters leave are urgent. */
  'GET /security/order/order/getOrderRequirementStatistics': withRight('KIV_ORDER_SELECT', (ask) => {
    const { orderRequirementTypeEnum, orderRequirementTypeEnums, ...query } = ask.query;
    const orders = findOrders(ask, { orderFollowTypeEnum: 'FOLLOWING', ...query });
    const amount = (type: string) => orders.filter((order) => order.orderRequirementTypeEnum === type).length;
    return { urgencyAmount: amount('URGENCY'), priorityAmount: amount('PRIORITY') };
  }),

  'GET /security/order/order/getOrderDetail': withRight('KIV_ORDER_SELECT', (ask) =>
    detailRecord(orderAsked(ask), ask.person, ask.query.edit === 'true'),
  ),

  'GET /security/order/order/getThirdPlatformAccount'(ask) {
    const order = orderAsked(ask);
    if (!isShared(order, ask.person)) throw new Refusal('E0007', '权限不足');
    return order.orderThirdPlatformAccount;
  },

  /** By name, phone or staff number. */
  'GET /security/order/order/queryPortPersonInfo'({ office, query: { value = '' } }) {
    const { persons } = office.account;
    const found =
      persons.find(({ name, phone, shortId }) => [name, phone, shortId].includes(value)) ??
      persons.find(({ name }) => value && name.includes(value));
    return found ? { id: found.id, name: found.name, positionName: found.positionName } : null;
  },

  'GET /security/followinfo/followinfo/pageOrderFollowInfo'(ask) {
    const found = page(orderAsked(ask).followUps, ask.query);
    return { ...found, items: found.items.map(followRecord) };
  },
};

export const customers: Area<typeof openCustomers> = {
  open: openCustomers,
  answers: joined(
    answers,
    choiceAnswers,
    savingAnswers,
    sourceAnswers,
    progressAnswers,
    contractAnswers,
    recommendationAnswers,
  ),
};
