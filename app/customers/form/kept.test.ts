/*
 * Checks that `overNewest`, given the rules in `merging`, combines a broker's input with a newer
 * version of the same customer. Each case passes the newest form, then the broker's form with the
 * one he started from and the parts he entered. The last test covers the names from `recordOf`.
 */
import { overNewest } from '../../widgets/forms/newest/overNewest';
import { type CustomerForm, newPhone } from './customerForm';
import { merging, recordOf } from './kept';
import { fromOrder } from './sources/order';
import { formWith, sharedOrder } from './testing/forms';

const given = formWith(fromOrder(sharedOrder, '1'));
const [left, right] = given.phones;
const added = newPhone('13700000009');
/**
 * The same number as `added`, but known to the server. The two have no common `stored`, so only
 * the bare number shows that they are one phone.
 */
const stored = { ...added, stored: added.phone };
/**
 * A new `stored` number makes this a further phone, not a changed `right`.
 */
const found = { ...right, stored: '13700000004', phone: '13700000004' };

it.each([
  ['the broker has added one', [left, right, added], [left, right], ['…02', '…03', '…09']],
  ['he has taken one out', [left], [left, right], ['…02']],
  ['a colleague has found one', [left, right, added], [left, right, found], ['…02', '…03', '…09', '…04']],
  ['a colleague has taken one out', [left, right, added], [right], ['…03', '…09']],
  [
    'the answer to the last save was lost',
    [left, right, added],
    [left, right, stored],
    ['…02', '…03', '…09'],
  ],
])('has all numbers of a customer when %s', (_, phones, now, shown) => {
  const form = { ...given, phones };
  const merged = overNewest({ ...given, phones: now }, { form, given, entered: [{ phones }] }, merging);
  // The order counts here: the broker's own list comes first, and a number that only the newest
  // version has follows it, as …04 after …09.
  expect(merged.phones.map(({ phone }) => phone.replace('137000000', '…'))).toEqual(shown);
});

it.each<[string, Partial<CustomerForm>, Partial<CustomerForm>, Partial<CustomerForm>]>([
  [
    'what each of two brokers has entered',
    { companyName: '溪山' },
    { customerName: '王芳', maxArea: '300' },
    { companyName: '溪山', customerName: '王芳', maxArea: '300' },
  ],
  [
    'no region of another city',
    { intentionRegionIds: '7', intentionRegionNames: '南山区' },
    {
      intentionCityId: '2',
      intentionCityName: '广州',
      intentionRegionIds: '20',
      intentionRegionNames: '天河区',
    },
    { intentionCityId: given.intentionCityId, intentionRegionIds: '7', intentionRegionNames: '南山区' },
  ],
])('keeps %s', (_, own, others, kept) => {
  // His part is laid over `given` as it is, without `followCustomer`, and is also listed as the
  // one change he entered.
  const entered = { form: { ...given, ...own }, given, entered: [own] };
  expect(overNewest({ ...given, ...others }, entered, merging)).toMatchObject(kept);
});

it('keeps the forms for two plans apart', () => {
  // Both orders of rooms 1 and 2 must lead to the same unfinished input, and another room to a
  // different one.
  const record = (...roomIds: string[]) => recordOf({ type: 'plan', planDetail: {}, roomIds });
  expect(record('1', '2')).toBe(record('2', '1'));
  expect(record('1', '2')).not.toBe(record('1', '3'));
});
