/*
 * Drives the favourites screen from outside: taps, typing and events go in, and rows, messages and
 * recorded requests come out. The office returned by showScreen lets a test hold, refuse or
 * replace an answer, which makes the moment between a tap and its answer visible. What the office
 * keeps is read with kept() and compared with what the screen shows, since the two differ while a
 * removal is under way.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { emit } from '../core/events';
import { APIS } from '../core/http/apis';
import { get, post } from '../core/http/request';
import type { RoomListRecord } from '../domain/houses/houseRecords';
import { showScreen } from '../testing/showScreen';

const user = userEvent.setup();

/**
 * Asks for the stored favourites directly, whatever the screen shows. The tests take their houses
 * from here, so they depend on its order: the first item is taken to be in the list on screen as
 * well.
 */
const kept = async () => (await get(APIS.pageRoomCollectForRoom, { landTypeEnum: 'BUILDING' })).items;

/**
 * A row is recognised by garden name and rounded area within its accessible name: an area of 89.6
 * is looked up as "90平米". Two houses that agree in both can't be told apart.
 */
const named = ({ gardenName, coveredArea }: RoomListRecord) => ({
  name: new RegExp(`${gardenName}.*${Math.round(coveredArea!)}平米`),
});
/**
 * Waits for the row to appear, whereas isShown answers at once and so can also prove that a row is
 * absent.
 */
const shown = (house: RoomListRecord) => screen.findByRole('button', named(house));
const isShown = (house: RoomListRecord) => !!screen.queryByRole('button', named(house));

/** Tests can't swipe, but the button under the row is always there. */
async function remove(house: RoomListRecord) {
  const row = await shown(house);
  // The row and its button are matched by position: the third row with an area belongs to the
  // third "取消收藏". This holds as long as each row has exactly one of both.
  const place = screen.getAllByRole('button', { name: /平米/ }).indexOf(row);
  await user.press(screen.getAllByText('取消收藏')[place]);
}

it('removes each house that was tapped, however quickly', async () => {
  const office = await showScreen('Collect');
  const [first, second, third] = await kept();
  // Both answers are held back, so the rows have to vanish before the office has agreed to
  // anything.
  await office.force({ path: APIS.deleteRoomCollect, isHeld: true, times: 2 });

  await remove(first);
  await remove(second);
  expect([first, second, third].map(isShown)).toEqual([false, false, true]);

  await office.release();
  expect(await screen.findByText('已取消收藏！')).toBeOnTheScreen();
  await waitFor(async () => expect((await kept())[0].roomId).toBe(third.roomId));
  // Tapping quickly must neither lose nor repeat a removal: one request per house, in the order of
  // the taps, with the roomId sent as commonId.
  const removed = (await office.asked(APIS.deleteRoomCollect)).map(({ body }) => body);
  expect(removed).toEqual([{ commonId: first.roomId }, { commonId: second.roomId }]);
  expect([first, second, third].map(isShown)).toEqual([false, false, true]);
});

// A removal can fail at two points: the office refuses it, or the question whether the shop
// collects the house fails first. Either way the message is shown and the row returns.
it.each([
  ['refused', { path: APIS.deleteRoomCollect, status: 'E0001', message: '系统繁忙' }, '系统繁忙'],
  ['not even looked up', { path: APIS.isShopCollectRoom, http: 500 }, '服务器错误(500)'],
])('brings a house back whose removal was %s', async (_, answer, message) => {
  const office = await showScreen('Collect');
  const [house] = await kept();
  await office.force({ ...answer, isHeld: true });
  await remove(house);
  expect(isShown(house)).toBe(false);

  await office.release();
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(await shown(house)).toBeOnTheScreen();
  expect((await kept())[0].roomId).toBe(house.roomId);
});

it('asks before a house leaves the shop, too', async () => {
  const office = await showScreen('Collect');
  const [house, next] = await kept();
  // Needed twice, because the house is removed twice: once cancelled, once confirmed.
  await office.force({ path: APIS.isShopCollectRoom, result: true, times: 2 });

  await remove(house);
  await user.press(await screen.findByText('取消'));
  expect(await shown(house)).toBeOnTheScreen();
  // Cancelling has to stop before the removal is sent, not undo it afterwards.
  expect(await office.asked(APIS.deleteRoomCollect)).toEqual([]);

  await remove(house);
  await user.press(await screen.findByText('确定'));
  await waitFor(async () => expect((await kept())[0].roomId).toBe(next.roomId));
  expect(isShown(house)).toBe(false);
});

it('searches, and follows what happens to favourites elsewhere', async () => {
  const office = await showScreen('Collect');
  const [other, house] = await kept();
  await shown(other);
  await user.type(screen.getByPlaceholderText('请输入关键字'), ` ${house.roomNo} `, { submitEditing: true });
  await waitFor(() => expect(isShown(other)).toBe(false));
  expect(await shown(house)).toBeOnTheScreen();

  const asked = async () => (await office.asked(APIS.pageRoomCollectForRoom)).length;
  // kept() reads the same path, so a call to it between two counts could spoil the comparison.
  const before = await asked();
  await act(() => emit('refreshHouseList'));
  await waitFor(async () => expect(await asked()).toBe(before + 1));
  // Removed behind the screen's back, so the list can learn of it from the event alone.
  await post(APIS.deleteRoomCollect, { commonId: house.roomId });
  await act(() => emit('collectRentRoomRefresh'));
  expect(await screen.findByText('暂无结果')).toBeOnTheScreen();

  // He deletes the word sign by sign.
  const searches = await asked();
  await user.clear(screen.getByPlaceholderText('请输入关键字'));
  expect(await shown(other)).toBeOnTheScreen();
  // Emptying the field may cause one search, not one per deleted sign, and the query then has no
  // keyword at all instead of an empty one.
  expect(await asked()).toBe(searches + 1);
  expect(await office.lastQuery(APIS.pageRoomCollectForRoom)).not.toHaveProperty('keyword');
});
