import { expect } from '@playwright/test';

import { test } from './broker';

test('from the privacy notice to the tabs and out again', async ({ broker, page }) => {
  await broker.opensTheApp();
  await broker.sees('隐私提示');
  await broker.taps('同意');
  await expect(page.getByRole('button', { name: '登录', exact: true })).toBeDisabled();

  await broker.fillsInSignIn('13800000001', 'wrong');
  await broker.sees('手机号或密码错误');

  await page.getByPlaceholder('请输入密码').fill('Velmora1');
  await page.getByRole('button', { name: '登录', exact: true }).click();
  for (const tab of ['首页', '房源', '客户', '消息', '我的']) await broker.sees(tab);

  // The session outlives a restart.
  await page.reload();
  await broker.sees('房源管理');

  // Another phone has taken over: the next press on a tab ends here, on a working sign-in.
  await broker.practice('act', { what: 'endSession' });
  await broker.taps('首页');
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('13800000001');
  await page.getByPlaceholder('请输入密码').fill('Velmora1');
  await broker.taps('我已阅读并同意');
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await broker.sees('房源管理');
});
