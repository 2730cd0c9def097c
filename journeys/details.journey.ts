import { expect, type Page } from '@playwright/test';

import { test } from './broker';
import { restingPlace, strokes } from './fingers';

const litTab = (page: Page) => page.locator('[role=tab][aria-selected=true] >> visible=true').last();

test('the sections of a detail, and another detail above it', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('Gallery', { section: '详情' });
  await broker.sees('暂无跟进信息');
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 150);
  await expect(litTab(page)).toHaveText('房源');
  await page.mouse.wheel(0, 5000);
  await expect(litTab(page)).toHaveText('大厦');

  // This section loads slowly: it arrives while the page is still scrolling to it.
  await broker.taps('查看更多');
  await page.getByRole('tab', { name: '详细' }).click();
  await broker.sees('桂湾公园');
  await expect(litTab(page)).toHaveText('详细');
  const title = page.getByRole('heading', { name: '基础信息' });
  const { y } = await restingPlace(title);
  expect(y).toBeGreaterThan(84);
  expect(y).toBeLessThan(130);

  await broker.taps('再开一个');
  await expect(page.getByRole('tab', { name: '详细' })).toHaveCount(0);
  await broker.pressesBackKey();
  await expect(litTab(page)).toHaveText('详细');
  expect((await title.boundingBox())!.y).toBeCloseTo(y, 0);
});

test('the lists at the end of a detail', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('Gallery', { section: '带标签页的详情' });
  const tab = page.getByRole('tab', { name: '跟进' });
  await tab.waitFor();
  const drag = (from: number, to: number) => strokes(page, { x: 180, y: from }, { x: 180, y: to });
  const top = async () => (await tab.boundingBox())!.y;
  const start = await top();

  // Dragging the list scrolls the page first, until the list's tabs reach the bar.
  await drag(780, 680);
  await expect.poll(top).toBeLessThan(start - 50);
  await drag(780, 100);
  await expect.poll(top).toBe(44);

  // Then it scrolls the list itself, and the page again once the list is back at its start.
  await expect(page.locator('.held-lists')).toHaveCount(0);
  await drag(700, 400);
  await drag(300, 780);
  await expect.poll(top).toBe(44);
  await drag(300, 780);
  await expect.poll(top).toBeGreaterThan(300);
});
