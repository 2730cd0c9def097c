/*
 * Moves a finger over the running app and judges by the texts on the screen, the office's data or
 * the opened addresses whether the right view has answered. The two numbers of a movement go
 * across and then down, so a negative second one moves the finger up. Several tests choose places
 * where a neighbouring or surrounding view could take the movement instead.
 */
import { expect } from '@playwright/test';

import { advertsAt } from '../app/business/adverts/advertsAt.ts';
import { test } from './test.ts';

test('turns the pictures of a house, and the page around them stays', async ({ broker }) => {
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await broker.sees(/^1\/\d+$/);
  // A thumb moves down a little, too.
  await broker.swipes('查看第1张', -200, 20);
  await broker.sees(/^2\/\d+$/);
  // The number lies over the picture.
  await broker.swipes(/^2\/\d+$/, -200);
  await broker.sees(/^3\/\d+$/);
});

test('swipes through the quick filters, and the houses stay', async ({ broker }) => {
  await broker.taps('房源');
  await broker.taps('商铺租');
  await broker.swipes('24小时新上', -360);
  await broker.sees('业主直租');
});

test('swipes a favourite away', async ({ broker }) => {
  await broker.opens('Collect');
  await broker.swipes('天禾商务大厦', -120);
  await broker.taps('取消收藏');
  // A shop shows this house.
  await broker.taps('确定');
  await broker.sees('已取消收藏！');
});

test('drags a house up in a plan', async ({ broker }) => {
  const id = '600014';
  const path = '/security/lookRoomPlan/lookRoomPlan/getLookRoomPlanDetail';
  const rooms = async () => (await broker.office.asks(path, { id }))!.roomList;
  const ids = async () => (await rooms()).map(({ roomId }) => roomId);
  // A building that is in the plan only once.
  const names = (await rooms()).map(({ gardenName }) => gardenName);
  // A row must lie at index 4 or later, so there is one above it to change places with, and its
  // name must be the only one of its kind, as the drag names the row by that text.
  const place = names.findIndex((name, at) => at > 3 && names.indexOf(name) === names.lastIndexOf(name));
  const expected = await ids();
  // Swaps the dragged id with the one above it. For place 4 in a, b, c, d, e the two entries from
  // index 3 on become e and d.
  expected.splice(place - 1, 2, expected[place], expected[place - 1]);
  await broker.opens('GenerateViewingPlan', { orderId: id });
  await broker.drags(names[place], 0, -140);
  // This asks the office again, so the new order must have been saved and not merely drawn.
  expect(await ids()).toEqual(expected);
});

test('opens the page of an advert once for a double tap', async ({ broker }) => {
  // One advert alone doesn't turn under his finger.
  const path = '/security/business/advertisement/pageAdvertisement';
  // Cuts the office's own answer down to its first advert, so that the counter ending in /3 goes
  // away.
  const result = (await broker.office.asks(path, advertsAt('KIV_HOME_PAGE')))!.slice(0, 1);
  await broker.office.practice('answers', { path, result });
  await broker.taps('首页');
  await broker.seesNoMore(/^\d\/3$/);
  await broker.tapsTwice('查看第1张');
  expect(broker.handset.opened).toHaveLength(1);
  await broker.taps('查看第1张');
  // `opened` keeps growing, so 2 means that the later tap has opened one more: the advert can be
  // opened again.
  expect(broker.handset.opened).toHaveLength(2);
});

test('scrolls a page from wherever the finger comes down, also from a text box', async ({ broker }) => {
  await broker.taps('房源');
  await broker.taps('更多');
  await broker.swipes('最低', 0, -250);
  await broker.seesNoMore('楼层');
  await broker.taps('确定');
  await broker.taps('客户');
  await broker.taps('录客');
  await broker.swipes('输入客户姓名', 0, -250);
  await broker.seesNoMore('客户姓名');
});

test('scrolls the regions of a filter, and not the houses behind it', async ({ broker }) => {
  await broker.taps('房源');
  await broker.taps('位置');
  await broker.swipes('宝安区', 0, -250);
  await broker.seesNoMore('福田区');
});

test('scrolls down to the records of a customer, and back up from there', async ({ broker }) => {
  await broker.opens('CustomerDetails', { orderId: '600014' });
  for (const way of [3000, 500]) await broker.scrolls(way);
  await broker.seesNoMore('客户意向:');
  // An iPhone's list keeps the first pull to itself.
  for (const way of broker.handset.system === 'ios' ? [-1000, -3000] : [-3000]) await broker.scrolls(way);
  await broker.sees('客户意向:');
});

test('scrolls over a heard recording in silence, and drags it to another place', async ({ broker }) => {
  await broker.opens('LeadManagement');
  await broker.taps('播放录音');
  await broker.taps('暂停');
  // Moves 5 across but 60 up, which should scroll and leave the recording paused. The later swipe
  // goes 60 across, and the pause button's return shows that it plays again.
  await broker.swipes('播放进度', 5, -60);
  await broker.seesNoMore('暂停');
  await broker.swipes('播放进度', 60);
  await broker.sees('暂停');
});
