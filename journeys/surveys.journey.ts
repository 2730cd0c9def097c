/*
 * Leads one house through its whole survey: a form that is sent too early, a first survey that is
 * refused, a second one, and the cover in the list afterwards. The broker's steps go through the
 * page, while the auditor's decisions come from practice acts in between. The order matters, as
 * the refusal needs a survey that has been handed in, and the cover is read only after the second
 * decision.
 */
import { expect } from '@playwright/test';

import { photoNeed } from '../app/domain/surveys/photoNeed';
import { test } from './broker';
import { handsIn, shown } from './surveying';

/** An office that has no photos yet and still has to be proved real. */
const roomId = '100084';
const record = '/security/room/room/getRoomKivDetail';

test('a house is photographed, refused, photographed again, and lists show its cover', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  const house = await broker.asks(record, { roomId });
  await broker.opens('HouseDetails', { roomId });
  await broker.taps('上传实勘');
  // Nothing is filled in yet, so the form has to stop this and ask for the decoration first.
  await broker.taps('提交审核');
  await broker.sees('请选择装修程度');
  await shown(page, '实勘图片').click();
  await broker.sees(photoNeed(house, house).hint);
  await broker.taps('保存');
  await broker.sees('请上传图片');
  await broker.goesBack();
  await handsIn(broker, page, house);
  await expect(page.getByText('审', { exact: true }).locator('visible=true').first()).toBeVisible();

  await broker.practice('act', { what: 'auditSurvey', roomId, accepts: false, opinion: '请补拍茶水间' });
  await broker.goesBack();
  await broker.opensNotifications();
  await page.getByRole('button', { name: /实勘动态/ }).click();
  await page
    .getByText(/天禾商务大厦.*实勘/)
    .locator('visible=true')
    .first()
    .click();
  await broker.sees('请补拍茶水间');
  await broker.taps('上传实勘');
  await handsIn(broker, page, house);
  await broker.sees('很抱歉，已有实勘');

  await broker.practice('act', { what: 'auditSurvey', roomId });
  const { imgUrl } = await broker.asks(record, { roomId });

  // A restart, as on the next morning.
  await page.reload();
  await broker.taps('房源');
  const row = broker.houses.filter({ hasText: `${house.coveredArea}平米` });
  // The list loads more rows as it moves, so the wheel turns again and again until the row shows.
  // The short timeout keeps a single try from using up the time.
  await expect(async () => {
    await page.mouse.move(180, 500);
    await page.mouse.wheel(0, 600);
    await expect(row).toBeVisible({ timeout: 300 });
  }).toPass();
  // Cuts out the file name with its slash and without the size: an address ending in
  // /room/new-1.svg!vmra_1080x800 gives /new-1.svg. So the picture is found in whatever size the
  // list asks for.
  const cover = imgUrl.slice(imgUrl.lastIndexOf('/'), imgUrl.indexOf('!'));
  await expect(row.locator(`img[src*="${cover}"]`).first()).toBeVisible();
  await row.click();
  await broker.sees('1/4');
  await expect(page.getByText('该房源未完成验真').locator('visible=true')).toBeHidden();
});
