import { expect } from '@playwright/test';

import { type Broker, test } from './broker';

/** The number of a row in its list. The buttons beside the rows have the same numbers. */
const placeOf = async (broker: Broker, text: string) =>
  (await broker.houses.allTextContents()).findIndex((row) => row.includes(text));

/** Scrolls to the end of the list and collects every row on the way. */
async function readAll({ page, houses }: Broker) {
  const found = new Set<string>();
  await houses.first().hover();
  await expect(async () => {
    for (const row of await houses.allTextContents()) found.add(row);
    await page.mouse.wheel(0, 200);
    await expect(page.getByText('没有更多数据!').last()).toBeInViewport({ timeout: 50 });
  }).toPass({ intervals: [50] });
  for (const row of await houses.allTextContents()) found.add(row);
  return [...found];
}

/** The number of houses that the filter of states shows. */
async function readCount(broker: Broker) {
  await broker.taps('在租');
  const text = await broker.page.getByText(/^在租 \(\d+套\)$/).innerText();
  await broker.page.getByRole('button', { name: '收起筛选' }).click();
  return Number(/\d+/.exec(text));
}

async function narrowsTo(broker: Broker, tab: string, choice: string) {
  const { page } = broker;
  await broker.taps(tab);
  // Places are checkboxes, ranges are buttons. The list behind the map has the same ones.
  await page
    .getByLabel(choice, { exact: true })
    .or(page.getByRole('button', { name: choice, exact: true }))
    .last()
    .click();
  await broker.taps('确定');
}

const numberBefore = (unit: string, row: string) => Number(new RegExp(`(\\d+)${unit}`).exec(row)?.[1]);

test('offices in a region, at a price and of a size, in the list and on the map', async ({ broker }) => {
  await broker.signsIn();
  await broker.taps('房源');
  await narrowsTo(broker, '位置', '南山区');
  const inRegion = await readCount(broker);
  expect(inRegion).toBeGreaterThan(20);
  expect(await readAll(broker)).toHaveLength(inRegion);

  await narrowsTo(broker, '价格', '100-150元');
  await narrowsTo(broker, '面积', '100-200㎡');
  const count = await readCount(broker);
  const found = await readAll(broker);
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
  await expect(broker.houses.first()).toContainText('启澜软件大厦');
  const floors = (await readAll(broker)).map((row) => Number(/(\d+)层/.exec(row)?.[1]));
  const top = Math.max(...floors);
  expect(Math.min(...floors)).toBeLessThan(top);

  await broker.taps('搜索楼栋，楼层或房号');
  await page.getByPlaceholder('最低').fill(String(top));
  await broker.taps('搜索');
  await broker.sees(`${top}层及其以上`);
  await expect(broker.houses).toHaveCount(floors.filter((floor) => floor === top).length);
  const [area] = /\d+平米/.exec(await broker.houses.first().innerText())!;

  const { query } = await broker.lastAsked('/pageRoom');
  await broker.practice('act', { what: 'keepHouses', ...query });

  await broker.taps('清空');
  await broker.taps('我的');
  await broker.taps('我的收藏');
  await page.getByPlaceholder('请输入关键字').fill('启澜软');
  await page.keyboard.press('Enter');
  const kept = broker.houses.filter({ hasText: area });
  await expect(kept).toHaveCount(1);

  const { x, y } = (await kept.boundingBox())!;
  await page.mouse.move(x + 300, y + 40);
  await page.mouse.down();
  await page.mouse.move(x + 150, y + 40, { steps: 8 });
  await page.mouse.up();
  await page
    .getByRole('button', { name: '取消收藏' })
    .nth(await placeOf(broker, area))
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
  const office = broker.houses.filter({ hasText: '写字楼' }).first();
  const [, name, area] = /(.+)\n(\d+平米)/.exec(await office.innerText())!;
  await page
    .getByRole('button', { name: '认领', exact: true })
    .nth(await placeOf(broker, '写字楼'))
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
  await expect(broker.houses.filter({ hasText: area })).toHaveCount(1);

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
