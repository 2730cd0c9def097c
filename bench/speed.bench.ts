/*
 * Measures the app and, for most tasks, a bare page doing the same, then prints one table. Each
 * `try` function opens its own pages, signs in where needed, and closes them when done.
 * Measurements run through `inTurns`, with the app before the bare page, and `row` relies on that
 * order. The cold starts come first and use separate browsers, the later ones share the browser of
 * the test.
 */
import { rm } from 'node:fs/promises';

import type { Browser, Page } from '@playwright/test';

import { Broker, test } from '../journeys/broker';
import { coldStart } from './coldStart';
import { bareStart, copyOf } from './copy';
import { tryDetail } from './detail';
import { tryForm } from './form';
import { tryMap } from './map';
import { signedInBrowser } from './signedIn';
import { row, titles } from './table';
import { leave, show, start, visit, waitedFor } from './visit';
import { inTurns, watch } from './watch';

/**
 * `firstText` is the text by which a site counts as started.
 */
type Site = { address: string; firstText: string };

/**
 * This row has to exist in the lists of both sites.
 */
const ROW = '3号大厦';

/** Opens and scrolls a long list, on each site in turn. */
async function tryList(browser: Browser, sites: Site[]) {
  const pages: Page[] = [];
  for (const { address, firstText } of sites) {
    const page = await visit(browser);
    await start(page, address, firstText);
    pages.push(page);
  }
  // Leaving is outside `watch`, so it isn't measured, but the next opening needs the start page
  // again.
  const opening = await inTurns(
    pages.map((page) => async () => {
      const effort = await watch(page, () => show(page, 'list', ROW));
      await leave(page);
      return effort;
    }),
  );

  // The last measured opening left the list, so it is opened once more before scrolling.
  for (const page of pages) await show(page, 'list', ROW);
  const scrolling = await inTurns(pages.map((page) => () => watch(page, () => scroll(page))));
  await Promise.all(pages.map((page) => page.context().close()));
  return { opening, scrolling };
}

/**
 * The wheel acts on what is under the mouse, so that is moved over the list first. 40 turns of 500
 * make the 20,000 points named in the table.
 */
async function scroll(page: Page) {
  await page.mouse.move(180, 500);
  for (let turn = 0; turn < 40; turn++) {
    await page.mouse.wheel(0, 500);
    await page.waitForTimeout(25);
  }
}

/** The houses tab, with answers of the practice back office. */
async function tryHouses(browser: Browser, office: string) {
  const page = await visit(browser);
  const broker = new Broker(page, office);
  await broker.signsIn();

  const open = () =>
    watch(page, async () => {
      // Doesn't wait for the page to load, so the tap comes as soon as the tab can take it.
      await page.goto(office, { waitUntil: 'commit' });
      await broker.taps('房源');
      await waitedFor(page, '(拓房)');
      // Counts from the start of this navigation, so loading the app is included. `waitedFor`
      // would count from the tap only.
      return page.evaluate(() => performance.now());
    });
  const filter = async () => {
    // The old count stays on the screen for some seconds. Only then can the new one be waited for.
    await page.waitForTimeout(3000);
    return watch(page, async () => {
      // The tap restarts the clock that `waitedFor` reads, so the pause before it doesn't count.
      await broker.taps('一手代理');
      return waitedFor(page, '条数据');
    });
  };
  const opening = await inTurns([open]);
  const filtering = await inTurns([filter]);
  await page.context().close();
  return { opening, filtering };
}

/** The bare page, showing the same as the app's first page. */
async function firstPage(browser: Browser, office: string) {
  const page = await visit(browser);
  await start(page, office, '同意');
  // Texts and pictures that arrive late have to be on the page before it is copied.
  await page.waitForLoadState('networkidle');
  const bare = bareStart(office, await copyOf(page));
  await page.context().close();
  return bare;
}

test('speed', async ({ browser, office }) => {
  const sites = [
    { address: office, firstText: '同意' },
    { address: office + '/bare/index.html', firstText: '空白页' },
  ];
  // Without `remembered` each start has an empty profile, otherwise a fresh copy of the given one.
  // Runs therefore don't change what the next one finds.
  const starts = (bare: string, remembered?: string) =>
    inTurns([office, bare].map((address) => () => coldStart(address, remembered)));

  const firstStart = await starts(await firstPage(browser, office));
  const { profile, bare } = await signedInBrowser(office);
  const dailyStart = await starts(bare, profile);
  // Each daily start copies this profile, so it can go only after the last of them.
  await rm(profile, { recursive: true });
  const list = await tryList(browser, sites);
  const form = await tryForm(browser, office);
  const houses = await tryHouses(browser, office);
  const detail = await tryDetail(browser, office);
  const map = await tryMap(browser, office);

  // Houses and map are measured in the app alone, so their cells for the bare page and the ratio
  // stay empty.
  const rows = [
    titles,
    row('First start', 'wait', firstStart),
    row('Start of a signed-in broker', 'wait', dailyStart),
    row('Open a list of 5,000 rows', 'wait', list.opening),
    row('Scroll it by 20,000 points', 'work', list.scrolling),
    row('Open the fullest step of a form', 'wait', form.opening),
    row('Type 30 digits in it', 'work', form.typing),
    row("Open a house's detail: record", 'wait', detail.record),
    row("Open a house's detail: everything", 'wait', detail.all),
    row('Houses: start to first rows', 'wait', houses.opening),
    row('Houses: filter to new rows', 'wait', houses.filtering),
    row('Map: street to whole city', 'wait', map),
  ];
  const { before, after } = detail.memory;
  rows.push(`Memory after 100 more details: ${after.toFixed(1)} MB, before ${before.toFixed(1)} MB`);
  console.log('\n' + rows.join('\n'));
});
