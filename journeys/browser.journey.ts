/*
 * Journeys about what a browser does differently from a phone: scroll bars, the back button, time
 * zones, the caret in a field and files dropped on the page.
 */
import { expect } from '@playwright/test';

import { test } from './broker';

test("a browser's bars take no room from the app, and its back button closes a screen", async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.opens('HouseDetails', { roomId: '100002' });
  await broker.sees('基础信息');
  const barWidths = await page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('#root *')]
      .filter((element) => getComputedStyle(element).overflowY === 'auto')
      .map((element) => element.offsetWidth - element.clientWidth),
  );
  // A bar that takes 15 pixels would give 15 here. If nothing scrolled, the maximum would be
  // -Infinity, so an empty list fails as well.
  expect(Math.max(...barWidths)).toBe(0);

  await page.goBack();
  await broker.sees('房源管理');
  await expect(page.getByText('基础信息')).toHaveCount(0);
});

test.describe('in a time zone that no server has', () => {
  test.use({ timezoneId: 'Asia/Kathmandu' });

  test("a to-do and its house tell the same time, by the broker's clock", async ({ broker, page }) => {
    await broker.signsIn();
    await broker.sees('租房源转无效待确认');
    // Takes the line below the to-do's title, as `.` stops at the line's end.
    const [, time] = /转无效待确认\n(.+)/.exec(await page.locator('body').innerText())!;
    await broker.looks();
    await page.getByText('去处理', { exact: true }).first().click();
    // The house adds the year: a to-do that says "03-04 10:20" needs four digits, a dash and the
    // same text there.
    await broker.sees(new RegExp(`^发起人：.+ \\d{4}-${time}$`));
  });
});

test('a full number is corrected in its middle', async ({ broker, page }) => {
  await broker.opensTheApp();
  await broker.taps('同意');
  const phone = page.getByPlaceholder('请输入手机号');
  await phone.pressSequentially('13800009001');
  // Three steps back, the caret stands at 13800009|001. The 5 is refused, Backspace takes the 9,
  // and 0 makes 13800000001. Had the caret jumped to the end, the result would be 13800009000.
  for (let step = 0; step < 3; step++) await phone.press('ArrowLeft');
  // The 5 is one digit too many. The next key goes on at the same place.
  for (const key of ['5', 'Backspace', '0']) await phone.press(key);
  await expect(phone).toHaveValue('13800000001');
});

test('a photo that is dropped beside a form does not take the place of the app, and a text may be dropped', async ({
  broker,
  page,
}) => {
  await broker.opensTheApp();
  await broker.sees('隐私提示');
  const isRefused = await page.evaluate(() => {
    const photo = new DataTransfer();
    photo.items.add(new File([''], 'photo.png'));
    const words = new DataTransfer();
    words.setData('text/plain', '客户');
    // `dispatchEvent` returns false once a listener has prevented the default, so true means that
    // the app refused the drop. This needs `cancelable`.
    const drop = (dataTransfer: DataTransfer) =>
      !document.body.dispatchEvent(new DragEvent('drop', { dataTransfer, bubbles: true, cancelable: true }));
    return { photo: drop(photo), words: drop(words) };
  });
  expect(isRefused).toEqual({ photo: true, words: false });
});
