import { expect } from '@playwright/test';

import { test } from './broker';
import { strokes } from './fingers';

test('a finger scrolls over pictures to turn, rows to swipe and rooms to sort', async ({ broker, page }) => {
  await broker.signsIn();

  /** Strokes the page upwards and expects this text to follow. */
  async function scrolls(text: string | RegExp) {
    const mark = page.getByText(text).locator('visible=true').first();
    const top = async () => (await mark.boundingBox())?.y ?? 0;
    await mark.waitFor();
    const before = await top();
    await strokes(page, { x: 180, y: 210 }, { x: 180, y: 70 });
    await expect.poll(top).toBeLessThan(before - 50);
  }

  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await scrolls('基础信息');
  await broker.opens('Collect');
  await scrolls(/平米$/);
  await broker.opens('GenerateViewingPlan', { orderId: '600014' });
  await scrolls('推荐理由');
});
