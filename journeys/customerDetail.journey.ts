import { expect } from '@playwright/test';

import { test } from './broker';

test('a broker follows a customer up, and moves him to another class with a picture', async ({ broker }) => {
  const { page } = broker;
  await broker.signsIn();
  await broker.taps('客户');
  await page.getByText('林伟').first().click();

  await broker.taps('跟进');
  await page.getByPlaceholder('请输入跟进信息').fill('公司决定续租');
  await broker.taps('谈单');
  await broker.taps('保存');
  await broker.sees('保存成功');
  await broker.sees('公司决定续租');

  await broker.taps('转分类');
  await broker.taps('无需求');
  await page.getByPlaceholder('请输入转无需求原因').fill('已经续租');
  await broker.taps('添加附件');
  const chooser = page.waitForEvent('filechooser');
  await broker.taps('上传图片');
  const picture = '<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>';
  await (
    await chooser
  ).setFiles({ name: 'lease.svg', mimeType: 'image/svg+xml', buffer: Buffer.from(picture) });
  await broker.taps('保存');

  // The customer appears in the list of his new class, with the reason.
  await broker.sees('跟进中转无需求：已经续租');
  await broker.sees('图片');
  await broker.goesBack();
  await expect(page.getByText('跟进中转无需求：已经续租').locator('visible=true')).toHaveCount(0);
  await expect(page.getByText('林伟').locator('visible=true')).toHaveCount(0);
});
