/*
 * Tests viewings, reports, plans and cooperation mostly through the routes that the app answers,
 * signed in as one or more brokers. Those tests create an app of their own, change it through
 * requests or practice actions, and then read the result back through other routes. The later ones
 * open the office's books directly, to check which rooms are chosen and whether the invented
 * viewings and customers hold together at different hours of the day.
 */
import type { CustomerListRecord } from '../../app/domain/customers/customerOrder.ts';
import type { BandReportRecord, ReportListing } from '../../app/domain/viewings/bandReports.ts';
import type { ViewingPlanRecord } from '../../app/domain/viewings/viewingPlans.ts';
import type { BandLookRoomRow } from '../../app/domain/viewings/viewings.ts';
import { createApp } from '../app.ts';
import { HOUR, minuteOf } from '../calendar.ts';
import { diceOf } from '../invention/dice.ts';
import type { House } from '../houses/stock/house.ts';
import { type Office, openOffice as openBooks } from '../office.ts';
import { askAs, practice } from '../testing/askAs.ts';
import { roomsFor, roomWith } from './rooms.ts';

const ORDER = '/security/order/order/';
const PLAN = '/security/lookRoomPlan/lookRoomPlan/';
/** The customer with the most viewings and reports. */
const orderId = '600014';

/**
 * The get helper unwraps result, so a test that needs the status or message of an answer calls
 * broker itself. Practice actions go to the app and not through the signed-in broker.
 */
async function openOffice() {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const get = async (name: string, query: object = {}) => (await broker.get(ORDER + name, query)).result;
  const customer = () => get('getOrderDetail', { orderId });
  return { app, broker, get, customer, act: (body: object) => practice(app, 'POST', 'act', body) };
}

it('has enough of everything to page through, and something to do today', async () => {
  const { get } = await openOffice();
  const counts = [
    (await get('pageBandLook', { orderId })).recordCount,
    (await get('pageBandReport', { orderId })).recordCount,
    (await get('queryCooperationList', { orderId })).length,
  ];
  // In the order of the requests: viewings, reports, cooperations.
  expect(counts).toEqual([6, 25, 2]);

  const todos: { todoTypeEnum: string }[] = await get('pageTodoForAppBandLook');
  const types = todos.map(({ todoTypeEnum }) => todoTypeEnum);
  expect([...new Set(types)].toSorted()).toEqual([
    'AFFIRM_BAND_LOOK',
    'APPOINT_BAND_LOOK',
    'COMPANION_BAND_LOOK',
  ]);
  // The same digits as on the cards of viewings.
  const number = expect.stringMatching(/^\d{7}\*{4}$/);
  // An array in toMatchObject must have the same length, so this also demands exactly two offers.
  expect(await get('pageTodoForCooperation')).toMatchObject(
    Array(2).fill({ jsonStr: { callerNumber: number } }),
  );
});

it('shows a booked viewing at the customer until it is finished or cancelled', async () => {
  const { broker, get, customer, act } = await openOffice();
  const count = async () => (await get('pageTodoForAppBandLook')).length;
  const before = await count();
  expect(await customer()).toMatchObject({
    bandLookStatusEnum: 'APPOINT_BAND_LOOK',
    bandReportStatusCount: 2,
  });
  await act({ what: 'finishViewing' });
  expect(await customer()).toMatchObject({
    bandLookStatusEnum: null,
    orderFollowStatusEnum: 'HAD_TAKE_SEE',
    bandReportStatusCount: 0,
  });
  expect(await count()).toBe(before - 1);

  // The id is kept out of the form: without it the form asks for a new viewing, with it for a
  // change of this one. The first is refused because a viewing is still open, the second because
  // the time is too short.
  const { bandLookId, ...viewing } = await act({ what: 'bookViewing', hours: 1 });
  const form = { ...viewing, bandLookTime: minuteOf(Date.now() + HOUR), bandLookOperatorIds: ['1001'] };
  expect((await broker.post(`${ORDER}appointBandLook`, form)).message).toBe('请先完成已为客户发起的约带看');
  expect((await broker.post(`${ORDER}updateBandLook`, { ...form, bandLookId })).message).toBe(
    '时间过短,不允许变更',
  );
  await broker.post(`${ORDER}cancelBandLook`, { bandLookId });
  // HAD_TAKE_SEE is the status that the finished viewing left behind. markBooked stored it in
  // statusBefore, and cancelling brings it back.
  expect(await customer()).toMatchObject({ bandLookStatusEnum: null, orderFollowStatusEnum: 'HAD_TAKE_SEE' });

  const next = await act({ what: 'bookViewing', hours: 5 });
  // Computed once and used for both the request and the expected follow-up, so a minute that
  // passes between them can't break the comparison.
  const bandLookTime = minuteOf(Date.now() + 6 * HOUR);
  await broker.post(`${ORDER}updateBandLook`, { ...form, bandLookTime, bandLookId: next.bandLookId });
  const { items } = (await broker.get('/security/followinfo/followinfo/pageOrderFollowInfo', { orderId }))
    .result;
  expect(items[0].followInfo).toBe(`变更带看：${bandLookTime}`);
});

it('files the reports that come with a viewing, and withdraws those whose rooms it has lost', async () => {
  const { broker, get, customer, act } = await openOffice();
  await act({ what: 'finishViewing' });
  const bandLookTime = minuteOf(Date.now() + 5 * HOUR);
  const { items } = (await broker.get('/security/room/room/pageBandLookRoom', { pageSize: 99 })).result;
  const listings: ReportListing[] = await get('appointBandReport', {
    roomIds: items.map(({ roomId }: BandLookRoomRow) => roomId),
  });
  // A listing offers rooms as bandReportRoomInfoList, while a form names them by roomIds. Both
  // stay in the object, as the listing is spread into it.
  const forms = listings.map((listing) => ({
    ...listing,
    bandReportLookTime: bandLookTime,
    roomIds: listing.bandReportRoomInfoList!.map(({ roomId }) => roomId),
  }));
  // One room of this report is dropped later and the report must survive, so it needs at least
  // two.
  const large = forms.find(({ roomIds }) => roomIds.length > 1)!;
  const other = forms.find((form) => form !== large)!;
  const [first, ...rest] = large.roomIds;

  /** Returns the customer's open reports, each with its rooms. */
  const save = async (path: string, roomIds: string[], reports: object) => {
    // Read anew at each call: the updates count on the viewing just booked being the first of the
    // page.
    const { bandLookId } = (await get('pageBandLook', { orderId })).items[0];
    const viewing = { orderId, bandLookId, bandLookTime, roomIds, bandLookOperatorIds: ['1001'] };
    expect((await broker.post(ORDER + path, { ...viewing, ...reports })).message).toBe('');
    const open = ((await get('pageBandReport', { orderId })).items as BandReportRecord[])
      .filter(({ bandReportStatus }) => bandReportStatus === 'APPOINT_BAND_REPORT_LOOK')
      .map((report) => ({ ...report, roomIds: report.allRoomDetailVOS.map(({ roomId }) => roomId) }));
    // The count at the customer and the list of reports come from different routes and must agree
    // after each change.
    expect((await customer()).bandReportStatusCount).toBe(open.length);
    return open;
  };

  const { saasPersonName, roomIds } = large;
  const booked = await save('appointBandLook', roomIds, { appointBandReportSaveFormList: [large] });
  expect(booked).toMatchObject([{ bandReportLookTime: bandLookTime, saasPersonName, roomIds }]);

  // With large holding rooms a and b and other holding c, the viewing goes from a, b to b, c. Room
  // a leaves through delRooms and c arrives with a report of its own.
  const changed = await save('updateBandLook', [...rest, ...other.roomIds], {
    appointBandReportSaveFormList: [other],
    delRooms: [first],
  });
  // The newer report comes first. The older one stays open with the rooms that it has left.
  expect(changed.map((report) => report.roomIds)).toEqual([other.roomIds, rest]);
  const [kept, lost] = changed;
  // Here the whole report is withdrawn, and the other must come back unchanged.
  expect(await save('updateBandLook', other.roomIds, { delBandReport: [lost] })).toEqual([kept]);
});

it('keeps one plan for each customer, and what he marked in it', async () => {
  const { broker, get, act } = await openOffice();
  const planOf = async (id: string): Promise<ViewingPlanRecord> =>
    (await broker.get(`${PLAN}getLookRoomPlanDetail`, { id })).result;
  const following: CustomerListRecord[] = (
    await get('pageOrderKiv', {
      orderFollowTypeEnum: 'FOLLOWING',
      businessSegmentsEnum: 'LEASE',
      pageSize: 99,
    })
  ).items;
  // Needs a customer of the broker's own, still enabled and without a plan, as the test saves a
  // first plan for him.
  const without = following.find(({ planStatus, myEnabledOrder }) => myEnabledOrder && !planStatus)!;
  expect(await planOf(without.orderId)).toBeNull();

  const plan = await planOf(orderId);
  // The rooms are borrowed from the plan that the other customer already has, with their marks and
  // reasons reset.
  const roomIds = plan.roomList.map(({ roomId }) => ({ roomId, isOrder: false, reason: '' }));
  const body = { orderId: without.orderId, planTitle: '方案', roomIds };
  expect((await broker.post(`${PLAN}saveLookRoomPlan`, body)).result).toBeTruthy();
  expect((await broker.post(`${PLAN}saveLookRoomPlan`, { ...body, planTitle: '第二个' })).status).toBe(
    'E0001',
  );
  // The title is still that of the first plan, so the refused second one has overwritten nothing.
  expect(await planOf(without.orderId)).toMatchObject({ planTitle: '方案', planStatus: 'CREATE' });

  await act({ what: 'openPlan' });
  expect((await planOf(orderId)).planStatus).toBe('LOOK');
  // From here the plan goes from LOOK to ORDER by the mark on a single room, and the customer's
  // own details must show the new status too.
  await act({ what: 'markRooms', roomIds: [roomIds[1].roomId] });
  expect((await planOf(orderId)).roomList.filter(({ isOrder }) => isOrder)).toHaveLength(1);
  expect((await get('getOrderDetail', { orderId })).planStatus).toBe('ORDER');
});

it('shares a customer once every cooperator has agreed, and only as long as the share holds', async () => {
  const { app, broker, get, act } = await openOffice();
  const customer = (await get('pageOrderKiv', { pageSize: 99 })).items.find(
    ({ cooperation, myEnabledOrder }: CustomerListRecord) => myEnabledOrder && !cooperation,
  );
  const cooperatorList = [
    { cooperatorId: '1004', ration: '30' },
    { cooperatorId: '1005', ration: '20' },
  ];
  // The fields in change are spread last, so they can replace cooperatorList or add the id of an
  // existing group.
  const save = async (oriration: string, change: object = {}) =>
    (
      await broker.post(`${ORDER}addCooperationGroup`, {
        orderId: customer.orderId,
        oriration,
        cooperatorList,
        ...change,
      })
    ).message;
  // The owner's share counts towards the sum: 60 + 30 + 20 is 110 and is refused, 50 + 30 + 20 is
  // 100 and passes.
  expect(await save('60')).toBe('分佣比例总和需要等于100%');
  expect(await save('50')).toBe('');

  const [{ cooperationGroupId }] = await get('queryCooperationList', { orderId: customer.orderId });
  const colleague = await askAs(app, '13800000004');
  const numbers = async () =>
    (await colleague.get(`${ORDER}getOrderDetail`, { orderId: customer.orderId })).result?.orderContactModels;
  // One of two partners has agreed, which isn't enough: the details stay closed to him until the
  // second answers as well.
  await colleague.post(`${ORDER}cooperationAcceptOrReject`, { cooperationGroupId, operation: true });
  expect(await numbers()).toBeUndefined();
  await act({ what: 'answerCooperation', cooperationGroupId, phone: '13800000005' });
  expect(await numbers()).toContainEqual(expect.objectContaining({ major: true }));

  // Keeps only partner 1005, and 80 + 20 is again 100. The colleague who has been left out loses
  // the customer at once, although he had agreed.
  expect(await save('80', { cooperationGroupId, cooperatorList: cooperatorList.slice(1) })).toBe('');
  expect(await numbers()).toBeUndefined();
});

it('asks the partners again when the shares change, and tells the owner what they say', async () => {
  const { app, broker } = await openOffice();
  const partner = await askAs(app, '13800000005');
  const offers = async () => (await partner.get(`${ORDER}pageTodoForCooperation`)).result;
  const { orderId } = (await broker.get(`${ORDER}pageOrderKiv`)).result.items.find(
    ({ cooperation, myEnabledOrder }: CustomerListRecord) => myEnabledOrder && !cooperation,
  );
  const share = (ration: string, cooperationGroupId?: string) =>
    broker.post(`${ORDER}addCooperationGroup`, {
      orderId,
      cooperationGroupId,
      oriration: String(100 - Number(ration)),
      cooperatorList: [{ cooperatorId: '1005', ration }],
    });
  // Offers that the partner had from the start are remembered by id, so that newOffer finds only
  // those made by this test.
  const before = (await offers()).map(({ todoId }: { todoId: string }) => todoId);
  const newOffer = async () =>
    (await offers()).find(({ todoId }: { todoId: string }) => !before.includes(todoId));

  await share('30');
  const old = await newOffer();
  const { cooperationGroupId } = old.jsonStr;
  await share('10', cooperationGroupId);
  const answer = (todoId: string) =>
    partner.post(`${ORDER}cooperationAcceptOrReject`, { cooperationGroupId, todoId, operation: false });
  expect((await answer(old.todoId)).message).toMatch('已变更');
  // The operation is a refusal; the true result only says that the answer was accepted.
  expect((await answer((await newOffer()).todoId)).result).toBe(true);

  const [heard] = (await broker.get('/security/notify/notify/pageNotify', { notifyPageTypeEnum: 'ORDER' }))
    .result.items;
  expect(heard).toMatchObject({ title: '合作被拒绝', relateInfo: JSON.stringify({ orderId }) });
});

it('lets whoever comes along to a viewing read about the customer until it is over', async () => {
  const { app, act } = await openOffice();
  const companion = await askAs(app, '13800000004');
  const customer = () => companion.get(`${ORDER}getOrderDetail`, { orderId: '600009' });
  // A companion may read the customer, but the list of contacts to show is empty for him.
  expect((await customer()).result).toMatchObject({ orderId: '600009', showOrderContactModels: [] });
  expect((await companion.get(`${ORDER}pageBandLook`, { orderId: '600009' })).status).toBe('C0000');
  await act({ what: 'finishViewing', orderId: '600009' });
  // The right to read hangs on the open viewing, so the same request is refused as soon as that is
  // finished.
  expect((await customer()).status).toBe('E0007');
});

it('offers a customer only what he has asked for, however little that is', () => {
  const office = openBooks();
  // A copy with overridden wishes, so the customer in the books stays as he is. The null
  // decoration means that any state will do.
  const wish = {
    ...office.customers.list[0],
    intentionCityCode: 'SHENZHEN',
    intentionRegionIds: '102',
    minArea: 50,
    maxArea: 100,
    maxTotalRent: 9000,
    roomDecorationEnum: null,
  };
  // The dice are made anew from the same word for each call, so the results differ only by the
  // change in the wish.
  const rooms = (change: object) =>
    roomsFor(office, { ...wish, ...change }, diceOf('wish'), 20).map((id) => roomWith(office, id) as House);
  const found = rooms({});
  // Without this the loop below would pass on an empty result.
  expect(found.length).toBeGreaterThan(1);
  for (const { garden, coveredArea, price, roomStatusEnum } of found) {
    expect([garden.regionId, roomStatusEnum]).toEqual(['102', 'RENT']);
    expect(coveredArea >= 50 && coveredArea <= 100 && price <= 9000).toBe(true);
  }
  // Taking the state from a room already found makes sure that the narrower wish can still be met.
  const [{ roomDecorationEnum }] = found;
  const [state] = new Set(rooms({ roomDecorationEnum }).map((house) => house.roomDecorationEnum));
  expect(state).toBe(roomDecorationEnum);
  expect(rooms({ maxTotalRent: 1 })).toEqual([]);
});

/**
 * Night, just after the first viewing slot of the day, between two slots in the afternoon, and
 * late evening.
 */
const hours = ['2026-03-04 01:00', '2026-03-04 09:05', '2026-03-04 14:45', '2026-03-04 23:30'];

describe.each(hours)('an office that opens at %s', (now) => {
  let office: Office;
  beforeAll(() => {
    // The clock must stand still before the books are opened, and it stays so for the tests, whose
    // Date.now() then gives the same moment.
    jest.useFakeTimers({ now: new Date(now) });
    office = openBooks();
  });
  afterAll(() => jest.useRealTimers());

  it('has every broker at one place at a time, by day', () => {
    const { list } = office.viewings;
    // One entry for each companion and time. The same broker twice at one time gives two entries
    // but a single member of the Set, so the sizes differ.
    const places = list.flatMap(({ time, companionIds }) => companionIds.map((id) => `${id} ${time}`));
    expect(new Set(places).size).toBe(places.length);
    // Cutting 11 characters removes the date and the space, leaving a clock such as 09:30. Allowed
    // are full and half hours from 09:00 to 17:30; comparing the leftovers with an empty list
    // makes a failure name the odd ones.
    const clocks = new Set(list.map(({ time }) => minuteOf(time).slice(11)));
    expect([...clocks].filter((clock) => !/^(09|1[0-7]):(00|30)$/.test(clock))).toEqual([]);
  });

  it('tells of each customer what has happened since his first call, and of nothing yet to come', () => {
    for (const { orderId, callTime, leftAt, followUps } of office.customers.list) {
      const his = office.viewings.list.filter((viewing) => viewing.orderId === orderId);
      // Only completed viewings must lie in the past. A booked one may still be ahead, so of that
      // just bookedAt is checked.
      const done = his.filter(({ bandLookStatus }) => bandLookStatus === 'COMPLETE_BAND_LOOK');
      const times = [
        ...followUps.map(({ createTime }) => createTime),
        ...his.map(({ bookedAt }) => bookedAt),
      ];
      // For a customer who hasn't left, callTime stands in for leftAt, so times is never empty and
      // his first call itself is checked against the present.
      times.push(...done.map(({ time }) => time), leftAt ?? callTime!);
      expect(Math.min(...times)).toBeGreaterThanOrEqual(callTime!);
      expect(Math.max(...times)).toBeLessThan(Date.now());
    }
  });
});
