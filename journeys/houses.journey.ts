import { expect, type Locator, type Page } from '@playwright/test';

import { type Broker, test } from './broker';

const rows = (page: Page) => page.getByRole('button', { name: /平米/ }).locator('visible=true');

/** The place of a row in its list, which the buttons beside it share. */
const placeOf = async (page: Page, text: string) =>
  (await rows(page).allTextContents()).findIndex((row) => row.includes(text));

/** Scrolls to the end of a list and reads what comes by. */
async function readAll(page: Page) {
  const found = new Set<string>();
  await rows(page).first().hover();
  await expect(async () => {
    for (const row of await rows(page).allTextContents()) found.add(row);
    await page.mouse.wheel(0, 200);
    await expect(page.getByText('没有更多数据!').last()).toBeInViewport({ timeout: 50 });
  }).toPass({ intervals: [50] });
  for (const row of await rows(page).allTextContents()) found.add(row);
  return [...found];
}

/** What the tab of the states says that the list holds. */
async function readCount(broker: Broker) {
  await broker.taps('在租');
  const text = await broker.page.getByText(/^在租 \(\d+套\)$/).innerText();
  await broker.page.getByRole('button', { name: '收起筛选' }).click();
  return Number(/\d+/.exec(text));
}

async function narrowsTo(broker: Broker, tab: string, choice: string) {
  const { page } = broker;
  await broker.taps(tab);
  // Places are ticked, ranges pressed. The page below the map has the same ones.
  await page
    .getByLabel(choice, { exact: true })
    .or(page.getByRole('button', { name: choice, exact: true }))
    .last()
    .click();
  await broker.taps('确定');
}

const numberBefore = (unit: string, row: string) => Number(new RegExp(`(\\d+)${unit}`).exec(row)?.[1]);

test('offices in a region, at a price and of a size, in the list and on the map', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.taps('房源');
  await narrowsTo(broker, '位置', '南山区');
  const inRegion = await readCount(broker);
  expect(inRegion).toBeGreaterThan(20);
  expect(await readAll(page)).toHaveLength(inRegion);

  await narrowsTo(broker, '价格', '100-150元');
  await narrowsTo(broker, '面积', '100-200㎡');
  const count = await readCount(broker);
  const found = await readAll(page);
  expect(found).toHaveLength(count);
  for (const row of found) {
    expect(numberBefore('元/m²·月', row)).toBeGreaterThanOrEqual(100);
    expect(numberBefore('元/m²·月', row)).toBeLessThanOrEqual(150);
    expect(numberBefore('平米', row)).toBeGreaterThanOrEqual(100);
    expect(numberBefore('平米', row)).toBeLessThanOrEqual(200);
  }

  await broker.taps('地图');
  await narrowsTo(broker, '位置', '南山区');
  await broker.sees(`共${inRegion}套房源`);
  await narrowsTo(broker, '价格', '100-150元');
  await narrowsTo(broker, '面积', '100-200㎡');
  await broker.sees(`共${count}套房源`);
});

test('a building, one floor of it, and a house there that is worth keeping', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('房源');
  await broker.taps('搜索大厦');
  await page.getByRole('button', { name: '关闭引导' }).click();
  await page.getByLabel('搜索关键字').fill('启澜软');
  await page.getByRole('button', { name: /在租.*启澜软件大厦/ }).click();
  await expect(rows(page).first()).toContainText('启澜软件大厦');
  const floors = (await readAll(page)).map((row) => Number(/(\d+)层/.exec(row)?.[1]));
  const top = Math.max(...floors);
  expect(Math.min(...floors)).toBeLessThan(top);

  await broker.taps('搜索楼栋，楼层或房号');
  await page.getByPlaceholder('最低').fill(String(top));
  await broker.taps('搜索');
  await broker.sees(`${top}层及其以上`);
  await expect(rows(page)).toHaveCount(floors.filter((floor) => floor === top).length);
  const [area] = /\d+平米/.exec(await rows(page).first().innerText())!;

  const asked: { path: string; query: object }[] = await broker.practice('log', undefined, 'GET');
  const { query } = asked.findLast(({ path }) => path.endsWith('/pageRoom'))!;
  await broker.practice('act', { what: 'keepHouses', ...query });

  await broker.taps('清空');
  await broker.taps('我的');
  await broker.taps('我的收藏');
  await page.getByPlaceholder('请输入关键字').fill('启澜软');
  await page.keyboard.press('Enter');
  const kept = rows(page).filter({ hasText: area });
  await expect(kept).toHaveCount(1);

  const { x, y } = (await kept.boundingBox())!;
  await page.mouse.move(x + 300, y + 40);
  await page.mouse.down();
  await page.mouse.move(x + 150, y + 40, { steps: 8 });
  await page.mouse.up();
  await page
    .getByRole('button', { name: '取消收藏' })
    .nth(await placeOf(page, area))
    .click();
  await broker.sees('已取消收藏！');
  await expect(kept).toHaveCount(0);
});

test('a text that is typed while tabs scroll into sight', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('SearchPage', { leaseTypeEnum: 'SALE', actualUseEnum: 'FACTORY' });
  await page.getByRole('button', { name: '关闭引导' }).click();
  const box = page.getByLabel('搜索关键字');
  await expect(box).toBeFocused();
  await page.keyboard.type('12345678', { delay: 60 });
  await expect(box).toHaveValue('12345678');
});

test('a claimed house is the broker’s own, in his list and on the map', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('ClaimHouse');
  const office = rows(page).filter({ hasText: '写字楼' }).first();
  const [, name, area] = /(.+)\n(\d+平米)/.exec(await office.innerText())!;
  await page
    .getByRole('button', { name: '认领', exact: true })
    .nth(await placeOf(page, '写字楼'))
    .click();
  await broker.taps('确认');
  await broker.sees('认领成功');
  await broker.taps('待认领');
  await broker.taps('已认领');
  await broker.taps('现在就去');
  await broker.taps('搜索大厦');
  await page.getByRole('button', { name: '关闭引导' }).click();
  await page.getByLabel('搜索关键字').fill(name);
  await page.getByRole('button', { name: new RegExp(`全部.*${name}`) }).click();
  await expect(rows(page).filter({ hasText: area })).toHaveCount(1);

  await broker.opens('MapIndex', { leaseType: 'RENT', actualUseEnum: 'BUILDING' });
  await page.getByRole('button', { name: '搜索地点' }).click();
  await page.getByPlaceholder('你想找哪里的房源？').fill(name);
  await page
    .getByRole('button', { name: new RegExp(name) })
    .last()
    .click();
  await page.getByRole('switch', { name: '角色' }).click();
  await page.getByRole('button', { name: new RegExp(`^${name}，`) }).click();
  await broker.sees(new RegExp(area.replace('平米', '㎡')));
});

test('the place in a long list, after a look at a house', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('房源');
  const rowAt = async (place: number) =>
    rows(page).filter({ hasText: (await rows(page).nth(place).textContent())! });
  const first = await rowAt(0);
  await first.hover();
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(first).toHaveCount(0, { timeout: 50 });
  }).toPass({ intervals: [50] });

  let house = first;
  // The list may still be moving.
  await expect(async () => {
    house = await rowAt(4);
    await house.click({ timeout: 5000 });
  }).toPass();
  await expect(house).toBeHidden();
  await page.getByRole('button', { name: '返回' }).locator('visible=true').click();
  await expect(house).toBeInViewport();
});

test('a thumb that swipes to the next houses need not draw a straight line', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('房源');
  await expect(rows(page)).not.toHaveCount(0);

  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 320, y: 400 });
  for (let step = 1; step <= 12; step++) await touch('touchMove', { x: 320 - 20 * step, y: 400 + 4 * step });
  await touch('touchEnd');
  await expect(page.getByRole('tab', { name: '写字楼售' })).toHaveAttribute('aria-selected', 'true');
});

test('a very long name leaves the size of the house whole, and stays on the screen', async ({
  broker,
  page,
}) => {
  const name = '深圳湾国际科技创新中心'.repeat(3);
  const placeOfText = async (text: Locator) => (await text.boundingBox())!;
  await page.route(/pageRoom/, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    for (const house of json.result.items) house.gardenName = name;
    await route.fulfill({ response, json });
  });
  await broker.signsIn();
  await broker.taps('房源');
  const row = rows(page).first();
  const title = await placeOfText(row.getByText(name));
  const size = await placeOfText(row.getByText(/^\d+平米$/));
  expect([size.y, size.height]).toEqual([title.y, title.height]);
  expect(size.x + size.width).toBeLessThan(375);

  const rooms = [{ roomId: '1', roomName: name }];
  await broker.opens('ReportFrom', {
    event: '-',
    listings: [{ bandReportRoomInfoList: rooms }],
    dateTime: '',
  });
  await broker.sees('以下房源需要进行报备');
  const { x, width } = await placeOfText(page.getByText(name).locator('visible=true').last());
  expect(x + width).toBeLessThan(375);
});
