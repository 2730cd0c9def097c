import { expect } from '@playwright/test';

import { test } from './broker';

const desktop = { screen: { width: 1366, height: 768 }, hasTouch: false };

test.describe('in a wide window', () => {
  test.use({ ...desktop, viewport: { width: 1366, height: 650 } });

  test('a phone of true size stays as it is, and a click beside it fills in the sign-in page', async ({
    broker,
    page,
  }) => {
    const phone = page.locator('iframe');
    const app = phone.contentFrame();
    const practiceBroker = page.getByRole('button', { name: /13800000003/ });
    await broker.opensTheApp();
    await expect(practiceBroker).toBeDisabled();
    await app.getByText('同意', { exact: true }).click();
    await practiceBroker.click();
    await expect(app.getByPlaceholder('请输入手机号')).toHaveValue('13800000003');
    await expect(app.getByPlaceholder('请输入密码')).toHaveValue('Velmora1');

    const { width, height } = (await phone.boundingBox())!;
    expect([width, height]).toEqual([375, 582]);
    await page.setViewportSize({ width: 400, height: 400 });
    // Only reachable if the page scrolls both ways.
    await app.getByRole('checkbox').click();
    await app.getByRole('button', { name: '登录', exact: true }).click();
    await app.getByText('房源管理').waitFor();
    expect(await phone.boundingBox()).toMatchObject({ width, height });
    await expect(practiceBroker).toBeDisabled();
  });
});

test.describe('in a narrow window', () => {
  test.use({ ...desktop, viewport: { width: 400, height: 650 } });

  test('the app stands alone until the window is widened', async ({ broker, page }) => {
    await broker.opensTheApp();
    await broker.sees('隐私提示');
    await page.setViewportSize({ width: 1200, height: 650 });
    await page.frameLocator('iframe').getByText('隐私提示').waitFor();
  });
});

test('on a phone he signs in as one of the practice brokers, and may turn it', async ({ broker, page }) => {
  const practiceBroker = page.getByRole('button', { name: /13800000001/ });
  await broker.opensTheApp();
  await broker.taps('同意');
  await practiceBroker.click();
  await broker.taps('我已阅读并同意');
  await broker.taps('登录');
  await broker.sees('房源管理');
  await expect(practiceBroker).toHaveCount(0);

  await broker.opens('Setting');
  await page.setViewportSize({ width: 812, height: 375 });
  await broker.sees('退出登录');
  await expect(page.locator('iframe')).toHaveCount(0);
});
