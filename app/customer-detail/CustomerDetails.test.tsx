/*
 * Plays through the customer page, from the broker's taps to the requests that the practice office
 * receives. The tests open the screen, press texts and then look at toasts, the current route or
 * the bodies sent. `office.force` sets the answer to a path beforehand: a refusal, a changed
 * record, or one that is held back so that something can happen while it loads. `orderIndex` in
 * the params picks the first tab, 1 for viewings and 2 for reports.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { emit, listen } from '../core/events';
import { get, post } from '../core/http/request';
import { navigationRef } from '../core/navigation/navigation';
import { practiceOffice } from '../testing/practiceOffice';
import { showScreen } from '../testing/showScreen';

const DETAIL = '/security/order/order/getOrderDetail';
const CHANGE = '/security/order/order/changeOrderFollowType';
const FOLLOW = '/security/followinfo/followinfo/saveOrderFollowInfo';

/**
 * Waits for the text and presses its last match, since a form or question on top tends to come
 * later in the tree than the page.
 */
const tap = async (text: string) => userEvent.press((await screen.findAllByText(text)).at(-1)!);
const toasts: string[] = [];
listen('globalToastShow', ({ text }) => toasts.push(text));
// Empties the array in place, because the listener above keeps pushing to this one. Several tests
// compare the whole list.
beforeEach(() => void (toasts.length = 0));

/** The customer with the most records. */
const BUSIEST = { orderId: '600014' };

it('follows a customer up, and shows at once what has changed', async () => {
  const office = await showScreen('CustomerDetails', { params: BUSIEST });
  // Gives him a status and a put-off reason without using the form. The form must then ask for the
  // status anew, and the body at the end has `null` in place of the old reason.
  await post(FOLLOW, {
    ...BUSIEST,
    appFollowInfo: '',
    orderFollowStatusEnum: 'RECOMMENDED',
    orderPutOffReasonEnum: 'OTHER',
    orderRequirementTypeEnum: 'NORMAL',
  });
  await tap('跟进');
  await tap('保存');
  await waitFor(() => expect(toasts).toEqual(['请重新点选跟进状态']));
  await tap('已带看');
  expect(toasts.at(-1)).toBe('完成带看后系统将自动变为该状态!');
  await tap('谈单');
  await userEvent.type(screen.getByPlaceholderText('请输入跟进信息'), '下周签约');
  // Refuses one save. What he typed must survive it, so that the second tap on 保存 can send it.
  await office.force({ path: FOLLOW, status: 'E0001', message: '请稍后再试' });
  await tap('保存');
  await waitFor(() => expect(toasts).toContain('请稍后再试'));
  expect(screen.getByDisplayValue('下周签约')).toBeOnTheScreen();

  await tap('保存');
  expect(await screen.findByText('谈单')).toBeOnTheScreen();
  expect(await screen.findByText('下周签约')).toBeOnTheScreen();
  // The last body counts, as the refused save went to the same path.
  expect((await office.asked(FOLLOW)).at(-1)?.body).toEqual({
    ...BUSIEST,
    appFollowInfo: '下周签约',
    orderFollowStatusEnum: 'TALKING',
    orderPutOffReasonEnum: null,
    orderRequirementTypeEnum: expect.any(String),
  });
});

it('moves a customer to another class, whose list then opens', async () => {
  const office = await showScreen('CustomerDetails', { params: BUSIEST });
  await tap('转分类');
  await tap('暂缓跟进');
  await tap('保存');
  await waitFor(() => expect(toasts).toEqual(['请输入转暂缓跟进原因']));
  await userEvent.type(screen.getByPlaceholderText('请输入转暂缓跟进原因'), '出差');
  await tap('保存');
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'CustomerList',
      params: { orderFollowTypeEnum: 'PUT_OFF' },
    }),
  );
  // One request in all: the attempt without a reason stopped at the toast.
  expect((await office.asked(CHANGE)).map(({ body }) => body)).toEqual([
    { ...BUSIEST, orderFollowTypeEnum: 'PUT_OFF', followInfo: '出差', accessoryList: [] },
  ]);
  // The form has closed: going back leads to the customer.
  await act(() => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('CustomerDetails');
});

it('says why there is no customer, and keeps one that was there', async () => {
  const office = practiceOffice();
  // Has to be set before the screen opens, since the first request for the record is the one to be
  // refused. Hence the office is made here and handed over.
  await office.force({ path: DETAIL, status: 'E0007', message: '权限不足' });
  await showScreen('CustomerDetails', { office, params: BUSIEST });
  // Pressing the message asks again, and by then the refusal is used up.
  await userEvent.press(await screen.findByText('权限不足'));
  expect(await screen.findByText('客户意向:')).toBeOnTheScreen();

  await office.force({ path: DETAIL, status: 'E0001', message: '客户正在分配' });
  // With a record on the page, a refusal becomes a toast and leaves the old facts in place.
  await act(() => emit('customerDetailsRefresh'));
  await waitFor(() => expect(toasts).toContain('客户正在分配'));
  expect(screen.getByText('客户意向:')).toBeOnTheScreen();
});

it('cancels a booked viewing after a question, and can book the next one at once', async () => {
  const office = await showScreen('CustomerDetails', { params: { ...BUSIEST, orderIndex: 1 } });
  await tap('取消');
  expect(await screen.findByText(/^确定取消客户.+的带看预约？$/)).toBeOnTheScreen();
  // With this answer held, the page can't learn from a new record that the viewing is gone. It
  // must vanish all the same, and booking the next one may not wait.
  await office.force({ path: DETAIL, isHeld: true });
  await tap('是');
  await waitFor(() => expect(toasts).toContain('取消成功'));
  await waitFor(() => expect(screen.queryByText('预约时间')).toBeNull());
  expect(await office.asked('/security/order/order/cancelBandLook')).toHaveLength(1);

  await tap('约带看');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Reservation'));
  expect(toasts).toEqual(['取消成功']);
});

it('records a viewing with the name that he has just corrected, or else with the one that he sees', async () => {
  const office = await showScreen('CustomerDetails', { params: BUSIEST });
  await screen.findByText('补录带看');
  const order = await get(DETAIL, BUSIEST);
  // Starts a refresh whose answer is held, then sets `answer` for the next request, which the tap
  // causes. The form has to open without waiting for the held one.
  async function recordsWhileLoading(answer: object) {
    await office.force({ path: DETAIL, isHeld: true });
    await act(() => emit('customerDetailsRefresh'));
    await office.force({ path: DETAIL, ...answer });
    await tap('补录带看');
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Reservation'));
  }
  await recordsWhileLoading({ result: { ...order, customerName: '顾清和' } });
  expect(await screen.findByText('顾清和')).toBeOnTheScreen();
  await act(() => navigationRef.goBack());
  // Lets the held refresh finish before the second round holds another.
  await office.release();

  // If the request fails, the form gets the record that the page already has.
  await recordsWhileLoading({ http: 500 });
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ orderDetail: order });
});

// These are the texts of the buttons. Inside the test, the parameter `act` hides the imported
// function.
it.each(['变更', '完成', '取消'])(
  'sees that a colleague has finished the viewing when he taps “%s”',
  async (act) => {
    const office = await showScreen('CustomerDetails', { params: { ...BUSIEST, orderIndex: 1 } });
    await screen.findByText('预约时间');
    // This happens in the office alone, so the page still offers the buttons of an open viewing.
    // The tap has to find out, remove the viewing and stay on this screen.
    await office.act('finishViewing', BUSIEST);
    await tap(act);
    if (act === '取消') await tap('是');
    await waitFor(() => expect(toasts).toEqual(['该带看已完成或已取消']));
    await waitFor(() => expect(screen.queryByText('预约时间')).toBeNull());
    expect(navigationRef.getCurrentRoute()?.name).toBe('CustomerDetails');
  },
);

it('takes back one report; a refusal leaves it open', async () => {
  const office = await showScreen('CustomerDetails', { params: { ...BUSIEST, orderIndex: 2 } });
  await waitFor(() => expect(screen.getAllByRole('button', { name: '取消报备' })).toHaveLength(2));
  const cancelFirst = async () => {
    // `tap` would press the last match, but the first report is meant.
    await userEvent.press(screen.getAllByRole('button', { name: '取消报备' })[0]);
    await tap('确定');
  };
  const path = '/security/order/order/cancelBandReport';
  await office.force({ path, status: 'E0001', message: '招商人员正在确认' });
  await cancelFirst();
  await waitFor(() => expect(toasts).toEqual(['招商人员正在确认']));
  expect(screen.getAllByRole('button', { name: '取消报备' })).toHaveLength(2);

  await cancelFirst();
  await waitFor(() => expect(screen.getAllByRole('button', { name: '取消报备' })).toHaveLength(1));
  expect(toasts.at(-1)).toBe('取消成功');
});

it('changes a report and the plan, neither of which names its customer', async () => {
  await showScreen('CustomerDetails', { params: { ...BUSIEST, orderIndex: 2 } });
  await screen.findAllByText('取消报备');
  await userEvent.press(screen.getAllByText('编辑')[0]);
  expect(await screen.findByRole('button', { name: '招商人员' })).toBeOnTheScreen();
  await act(() => navigationRef.goBack());
  await tap('更新方案');
  expect(await screen.findByLabelText('已选12套')).toBeOnTheScreen();
});

it('lets nobody but the owner call a shared customer whose deal is done', async () => {
  // From the to-do of a viewing to which he comes along.
  const office = await showScreen('CustomerDetails', { params: { ...BUSIEST, showPhoneType: false } });
  const canCall = (numbers: number) =>
    waitFor(() => expect(screen.queryAllByRole('button', { name: /号码：/ })).toHaveLength(numbers));
  // He can call although `showPhoneType` is false, because the page lets `myEnabledOrder` count as
  // well.
  await canCall(2);

  const order = await get(DETAIL, BUSIEST);
  // The order matters. Two numbers are on the page beforehand, so with '1001' first the check
  // would pass before the refresh had arrived. Going to 0 and back to 2 shows that both records
  // did.
  for (const [orderPersonId, numbers] of [['1002', 0] as const, ['1001', 2] as const]) {
    const closed = { ...order, cooperation: true, orderFollowTypeEnum: 'DEAL', orderPersonId };
    await office.force({ path: DETAIL, result: closed });
    await act(() => emit('customerDetailsRefresh'));
    await canCall(numbers);
  }
});

it('shows the plan and the reports to whoever only comes along to a viewing, but lets him change nothing', async () => {
  await showScreen('CustomerDetails', {
    as: '13800000004',
    params: { orderId: '600009', orderIndex: 2, showPhoneType: false },
  });
  // Waits for the report first: on a page that is still loading, the missing buttons below would
  // prove nothing.
  expect(await screen.findByText('报备单号')).toBeOnTheScreen();
  expect(screen.queryByText('取消报备')).toBeNull();
  expect(screen.queryByRole('button', { name: /号码：/ })).toBeNull();
  expect(screen.queryByText('编辑')).toBeNull();
  expect(screen.queryByText('更新方案')).toBeNull();
  await tap('查看方案');
  expect(await screen.findByText('客户状态：')).toBeOnTheScreen();
  expect(screen.queryByText('发送客户')).toBeNull();
});
