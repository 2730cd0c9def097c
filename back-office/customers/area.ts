/*
 * Answers requests about a broker's customers: the list, the urgency counts, single records, their
 * follow-ups and a search for colleagues. List and counts share `findCustomers`, so the same
 * filters apply to both. Requests for one customer go through `customerToRead` or
 * `customerToWorkOn` before anything is returned. The exported area joins these answers with those
 * of the neighbouring modules.
 */
import { type Answers, page, withRight } from '../answers.ts';
import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { openCustomers } from './books.ts';
import { contractAnswers } from './contracts.ts';
import { choiceAnswers } from './labels.ts';
import { progressAnswers } from './progress.ts';
import { recommendationAnswers } from './recommendations.ts';
import { detailRecord, followRecord, listRecord } from './records.ts';
import { savingAnswers } from './saving.ts';
import { findCustomers, sorted } from './search.ts';
import { customerToRead, customerToWorkOn } from './whose.ts';

const answers: Answers = {
  'GET /security/order/order/pageOrderKiv': withRight('KIV_ORDER_SELECT', (ask) => {
    const found = page(sorted(findCustomers(ask, ask.query), ask.query.orderSortEnum), ask.query);
    return { ...found, items: found.items.map((order) => listRecord(order, ask.person)) };
  }),

  /** How many of the customers are urgent, among those whom the other filters find. */
  'GET /security/order/order/getOrderRequirementStatistics': withRight('KIV_ORDER_SELECT', (ask) => {
    // Both urgency filters are taken out, or choosing one level would bring the count of the other
    // to zero.
    const { orderRequirementTypeEnum, orderRequirementTypeEnums, ...query } = ask.query;
    // FOLLOWING is only a default: it stands before the spread, so a type in the query replaces
    // it.
    const orders = findCustomers(ask, { orderFollowTypeEnum: 'FOLLOWING', ...query });
    const amount = (type: string) => orders.filter((order) => order.orderRequirementTypeEnum === type).length;
    return { urgencyAmount: amount('URGENCY'), priorityAmount: amount('PRIORITY') };
  }),

  'GET /security/order/order/getOrderDetail': (ask) =>
    detailRecord(customerToRead(ask, ask.query.orderId), ask.person, ask.query.edit === 'true'),

  'GET /security/order/order/getThirdPlatformAccount': (ask) =>
    customerToWorkOn(ask, ask.query.orderId).orderThirdPlatformAccount,

  'GET /security/order/order/queryPortPersonInfo'({ office, query: { value = '' } }) {
    const { persons } = office.account;
    // A full match on name, phone or short id wins over a partial name, wherever it stands in the
    // list. The partial search needs a value, because every name includes the empty string.
    const found =
      persons.find(({ name, phone, shortId }) => [name, phone, shortId].includes(value)) ??
      persons.find(({ name }) => value && name.includes(value));
    return found ? { id: found.id, name: found.name, positionName: found.positionName } : null;
  },

  'GET /security/followinfo/followinfo/pageOrderFollowInfo'(ask) {
    const found = page(customerToRead(ask, ask.query.orderId).followUps, ask.query);
    return { ...found, items: found.items.map(followRecord) };
  },
};

export const customers: Area<typeof openCustomers> = {
  open: openCustomers,
  answers: joined(
    answers,
    choiceAnswers,
    savingAnswers,
    progressAnswers,
    contractAnswers,
    recommendationAnswers,
  ),
};
