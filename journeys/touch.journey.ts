/*
 * Tries out gestures that are easily misread: scrolling over things that can be swiped, quick
 * swipes, slow clicks, double taps and sorting by hand. Each test signs in by itself and then
 * sends real touches or mouse moves to the page. Whether a gesture did too much is read from the
 * screen, from the requests that the office has received, or from the calls that the practice
 * phone has recorded.
 */
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { expect } from '@playwright/test';

import { test } from './broker';
import { fingersOn, isLifted, strokes, tapsTwice } from './fingers';

test('a finger scrolls over pictures to turn, rows to swipe and rooms to sort', async ({ broker, page }) => {
  await broker.signsIn();

  /** Drags the page upwards and expects the text to move along. */
  async function scrolls(text: string | RegExp) {
    const mark = page.getByText(text).locator('visible=true').first();
    // An element that is not drawn has no box, and then counts as being at 0.
    const top = async () => (await mark.boundingBox())?.y ?? 0;
    await mark.waitFor();
    const before = await top();
    await strokes(page, { x: 180, y: 210 }, { x: 180, y: 70 });
    // The finger goes up by 140 pixels, from 210 to 70. More than 50 of them must reach the text,
    // which leaves room for the way a browser needs before it takes a touch for scrolling.
    await expect.poll(top).toBeLessThan(before - 50);
  }

  await broker.opens('Collect');
  await scrolls(/平米$/);
  // Only a tap asks for a house.
  expect(await broker.lastAsked('/getRoomKivDetail')).toBeUndefined();
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await scrolls('基础信息');
  await broker.opens('GenerateViewingPlan', { orderId: '600014' });
  await scrolls('推荐理由');
});

test('a thumb turns picture after picture, also while the last one is still sliding in', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId: '100003' });
  const house = await broker.asks('/security/room/room/getRoomKivDetail', { roomId: '100003' });
  const amount = house.appointImageModel.length;
  await broker.sees(`1/${amount}`);
  // So slow that only the way counts.
  const turn = () => strokes(page, { x: 300, y: 150 }, { x: 60, y: 150 }, 0.05);
  // Nothing waits between the turns, so the second and third begin while a picture may still be
  // moving. Starting at 1, three turns must end at 4, so the house needs at least four pictures. A
  // swallowed turn would stop the count at 3.
  await turn();
  await turn();
  await turn();
  await broker.sees(`4/${amount}`);
});

test('what stands over an enlarged photo can be read, however bright the photo is', async ({
  broker,
  page,
}) => {
  /** From 0 to 255, just to the left of a text. */
  async function brightnessAt(text: RegExp, below = 0) {
    const { x, y, height } = (await page.getByText(text).boundingBox())!;
    // One single pixel, 3 to the left of the text at half its height, so that the letters
    // themselves are not measured. With `below` it lies that much further down.
    const clip = { x: x - 3, y: y + height / 2 + below, width: 1, height: 1 };
    const canvas = createCanvas(1, 1).getContext('2d');
    canvas.drawImage(await loadImage(await page.screenshot({ clip })), 0, 0);
    // The brightest of red, green and blue counts, and the fourth value, the opacity, is left out.
    // A pixel of 10, 20 and 130 gives 130, so a strong tint is not taken for dark.
    return Math.max(...canvas.getImageData(0, 0, 1, 1).data.slice(0, 3));
  }

  // In a low window an enlarged photo reaches the top.
  await page.setViewportSize({ width: 375, height: 600 });
  await broker.signsIn();
  const white = `<svg xmlns="http://www.w3.org/2000/svg" width="4" height="3"><path fill="#fff" d="M0 0h4v3H0z"/></svg>`;
  const photo = { imgUrl: `data:image/svg+xml,${encodeURIComponent(white)}` };
  const tabs = [{ id: 'photos', name: '图片' }];
  await broker.opens('previewFileModal', {
    imageData: { photos: [photo, photo] },
    tabs,
    activeTabName: 'photos',
    curentIndex: 0,
  });
  const [title, tab] = [/^1\/2/, /^图片（2）$/];
  await broker.sees(tab);
  await page.mouse.dblclick(187, 300);
  // Proves first that the white photo has grown up to just beneath the tab. Without it the two
  // checks for darkness would also pass on an empty background.
  await expect.poll(() => brightnessAt(tab, 40)).toBeGreaterThan(200);
  expect(await brightnessAt(title)).toBeLessThan(120);
  expect(await brightnessAt(tab)).toBeLessThan(120);
});

test('a mouse that swipes a row does not open it, on a slow computer neither', async ({ broker, page }) => {
  await broker.signsIn();
  await page.evaluate(() => {
    // Keeps the click that follows waiting.
    const dawdle = () => {
      // Blocks the page's only thread for 300 ms, so timers that were to run out between the
      // release and the click are late.
      const end = performance.now() + 300;
      while (performance.now() < end);
    };
    // In the capture phase the document hears the event before the elements under the mouse do, so
    // the delay comes ahead of their own handlers.
    document.addEventListener('mouseup', dawdle, { capture: true });
  });
  await broker.opens('Collect');
  await page.getByText(/平米$/).locator('visible=true').first().hover();
  await page.mouse.down();
  await page.mouse.move(20, 200, { steps: 5 });
  await page.mouse.up();
  // The button can be clicked only if the swipe has uncovered it and the row has not opened the
  // house instead.
  await page.getByRole('button', { name: '取消收藏' }).locator('visible=true').first().click();
  await broker.sees('已取消收藏！');
});

test('a double tap presses nothing that the next screen has in the same place', async ({ broker, page }) => {
  // Browsers on phones don't count taps, so the app must not rely on that.
  await page.addInitScript(() => Object.defineProperty(UIEvent.prototype, 'detail', { get: () => 1 }));
  await broker.signsIn();
  const button = (name: string) =>
    page.getByRole('button', { name, exact: true }).locator('visible=true').last();

  // Where the first tap lands there is a button of the next screen, too.
  await broker.opens('SelectRooms', { orderId: '600014' });
  // The first tap goes to one button and the second is meant for the one that takes its place. Had
  // the second counted, the plan would be saved here, or the next screen opened again after 返回.
  await tapsTwice(page, button('下一步'), button('保存方案'));
  await tapsTwice(page, button('返回'), button('下一步'));
  await button('下一步').click();
  await broker.sees('编辑方案(2/2)');
  // Shows that none of the taps above has reached 保存方案 and saved the plan.
  expect(await broker.lastAsked('/updateLookRoomPlan')).toBeUndefined();

  const { items } = await broker.asks('/security/website/shareOffice/pageKivWebsite', { pageSize: '1' });
  await broker.opens('OutletsDetails', { detailsItem: items[0] });
  const number = page.getByRole('heading', { name: /^1\/\d$/ });
  // More pictures follow further down.
  await tapsTwice(
    page,
    page.getByRole('button', { name: '查看第1张' }).locator('visible=true').first(),
    number,
  );
  // A tap closes the picture after a moment. Before that, a second tap would zoom in.
  await page.waitForTimeout(400);
  // Still open after the wait, so the second tap has not closed the picture.
  await expect(number).toBeVisible();
  await page.mouse.click(180, 400);
  await broker.sees('复制网点信息');
});

test('a double tap scans, saves and dials once, also while the phone still asks whether it may', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  const taps = async (name: string, method: string) => {
    // The answer is a promise that never settles, so the app is still waiting for the phone when
    // the second tap comes.
    await page.evaluate((asked) => window.practicePhone.answer(asked, new Promise(() => {})), method);
    await page.getByLabel(name).locator('visible=true').first().dblclick();
    const calls = () => page.evaluate(() => window.practicePhone.calls.map((call) => call.method));
    // Counts over the whole list of recorded calls, so each method is tried only once in this
    // test.
    expect((await calls()).filter((called) => called === method)).toHaveLength(1);
  };
  await taps('扫一扫', 'openScan');
  await broker.taps('客户');
  await taps('拨打', 'openDialler');
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await page.getByRole('button', { name: '查看第1张' }).locator('visible=true').first().click();
  await taps('下载', 'requestPermission');
});

test('a double tap sends a password and a form once, however quickly the office refuses', async ({
  broker,
  page,
}) => {
  const sendsOnce = async (name: string, path: string) => {
    // The refusal is prepared before the tap and its text is made from the button's name, as in
    // 登录失败. Its appearance tells when the second tap is due.
    await broker.practice('answers', { path, status: 'E0001', message: `${name}失败` });
    const button = page.getByRole('button', { name, exact: true }).locator('visible=true').last();
    await tapsTwice(page, button, page.getByText(`${name}失败`));
    // A second request might still be on its way, so the log is read only after all is answered.
    await broker.isAnswered();
    const asked: { path: string }[] = await broker.reads('log');
    expect(asked.filter((one) => one.path.endsWith(path))).toHaveLength(1);
  };
  await broker.opensTheApp();
  await broker.taps('同意');
  await page.getByPlaceholder('请输入手机号').fill('13800000001');
  await page.getByPlaceholder('请输入密码').fill('Velmora1');
  await broker.taps('我已阅读并同意');
  await sendsOnce('登录', '/login/login');

  // A key is no second half of a double tap.
  await page.getByRole('button', { name: '登录', exact: true }).press('Enter');
  await broker.sees('首页');
  await broker.opens('FollowInfo', { orderId: '600014' });
  await page.getByPlaceholder('请输入跟进信息').fill('客户下周看房');
  await sendsOnce('保存', '/security/followinfo/followinfo/saveOrderFollowInfo');
});

test('a list that is sorted by hand stays whole', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('GenerateViewingPlan', { orderId: '600014' });
  await broker.sees('长按可移动房源排序');
  // The customer's wishes come late, and move everything down.
  await broker.sees(/平米(以上)?\//);
  const rooms = page.getByRole('button', { name: /平米/ }).locator('visible=true');
  // Sorted by position, because the order in the document need not be the order on the screen
  // while rows are moved.
  const tops = async () => {
    const all = await rooms.evaluateAll((each) => each.map((room) => room.getBoundingClientRect().top));
    return all.sort((one, other) => one - other);
  };
  const [first, second] = await tops();
  // The distance from one row to the next, gap included. With a first top of 300 and a distance of
  // 100, the third row has to stand at 500, give or take less than one pixel.
  const height = second - first;
  /** Without a gap, and without two rooms in one place. */
  const isWhole = () =>
    expect
      .poll(async () => (await tops()).every((top, place) => Math.abs(top - first - place * height) < 1))
      .toBe(true);
  const touch = await fingersOn(page);
  // A point 40 pixels below the top of a row. The places are those measured at the start, so the
  // points stay the same while rows move.
  const row = (place: number, down = 0) => ({ x: 180, y: first + place * height + 40 + down });

  // Back to its own place.
  await touch('touchStart', row(0));
  // Rows can be dragged only once a long press has lifted them, and a move before that would
  // scroll the list.
  await isLifted(rooms.first());
  for (const down of [10, 20, 30]) await touch('touchMove', row(0, down));
  await touch('touchEnd');
  await isWhole();

  // A thumb that only rests near the edge doesn't make the list run under the row.
  await touch('touchStart', row(3, 60));
  await isLifted(rooms.nth(3));
  await touch('touchMove', row(3, 63));
  // Gives a list that scrolls by itself at its edge the time to run away.
  await page.waitForTimeout(500);
  await touch('touchEnd');
  await isWhole();
  // Neither a row put back in its place nor a resting thumb may save a new order.
  expect(await broker.lastAsked('/updateLookRoomPlan')).toBeUndefined();

  // With two fingers on two rows only the first one moves.
  await touch('touchStart', row(0));
  await touch('touchStart', row(0), row(2));
  await isLifted(rooms.first());
  // The fingers move towards each other, so a list that mixed them up would put the row in the
  // wrong place.
  for (const down of [50, 100, 150]) await touch('touchMove', row(0, down), row(2, -down));
  await touch('touchEnd');
  await broker.sees('修改成功');
  await isWhole();
});
