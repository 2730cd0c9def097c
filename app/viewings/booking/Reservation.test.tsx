/*
 * Drives the booking screen as a broker would, against a practice office that answers the
 * requests. Each test opens the screen on top of the customer search, so that closing it can be
 * seen by the return to that screen. Messages are collected from the toast event into one shared
 * list, which is emptied before each test. Forced answers stand for refusals and lost replies, and
 * the tests then check what the form keeps, sends and announces.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { listen } from '../../core/events';
import { get } from '../../core/http/request';
import { navigationRef, push } from '../../core/navigation/navigation';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';
import type { BookingType } from './bookingTypes';

const BUSIEST = '600014';
const tap = async (name: string | RegExp) => userEvent.press(await screen.findByText(name));
const toasts: string[] = [];
listen('globalToastShow', ({ text }) => toasts.push(text));
// The listener above keeps pushing to this same array, so it is emptied in place. `void` keeps the
// hook from returning a number.
beforeEach(() => void (toasts.length = 0));

/**
 * An empty `bandLookId` starts a new viewing. The order is read first because the screen takes it
 * from its params and doesn't load it. The guide is switched off.
 */
async function open(type: BookingType, orderId: string, bandLookId = '') {
  const office = practiceOffice();
  await showScreen('SearchUser', { office });
  const orderDetail = await get('/security/order/order/getOrderDetail', { orderId });
  await act(async () =>
    push('Reservation', { title: '带看', type, orderDetail, bandLookId, guideImg: 'close' }),
  );
  return office;
}

it('shows one fault after the other and keeps the broker as the first companion', async () => {
  await open('ADD', BUSIEST);
  await tap('保存');
  expect(toasts).toEqual(['请选择带看时间']);
  // The time is still missing here, yet the map button asks for a house: it has a condition of its
  // own, apart from the order of the checks on saving.
  await userEvent.press(screen.getByLabelText('在地图上选择见面地点'));
  expect(toasts.at(-1)).toBe('请添加带看房源');
  expect(screen.getByText('林知行')).toBeOnTheScreen();
});

it('takes the houses of the confirmed tab and keeps those of the other', async () => {
  await open('ADD', BUSIEST);
  await tap('增加');
  const rows = await screen.findAllByRole('checkbox');
  await userEvent.press(rows[0]);
  await tap('确定添加(已选择1套)');

  await tap('增加');
  await tap('共享办公');
  const products = await screen.findAllByText(/可租数量/);
  await userEvent.press(products[0]);
  await userEvent.press((await screen.findAllByText('确定添加(已选择1套)')).at(-1)!);
  // One house from each tab and the broker's own chip among the companions make three.
  await waitFor(() => expect(screen.getAllByLabelText(/^移除/)).toHaveLength(3));

  // Without another house it only closes: their order would count as a change.
  const chips = () => screen.getAllByLabelText(/^移除/).map((chip) => chip.props.accessibilityLabel);
  const before = chips();
  await tap('增加');
  await userEvent.press((await screen.findAllByText('确定添加(已选择1套)'))[0]);
  await waitFor(() => expect(screen.queryByText(/^确定添加/)).toBeNull());
  expect(chips()).toEqual(before);
});

it('empties the outlet when another building is chosen', async () => {
  const office = await open('ADD', BUSIEST);
  await tap('增加');
  await tap('共享办公');
  const choose = async (row: '楼盘' | '网点', name: string) => {
    const path = {
      楼盘: '/openapi/combo/garden/queryGardensForLocalPerfect',
      网点: '/security/website/shareOffice/queryWebsiteByName',
    }[row];
    // One record carries the fields of both a building and an outlet, so the same answer serves
    // either search.
    const found = { gardenId: name, gardenName: name, websiteId: name, websiteName: name };
    await office.force({ path, result: [found] });
    await userEvent.press((await screen.findAllByRole('button', { name: row })).at(-1)!);
    await userEvent.paste(await screen.findByPlaceholderText(/^搜索/), name);
    await tap(new RegExp('^' + name));
    await waitFor(() => expect(screen.queryByPlaceholderText(/^搜索/)).toBeNull());
  };
  await choose('楼盘', '国贸');
  await choose('网点', '云谷');
  expect(screen.getByText('云谷')).toBeOnTheScreen();
  // The outlet was chosen within the first building, so it must not stay once the building is
  // another.
  await choose('楼盘', '天安');
  expect(screen.getByText('天安')).toBeOnTheScreen();
  expect(screen.queryByText('云谷')).toBeNull();
});

it('reads that a viewing is finished if only the answer was lost', async () => {
  const office = await open('FINISH', '600004', '6000041');
  await screen.findByText('保存');
  // The office completes the viewing, but the form gets no answer. The second press must then find
  // the finished viewing instead of failing because it can't be finished twice.
  await office.force({ path: '/security/order/order/completeBandLook', isLost: true });
  await tap('保存');
  await screen.findByText(/内容可能已经保存/);
  await tap('保存');
  expect(await screen.findByText('保存成功')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText('带看时间')).toBeNull());
});

it('changes a stored viewing; a refusal keeps all that was typed', async () => {
  const office = practiceOffice();
  await showScreen('SearchUser', { office });
  const { items } = await get('/security/order/order/pageBandLook', { orderId: BUSIEST });
  const { bandLookId, bandLookRoomDetailVOS } = items[0];
  const orderDetail = await get('/security/order/order/getOrderDetail', { orderId: BUSIEST });
  const path = '/security/order/order/updateBandLook';
  // Only the next request is refused. The second press of the save button below sends the same
  // form again and succeeds.
  await office.force({ path, status: 'E0001', message: '稍后再试' });
  await act(async () => push('Reservation', { title: '变更带看', type: 'EDIT', orderDetail, bandLookId }));

  await userEvent.type(await screen.findByLabelText('备注'), '带上工牌');
  await tap('保存');
  await waitFor(() => expect(toasts).toEqual(['稍后再试']));
  expect(screen.getByDisplayValue('带上工牌')).toBeOnTheScreen();

  const heard: string[] = [];
  const names = ['BandLookRefresh', 'refreshRecLook', 'reportRefreshList', 'customerDetailsRefresh'] as const;
  const stops = names.map((name) => listen(name, () => heard.push(name)));
  await tap('保存');
  await waitFor(() => expect(toasts.at(-1)).toBe('变更成功'));
  // The comparison covers the order too: each event is heard once, in the order of `names`.
  expect(heard).toEqual(names);
  stops.forEach((stop) => stop());
  // The refused request is in the list as well, so the last one is taken.
  const [request] = (await office.asked(path)).slice(-1);
  expect(request.body).toMatchObject({
    roomIds: bandLookRoomDetailVOS.map(({ roomId }) => roomId),
    remark: '带上工牌',
  });
});

it('never shows an empty form for a viewing that fails to load', async () => {
  // No viewing has this id, so the office refuses to load it. The screen then shows the reason and
  // closes itself.
  await open('FINISH', BUSIEST, 'nothing');
  await waitFor(() => expect(toasts).toEqual(['带看不存在或已取消']));
  expect(screen.queryByText('保存')).toBeNull();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SearchUser'));
});
