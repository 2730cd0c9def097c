/*
 * Tests the broker's own tab against a practice office: which entries his rights allow, what a
 * change of position replaces across the app, and what stays when a request fails. Each test
 * starts with `openMe`, which signs in as a given account and returns the office, so that answers
 * can be forced and requests counted. The first account holds several positions and all the
 * guarded rights, which makes it the one for changing position.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../../core/http/apis';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { queryClient } from '../../core/queryClient';
import { loadPerson } from '../../core/session/person';
import { storage } from '../../core/storage/storage';
import { showScreen } from '../../testing/showScreen';
import { AreaRequests } from '../../widgets/filters/places/AreaRequests';

const guarded = ['我的邀请', '我的角色', '我的数据'];
/**
 * Filters the fixed list, so the result has the order of `guarded` and not that of the screen.
 */
const shownRows = () => guarded.filter((label) => screen.queryByText(label));

async function openMe(as: string) {
  const office = await showScreen('TabHome', { as });
  await userEvent.press(await screen.findByRole('tab', { name: '我的' }));
  // This row appears for every account used here, even one with no guarded entry, so it shows that
  // the menu is drawn.
  await screen.findByText('设置');
  return office;
}

it.each([
  ['13800000001', guarded],
  ['13800000002', ['我的数据']],
  ['13800000003', []],
])('shows %s only the entries of his rights', async (as, rows) => {
  await openMe(as);
  await waitFor(() => expect(shownRows()).toEqual(rows));
});

// The new position must reach four places: the menu's rows, the closed popover, the stored person
// and the rights of another tab.
it('changes the position with its rights, for the whole app', async () => {
  await openMe('13800000001');
  await userEvent.press(await screen.findByText(/区域经理/));
  await userEvent.press(screen.getByText('启明一组-行政助理'));

  await waitFor(() => expect(shownRows()).toEqual(['我的数据']));
  expect(screen.queryByText('启明一组-行政助理')).toBeNull();
  expect(await storage.load({ key: 'personInfo' })).toMatchObject({ positionName: '行政助理' });

  await userEvent.press(screen.getByRole('tab', { name: '房源' }));
  expect(await screen.findByText('您还没有查看房源的权限')).toBeOnTheScreen();
});

it('removes the houses that were loaded for another position', async () => {
  const office = await openMe('13800000001');
  const openHouses = () => userEvent.press(screen.getByRole('tab', { name: '房源' }));
  // Counts the requests for the list: one for the first position and a second after the change.
  // Had the old houses been kept and shown, the count could stay at one.
  const lists = () => office.asked('/security/room/room/pageRoom');
  await openHouses();
  await waitFor(async () => expect(await lists()).toHaveLength(1));

  await userEvent.press(screen.getByRole('tab', { name: '我的' }));
  await userEvent.press(await screen.findByText(/区域经理/));
  await userEvent.press(screen.getByText('远帆一组-商圈经纪人'));
  // The new department in view means that the change is through; opening the houses earlier could
  // still load them for the old position.
  await screen.findByText('西区战区/远帆一组');
  await openHouses();
  await waitFor(async () => expect(await lists()).toHaveLength(2));
});

// Old data is laid in several places first: to-dos on a screen, a cached query and a stored flag.
// After the change all of it must be gone or replaced, while the balance stays.
it('shows and offers nothing that was loaded for another position', async () => {
  const office = await openMe('13800000001');
  // Lets the queries also find what is hidden from accessibility, such as the to-dos of a tab in
  // the background.
  const hidden = { includeHiddenElements: true };
  await screen.findAllByText('合作确认', hidden);
  await screen.findByText('1280');
  const cities = AreaRequests.getCityCompanyData();
  await queryClient.fetchQuery(cities);
  // The stored flag says true and the server will say false, so reading false later proves that it
  // was asked for again.
  await storage.save({ key: 'isCanChangeCustomerType', data: true, expires: null });
  await office.force({ path: '/security/order/order/canChangeCustomerType', result: false });
  // Held back so that newly loaded to-dos can't be mistaken for old ones that were left standing.
  await office.force({ path: APIS.pageTodoForCooperation, isHeld: true });

  await userEvent.press(await screen.findByText(/区域经理/));
  await userEvent.press(screen.getByText('远帆一组-商圈经纪人'));
  await screen.findByText('西区战区/远帆一组');
  expect(screen.queryAllByText('合作确认', hidden)).toEqual([]);
  expect(screen.getByText('1280')).toBeOnTheScreen();
  expect(queryClient.getQueryData(cities.queryKey)).toBeUndefined();
  await waitFor(async () => expect(await storage.load({ key: 'isCanChangeCustomerType' })).toBe(false));
  await office.release();
});

it('leaves everything as it was when the change is refused', async () => {
  const office = await openMe('13800000001');
  await office.force({ path: '/security/personal/changePosition', status: 'E0001', message: '该职位已停用' });
  await userEvent.press(await screen.findByText(/区域经理/));
  await userEvent.press(screen.getByText('启明一组-行政助理'));

  expect(await screen.findByText('该职位已停用')).toBeOnTheScreen();
  // The popover stays open after a refusal, so the broker can choose another position at once.
  expect(screen.getByText('启明一组-行政助理')).toBeOnTheScreen();
  expect(shownRows()).toEqual(guarded);
});

// Each row gives the answer, the message he must see and the position he holds afterwards. When
// the change is taken but its answer is lost, he is still told of the success.
it.each([
  ['is taken', {}, '切换到启明一组-行政助理：操作成功', '行政助理'],
  ['is taken without an answer', { isLost: true }, '切换到启明一组-行政助理：操作成功', '行政助理'],
  ['is refused', { status: 'E0001', message: '该职位已停用' }, '该职位已停用', '区域经理'],
])('tells a broker who has stopped waiting that the position %s', async (_, answer, told, held) => {
  const office = await openMe('13800000001');
  await office.force({ path: APIS.changePosition, isHeld: true, ...answer });
  await userEvent.press(await screen.findByText(/区域经理/));
  await userEvent.press(screen.getByText('启明一组-行政助理'));
  // Back is pressed only after the request has gone out, so it stops the waiting and not the
  // change.
  await waitFor(async () => expect(await office.asked(APIS.changePosition)).toHaveLength(1));
  await screen.findByRole('progressbar', { name: '加载中' });
  await act(async () => pressBackKey());
  // He is on another tab when the answer comes, so the message can't depend on this one being in
  // front.
  await userEvent.press(screen.getByRole('tab', { name: '房源' }));
  await office.release();
  expect(await screen.findByText(told)).toBeOnTheScreen();
  expect((await loadPerson()).positionName).toBe(held);
});

it('keeps the last balance when a later request fails', async () => {
  const office = await openMe('13800000001');
  expect(await screen.findByText('1280')).toBeOnTheScreen();

  await office.force({
    path: '/security/vcnPersonAccount/getVcnPersonAccountBalanceByPersonId',
    status: 'E0001',
  });
  // Leaving the tab and coming back asks for the balance again, this time with the forced failure.
  await userEvent.press(screen.getByRole('tab', { name: '首页' }));
  await userEvent.press(screen.getByRole('tab', { name: '我的' }));
  // Waits for the second request, as 1280 would be in view before it anyway and prove nothing.
  await waitFor(async () =>
    expect(
      await office.asked('/security/vcnPersonAccount/getVcnPersonAccountBalanceByPersonId'),
    ).toHaveLength(2),
  );
  expect(screen.getByText('1280')).toBeOnTheScreen();
});

// With no code in the answer, the entry ends in a toast.
it('opens no invitation page without a code for it', async () => {
  const office = await openMe('13800000001');
  await office.force({ path: '/security/transaction/getTrizAuthCode', result: '' });
  await userEvent.press(await screen.findByText('我的邀请'));
  expect(await screen.findByText('邀请信息获取失败，请稍后再试')).toBeOnTheScreen();
});
