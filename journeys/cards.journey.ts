/*
 * Journeys that make pictures for sharing: a broker's business card and a poster. The practice
 * phone records what the app hands to its native part, `sent` waits for such a call and returns
 * its parameters, and `look` opens the picture named there to measure it. So the tests judge the
 * finished picture, not just the screen.
 */
import { expect, type Page } from '@playwright/test';

import { test } from './broker';

/**
 * Takes the last visible match, since the screen in front comes last in the page.
 */
const front = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').last();

/** The size of a picture, and its colours at some places, which are given as parts of width and height. */
const look = (page: Page, address: string, places: [x: number, y: number][] = []) =>
  page.evaluate(
    async ([url, points]) => {
      // Fetches within the page, so that an address which only this page can resolve works too.
      const picture = await createImageBitmap(await (await fetch(url)).blob());
      const { width, height } = picture;
      const canvas = new OffscreenCanvas(width, height).getContext('2d')!;
      canvas.drawImage(picture, 0, 0);
      // Yields red, green, blue and alpha of one pixel. On a poster of 1080 by 2330, the place
      // 0.2036, 0.0495 is the pixel 219, 115.
      const colors = points.map(([x, y]) => [...canvas.getImageData(x * width, y * height, 1, 1).data]);
      return { width, height, colors };
    },
    [address, places] as const,
  );

/**
 * Calls pile up during a test, so `count` includes earlier ones of the same method: a second share
 * has to ask for 2, or it may get the first picture again.
 */
const sent = async (page: Page, method: string, count = 1) => {
  const calls = () =>
    page.evaluate((name) => window.practicePhone.calls.filter((call) => call.method === name), method);
  await expect.poll(async () => (await calls()).length).toBe(count);
  return (await calls()).at(-1)!.param as Record<string, string>;
};

test('a business card, written once and sent to a friend, to the moments and into the album', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.taps('微名片');
  await broker.taps('编辑');
  await page.getByLabel('擅长商圈3').fill('前海（深港）');
  await page.getByLabel('个人简介', { exact: true }).fill('熟悉福田 每一栋写字楼😀 ');
  await broker.taps('保存');
  await broker.sees('信息保存成功，请查看展示效果');
  // The brackets typed in 前海（深港） are gone here, as are the emoji and the last space of the
  // introduction below.
  const areas = page.getByText(/中央商务区、会展中心、前海深港/);
  await expect(areas).toHaveCount(11);

  await page.reload();
  await broker.taps('微名片');
  await expect(areas).toHaveCount(11);
  await expect(page.getByText('熟悉福田 每一栋写字楼', { exact: true })).toHaveCount(11);

  await front(page, '模板7').click();
  await broker.taps('分享');
  await broker.taps('微信好友');
  expect(await sent(page, 'shareToSession')).toMatchObject({
    title: '专业顾问商办知行的名片，请惠存',
    path: '/pages/broker/broker?id=50101',
  });

  // The sheet has to be gone before it is opened again, or the next tap could meet the old one.
  await expect(page.getByText('微信好友')).toHaveCount(0);
  await broker.taps('分享');
  await broker.taps('分享朋友圈');
  const { imageUrl } = await sent(page, 'shareToTimeline');
  expect(await look(page, imageUrl)).toMatchObject({ width: 1080, height: 1728 });

  await expect(page.getByText('微信好友')).toHaveCount(0);
  // Saving into the album has to work without a network.
  await page.context().setOffline(true);
  await broker.taps('分享');
  await broker.taps('保存相册');
  await broker.sees('已保存到系统相册');
  await page.context().setOffline(false);
  const card = await broker.asks('/security/personal/selectWechatCard', { id: '50101' });
  // The friend and the moments make two. The picture saved offline doesn't count as shared.
  expect(card.wechatShareAmount).toBe(2);
});

test('a poster for the moments, in another colour the second time', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('朋友圈助手');
  await broker.taps('节日祝福');
  await broker.sees('共9条数据');
  await page.getByRole('button', { name: '查看海报' }).first().click();

  await front(page, '分享').click();
  await broker.taps('分享朋友圈');
  // A place inside the logo above the platform's name.
  const sign: [number, number][] = [[0.2036, 0.0495]];
  const first = await look(page, (await sent(page, 'shareToTimeline')).imageUrl, sign);
  expect(first).toEqual({ width: 1080, height: 2330, colors: [[255, 255, 255, 255]] });

  await expect(page.getByText('分享朋友圈')).toHaveCount(0);
  await page.getByRole('button', { name: '平台标志' }).hover();
  await page.mouse.down();
  // The wheel is measured while the mouse still holds the logo, and its colour is clicked only
  // after the release.
  const wheel = (await page.getByRole('group', { name: '选择颜色' }).boundingBox())!;
  await page.mouse.up();
  await page.mouse.click(wheel.x + 15, wheel.y + 74);
  await front(page, '分享').click();
  await broker.taps('分享朋友圈');
  const second = await look(page, (await sent(page, 'shareToTimeline', 2)).imageUrl, sign);
  const [red, green] = second.colors[0];
  // White, as in the first poster, would give 0. So a large difference shows that the chosen
  // colour has reached the picture.
  expect(green - red).toBeGreaterThan(150);
});
