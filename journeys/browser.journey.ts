import { expect } from '@playwright/test';

import { test } from './broker';

test("a browser's bars take no room from the app, and its back button closes a screen", async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId: '100002' });
  await broker.sees('基础信息');
  const barWidths = await page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('#root *')]
      .filter((element) => getComputedStyle(element).overflowY === 'auto')
      .map((element) => element.offsetWidth - element.clientWidth),
  );
  expect(Math.max(...barWidths)).toBe(0);

  await page.goBack();
  await broker.sees('房源管理');
  await expect(page.getByText('基础信息')).toHaveCount(0);
});
