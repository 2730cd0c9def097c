/*
 * Exercises the detail screens of houses for rent and for sale as a broker uses them. A simulated
 * office answers the requests, and a test can force an answer, make it fail, or hold it back until
 * release. Holding is what makes the timing cases repeatable: leaving a page, opening another or
 * reopening the same one while an answer is pending. Results are read from the screen, the current
 * route, the recorded requests and the app's events.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { emit, listen } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { dial } from '../../core/native/other-apps/dial';
import { takesTaps } from '../../core/native/touch/doubleTaps';
import { goBack, navigationRef, push } from '../../core/navigation/navigation';
import { showScreen } from '../../testing/showScreen';

// Only dial is replaced, so a test can check the number without starting a call. The rest of the
// module stays real.
jest.mock('../../core/native/other-apps/dial', () => ({
  ...jest.requireActual('../../core/native/other-apps/dial'),
  dial: jest.fn(),
}));

const user = userEvent.setup();
/**
 * Waits for the text first, so a test can press something that is still loading.
 */
const press = async (text: string) => user.press(await screen.findByText(text));
const routeNow = () => navigationRef.getCurrentRoute();

/** Nobody has uncovered its number yet, and no question is open about it. */
const params = { roomId: '100003' };

// Two details are stacked, 100003 above 100001. Uncovering the number on the upper one must leave
// the button on the lower one in place.
it('uncovers the number of a room for the broker who asks, on this detail only', async () => {
  const office = await showScreen('HouseDetails', { params: { roomId: '100001' } });
  await screen.findByText('ZL100001');
  await act(() => push('HouseDetails', params));
  await screen.findByText('ZB100003');

  // The forced refusal is used up by the first press, so the second press reaches the normal
  // answer.
  await office.force({ path: APIS.lookRoomNumberAndFloorRecord, status: 'E0001', message: '今日次数已用完' });
  await press('查看楼层房号');
  expect(await screen.findByText('今日次数已用完')).toBeOnTheScreen();
  await press('查看楼层房号');
  // The count is 1 after two presses, so the refused attempt wasn't counted.
  expect(await screen.findByText(/今日已查看房源/)).toHaveTextContent(/ 1 套/);
  await user.press(screen.getByRole('button', { name: '关闭' }));
  await waitFor(() => expect(screen.queryByText('查看楼层房号')).toBeNull());

  await act(goBack);
  expect(await screen.findByText('查看楼层房号')).toBeOnTheScreen();
});

// Follows a contact number from lookup to call, then tries the two ways in which a real number
// can't be dialled: the office refuses it, or sends it masked.
it('looks up a number before it dials, and says how many are left', async () => {
  const office = await showScreen('HouseDetails', { params });
  await press('联系房源');
  await user.press((await screen.findAllByText('业主小号'))[0]);
  expect(await screen.findByText(/前有效/)).toBeOnTheScreen();
  expect(await screen.findByText(/今日还可查看/)).toHaveTextContent(/49 套房源小号号码 20 套房源真实号码/);
  await press('确认');
  // The number dialled has eleven digits, 170 and eight more.
  await waitFor(() => expect(dial).toHaveBeenCalledWith(expect.stringMatching(/^170\d{8}$/)));

  await office.force({ path: APIS.saveRoomContactRecord, status: 'E0001', message: '今日查看次数已用完' });
  await user.press(screen.getAllByText('真实号码')[0]);
  expect(await screen.findByText('今日查看次数已用完')).toBeOnTheScreen();
  // A number with asterisks can't be dialled, so a message appears and the question whether to
  // call is never asked.
  await office.force({ path: APIS.saveRoomContactRecord, result: { virtualNumber: '138****1234' } });
  await user.press(screen.getAllByText('真实号码')[0]);
  expect(await screen.findByText('号码未完整显示，无法拨打')).toBeOnTheScreen();
  expect(screen.queryByText(/是否拨打/)).toBeNull();
});

// The remark in the house record shows while the separate request for it is held. Once released,
// the empty answer counts as an answer and removes the remark, so it must not be mistaken for a
// missing one.
it('shows the remark about a contact until the server sends an empty one', async () => {
  const office = await showScreen('MyHouse', { params: {} });
  const contact = { contactId: '1', name: '周明澈', phone: '138****0931', contactRemark: '近30天被联系2次' };
  const result = { roomId: '100257', roomStatusEnum: 'INVALID_DATA', roomContactModels: [contact] };
  await office.force({ path: APIS.getRoomKivDetail, result });
  await office.force({ path: APIS.getContactCountDesc, result: '', isHeld: true });
  await act(() => push('HouseDetails', { roomId: '100257' }));
  await press('联系房源');
  expect(await screen.findByText(/近30天被联系2次/)).toBeOnTheScreen();
  await office.release();
  await waitFor(() => expect(screen.queryByText(/近30天被联系2次/)).toBeNull());
});

// The colleague's full number is already in the record, so no lookup is recorded with the office.
// The test opens the number twice, first to dismiss it and then to confirm.
it('calls a colleague without asking the office, and tracks only what the broker answered', async () => {
  const office = await showScreen('MyHouse', { params: {} });
  const colleague = {
    contactId: '1',
    name: '陈屿',
    phone: '13800000003',
    roomContactRelationEnumDesc: '拓房人',
  };
  const result = { roomId: '100257', roomStatusEnum: 'INVALID_DATA', roomContactModels: [colleague] };
  await office.force({ path: APIS.getRoomKivDetail, result });
  await act(() => push('HouseDetails', { roomId: '100257' }));
  await press('联系房源');
  await press('查看号码');
  expect(await screen.findByText('13800000003')).toBeOnTheScreen();
  // The last backdrop belongs to the uppermost dialog. Pressing it closes the dialog without
  // choosing either answer.
  await user.press(screen.getAllByTestId('backdrop', { includeHiddenElements: true }).at(-1)!);
  await waitFor(() => expect(screen.queryByText('13800000003')).toBeNull());
  await press('查看号码');
  await press('确认');

  const tracked = async () => JSON.stringify(await office.asked(APIS.insertDataBuryingDetailPoint));
  // Waiting for the tracked call first gives the next check its meaning, since tracking is sent in
  // the background and might not have arrived yet.
  await waitFor(async () => expect(await tracked()).toContain('拨出电话'));
  expect(await tracked()).not.toContain('取消');
  expect(await office.asked(APIS.saveRoomContactRecord)).toHaveLength(0);
  expect(await office.asked(APIS.getContactCountDesc)).toHaveLength(1);
});

// Covers two cases: an answer already showing when another house opens, which must be hidden and
// be back on return, and an answer that arrives only after the other house has opened.
it('shows no answer about one house over another that was opened meanwhile', async () => {
  const office = await showScreen('HouseDetails', { params });
  const openAnother = () => act(() => push('SellHouseDetails', { roomId: '100925' }));
  await press('查看楼层房号');
  expect(await screen.findByText(/今日已查看房源/)).toBeOnTheScreen();
  await openAnother();
  await waitFor(() => expect(screen.queryByText(/今日已查看房源/)).toBeNull());
  await act(goBack);
  await user.press(await screen.findByRole('button', { name: '关闭' }));

  await press('联系房源');
  // Held so that the other house is on top before the number arrives.
  await office.force({ path: APIS.saveRoomContactRecord, isHeld: true });
  await user.press((await screen.findAllByText('真实号码'))[0]);
  await openAnother();
  await waitFor(() => expect(screen.queryByText('真实号码')).toBeNull());
  await office.release();
  // The request that follows the number.
  await waitFor(async () => expect(await office.lastQuery(APIS.getRoomContactRecordCount)).toBeDefined());
  // The number has been handled by now, so a missing question means that it was suppressed and not
  // merely late.
  expect(screen.queryByText(/是否拨打/)).toBeNull();
  await act(goBack);
  expect((await screen.findAllByText('真实号码'))[0]).toBeOnTheScreen();
});

// Goes through the favourite on and off, then a failed and a successful mark as a good house, with
// the reloads of the house failing all the while.
it('marks a house as a favourite and as a good one, and reloads the lists behind it', async () => {
  const changed = jest.fn();
  const stop = listen('refreshHouseList', changed);
  const office = await showScreen('HouseDetails', { params });
  await screen.findByText('收藏');
  // The change shows even if the house can't be loaded again.
  for (const path of [APIS.isMyCollect, APIS.getRoomKivDetail])
    await office.force({ path, http: 500, times: 9 });
  await press('收藏');
  expect(await screen.findByText('收藏成功！')).toBeOnTheScreen();
  await press('收藏');
  expect(await screen.findByText('已取消收藏！')).toBeOnTheScreen();

  await press('更多');
  // The request itself succeeds here but answers false, which has to be reported as a failure.
  await office.force({ path: APIS.updateGoodRoomStatusByRoomId, result: false });
  await press('推荐好房');
  expect(await screen.findByText('操作失败')).toBeOnTheScreen();
  // Drops the calls caused by the earlier steps, so the count of one below belongs to the
  // successful mark alone.
  changed.mockClear();
  await press('推荐好房');
  expect(await screen.findByText('优选好房')).toBeOnTheScreen();
  expect(screen.queryByText('转无效')).toBeNull();
  expect(changed).toHaveBeenCalledTimes(1);
  stop();
});

// The broker leaves while the change is still under way. The lists must hear of it once the office
// has answered, and not before, although the page that sent it is gone.
it('tells the lists of a change that the broker did not wait for', async () => {
  const changed = jest.fn();
  const stop = listen('refreshHouseList', changed);
  const office = await showScreen('MyHouse', { params: {} });
  await act(() => push('HouseDetails', params));
  await press('更多');
  await office.force({ path: APIS.updateGoodRoomStatusByRoomId, isHeld: true });
  await press('推荐好房');
  await act(goBack);
  expect(changed).not.toHaveBeenCalled();
  await office.release();
  await waitFor(() => expect(changed).toHaveBeenCalledTimes(1));
  stop();
});

// Reopening the house during a pending reload must not bring back the old number ZB100003 from
// what was loaded earlier.
it('never shows what a house was before a change when it is opened again at once', async () => {
  const office = await showScreen('MyHouse', { params: {} });
  await act(() => push('HouseDetails', params));
  await screen.findByText('ZB100003');

  const house = await get(APIS.getRoomKivDetail, { roomId: params.roomId });
  const result = { ...house, roomNo: 'ZB200003' };
  // Held and repeated, so both the reload and the request made on reopening can meet the changed
  // record.
  await office.force({ path: APIS.getRoomKivDetail, result, isHeld: true, times: 9 });
  await act(() => emit('roomKivDetailRefresh'));
  await act(goBack);
  await act(() => push('HouseDetails', params));
  // Checked at once and without waiting, because even a brief sight of the old number would be
  // wrong.
  expect(screen.queryByText('ZB100003')).toBeNull();
  await office.release();
  expect(await screen.findByText('ZB200003')).toBeOnTheScreen();
});

// The role check comes before the form. A refusal shows the office's message and leaves the route
// alone, and the next press, which isn't refused, opens AddKey.
it('opens a form only for whoever may do the work', async () => {
  const office = await showScreen('HouseDetails', { params });
  await press('更多');
  await office.force({ path: APIS.queryRoomRoleCheck, status: 'E0007', message: '钥匙由他人负责' });
  await press('新增钥匙');
  expect(await screen.findByText('钥匙由他人负责')).toBeOnTheScreen();
  expect(routeNow()?.name).toBe('HouseDetails');
  await press('新增钥匙');
  await waitFor(() => expect(routeNow()?.name).toBe('AddKey'));
});

// Three attempts in turn: a server error, an answer of false, and a success. The page may close
// only after the third.
it('asks the broker whether his house is off the market, and closes once he has agreed', async () => {
  const office = await showScreen('MyHouse', { params: {} });
  await act(() => push('HouseDetails', { roomId: '100317', pageType: 'myHouse' }));
  await screen.findByText('转无效申请');
  await office.force({ path: APIS.confirmRoomApplyInValid, http: 500 });
  await press('确认无效');
  expect(await screen.findByText('服务器错误(500)')).toBeOnTheScreen();
  expect(screen.getByText('转无效申请')).toBeOnTheScreen();
  await office.force({ path: APIS.confirmRoomApplyInValid, result: false });
  await press('确认无效');
  expect(await screen.findByText('处理失败')).toBeOnTheScreen();

  await press('确认无效');
  expect(await screen.findByText('处理成功，房源已转为已租/资料房源')).toBeOnTheScreen();
  await waitFor(() => expect(routeNow()?.name).toBe('MyHouse'));
});

// Each row gives the end of the test's name, the texts to tap after confirming, and the route
// expected afterwards.
it.each([
  ['takes no tap as it closes itself', [], 'MyHouse'],
  ['stays while a sheet is open on it', ['联系房源'], 'HouseDetails'],
])('keeps his next tap from what lies below a house that has gone: its page %s', async (_, taps, route) => {
  const office = await showScreen('MyHouse', { params: {} });
  const house = await get(APIS.getRoomKivDetail, { roomId: '100317' });
  // Opens the house without the report. The forced record serves one request, so the reload below
  // brings the real one with the report in it.
  const result = { ...house, roomApplyInvalidForRoomDetailVO: null };
  await office.force({ path: APIS.getRoomKivDetail, result });
  await act(() => push('HouseDetails', { roomId: '100317', pageType: 'myHouse' }));
  await screen.findByText('写跟进');
  // The fake clock also moves along with real time, so queries that wait for the screen can still
  // finish, while the delays can be skipped by hand.
  jest.useFakeTimers({ advanceTimers: true });

  // Its broker is already using the page when a colleague reports the house.
  await act(() => emit('roomKivDetailRefresh'));
  await screen.findByText('转无效申请');
  // Taps are refused when the report appears under the broker's finger, and accepted again after
  // 400 ms.
  expect(takesTaps()).toBe(false);
  await act(() => jest.advanceTimersByTime(400));
  expect(takesTaps()).toBe(true);

  await press('确认无效');
  await screen.findByText(/处理成功/);
  for (const tap of taps) await press(tap);
  // Long enough for the page to close itself, unless the open sheet keeps it there.
  await act(() => jest.advanceTimersByTime(1000));
  expect(routeNow()?.name).toBe(route);
  // After the page has closed, taps are still refused, so a tap meant for it doesn't hit the list
  // below. If it stayed, they are accepted.
  expect(takesTaps()).toBe(route === 'HouseDetails');
  // Lets the remaining timers run before the real clock returns, so they aren't lost with the fake
  // one.
  await act(() => jest.runOnlyPendingTimers());
  jest.useRealTimers();
});

// The main record loads while the requests beside it fail, so the page must still show its
// sections and claim nothing it doesn't know.
it('shows the house when requests for its sections fail', async () => {
  const office = await showScreen('MyHouse', { params: {} });
  const sides = [
    APIS.getGardenBasicKivDetail,
    APIS.queryRoomRoleInfo,
    APIS.getRoomEntrust,
    APIS.isMyCollectSale,
    APIS.queryGardenImageForAll,
  ];
  for (const path of sides) await office.force({ path, http: 500, times: 9 });
  await act(() => push('SellHouseDetails', { roomId: '100925' }));
  expect(await screen.findByText('基础信息')).toBeOnTheScreen();
  expect(await screen.findByText('角色人信息')).toBeOnTheScreen();
  // Whether there is an entrustment isn't known.
  expect(screen.queryByText(/添加委托|暂无委托/)).toBeNull();

  await act(goBack);
  // This house has a registered contract, which is shown instead of the entrustment.
  await act(() => push('SellHouseDetails', { roomId: '100946' }));
  expect(await screen.findByText('认证编码')).toBeOnTheScreen();

  // The garden's pictures failed to load, so the viewer offers those of the house and no group for
  // the building.
  await user.press(screen.getByLabelText('查看第1张'));
  expect(await screen.findByText(/房源图/)).toBeOnTheScreen();
  expect(screen.queryByText(/大厦图/)).toBeNull();
});

// Apart from its id the house has no fields, and the follow-ups come as null instead of an empty
// list. Labels and the empty text must still appear.
it('shows a record that has hardly any fields', async () => {
  const office = await showScreen('MyHouse', { params: {} });
  await office.force({ path: APIS.getSaleRoomKivDetail, result: { roomId: '100925' } });
  await office.force({ path: APIS.pageRoomFollowInfo, result: { items: null, recordCount: 0 } });
  await act(() => push('SellHouseDetails', { roomId: '100925' }));
  expect(await screen.findByText('价格类型:')).toBeOnTheScreen();
  expect(await screen.findByText('写跟进')).toBeOnTheScreen();
  expect(await screen.findByText('暂无跟进信息')).toBeOnTheScreen();
});
