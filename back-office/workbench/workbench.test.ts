/*
 * Drives the workbench through the app's own requests as a broker, and in two tests looks straight
 * into an office object instead. Notifications are counted, read singly and then by kind. A to-do
 * is finished and brought back by a change to its order. Expected values come from a first reading
 * or from the house itself, so the tests don't fix the amount of sample data.
 */
import type { NotifySummary } from '../../app/domain/workbench/notifications.ts';
import type { TodoRecord } from '../../app/domain/workbench/todos.ts';
import { createApp } from '../app.ts';
import { openOffice } from '../office.ts';
import { askAs, practice } from '../testing/askAs.ts';
import { aboutHouse } from './houseTexts.ts';
import { groupKey } from './notifications/kinds.ts';
import { notifyBroker } from './notifications/notifyBroker.ts';

const NOTIFY = '/security/notify/notify/';
const TODO = '/security/todo/todo/';

it('shows the same number of unread notifications everywhere, and none once they are read', async () => {
  const broker = await askAs(createApp(), '13800000001');
  const get = async (name: string, query = {}) => (await broker.get(NOTIFY + name, query)).result;
  // Gives the menu's sum, the separate total and the fourth menu entry. That entry has to be the
  // one for ROOM, as the checks below lower it by reading ROOM notifications.
  const counts = async () => {
    const { items }: { items: NotifySummary[] } = await get('pageMenuNotify');
    return [
      items.reduce((sum, { unReadCount }) => sum + unReadCount!, 0),
      await get('allNotifyUnReadCount'),
      items[3].unReadCount,
    ];
  };

  const [all, total, ofHouses] = await counts();
  expect(all).toBe(total);
  const { items } = await get('pageNotify', { notifyPageTypeEnum: 'ROOM', pageSize: 10 });
  // The first ROOM item has to be unread at this point, or the three counts would not drop by one.
  expect(await get('updateReadStatusByIds', { ids: items[0].notifyId })).toBe(true);
  expect(await counts()).toEqual([all - 1, total - 1, ofHouses! - 1]);

  await get('cancelNotify', { notifyPageTypeEnum: 'ROOM' });
  // Subtracts from the first reading, because the one read above is already part of `ofHouses`.
  // With 12 in all and 5 of houses, the counts go to 11 and 4, then to 7 and 0.
  expect(await counts()).toEqual([all - ofHouses!, total - ofHouses!, 0]);
  // The ROOM count has just been found to be 0, so a true answer can't mean that everything is
  // read.
  expect(await get('isAllNotifyReadStatus', { notifyPageTypeEnum: 'ROOM' })).toBe(false);
});

it('notifies a broker, with the ids by which the app opens the subject', () => {
  const office = openOffice();
  const [house] = office.houses.list;
  const { id } = office.account.persons[0];
  notifyBroker(office, id, 'ROOM_NOTE_DELETE', { ...aboutHouse(house), text: '的笔记被删除：广告' });

  // New notifications are put at the front of the list.
  const [newest] = office.workbench.notifications;
  expect(newest).toMatchObject({
    personId: id,
    category: 'ROOM_NOTE',
    group: groupKey('ROOM_NOTE', '笔记删除'),
    isRead: false,
    content: expect.stringMatching(/.的笔记被删除：广告$/),
  });
  // `relateInfo` is a JSON string. `toEqual` also fails on an additional key, so exactly these two
  // may be sent.
  expect(JSON.parse(newest.relateInfo!)).toEqual({
    roomId: house.roomId,
    roomTentSaleType: house.leaseTypeEnum,
  });
});

it('takes a to-do off the list when it is done, and adds a new one when the customer chooses other rooms', async () => {
  const app = createApp();
  const broker = await askAs(app, '13800000001');
  const plans = async (): Promise<TodoRecord[]> =>
    (await broker.get(`${TODO}pageTodo`, { pageSize: 20 })).result.items.filter(
      ({ typeEnum }: TodoRecord) => typeEnum === 'LOOK_ROOM_PLAN_ORDER',
    );
  const finish = async (id: string) => (await broker.get(`${TODO}updateTodoStatus`, { id })).result;

  const [{ todoId, commonId }] = await plans();
  // The calls run one after the other. Finishing the same to-do again changes nothing and answers
  // false.
  expect([await finish(todoId), await finish(todoId)]).toEqual([true, false]);
  expect(await plans()).not.toContainEqual(expect.objectContaining({ commonId }));

  const { rooms } = await practice(app, 'POST', 'act', { what: 'openPlan', orderId: commonId });
  const roomIds = rooms.map(({ roomId }: { roomId: string }) => roomId);
  // The new to-do has the same `commonId` as the finished one, so its creation time has to show
  // that it was made by this call.
  const before = Date.now();
  await practice(app, 'POST', 'act', { what: 'markRooms', orderId: commonId, roomIds });
  const { createTime } = (await plans()).find((todo) => todo.commonId === commonId)!;
  expect(createTime).toBeGreaterThanOrEqual(before);
  expect(createTime).toBeLessThanOrEqual(Date.now());
  const [told] = (await broker.get('/security/notify/notify/pageNotify', { notifyPageTypeEnum: 'ORDER' }))
    .result.items;
  expect(JSON.parse(told.relateInfo)).toEqual({ orderId: commonId });
});

it('says something else in each notice', () => {
  const { notices } = openOffice().workbench;
  // Without a minimum, an empty list would pass the next check with 0 equal to 0.
  expect(notices.length).toBeGreaterThan(9);
  expect(new Set(notices.map(({ content }) => content.join())).size).toBe(notices.length);
});
