import type { Browser, Page } from '@playwright/test';

import { Broker } from '../journeys/broker';
import { leave, show, start, visit, waitedFor } from './visit';
import { middleOf, watch } from './watch';

/** As many as the fullest step of the app's form has. */
const LAST_ROW = '第24项';

async function type(page: Page, box: string) {
  await page.getByLabel(box, { exact: true }).click();
  for (let letter = 0; letter < 30; letter++) await page.keyboard.press('1');
}

/** The house form at the step where a shop is described, and typing in it. */
async function tryShop(browser: Browser, office: string) {
  const page = await visit(browser);
  const broker = new Broker(page, office);
  await broker.signsIn();
  // What a broker has entered before he comes back.
  await page.evaluate(() => {
    const data = { roomPropertyRightTypeEnum: 'PERSONAL', actualUseEnum: 'SHOP' };
    localStorage.setItem('app:saveSaleData1001', JSON.stringify({ data, expiresAt: null }));
  });
  await broker.opens('AddHouse', { pageType: 'add', leaseType: 'SALE', title: '新增房源' });
  await broker.sees('个人产权');
  await page.waitForTimeout(1000);

  const opening = await middleOf(async () => {
    const effort = await watch(page, async () => {
      await broker.taps('下一步');
      return waitedFor(page, '配套特色');
    });
    await broker.taps('上一步');
    return effort;
  });
  await broker.taps('下一步');
  const typing = await middleOf(() => watch(page, () => type(page, '房号')));
  await page.context().close();
  return { opening, typing };
}

async function tryBare(browser: Browser, address: string) {
  const page = await visit(browser);
  await start(page, address, '空白页');
  const opening = await middleOf(async () => {
    const effort = await watch(page, () => show(page, 'form', LAST_ROW));
    await leave(page);
    return effort;
  });
  await show(page, 'form', LAST_ROW);
  const typing = await middleOf(() => watch(page, () => type(page, '第5项')));
  await page.context().close();
  return { opening, typing };
}

/** The longest form of the app against as many bare text boxes. */
export async function tryForm(browser: Browser, office: string) {
  const sites = [await tryShop(browser, office), await tryBare(browser, office + '/bare/index.html')];
  return { opening: sites.map((site) => site.opening), typing: sites.map((site) => site.typing) };
}
