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
  const LIMIT = 30_000;
  let from = 0;
  addEventListener('click', () => (from = performance.now()), true);
  // The bare page replaces this function.
  window.show = (screen) => {
    if (screen === 'start') window.practicePhone.back();
    else window.practicePhone.open('Gallery', { section: '长列表' });
  };
  /** Looks at each frame until there is a result. */
  const resultOf = (look: () => number | undefined, what: string) =>
    new Promise<number>((tell, fail) => {
      const end = performance.now() + LIMIT;
      function next() {
        const result = look();
        if (result !== undefined) tell(result);
        else if (performance.now() > end) fail(new Error(`Waited too long for ${what}`));
        else requestAnimationFrame(next);
      }
      next();
    });
  window.waitedFor = (text) =>
    resultOf(() => (document.body?.textContent?.includes(text) ? performance.now() - from : undefined), text);
  window.completed = () => {
    const began = performance.now();
    let length = 0;
    let wait = 0;
    return resultOf(() => {
      const passed = performance.now() - from;
      const { length: now } = document.body.textContent!;
      if (from > began && now > length) wait = passed;
      length = now;
      return from > began && passed > wait + QUIET ? wait : undefined;
    }, 'a tap and all that it shows');
  };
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
