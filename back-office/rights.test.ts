/*
 * Checks who may read or change customers, houses and keys, by sending the same requests as
 * several brokers and comparing the status of the envelopes. Each call of `staff` creates an app
 * of its own and signs its brokers in there, so the tests share no app object. Most tests also let
 * an entitled broker ask, which shows that a refusal depends on the person and not on a broken
 * request.
 */
import { createApp } from './app.ts';
import { askAs } from './testing/askAs.ts';

const ORDER = '/security/order/order/';
const ROOM = '/security/room/room/';
/** A customer of 13800000001, with viewings, reports and a plan. */
const orderId = '600014';

async function staff() {
  const app = createApp();
  // The gap skips the third phone. Answers keep the order of the phones, so the names fit.
  const [leader, assistant, , stranger] = await Promise.all(
    ['13800000001', '13800000002', '13800000003', '13800000004'].map((phone) => askAs(app, phone)),
  );
  return { leader, assistant, stranger };
}

/**
 * Takes the first record of a reply, whether the result is a page with `items` or a bare list.
 */
const first = async (answer: Promise<{ result: any }>) => {
  const { result } = await answer;
  return (result.items ?? result)[0];
};

it.each([
  `${ORDER}pageBandLook`,
  `${ORDER}pageBandReport`,
  `${ORDER}queryCooperationList`,
  '/security/followinfo/followinfo/pageOrderFollowInfo',
])("%s tells nothing of others' customers", async (path) => {
  const { leader, assistant, stranger } = await staff();
  // The leader's success shows that the path and customer exist, so the refusals below can't come
  // from a wrong address.
  expect((await leader.get(path, { orderId })).status).toBe('C0000');
  for (const other of [assistant, stranger])
    expect(await other.get(path, { orderId })).toMatchObject({ status: 'E0007', result: null });
});

it('checks the rights for the customer of a record, not for the one whom the request names', async () => {
  const { leader, stranger } = await staff();
  // A customer whom the stranger may work with. Its id is what the forged requests below name.
  const own = await first(stranger.get(`${ORDER}pageOrderKiv`, { orderFollowTypeEnum: 'FOLLOWING' }));
  const viewing = await first(leader.get(`${ORDER}pageBandLook`, { orderId }));
  const group = await first(leader.get(`${ORDER}queryCooperationList`, { orderId }));
  // Mixes the ids of the leader's viewing and group into one form. Their spread may overwrite
  // `orderId`, so each post sets it again to the stranger's own customer. A check that trusted
  // this field would let the request through.
  const form = { orderId: own.orderId, ...viewing, ...group };
  for (const path of ['updateBandLook', 'completeBandLook', 'cancelBandLook', 'addCooperationGroup'])
    expect((await stranger.post(ORDER + path, { ...form, orderId: own.orderId })).status).toBe('E0007');
});

it('keeps houses from those who may not see the lists', async () => {
  const { assistant } = await staff();
  const house = { roomId: '100003' };
  const answers = [
    assistant.get(`${ROOM}lookRoomNumberAndFloorRecord`, house),
    assistant.get(`${ROOM}lookRoomKeyRemarkRecord`, house),
    assistant.get(`${ROOM}pageRoomListForGroup`, { gardenId: '1001' }),
    assistant.post(`${ROOM}saveRoomContactRecord`, { ...house, id: '1' }),
    assistant.get('/security/followinfo/followinfo/pageRoomFollowInfo', house),
    assistant.post('/security/followinfo/followinfo/saveRoomFollowInfo', { ...house, followInfo: '在吗' }),
    assistant.post(`${ROOM}roomApplyForInvalid`, { ...house, remark: '已租' }),
  ];
  // All requests have already started when the loop begins, and each of them has to be refused.
  for (const { status } of await Promise.all(answers)) expect(status).toBe('E0007');
});

it('keeps the houses in chats and the agents of a building from those who may not see its houses', async () => {
  const { leader, assistant } = await staff();
  const chat = { gardenLeaseTypeEnum: 'RENT', roomIds: ['100001'] };
  // Read as the leader, because the building's id is needed for the third request and the
  // assistant may not be able to get it.
  const house = (await leader.get(`${ROOM}getRoomKivDetail`, { roomId: '100001' })).result;
  const tellsOf = (broker: typeof leader) => [
    broker.get('/security/im/getRoomDetailByRoomId', chat),
    broker.post('/security/im/IdTransForm', chat),
    broker.get(`${ORDER}appointBandReportSelectSaasPerson`, { buildingId: house.buildingId }),
  ];
  // Without this the next line would prove little: empty lists for the assistant count only if the
  // leader gets something for the same requests.
  for (const { result } of await Promise.all(tellsOf(leader))) expect(result.length).toBeGreaterThan(0);
  // A missing result is as good as an empty list here, as either tells nothing.
  for (const { result } of await Promise.all(tellsOf(assistant))) expect(result ?? []).toEqual([]);
});

it("keeps the owners' entrusted houses from those who may not claim them", async () => {
  const photographer = await askAs(createApp(), '13800000003');
  for (const claimRoomTypeEnum of ['RENT', 'SALE', 'ENTRUST']) {
    const list = await photographer.get('/security/room/claimRoom/pageClaimRoom', { claimRoomTypeEnum });
    expect(list.status).toBe('E0007');
  }
});

it('lets only the broker who brought a house in say that it is gone', async () => {
  const { leader, stranger } = await staff();
  // House 100317 starts with an open application, whose id the answer below must carry.
  const { roomApplyInvalidForRoomDetailVO: application } = (
    await leader.get(`${ROOM}getRoomKivDetail`, { roomId: '100317' })
  ).result;
  const word = { applyInvalidId: application.applyInvalidId, operationType: 0 };
  // The stranger has to try first, while the application is still open. After the leader's answer
  // a refusal could have another cause.
  expect((await stranger.post(`${ROOM}confirmRoomApplyInValid`, word)).status).toBe('E0007');
  expect((await leader.post(`${ROOM}confirmRoomApplyInValid`, word)).result).toBe(true);
});

it('lets nobody change a key that a colleague keeps', async () => {
  const { stranger } = await staff();
  const houses = (await stranger.get(`${ROOM}pageRoom`, { pageSize: 50 })).result.items;
  const check = ({ roomId }: { roomId: string }) =>
    stranger.get(`${ROOM}roomRoleCheck`, { roomId, typeEnum: 'KEY' });
  const answers = await Promise.all(houses.map(check));
  // The answers stand in the order of the houses, so the index of the first refusal leads to its
  // house. If no key were refused, the index would be -1 and the next line would throw, so the
  // test can't pass without such a house.
  const kept = houses[answers.findIndex(({ status }) => status === 'E0007')];
  const key = { roomId: kept.roomId, keyTypeEnum: 'PASSWORD', keyRemark: '1234' };
  expect((await stranger.post(`${ROOM}uploadRoomKey`, key)).status).toBe('E0007');
});
