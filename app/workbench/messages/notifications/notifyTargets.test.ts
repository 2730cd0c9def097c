/*
 * Checks which screen a notification opens and with what params, going through findTarget with
 * navigation and requests mocked. A case builds a record, awaits the opener, runs it and looks at
 * what was pushed. The rest cover what opens nothing, what ends in a message, and which texts give
 * no ids.
 */
import { get } from '../../../core/http/request';
import { push } from '../../../core/navigation/navigation';
import type { NotifyPageType, NotifyRecord } from '../../../domain/workbench/notifications';
import { findTarget, readRelated } from './notifyTargets';

jest.mock('../../../core/navigation/navigation', () => ({ push: jest.fn() }));
jest.mock('../../../core/http/request', () => ({ get: jest.fn() }));

/**
 * The answers by the last part of the request path. Other paths get undefined.
 */
const answers: Record<string, unknown> = {
  checkRoomAbandonByRoomId: { abandonStatus: 'ENABLED' },
  getSaleRoomKivDetail: { roomId: '7' },
  canGetInOrderDetail: true,
};
beforeEach(() => {
  jest.mocked(push).mockClear();
  // '/security/order/order/canGetInOrderDetail' is cut to 'canGetInOrderDetail', which answers
  // true.
  jest.mocked(get).mockImplementation(async (path) => answers[path.split('/').at(-1)!] as never);
});

const notified = (notifyTypeEnum: string, about?: object) =>
  ({ notifyTypeEnum, relateInfo: about ? JSON.stringify(about) : null }) as NotifyRecord;

const sale = { roomId: '7', roomTentSaleType: 'SALE' };
const own = { roomId: '7', pageType: 'myHouse' };

it.each<[NotifyPageType, string, object, string, object]>([
  ['ROOM', 'ROOM_AUDIT_PASS', sale, 'SellHouseDetails', { roomId: '7' }],
  ['ROOM', 'APPLY_INVALID', sale, 'SellHouseDetails', own],
  [
    'ROOM',
    'LACK_OF_EVIDENCE',
    sale,
    'AdduceEvidence',
    { roomKivDetail: { roomId: '7', leaseTypeEnum: 'SALE' } },
  ],
  ['ROOM', 'VERIFY_REMIND', { roomId: '7', roomTentSaleType: 'RENT' }, 'HouseDetails', own],
  ['COMPLAINT', 'ROOM_APPEAL_VALID', { complaintId: '3', appealId: '4' }, 'ComplainDetail', { id: '3' }],
  ['OTHER', 'ROOM_APPEAL_VALID', { appealId: '4' }, 'ApplicationDetail', { appealId: '4' }],
  ['ORDER', 'SAAS_ROOM_REPORT_NOTICE', { orderId: '5' }, 'CustomerDetails', { orderId: '5' }],
  [
    'ENTRUST',
    'COMMITTEE_UPDATE',
    { ...sale, roomNo: 'S7', committeeId: '67' },
    'CommissionForm',
    { pageType: 'EDIT', roomKivDetail: { roomNo: 'S7', roomId: '7', committeeId: '67' } },
  ],
  ['ROLE', 'SOMETHING_NEW', sale, 'SellHouseDetails', own],
  ['TRADE', 'SOMETHING_NEW', { orderId: '5' }, 'CustomerDetails', { orderId: '5' }],
])('of %s, %s about %j opens %s', async (category, type, about, route, params) => {
  (await findTarget(notified(type, about), category))!();
  // Comparing the whole list of calls also proves that only one screen was opened.
  // objectContaining lets a screen get more params than the case names.
  expect(jest.mocked(push).mock.calls).toEqual([[route, expect.objectContaining(params)]]);
});

// The last case does match a rule, but without any ids it ends quietly instead of with a message.
it.each<[NotifyPageType, string, object?]>([
  ['OTHER', 'SYSTEM', undefined],
  ['ROOM', 'SOMETHING_NEW', sale],
  ['ROOM', 'ROOM_UPDATE', undefined],
])('of %s, %s about %j opens nothing', async (category, type, about) =>
  expect(await findTarget(notified(type, about), category)).toBeUndefined(),
);

// A key with the value null still counts as something to open, so the broker gets a message.
it.each([{ orderId: '5' }, { roomId: null }])('says that %j names no house to open', async (about) => {
  await expect(findTarget(notified('ROOM_UPDATE', about), 'ROOM')).rejects.toThrow('没有可查看的详情');
});

it('says that a house is off the market instead of opening it', async () => {
  // Nothing puts the old answer back, so tests that need the house on the market must stand above
  // this one.
  answers.checkRoomAbandonByRoomId = { abandonStatus: 'DISABLED' };
  await expect(findTarget(notified('ROOM_AUDIT_PASS', sale), 'ROOM')).rejects.toThrow('该房源已失效');
});

// '[1]' and '3' are valid JSON, but hold no ids by name.
it.each([null, '', 'nonsense', '[1]', '3'])('reads nothing in %j', (relateInfo) =>
  expect(readRelated({ relateInfo })).toEqual({}),
);
