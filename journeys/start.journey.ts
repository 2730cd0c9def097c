/*
 * Starts the app on bad lines and checks that it says what is wrong and recovers. `badLine`
 * catches requests for scripts by their address, and a journey loses or delays them until it lifts
 * the obstacle. One journey goes offline altogether instead, and the last reads the first script
 * to see what it leaves out.
 */
import { expect, type Page, type Route } from '@playwright/test';

import { test } from './broker';

/** All scripts but those that the page itself names. */
const LATER_SCRIPTS = /static\/js\/web\/(?!index|__expo)/;
const OTHER_SCREENS = /static\/js\/web\/routes/;

/** Holds scripts back, or loses them, until the returned function is called. */
async function badLine(page: Page, scripts: RegExp, how: (route: Route) => Promise<void>) {
  await page.route(scripts, how);
  // Lifts whatever was set for this pattern, so two bad lines at the same time need different
  // patterns.
  return () => page.unroute(scripts);
}
const lost = (route: Route) => route.abort();

test('scripts that were lost at the start are loaded with the next try', async ({ broker, page }) => {
  await broker.signsIn();

  // Set only after signing in, which needs these scripts itself.
  const atTheStart = await badLine(page, LATER_SCRIPTS, lost);
  await page.reload();
  await broker.sees('当前网络异常点击重试');
  // In this order, so that no script slips through between the two.
  const laterOn = await badLine(page, /static\/js\/web\/(routes|Me-)/, lost);
  // From here on the app can start, while the scripts of other screens and of the “我的” tab stay
  // lost.
  await atTheStart();
  await broker.taps('重新加载');
  await broker.sees('房源管理');

  await broker.taps('数据盘');
  await broker.sees('页面加载失败，请检查网络后重试');
  await broker.taps('我的');
  await broker.sees('当前网络异常点击重试');
  await laterOn();
  await broker.taps('重新加载');
  await broker.taps('我的收藏');
  await broker.sees('写字楼租');
});

test('screens that are asked for before their scripts are loaded open afterwards, once and in order', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  let arrive = () => {};
  // The executor runs at once, so `arrive` is the real resolver before a request can wait for it.
  // One call lets all held requests go, and later ones pass straight through.
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  await badLine(page, OTHER_SCREENS, async (route) => {
    await arrival;
    await route.continue();
  });
  // The held back scripts would keep the page from ever counting as loaded.
  await page.reload({ waitUntil: 'commit' });
  // The details are JSON within the notice, so they are turned into a string of their own.
  const relateInfoDetail = JSON.stringify({ pageType: 'ORDER_DETAIL', orderId: '600014' });
  const notice = { extras: { relateInfoDetail } };
  await broker.sees('房源管理');
  await page.evaluate((payload) => window.practicePhone.send('pushNotificationTaped', payload), notice);
  // The order from the notice must be waiting before the settings are asked for, or the sequence
  // would prove nothing.
  await page.getByRole('progressbar').last().waitFor();
  await broker.opens('Setting');
  await broker.opens('Setting');
  arrive();

  await broker.sees('退出登录');
  // Settings were asked for twice but must lie there once: one step back shows the customer's
  // order, and the next one the tabs.
  await page.evaluate(() => window.practicePhone.back());
  await broker.sees('客户意向:');
  await page.evaluate(() => window.practicePhone.back());
  await broker.sees('房源管理');
});

test('a tapped tab and what it says about a lost line have their pictures without one', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  // Whatever the page fetches ahead has to be in before the line is cut.
  await page.reload({ waitUntil: 'networkidle' });
  await page.context().setOffline(true);
  const tab = page.getByRole('tab', { name: '客户' });
  await tab.click();
  for (const place of [tab, page.getByRole('button', { name: /当前网络异常/ })]) {
    // A picture that failed to load has a natural width of 0, even where its element takes up
    // room.
    const width = () => place.locator('img').evaluate((one: HTMLImageElement) => one.naturalWidth);
    await expect.poll(width).toBeGreaterThan(0);
  }
});

test('without the app itself the page says so and tries again', async ({ broker, page }) => {
  const better = await badLine(page, /static\/js\/web\/index/, lost);
  await broker.opensTheApp();
  const retry = page.getByRole('button', { name: '加载失败，点击重试' });
  await retry.waitFor();
  // The line must be good again before the tap, or the retry would lose the script as well.
  await better();
  await retry.click();
  await broker.sees('隐私提示');
});

test('starts without gestures and animations, which would double its first script', async ({
  broker,
  page,
}) => {
  // Listening starts before the app is opened, since the response could otherwise pass unnoticed.
  const script = page.waitForResponse(/static\/js\/web\/index/);
  await broker.opensTheApp();
  const first = await (await script).text();
  expect(/GestureHandler|reanimated/.test(first)).toBe(false);
});
