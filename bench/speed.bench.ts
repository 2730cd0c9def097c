import type { Browser, Page } from '@playwright/test';

import { Broker, test } from '../journeys/broker';
import { coldStart } from './coldStart';
import { tryDetail } from './detail';
import { tryForm } from './form';
import { row, titles } from './table';
import { leave, show, start, visit, waitedFor } from './visit';
import { middleOf, watch } from './watch';

type Site = { address: string; firstText: string };

const ROW = '3号大厦';

/** Opens a long list and scrolls it, each several times. */
async function tryList(browser: Browser, site: Site) {
  const page = await visit(browser);
  await start(page, site.address, site.firstText);
  const opening = await middleOf(async () => {
    const effort = await watch(page, () => show(page, 'list', ROW));
    await leave(page);
    return effort;
  });

  await show(page, 'list', ROW);
  const using = await middleOf(() => watch(page, () => scroll(page)));
  await page.context().close();
  return { opening, using };
}

async function scroll(page: Page) {
  await page.mouse.move(180, 500);
  for (let turn = 0; turn < 40; turn++) {
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(25);
  }
}

/** The tab that brokers use most, with the practice back office behind it. */
async function tryHouses(browser: Browser, office: string) {
  const page = await visit(browser);
  const broker = new Broker(page, office);
  await broker.signsIn();

  const opening = await middleOf(() =>
    watch(page, async () => {
      await page.goto(office, { waitUntil: 'commit' });
      await broker.taps('房源');
      await waitedFor(page, '(拓房)');
      return page.evaluate(() => performance.now());
    }),
  );
  const filtering = await middleOf(async () => {
    // The count that the last answer was told with has to go first.
    await page.waitForTimeout(3000);
    return watch(page, async () => {
      await broker.taps('一手代理');
      return waitedFor(page, '条数据');
    });
  });
  await page.context().close();
  return { opening, filtering };
}

test('speed', async ({ browser, office }) => {
  const app = { address: office, firstText: '同意' };
  const bare = { address: office + '/bare/index.html', firstText: '空白页' };

  const starts = [];
  const lists = [];
  for (const site of [app, bare]) {
    starts.push(await middleOf(() => coldStart(site.address)));
    lists.push(await tryList(browser, site));
  }
  const form = await tryForm(browser, office);
  const houses = await tryHouses(browser, office);
  const detail = await tryDetail(browser, office);

  const rows = [
    titles,
    row('Start', 'wait', starts),
    row(
      'Open a list of 5,000 rows',
      'wait',
      lists.map(({ opening }) => opening),
    ),
    row(
      'Scroll it by 20,000 points',
      'work',
      lists.map(({ using }) => using),
    ),
    row('Open the fullest step of a form', 'wait', form.opening),
    row('Type 30 digits in it', 'work', form.typing),
    row("Open a house's detail: record", 'wait', detail.record),
    row("Open a house's detail: everything", 'wait', detail.all),
    row('Houses: start to first rows', 'wait', [houses.opening]),
    row('Houses: filter to new rows', 'wait', [houses.filtering]),
  ];
  const { before, after } = detail.memory;
  rows.push(`Memory after 100 more details: ${after.toFixed(1)} MB, before ${before.toFixed(1)} MB`);
  console.log('\n' + rows.join('\n'));
});
