/*
 * Follows a shared office from the list through contact, favourites and a follow-up note, then on
 * to its outlet and another office there. The steps build on each other: the way back at the end
 * passes the same screens in reverse, and the headings tell which one is showing.
 */
import { expect } from '@playwright/test';

import { test } from './broker';

test('a shared office from the list: called, written about and kept, and what else its outlet lets', async ({
  broker,
  page,
}) => {
  const press = (name: string, exact = false) =>
    page.getByRole('button', { name, exact }).locator('visible=true').last().click();
  const title = (name: RegExp) => page.getByRole('heading', { name }).locator('visible=true').last();
  await broker.signsIn();
  await broker.taps('房源');
  await broker.taps('共享办公');
  await press('栖云办公 云澜国际中心 16人间');

  await broker.taps('咨询房源');
  await broker.sees(/50 套房源小号号码/);
  await page.getByRole('button', { name: '业主小号' }).first().click();
  await broker.taps('确认');
  // Revealing one number uses up one of the 50, which leaves 49.
  await broker.sees(/49 套房源小号号码/);
  await press('关闭');
  await press('收藏');
  await broker.sees('收藏成功！');

  await broker.taps('写跟进');
  await page.getByPlaceholder(/请勿填写楼层/).fill('客户周五来看16人间');
  // An exact name is needed, because “写跟进” contains “跟进” too.
  await press('跟进', true);
  await broker.sees('保存成功');
  await broker.goesBack();
  await broker.sees('客户周五来看16人间');

  // The parent of the heading limits the search to this section's own link.
  await title(/^网点信息$/)
    .locator('..')
    .getByText('查看更多')
    .click();
  await expect(title(/云澜国际中心店/)).toBeVisible();
  await press('10人间');
  await expect(title(/10人间$/)).toBeVisible();
  await broker.goesBack();
  await expect(title(/云澜国际中心店/)).toBeVisible();
  await broker.goesBack();
  await expect(title(/16人间$/)).toBeVisible();
});
