import type { Browser, Page } from '@playwright/test';

import { Broker } from '../journeys/broker';
import { leave, show, start, visit, waitedFor } from './visit';
import { inTurns, watch } from './watch';

/** The bare form has as many fields as the longest step of the app's form. */
const LAST_ROW = '第24项';

async function type(page: Page, box: string) {
  await page.getByLabel(box, { exact: true }).click();
  for (let letter = 0; letter < 30; letter++) await page.keyboard.press('1');
}

/** Opens the entry form for houses at the step before the one that describes a shop. */
async function openForm(page: Page, office: string) {
  const broker = new Broker(page, office);
  await broker.signsIn();
  // A draft, so that the form starts with these answers.
  await page.evaluate(() => {
    const data = { roomPropertyRightTypeEnum: 'PERSONAL', actualUseEnum: 'SHOP' };
    localStorage.setItem('app:saveSaleData1001', JSON.stringify({ data, expiresAt: null }));
  });
  await broker.opens('AddHouse', { pageType: 'add', leaseType: 'SALE', title: '新增房源' });
  await broker.taps('确定');
  await broker.sees('个人产权');
  await page.waitForTimeout(1000);
  return broker;
}

/** Measures the longest form of the app and a bare one of the same length, in turns. */
export async function tryForm(browser: Browser, office: string) {
  const [page, bare] = [await visit(browser), await visit(browser)];
  const broker = await openForm(page, office);
  await start(bare, office + '/bare/index.html', '空白页');

  const open = async () => {
    await broker.taps('下一步');
    return waitedFor(page, '配套特色');
  };
  const openBare = () => show(bare, 'form', LAST_ROW);
  const opening = await inTurns([
    async () => {
      const effort = await watch(page, open);
      await broker.taps('上一步');
      return effort;
    },
    async () => {
      const effort = await watch(bare, openBare);
      await leave(bare);
      return effort;
    },
  ]);

  await open();
  await openBare();
  const typing = await inTurns([
    () => watch(page, () => type(page, '房号')),
    () => watch(bare, () => type(bare, '第5项')),
  ]);
  await Promise.all([page, bare].map((each) => each.context().close()));
  return { opening, typing };
}
