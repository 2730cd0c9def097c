import { expect } from '@playwright/test';

import type { Broker } from './broker';
import { test } from './broker';

async function enters(broker: Broker, name: string, number: string) {
  const { page } = broker;
  const row = (label: string) => page.getByRole('button', { name: label, exact: true });
  const choose = async (label: string, option: string) => {
    await row(label).click();
    await broker.chooses(option);
    await expect(row(label)).toContainText(option);
  };

  await page.getByPlaceholder('输入客户姓名').fill(name);
  await choose('业务板块', '租赁');
  await choose('渠道', '老客户');
  await choose('进线方式', '其他');
  await page.getByPlaceholder('输入来电号码').fill(number);
  await choose('公司行业', '餐饮');
  await choose('意向类型', '普通租赁');
  for (const [place, area] of [
    ['区域', '南山区'],
    ['商圈', '科技园'],
  ]) {
    await row(place).click();
    await broker.taps(area);
    await broker.taps('完成');
    await expect(row(place)).toContainText(area);
  }
  await page.getByLabel('需求面积最低').fill('120');
  await broker.taps('保存');
  await broker.taps('否,保存订单');
}

test('a broker records a customer, finds him on top of his list and corrects him', async ({ broker }) => {
  const { page } = broker;
  await broker.signsIn();
  await broker.taps('客户');
  await page.getByRole('button', { name: '录客' }).click();
  await enters(broker, '唐小满', '13988887777');

  await broker.sees(/南山区.*120m²/);
  await broker.looks();
  await page.getByText('唐小满').first().click();
  await broker.taps('编辑');
  await page.getByPlaceholder('输入客户姓名').fill('唐满');
  await broker.taps('保存');
  await broker.sees('修改成功');
  await broker.sees('唐满');
});

test('a customer who may be stored is offered after a restart, and never typed over by the next one', async ({
  broker,
  page,
}) => {
  const saving = '/security/order/order/saveOrder';
  const opensForm = async () => {
    await broker.taps('客户');
    await page.getByRole('button', { name: '录客' }).click();
  };
  await broker.signsIn();
  await opensForm();
  await broker.practice('answers', { path: saving, isLost: true });
  await enters(broker, '唐小满', '13988887777');
  await broker.sees(/内容可能已经保存/);

  await page.reload();
  await opensForm();
  await broker.sees(/（唐小满）没有收到回复，可能已经保存/);
  await expect(page.getByPlaceholder('输入客户姓名')).toHaveValue('');
  await broker.taps('放弃');
  await enters(broker, '周远', '13988886666');
  await broker.sees('添加成功');
  await broker.sees('周远');
  await broker.sees('唐小满');
});

test('customers who come or go further up never move the list under his finger', async ({ broker, page }) => {
  await broker.signsIn();
  const path = '/security/order/order/pageOrderKiv';
  const known = { orderFollowTypeEnum: 'FOLLOWING', pageSize: '100', currentPage: '1' };
  let customers: { orderId: string; linkManName: string }[] = (await broker.asks(path, known)).items;
  const asked: number[] = [];
  await page.route('**' + path + '?*', (route) => {
    const number = Number(new URL(route.request().url()).searchParams.get('currentPage'));
    asked.push(number);
    const items = customers.slice(number * 20 - 20, number * 20);
    const result = { items, recordCount: customers.length, pageCount: Math.ceil(customers.length / 20) };
    return route.fulfill({ json: { status: 'C0000', message: '', result } });
  });
  const name = (text: string) => page.getByText(text, { exact: true });

  customers[40].linkManName = '唐云上';
  await broker.taps('客户');
  await name(customers[0].linkManName).first().hover();
  const scrollsTo = (text: string, step: number) =>
    expect(async () => {
      await page.mouse.wheel(0, step);
      await expect(name(text)).toBeInViewport({ ratio: 1, timeout: 300 });
    }).toPass({ intervals: [0] });
  await scrollsTo('唐云上', 600);
  const { y } = (await name('唐云上').boundingBox())!;

  const newcomer = { ...customers[1], orderId: 'new', linkManName: '林新来' };
  customers = [newcomer, ...customers.toSpliced(25, 1).toSpliced(3, 2)];
  asked.length = 0;
  await page.getByRole('tab', { name: '消息' }).click();
  await broker.sees(/^聊天/);
  await page.getByRole('tab', { name: '客户' }).click();
  await expect.poll(() => asked).toContain(3);
  expect(asked).not.toContain(1);
  await expect(async () => expect((await name('唐云上').boundingBox())?.y).toBeCloseTo(y, 0)).toPass();

  await name('唐云上').hover();
  await scrollsTo('林新来', -600);
});
