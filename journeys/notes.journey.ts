/*
 * Plays the life of a house note from draft to deletion, and then a correction made while a save
 * is still unanswered. Both journeys reach the notes of the same house through `opensNotes` and
 * fill in sections from `written` through `writes`. In the first, a reload cuts the writing in
 * two, and a colleague and a leader later meet the saved note in sessions of their own. The second
 * holds back an answer so that the text changes between request and reply.
 */
import { expect } from '@playwright/test';

import { type Broker, test } from './broker';
import { strokes } from './fingers';

/**
 * The keys are the exact names of the section buttons. Their order matters, because the first
 * journey cuts the entries by position: four before the reload, five after it.
 */
const written = {
  笔记标题: '电梯口第一间，两面采光',
  户型装修: '大开间加两个办公室，地毯去年新换',
  行业用途: '适合科技和贸易公司，可以备案注册',
  更多优势: '园区有补贴，免租期可以谈到一个月',
  大厦亮点: '大堂挑高，步行三分钟就到地铁口',
  特价活动: '月底前签约送半个月',
  可谈价格: '诚意客户可以再谈',
  佣金说明: '一个月租金',
  业主情况: '人在外地，需要提前约',
};

/** A house without notes. */
async function opensNotes(broker: Broker) {
  await broker.opens('HouseDetails', { roomId: '100004' });
  // The wheel turns wherever the mouse is, so the mouse must first be over the visible screen.
  await broker.page.getByText('基础信息').locator('visible=true').last().hover();
  await broker.page.mouse.wheel(0, 600);
  await broker.page.getByRole('tab', { name: '笔记' }).click();
  // The page is scrolling to the notes, and a tap now would stop it on the way.
  const title = broker.page.getByRole('heading', { name: '看房笔记' });
  await expect.poll(async () => (await title.boundingBox())?.y).toBeLessThan(120);
}

async function writes(broker: Broker, sections: [string, string][]) {
  for (const [section, text] of sections) {
    await broker.page.getByRole('button', { name: section, exact: true }).click();
    await broker.page.locator('textarea').locator('visible=true').last().fill(text);
    await broker.taps('确定');
    // The button is still found by its section name once it shows the text, so the same locator
    // serves before and after.
    await expect(broker.page.getByRole('button', { name: section, exact: true })).toContainText(text);
  }
}

test('a note about a house: begun, interrupted, saved, praised by a colleague and deleted by a leader', async ({
  broker,
  joins,
  page,
}) => {
  // Three brokers sign in, each on his own phone.
  test.slow();
  const sections = Object.entries(written);
  await broker.signsIn('13800000004');
  await opensNotes(broker);
  await broker.taps('+添加笔记');
  await writes(broker, sections.slice(0, 4));

  // As if the phone had closed the app.
  await page.reload();
  await opensNotes(broker);
  await broker.taps('+添加笔记');
  await broker.sees('上次有未保存的笔记，是否加载笔记内容？');
  await broker.taps('确定');
  // Only the other five sections are written here. The title, which is checked after saving,
  // belongs to the first four and so has to come from the loaded draft.
  await writes(broker, sections.slice(4));
  await broker.taps('保存');
  await broker.sees('笔记提交成功!');
  await broker.sees('我的');
  await broker.sees(written.笔记标题);
  await broker.goesBack();
  await broker.taps('房源');
  await broker.taps('我的笔记');
  await expect(broker.houses.filter({ hasText: '1645平米' })).toBeVisible();

  const others = async (phone: string) => {
    const other = await joins(phone);
    await opensNotes(other);
    await other.sees(written.笔记标题);
    return other;
  };
  const colleague = await others('13800000005');
  await colleague.page.getByRole('button', { name: '点赞' }).click();
  await colleague.sees('(1)');

  const leader = await others('13800000001');
  await strokes(leader.page, { x: 330, y: 400 }, { x: 60, y: 400 });
  await leader.sees('所有看房笔记');
  // The colleague's praise was given in another session, so the leader can see it only if it was
  // stored.
  await leader.sees('(1)');
  await leader.page.getByRole('button', { name: '删除笔记' }).click();
  await leader.page.getByPlaceholder('请输入原因').fill('内容与房源不符');
  await leader.taps('确定');
  await leader.sees('暂无结果');
  await leader.goesBack();
  await leader.sees('暂无任何笔记');
});

test('a note that is corrected while it is being saved is changed', async ({ broker, page }) => {
  test.slow();
  await broker.signsIn('13800000004');
  await opensNotes(broker);
  await broker.taps('+添加笔记');
  await writes(broker, Object.entries(written));
  // A busy phone draws a little later what has changed.
  await page.evaluate(() => {
    const { postMessage } = MessagePort.prototype;
    // This has to be a `function` and not an arrow, since `this` is the port on which the kept
    // original is called 20 ms later.
    MessagePort.prototype.postMessage = function (message: unknown) {
      setTimeout(() => postMessage.call(this, message), 20);
    };
  });
  // The hold must be in place before the tap on save, or the answer could arrive before the title
  // is corrected.
  await broker.practice('answers', { path: '/security/room/roomNote/saveRoomNote', isHeld: true });
  await broker.taps('保存');
  await broker.taps('不再等待');
  await writes(broker, [['笔记标题', '电梯口第二间，两面采光']]);
  await broker.practice('release');
  await broker.sees('刚才的内容已经保存，之后的修改尚未保存，请再次提交');
  await broker.taps('保存');
  // The first save did go through, so the second one must report a change and not another
  // submission.
  await broker.sees('笔记修改成功!');
  await broker.sees('电梯口第二间，两面采光');
  await expect(page.getByText('电梯口第一间，两面采光')).toHaveCount(0);
});
