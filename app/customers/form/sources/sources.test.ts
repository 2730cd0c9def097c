/*
 * Checks how leads, chats, plans and stored orders become the first values of the customer form.
 * The tests pass a small source to the functions of this folder and mostly compare with
 * `toMatchObject`, which ignores further fields. The pool test uses `toEqual` instead, so that an
 * extra field with a value fails it. The tests of orders vary `sharedOrder`, whose owner and
 * numbers decide what they expect.
 */
import { sharedOrder } from '../testing/forms';
import { fromChat } from './chat';
import { fromLead, fromPoolLead, structureParams } from './lead';
import { fromOrder } from './order';
import { fromPlan } from './plan';

/**
 * A personal lead with little more than its number. Tests spread it and add the fields they are
 * about.
 */
const lead = { clueId: '5', clueStatus: 'PERSONAL', callerNumber: '13812345678' };

it('masks the number of a lead, but keeps the full one', () => {
  // This mask leaves two digits at the start, while the one from `structureParams` below leaves
  // three. The full number has to survive in `callerNumberNature`, since the masked one can't be
  // turned back.
  const hidden = { callerNumber: '13*******78', callerNumberNature: '13812345678' };
  expect(fromLead(lead)).toMatchObject(hidden);
  expect(fromPoolLead({ callerNumber: '13812345678' } as never)).toMatchObject(hidden);
  const part = structureParams({ customerNumber: '13812345678', businessType: 'FACTORY_RENT' });
  expect(part).toMatchObject({ callerNumber: '138*******78', requirementTypeEnum: 'FACTORY' });
  expect(part).not.toHaveProperty('businessSegmentsEnum');
});

// The same 45 600 is shown in units of 10 000 for a sale, 45 600 / 10 000 = 4.56, and unchanged
// for a lease. Both arrive as strings.
it.each([
  ['TRANSACTION', '4.56'],
  ['LEASE', '45600'],
] as const)('counts the price of a lead as the form does: %s', (businessSegmentsEnum, price) =>
  expect(fromLead({ ...lead, businessSegmentsEnum, minPrice: 45_600 })).toMatchObject({
    minUnitRent: price,
    orderPriceEnum: 1,
  }),
);

it('takes over neither the size nor the building of a product if he wants seats', () => {
  const product = { ...lead, area: 30, gardenId: '7', gardenName: '启明大厦', webSiteId: '8' };
  expect(fromLead(product)).toMatchObject({ minArea: '30', gardens: [{ id: '7' }] });
  // Only the kind differs from the lead above. The website must stay, while the keys `minArea` and
  // `gardens` must be missing altogether.
  const seats = fromLead({ ...product, intentionType: 'SHARE' });
  expect(seats).toMatchObject({ websites: [{ id: '8' }] });
  expect(seats).not.toHaveProperty('minArea');
  expect(seats).not.toHaveProperty('gardens');
});

it('takes the price that a plan knows, and from the pool no prices of 0 and no kind', () => {
  // One known bound is enough to set `orderPriceEnum`, so a maximum of null does no harm.
  expect(fromPlan({ intentionType: 'NORMAL', minUnitRent: 80, maxUnitRent: null })).toMatchObject({
    minUnitRent: '80',
    orderPriceEnum: 1,
  });
  // The kind that the office assumes has no name, so that its row would look empty.
  const pool = { minArea: 0, minTotalRent: '0.00', minUnitRent: 80, intentionType: 'SHARE' };
  // The 0 and the '0.00' must not show up as values, nor may `intentionType`, while the unit rent
  // of 80 stays and becomes a string. A lead without a number gets two empty strings.
  expect(fromPoolLead(pool as Parameters<typeof fromPoolLead>[0])).toEqual({
    callerNumber: '',
    callerNumberNature: '',
    minUnitRent: '80',
    orderPriceEnum: 1,
    orderLineTypeEnum: 'OTHER',
    orderLineTypeEnumDesc: '其他',
  });
});

it('takes the last number of a chat and its minute for the call, and asks for the house by its kind', () => {
  const callerNumber = ['13700000001', '+8613700000002', '+8613700000003'];
  const contact = { callerNumber, callTimeDesc: '2026-01-31 09:30:00', imUserId: '7' };
  const room = {
    gardenName: '启明大厦',
    businessAffairs: '拾光空间',
    productName: '四人间',
    unitPrice: 90,
  };
  // The last of the three numbers becomes the caller and loses its +86, and the seconds are cut
  // off the time of the call.
  const form = fromChat({ ...contact, gardenLeaseTypeEnum: 'SHARE' }, room);
  expect(form).toMatchObject({
    callerNumber: '13700000003',
    callTime: '2026-01-31 09:30',
    lineRoom: '拾光空间·四人间',
    orderPriceEnum: 1,
  });
  // The numbers before the last one are kept as further phones in their old order, also without
  // the +86.
  expect(form.phones?.map(({ phone }) => phone)).toEqual(['13700000001', '13700000002']);
  // A sale by chat counts its price like a sale by lead: 45 600 becomes 4.56.
  const sale = fromChat({ ...contact, gardenLeaseTypeEnum: 'SALE' }, { unitPrice: 45_600 });
  expect(sale).toMatchObject({ businessSegmentsEnum: 'TRANSACTION', minUnitRent: '4.56' });
});

it('opens with a customer of whom no number is known', () =>
  expect(fromOrder({ ...sharedOrder, orderContactModels: null })).toMatchObject({
    callerNumber: '',
    phones: [],
  }));

it.each([
  ['the owner', '1', 'FOLLOWING', [true, false], true],
  ['a cooperator', '2', 'FOLLOWING', [true, true], true],
  ['a cooperator whose deal is done', '2', 'DEAL', [true, true], false],
] as const)('lets %s change only his own numbers', (_, person, orderFollowTypeEnum, fixed, mayAddPhones) => {
  // The order belongs to person 1, so person 2 is a cooperator. `fixed` covers the two numbers
  // besides the caller: the one from the customer is fixed for both persons, the one from a broker
  // only for the cooperator, as no numbers of a chat are passed. `DEAL` is not among the active
  // states, so there he may not add any either.
  const form = fromOrder({ ...sharedOrder, orderFollowTypeEnum }, person);
  expect(form.phones?.map(({ isFixed }) => isFixed)).toEqual(fixed);
  expect(form.mayAddPhones).toBe(mayAddPhones);
});
