import type { Browser, Page } from '@playwright/test';

import type {} from '../journeys/broker';

export type Screen = 'start' | 'list' | 'form';

declare global {
  interface Window {
    show(screen: Screen): void;
    /** Answers the page's age once the text stands on it. */
    textShown(text: string): Promise<number>;
  }
}

/** Runs in the page, so that the app and the bare one are asked in the same words. */
function prepare() {
  const sections = { list: '长列表', form: '长表单' };
  // The bare page puts its own in this place.
  window.show = (screen) => {
    if (screen === 'start') window.practicePhone.back();
    else window.practicePhone.open('Gallery', { section: sections[screen] });
  };
  window.textShown = (text) =>
    new Promise((tell) => {
      const look = () =>
        document.body?.textContent?.includes(text) ? tell(performance.now()) : requestAnimationFrame(look);
      look();
    });
}

/** A fresh browser on which nothing is stored yet. */
export async function visit(browser: Browser) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, hasTouch: true });
  const page = await context.newPage();
  await page.addInitScript(prepare);
  return page;
}

/** Starts the page and answers how long that took. */
export async function start(page: Page, address: string, firstText: string) {
  await page.goto(address, { waitUntil: 'commit' });
  return page.evaluate((text) => window.textShown(text), firstText);
}

/** Opens a screen and answers how long that took. */
export const show = (page: Page, screen: Screen, text: string) =>
  page.evaluate(
    async ([wanted, sign]) => {
      const from = performance.now();
      window.show(wanted as Screen);
      return (await window.textShown(sign)) - from;
    },
    [screen, text],
  );

export async function leave(page: Page) {
  await page.evaluate(() => window.show('start'));
  await page.waitForTimeout(400);
}
