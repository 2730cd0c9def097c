/*
 * Checks how one broker's unsaved changes and a colleague's saved ones come together in a single
 * form. Both start from `given`: the broker's part goes through `followCustomer` and `editsOf`,
 * and `layOver` puts the resulting edits on `given` with the colleague's part. `shape` decides
 * which phones count as the same and which fields move as a group. The last test covers the name
 * that keeps unfinished input apart.
 */
import { editsOf } from '../../widgets/forms/record/edits';
import { layOver } from '../../widgets/forms/record/layOver';
import { type CustomerForm, newPhone } from './customerForm';
import { recordOf, shape } from './customerRecord';
import { followCustomer } from './followCustomer';
import { fromOrder } from './sources/order';
import { formWith, sharedOrder } from './testing/forms';

const given = formWith({
  ...fromOrder(sharedOrder, '1'),
  variant: 'edit',
  businessSegmentsEnum: 'LEASE',
  intentionType: 'NORMAL',
  minArea: '100',
  minTotalRent: '9000',
  minUnitRent: '90',
});
/** What the broker's form becomes once the server has another version. */
const merge = (own: Partial<CustomerForm>, others: Partial<CustomerForm>) => {
  // The broker's form also holds what his change brings about: a `minArea` of 120 empties the
  // price that is worked out from the size. That consequence must not count as a price of his own,
  // or it would pull his LEASE over the colleague's TRANSACTION.
  const form = followCustomer({ ...given, ...own }, own, given);
  return layOver({ ...given, ...others }, editsOf(given, form, shape)!, shape);
};

const [left, right] = given.phones;
/**
 * Without `stored`, only the number itself can match this phone to its saved copy.
 */
const added = newPhone('13700000009');
const stored = { ...added, stored: added.phone };
/**
 * Differs from `right` in both `stored` and `phone`, so neither half of the phone rule takes the
 * two for one.
 */
const found = { ...right, stored: '13700000004', phone: '13700000004' };

it.each([
  ['the broker has added one', [left, right, added], [left, right], ['…02', '…03', '…09']],
  ['he has taken one out', [left], [left, right], ['…02']],
  ['a colleague has found one', [left, right, added], [left, right, found], ['…02', '…03', '…04', '…09']],
  ['a colleague has taken one out', [left, right, added], [right], ['…03', '…09']],
  [
    'the answer to the last save was lost',
    [left, right, added],
    [left, right, stored],
    ['…02', '…03', '…09'],
  ],
])('has all numbers of a customer when %s', (_, phones, now, shown) => {
  // The numbers are sorted before they are compared, so their order is left open here.
  const { form, clashes } = merge({ phones }, { phones: now });
  expect(form.phones.map(({ phone }) => phone.replace('137000000', '…')).sort()).toEqual(shown);
  expect(clashes).toEqual([]);
});

// Size and business are in different groups of `shape`, so 120 can stand beside TRANSACTION and
// 500. A price is in the group of the business: entering 8000 therefore brings LEASE and NORMAL
// along.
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
  [
    'a corrected size, and the buyer whom a colleague has made of the tenant',
    { minArea: '120' },
    { businessSegmentsEnum: 'TRANSACTION', intentionType: '', minTotalRent: '500', minUnitRent: '5' },
    { businessSegmentsEnum: 'TRANSACTION', minArea: '120', minTotalRent: '500' },
  ],
  [
    'no rent as the budget of a buyer',
    { minTotalRent: '8000' },
    { businessSegmentsEnum: 'TRANSACTION', intentionType: '', minTotalRent: '500', minUnitRent: '5' },
    { businessSegmentsEnum: 'LEASE', intentionType: 'NORMAL', minTotalRent: '8000' },
  ],
])('keeps %s', (_, own, others, kept) => expect(merge(own, others).form).toMatchObject(kept));

it('keeps the forms for two plans apart', () => {
  // Room ids are sorted before they are joined: 1, 2 and 2, 1 both give "plan 1,2", while 1, 3
  // gives "plan 1,3".
  const record = (...roomIds: string[]) => recordOf({ type: 'plan', planDetail: {}, roomIds });
  expect(record('1', '2')).toBe(record('2', '1'));
  expect(record('1', '2')).not.toBe(record('1', '3'));
});
