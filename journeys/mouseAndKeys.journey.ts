import { expect, type Locator } from '@playwright/test';

import { test } from './broker';
import { framesPass, isLifted, type Point } from './fingers';

test.use({ hasTouch: false });

test('a broker finds the registration and signs in by the keyboard alone', async ({ broker, page }) => {
  const { keyboard } = page;
  async function tabsTo(target: Locator) {
    await target.waitFor();
    while (!(await target.evaluate((element) => element === document.activeElement))) {
      await keyboard.press('Tab');
    }
  }
  const button = (name: string) => page.getByRole('button', { name, exact: true }).locator('visible=true');

  await broker.opensTheApp();
  await tabsTo(button('同意'));
  await keyboard.press('Enter');
  await tabsTo(page.getByRole('link', { name: '快速注册' }));
  await keyboard.press('Enter');
  await tabsTo(button('返回'));
  await keyboard.press('Enter');
  // As long as the old page is there, it has the same boxes.
  await expect(button('返回')).toHaveCount(0);

  await tabsTo(page.getByPlaceholder('请输入手机号'));
  await keyboard.type('13800000001');
  await keyboard.press('Tab');
  await keyboard.type('Velmora');
  await keyboard.press('Enter');
  await broker.sees('请同意用户协议、隐私政策');

  const agreement = page.getByRole('checkbox');
  await tabsTo(agreement);
  await keyboard.press('Enter');
  await expect(agreement).toBeChecked();
  await keyboard.press('Space');
  await expect(agreement).not.toBeChecked();
  await keyboard.press('Space');
  await keyboard.press('Shift+Tab');
  await keyboard.press('Space');
  await broker.sees('手机号或密码错误');

  await tabsTo(page.getByPlaceholder('请输入密码'));
  await keyboard.type('Velmora');
  await keyboard.press('Enter');
  await broker.sees('手机号或密码错误');
  // He is still in the box.
  await keyboard.type('1');
  await tabsTo(agreement);
  await keyboard.press('Enter');
  await tabsTo(page.getByRole('tab', { name: '房源' }));
  await keyboard.press('Space');
  await broker.houses.first().waitFor();
});

test('a date that is typed counts once the broker has done with it', async ({ broker, page }) => {
  const { keyboard, clock } = page;
  // On a 31st the month before may be shorter, and in January the first arrow would change nothing.
  await clock.install({ time: new Date(2026, 5, 15, 10) });
  await broker.signsIn();
  await broker.opens('AddAndModifyCustomer');
  const time = page.getByRole('textbox', { name: '来电时间' });
  const row = page.getByText(/^\d{4}(-\d\d){2} \d\d:\d\d$/);
  const before = (await row.textContent())!;
  /** The month or the year, as the browser's language has it. */
  async function typesFirstPart(key: string) {
    await keyboard.press(key);
    await expect(row).toHaveText(before);
    return (await time.inputValue()).replace('T', ' ');
  }

  await time.focus();
  expect(await typesFirstPart('Backspace')).toBe('');
  const typed = await typesFirstPart('ArrowUp');
  expect(typed).not.toBe(before);
  await keyboard.press('Enter');
  await expect(row).toHaveText(typed);

  await keyboard.press('ArrowDown');
  const next = (await time.inputValue()).replace('T', ' ');
  await broker.taps('客户意向');
  await expect(row).toHaveText(next);
  expect(next).not.toBe(typed);

  // A click opens a window for it.
  await broker.looks();
  await row.click({ force: true });
  const day = page.getByLabel('日期', { exact: true });
  await day.focus();
  await keyboard.press('ArrowDown');
  await keyboard.press('Enter');
  await expect(day).toHaveCount(0);
  await expect(row).not.toHaveText(next);

  // After the fourth digit of the year the browser goes on by itself, whichever part its language has first.
  await time.focus();
  await keyboard.type('111111111111AM');
  expect(await time.inputValue()).toBe('1111-11-11T11:11');
});

test('a date that is half typed stays when the clock goes on to the next minute', async ({
  broker,
  page,
}) => {
  const { keyboard, clock } = page;
  await clock.install();
  await broker.signsIn();
  const orderDetail = await broker.asks('/security/order/order/getOrderDetail', { orderId: '600014' });
  // Offers no time that has passed.
  await broker.opens('Reservation', { title: '预约带看', type: 'ADD', orderDetail, guideImg: 'close' });
  const time = page.getByRole('textbox', { name: '带看时间' });
  await time.focus();
  await keyboard.type('111111');
  await clock.fastForward(60_000);
  await keyboard.type('111111AM');
  await expect(time).toHaveValue('1111-11-11T11:11');
  await keyboard.press('Enter');
  await broker.sees('选择的时间不能小于当前时间');
});

test('Enter answers a question that he has opened, but not if he holds it or presses it twice', async ({
  broker,
  page,
}) => {
  const { keyboard } = page;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).locator('visible=true');
  const isAsked = () => expect(page.getByTestId('backdrop')).toBeFocused();
  await broker.signsIn();
  await broker.opens('Setting');
  await button('退出登录').focus();
  await keyboard.down('Enter');
  await isAsked();
  await keyboard.down('Enter');
  await keyboard.up('Enter');
  await keyboard.press('Tab');
  await expect(button('取消')).toBeFocused();

  const browser = await page.context().newCDPSession(page);
  const begun = Date.now() / 1000;
  // The browser goes by these times, and not by how fast the machine is.
  async function enters(seconds: number) {
    const timestamp = begun + seconds;
    const key = { key: 'Enter', code: 'Enter', windowsVirtualKeyCode: 13, timestamp };
    await browser.send('Input.dispatchKeyEvent', { ...key, type: 'keyDown', text: '\r' });
    await browser.send('Input.dispatchKeyEvent', { ...key, type: 'keyUp' });
  }
  await enters(0);
  await expect(button('退出登录')).toBeFocused();
  await enters(1);
  await isAsked();
  await enters(1.3);
  await keyboard.press('Escape');
  await expect(button('退出登录')).toBeFocused();

  await enters(2);
  await isAsked();
  await enters(3);
  await button('登录').waitFor();
});

test('Enter still answers a question after a click on its text, and Shift and Tab reach its last button', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.opens('Setting');
  await broker.taps('删除账号');
  await expect(page.getByTestId('backdrop')).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('button', { name: '确定删除' })).toBeFocused();
  await page.getByText('确定清空账号吗？').click();
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: '登录', exact: true }).waitFor();
});

test('Enter takes what he has typed, and a search lets him type on', async ({ broker, page }) => {
  const { keyboard } = page;
  const box = (name: string) => page.getByPlaceholder(name).locator('visible=true');
  await broker.signsIn();
  await page.getByRole('button', { name: '扫一扫' }).click();
  await expect(box('二维码内容')).toBeFocused();
  await keyboard.type('https://');
  await keyboard.press('Enter');
  await broker.sees('无效二维码，请重新扫码');
  await broker.goesBack();

  await broker.taps('房源');
  await broker.taps('价格');
  await box('最低').fill('90');
  await box('最高').fill('5');
  await keyboard.press('Enter');
  await keyboard.type('00');
  await keyboard.press('Enter');
  await broker.sees('90~500元');

  await broker.opens('Collect');
  await box('请输入关键字').fill('没有。');
  // Without a key in between, the app takes a second Enter within 0.4 s for the first one.
  await keyboard.press('End');
  await keyboard.press('Enter');
  await expect
    .poll(async () => (await broker.lastAsked('/pageRoomCollectForRoom'))?.query)
    .toMatchObject({ keyword: '没有' });
  await keyboard.type('的');
  await expect(box('请输入关键字')).toHaveValue('没有的');
});

test('a text that is too long is sent only after he has read that it was cut', async ({ broker, page }) => {
  const box = page.getByLabel('留言');
  const submit = page.getByRole('button', { name: '提交', exact: true });
  const cut = page.getByText('最多300个字，多出的已去掉');
  async function writesTooMuch() {
    await broker.taps('改进建议');
    await box.fill('好'.repeat(301));
  }
  async function isSent() {
    await broker.sees('提交成功，谢谢反馈~');
    await expect(box).toHaveValue('');
  }
  await broker.signsIn();
  await broker.opens('FeedbackForm');
  await writesTooMuch();
  await submit.click();
  await cut.waitFor();
  await broker.isAnswered();
  expect(await broker.lastAsked('/saveAdvice')).toBeUndefined();
  await submit.click();
  await isSent();

  // He has left the box before, and so has read it.
  await writesTooMuch();
  await broker.taps('意见反馈');
  await cut.waitFor();
  await submit.click();
  await isSent();

  await writesTooMuch();
  await box.press('Tab');
  await cut.waitFor();
  await submit.press('Enter');
  await isSent();
});

test('Escape closes what lies over a page, but no page, and arrow keys turn photos', async ({
  broker,
  page,
}) => {
  const { keyboard } = page;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).locator('visible=true');
  async function closesByEscape(cover: Locator) {
    await cover.waitFor();
    await keyboard.press('Escape');
    await expect(cover).toHaveCount(0);
  }

  await broker.signsIn();
  await button('新增').click();
  await closesByEscape(button('收起新增菜单'));
  await broker.taps('房源');
  await broker.taps('价格');
  await closesByEscape(button('收起筛选'));

  await broker.opens('HouseDetails', { roomId: '100003' });
  await button('查看第1张').first().click();
  const title = page.getByRole('heading', { name: /^\d+\/\d/ });
  const first = await title.textContent();
  await keyboard.press('ArrowRight');
  await expect(title).not.toHaveText(first!);
  await keyboard.press('ArrowLeft');
  await expect(title).toHaveText(first!);
  await closesByEscape(title);

  // Nothing lies over the house any more.
  await keyboard.press('Escape');
  await broker.sees('基础信息');
});

test('Space presses what is in a menu, and arrow keys leave a video that he watches', async ({
  broker,
  page,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true }).locator('visible=true');
  await broker.signsIn();
  await broker.opens('GardenList', { roomRentPageTypeEnum: 'myHouse' });
  await button('更多房源').click();
  await page.getByRole('menuitem', { name: '认领房源' }).press('Space');
  await button('认领').first().waitFor();

  const video = { imgUrl: '/files/tour.jpg', videoUrl: '/files/tour.mp4' };
  const [imageData, tabs] = [{ all: [video, video] }, [{ id: 'all', name: '视频' }]];
  await broker.opens('previewFileModal', { imageData, tabs, activeTabName: 'all', curentIndex: 0 });
  await button('播放').click();
  const film = page.getByLabel('显示或隐藏播放控件');
  await film.waitFor();
  await page.keyboard.press('ArrowRight');
  await expect(film).toBeVisible();
  await broker.goesBack();
  await broker.sees(/^1\/2/);
  await page.keyboard.press('ArrowRight');
  await broker.sees(/^2\/2/);
});

test('two fingers on a trackpad turn one photo at a time, and never leave the app', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId: '100003' });
  const house = await broker.asks('/security/room/room/getRoomKivDetail', { roomId: '100003' });
  const amount = house.appointImageModel.length;
  await broker.sees(`1/${amount}`);

  let now = 0;
  /** Tells of a swipe and its after-run. Returns whether the browser makes something of it itself. */
  const swipes = (right: number, down: number, after = 1000) =>
    page.evaluate(
      ([deltaX, deltaY, begun]) => {
        const photo = document.elementFromPoint(180, 150)!;
        const steps = Array.from({ length: 40 }, (_, step) => {
          const speed = Math.min((step + 1) / 5, 0.9 ** (step - 4));
          const way = { deltaX: deltaX * speed, deltaY: deltaY * speed };
          const event = new WheelEvent('wheel', { ...way, bubbles: true, cancelable: true });
          Object.defineProperty(event, 'timeStamp', { value: begun + 16 * step });
          return photo.dispatchEvent(event);
        });
        return steps.includes(true);
      },
      [right, down, (now += after)],
    );
  expect(await swipes(40, 10)).toBe(false);
  await broker.sees(`2/${amount}`);
  // He swipes again before the trackpad is done with the last time.
  expect(await swipes(40, 10, 660)).toBe(false);
  await broker.sees(`3/${amount}`);
  expect(await swipes(10, 40)).toBe(true);
  expect(await swipes(-40, 10)).toBe(false);
  await broker.sees(`2/${amount}`);
});

test('a mouse scrolls and turns pages as a finger does, and opens or marks nothing on the way', async ({
  broker,
  page,
}) => {
  const { mouse } = page;
  const shown = (text: string | RegExp) => page.getByText(text).locator('visible=true').first();
  /** Drags from this text, and returns how far the text has gone along. */
  async function drags(text: string | RegExp, way: Point, isHeld = false) {
    const place = async () => (await shown(text).boundingBox())!;
    // Something invisible may lie over it.
    await shown(text).hover({ force: true });
    const { x, y, width, height } = await place();
    await mouse.down();
    if (isHeld) await isLifted(shown(text));
    await mouse.move(x + width / 2 + way.x, y + height / 2 + way.y, { steps: 5 });
    await mouse.up();
    return (await place()).y - y;
  }

  await broker.signsIn();
  await broker.taps('房源');
  await broker.houses.first().waitFor();
  expect(await drags(/平米$/, { x: 0, y: -60 })).toBeLessThan(-40);
  await drags(/平米$/, { x: -210, y: 5 });
  await expect(page.getByRole('tab', { name: '写字楼售' })).toHaveAttribute('aria-selected', 'true');
  expect(await broker.lastAsked('/getRoomKivDetail')).toBeUndefined();

  await broker.opens('AddAndModifyCustomer');
  expect(await drags('来电时间', { x: 0, y: -100 })).toBeLessThan(-40);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const marked = () => page.evaluate(() => getSelection()!.toString());
  expect(await marked()).toBe('');
  await shown('客户意向').dblclick();
  expect(await marked()).not.toBe('');
  await shown('客户意向').click();
  expect(await marked()).toBe('');

  // A row that is held long enough is dragged alone.
  await broker.opens('GenerateViewingPlan', { orderId: '600014' });
  const hint = shown('长按可移动房源排序');
  // The customer's wishes come late, and move everything down.
  await broker.sees(/平米(以上)?\//);
  const before = await hint.boundingBox();
  await broker.looks();
  await drags(/平米$/, { x: 0, y: 150 }, true);
  await broker.sees('修改成功');
  expect(await hint.boundingBox()).toEqual(before);
});

test('the Tab key goes through a long list row by row', async ({ broker, page }) => {
  await broker.signsIn();
  const loaded = page.waitForResponse(/\/pageRoom\?/);
  await broker.taps('房源');
  const { items } = (await (await loaded).json()).result;
  await broker.houses.first().focus();
  for (const { gardenName } of items.slice(0, 15)) {
    await expect(page.locator(':focus')).toContainText(gardenName);
    await page.keyboard.press('Tab');
    // The list draws only a few rows ahead.
    await framesPass(page, 3);
  }
});
