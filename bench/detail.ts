import type { Browser, Page } from '@playwright/test';

import { Broker } from '../journeys/broker';
import { type Copy, copyOf } from './copy';
import { leave, visit, waitedFor } from './visit';
import { inTurns, watch } from './watch';

/** What a detail shows, and its requests: the record first, then all others at once. */
export type Detail = Copy & { requests: { url: string; headers: Record<string, string> }[] };

declare global {
  interface Window {
    /** Set on the bare page before it shows the detail. */
    detail?: Detail;
  }
}

/** This text appears together with the record. */
const SIGN = '基础信息';
/** Length of a press in milliseconds. The app may work during it, so the wait is counted from its end. */
const PRESS = 80;

type Until = 'record' | 'everything';

async function press(page: Page, until: Until) {
  const wait = until === 'record' ? waitedFor(page, SIGN) : page.evaluate(() => window.completed());
  const finger = await page.context().newCDPSession(page);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 180, y: 500 }] });
  await page.waitForTimeout(PRESS);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  const waited = await wait;
  await finger.detach();
  return waited;
}

/** Scrolls to another house first, because one that was opened before would show at once. */
async function openNext(page: Page, until: Until) {
  await page.mouse.wheel(0, 150);
  await page.waitForTimeout(300);
  return press(page, until);
}

async function close(page: Page) {
  await page.evaluate(() => window.practicePhone.back());
  await page.waitForTimeout(400);
}

/** Opens a house and records its requests, texts and pictures. */
async function copyDetail(page: Page): Promise<Detail> {
  const requests: Detail['requests'] = [];
  page.on('request', (request) => {
    const isRead = request.method() === 'GET' && request.url().includes('/security/');
    if (isRead) requests.push({ url: request.url(), headers: request.headers() });
  });
  await openNext(page, 'everything');
  await page.waitForTimeout(1000);
  page.removeAllListeners('request');
  const shown = await copyOf(page);
  await close(page);
  return { requests, ...shown };
}

/** Opens the same detail on the bare page. */
async function openCopy(page: Page, until: Until) {
  await page.evaluate(() => addEventListener('click', () => window.show('detail'), { once: true }));
  return press(page, until);
}

/** Measures a house's detail in the app and on the bare page, in turns. */
export async function tryDetail(browser: Browser, office: string) {
  const [page, bare] = [await visit(browser), await visit(browser)];
  const broker = new Broker(page, office);
  await broker.signsIn();
  await broker.taps('房源');
  await broker.houses.first().waitFor();
  await page.mouse.move(180, 500);
  const detail = await copyDetail(page);
  await bare.goto(office + '/bare/index.html');
  await bare.evaluate((given) => (window.detail = given), detail);

  const measure = (until: Until) =>
    // The wait is only about three frames long, so it takes many runs to see a difference.
    inTurns(
      [
        async () => {
          const effort = await watch(page, () => openNext(page, until));
          await close(page);
          return effort;
        },
        async () => {
          const effort = await watch(bare, () => openCopy(bare, until));
          await leave(bare);
          return effort;
        },
      ],
      21,
    );
  const record = await measure('record');
  const all = await measure('everything');

  let opened = 0;
  const memory = await memoryOf(page, async () => {
    // Always the same ten houses: what the app keeps of them for some minutes must not look like a leak.
    await page.evaluate(
      (roomId) => window.practicePhone.open('SellHouseDetails', { roomId }),
      String(100_914 + (opened++ % 10)),
    );
    await waitedFor(page, '物业地址');
    await page.evaluate(() => window.practicePhone.back());
    await page.waitForTimeout(100);
  });
  await Promise.all([page, bare].map((each) => each.context().close()));
  return { record, all, memory };
}

/** In MB, after ten rounds and after a hundred more. */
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
