import { isDeepStrictEqual } from 'node:util';

import { expect, type Locator, type Page } from '@playwright/test';

export type Point = { x: number; y: number };

/**
 * Sends touches. A mouse scrolls and zooms in other ways than a finger. The browser goes by the `pace` (in seconds) from
 * one touch to the next, if there is one, and not by the time that they take.
 */
export async function fingersOn(page: Page, pace?: number) {
  const browser = await page.context().newCDPSession(page);
  let now = Date.now() / 1000;
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...fingers: Point[]) =>
    browser.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: fingers.map((at, id) => ({ ...at, id })),
      ...(pace && { timestamp: (now += pace) }),
    });
}

export async function strokes(page: Page, from: Point, to: Point, pace?: number) {
  const touch = await fingersOn(page, pace);
  const steps = 20;
  await touch('touchStart', from);
  for (let step = 1; step <= steps; step++) {
    const way = step / steps;
    await touch('touchMove', { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way });
  }
  await touch('touchEnd');
}

/** Waits until the row can be dragged on which a finger or the mouse rests. It is drawn a little larger then. */
export const isLifted = (inRow: Locator) =>
  expect
    .poll(() => inRow.evaluate((part: HTMLElement) => part.getBoundingClientRect().width / part.offsetWidth))
    .toBeGreaterThan(1.01);

export const framesPass = (page: Page, count: number) =>
  page.evaluate(async (most) => {
    for (let frame = 0; frame < most; frame++) await new Promise(requestAnimationFrame);
  }, count);

/** Where it lies once it has stood still for 20 frames. What moves may begin a little late. */
export async function restingPlace(part: Locator) {
  const nextPlace = () =>
    part.evaluate(async (element) => {
      await new Promise(requestAnimationFrame);
      const { x, y, width, height } = element.getBoundingClientRect();
      return { x, y, width, height };
    });
  let place = await nextPlace();
  for (let frames = 0; frames < 20;) {
    const next = await nextPlace();
    frames = isDeepStrictEqual(next, place) ? frames + 1 : 0;
    place = next;
  }
  return place;
}

/**
 * Taps twice, as an impatient thumb does: the second tap comes a moment later and some points beside the
 * first. By then the screen with `opened` is there, which must not take it.
 */
export async function tapsTwice(page: Page, target: Locator, opened: Locator) {
  const browser = await page.context().newCDPSession(page);
  // Waits until it stands still.
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const begun = Date.now() / 1000;
  // The browser goes by these times, so a busy machine doesn't make the second tap late.
  const tap = async (seconds: number, aside: number) => {
    const touchPoints = [{ x: x + width / 2 + aside, y: y + height / 2 }];
    const timestamp = begun + seconds;
    await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', timestamp, touchPoints });
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', timestamp, touchPoints: [] });
  };
  await tap(0, 0);
  await opened.waitFor();
  await tap(0.2, 18);
}
