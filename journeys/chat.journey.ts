import { expect } from '@playwright/test';

import { test } from './broker';
import { framesPass } from './fingers';

test('a broker answers somebody who writes, with a phrase, houses and a favourite', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  const { title } = await broker.practice('act', { what: 'writeInChat', text: '想看看后海的房子' });
  await expect(page.getByRole('tab', { name: /消息/ })).toContainText('9');
  await broker.taps('消息');
  await broker.sees('聊天(9)');
  await broker.taps(title);

  await broker.taps('好的，我整理几套合适的房源发给您。');
  await broker.taps('发送');
  const marks = page.getByRole('checkbox').locator('visible=true');
  await broker.taps('更多房源');
  await marks.first().waitFor();
  // Only those that customers can open.
  const { path, query } = await broker.lastAsked('/pageQueryRoom');
  const { items }: { items: { extranetRoomStatus: string }[] } = await broker.asks(path, { ...query });
  const open = items.flatMap(({ extranetRoomStatus }, row) => (extranetRoomStatus === 'ENABLED' ? row : []));
  for (const row of open.slice(0, 3)) await marks.nth(row).click();
  await broker.taps('发 送(3)');
  await broker.taps('我的收藏');
  await broker.taps('共享办公');
  await broker.sees(/剩余数量/);
  await marks.first().click();
  await broker.taps('发送(1)');

  const card = (kind: string) => page.getByRole('button', { name: new RegExp(`月 ?${kind}$`) });
  await expect(card('出租')).toHaveCount(3);
  await card('共享办公').click();
  await broker.sees('咨询房源');
  await broker.goesBack();
  await card('出租').first().click();
  await broker.sees('联系房源');
  await broker.goesBack();
  await broker.goesBack();
  await broker.sees('聊天(8)');
});

test('whoever chats with a broker becomes his customer, under the name that he gives him', async ({
  broker,
  page,
}) => {
  await broker.practice('answers', { path: '/security/im/userBindIM', isHeld: true });
  await broker.signsIn();
  await broker.taps('消息');
  await broker.sees(/^聊天/);
  // His chats are still to come.
  await expect(page.getByText('暂无聊天')).toHaveCount(0);
  await broker.practice('release');
  await broker.taps('陈总 找300平办公室');
  await page.getByRole('button', { name: '聊天设置' }).first().click();
  await broker.taps('备注');
  await page.getByPlaceholder('请输入', { exact: true }).fill('陈晨曦');
  await broker.taps('保存');
  await broker.goesBack();
  await expect(page.getByRole('heading', { name: '陈晨曦' })).toBeVisible();

  const becomesCustomer = async (answer: string) => {
    await broker.taps('转为客户');
    await page.getByPlaceholder('输入客户姓名').fill('陈晨曦');
    await page.getByRole('button', { name: '公司行业', exact: true }).click();
    await broker.taps('餐饮');
    await page.getByRole('button', { name: '意向类型', exact: true }).click();
    await broker.taps('普通租赁');
    await broker.taps('保存');
    await broker.taps(answer);
  };
  // Gives the customer to a colleague, so that he isn't the broker's own.
  await becomesCustomer('是,自动分配');
  await broker.sees('跟进中');
  await broker.goesBack();
  await broker.taps('陈晨曦');
  await becomesCustomer('否,保存订单');
  await broker.sees('我的客户');

  await page.reload();
  await broker.taps('消息');
  await broker.taps('陈晨曦');
  await broker.taps('我的客户');
  await expect(page.getByPlaceholder('输入客户姓名')).toHaveValue('陈晨曦');
  await broker.goesBack();
  await broker.goesBack();
  await broker.taps('客户');
  await broker.sees('陈晨曦');
});

test('messages count as read once the broker sees them, and do not scroll while he reads older ones', async ({
  broker,
  page,
}) => {
  const writes = (text: string, imUserId = 'S-U-1001') =>
    broker.practice('act', { what: 'writeInChat', imUserId, text });
  await broker.signsIn();
  for (let count = 1; count <= 12; count++) await writes(`第${count}套还在吗？`);
  await broker.taps('消息');
  await broker.taps('陈总 找300平办公室');
  const waiting = (count: number) =>
    page.getByText(String(count), { exact: true }).locator('visible=true').last();
  await expect(waiting(6)).toBeVisible();

  const opening = page.getByText('您好，科技园那套还在吗？');
  // The chat opens at its end. Only from there can he scroll up.
  await expect(page.getByText('第12套还在吗？').last()).toBeInViewport();
  await opening.scrollIntoViewIfNeeded();
  // He needs a moment for the next tap, and the browser one to report the scrolling.
  await page.waitForTimeout(200);
  await framesPass(page, 2);
  await broker.opens('MobileChatIos', { detail: { imUserId: 'S-U-1003', title: '周先生 商铺' } });
  await broker.sees('周先生 商铺');
  await writes('今天能看吗？');
  await expect(waiting(7)).toBeVisible();

  await broker.goesBack();
  await expect(waiting(6)).toBeVisible();
  await expect(opening).toBeInViewport();
  await broker.taps('有新消息');
  await expect(page.getByText('今天能看吗？').last()).toBeInViewport();
});

test.describe('with a mouse at hand', () => {
  test.use({ hasTouch: false });

  test('Enter sends a message, but not a word that is still being composed', async ({ broker, page }) => {
    const { keyboard } = page;
    await broker.signsIn();
    await broker.taps('消息');
    await broker.taps('陈总 找300平办公室');
    const box = page.getByPlaceholder('请输入消息');
    await expect(box).toBeFocused();
    await keyboard.type('您好');
    await broker.taps('发送');
    await expect(box).toBeFocused();

    const compose = await page.context().newCDPSession(page);
    await compose.send('Input.imeSetComposition', { text: 'fang', selectionStart: 4, selectionEnd: 4 });
    const isTaken = await box.evaluate(
      (element) =>
        !element.dispatchEvent(
          new KeyboardEvent('keydown', { key: 'Enter', isComposing: true, bubbles: true, cancelable: true }),
        ),
    );
    expect(isTaken).toBe(false);
    await compose.send('Input.insertText', { text: '房子' });
    await keyboard.press('Shift+Enter');
    await keyboard.type('300');
    await keyboard.press('Enter');
    await expect(box).toHaveValue('');
    await expect(page.getByText('房子\n300').last()).toBeVisible();

    await broker.taps('好的，我整理几套合适的房源发给您。');
    await keyboard.type('稍等');
    await keyboard.press('Enter');
    await broker.sees('好的，我整理几套合适的房源发给您。稍等');
    await expect(box).toHaveValue('');

    // What he has begun is there when he comes back, and isn't sent by the key that opens the conversation.
    await keyboard.type('10点');
    await broker.goesBack();
    // Within 0.4 s of the first time the app would take it for a double tap.
    await page.waitForTimeout(400);
    await page.getByRole('button', { name: /陈总 找300平办公室/ }).focus();
    await keyboard.down('Enter');
    await expect(box).toBeFocused();
    await keyboard.down('Enter');
    await keyboard.up('Enter');
    await keyboard.type('见');
    await expect(box).toHaveValue('10点见');
  });
});
