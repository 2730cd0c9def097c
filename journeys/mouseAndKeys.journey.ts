import { expect } from '@playwright/test';

import { test } from './broker';
import type { Point } from './fingers';

test('a mouse scrolls and turns pages as a finger does, and opens or marks nothing on the way', async ({
  broker,
  page,
}) => {
  const { mouse } = page;
  const shown = (text: string | RegExp) => page.getByText(text).locator('visible=true').first();
  /** Drags from this text, and returns how far the text has gone along. */
  async function drags(text: string | RegExp, way: Point, rest = 0) {
    const place = async () => (await shown(text).boundingBox())!;
    // Something invisible may lie over it.
    await shown(text).hover({ force: true });
    const { x, y, width, height } = await place();
    await mouse.down();
    await page.waitForTimeout(rest);
    await mouse.move(x + width / 2 + way.x, y + height / 2 + way.y, { steps: 5 });
    await mouse.up();
    return (await place()).y - y;
  }

  await broker.signsIn();
  await broker.taps('房源');
  await broker.houses.first().waitFor();
  expect(await drags(/平米$/, { x: 0, y: -60 })).toBeLessThan(-40);
  await drags(/平米$/, { x: -210, y: 5 });
  await expect(page.getByRole('tab', { name: '写字楼售' })).toHaveAttribute('aria-selected', 'true');
  expect(await broker.lastAsked('/getRoomKivDetail')).toBeUndefined();

  await broker.opens('AddAndModifyCustomer');
  expect(await drags('来电时间', { x: 0, y: -100 })).toBeLessThan(-40);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const marked = () => page.evaluate(() => getSelection()!.toString());
  expect(await marked()).toBe('');
  await shown('客户意向').dblclick();
  expect(await marked()).not.toBe('');

  // A row that is held long enough is dragged alone.
  await broker.opens('GenerateViewingPlan', { orderId: '600014' });
  const hint = shown('长按可移动房源排序');
  const before = await hint.boundingBox();
  await drags(/平米$/, { x: 0, y: 150 }, 900);
  await broker.sees('修改成功');
  expect(await hint.boundingBox()).toEqual(before);
});
