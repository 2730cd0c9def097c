import type { Browser, Page } from '@playwright/test';

import { Broker } from '../journeys/broker';
import { visit } from './visit';
import { type Effort, middleOf, watch } from './watch';

/** What a detail shows, and whom it asks for it: the record first, then all the rest at once. */
export type Detail = {
  requests: { url: string; headers: Record<string, string> }[];
  texts: string[];
  pictures: { uri: string; width: number; height: number }[];
};

declare global {
  interface Window {
    /** Laid out for the bare page. */
    detail?: Detail;
  }
}

/** The first texts that come with the record, and with what is asked for after it. */
const signs = { record: '基础信息', all: '物业地址' };
const FIRST_HOUSE = 100_914;

/** Opens house after house: one that was seen before would be there at once. */
function openerOf(page: Page) {
  let house = FIRST_HOUSE;
  return async (sign: string) => {
    const wait = await page.evaluate(
      async ([roomId, text]) => {
        const before = performance.now();
        window.practicePhone.open('SellHouseDetails', { roomId });
        await window.waitedFor(text);
        return performance.now() - before;
      },
      [String(house++), sign],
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
  const shown = await page.evaluate(() => {
    const texts: string[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    for (let node = walker.nextNode(); node; node = walker.nextNode()) {
      if (node.parentElement?.checkVisibility()) texts.push(node.textContent ?? '');
    }
    const pictures = [...document.images]
      .filter((image) => image.checkVisibility() && image.width)
      .map(({ src: uri, width, height }) => ({ uri, width, height }));
    return { texts, pictures };
  });
  await close(page);
  return { requests, ...shown };
}

/** A house's detail in the app, and the same texts and pictures on a page that only asks for them and shows them. */
export async function tryDetail(browser: Browser, office: string) {
  const page = await visit(browser);
  await new Broker(page, office).signsIn();
  const open = openerOf(page);
  const detail = await copyDetail(page, open);
  const measure = (run: () => Promise<number>, leave: () => Promise<void>) =>
    middleOf(async () => {
      const effort = await watch(page, run);
      await leave();
      return effort;
    });

  const app: Effort[] = [];
  for (const sign of Object.values(signs))
    app.push(
      await measure(
        () => open(sign),
        () => close(page),
      ),
    );
  const memory = await memoryOf(page, async () => {
    await open(signs.all);
    await page.evaluate(() => window.practicePhone.back());
    await page.waitForTimeout(100);
  });

  await page.goto(office + '/bare/index.html');
  await page.evaluate((given) => (window.detail = given), detail);
  const bare: Effort[] = [];
  for (const sign of Object.values(signs)) {
    bare.push(
      await measure(
        () =>
          page.evaluate(async (text) => {
            const before = performance.now();
            window.show('detail');
            await window.waitedFor(text);
            return performance.now() - before;
          }, sign),
        async () => {
          await page.evaluate(() => window.show('start'));
          await page.waitForTimeout(400);
        },
      ),
    );
  }
  await page.context().close();
  const [record, all] = app.map((effort, index): Effort[] => [effort, bare[index]]);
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
