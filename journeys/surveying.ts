/*
 * Fills in the survey form of an office and submits it, for journeys that need a survey on the
 * way. The form has to be open before handsIn is called. It sets the decoration, has one picture
 * uploaded and given a type for each kind that kindsFor returns, picks a cover, saves the pictures
 * and then submits the whole.
 */
import { expect, type Page } from '@playwright/test';

import type { Broker } from './broker';

/**
 * Several screens can carry the same label, so hidden matches are dropped and the last visible one
 * is used.
 */
export const shown = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).locator('visible=true').last();

/** An office whose survey needs only the least number of photos. */
type Office = { officePattern: number; openPattern: number };

/** Its rooms, and others up to the least number of photos. */
const kindsFor = ({ officePattern, openPattern }: Office) =>
  [
    ...Array<string>(openPattern).fill('办公室开间'),
    ...Array<string>(officePattern).fill('办公室'),
    ...['会议室', '前台', '茶水间'],
  ].slice(0, 4);

async function addsPhotos(broker: Broker, page: Page, office: Office) {
  // One open space and two offices give 办公室开间, 办公室, 办公室 and 会议室: the rooms come first, and the
  // other kinds fill up to four.
  const kinds = kindsFor(office);
  await shown(page, '实勘图片').click();
  const photos = await Promise.all(
    kinds.map(async (_, index) => {
      const url = `${broker.office}/pictures/room/new-${index}.svg!vmra_1080x800`;
      const photo = await page.request.get(url);
      return { name: `${index}.jpg`, mimeType: photo.headers()['content-type'], buffer: await photo.body() };
    }),
  );
  // Listens before the tap, because a chooser that opens before anyone waits for it would go
  // unnoticed.
  const album = page.waitForEvent('filechooser');
  await broker.taps('添加图片');
  await (await album).setFiles(photos);
  const open = page.getByText('请选择类型').locator('visible=true');
  await expect(open).toHaveCount(kinds.length);
  for (const [index, kind] of kinds.entries()) {
    // A photo that has its type no longer matches, so the first match is the next one to do. With
    // four photos the count goes 4, 3, 2, 1, 0.
    await open.first().click();
    await page.getByRole('radio', { name: kind, exact: true }).last().click();
    await expect(open).toHaveCount(kinds.length - index - 1);
  }
}

/** Fills in the survey of an office, and sends it. */
export async function handsIn(broker: Broker, page: Page, office: Office) {
  await shown(page, '装修程度').click();
  await broker.taps('精装修');
  await addsPhotos(broker, page, office);
  await page.getByText('设为封面图').locator('visible=true').nth(1).click();
  await broker.taps('保存');
  await expect(shown(page, '实勘图片')).toContainText('4');
  await broker.taps('提交审核');
  await broker.sees('提交成功');
}
