import type { Page } from '@playwright/test';

export type Point = { x: number; y: number };

/** Lays fingers on the screen, moves and lifts them. Mice scroll and zoom in other ways. */
export async function fingersOn(page: Page) {
  const browser = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...fingers: Point[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: fingers.map((at, id) => ({ ...at, id })) });
}

/** Draws one finger over the screen. */
export async function strokes(page: Page, from: Point, to: Point, steps = 20) {
  const touch = await fingersOn(page);
  await touch('touchStart', from);
  for (let step = 1; step <= steps; step++) {
    const way = step / steps;
    await touch('touchMove', { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way });
  }
  await touch('touchEnd');
}
