/*
 * Checks what else in the form changes when the broker changes one part of it. Most cases call
 * `followCustomer` directly with the changed form, the changed part and the form before, because
 * it tells a real change from a repeated choice by comparing the two forms. The case of a
 * corrected choice goes through `createRecord` instead, since it depends on more than the last
 * step.
 */
import { createRecord } from '../../widgets/forms/record/createRecord';
import type { CustomerForm } from './customerForm';
import { shape } from './customerRecord';
import { followCustomer } from './followCustomer';
import { formWith } from './testing/forms';

// A first choice replaces nothing, so the size and the house that a lead or chat brought must
// survive it. From NORMAL to SHARE there is an earlier kind to replace, and both are emptied.
it.each(['new', 'dillAddIm'] as const)('keeps wishes while the rest is filled in (%s)', (variant) => {
  const house = { id: '1', name: '启明大厦', type: 'intentionGarden' };
  const told = formWith({ variant, minArea: '100', gardens: [house] });
  // The earlier form is passed as `before`, so each step builds on the result of the last one.
  const choose = (form: CustomerForm, part: Partial<CustomerForm>) =>
    followCustomer({ ...form, ...part }, part, form);
  const withSegment = choose(told, { businessSegmentsEnum: 'LEASE' });
  const withChannel = choose(withSegment, { orderChannelEnum: 'REGULAR_CUSTOMER' });
  const office = choose(withChannel, { intentionType: 'NORMAL' });
  expect(office).toMatchObject({ minArea: '100', gardens: [house] });
  expect(choose(office, { intentionType: 'SHARE' })).toMatchObject({ minArea: '', gardens: [] });
});

// `followCustomer` alone would lose the 100 here: replacing OTHER by REGULAR_CUSTOMER empties the
// size, and so does choosing SHARE. The record has to bring the typed size back once the choice is
// corrected.
it.each<[string, Partial<CustomerForm>[]]>([
  [
    'channel',
    [
      { orderChannelEnum: 'OTHER', orderChannelEnumDesc: '其他' },
      { orderChannelEnum: 'REGULAR_CUSTOMER', orderChannelEnumDesc: '老客户' },
    ],
  ],
  [
    'kind of office',
    [
      { intentionType: 'SHARE', intentionTypeDesc: '共享办公' },
      { intentionType: 'NORMAL', intentionTypeDesc: '普通租赁' },
    ],
  ],
])('keeps the size that he has typed when he corrects a first, wrong %s', (_, choices) => {
  const customer = createRecord(formWith({ minArea: '100' }), shape);
  // `change` is handed over without its object, so it must work without `this`. It also receives
  // the index and the array as further arguments.
  choices.forEach(customer.change);
  expect(customer.now().form).toMatchObject({ minArea: '100', ...choices[1] });
});

it('empties what a change makes wrong', () => {
  // `mayChangeType` has to be true for the WUBA case below: without it the source EXTRANET_PC
  // would be replaced by an empty one.
  const before = formWith({
    businessSegmentsEnum: 'LEASE',
    intentionType: 'NORMAL',
    orderChannelEnum: 'OTHER',
    minArea: '100',
    minTotalRent: '9000',
    minUnitRent: '90',
    mayChangeType: true,
    intentionRegionIds: '1',
    intentionBusinessAreaIds: '11',
  });
  // Each call starts from `before` again, so the cases don't add up.
  const after = (part: Partial<CustomerForm>) => followCustomer({ ...before, ...part }, part, before);
  // WUBA replaces OTHER, which empties the kind of office and the size. The entered total of 9000
  // doesn't depend on the size and stays; the unit price of 90 does and goes.
  expect(after({ orderChannelEnum: 'WUBA' })).toMatchObject({
    orderLineTypeEnum: 'VIRTUAL_SMALL',
    orderSourceEnum: 'EXTRANET_PC',
    intentionType: '',
    minArea: '',
    minTotalRent: '9000',
    minUnitRent: '',
  });
  // Only a portal channel of a PLATFORM customer has a port person, so leaving WUBA drops him.
  const port = formWith({ customerTypeEnum: 'PLATFORM', orderChannelEnum: 'WUBA', portPersonId: '7' });
  const own = { orderChannelEnum: 'REGULAR_CUSTOMER' };
  expect(followCustomer({ ...port, ...own }, own, port)).toMatchObject({ portPersonId: '' });
  // REGULAR_CUSTOMER brings a source but no line. The line would end up empty if `withLocked`
  // didn't put the locked value back.
  const locked = { ...before, orderLineTypeEnum: 'FOUR_HUNDRED', locked: ['orderLineTypeEnum'] };
  const channel = { orderChannelEnum: 'REGULAR_CUSTOMER' };
  expect(followCustomer({ ...locked, ...channel }, channel, locked)).toMatchObject({
    orderLineTypeEnum: 'FOUR_HUNDRED',
    orderSourceEnum: 'OTHER',
  });
  expect(after({ intentionRegionIds: '2' })).toMatchObject({ intentionBusinessAreaIds: '' });
  expect(after({ minTotalRent: '' })).toMatchObject({ minUnitRent: '' });
  // A picker that is closed with "取消" answers with the earlier choice.
  const same = { orderChannelEnum: 'OTHER', intentionRegionIds: '1' };
  // Both fields are in the changed part, but their values equal the earlier ones, so nothing may
  // be emptied.
  expect(after(same)).toEqual(before);
});

// A change of `requirementTypeEnum` has no branch of its own in `followCustomer`: its total goes
// only because the unit of the price differs. SHARE empties the size, yet the total stays because
// its unit is the same.
it.each<[string, Partial<CustomerForm>, Partial<CustomerForm>]>([
  ['goes with its unit', { businessSegmentsEnum: 'TRANSACTION' }, { minTotalRent: '', minUnitRent: '' }],
  ['goes when factories count otherwise', { requirementTypeEnum: 'FACTORY' }, { minTotalRent: '' }],
  ['stays where seats count as offices do', { intentionType: 'SHARE' }, { minTotalRent: '10000' }],
  ['stays while he looks at the other kind', { orderPriceEnum: 1 }, { minTotalRent: '10000' }],
  ['goes once he enters the other kind', { orderPriceEnum: 1, minUnitRent: '9' }, { minTotalRent: '' }],
])('a budget %s', (_, part, prices) => {
  const lease = { businessSegmentsEnum: 'LEASE', intentionType: 'NORMAL', minArea: '100' };
  // The two prices agree at the start: a `minArea` of 100 times 100 is 10000.
  const before = formWith({ ...lease, minTotalRent: '10000', minUnitRent: '100' });
  expect(followCustomer({ ...before, ...part }, part, before)).toMatchObject(prices);
});
