import { expect } from '@playwright/test';

import { test } from './broker';

test('a finger scrolls over pictures to turn, rows to swipe and rooms to sort', async ({ broker, page }) => {
  await broker.signsIn();
  const browser = await page.context().newCDPSession(page);

  /** Strokes the page upwards and expects this text to follow. */
  async function scrolls(text: string | RegExp) {
    const mark = page.getByText(text).locator('visible=true').first();
    const top = async () => (await mark.boundingBox())?.y ?? 0;
    await mark.waitFor();
    const before = await top();
    for (let y = 210; y > 60; y -= 10) {
      const type = y === 210 ? 'touchStart' : 'touchMove';
      await browser.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: 180, y }] });
    }
    await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await expect.poll(top).toBeLessThan(before - 50);
  }

  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await scrolls('基础信息');
  await broker.opens('Collect');
  await scrolls(/平米$/);
  await broker.opens('GenerateViewingPlan', { orderId: '600014' });
  await scrolls('推荐理由');
});
