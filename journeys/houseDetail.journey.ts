import { expect } from '@playwright/test';

import { test } from './broker';
import { strokes } from './fingers';

test('a house from the list: its contact called, its mark as a good house taken away, and its place in the list lost', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.taps('房源');
  // The first one is marked as a good house.
  const first = broker.houses.first();
  const [title] = /.+\n\d+平米/.exec(await first.innerText())!;
  await first.click();

  await broker.taps('联系房源');
  await page.getByRole('button', { name: '业主小号' }).first().click();
  await broker.taps('确认');
  // The list of contacts is still open, and must not cover this.
  await broker.taps('手机会打开拨号盘');
  await expect
    .poll(() => page.evaluate(() => window.practicePhone.calls.map(({ param }) => param?.address)))
    .toContainEqual(expect.stringMatching(/^tel:170\d{8}$/));
  await page.getByRole('button', { name: '关闭' }).click();

  await broker.taps('更多');
  await broker.taps('取消好房');
  await broker.sees('取消好房成功');
  await broker.goesBack();
  await expect.poll(() => first.innerText()).not.toContain(title);
});

test('the same house for rent and for sale, each with its own page', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId: '100005' });
  await page.getByRole('link', { name: '同时在售>' }).click();
  await broker.sees(/^\[.*-出售\]/);
  await page.getByText('基础信息').locator('visible=true').last().hover();
  await page.mouse.wheel(0, 600);
  await page.getByRole('tab', { name: '大厦' }).click();
  await expect(page.getByRole('heading', { name: '大厦信息' }).last()).toBeInViewport();
  await page.getByRole('tab', { name: '房源' }).last().click();
  // Going to and fro opens no further pages.
  await page.getByRole('link', { name: '同时在租>' }).click();
  await expect(page.getByRole('link', { name: '同时在售>' })).toBeInViewport();
  await broker.goesBack();
  await broker.sees('客户管理');
});

test('a house that has lost pictures while the broker looks at the last one', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId: '100003' });
  const path = '/security/room/room/getRoomKivDetail';
  const house = await broker.asks(path, { roomId: '100003' });
  const amount = house.appointImageModel.length;
  await broker.sees(`1/${amount}`);
  for (const shown of [2, 3]) {
    // So slow that only the way counts.
    await strokes(page, { x: 300, y: 150 }, { x: 60, y: 150 }, 0.05);
    await broker.sees(`${shown}/${amount}`);
  }

  const result = { ...house, appointImageModel: house.appointImageModel.slice(0, 2) };
  await broker.practice('answers', { path, result });
  await strokes(page, { x: 180, y: 330 }, { x: 180, y: 640 });
  await broker.sees('2/2');
});
