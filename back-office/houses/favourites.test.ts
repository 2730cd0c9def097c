/*
 * Runs one scenario against rentals, sales and shared offices: save, search, save another, drop
 * both. The rows supply the paths and the name of the id field, since shared offices use
 * `shareRoomId`.
 */
import { createApp } from '../app.ts';
import { askAs } from '../testing/askAs.ts';

it.each([
  [
    '/security/room/room/pageRoom',
    '/security/collect/collect/pageRoomCollectForRoom',
    'collect/collect/saveRoomCollect',
    'collect/collect/deleteRoomCollect',
    'roomId',
  ],
  [
    '/security/room/saleRoom/pageSaleRoom',
    '/security/collect/sale/pageSaleRoomCollect',
    'collect/sale/saveSaleRoomCollect',
    'collect/sale/deleteSaleRoomCollect',
    'roomId',
  ],
  [
    '/security/shareRoom/shareOffice/pageQueryShareRoom',
    '/security/shareRoom/shareOffice/pageShareRoomCollect',
    'shareRoom/shareOffice/saveShareRoomCollect',
    'shareRoom/shareOffice/deleteShareRoomCollect',
    'shareRoomId',
  ],
])('keeps a favourite of %s for its broker until he drops it', async (list, favourites, save, drop, id) => {
  const app = createApp();
  const broker = await askAs(app, '13800000003');
  const other = await askAs(app, '13800000001');
  const kept = async () =>
    (await broker.get(favourites)).result.items.map((row: Record<string, string>) => row[id]);
  // The other broker may have favourites already, so his count is compared with this one and not
  // with zero.
  const others = (await other.get(favourites)).result.recordCount;
  const [house, newer] = (await broker.get(list)).result.items;
  expect(await kept()).toEqual([]);

  await broker.post(`/security/${save}`, { commonId: house[id] });
  // Saving twice must not list the house twice.
  await broker.post(`/security/${save}`, { commonId: house[id] });
  expect(await kept()).toEqual([house[id]]);
  // Houses have a `roomNo` and products a `productNo`. Lower case shows that the search ignores
  // case.
  const keyword = (house.roomNo ?? house.productNo).toLowerCase();
  expect((await broker.get(favourites, { keyword })).result.recordCount).toBe(1);
  expect((await other.get(favourites)).result.recordCount).toBe(others);

  await broker.post(`/security/${save}`, { commonId: newer[id] });
  // The favourite saved last comes first.
  expect(await kept()).toEqual([newer[id], house[id]]);

  // Each drop is awaited before the next one is sent.
  for (const one of [house, newer]) await broker.post(`/security/${drop}`, { commonId: one[id] });
  expect(await kept()).toEqual([]);
});
