import { expect } from '@playwright/test';

import { test } from './test.ts';

test('makes a plan of houses, with the keyboard open at each step', async ({ broker }) => {
  await broker.taps('看房方案');
  await broker.taps('价格');
  await broker.types('最低', '60');
  await broker.taps('确定');
  await broker.taps('选择远汀中心');
  await broker.taps('下一步');
  await broker.types('第1套房源的推荐理由', '近地铁口');

  await broker.taps('发给客户');
  await broker.taps('关联已有客户');
  await broker.types('请输入客户姓名，手机号或意向区域', '宋星');
  await broker.seesNoMore('顾星遥');
  await broker.taps('关联该客户');
  await broker.taps('发给客户');
  await broker.sees('客户未查看');
  const asked = await broker.office.lastAsked('saveLookRoomPlan');
  expect(JSON.stringify(asked?.body)).toContain('近地铁口');
});
