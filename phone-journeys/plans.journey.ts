import { expect } from '@playwright/test';

import { test } from './test.ts';

test('makes a plan of houses, with the keyboard open at each step', async ({ broker }) => {
  await broker.taps('看房方案');
  await broker.taps('价格');
  await broker.types('最低', '60');
  await broker.taps('确定');
  await broker.taps('选择远汀中心');
  // He wanted to scroll down. No question about other houses covers the next step.
  await broker.swipes('远汀中心', -broker.handset.size.width, -40);
  await broker.taps('下一步');
  await broker.types('第1套房源的推荐理由', '近地铁口');

  if (broker.handset.system === 'android') {
    // He goes back before the form for a new customer has loaded.
    const slow = { path: '/security/order/order/canChangeCustomerType', isHeld: true };
    await broker.office.practice('answers', slow);
    await broker.taps('发给客户');
    const loading = broker.taps('新建客户信息');
    await broker.sees('新建客户');
    const leaving = broker.pressesBackKey();
    await broker.office.practice('release');
    await Promise.all([loading, leaving]);
  }

  await broker.taps('发给客户');
  await broker.taps('关联已有客户');
  await broker.types('请输入客户姓名，手机号或意向区域', '叶立');
  await broker.seesNoMore('林伟');
  await broker.taps('关联该客户');
  await broker.taps('发给客户');
  await broker.sees('客户未查看');
  const asked = await broker.office.lastAsked('saveLookRoomPlan');
  expect(JSON.stringify(asked?.body)).toContain('近地铁口');
});
