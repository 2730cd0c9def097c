/*
 * Lets two brokers change the same things at the same time and checks that both changes survive.
 * Each round has the same shape: both open their form on the same old data, each edits something
 * different, one saves and then the other. The office is asked afterwards, and its answer has to
 * hold the entries of both.
 */
import { expect } from '@playwright/test';

import { type Broker, test } from './broker';

const ORDER = '/security/order/order/';
/** Shared with the second broker. He has a plan, and a viewing is booked. */
const orderId = '600014';
/** The first broker has brought it in. */
const roomId = '100067';

const box = ({ page }: Broker, name: string) =>
  page.getByLabel(name, { exact: true }).locator('visible=true').last();

test('two brokers edit the same customer, house, plan and viewing, and nothing that either has entered is lost', async ({
  broker: first,
  joins,
}) => {
  const [second] = await Promise.all([joins('13800000005'), first.signsIn()]);
  // Resolves only when both forms are open, before either broker saves. Otherwise the later form
  // could already hold the other's changes, and nothing would be at stake.
  const bothOpen = (route: string, params: object) =>
    Promise.all([first, second].map((broker) => broker.opens(route, params)));
  const order = () => first.asks(`${ORDER}getOrderDetail`, { orderId });

  await bothOpen('AddAndModifyCustomer', { orderId });
  await first.page.getByPlaceholder('输入公司名称').fill('溪山科技');
  await second.page.getByPlaceholder('输入客户姓名').fill('谢望舒');
  await first.page.getByRole('button', { name: '添加号码' }).click();
  await first.page.getByPlaceholder('输入电话号码').last().fill('13700009999');
  await first.taps('保存');
  await first.sees('修改成功');
  await second.taps('保存');
  await second.sees('修改成功');
  // The second form was opened before the company name and the number were added. Sending its old
  // values along would have wiped them out here.
  const customer = await order();
  expect(customer).toMatchObject({ companyName: '溪山科技', customerName: '谢望舒' });
  expect(JSON.stringify(customer.orderContactModels)).toContain('13700009999');

  await first.opens('AddHouse', { pageType: 'edit', leaseType: 'RENT', title: '编辑房源', roomId });
  await second.opens('HouseMaintain', { roomId });
  await box(second, '单价').fill('60');
  await box(second, '使用率').fill('70');
  await box(second, '物业费').fill('18');
  await first.taps('下一步');
  await box(first, '建筑面积').fill('200');
  await first.taps('提交');
  await first.sees('拓房修改成功!');
  await second.taps('保存');
  await second.sees('维护提交成功!');
  const house = await first.asks('/security/room/room/getRoomKivDetail', { roomId });
  expect(house.coveredArea).toBe(200);
  // The price joins both entries: 200 square metres from the first broker times 60 from the second
  // make 12 000. An old area or an old unit price would give another product.
  expect(house.roomRentInfoModel).toMatchObject({ unitPrice: 60, price: 12_000 });

  const plan = () => first.asks('/security/lookRoomPlan/lookRoomPlan/getLookRoomPlanDetail', { id: orderId });
  const { length } = (await plan()).roomList;
  await bothOpen('SelectRooms', { orderId });
  await first.taps('下一步');
  await second.taps('下一步');
  await first.page
    .getByLabel(/的推荐理由$/)
    .nth(1)
    .fill('近地铁');
  await second.page.getByRole('button', { name: '移除第1套房源' }).click();
  await second.taps('保存方案');
  await second.sees('更新成功');
  await first.taps('保存方案');
  await first.sees('更新成功');
  const { roomList } = await plan();
  expect(roomList).toHaveLength(length - 1);
  // The reason was written for the second room. Since the other broker has removed the first one,
  // it moves from place 1 to place 0, and the reason must have moved with its room instead of
  // staying with the number.
  expect(roomList[0].reason).toBe('近地铁');

  const viewing = async () => (await first.asks(`${ORDER}pageBandLook`, { orderId })).items[0];
  const { bandLookId } = await viewing();
  // Both forms get the same viewing by its id, so the two saves meet in one record.
  await bothOpen('Reservation', { title: '变更带看', type: 'EDIT', orderDetail: await order(), bandLookId });
  await box(first, '见面地点').fill('大堂东门');
  await box(second, '备注').fill('带上门禁卡');
  await first.taps('保存');
  await first.sees('变更成功');
  await second.taps('保存');
  await second.sees('变更成功');
  expect(await viewing()).toMatchObject({ meetLocation: '大堂东门', remark: '带上门禁卡' });
});
