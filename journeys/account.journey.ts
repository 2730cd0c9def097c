/*
 * Journeys through a broker's own account: a new password, a face check, another position and the
 * way into the settings. They drive the app through the `broker` fixture, which asks the office
 * for a reset before each test, and reach for `page` where a tap or a text needs more than its
 * helpers offer.
 */
import { expect } from '@playwright/test';

import { test } from './broker';

/** Distance between the puzzle's loose piece and its hole. */
const HOLE = 178;

test('a forgotten password is replaced by one that the old one no longer opens', async ({ broker, page }) => {
  await broker.opensTheApp();
  await broker.taps('同意');
  await page.getByPlaceholder('请输入手机号').fill('13800000004');
  await broker.taps('忘记密码');

  await broker.taps('获取验证码');
  const handle = page.getByRole('slider', { name: '滑块' });
  const slide = async (distance: number) => {
    await handle.hover();
    const { x, y } = (await handle.boundingBox())!;
    await page.mouse.down();
    // `hover` has put the mouse on the handle's middle, while the end is counted from its left
    // edge. So the drag is as long as `distance` if the middle lies 25 in.
    await page.mouse.move(x + 25 + distance, y + 20, { steps: 8 });
    await page.mouse.up();
  };
  // Half the way, 89 of 178, has to fail. The prompt must be back before the second try, which
  // measures the handle anew.
  await slide(HOLE / 2);
  await broker.sees('验证失败');
  await broker.sees('向右拖动滑块填充拼图');
  await slide(HOLE);
  await broker.sees('验证通过');
  await broker.sees(/重新发送/);

  const message = await page.getByText(/【Velmora】验证码/).innerText();
  // The first run of digits in the text message is taken as the code.
  await page.getByPlaceholder('请输入短信验证码').fill(message.match(/\d+/)![0]);
  await page.getByPlaceholder('请设置新密码').fill('Newer22');
  await broker.taps('确认');
  await expect(page.getByText('找回密码')).toHaveCount(0);

  // The old password has to fail first. The number and the consent stay filled in after that, so
  // only the password is typed again.
  await broker.fillsInSignIn('13800000004', 'Velmora1');
  await broker.sees('手机号或密码错误');
  await page.getByPlaceholder('请输入密码').fill('Newer22');
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await broker.sees('房源管理');
});

test('a demanded face check opens once, and the broker goes on where he was', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('我的');
  await broker.sees('1280');
  // Any request that is still open would meet the face check before the broker's tap does.
  await broker.isAnswered();
  await broker.practice('act', { what: 'demandFace', status: 'E0080' });

  // The tap sends two requests at once, and both are refused.
  await broker.taps('设置');
  await broker.taps('核验通过');
  await broker.sees('认证通过');

  // Waits for a setting that the office knows, so the checks are counted after the refused
  // requests have been answered.
  await page.getByRole('switch', { name: '接收平台分客', checked: true }).waitFor();
  const checks = await page.evaluate(
    () => window.practicePhone.calls.filter(({ method }) => method === 'tencentFace').length,
  );
  expect(checks).toBe(1);
  await broker.goesBack();
  await broker.sees('1280');
});

test('another position brings other rights to every tab', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('房源');
  await broker.sees('写字楼租');

  await broker.taps('我的');
  await broker.sees('我的邀请');
  await broker.taps('东区战区/启明一组');
  await broker.taps('启明一组-行政助理');
  await expect(page.getByText('我的邀请')).toHaveCount(0);

  await broker.taps('首页');
  await expect(page.getByText('潜客包')).toHaveCount(0);
  await broker.taps('房源');
  await broker.sees('您还没有查看房源的权限');

  // The new position has to outlast a fresh start of the app, not just the screens that were open.
  await page.reload();
  await broker.taps('数据盘');
  await broker.sees('您还没有查看数据盘的权限');
});

test('a double tap presses nothing on the screen that its first tap opens', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('我的');
  await page.getByText('设置', { exact: true }).dblclick();
  // The new screen must be there before the next line looks for the question. Otherwise a count of
  // zero would prove nothing.
  await broker.sees('退出登录');
  await expect(page.getByText('确认退出吗？')).toHaveCount(0);
});
