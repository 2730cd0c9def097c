/*
 * Tests the claiming of houses from outside, through the same routes that a broker's app calls.
 * Each test starts an app of its own and signs in by phone number, so claims made in one don't
 * show in another. The tests cover the handover of a house, the hiding of an owner's number, and
 * the counters of new claims.
 */
import { createApp } from '../../app.ts';
import { askAs } from '../../testing/askAs.ts';

const LIST = '/security/room/claimRoom/pageClaimRoom';
const CLAIM = '/security/room/claimRoom/claimRoom';

// Runs once for each lease. The second value is the route of the broker's own list, where the
// claimed house has to turn up.
it.each([
  ['RENT', '/security/room/room/pageRoom'],
  ['SALE', '/security/room/saleRoom/pageSaleRoom'],
])('hands a claimed house over to the broker, once (%s)', async (claimRoomTypeEnum, mine) => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const rival = await askAs(app, '13800000004');
  const listed = async (claimRoomStatusEnum: string) =>
    (await broker.get(LIST, { claimRoomTypeEnum, claimRoomStatusEnum })).result;
  const own = {
    roomRolesEnums: ['MY_EXPAND_ROOM'],
    roomPropertyEnum: 'PERSONAL',
    roomStatusEnums: ['ALL_ROOM'],
  };
  // Taken before the claim, since the counts further down are compared with these.
  const free = await listed('UNCLAIMED');
  const claimed = await listed('CLAIMED');
  const before = (await broker.get(mine, own)).result.recordCount;
  const [house] = free.items;

  expect(await broker.post(CLAIM, { id: house.roomId, claimRoomTypeEnum })).toMatchObject({
    status: 'C0000',
    result: true,
  });
  // The rival has the same house id, so only the claim made just before can be the reason for the
  // refusal.
  expect(await rival.post(CLAIM, { id: house.roomId, claimRoomTypeEnum })).toMatchObject({
    message: '该房源已被认领',
  });

  expect((await listed('UNCLAIMED')).recordCount).toBe(free.recordCount - 1);
  expect((await listed('CLAIMED')).recordCount).toBe(claimed.recordCount + 1);
  // Narrowed by roomNo, the list must hold exactly this house. The next line checks the whole
  // list, which must have grown by one.
  const after = (await broker.get(mine, { ...own, newRoom: true, roomNo: house.roomNo })).result;
  expect(after.items).toMatchObject([{ roomId: house.roomId }]);
  expect((await broker.get(mine, own)).result.recordCount).toBe(before + 1);
});

it('tells an owner’s number only to whoever claimed his house, and keeps what became of it', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const query = { claimRoomTypeEnum: 'ENTRUST', claimRoomStatusEnum: 'UNCLAIMED' };
  // Rooms whose id divides by 8 were invented without a phone: index 7 gives id 500008. Such a
  // room couldn't show that claiming reveals the number.
  const waiting = (await broker.get(LIST, query)).result.items.find(
    ({ roomId }: { roomId: string }) => Number(roomId) % 8 !== 0,
  );
  // A page of 100 holds all 75 entrusted rooms, so the room can't be hidden on a later page.
  const inHand = async () =>
    (await broker.get(LIST, { ...query, claimRoomStatusEnum: 'CLAIMED', pageSize: 100 })).result.items.find(
      ({ roomId }: { roomId: string }) => roomId === waiting.roomId,
    );
  expect(waiting.phone).toBe('');
  // Giving up a house is for its claimant, so it must fail before the claim.
  expect(
    (await broker.post('/security/room/claimRoom/claimRoomDisable', { id: waiting.roomId })).status,
  ).not.toBe('C0000');

  await broker.post(CLAIM, { id: waiting.roomId, claimRoomTypeEnum: 'ENTRUST' });
  // Claimed rooms are sorted by claim time, latest first, so the new one must lead.
  const [newest] = (await broker.get(LIST, { ...query, claimRoomStatusEnum: 'CLAIMED' })).result.items;
  expect(newest.roomId).toBe(waiting.roomId);
  expect(await inHand()).toMatchObject({
    phone: expect.stringMatching(/^1\d{10}$/),
    commonStatusEnum: 'ENABLED',
  });
  await broker.post('/security/room/claimRoom/claimRoomDisable', { id: waiting.roomId });
  // A house given up stays in the broker's claimed list, with its new status.
  expect(await inHand()).toMatchObject({ commonStatusEnum: 'DISABLED' });
});

it('counts new claims until they are looked at', async () => {
  const broker = await askAs(createApp(), '13800000004');
  const notices = async () => (await broker.get('/security/room/claimRoom/getClaimNotify')).result;
  // Without a claimRoomStatusEnum the list shows the unclaimed houses.
  const [house] = (await broker.get(LIST, { claimRoomTypeEnum: 'SALE' })).result.items;
  await broker.post(CLAIM, { id: house.roomId, claimRoomTypeEnum: 'SALE' });
  expect(await notices()).toEqual({ rentCount: 0, saleCount: 1, entrustCount: 0 });
  await broker.get('/security/room/claimRoom/cancelClaimNotify', { claimRoomTypeEnum: 'SALE' });
  expect(await notices()).toEqual({ rentCount: 0, saleCount: 0, entrustCount: 0 });
});
