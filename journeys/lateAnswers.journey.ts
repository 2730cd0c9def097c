import { expect } from '@playwright/test';

import { test } from './broker';

const ORDER = '/security/order/order/';
const NOT_ALL = '刚才的内容已经保存，之后的修改尚未保存，请再次提交';

test('a new customer who is corrected while he is being saved is one customer', async ({ broker, page }) => {
  const row = (name: string) => page.getByRole('button', { name, exact: true });
  await broker.signsIn();
  await broker.opens('AddAndModifyCustomer');
  const name = page.getByPlaceholder('输入客户姓名');
  await name.fill('唐小满');
  for (const [choice, option] of Object.entries({
    业务板块: '租赁',
    渠道: '老客户',
    进线方式: '其他',
    公司行业: '餐饮',
    意向类型: '普通租赁',
  })) {
    await row(choice).click();
    await broker.chooses(option);
  }
  await page.getByPlaceholder('输入来电号码').fill('13988887777');
  for (const [place, option] of Object.entries({ 区域: '南山区', 商圈: '科技园' })) {
    await row(place).click();
    await broker.taps(option);
    await broker.taps('完成');
  }
  await page.getByLabel('需求面积最低').fill('120');
  await broker.practice('answers', { path: `${ORDER}automaticSwitchIsOpen`, result: false, times: 9 });
  await broker.practice('answers', { path: `${ORDER}saveOrder`, isHeld: true });
  await broker.taps('保存');
  await broker.taps('否,保存订单');
  await broker.taps('不再等待');
  await name.fill('唐满');
  await page.getByPlaceholder('输入公司名称').fill('溪山');
  await broker.practice('release');
  await broker.sees(NOT_ALL);
  await broker.taps('保存');
  await broker.sees('添加成功');
  const found = (keyword: string) => broker.asks(`${ORDER}pageOrderKiv`, { keyword });
  const { items } = await found('13988887777');
  expect(items.map((one: { linkManName: string }) => one.linkManName)).toEqual(['唐满']);
});

test('a booking that is corrected while it is being saved is changed', async ({ broker, page }) => {
  const orderId = '600014';
  await broker.signsIn();
  await broker.practice('act', { what: 'finishViewing' });
  const orderDetail = await broker.asks(`${ORDER}getOrderDetail`, { orderId });
  const params = { title: '预约带看', type: 'ADD', orderDetail, bandLookId: '', guideImg: 'close' };
  await broker.opens('Reservation', params);
  const time = new Date(Date.now() + 5 * 3_600_000);
  const local = new Date(time.getTime() - time.getTimezoneOffset() * 60_000).toISOString().slice(0, 16);
  await page.getByLabel('带看时间').fill(local);
  await broker.taps('增加');
  await page.getByRole('checkbox').locator('visible=true').first().click();
  await broker.taps('确定添加(已选择1套)');
  const place = page.getByLabel('见面地点', { exact: true });
  await place.fill('大堂');
  await broker.practice('answers', { path: `${ORDER}appointBandLook`, isHeld: true });
  await broker.taps('保存');
  await broker.taps('不再等待');
  await place.fill('大堂东门');
  await broker.practice('release');
  await broker.sees(NOT_ALL);
  await broker.taps('保存');
  await broker.sees('预约成功');
  const { items } = await broker.asks(`${ORDER}pageBandLook`, { orderId });
  const booked = items.filter(
    (one: { bandLookStatus: string }) => one.bandLookStatus === 'APPOINT_BAND_LOOK',
  );
  expect(booked.map((one: { meetLocation: string }) => one.meetLocation)).toEqual(['大堂东门']);
});

test('a follow-up that is begun while the last one is being saved is another one', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.opens('houseFollow', { roomId: '100009', roomNo: 'ZL100009', expandId: '1001' });
  const box = page.getByPlaceholder(/请勿填写/);
  const saves = () => page.getByRole('button', { name: '跟进', exact: true }).click();
  await box.fill('业主在家');
  await broker.practice('answers', {
    path: '/security/followinfo/followinfo/saveRoomFollowInfo',
    isHeld: true,
  });
  await saves();
  await broker.taps('不再等待');
  await box.fill('');
  await broker.practice('release');
  await broker.sees('保存成功');
  await box.fill('已约看房');
  await saves();
  await expect(box).toHaveValue('');
  await broker.sees('已约看房');
  await broker.sees('业主在家');
  await broker.goesBack();
  await broker.sees('首页');
});
