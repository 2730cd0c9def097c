import { expect } from '@playwright/test';

import { test } from './test.ts';

test('finds a house by its price and calls about it', async ({ broker }) => {
  await broker.taps('房源');
  await broker.taps('价格');
  await broker.types('最低', '100');
  await broker.taps('确定');
  await broker.taps(/平米/);

  await broker.taps('联系房源');
  await broker.taps('业主小号');
  await broker.taps('确认');
  expect(broker.handset.opened).toEqual([expect.stringMatching(/^tel:170\d{8}$/)]);
});

test('copies the number of a house', async ({ broker }) => {
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await broker.taps('复制');
  await broker.sees('已复制到剪切板');
  expect(broker.handset.clipboard).toBe('ZB100002');
});
