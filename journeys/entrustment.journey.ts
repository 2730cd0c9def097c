import { expect } from '@playwright/test';

import type { Broker } from './broker';
import { test } from './broker';

const picture = {
  name: 'door.svg',
  mimeType: 'image/svg+xml',
  buffer: Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>'),
};

async function addsPicture(broker: Broker) {
  await broker.taps('添加图片');
  const chooser = broker.page.waitForEvent('filechooser');
  await broker.taps('从相册选择图片');
  await (await chooser).setFiles(picture);
}

test('a house is proved by the code that its contact has got', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId: '100036', pageType: 'myHouse' });
  await broker.taps('点击去完成验真');
  await broker.taps('验真方式1 短信验证码验真');
  await broker.taps('发送短信');
  await broker.sees('发送成功！请耐心等待主要联系人回复验证码');

  await broker.taps('输入验证码');
  const code = page.getByLabel('验证码', { exact: true });
  await code.fill('00000');
  await broker.taps('确定');
  await broker.sees('验证码错误');
  await code.fill((await broker.reads('sms'))[0].code);
  await broker.taps('确定');
  await broker.sees('房源验真成功！');

  await broker.goesBack();
  await expect(page.getByText('点击去完成验真')).toHaveCount(0);
  await expect(page.getByText('验', { exact: true })).toHaveCount(0);
});

test('a house is proved by evidence, of which the office wants more', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId: '100064', pageType: 'myHouse' });
  await broker.taps('点击去完成验真');
  await broker.taps('验真方式2 证据举证验真');
  await addsPicture(broker);
  await page.getByLabel('查看图片1').waitFor();
  await broker.taps('上传音频');
  await page.getByRole('checkbox').first().click();
  await broker.taps('确定');
  await page.getByLabel('播放录音1').waitFor();
  await broker.taps('提 交');

  await broker.taps('点击去完成验真');
  await broker.taps('验真方式2 证据举证验真');
  await broker.sees('证据审核中');
  await broker.goesBack();
  await broker.goesBack();

  await broker.practice('act', { what: 'auditProof', roomId: '100064', remark: '看不清门牌' });
  await broker.opensNotifications();
  await page.getByRole('button', { name: /房源动态/ }).click();
  await page.getByText('请在24小时内补充').first().click();
  await broker.sees(/看不清门牌/);
  await addsPicture(broker);
  await page.getByLabel('查看图片2').waitFor();
  await broker.taps('补充证据');
  await broker.sees('提交成功，请耐心等待审核结果');
});

test('an entrustment that the office sends back is put right and accepted', async ({ broker, page }) => {
  const roomId = '100992';
  await broker.signsIn();
  await broker.practice('act', { what: 'auditEntrust', roomId, passes: false });
  await broker.opensNotifications();
  await page.getByRole('button', { name: /委卖\(委托\)动态/ }).click();
  const refusal = page.getByText(/委托未通过审核/);
  await refusal.click();

  const showsContract = async () => {
    await page.getByText('基础信息').locator('visible=true').last().hover();
    await page.mouse.wheel(0, 600);
    await page.getByRole('tab', { name: '委卖/托' }).locator('visible=true').last().click();
  };
  await showsContract();
  await broker.sees('待修改');
  await broker.taps('修改委托信息');
  await page.getByLabel('委托价格').fill('1888');
  await broker.taps('保存');
  await broker.sees('审核中');

  await broker.practice('act', { what: 'auditEntrust', roomId });
  await broker.goesBack();
  await refusal.click();
  await showsContract();
  await broker.sees('1888万元');
  await broker.sees('修改委托信息');
});
