import { expect } from '@playwright/test';

import { test } from './broker';

test('a broker records a customer, finds him on top of his list and corrects him', async ({ broker }) => {
  const { page } = broker;
  const row = (name: string) => page.getByRole('button', { name, exact: true });
  const choose = async (name: string, option: string) => {
    await row(name).click();
    await page.getByRole('dialog').getByText(option, { exact: true }).click();
    await expect(row(name)).toContainText(option);
  };

  await broker.signsIn();
  await broker.taps('客户');
  await page.getByRole('button', { name: '录客' }).click();
  await page.getByPlaceholder('输入客户姓名').fill('唐小满');
  await choose('业务板块', '租赁');
  await choose('渠道', '老客户');
  await choose('进线方式', '其他');
  await page.getByPlaceholder('输入来电号码').fill('13988887777');
  await choose('公司行业', '餐饮');
  await choose('意向类型', '普通租赁');
  for (const [place, name] of [
    ['区域', '南山区'],
    ['商圈', '科技园'],
  ]) {
    await row(place).click();
    await broker.taps(name);
    await broker.taps('完成');
    await expect(row(place)).toContainText(name);
  }
  await page.getByLabel('需求面积最低').fill('120');
  await broker.taps('保存');
  await broker.taps('否,保存订单');

  await broker.sees(/南山区.*120m²/);
  await page.getByText('唐小满').first().click();
  await broker.taps('编辑');
  await page.getByPlaceholder('输入客户姓名').fill('唐满');
  await broker.taps('保存');
  await broker.sees('修改成功');
  await broker.sees('唐满');
});
