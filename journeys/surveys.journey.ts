import { expect, type Page } from '@playwright/test';

import { type Broker, test } from './broker';

const shown = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).locator('visible=true').last();

/** An office of one room that has yet to be proved real. */
const roomId = '100084';
const kinds = ['办公室', '会议室', '前台', '茶水间'];

async function addsPhotos(broker: Broker, page: Page) {
  await shown(page, '实勘图片').click();
  const photos = await Promise.all(
    kinds.map(async (_, index) => {
      const url = `${broker.office}/pictures/room/new-${index}.svg!vmra_1080x800`;
      const photo = await page.request.get(url);
      return { name: `${index}.jpg`, mimeType: photo.headers()['content-type'], buffer: await photo.body() };
    }),
  );
  const album = page.waitForEvent('filechooser');
  await broker.taps('添加图片');
  await (await album).setFiles(photos);
  const open = page.getByText('请选择类型').locator('visible=true');
  await expect(open).toHaveCount(kinds.length);
  for (const [index, kind] of kinds.entries()) {
    await open.first().click();
    await page.getByRole('radio', { name: kind, exact: true }).last().click();
    await expect(open).toHaveCount(kinds.length - index - 1);
  }
}

async function handsIn(broker: Broker, page: Page) {
  await shown(page, '装修程度').click();
  await broker.taps('精装修');
  await addsPhotos(broker, page);
  await page.getByText('设为封面图').locator('visible=true').nth(1).click();
  await broker.taps('保存');
  await expect(shown(page, '实勘图片')).toContainText('4');
  await broker.taps('提交审核');
  await broker.sees('提交成功');
}

test('a house is photographed, refused, photographed again, and lists show its cover', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId });
  await broker.taps('上传实勘');
  await broker.taps('提交审核');
  await broker.sees('请选择装修程度');
  await shown(page, '实勘图片').click();
  await broker.sees('至少4张图片，且包含至少1张办公室图片，不得上传办公室开间');
  await broker.taps('保存');
  await broker.sees('请上传图片');
  await broker.goesBack();
  await handsIn(broker, page);
  await expect(page.getByText('审', { exact: true }).locator('visible=true').first()).toBeVisible();

  await broker.practice('act', { what: 'auditSurvey', roomId, accepts: false, opinion: '请补拍茶水间' });
  await broker.goesBack();
  await page.getByRole('tab', { name: '消息' }).click();
  await broker.sees('聊天(8)');
  await page.getByRole('tab', { name: '消息' }).first().click();
  await page.getByRole('button', { name: /实勘动态/ }).click();
  await page.getByText(/天禾商务大厦.*实勘/).click();
  await broker.sees('请补拍茶水间');
  await broker.taps('上传实勘');
  await handsIn(broker, page);
  await broker.sees('很抱歉，已有实勘');

  await broker.practice('act', { what: 'auditSurvey', roomId });
  const { imgUrl } = await broker.asks('/security/room/room/getRoomKivDetail', { roomId });

  // The next morning.
  await page.reload();
  await broker.taps('房源');
  const row = broker.houses.filter({ hasText: '1578平米' });
  await expect(async () => {
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 600);
    await expect(row).toBeVisible({ timeout: 300 });
  }).toPass();
  const cover = imgUrl.slice(imgUrl.lastIndexOf('/'), imgUrl.indexOf('!'));
  await expect(row.locator(`img[src*="${cover}"]`).first()).toBeVisible();
  await row.click();
  await broker.sees('1/4');
  await expect(page.getByText('该房源未完成验真').locator('visible=true')).toBeHidden();
});
