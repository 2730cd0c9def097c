import { expect, type Page } from '@playwright/test';

import { iconGlyphs } from '../app/core/theme/iconGlyphs';
import { test } from './broker';
import { isLifted } from './fingers';

const PLAN = '/security/lookRoomPlan/lookRoomPlan/';

/** Drags a room further down the list. One that is marked stays there, however long he holds it. */
async function drags(page: Page, name: string, down: number, isMarked = false) {
  const row = page.getByText(name).locator('visible=true').last();
  const { x, y } = (await row.boundingBox())!;
  await page.mouse.move(x + 20, y + 5);
  await page.mouse.down();
  await (isMarked ? page.waitForTimeout(1000) : isLifted(row));
  await page.mouse.move(x + 20, y + 5 + down, { steps: 10 });
  await page.mouse.up();
}

test('puts a plan together, finds its customer, sends it, and sorts what he has not marked', async ({
  broker,
}) => {
  const { page } = broker;
  await broker.signsIn();
  await broker.taps('看房方案');
  await broker.sees('选择房源(1/2)');
  // Houses that customers can't open are refused.
  const ticks = page
    .getByRole('checkbox')
    .filter({ hasNotText: iconGlyphs.zhuanwuxiao1 })
    .locator('visible=true');
  for (const row of [0, 1, 2, 3]) await ticks.nth(row).click();
  // A plan holds only one kind of rooms, so changing to another kind asks first.
  await page.getByRole('tab', { name: '写字楼售' }).click();
  await broker.sees('切换房源类型将会丢失现有信息，确定切换？');
  await broker.taps('取消');
  await expect(page.getByRole('tab', { name: '写字楼租' })).toHaveAttribute('aria-selected', 'true');
  await broker.taps('下一步');

  const reasons = page.getByLabel(/的推荐理由$/);
  await reasons.nth(0).fill('近地铁');
  await reasons.nth(1).fill('加我微信');
  await broker.taps('发给客户');
  await broker.sees('有敏感词“微信”无法保存');
  await reasons.nth(1).fill('精装修');
  await broker.taps('发给客户');
  await broker.taps('关联已有客户');
  await page.getByText('关联该客户').first().click();
  await broker.sees('关联成功！请发送看房方案给客户吧～');
  await broker.taps('发给客户');
  await broker.sees('长按可移动房源排序');

  expect(await broker.lastCall()).toMatchObject({
    method: 'shareToSession',
    param: { title: /为您匹配的专属看房方案$/ },
  });

  const { orderId } = (await broker.lastAsked('/saveLookRoomPlan')).body;
  const rooms = async (): Promise<{ gardenName: string; isOrder: boolean }[]> =>
    (await broker.asks(`${PLAN}getLookRoomPlanDetail`, { id: orderId })).roomList;
  const before = await rooms();

  await broker.practice('act', { what: 'markRooms', orderId });
  await broker.goesBack();
  // As long as the old screen is there, the next one shows the plan that it had loaded.
  await expect(page.getByText('长按可移动房源排序')).toHaveCount(0);
  await broker.opens('CustomerDetails', { orderId });
  await broker.taps('查看方案');
  await broker.sees('客户想看');
  await drags(page, before[0].gardenName, 300, true);
  await drags(page, before[1].gardenName, 150);
  await broker.sees('修改成功');
  const order = (await rooms()).map(({ gardenName }) => gardenName);
  expect(order).toEqual([0, 2, 1, 3].map((place) => before[place].gardenName));
});
