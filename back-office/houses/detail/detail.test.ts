/*
 * Sends requests through the app as different brokers and checks what house details, number
 * look-ups and withdrawals of houses answer. Within a test the order of calls matters, because a
 * look-up or a confirmation changes what later reads return. The tests that send requests create
 * their own app and expect that nothing has been looked up in it yet. The last test sends no
 * request and examines the stock of an opened office directly.
 */
import { createApp } from '../../app.ts';
import { DAY } from '../../calendar.ts';
import { openOffice } from '../../office.ts';
import { askAs } from '../../testing/askAs.ts';

const record = '/security/room/room/getRoomKivDetail';
const house = { roomId: '100003' };

it('masks the number of a room until a broker looks it up, and then only for the others', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const colleague = await askAs(app, '13800000003');
  const numberFor = async (one: typeof broker) => (await one.get(record, house)).result.roomNumber;
  expect(await numberFor(broker)).toBe('**');

  const look = async (roomId: string) =>
    (await broker.get('/security/room/room/lookRoomNumberAndFloorRecord', { roomId })).result;
  const { roomNumber, lookRoomCount } = await look(house.roomId);
  expect(lookRoomCount).toBe(1);
  // Looks are kept by broker, kind and house, so a second look at the same house overwrites the
  // first and the count stays at 1. Another house makes it 2.
  expect((await look(house.roomId)).lookRoomCount).toBe(1);
  expect((await look('100002')).lookRoomCount).toBe(2);
  expect(await numberFor(broker)).toBe(roomNumber);
  expect(await numberFor(colleague)).toBe('**');
});

it('shows the floors that a list keeps back as soon as the broker has looked up the number', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const query = { roomStatusEnums: ['INVALID_DATA'] };
  const { items } = (await broker.get('/security/room/room/pageRoom', query)).result;
  const load = async ({ roomId }: { roomId: string }) => (await broker.get(record, { roomId })).result;
  // The list is searched for a house whose number this broker doesn't see yet, since he may hold a
  // role in some of them and would see those unmasked.
  const masked = (await Promise.all(items.map(load))).find(({ roomNumber }) => roomNumber === '**');
  expect(masked.floors).toEqual([]);
  const { roomId } = masked;
  const { floors } = (await broker.get('/security/room/room/lookRoomNumberAndFloorRecord', { roomId }))
    .result;
  expect(floors).not.toEqual([]);
  expect((await load(masked)).floors).toEqual(floors);
});

it("counts the houses whose owners' numbers a broker has had today", async () => {
  const app = createApp();
  const [leader, broker] = [await askAs(app, '13800000001'), await askAs(app, '13800000004')];
  const { roomContactModels } = (await broker.get(record, house)).result;
  // The house's own broker comes first among the contacts and the owner's side after him, so the
  // last one is an owner's contact with a masked phone.
  const owner = roomContactModels.at(-1);
  expect(owner.phone).toMatch(/^1\d{2}\*{4}\d{4}$/);
  // The body names no `roomRentSaleTypeEnum`, so the contact is sought in the house and not among
  // the products of shared offices.
  const call = (roomContactTypeEnum: string, asker = broker) =>
    asker.post('/security/room/room/saveRoomContactRecord', {
      ...house,
      id: owner.contactId,
      roomContactTypeEnum,
    });

  const { virtualNumber, unbindTime } = (await call('VIRTUAL_NUMBER')).result;
  // The first three digits give way to 170 and the other eight stay, which keeps the length at
  // eleven.
  expect(virtualNumber).toMatch(/^170\d{8}$/);
  expect(unbindTime).toBeGreaterThan(Date.now());
  await call('VIRTUAL_NUMBER');
  // The right to real numbers is checked before anything is counted, so this refusal leaves the
  // broker's 20 real numbers untouched.
  expect((await call('REAL_NUMBER')).status).toBe('E0007');
  expect((await call('REAL_NUMBER', leader)).result.virtualNumber).toMatch(/^1\d{10}$/);
  const left = async (asker: typeof broker) =>
    (await asker.get('/security/room/room/getRoomContactRecordCount', house)).result;
  // Two calls for the same house on one day cost one of the 50 covered numbers. The leader's real
  // number is charged to him alone, which leaves him 19 of 20.
  expect(await left(broker)).toEqual({ virtualNumberCount: 49, realNumberCount: 20 });
  expect(await left(leader)).toEqual({ virtualNumberCount: 50, realNumberCount: 19 });

  const other = await askAs(app, '13800000004');
  const asked = { ...house, id: owner.contactId, roomContactTypeEnum: 'REAL_NUMBER' };
  expect((await other.post('/security/room/room/saveRoomContactRecord', asked)).status).toBe('E0007');

  // With `advanceTimers` the faked clock keeps running, so requests that wait on timers can still
  // finish.
  jest.useFakeTimers({ now: Date.now() + DAY, advanceTimers: true });
  expect(await left(broker)).toEqual({ virtualNumberCount: 50, realNumberCount: 20 });
  // Yesterday's look is still stored, but its date no longer matches, so the same house counts
  // again today.
  await call('VIRTUAL_NUMBER');
  expect(await left(broker)).toEqual({ virtualNumberCount: 49, realNumberCount: 20 });
  jest.useRealTimers();
});

it('takes a house off the market when its broker agrees that it is gone', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const rented = async () =>
    (await broker.get('/security/room/room/pageRoom', { roomStatusEnums: ['RENTED'] })).result.recordCount;
  const before = await rented();
  const { roomApplyInvalidForRoomDetailVO: application } = (await broker.get(record, { roomId: '100317' }))
    .result;
  // Both calls send the same application id. The first settles it and the second is told that it
  // is already settled, so the rented houses grow by one and not by two.
  const agree = () =>
    broker.post('/security/room/room/confirmRoomApplyInValid', {
      applyInvalidId: application.applyInvalidId,
      operationType: 0,
    });
  expect(await agree()).toMatchObject({ status: 'C0000', result: true });
  expect((await agree()).message).toBe('该申请已处理');
  expect(await rented()).toBe(before + 1);
  expect((await broker.get(record, { roomId: '100317' })).result).toMatchObject({
    roomProcessStatusEnum: 'RENTED',
    roomApplyInvalidForRoomDetailVO: null,
  });
});

it('names the same house on the other side of the market, as long as that is there', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const roomId = '100100';
  const rent = (await broker.get(record, { roomId })).result;
  // The link in the rental's record serves as the query for the sale. It was read before the
  // rental goes, so it still leads there afterwards.
  const sale = async () =>
    (await broker.get('/security/room/saleRoom/getSaleRoomKivDetail', rent.roomIdAndNoModel)).result;
  const { buildingId, floors, coveredArea } = rent;
  expect(await sale()).toMatchObject({ roomIdAndNoModel: { roomId }, buildingId, floors, coveredArea });

  await broker.post('/security/room/room/roomApplyForInvalid', { roomId, remark: '已签约' });
  // The id of the application exists only once it has been made, so the record is read again
  // before the confirmation.
  const { applyInvalidId } = (await broker.get(record, { roomId })).result.roomApplyInvalidForRoomDetailVO;
  await broker.post('/security/room/room/confirmRoomApplyInValid', { applyInvalidId, operationType: 0 });
  // The sale itself can still be read. Only its link to the rental is gone, because a twin is
  // named just while it is on offer.
  expect((await sale()).roomIdAndNoModel).toBeNull();
});

it('calls no house bare or without windows whose photos show otherwise', () => {
  // Houses without photos can't contradict their description, and factories are exempt. Comparing
  // with an empty list makes a failure print the offending houses.
  const contradicted = openOffice().houses.list.filter(
    (house) =>
      house.photos.length &&
      house.actualUseEnum !== 'FACTORY' &&
      (['WORKBLANK', 'DECORATING'].includes(house.roomDecorationEnum) ||
        house.roomDirectionEnum === 'WINDOWLESS'),
  );
  expect(contradicted).toEqual([]);
});
