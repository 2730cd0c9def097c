/*
 * Walks through the older house lists, comparing what they show with what the practice back office
 * answers to the same questions. One journey claims a house and follows it into the broker's own
 * list, then narrows the shops to one tower and looks for that search again after a reload. The
 * other checks the filter's confirm button on a small screen.
 */
import { expect } from '@playwright/test';

import { test } from './broker';

test('the older lists: a house is claimed and found among the broker’s own, and a search is remembered', async ({
  broker,
  page,
}) => {
  // Several screens can be in the page at once, so the last visible match is pressed.
  const press = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).locator('visible=true').last().click();
  const entry = (name: string) => page.getByRole('menuitem', { name });
  await broker.signsIn();
  await broker.taps('房源管理');
  await broker.opens('GardenList', { roomRentPageTypeEnum: 'myHouse' });
  const own = await broker.asks('/security/room/room/pageMyExpandRoom', { actualUseEnum: 'BUILDING' });
  await broker.sees(`共为您找到${own.recordCount}套房源`);
  await press('更多房源');
  // Asked before the claim, as the menu must later show exactly one house fewer.
  const { recordCount, items } = await broker.asks('/security/room/room/pageQuitRoom', {});
  const { gardenName, coveredArea } = items.find(
    (house: { actualUseEnum: string }) => house.actualUseEnum === 'BUILDING',
  );
  const firstLine = new RegExp(`${gardenName}\\s*${coveredArea}平米`);
  await expect(entry('认领房源')).toContainText(String(recordCount));

  await entry('认领房源').click();
  const claimButton = page.getByRole('button', { name: '认领', exact: true });
  // The enclosing blocks match as well. An inner `div` comes after its parents in document order,
  // so `last()` gives the innermost one that holds both the text and the button.
  const waiting = page.locator('div').filter({ hasText: firstLine }).filter({ has: claimButton });
  await waiting.last().getByRole('button').click();
  await broker.taps('确认');
  await broker.sees('认领成功');
  await broker.goesBack();
  await expect(broker.houses.filter({ hasText: firstLine })).toBeVisible();
  await press('更多房源');
  await expect(entry('认领房源')).toContainText(String(recordCount - 1));
  await entry('在租房源').click();

  await broker.taps('商铺');
  await press('大厦名/包租公司/房源编码');
  await page.getByLabel('搜索').locator('visible=true').fill('云澜');
  await broker.taps('云澜国际中心');
  // Choosing a tower must not throw away the kind of rooms chosen before it.
  await expect(page.getByRole('tab', { name: '商铺' }).locator('visible=true')).toHaveAttribute(
    'aria-selected',
    'true',
  );
  const shops = { gardenId: '1001', actualUseEnum: 'SHOP', 'roomStatusEnums[0]': 'RENT' };
  const here = await broker.asks('/security/room/room/pageRoom', shops);
  await expect(broker.houses).toHaveCount(here.recordCount);
  // A reload empties the page's memory, so the tower can be offered again below only if the search
  // was stored.
  await page.reload();
  await broker.opens('RentGardenTabs');
  await press('大厦名/包租公司/房源编码');
  await press('云澜国际中心');
  await expect(broker.houses.first()).toContainText('云澜国际中心');
});

test('a low phone keeps the buttons of a long filter in reach', async ({ broker, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await broker.signsIn();
  await broker.opens('GardenList', { roomRentPageTypeEnum: 'myHouse' });
  await broker.taps('价格');
  const ok = page.getByRole('button', { name: '确定' }).locator('visible=true');
  // A ratio of 1 asks for the whole button, not just an edge of it.
  await expect(ok).toBeInViewport({ ratio: 1 });
});
