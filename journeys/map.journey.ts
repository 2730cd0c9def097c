import { expect, type Page } from '@playwright/test';

import { test } from './broker';
import { restingPlace } from './fingers';

const mark = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^${name}，\\d+套$`) });

/** The position of a mark once the map has stopped moving. */
const placeOf = (page: Page, name: string) => restingPlace(mark(page, name));

async function finds(page: Page, name: string) {
  await page.getByRole('button', { name: '搜索地点' }).click();
  await page.getByPlaceholder('你想找哪里的房源？').fill(name);
  await page
    .getByRole('button', { name: new RegExp(name) })
    .last()
    .click();
}

test('the map stays at the place that was found last, until the broker moves it', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.opens('MapIndex', { leaseType: 'RENT', actualUseEnum: 'BUILDING' });
  const place = await placeOf(page, '南山区');
  await page.getByRole('button', { name: '搜索地点' }).click();
  await broker.taps('取消');
  // The Tab key also reaches marks that are out of sight.
  await mark(page, '惠城区').focus();
  expect(await placeOf(page, '南山区')).toEqual(place);

  await finds(page, '启澜软件大厦');
  await placeOf(page, '启澜软件大厦');
  await finds(page, '丽谷科技大厦');
  await placeOf(page, '丽谷科技大厦');
  await page.getByRole('button', { name: '放大地图' }).click();
  await placeOf(page, '丽谷科技大厦');
  await expect(mark(page, '丽谷科技大厦')).toBeInViewport();

  await finds(page, '11号线');
  await broker.sees('个地铁站有房源');
  await page.getByRole('button', { name: '查看全部房源' }).click();
  await broker.sees(/^共\d+套房源/);
});

test('a tap on a district opens it, though others lie beside it', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('MapIndex', { leaseType: 'RENT', actualUseEnum: 'BUILDING' });
  await placeOf(page, '福田区');
  await mark(page, '福田区').click();
  await expect(mark(page, '车公庙')).toBeInViewport();
});

test('the back key closes what is open on the map before the map itself', async ({ broker, page }) => {
  await broker.signsIn();
  await page.setViewportSize({ width: 375, height: 480 });
  await broker.opens('MapIndex', { leaseType: 'RENT', actualUseEnum: 'BUILDING' });
  await finds(page, '启澜软件大厦');
  await placeOf(page, '启澜软件大厦');
  await mark(page, '启澜软件大厦').click();
  const bubble = await placeOf(page, '启澜软件大厦');
  const list = (await page.getByRole('button', { name: '收起房源' }).boundingBox())!;
  const notice = (await page.getByText(/共\d+套房源$/).boundingBox())!;
  expect(bubble.y).toBeGreaterThan(notice.y + notice.height);
  expect(bubble.y + bubble.height).toBeLessThan(list.y);
  await broker.taps('楼盘详情');
  await expect(mark(page, '启澜软件大厦')).toBeHidden();
  await broker.pressesBackKey();
  await broker.sees('楼盘详情');
  await broker.pressesBackKey();
  await expect(page.getByText('楼盘详情')).toBeHidden();

  await broker.taps('画圈');
  await broker.sees('用手指在地图上圈出想找的范围');
  await broker.pressesBackKey();
  await expect(page.getByText('用手指在地图上圈出想找的范围')).toBeHidden();
  await broker.sees('位置');
  await broker.pressesBackKey();
  await expect(page.getByText('位置')).toBeHidden();
});
