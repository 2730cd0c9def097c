/*
 * Runs the queries through the app's `queryClient` and answers their requests by hand, to check
 * what is asked and which options come out. Besides the usual answers it covers an empty one, a
 * refused one and a lost connection.
 */
import { queryClient } from '../../core/queryClient';
import { answerByHand } from '../../testing/answerByHand';
import { PlanAreaRequests } from './PlanAreaRequests';

/**
 * Can be taken out of the object because neither function uses `this`.
 */
const { getSquanData, queryNewAppointList } = PlanAreaRequests;

// Otherwise the test process would wait for the queries to expire.
afterAll(() => queryClient.clear());

it.each([
  ['NORMAL', '/room/room/selectRegionRoomAmountByRegionId', '出租的商圈'],
  ['SALE', '/room/saleRoom/selectRegionSaleRoomAmountByRegionId', '出售的商圈'],
  ['SHARE', '/shareRoom/shareOffice/selectRegionShareRoomAmountByRegionId', '出租的商圈'],
] as const)("counts the rooms in a region's business areas, for %s", async (kind, path, type) => {
  const office = answerByHand();
  const areas = queryClient.fetchQuery(getSquanData('3', 'BUILDING', kind));
  const asked = await office.request(1);
  expect(asked.path).toContain(path);
  expect(asked.query).toMatchObject({ regionId: '3', actualUseEnum: 'BUILDING', type });
  // Sent twice on purpose: it must be listed once and counted once, so the total is 4 + 3 = 7 and
  // not 11. The amounts arrive as text and come out as numbers.
  const houhai = { id: '31', name: '后海', more: '4' };
  await asked.answer([houhai, { id: '32', name: '蛇口', more: '3' }, houhai]);
  expect(await areas).toMatchObject([
    { all: true, value: '3', label: '不限商圈', count: 7 },
    { value: '31', label: '后海', count: 4 },
    { value: '32', label: '蛇口', count: 3 },
  ]);
});

it('offers no "不限商圈" for a region without rooms', async () => {
  const office = answerByHand();
  const areas = queryClient.fetchQuery(getSquanData('4', 'SHOP', 'NORMAL'));
  await (await office.request(1)).answer([]);
  expect(await areas).toEqual([]);
});

it('returns no survey states without the right to see them, and fails if the request does', async () => {
  const office = answerByHand();
  const refused = queryClient.fetchQuery(queryNewAppointList());
  await (await office.request(1)).answer(null, 'C0001');
  expect(await refused).toEqual([]);

  // The expectation is attached before the connection drops, so the rejection never goes
  // unhandled. It is awaited only after that, as it can't settle earlier.
  const lost = expect(queryClient.fetchQuery(queryNewAppointList())).rejects.toThrow('请求错误');
  await (await office.request(2)).drop();
  await lost;
});
