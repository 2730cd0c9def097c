/*
 * Journeys around one house: its recorded call and follow-ups, its building, the map of its
 * surroundings and the way there. Two of them hold back an answer of the office, to see what a map
 * shows before its data comes. Maps are frames within the page, so their texts are reached through
 * `frameLocator`.
 */
import { expect } from '@playwright/test';

import { test } from './broker';

// Its third follow-up is a call that this broker has recorded, and there are other buildings nearby.
const house = { roomId: '100002', pageType: 'house' };

test('a recorded call about a house, and a follow-up on it', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', house);

  await page.getByRole('button', { name: '播放录音' }).click();
  await page.getByRole('button', { name: '停止' }).waitFor();
  // The recording goes back to its start when it has ended.
  await page.getByRole('button', { name: '播放录音' }).waitFor();
  await broker.sees('00:03');

  await broker.taps('写跟进');
  await page.getByPlaceholder('请勿填写楼层、房号、钥匙等敏感信息').fill('业主周末在家');
  await page.getByRole('button', { name: '跟进', exact: true }).click();
  await broker.sees('保存成功');
  await broker.pressesBackKey();
  // The form has to be gone first, so that the follow-up is looked for on the house's own screen.
  await expect(page.getByPlaceholder('请勿填写楼层、房号、钥匙等敏感信息')).toHaveCount(0);
  await broker.sees('业主周末在家');
});

test('the building of a house, and its surroundings', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', house);

  // The first "查看更多" shows more of the house, the second opens the building.
  await broker.sees('物业地址');
  await page.getByRole('button', { name: '查看更多', exact: true }).nth(1).click();
  await broker.sees('大厦简介');
  await page.getByRole('tab', { name: '裙楼' }).click();
  await broker.sees('商铺');
  await broker.pressesBackKey();

  await page.getByRole('button', { name: '查看周边地图' }).click();
  // Screens behind the front one stay in the page, and their maps with them. The last frame
  // belongs to the screen opened last.
  const map = page.frameLocator('iframe').last();
  await map.getByText('启澜软件大厦').click();
  await broker.sees('写字楼出租');
  await expect(page.getByRole('button', { name: /^启澜软件大厦/ }).first()).toBeVisible();
  await broker.pressesBackKey();

  // Pretends that the phone has only one map app.
  await page.evaluate(() => window.practicePhone.answer('installedApps', ['baidumap']));
  await broker.taps('导航');
  await broker.sees('百度地图');
  // `count` doesn't wait. It may be read here because the line before has already seen the menu's
  // other entry.
  expect(await page.getByText('高德地图').count()).toBe(0);
  await broker.taps('百度地图');
  await broker.sees('手机会打开百度地图');
});

test('the whole map, opened before the surroundings are loaded', async ({ broker, page }) => {
  await broker.signsIn();
  // Must come before the house is opened, or its request would be answered at once. The answer
  // then waits for `release`.
  await broker.practice('answers', { path: '/security/room/room/getSurroundingRoomInfo', isHeld: true });
  await broker.opens('HouseDetails', house);
  await broker.sees('周边配套');
  await broker.taps('查看更多');
  await broker.sees('导航');
  await broker.practice('release');
  // The building can only come from the answer just released, so this shows that a map already
  // open takes in what arrives late.
  await page.frameLocator('iframe').last().getByText('启澜软件大厦').waitFor();
});

test('a map whose stations are still loading does not deny that there are any', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.practice('answers', { path: '/openapi/combo/area/queryCityMap', isHeld: true });
  await broker.opens('DavurMapDetails', {
    detailsItem: { gardenName: '市民中心', gardenLatitude: 22.545, gardenLongitude: 114.06 },
    mapType: 'HOUSE',
  });
  const map = page.frameLocator('iframe').last();
  // Seen while the answer is still held. After the release, a line that begins with 1 and ends in
  // 米 has to appear, such as "1 站 300米".
  await map.getByText('正在加载地铁站').waitFor();
  await broker.practice('release');
  await map.getByText(/^1\s.*米$/).waitFor();
});
