import { expect } from '@playwright/test';

import { test } from './broker';

test('a complaint about a false viewing: refused until it names somebody, filed once, appealed by the accused', async ({
  broker,
  joins,
  page,
}) => {
  const row = (name: string) =>
    page.getByRole('button', { name, exact: true }).locator('visible=true').last();
  async function chooses(label: string, answer: string) {
    await row(label).click();
    await page.getByRole('radio', { name: answer }).locator('visible=true').last().click();
    await expect(row(label)).toContainText(answer);
  }
  async function complains() {
    await broker.taps('投诉');
    await chooses('投诉类型', '带看');
    await chooses('投诉事由', '虚假带看');
    await row('投诉房源').click();
    await page.getByRole('checkbox', { name: /平米/ }).locator('visible=true').first().click();
    await page.getByPlaceholder(/^请填写补充说明/).fill('当天并没有带看');
    await broker.taps('确定');
    await broker.sees('请选择被投诉人');
    await row('被投诉人').click();
    await page.getByPlaceholder('请输入被投诉人名字').fill('程青禾');
    await page.getByPlaceholder('请输入被投诉人名字').press('Enter');
    await page.getByRole('radio', { name: /^程青禾/ }).click();
    await expect(row('被投诉人')).toContainText('程青禾');
    await broker.taps('确定');
  }
  const latest = page
    .getByRole('button', { name: /^虚假带看/ })
    .locator('visible=true')
    .first();

  await broker.signsIn();
  await broker.opens('ComplainList');
  await complains();
  await broker.sees('投诉信息提交成功!');
  await expect(latest).toContainText('待受理');
  await complains();
  await broker.sees('已有相同的投诉类型');

  const [{ id }] = (
    await broker.asks('/security/business/complaint/pageComplaintList', { createOperatorId: '1001' })
  ).items;
  await broker.practice('act', { what: 'decideComplaint', id });

  const accused = await joins('13800000004');
  await accused.opens('ComplainDetail', { id });
  await accused.taps('申诉');
  await accused.page.getByPlaceholder(/^请填写申诉说明/).fill('当天确有带看');
  await accused.taps('确定');
  await accused.sees('申诉单号：');
  await accused.taps('查看详情');
  await accused.sees('当天确有带看');

  await broker.opens('ComplainDetail', { id });
  await broker.sees('当天并没有带看');
  await expect(page.getByText('申诉单号：')).toHaveCount(0);
});
