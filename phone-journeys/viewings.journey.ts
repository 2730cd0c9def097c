/*
 * Cancels a customer's viewing, books a new one through the form and asks the office what it has
 * stored. The booking has to work although the customer's details can't be loaded again right
 * after the cancelling.
 */
import { expect } from '@playwright/test';

import { minuteOf } from '../back-office/calendar.ts';
import { test } from './test.ts';

/** A customer with a viewing tomorrow. */
const orderId = '600014';

test('books a viewing for a day and a time, right after another one was cancelled', async ({ broker }) => {
  await broker.opens('CustomerDetails', { orderId, orderIndex: 1 });
  // The customer can't be loaded again at once.
  await broker.office.practice('answers', { path: '/security/order/order/getOrderDetail', http: 0 });
  await broker.scrolls(1000);
  await broker.taps('取消');
  await broker.taps('是');
  await broker.taps('约带看');
  // The guide can be closed only after its countdown.
  await broker.sees('关闭引导');
  await broker.seesNoMore(/^\ds$/);
  await broker.taps('关闭引导');

  // Five hours from now. From seven in the evening on this falls on the next day, so the day has
  // to be picked as well as the time.
  const time = new Date(Date.now() + 5 * 3_600_000);
  await broker.picksTime('带看时间', time);
  await broker.taps('增加');
  await broker.taps(/平米/);
  await broker.taps('确定添加(已选择1套)');
  await broker.types('见面地点', '大堂东门');
  await broker.taps('保存');
  await broker.sees('预约成功');
  const { items } = await broker.office.asks('/security/order/order/pageBandLook', { orderId });
  expect(items[0]).toMatchObject({
    meetLocation: '大堂东门',
    bandLookStatus: 'APPOINT_BAND_LOOK',
    bandLookTime: minuteOf(time.getTime()),
  });
});
