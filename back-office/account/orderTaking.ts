import { type Acts, type Answers, Refusal } from '../answers.ts';
import { personWith } from './persons.ts';

export const openOrderTaking = () => ({
  /** Whether a broker takes customers of the platform. Without an entry he has to ask for it first. */
  orderTaking: new Map([
    ['1001', { status: true }],
    ['1005', { status: false }],
  ]),
});

export const orderTakingAnswers: Answers = {
  'GET /security/order/order/getOrderTakeDetail': ({ office, person }) =>
    office.account.orderTaking.get(person.id),

  'POST /security/order/order/changeOrderTakeStatus'({ office, person, body: { status } }) {
    const record = office.account.orderTaking.get(person.id);
    if (!record) throw new Refusal('E0001', '首次接单请联系运营进行操作');
    record.status = status === true;
  },
};

export const orderTakingActs: Acts = {
  /** The platform lets a broker take its customers for the first time. */
  openOrderTaking(office, { phone, status = true }) {
    office.account.orderTaking.set(personWith(office, phone).id, { status });
  },
};
