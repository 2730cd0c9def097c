import { expect } from '@playwright/test';

import { test } from './broker';

/**
 * Whether the watermark lies over the screen. Touches pass through it, so `elementFromPoint` finds it only
 * once `pointerEvents` is set.
 */
function liesOnTop(marks: Element[]) {
  const middleOf = (mark: Element) => {
    const { x, y, width, height } = mark.getBoundingClientRect();
    return [x + width / 2, y + height / 2] as const;
  };
  const seen = marks.filter((mark) => document.elementFromPoint(...middleOf(mark)));
  for (const mark of seen) (mark as HTMLElement).style.pointerEvents = 'auto';
  return seen.length > 0 && seen.every((mark) => document.elementFromPoint(...middleOf(mark)) === mark);
}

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

  // The broker is still signed in after a restart.
  await page.reload();
  await broker.sees('房源管理');
  await broker.opens('Setting');
  await broker.sees('退出登录');
  expect(await page.getByText(/^\S+0001$/).evaluateAll(liesOnTop)).toBe(true);
  await broker.goesBack();

  // His session has ended elsewhere: the next tap leads to the sign-in screen, which works.
  await broker.isAnswered();
  await broker.practice('act', { what: 'endSession' });
  await broker.taps('首页');
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('13800000001');
  await page.getByPlaceholder('请输入密码').fill('Velmora1');
  await broker.taps('我已阅读并同意');
  await page.getByRole('button', { name: '登录', exact: true }).click();
  await broker.sees('房源管理');
});

test('a broker signs in on a phone whose storage is full', async ({ broker, page }) => {
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('', 'QuotaExceededError');
    };
  });
  await broker.signsIn();
  await broker.sees('房源管理');
});
