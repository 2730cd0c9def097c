import { expect, type Page } from '@playwright/test';

import { type Broker, test } from './broker';

const shown = (page: Page, name: string) =>
  page.getByLabel(name, { exact: true }).locator('visible=true').last();

/** Fills in all that a new office needs, up to its contacts. */
async function entersOffice(broker: Broker, page: Page) {
  const picks = async (row: string, option: string, from: 'page' | 'sheet' = 'page') => {
    await shown(page, row).click();
    await (from === 'sheet' ? broker.chooses(option) : broker.taps(option));
    await expect(shown(page, row)).toContainText(option);
  };
  await picks('产权类型', '个人产权', 'sheet');
  await broker.taps('下一步');
  await shown(page, '楼盘').click();
  await page.getByPlaceholder('搜索楼盘名称').fill('栖云');
  await broker.taps('栖云科创大厦(科技园)');
  await picks('楼栋', 'A座');
  await shown(page, '楼层').click();
  await shown(page, '6层').click();
  await shown(page, '房号').fill('699');
  await shown(page, '建筑面积').fill('150');
  await expect(shown(page, '容纳工位最低')).toHaveValue('13');
  // The form scrolls to the row that it complains about.
  await shown(page, '租赁备案').scrollIntoViewIfNeeded();
  await expect(shown(page, '装修')).not.toBeInViewport({ ratio: 1 });
  await broker.taps('下一步');
  await expect(shown(page, '装修')).toBeInViewport({ ratio: 1 });
  await picks('装修', '精装修', 'sheet');
  await broker.taps('下一步');
  await shown(page, '单价').fill('100');
  await expect(shown(page, '总价')).toHaveValue('15000');
  await picks('选择付押方式', '押二');
  await picks('选择付租方式', '付一');
  await shown(page, '物业费').fill('18');
  await broker.taps('下一步');
  await broker.taps('+添加联系人');
  await shown(page, '姓名').fill('林先生');
  // A number as it is copied from an address book.
  await shown(page, '电话').fill('+86 139 1234 5678');
  await picks('关系', '产权人', 'sheet');
  await broker.taps('保存');
  await broker.sees('主要联系人');
  await broker.sees('号码：13912345678');
}

/** Offices to let. */
const count = async (broker: Broker) => {
  const offices = { leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING', 'roomStatusEnums[0]': 'RENT' };
  return (await broker.asks('/security/room/room/pageRoom', offices)).recordCount as number;
};

test('a new office is interrupted, goes on, and is saved once', async ({ broker, page }) => {
  await broker.signsIn();
  const before = await count(broker);
  await broker.taps('房源');
  await broker.sees(`共${before}条数据`);
  await page.getByRole('button', { name: '拓房', exact: true }).click();
  await entersOffice(broker, page);

  // As if the phone had shut down.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('13912345678'));
  await page.reload();
  await broker.taps('房源');
  await page.getByRole('button', { name: '拓房', exact: true }).click();
  await broker.sees('上次有未保存的房源（栖云科创大厦-A座-6层-699），是否继续填写？');
  await broker.taps('确定');
  await broker.sees('个人产权');
  await broker.taps('下一步');
  await expect(shown(page, '房号')).toHaveValue('699');
  await broker.taps('下一步');
  await broker.taps('下一步');
  await broker.sees('姓名：林先生');

  await page.getByRole('button', { name: '提交' }).dblclick();
  await broker.sees('[写字楼-出租]栖云科创大厦 A座');
  // Lists show their number of houses only after this message is gone.
  await expect(page.getByText('拓房提交成功!')).toBeHidden();
  await broker.goesBack();
  expect(await count(broker)).toBe(before + 1);
  await broker.taps('24小时新上');
  await broker.sees('150平米');
});

test('a house that the office stores late is seen in its list, and the next one begins empty', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  await broker.taps('房源');
  await broker.taps('24小时新上');
  await page.getByRole('button', { name: '拓房', exact: true }).click();
  await entersOffice(broker, page);
  await broker.practice('answers', { path: '/security/room/room/saveRoom', isHeld: true });
  await page.getByRole('button', { name: '提交' }).click();
  await broker.taps('不再等待');
  await broker.sees('仍在提交，有结果会告诉您');
  await broker.goesBack();

  await broker.practice('release');
  await broker.sees('150平米');
  await page.getByRole('button', { name: '拓房', exact: true }).click();
  await expect(shown(page, '产权类型')).not.toContainText('个人产权');
});

test('a house that is corrected while it is being saved is changed', async ({ broker, page }) => {
  await broker.signsIn();
  await broker.taps('房源');
  await page.getByRole('button', { name: '拓房', exact: true }).click();
  await entersOffice(broker, page);
  await broker.practice('answers', { path: '/security/room/room/saveRoom', isHeld: true });
  await page.getByRole('button', { name: '提交' }).click();
  await broker.taps('不再等待');
  await broker.taps('上一步');
  await broker.taps('上一步');
  // The office tells floors, seats and contacts in words of its own. Nobody else has changed them.
  await shown(page, '房号').fill('698');
  await shown(page, '建筑面积').fill('160');
  await broker.taps('下一步');
  await shown(page, '物业费').fill('20');
  await broker.taps('下一步');
  await broker.practice('release');
  await broker.sees('刚才的内容已经保存，之后的修改尚未保存，请再次提交');
  await page.getByRole('button', { name: '提交' }).click();
  await broker.sees('[写字楼-出租]栖云科创大厦 A座');
  expect((await broker.lastAsked('/editRoomForExpand')).body).toMatchObject({
    roomNumber: '698',
    coveredArea: '160',
    propertyFee: '20',
  });
});

test('a house that was stored without an answer counts as saved when its broker sends it again', async ({
  broker,
  page,
}) => {
  await broker.signsIn();
  const before = await count(broker);
  await broker.taps('房源');
  await page.getByRole('button', { name: '拓房', exact: true }).click();
  await entersOffice(broker, page);
  await broker.practice('answers', { path: '/security/room/room/saveRoom', isLost: true });
  await page.getByRole('button', { name: '提交' }).click();
  await broker.sees(/内容可能已经保存/);
  await expect.poll(() => count(broker)).toBe(before + 1);

  await page.getByRole('button', { name: '提交' }).click();
  await broker.sees('[写字楼-出租]栖云科创大厦 A座');
  expect(await count(broker)).toBe(before + 1);
});
