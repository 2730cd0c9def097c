import { expect, type Locator } from '@playwright/test';

import { test } from './broker';
import { strokes } from './fingers';

test('a long list keeps its place after a house in it was opened and changed', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('房源');
  const rowAt = async (place: number) =>
    broker.houses.filter({ hasText: (await broker.houses.nth(place).textContent())! });
  const first = await rowAt(0);
  await first.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(first).toHaveCount(0, { timeout: 50 });
  }).toPass({ intervals: [50] });

  let house = first;
  // The list may still be scrolling.
  await expect(async () => {
    house = await rowAt(4);
    await house.click({ timeout: 5000 });
  }).toPass();
  await expect(house).toBeHidden();
  await broker.goesBack();
  await expect(house).toBeInViewport();

  // Good houses stand first, so this one moves. The rows around it stay where they are.
  const next = await rowAt(5);
  await house.click();
  await broker.taps('更多');
  await page.getByRole('button', { name: /好房$/ }).click();
  await broker.sees(/好房成功/);
  await broker.goesBack();
  await expect(house).toHaveCount(0);
  await expect(next).toBeInViewport();
});

test('the buttons over a list stay where they are when the broker comes back to it', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.taps('房源');
  await broker.houses.first().hover();
  const button = page.getByRole('button', { name: '拓房', exact: true });
  const left = async () => (await button.boundingBox())?.x ?? 0;
  const place = await left();
  await page.mouse.wheel(0, 400);
  await expect.poll(left).toBeGreaterThan(place);
  await expect.poll(left).toBe(place);

  await broker.taps('客户');
  await expect(button).toBeHidden();
  await broker.taps('房源');
  await broker.houses.first().waitFor();
  const places = await button.evaluate(async (element) => {
    const seen = new Set<number>();
    // As long as they take to slide away.
    for (const end = performance.now() + 500; performance.now() < end;) {
      seen.add(element.getBoundingClientRect().x);
      await new Promise(requestAnimationFrame);
    }
    return [...seen];
  });
  expect(places).toEqual([place]);
});

test('a thumb that swipes to the next houses need not draw a straight line', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('房源');
  await expect(broker.houses).not.toHaveCount(0);

  await strokes(page, { x: 320, y: 400 }, { x: 80, y: 448 });
  await expect(page.getByRole('tab', { name: '写字楼售' })).toHaveAttribute('aria-selected', 'true');
});

test('a very long name leaves the size of the house whole, and stays on the screen', async ({
  broker,
  page,
}) => {
  const name = '深圳湾国际科技创新中心'.repeat(3);
  const placeOfText = async (text: Locator) => (await text.boundingBox())!;
  await page.route(/pageRoom/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    for (const house of json.result.items) house.gardenName = name;
    await route.fulfill({ response, json });
  });
  await broker.signsIn();
  await broker.taps('房源');
  const row = broker.houses.first();
  const title = await placeOfText(row.getByText(name));
  const size = await placeOfText(row.getByText(/^\d+平米$/));
  expect([size.y, size.height]).toEqual([title.y, title.height]);
  expect(size.x + size.width).toBeLessThan(375);

  const rooms = [{ roomId: '1', roomName: name }];
  await broker.opens('ReportFrom', {
    event: '-',
    listings: [{ bandReportRoomInfoList: rooms }],
    dateTime: '',
  });
  await broker.sees('以下房源需要进行报备');
  const { x, width } = await placeOfText(page.getByText(name).locator('visible=true').last());
  expect(x + width).toBeLessThan(375);
});
