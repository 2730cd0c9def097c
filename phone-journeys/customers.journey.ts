/*
 * Follows a broker who records customers and looks at their viewings. The tests work through what
 * he can see and touch, and judge by the texts and places on the screen alone.
 */
import { expect } from '@playwright/test';

import { test } from './test.ts';

test('records a customer with the keyboard open', async ({ broker }) => {
  const chooses = async (row: string, choice: string) => {
    await broker.taps(row);
    await broker.taps(choice);
  };
  await broker.taps('客户');
  await broker.taps('录客');
  // The keyboard finds the right name only when he goes on with the next row.
  await broker.dictates('输入客户姓名', '唐小慢。', '唐小满。');
  await chooses('业务板块', '租赁');
  await chooses('渠道', '老客户');
  await chooses('进线方式', '其他');
  await broker.types('输入来电号码', '13988887777');
  await chooses('公司行业', '餐饮');
  await chooses('意向类型', '普通租赁');
  // These rows stay open after a choice and need `完成`, unlike those above.
  for (const [row, place] of [
    ['区域', '南山区'],
    ['商圈', '科技园'],
  ]) {
    await chooses(row, place);
    await broker.taps('完成');
  }
  await broker.types('需求面积最低', '120');
  await broker.taps('保存');
  await broker.taps('否,保存订单');
  await broker.sees('唐小满');
});

test('records a customer for the houses of a plan', async ({ broker }) => {
  await broker.opens('AddAndModifyCustomer', { type: 'plan', planDetail: {}, roomIds: ['100002', '100005'] });
  await broker.sees('新建客户');
});

test('keeps the viewings in their place when what stands above them grows late', async ({ broker }) => {
  await broker.opens('CustomerDetails', { orderId: '600014' });
  await broker.scrolls(3000);
  await broker.taps('带看');
  // Looks anew at each call, so both calls can be compared.
  const place = () => broker.finds('带看')!.visible.top;
  // Measured before the delay is set: the page's details then come half a second late, and what
  // they add above must not push the viewings down.
  const before = place();
  // Without a viewing his page shows houses in place of a button.
  await broker.office.practice('answers', { path: '/security/order/order/getOrderDetail', delay: 500 });
  await broker.taps('取消');
  await broker.taps('是');
  expect(place()).toBe(before);
});
