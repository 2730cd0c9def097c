import type { Browser, Page } from '@playwright/test';

import { Broker, test } from '../journeys/broker';
import { leave, type Screen, show, start, visit, waitedFor } from './visit';
import { type Effort, middleOf, watch } from './watch';

type Efforts = Record<string, Effort>;

async function scroll(page: Page) {
  await page.mouse.move(180, 500);
  for (let turn = 0; turn < 40; turn++) {
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(25);
  }
  return 0;
}

async function write(page: Page) {
  await page.getByLabel('第41项').click();
  for (let letter = 0; letter < 30; letter++) await page.keyboard.type('写');
  return 0;
}

/** The same things asked of the app and of the bare page. */
async function measure(browser: Browser, address: string, firstText: string): Promise<Efforts> {
  const starting = await middleOf(async () => {
    const page = await visit(browser);
    const effort = await watch(page, () => start(page, address, firstText));
    await page.context().close();
    return effort;
  });

  const page = await visit(browser);
  await start(page, address, firstText);
  const opening = (screen: Screen, text: string) =>
    middleOf(async () => {
      const effort = await watch(page, () => show(page, screen, text));
      await leave(page);
      return effort;
    });
  const using = async (screen: Screen, text: string, act: (page: Page) => Promise<number>) => {
    await show(page, screen, text);
    const effort = await middleOf(() => watch(page, () => act(page)));
    await leave(page);
    return effort;
  };

  const efforts = {
    Start: starting,
    'Open a list of 5,000 rows': await opening('list', '3号大厦'),
    'Scroll it by 20,000 points': await using('list', '3号大厦', scroll),
    'Open a form of 80 rows': await opening('form', '第12项'),
    'Type 30 characters in it': await using('form', '第12项', write),
  };
  await page.context().close();
  return efforts;
}

/** The tab that brokers use most, with the practice back office behind it. */
async function measureHouses(browser: Browser, office: string): Promise<Efforts> {
  const broker = new Broker(await visit(browser), office);
  const { page } = broker;
  await broker.signsIn();

  const rows = await middleOf(() =>
    watch(page, async () => {
      await page.goto(office, { waitUntil: 'commit' });
      await broker.taps('房源');
      await waitedFor(page, '(拓房)');
      return page.evaluate(() => performance.now());
    }),
  );
  const filtered = await middleOf(async () => {
    // The count of the last answer has to go first.
    await page.waitForTimeout(3000);
    return watch(page, async () => {
      await broker.taps('一手代理');
      return waitedFor(page, '条数据');
    });
  });
  await page.context().close();
  return { 'Houses tab: start to first rows': rows, 'Houses tab: filter to new rows': filtered };
}

test('speed', async ({ office, browser }) => {
  const app = await measure(browser, office, '同意');
  const bare = await measure(browser, office + '/bare/index.html', '空白页');
  const houses = await measureHouses(browser, office);
  console.log(
    JSON.stringify({ app, bare, houses }, (_, v) => (typeof v === 'number' ? Math.round(v) : v), 1),
  );
});
