/*
 * Takes houses and outlets through the ways of sharing them: a poster, a puzzle of photos and a
 * set of pictures for the album. Each journey goes through the app's own screens and then looks at
 * what the practice phone was asked to do, or at the picture it was handed. The puzzle also needs
 * gestures, a mouse drag for one photo and `spreads` for another, and checks both again after a
 * late answer.
 */
import { expect, type Locator } from '@playwright/test';

import { test } from './broker';
import { fingersOn, type Point } from './fingers';

/**
 * Two fingers touch a photo, and the second one moves away from the first. The app takes what comes too soon after the last
 * step for the same one, and a busy machine bunches them.
 */
async function spreads(photo: Locator, first: Point, second: Point) {
  const page = photo.page();
  const widthNow = async () => (await photo.boundingBox())!.width;
  const touch = await fingersOn(page);
  await touch('touchStart', first);
  // The second call names both fingers, because the first one is still down.
  await touch('touchStart', first, second);
  for (let step = 1; step <= 7; step++) {
    // Measured before the move, so that the poll below waits for this very step to take effect
    // before the next is sent.
    const width = await widthNow();
    await touch('touchMove', first, { x: second.x + step * 10, y: second.y });
    await expect.poll(widthNow).toBeGreaterThan(width);
    await page.waitForTimeout(20);
  }
  await touch('touchEnd');
}

test('a house as a poster: whole and sharp, and back at the house afterwards', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId: '100005' });
  await broker.taps('分享');
  await broker.taps('海报分享');
  await broker.taps('确定');
  // The poster is shown smaller then, and must not lose a part for that.
  await page.setViewportSize({ width: 300, height: 812 });
  await page.getByRole('button', { name: '海报1' }).click();
  await page.getByRole('button', { name: '分享' }).locator('visible=true').last().click();
  await broker.taps('发送好友');

  await expect.poll(() => broker.lastCall()).toMatchObject({ method: 'shareToSession', param: { scene: 0 } });
  const { param } = (await broker.lastCall())!;
  // Decoding the picture gives its own pixels, whatever size the narrow window shows it in.
  const size = await page.evaluate(async (address) => {
    const { width, height } = await createImageBitmap(await (await fetch(address)).blob());
    return { width, height };
  }, param!.imageUrl as string);
  expect(size.width).toBeGreaterThanOrEqual(1080);
  // A poster 1080 wide must be more than 1620 high, so one that was cut short fails here.
  expect(size.height).toBeGreaterThan(size.width * 1.5);
  await broker.sees('基础信息');
  await expect(page.getByRole('heading', { name: '制作海报' })).toHaveCount(0);
});

test('a puzzle whose photos stay as the broker has moved them', async ({ broker, page }) => {
  await broker.signsIn();
  // Held until the photos have been arranged, so that the answer arrives late and could disturb
  // them.
  await broker.practice('answers', { path: '/business/public/queryAppletQRCode', isHeld: true });
  await broker.opens('Gallery', { section: '分享' });
  await page.getByRole('button', { name: '共享办公网点' }).first().click();
  await broker.taps('拼图分享');
  await broker.taps('确定');
  await page.getByRole('checkbox', { name: '选择图片1' }).click();
  await page.getByRole('checkbox', { name: '选择图片3' }).click();
  await broker.taps('确定');

  const photos = page.getByRole('group', { name: '拼图' }).locator('img');
  const photo = photos.first();
  const before = (await photo.boundingBox())!;
  await page.mouse.move(before.x + 50, before.y + 50);
  await page.mouse.down();
  await page.mouse.move(before.x + 120, before.y + 85, { steps: 5 });
  await page.mouse.up();
  // The mouse goes 70 right and 35 down, and the photo is expected to follow by 4/7 of that: 40
  // and 20.
  const moved = { x: before.x + 40, y: before.y + 20 };
  await expect.poll(() => photo.boundingBox()).toMatchObject(moved);

  const other = (await photos.last().boundingBox())!;
  const finger = { x: other.x + 30, y: other.y + 50 };
  await spreads(photos.last(), finger, { x: finger.x + 70, y: finger.y });
  const growth = async () => (await photos.last().boundingBox())!.width / other.width;
  // The fingers start 70 apart and end 140 apart. Of that doubling 4/7 is expected to show, so the
  // photo becomes about 1.57 times as wide.
  await expect.poll(growth).toBeCloseTo(1 + 4 / 7);

  await broker.practice('release');
  await page.getByRole('button', { name: '分享' }).locator('visible=true').last().click();
  await broker.sees('请选择分享平台');
  // Read once and not polled: the photo must still be in its place after the release.
  expect(await photo.boundingBox()).toMatchObject(moved);
  expect(await growth()).toBeCloseTo(1 + 4 / 7);
  await broker.taps('分享朋友圈');
  await expect
    .poll(() => broker.lastCall())
    .toMatchObject({ method: 'shareToTimeline', param: { scene: 1 } });
  await expect(page.getByRole('heading', { name: '拼图分享' })).toHaveCount(0);
});

test('nine pictures into the album, in the order in which they were chosen', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId: '100005' });
  await broker.taps('分享');
  await broker.taps('多图分享');
  await broker.taps('确定');
  const choose = (place: number) =>
    page
      .getByRole('checkbox', { name: `选择图片${place}` })
      .first()
      .click();
  // Ten are tapped but nine is the limit, so the tenth is refused.
  for (const place of [2, 1, 3, 4, 5, 6, 7, 8, 9, 10]) await choose(place);
  await broker.sees('最多选择9张照片');
  await choose(2);
  // With picture 2 given up, picture 1 moves from second place to first, and there is room for
  // picture 10 at the end.
  await expect(page.getByRole('checkbox', { name: '选择图片1' }).first()).toHaveText('1');
  await choose(10);
  await broker.taps('确定');

  await broker.sees(/^图片已保存到手机相册/);
  const saved = await page.evaluate(() =>
    window.practicePhone.calls
      .filter(({ method }) => method === 'saveToCameraRoll')
      .map(({ param }) => param!.url as string),
  );
  // The digit in a file name is one less than the place in the list. The choice is now 1, 3, 4 and
  // so on to 10, which gives 0, 2, 3 and so on to 9.
  expect(saved.map((url) => /-(\d)\.svg/.exec(url)?.[1])).toEqual([...'023456789']);
  await broker.taps('暂不分享');
  await expect(page.getByRole('heading', { name: '选择图片' })).toHaveCount(0);
});
