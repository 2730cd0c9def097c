import type { Browser, Page } from '@playwright/test';

export type Screen = 'list' | 'form';

declare global {
  interface Window {
    show(screen: Screen | 'detail' | 'start'): void;
    /** Milliseconds from the last tap, or from the start, until this text is on the page. */
    waitedFor(text: string): Promise<number>;
    /** Milliseconds from the next tap until the last text has appeared. */
    completed(): Promise<number>;
  }
}

/** Runs inside the page. It gives the app and the bare page the same functions to measure with. */
function prepare() {
  const QUIET = 500;
  let from = 0;
  addEventListener('click', () => (from = performance.now()), true);
  // The bare page replaces this function.
  window.show = (screen) => {
    if (screen === 'start') window.practicePhone.back();
    else window.practicePhone.open('Gallery', { section: '长列表' });
  };
  window.waitedFor = (text) =>
    new Promise((tell) => {
      const look = () =>
        document.body?.textContent?.includes(text)
          ? tell(performance.now() - from)
          : requestAnimationFrame(look);
      look();
    });
  window.completed = () =>
    new Promise((tell) => {
      const began = performance.now();
      let length = 0;
      let wait = 0;
      function look() {
        const passed = performance.now() - from;
        const { length: now } = document.body.textContent!;
        if (from > began && now > length) wait = passed;
        length = now;
        if (from > began && passed > wait + QUIET) tell(wait);
        else requestAnimationFrame(look);
      }
      look();
    });
}

/** A page in a browser without cache or cookies. */
export async function visit(browser: Browser) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, hasTouch: true });
  const page = await context.newPage();
  await page.addInitScript(prepare);
  return page;
}

export const waitedFor = (page: Page, text: string) =>
  page.evaluate((wanted) => window.waitedFor(wanted), text);

export async function start(page: Page, address: string, firstText: string) {
  await page.goto(address, { waitUntil: 'commit' });
  return waitedFor(page, firstText);
}

export const show = (page: Page, screen: Screen, text: string) =>
  page.evaluate(
    async ([wanted, sign]) => {
      const before = performance.now();
      window.show(wanted as Screen);
      await window.waitedFor(sign);
      return performance.now() - before;
    },
    [screen, text],
  );

export async function leave(page: Page) {
  await page.evaluate(() => window.show('start'));
  await page.waitForTimeout(400);
}
