/*
 * Takes one customer through a viewing from booking to completion, and through a commission that
 * is shared with colleagues. The steps are done on the page, and the office is asked afterwards
 * whether it holds what was entered. Within a test the order counts: a viewing is changed before
 * it is finished, and a colleague can accept only what has been saved.
 */
import { expect } from '@playwright/test';

import { type Broker, test } from './broker';

const ORDER = '/security/order/order/';
/** A customer with a viewing tomorrow. */
const orderId = '600014';

const inHours = (hours: number) => {
  const time = new Date(Date.now() + hours * 3_600_000);
  // toISOString writes UTC, so the time is shifted by the offset first to come out as local time.
  // East of Greenwich the offset is negative: at UTC+8 it is -480, which adds eight hours, and
  // 02:00 UTC becomes 10:00. The first 16 characters end with the minutes, as in 2030-01-02T10:00.
  return new Date(time.getTime() - time.getTimezoneOffset() * 60_000).toISOString().slice(0, 16);
};

const viewings = async (broker: Broker) => (await broker.asks(`${ORDER}pageBandLook`, { orderId })).items;

test('books a viewing with a companion and a place on the map, changes and finishes it', async ({
  broker,
}) => {
  const { page } = broker;
  await broker.signsIn();
  await broker.practice('act', { what: 'finishViewing' });
  await broker.opens('CustomerDetails', { orderId });

  await broker.taps('约带看');
  // The guide can be closed only after its countdown.
  await broker.sees(/^\ds$/);
  const guide = page.getByRole('button', { name: '关闭引导' });
  // The button shows the seconds until the countdown is over, and an empty text means that it can
  // be clicked.
  await expect(guide).toHaveText('');
  await guide.click();
  await page.getByLabel('带看时间').fill(inHours(5));
  await broker.taps('增加');
  const rows = page.getByRole('checkbox').locator('visible=true');
  // Three houses, which the button below and the office's answer both have to count.
  for (const row of [0, 1, 2]) await rows.nth(row).click();
  await broker.taps('确定添加(已选择3套)');
  await broker.taps('添加');
  await page.getByPlaceholder('请输入带看人名字').fill('苏');
  await page.keyboard.press('Enter');
  await page.getByRole('radio').first().click();
  await page.getByRole('button', { name: '在地图上选择见面地点' }).click();
  // The map is a document of its own inside a frame, which locators of the page don't reach into.
  const map = page.frameLocator('iframe');
  await map
    .getByText(/地铁站$/)
    .last()
    .click();
  await map.getByRole('button', { name: '确定' }).click();
  await expect(page.getByLabel('见面地点', { exact: true })).toHaveValue(/地铁站$/);
  await broker.taps('保存');
  await broker.sees('预约成功');

  const [booked] = await viewings(broker);
  expect(booked).toMatchObject({ bandLookStatus: 'APPOINT_BAND_LOOK', latitude: expect.any(Number) });
  // Three houses, and two people: the broker and the companion chosen above.
  expect([booked.bandLookRoomDetailVOS.length, booked.bandLookOperatorVOS.length]).toEqual([3, 2]);

  await broker.taps('带看');
  await broker.taps('变更');
  await page.getByLabel('见面地点', { exact: true }).fill('大堂东门');
  await broker.taps('保存');
  await broker.sees('变更成功');
  // A place typed by hand has no position on the map, so that of the old place must be gone as
  // well.
  expect((await viewings(broker))[0]).toMatchObject({ meetLocation: '大堂东门', latitude: null });

  await broker.taps('完成');
  // With a mouse, day and time are chosen one by one.
  const [day, time] = inHours(-1).split('T');
  // Skips Playwright's check whether something else lies over the field and would receive the
  // click.
  await page.getByLabel('带看时间').click({ force: true });
  await page.getByLabel('日期', { exact: true }).fill(day);
  await page.getByLabel('时间', { exact: true }).fill(time);
  await broker.taps('确认');
  await broker.taps('保存');
  await broker.sees('保存成功');
  // The customer's own page shows his new status.
  await broker.sees('已带看');
  expect((await viewings(broker))[0]).toMatchObject({ bandLookStatus: 'COMPLETE_BAND_LOOK' });
});

test('shares a commission by three, but no more than all of it, and asks the others', async ({
  broker,
  joins,
}) => {
  const { page } = broker;
  await broker.signsIn();
  await broker.opens('CustomerDetails', { orderId, orderIndex: 3 });
  await broker.taps('+增加合作');
  await broker.taps('+添加合作人');
  for (const [place, name] of ['程青禾', '苏星遥'].entries()) {
    await page.getByRole('button', { name: '合作人', exact: true }).nth(place).click();
    await page.getByPlaceholder('请输入合作人名称').fill(name);
    await page.getByRole('radio', { name }).click();
    // Waits until the search has closed before the next partner is chosen.
    await expect(page.getByPlaceholder('请输入合作人名称')).toHaveCount(0);
  }
  const shares = page.getByLabel('分佣比例');
  // 50, 30 and 30 make 110, which must be refused. With 20 in the last box the sum is exactly 100.
  for (const [place, share] of ['50', '30', '30'].entries()) await shares.nth(place).fill(share);
  await broker.taps('保存');
  await broker.sees('分佣比例总和需要等于100%');
  await shares.nth(2).fill('20');
  await broker.taps('保存');
  await broker.sees('保存成功');
  // A customer can have no more than three groups.
  await expect(page.getByText('+增加合作')).toHaveCount(0);

  const colleague = await joins('13800000004');
  await colleague.sees('程青禾 (30%)');
  await colleague.taps('接受');
  await colleague.sees('接受成功');
  const groups = await broker.asks(`${ORDER}queryCooperationList`, { orderId });
  // The new group is the last one. The array has to match in length and order, so this also shows
  // that accepting has confirmed one partner and left the other waiting.
  expect(groups.at(-1).orderCooperatorModelList).toMatchObject([
    { cooperatorName: '程青禾', confirmStatusEnum: 'CONFIRM_STATUS' },
    { cooperatorName: '苏星遥', confirmStatusEnum: 'WAIT_CONFIRM_STATUS' },
  ]);
});
