/*
 * Checks the rules of the customer form without rendering it. The cases follow the data's path:
 * leads, chats, plans and orders become a form, `followCustomer` and `pricesOf` adjust it after a
 * change, `customerChecks` finds the first fault, and `bodyOf` and `pathOf` turn it into a
 * request. Most cases start from `formWith`, which lays a few fields over an empty new form.
 */
import type { CustomerOrder, OrderContact } from '../../domain/customers/customerOrder';
import { firstFault } from '../../widgets/forms/checks';
import { customerChecks } from './checks';
import { type CustomerForm, emptyForm, newPhone } from './customerForm';
import { withTyped } from './kept';
import { followCustomer } from './followCustomer';
import { pricesOf } from './prices';
import { bodyOf, pathOf } from './request';
import { infoRows } from './rows/infoRows';
import { intentionRows } from './rows/intentionRows';
import { fromChat } from './sources/chat';
import { fromLead, fromPoolLead, structureParams } from './sources/lead';
import { fromOrder } from './sources/order';
import { fromPlan } from './sources/plan';

const formWith = (part: Partial<CustomerForm>): CustomerForm => ({ ...emptyForm('new'), ...part });
/**
 * Prices are worked out for this kind of wish, so the price cases below begin with it.
 */
const lease = { businessSegmentsEnum: 'LEASE', intentionType: 'NORMAL' };
const lead = { clueId: '5', clueStatus: 'PERSONAL', callerNumber: '13812345678' };

describe('what becomes a customer', () => {
  it('shows a lead with stars and keeps his number', () => {
    // The form shows the masked number, while `callerNumberNature` carries the full one for
    // saving.
    expect(fromLead(lead)).toMatchObject({ callerNumber: '13*******78', callerNumberNature: '13812345678' });
    const part = structureParams({ customerNumber: '13812345678', businessType: 'FACTORY_RENT' });
    expect(part).toMatchObject({ callerNumber: '138*******78', requirementTypeEnum: 'FACTORY' });
    // `FACTORY_RENT` settles the kind of property only; the segment must be absent so that
    // spreading this part can't overwrite one.
    expect(part).not.toHaveProperty('businessSegmentsEnum');
  });

  // A sale is priced in units of ten thousand, so 45,600 becomes 4.56, while a lease keeps 45600.
  // `orderPriceEnum: 1` says that the unit price is the one given.
  it.each([
    ['TRANSACTION', '4.56'],
    ['LEASE', '45600'],
  ] as const)('counts the price of a lead as the form does: %s', (businessSegmentsEnum, price) =>
    expect(fromLead({ ...lead, businessSegmentsEnum, minPrice: 45_600 })).toMatchObject({
      minUnitRent: price,
      orderPriceEnum: 1,
    }),
  );

  it('takes the price that a plan knows, and no prices of 0 from the pool', () => {
    // A single known end is enough to select the unit price, and the null at the other end doesn't
    // get in the way.
    expect(fromPlan({ intentionType: 'NORMAL', minUnitRent: 80, maxUnitRent: null })).toMatchObject({
      minUnitRent: '80',
      orderPriceEnum: 1,
    });
    const pool = { minArea: 0, minTotalRent: 0, minUnitRent: 80 } as Parameters<typeof fromPoolLead>[0];
    // The zeros mean that nothing is known. Taken over as `'0'`, they would look like a wish; only
    // the 80 remains, as text.
    expect(fromPoolLead(pool)).toEqual({
      ...{ minUnitRent: '80', orderPriceEnum: 1, orderLineTypeEnum: 'OTHER', orderLineTypeEnumDesc: '其他' },
    });
  });

  // Of three numbers the last one becomes the caller and the first two stay as phones in their
  // order, all without `+86`. For a shared office the house is named by `businessAffairs` and
  // `productName`, not by `gardenName`.
  it('takes the last number of a chat for the caller, and asks for the house by its kind', () => {
    const contact = { callerNumber: ['13700000001', '+8613700000002', '+8613700000003'], imUserId: '7' };
    const room = {
      gardenName: '启明大厦',
      businessAffairs: '拾光空间',
      productName: '四人间',
      unitPrice: 90,
    };
    const form = fromChat({ ...contact, gardenLeaseTypeEnum: 'SHARE' }, room);
    expect(form).toMatchObject({
      callerNumber: '13700000003',
      lineRoom: '拾光空间·四人间',
      orderPriceEnum: 1,
    });
    expect(form.phones?.map(({ phone }) => phone)).toEqual(['13700000001', '13700000002']);
    // The same price of 45,600 is divided here because `SALE` makes it a transaction.
    const sale = fromChat({ ...contact, gardenLeaseTypeEnum: 'SALE' }, { unitPrice: 45_600 });
    expect(sale).toMatchObject({ businessSegmentsEnum: 'TRANSACTION', minUnitRent: '4.56' });
  });
});

const contact = (orderContactEnum: OrderContact['orderContactEnum'], phone: string, major = false) => ({
  ...{ orderContactEnum, phone, major },
});
/**
 * The main number is deliberately not the caller's, so the cases can tell the two apart.
 */
const order = {
  orderId: '9',
  orderPersonId: '1',
  cooperation: true,
  orderFollowTypeEnum: 'FOLLOWING',
  orderContactModels: [
    contact('CALLER', '13700000001'),
    contact('PHONE_FROM_CUSTOMER', '13700000002', true),
    contact('PHONE_FROM_BROKER', '13700000003'),
  ],
} as CustomerOrder;

describe('numbers', () => {
  it('keeps all of a known customer, and adds those of a chat', () => {
    // The chat brings one number that the order has already and a new one in two spellings.
    // Compared without prefix and spaces, they add just one row, which makes four.
    const form = formWith(fromOrder(order, '1', ['+8613700000003', '+8613700000004', '137 0000 0004']));
    const { orderContactSaveFormList: saved, orderContactEnum } = bodyOf(form, { orderId: '9' }, order);
    expect(saved.map(({ phone }) => phone)).toEqual([
      ...['13700000001', '13700000002', '13700000003', '13700000004'],
    ]);
    expect(saved.filter(({ major }) => major)).toEqual([expect.objectContaining({ phone: '13700000002' })]);
    // The kind that is sent at the top level follows the main number, here the second contact, not
    // the caller.
    expect(orderContactEnum).toBe('PHONE_FROM_CUSTOMER');
  });

  // The two flags belong to the numbers ending in 2 and 3; the caller has a field of his own. The
  // owner may change only the number that a broker added, a cooperator neither. A cooperator may
  // still add numbers until the deal is done.
  it.each([
    ['the owner', '1', 'FOLLOWING', [true, false], true],
    ['a cooperator', '2', 'FOLLOWING', [true, true], true],
    ['a cooperator whose deal is done', '2', 'DEAL', [true, true], false],
  ] as const)('leaves to %s what is his', (_, person, orderFollowTypeEnum, fixed, mayAddPhones) => {
    const form = fromOrder({ ...order, orderFollowTypeEnum }, person);
    expect(form.phones?.map(({ isFixed }) => isFixed)).toEqual(fixed);
    expect(form.mayAddPhones).toBe(mayAddPhones);
  });

  it('brings a draft back without losing what was found since', () => {
    const start = formWith(fromOrder(order, '1'));
    const [left] = start.phones;
    // The draft knows the number ending in 2, no longer as the main one, and a new one ending in
    // 9. It lacks the one ending in 3.
    const typed = { phones: [{ ...left, major: false }, newPhone('13700000009')] };
    // The rows of the draft come first, in their order, and what it lacks is appended instead of
    // being lost.
    expect(withTyped(start, typed).phones.map(({ phone }) => phone)).toEqual([
      ...['13700000002', '13700000009', '13700000003'],
    ]);
  });

  it('has exactly one main number, which no empty row can be', () => {
    // The main mark sits on a row without a number. Such a row isn't sent, so its mark has to pass
    // to another number.
    const phones = [{ ...newPhone(''), major: true }, newPhone('13700000005')];
    const { orderContactSaveFormList } = bodyOf(formWith({ callerNumber: '13700000001', phones }), {});
    // The caller takes the mark if there is one; without him, as below, it goes to the first
    // filled row.
    expect(orderContactSaveFormList).toEqual([
      expect.objectContaining({ phone: '13700000001', major: true }),
      expect.objectContaining({ phone: '13700000005', major: false }),
    ]);
    // The server shows this broker no number from which the customer called.
    expect(bodyOf(formWith({ phones }), {}).orderContactSaveFormList).toEqual([
      expect.objectContaining({ phone: '13700000005', major: true }),
    ]);
  });
});

// Choosing a type for the first time completes what was told, so area and house stay. Changing it
// from `NORMAL` to `SHARE` replaces one wish by another and empties both.
it('keeps what a plan or a chat said of the wish while the rest is filled in', () => {
  const house = { id: '1', name: '启明大厦', type: 'intentionGarden' };
  const told = formWith({ variant: 'dillAddIm', minArea: '100', gardens: [house] });
  // `followCustomer` needs the form with the change already in it, the change alone, and the form
  // before it.
  const choose = (form: CustomerForm, part: Partial<CustomerForm>) =>
    followCustomer({ ...form, ...part }, part, form);
  const withChannel = choose(told, { orderChannelEnum: 'REGULAR_CUSTOMER' });
  const office = choose(withChannel, { intentionType: 'NORMAL' });
  expect(office).toMatchObject({ minArea: '100', gardens: [house] });
  expect(choose(office, { intentionType: 'SHARE' })).toMatchObject({ minArea: '', gardens: [] });
});

// Totals are divided by the area and unit prices multiplied by it. With ranges the ends go
// together: 10000 / 100 = 100 and 30000 / 200 = 150. A single total is spread over the area range:
// 10000 / 300 = 33.33 and 10000 / 100 = 100. A single area with a single unit price gives both
// ends: 100.5 × 80 = 8040. A shared office counts seats instead: 9000 / 10 = 900. Without a size
// there is nothing to divide by, so the results are empty, not 0.
it.each<[string, Partial<CustomerForm>, object]>([
  [
    'ranges',
    { minArea: '100', maxArea: '200', minTotalRent: '10000', maxTotalRent: '30000' },
    { minUnitRent: '100', maxUnitRent: '150' },
  ],
  [
    'one total',
    { minArea: '100', maxArea: '300', maxTotalRent: '10000' },
    { minUnitRent: '33.33', maxUnitRent: '100' },
  ],
  [
    'a least area and price',
    { orderPriceEnum: 1, minArea: '100.5', minUnitRent: '80' },
    { minTotalRent: '8040', maxTotalRent: '8040' },
  ],
  [
    'a factory, by the day',
    { requirementTypeEnum: 'FACTORY', minArea: '1000', minTotalRent: '3' },
    { minUnitRent: '1', maxUnitRent: '1' },
  ],
  [
    'seats',
    { intentionType: 'SHARE', minWorkStation: '10', minTotalRent: '9000' },
    { minUnitRent: '900', maxUnitRent: '900' },
  ],
  ['no size', { minTotalRent: '9000' }, { minUnitRent: '', maxUnitRent: '' }],
])('works out the other prices from %s', (_, part, prices) =>
  expect(pricesOf(formWith({ ...lease, ...part }))).toMatchObject(prices),
);

it('empties what a change makes wrong', () => {
  // The prices agree with each other, 9000 / 100 = 90, so a case can tell a typed price from one
  // that was worked out.
  const before = formWith({
    ...{ ...lease, orderChannelEnum: 'OTHER', minArea: '100', minTotalRent: '9000', minUnitRent: '90' },
    ...{ mayChangeType: true, intentionRegionIds: '1', intentionBusinessAreaIds: '11' },
  });
  const after = (part: Partial<CustomerForm>) => followCustomer({ ...before, ...part }, part, before);
  // The new channel brings its own line and source and takes away the intention type with its
  // area. The typed total stays, but the unit price goes, as it can't be worked out without an
  // area.
  expect(after({ orderChannelEnum: 'WUBA' })).toMatchObject({
    ...{ orderLineTypeEnum: 'VIRTUAL_SMALL', orderSourceEnum: 'EXTRANET_PC' },
    ...{ intentionType: '', minArea: '', minTotalRent: '9000', minUnitRent: '' },
  });
  const locked = { ...before, orderLineTypeEnum: 'FOUR_HUNDRED', locked: ['orderLineTypeEnum'] };
  const channel = { orderChannelEnum: 'REGULAR_CUSTOMER' };
  // A locked field resists the channel, while the source beside it still follows.
  expect(followCustomer({ ...locked, ...channel }, channel, locked)).toMatchObject({
    ...{ orderLineTypeEnum: 'FOUR_HUNDRED', orderSourceEnum: 'OTHER' },
  });
  // Business areas belong to a region, so those of the old one can't stay.
  expect(after({ intentionRegionIds: '2' })).toMatchObject({ intentionBusinessAreaIds: '' });
  // The unit price came from this total and goes with it.
  expect(after({ minTotalRent: '' })).toMatchObject({ minUnitRent: '' });
  // Now the unit price is the one that is typed. The 90 is kept and the total emptied.
  expect(after({ orderPriceEnum: 1 })).toMatchObject({ minTotalRent: '', minUnitRent: '90' });
  // The choice that was there before, as a picker answers it that was left by "取消".
  const same = { orderChannelEnum: 'OTHER', intentionRegionIds: '1' };
  // The change is compared with the form before it, not just looked for: a field that comes with
  // its old value must empty nothing.
  expect(after(same)).toEqual(before);
});

/**
 * Free of faults as it stands, so each case below can break a single thing. A transaction needs no
 * intention type, which is why `LEASE` alone is a fault.
 */
const complete = formWith({
  ...{ customerName: '测试', businessSegmentsEnum: 'TRANSACTION', customerTypeEnum: 'ONESELF' },
  ...{ orderChannelEnum: 'OTHER', callerNumber: '13700000001', orderCompanyIndustryEnum: 'OTHER' },
  ...{ intentionRegionIds: '不限', intentionBusinessAreaIds: '不限' },
});

// The expected text is the first fault, undefined if there is none. A locked number passes
// although it is masked, and an empty phone row passes because it isn't sent. A phone is compared
// with the caller as well as with the other phones. The last case shows that totals in the wrong
// order don't matter once the unit price is chosen.
it.each<[Partial<CustomerForm>, string | undefined]>([
  [{}, undefined],
  [{ customerTypeEnum: 'PLATFORM', mayChangeType: true }, '请选择客户来源'],
  [{ callerNumber: '138' }, '电话号码输入有误'],
  [{ callerNumber: '13*******78', locked: ['callerNumber'] }, undefined],
  [{ phones: [newPhone('138')] }, '请输入电话号码或电话号码输入有误'],
  [{ phones: [newPhone('13700000001')] }, '该号码已存在'],
  [{ phones: [newPhone('13700000002'), newPhone('13700000002')] }, '该号码已存在'],
  [{ phones: [newPhone('')] }, undefined],
  [{ businessSegmentsEnum: 'LEASE' }, '请选择意向类型'],
  [{ minArea: '1234567' }, '最小面积请输入7位以内数字'],
  [{ minArea: '200', maxArea: '100' }, '最小面积大于最大面积'],
  [{ maxTotalRent: '1.234' }, '最大总价请输入7位以内数字'],
  [{ orderPriceEnum: 1, minUnitRent: '2', maxUnitRent: '1' }, '最小单价大于最大单价'],
  [{ orderPriceEnum: 1, minTotalRent: '2', maxTotalRent: '1' }, undefined],
])('checks %j', (part, fault) =>
  expect(firstFault(customerChecks(), { ...complete, ...part }, [...infoRows, ...intentionRows])).toBe(fault),
);

it('sends a lead along under what the broker edited, also when the order is shared out', () => {
  const item = { ...lead, lineRoom: '启明大厦', callTimeDesc: '2026-01-02 10:00' };
  // The broker has renamed the house, so form and lead now disagree about `lineRoom`.
  const form = { ...formWith(fromLead(item)), variant: 'dillAdd' as const, lineRoom: '溪山中心' };
  // The lead's own fields go along, but the form wins where both have one. The number is sent in
  // full although the form shows stars, and `callTimeDesc` arrives as `callTime`.
  expect(bodyOf(form, { type: 'dillAdd', item })).toMatchObject({
    ...{ clueId: '5', clueStatus: 'PERSONAL', callerNumber: '13812345678', callTime: '2026-01-02 10:00' },
    lineRoom: '溪山中心',
  });
  // Unallocated, the lead itself is turned into a customer. Allocation has a path of its own, so
  // the lead's fields must be in the body for both.
  expect(pathOf(form, false)).toBe('/security/clue/clue/changeClueStatus');
  expect(pathOf(form, true)).toBe('/security/order/order/saveOrderForAutomaticAllocate');
});

// 500 already counts as `BIG` and 2000 as `SUPER_BIG`, while 499.5 is still `NORMAL`. From 100 to
// 600 the upper end decides: the lower one or the middle, 350, would give `NORMAL`. No area at all
// is `NORMAL` too.
it.each([
  ['', '', 'NORMAL'],
  ['499.5', '', 'NORMAL'],
  ['100', '600', 'BIG'],
  ['500', '', 'BIG'],
  ['2000', '', 'SUPER_BIG'],
])('calls an area from %s to %s %s', (minArea, maxArea, orderTypeEnum) =>
  expect(bodyOf(formWith({ minArea, maxArea }), {})).toMatchObject({ orderTypeEnum }),
);
