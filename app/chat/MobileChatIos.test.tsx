/*
 * Drives the chat screen together with the screens opened above it, while `office` stands in for
 * the server: it can force an answer, hold one back and list what was asked. The cases follow work
 * that leaves the chat and comes back to it, namely a tapped card, an edited phrase, picked houses
 * and a saved customer. They check that a failure loses no picks and that a late answer reaches
 * the right chat.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../core/http/apis';
import { get } from '../core/http/request';
import { pressBackKey } from '../core/navigation/hardwareBack';
import { goBack, push } from '../core/navigation/navigation';
import type { HouseListQuery } from '../domain/houses/houseQueries';
import { showScreen } from '../testing/showScreen';

const detail = { imUserId: 'S-U-1001', title: '陈总 找300平办公室', imAgentId: '1001' };
type Usage = { buriedpointDetailFormList: { attributeKey: string; attributeValue: string }[] };

it('opens one screen for a tap or says why not, and ignores taps on the screens above', async () => {
  const office = await showScreen('MobileChatIos', { params: { detail } });
  await screen.findByText('最好能带上平面图');

  // An empty list leaves `findCard` without an id, so it throws the text expected below instead of
  // opening a screen.
  await office.force({ path: APIS.IdTransForm, result: [] });
  await userEvent.press(screen.getByText('出租'));
  expect(await screen.findByText('没有找到该房源')).toBeOnTheScreen();

  await userEvent.press(screen.getByText('常用语'));
  const phrase = (await screen.findAllByText('方便留个电话吗？看房前我和您确认时间。')).at(-1)!;
  await userEvent.press(phrase);
  const box = await screen.findByPlaceholderText('请输入');
  await userEvent.type(box, '谢谢。');
  // Leaving with a changed text has to ask first. The phrase is saved from that dialog, not with
  // the button of the form.
  await act(async () => pressBackKey());
  await screen.findByText('是否保存本次编辑？');
  await userEvent.press(screen.getAllByText('保存').at(-1)!);
  // One match for the longer text and none for the old one show that the phrase was replaced, not
  // added a second time.
  expect(await screen.findAllByText('方便留个电话吗？看房前我和您确认时间。谢谢。')).toHaveLength(1);
  expect(screen.queryByText('方便留个电话吗？看房前我和您确认时间。')).toBeNull();
});

it('keeps houses chosen until they are sent', async () => {
  const office = await showScreen('MobileChatIos', { params: { detail } });
  await screen.findByText('最好能带上平面图');
  await act(async () => push('RoomListToImTab'));
  const marks = await screen.findAllByRole('checkbox');
  // Only those that customers can open.
  const query = (await office.lastQuery(APIS.pageQueryRoomIm)) as HouseListQuery;
  const { items } = await get(APIS.pageQueryRoomIm, query);
  // Row n of the answer belongs to checkbox n, so the same query must be asked that the list has
  // used.
  const open = marks.filter((_, row) => items[row].extranetRoomStatus === 'ENABLED');
  for (const mark of open.slice(0, 2)) await userEvent.press(mark);

  // No connection, a refusal with a message, and an answer without houses. After each the button
  // must still count 2, since `send` takes away just the houses that came back as cards.
  for (const answer of [{ http: 0 }, { status: 'E0001', message: '稍后再试' }, { result: [] }]) {
    await office.force({ path: APIS.getRoomDetailByRoomId, ...answer });
    await userEvent.press(screen.getByText('发 送(2)'));
    expect(await screen.findByText(/连接服务器失败|稍后再试|有2套房源未能发送/)).toBeOnTheScreen();
    expect(screen.getByText('发 送(2)')).toBeOnTheScreen();
  }

  await userEvent.press(screen.getByText('发 送(2)'));
  // One card was in the chat before, and the two houses sent make three.
  expect(await screen.findAllByText('出租')).toHaveLength(3);

  // Only leaving without sending counts as cancelled.
  await act(async () => push('RoomListToImTab'));
  await screen.findByText('发 送');
  await act(async () => goBack());
  const results = async () =>
    (await office.asked(APIS.insertDataBuryingDetailPoint))
      .flatMap(({ body }) => (body as Usage).buriedpointDetailFormList)
      .filter(({ attributeKey }) => attributeKey === '操作结果')
      .map(({ attributeValue }) => attributeValue);
  // Two cards give two successes. The failed tries report nothing, nor does closing the first list
  // after sending, so the one cancellation comes from the second list.
  await waitFor(async () => expect(await results()).toEqual(['成功', '成功', '取消']));
});

it('marks the chat whose contact became a customer, though another one was opened meanwhile', async () => {
  const office = await showScreen('MobileChatIos', { params: { detail } });
  await userEvent.press(await screen.findByText('转为客户'));
  await userEvent.type(await screen.findByPlaceholderText('输入客户姓名'), '陈晨曦');
  for (const [row, choice] of [
    ['公司行业', '餐饮'],
    ['意向类型', '普通租赁'],
  ]) {
    await userEvent.press(await screen.findByRole('button', { name: row }));
    await userEvent.press(await screen.findByText(choice));
  }
  const path = '/security/order/order/saveOrder';
  // The answer is held so that the customer is saved only after another chat has been opened.
  await office.force({ path, isHeld: true });
  await userEvent.press(screen.getByRole('button', { name: '保存' }));
  await userEvent.press(await screen.findByText('否,保存订单'));
  await waitFor(async () => expect(await office.asked(path)).toHaveLength(1));
  await act(async () => pressBackKey());
  await act(async () => goBack());

  await act(() => push('MobileChatIos', { detail: { ...detail, imUserId: 'S-U-1003' } }));
  await screen.findByText('铺面可以做餐饮吗？');
  await office.release();
  await screen.findByText('新建客户（陈晨曦）：添加成功');
  // The chat in front is with S-U-1003 and must still offer the conversion. The first chat, one
  // step back, must show the change.
  expect(screen.getByText('转为客户')).toBeOnTheScreen();
  await act(async () => goBack());
  expect(await screen.findByText('我的客户')).toBeOnTheScreen();
});
