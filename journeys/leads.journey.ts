import { expect } from '@playwright/test';

import { test } from './broker';

test('a broker makes a customer of a lead, who leaves the leads', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('线索管理');
  await broker.sees('共找到46条线索');
  await page.getByRole('button', { name: '转私' }).first().click();

  await page.getByPlaceholder('输入客户姓名').fill('唐小满');
  await page.getByRole('button', { name: '公司行业', exact: true }).click();
  await broker.taps('餐饮');
  await broker.taps('保存');
  await broker.taps('否,保存订单');
  await broker.sees('添加成功');

  await broker.goesBack();
  await expect(page.getByRole('button', { name: /线索管理/ })).toContainText('45');
  await broker.taps('客户');
  await broker.sees('唐小满');
});

test('a broker calls somebody of the pool, and says what came of it', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('线索管理');
  await broker.taps('潜客池');
  await broker.taps('业务类型');
  await page.getByRole('checkbox', { name: /商铺租/ }).click();
  await broker.sees('共43条数据');
  await page.getByLabel('收起筛选').click();

  await page.getByRole('button', { name: '查看号码' }).first().click();
  await page.getByText(/^呼叫 1700/).click();
  await broker.sees('手机会打开拨号盘');
  await broker.sees('今日还可查看9条线索号码');

  // As if the broker came back from his call.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await broker.taps('放盘');
  await broker.taps('保存标记');
  await broker.sees('保存成功');
  await expect(page.getByText('放盘').first()).toBeVisible();
});
