/*
 * Checks what reaches a broker without his looking for it: tasks on the first page, notifications,
 * pushes and the way to a colleague. Numbers on the screen are compared with lists that the office
 * gives out, so the practice data may change without breaking them. Pushes and events from the
 * phone are sent through window.practicePhone, as no real phone takes part.
 */
import { expect } from '@playwright/test';

import type { NotifyRecord } from '../app/domain/workbench/notifications';
import { test } from './broker';

test('a broker does what waits for him on the first page, and it is gone', async ({ broker, page }) => {
  // Practice customers see no houses at night.
  await broker.practice('act', { what: 'bookViewing', orderId: '600001', hours: 1 });
  await broker.signsIn();
  await broker.sees('带看待完成');
  await broker.looks();
  await page.getByText('接受').first().click();
  await broker.sees('接受成功');
  // Only one request to cooperate may be left, so the accepted card has gone without a reload.
  await expect(page.getByText('合作确认')).toHaveCount(1);
  await broker.looks();

  // The first viewing begins too soon to be changed.
  await page.getByText('变更', { exact: true }).first().click();
  await broker.sees('当前时间过短，请勿变更');
  const todos: { todoTypeEnum: string }[] = await broker.asks(
    '/security/order/order/pageTodoForAppBandLook',
    {},
  );
  // Counted by the office and not on the page, so that cards which are not drawn yet are noticed.
  const before = todos.filter(({ todoTypeEnum }) => todoTypeEnum === 'APPOINT_BAND_LOOK').length;
  const viewings = page.getByText('带看待完成');
  // The lower cards are drawn a little later.
  await expect(viewings).toHaveCount(before);
  await broker.looks();
  await page.getByText('取消', { exact: true }).first().click();
  await broker.taps('是');
  await broker.sees('操作成功');
  // Exactly one card goes: with 3 viewings before, 2 must be left.
  await expect(viewings).toHaveCount(before - 1);
  await broker.looks();

  // The last one is tomorrow at the earliest.
  await page.getByText('变更', { exact: true }).last().click();
  await broker.sees('变更带看');
});

test('the first page stays where he reads while answers come, until he asks for it', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  const top = page.getByText(/^24小时新上租/);
  // evaluate hands over a single argument, so the name and the payload travel as a pair.
  const send = (event: string, payload: object) =>
    page.evaluate(([name, sent]) => window.practicePhone.send(name, sent), [event, payload] as const);
  async function scrollsDown() {
    await page.getByText('带看待完成').last().scrollIntoViewIfNeeded();
    // Makes sure that the top is really out of sight. On a high window the checks after it would
    // otherwise prove nothing.
    await expect(top).not.toBeInViewport();
  }
  await scrollsDown();
  // As after a change that has taken long.
  await send('goToRNPage', { target: 'refreshHome' });
  // The answers must have come before the next check, or it would pass simply because nothing has
  // been redrawn yet.
  await broker.isAnswered();
  await expect(top).not.toBeInViewport();
  await page.getByRole('tab', { name: '首页' }).click();
  await expect(top).toBeInViewport();

  await scrollsDown();
  await page.getByRole('tab', { name: '客户' }).click();
  await expect(top).toBeHidden();
  // The details are JSON text inside the payload and not an object, so they are turned into a
  // string first.
  const relateInfoDetail = JSON.stringify({ pageType: 'ORDER_HOME' });
  await send('pushNotificationTaped', { extras: { relateInfoDetail } });
  // Two things have to happen here: the tab changes from 客户 back to the first page, and that page
  // goes to its top.
  await expect(top).toBeInViewport();
});

test('a notification leads to its house, and is read everywhere', async ({ broker, page }) => {
  await broker.signsIn();
  const { items }: { items: NotifyRecord[] } = await broker.asks('/security/notify/notify/pageNotify', {
    notifyPageTypeEnum: 'ROOM',
    pageSize: '100',
  });
  const unread = items.filter(({ notifyReadStatusEnum }) => notifyReadStatusEnum === 'NONE');
  // Its text is used to find it in the list, so the data must hold an unread notification of this
  // type.
  const { content } = unread.find(({ notifyTypeEnum }) => notifyTypeEnum === 'ROOM_AUDIT_PASS')!;
  await broker.opensNotifications();
  const category = page.getByRole('button', { name: /房源动态/ });
  await expect(category).toContainText(String(unread.length));

  await category.click();
  await page.getByText(content).click();
  await broker.sees('基础信息');
  await broker.goesBack();
  await broker.sees(content);
  await broker.goesBack();
  // Opening one notification lowers the number by one, and the category shows it after going back
  // without being loaded anew by hand.
  await expect(category).toContainText(String(unread.length - 1));

  await broker.taps('全部已读');
  await expect(page.getByLabel('有未读消息')).toHaveCount(0);
});

test('a tapped push opens what it is about', async ({ broker, page }) => {
  await broker.signsIn();
  const push = (about: object) =>
    page.evaluate(
      (relateInfoDetail) =>
        window.practicePhone.send('pushNotificationTaped', { extras: { relateInfoDetail } }),
      JSON.stringify(about),
    );
  await push({ pageType: 'ORDER_DETAIL', orderId: '600014' });
  await broker.sees('客户详情');
  // Without a pageType the push counts as a chat message and leads to the conversations.
  await push({ msg: '在吗' });
  await broker.sees('陈总 找300平办公室');
  await expect(page.getByText('聊天(8)')).toBeVisible();
});

test('a broker finds a colleague and calls him', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('通讯录');
  await broker.taps('Velmora深圳公司');
  // The groups stay hidden until their region is opened, so the list below comes from that tap.
  await expect(page.getByText(/^第.*组$/)).toHaveCount(0);
  await broker.taps('北区战区');
  // Given an array, the check covers number and order as well as the texts.
  await expect(page.getByText(/^第.*组$/)).toHaveText(['第一组', '第二组', '第十二组']);

  await page.getByText(/^搜索：/).click();
  await page.getByPlaceholder('工号/姓名/手机号/部门/岗位').fill('苏明澈');
  await page.getByRole('button', { name: '拨打苏明澈的电话' }).click();
  // The call is recorded some time after the click, so it is asked for until it is there.
  await expect
    .poll(() => broker.lastCall())
    .toMatchObject({ method: 'openDialler', param: { address: 'tel:13800000002' } });
});
