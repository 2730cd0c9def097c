import type { Browser, Page } from '@playwright/test';

import { Broker } from '../journeys/broker';
import { type Copy, copyOf } from './copy';
import { leave, visit } from './visit';
import { inTurns, watch } from './watch';

/** What a detail shows, and whom it asks for it: the record first, then all the rest at once. */
export type Detail = Copy & { requests: { url: string; headers: Record<string, string> }[] };

declare global {
  interface Window {
    /** Laid out for the bare page. */
    detail?: Detail;
  }
}

/** The first texts that come with the record, and with what is asked for after it. */
const signs = { record: '基础信息', all: '物业地址' };
const FIRST_HOUSE = 100_914;

/** Opens house after house: one that was seen before would be there at once. After `count` houses it begins again. */
function openerOf(page: Page, count = Infinity) {
  let opened = 0;
  return async (sign: string) => {
    const wait = await page.evaluate(
      async ([roomId, text]) => {
        const before = performance.now();
        window.tap(() => window.practicePhone.open('SellHouseDetails', { roomId }));
        await window.waitedFor(text);
        return performance.now() - before;
      },
      [String(FIRST_HOUSE + (opened++ % count)), sign],
    );
    return wait;
  };
}

async function close(page: Page) {
  await page.evaluate(() => window.practicePhone.back());
  await page.waitForTimeout(400);
}

/** Opens a house and writes down all that it takes. */
async function copyDetail(page: Page, open: (sign: string) => Promise<number>): Promise<Detail> {
  const requests: Detail['requests'] = [];
  page.on('request', (request) => {
    const isRead = request.method() === 'GET' && request.url().includes('/security/');
    if (isRead) requests.push({ url: request.url(), headers: request.headers() });
  });
  await open(signs.all);
  await page.waitForTimeout(1000);
  page.removeAllListeners('request');
  const shown = await copyOf(page);
  await close(page);
  return { requests, ...shown };
}

/** Shows the same on a page that only asks for it. */
const showCopy = (page: Page, sign: string) =>
  page.evaluate(async (text) => {
    const before = performance.now();
    window.tap(() => window.show('detail'));
    await window.waitedFor(text);
    return performance.now() - before;
  }, sign);

/** A house's detail in the app and on the bare page, in turns. */
export async function tryDetail(browser: Browser, office: string) {
  const [page, bare] = [await visit(browser), await visit(browser)];
  await new Broker(page, office).signsIn();
  const open = openerOf(page);
  const detail = await copyDetail(page, open);
  await bare.goto(office + '/bare/index.html');
  await bare.evaluate((given) => (window.detail = given), detail);

  const measure = (sign: string) =>
    // A frame more or less is a third of it, so only many runs tell.
    inTurns(
      [
        async () => {
          const effort = await watch(page, () => open(sign));
          await close(page);
          return effort;
        },
        async () => {
          const effort = await watch(bare, () => showCopy(bare, sign));
          await leave(bare);
          return effort;
        },
      ],
      21,
    );
  const record = await measure(signs.record);
  const all = await measure(signs.all);

  // Always the same ones: what the app remembers of a house for some minutes is no leak.
  const openAgain = openerOf(page, 10);
  const memory = await memoryOf(page, async () => {
    await openAgain(signs.all);
    await page.evaluate(() => window.practicePhone.back());
    await page.waitForTimeout(100);
  });
  await Promise.all([page, bare].map((each) => each.context().close()));
  return { record, all, memory };
}

/** In MB, after a few rounds and after a hundred more. */
async function memoryOf(page: Page, round: () => Promise<void>) {
  const session = await page.context().newCDPSession(page);
  async function used() {
    await session.send('HeapProfiler.collectGarbage');
    const { usedSize } = await session.send('Runtime.getHeapUsage');
    return usedSize / 1_000_000;
  }
  for (let count = 0; count < 10; count++) await round();
  const before = await used();
  for (let count = 0; count < 100; count++) await round();
  return { before, after: await used() };
}
