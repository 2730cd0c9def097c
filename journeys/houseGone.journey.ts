import { expect } from '@playwright/test';

import { test } from './broker';

/** An office to let that belongs to the first broker. */
const roomId = '100067';

test('a colleague says that a house is gone, its broker confirms it, and both see it gone everywhere', async ({
  broker,
  joins,
}) => {
  const { page } = broker;
  await broker.signsIn();
  const toLet = { 'roomStatusEnums[0]': 'RENT' };
  const { recordCount } = await broker.asks('/security/room/room/pageRoom', toLet);
  await broker.sees(new RegExp(`^${recordCount}$`));
  await broker.taps('房源');

  const colleague = await joins('13800000004');
  await colleague.opens('HouseDetails', { roomId });
  await colleague.taps('收藏');
  // He has to look up the room number before he may report the house.
  await colleague.taps('查看楼层房号');
  await colleague.page.getByRole('button', { name: '关闭' }).click();
  await colleague.taps('更多');
  await colleague.taps('转无效');
  await colleague.page.getByRole('textbox').last().fill('业主说上周已经租出去了');
  await colleague.taps('提交');
  await colleague.sees('基础信息');

  await broker.taps('首页');
  const todo = page.getByText(/^启澜软件大厦 主楼/);
  await expect(todo).toBeVisible();
  await broker.looks();
  await page.getByText('去处理').first().click();
  await broker.sees('理由：业主说上周已经租出去了');
  await broker.taps('确认无效');
  // The detail closes itself once the broker has read that it worked.
  await expect(todo).toHaveCount(0);
  await broker.sees(new RegExp(`^${recordCount - 1}$`));

  await colleague.goesBack();
  await colleague.taps('我的');
  await colleague.taps('我的收藏');
  await expect(colleague.houses.first()).toContainText(/已租[^]*启澜软件大厦/);
});
