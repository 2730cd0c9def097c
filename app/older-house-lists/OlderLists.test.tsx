/*
 * Drives the older house lists through whole screens, from the press of a button to the query that
 * goes out. `showScreen` opens a screen and returns an office, whose `force` changes answers and
 * whose `asked` and `lastQuery` tell what was requested. The tests wait for texts and queries
 * instead of fixed times, because requests run after the press that starts them. Counts are read
 * from the office first and then compared, so they don't depend on its exact data.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { emit } from '../core/events';
import { get } from '../core/http/request';
import { goBack, push } from '../core/navigation/navigation';
import { showScreen } from '../testing/showScreen';

const user = userEvent.setup();
/**
 * Of several matches the last one in the tree is pressed, as a label can occur more than once.
 */
const press = async (text: string | RegExp) => user.press((await screen.findAllByText(text)).at(-1)!);
const RENT = '/security/room/room/pageRoom';
const CLAIM = '/security/room/room/claimRoom';
const QUIT = '/security/room/room/pageQuitRoom';

/**
 * Resolves once the confirmation is pressed, not when the claim is answered, so each caller waits
 * for the outcome itself.
 */
async function claimFirst() {
  await user.press((await screen.findAllByRole('button', { name: '认领' }))[0]);
  await press('确认');
}

it.each([
  ['got no answer', { http: 0 }, '连接服务器失败'],
  ['was refused', { status: 'E0001', message: '系统繁忙' }, '系统繁忙'],
  ['did not work', { result: false }, '认领失败'],
  ['did not work for a reason', { result: false, message: '今日认领已达上限' }, '今日认领已达上限'],
])('lets a broker claim again when it %s', async (_name, answer, message) => {
  const office = await showScreen('RentResignationGardenTabs');
  const { items, recordCount } = await get(QUIT, {});
  await screen.findByText(`共${recordCount}条数据`);
  const [house] = items;
  // The forced answer must be used up by the first claim, since the second one is expected to
  // succeed without another `force`.
  await office.force({ path: CLAIM, ...answer });
  await claimFirst();
  expect(await screen.findByText(new RegExp(`^${house.gardenName}.*：${message}$`))).toBeOnTheScreen();

  await claimFirst();
  expect(await screen.findByText(/：认领成功$/)).toBeOnTheScreen();
  const own = (await get(RENT, { roomRolesEnums: ['MY_EXPAND_ROOM'], roomStatusEnums: ['RENT'] })).items;
  expect(own.map(({ roomId }) => roomId)).toContain(house.roomId);
  // Two claims were sent, but only the successful one may take a house out of the list, so the
  // count falls by exactly one.
  await waitFor(async () => expect((await get(QUIT, {})).recordCount).toBe(recordCount - 1));
});

it('clears only the list that a search was opened from', async () => {
  const office = await showScreen('GardenList', { params: { roomRentPageTypeEnum: 'HOUSE' } });
  const asked = () => office.lastQuery(RENT);
  await press('面积');
  await press('100~200㎡');
  await waitFor(async () => expect(await asked()).toMatchObject({ minCoveredArea: '100' }));

  await press('商铺');
  await waitFor(async () => expect(await asked()).toMatchObject({ actualUseEnum: 'SHOP' }));
  await press('大厦名/包租公司/房源编码');
  await press('取消');
  // The offices' filter is still set, but their tab isn't the selected one, so the label is looked
  // up among hidden elements too.
  expect(await screen.findByText('100...', { includeHiddenElements: true })).toBeTruthy();

  await press('写字楼');
  await press('大厦名/包租公司/房源编码');
  await press('取消');
  // Only the absence of the old minimum is checked here; the other fields of the query may have
  // any value.
  await waitFor(async () =>
    expect(await asked()).toEqual(expect.not.objectContaining({ minCoveredArea: '100' })),
  );
  expect(screen.queryByText('100...')).toBeNull();
});

it('says whether the range that was confirmed last was typed', async () => {
  const office = await showScreen('SellListTabs');
  const asked = () => office.lastQuery('/security/room/saleRoom/pageSaleRoom');
  await press('价格');
  await user.type(await screen.findByPlaceholderText('最低单价'), '2');
  await press('确定');
  // The price is typed in 万 and sent in 元: 2 × 10,000 = 20000. Values are compared as strings, as
  // they appear in the query.
  await waitFor(async () => expect(await asked()).toMatchObject({ minUnitPrice: '20000', input: 'true' }));
  await press('面积');
  await press('100~200㎡');
  // Picking an area from the list turns `input` back to false, although a typed price was
  // confirmed before it.
  await waitFor(async () => expect(await asked()).toMatchObject({ minCoveredArea: '100', input: 'false' }));
});

it('keeps the header and the back button without the right to a list', async () => {
  await showScreen('SellInvalidTabs', { as: '13800000002' });
  expect(await screen.findByText('您没有权限')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '返回' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: '更多房源' })).toBeNull();
  // `位置` is a tab of the filter bar, which `FilteredHouses` leaves out when the status is
  // 'no-permission'.
  expect(screen.queryByText('位置')).toBeNull();
});

it('shows the list with the use of a changed house, and counts the houses that need an update again', async () => {
  const office = await showScreen('RentGardenTabs');
  const chosen = (name: string) => screen.findByRole('tab', { name, selected: true });
  await chosen('写字楼');
  await act(() => emit('refreshHouseList', 'SHOP'));
  await chosen('商铺');
  // Homes have no tab of their own. They are listed with the offices, so that tab must be
  // selected.
  await act(() => emit('refreshHouseList', 'LIVINGBUILDING'));
  await chosen('写字楼');

  await act(() => push('HouseList'));
  await screen.findByText(/^待维护：\d/);
  await act(() => emit('refreshHouseList'));
  // One request comes from opening the screen and the second from the event.
  await waitFor(async () =>
    expect(await office.asked('/security/room/room/getMyMaintainAmount')).toHaveLength(2),
  );
});

it('remembers searches by their first name, until the broker clears them', async () => {
  await showScreen('RentGardenTabs');
  await press('大厦名/包租公司/房源编码');
  await user.type(screen.getByLabelText('搜索'), '澄观');
  await press(/澄观/);
  await screen.findByRole('tab', { name: '写字楼', selected: true });
  await act(() => goBack());
  // The history shows up when the input is empty. It holds the whole name, though only a part of
  // it was typed.
  await user.press(await screen.findByRole('button', { name: '清空输入' }));

  expect(await screen.findByText('澄观中心')).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: '清空搜索历史' }));
  await waitFor(() => expect(screen.queryByText('澄观中心')).toBeNull());
});

it('lists the houses of a suggestion, even if the broker has typed more meanwhile', async () => {
  const office = await showScreen('RentGardenTabs');
  await press('大厦名/包租公司/房源编码');
  await user.type(screen.getByLabelText('搜索'), '云澜');
  await screen.findByText('国际中心', { exact: false });
  // Holding back the next answers keeps the suggestions for 云澜 on screen while the text grows. The
  // query must then carry the keyword that the pressed suggestion belongs to.
  await office.force({ path: '/security/room/room/selectIndexRoomOption', isHeld: true, times: 9 });
  await user.type(screen.getByLabelText('搜索'), '大厦');
  await press(/国际中心/);
  await waitFor(async () =>
    expect(await office.lastQuery(RENT)).toMatchObject({ gardenId: '1001', keyword: '云澜' }),
  );
});

it('counts the houses to claim again when the broker has left them before the answer', async () => {
  const office = await showScreen('RentGardenTabs');
  await act(() => push('RentResignationGardenTabs'));
  const { recordCount } = await get(QUIT, {});
  await screen.findByText(`共${recordCount}条数据`);
  // The claim is answered only at `release`, after the broker has gone back, so the new number in
  // the menu can't depend on the claim list still being open.
  await office.force({ path: CLAIM, isHeld: true });
  await claimFirst();
  await act(() => goBack());
  await office.release();
  await user.press(await screen.findByRole('button', { name: '更多房源' }));
  expect(await screen.findByText(String(recordCount - 1))).toBeOnTheScreen();
});
