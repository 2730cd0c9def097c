/*
 * Takes a real entry from the order list, enters it as a form again and looks it up, first
 * unchanged and then with one wish altered.
 */
import { APIS } from '../../../core/http/apis';
import { get } from '../../../core/http/request';
import { showScreen } from '../../../testing/showScreen';
import { emptyForm, known } from '../customerForm';
import { findCustomer } from './findCustomer';

it('takes nobody for saved who has told another wish in the same call', async () => {
  await showScreen('Setting');
  const { items } = await get(APIS.pageOrderKiv, { orderFollowTypeEnum: 'FOLLOWING' });
  // These four have other names in the form or are the expected result; the rest passes through
  // `known` as wishes.
  const { orderId, linkManName, linkManTelephone, callTimeDesc, ...wishes } = items.find(
    (one) => one.linkManTelephone,
  )!;
  const sent = {
    ...emptyForm('new'),
    ...known(wishes),
    customerName: linkManName,
    callerNumber: linkManTelephone!,
    callTime: callTimeDesc!,
  };
  const find = (more = {}) => findCustomer({ ...sent, ...more }, new AbortController().signal);
  expect(await find()).toBe(orderId);
  // Name, number and call time still match, so only the comparison of the wishes can reject the
  // order.
  expect(await find({ intentionRegionIds: 'elsewhere' })).toBeUndefined();
});
