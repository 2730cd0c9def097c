/*
 * Checks what is sent when a customer is saved: the contacts with their main number, the origin,
 * the messenger account and the size class. Forms are built by the same source functions that the
 * app uses or by `formWith`, then passed to `bodyOf`, partly after `completed`. The path is
 * checked separately, as it depends on the variant and on who chooses the broker.
 */
import { newPhone } from '../customerForm';
import { fromLead } from '../sources/lead';
import { fromOrder } from '../sources/order';
import { formWith, sharedOrder } from '../testing/forms';
import { bodyOf, completed, pathOf } from './request';

it('keeps all of a known customer, and adds those of a chat', () => {
  // The last two entries are one number in different spellings, so four contacts are expected, not
  // five.
  const known = fromOrder(sharedOrder, '1', ['+8613700000003', '+8613700000004', '137 0000 0004']);
  const form = formWith({ ...known, order: sharedOrder });
  const { orderContactSaveFormList: saved, orderContactEnum } = bodyOf(form, { orderId: '9' });
  expect(saved.map(({ phone }) => phone)).toEqual([
    '13700000001',
    '13700000002',
    '13700000003',
    '13700000004',
  ]);
  expect(saved.every(({ orderId }) => orderId === '9')).toBe(true);
  // The main number of a known customer stays where it was, here on the second contact, and
  // doesn't move to the caller.
  expect(saved.filter(({ major }) => major)).toEqual([expect.objectContaining({ phone: '13700000002' })]);
  expect(orderContactEnum).toBe('PHONE_FROM_CUSTOMER');
});

it('stores a known customer with the chat that he comes from now', () => {
  // The stored order is spread after the origin, so its chat '1' would win if `bodyOf` didn't set
  // the id from the params once more.
  const form = formWith({ order: { ...sharedOrder, imUserId: '1' } as typeof sharedOrder });
  const item = { imUserId: '2', callerNumber: [] };
  expect(bodyOf(form, { type: 'dillAddIm', orderId: '9', item })).toMatchObject({ imUserId: '2' });
});

it('has exactly one main number, which no empty row can be', () => {
  // The emptied row still carries the main mark. The mark has to pass to the first number left:
  // the caller's, or the first filled row if there is no caller.
  const phones = [{ ...newPhone(''), major: true }, newPhone('13700000005')];
  const { orderContactSaveFormList } = bodyOf(formWith({ callerNumber: '13700000001', phones }), {});
  expect(orderContactSaveFormList).toEqual([
    expect.objectContaining({ phone: '13700000001', major: true }),
    expect.objectContaining({ phone: '13700000005', major: false }),
  ]);
  // The server hides the caller's number from this broker.
  expect(bodyOf(formWith({ phones }), {}).orderContactSaveFormList).toEqual([
    expect.objectContaining({ phone: '13700000005', major: true }),
  ]);
});

it('sends the whole lead with the edited fields, also when the server chooses the broker', () => {
  const lead = { clueId: '5', clueStatus: 'PERSONAL', callerNumber: '13812345678' };
  const item = { ...lead, lineRoom: '启明大厦', callTimeDesc: '2026-01-02 10:00' };
  const form = { ...formWith(fromLead(item)), variant: 'dillAdd' as const, lineRoom: '溪山中心' };
  expect(bodyOf(form, { type: 'dillAdd', item })).toMatchObject({
    ...lead,
    callTime: '2026-01-02 10:00',
    lineRoom: '溪山中心',
  });
  expect(pathOf(form, false)).toBe('/security/clue/clue/changeClueStatus');
  // Allocation by the server outranks the lead's own path, though the variant is still 'dillAdd'.
  expect(pathOf(form, true)).toBe('/security/order/order/saveOrderForAutomaticAllocate');
});

// A single filled account decides the messenger, whichever one is shown. With both or neither
// filled, the shown one stays.
it.each([
  ['QQ', 'tang88', '', { orderThirdPlatformEnum: 'WECHAT', orderThirdPlatformAccount: 'tang88' }],
  ['WECHAT', '', '84795117', { orderThirdPlatformEnum: 'QQ', orderThirdPlatformAccount: '84795117' }],
  ['QQ', 'tang88', '84795117', { orderThirdPlatformEnum: 'QQ', orderThirdPlatformAccount: '84795117' }],
  ['WECHAT', '', '', { orderThirdPlatformEnum: 'WECHAT', orderThirdPlatformAccount: '' }],
] as const)(
  'keeps the account that he has entered when the form shows %s',
  (orderThirdPlatformEnum, orderThirdPlatformAccountWexin, orderThirdPlatformAccountQQ, kept) => {
    const accounts = { orderThirdPlatformAccountWexin, orderThirdPlatformAccountQQ };
    const form = formWith({ orderThirdPlatformEnum, ...accounts });
    expect(bodyOf(completed(form), {})).toMatchObject(kept);
    // With an order, `completed` may return early with the stored prices, and the order's own
    // account is spread into the body. The entered account must survive both.
    const known = { ...form, order: sharedOrder };
    expect(bodyOf(completed(known), { orderId: '9' })).toMatchObject(kept);
  },
);

// The maximum decides, or the minimum if there is none: 100 to 600 counts as 600 and is 'BIG'. The
// limits 500 and 2000 belong to the larger class.
it.each([
  ['', '', 'NORMAL'],
  ['499.5', '', 'NORMAL'],
  ['100', '600', 'BIG'],
  ['500', '', 'BIG'],
  ['2000', '', 'SUPER_BIG'],
])('calls an area from %s to %s %s', (minArea, maxArea, orderTypeEnum) =>
  expect(bodyOf(formWith({ minArea, maxArea }), {})).toMatchObject({ orderTypeEnum }),
);
