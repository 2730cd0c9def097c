/*
 * Drives the viewing plan screens as a broker would, by taps and typing, and checks the toasts,
 * the open routes and the plan that the practice office holds afterwards. Most tests open a
 * screen, tick rooms in the first step, complete the texts in the second and then save. Answers of
 * the office are forced, held back or lost just before the tap that causes the request, so the
 * order of these calls matters. The toasts are gathered in one list that all tests share and that
 * is emptied before each of them.
 */
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';

import { arrangePlan, savePlan } from '../../business/plans/savePlan';
import { listen } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { goBack, navigate, navigationRef, push } from '../../core/navigation/navigation';
import { logOut } from '../../core/session/session';
import { iconGlyphs } from '../../core/theme/iconGlyphs';
import { type PlanHouse, planRoomId, type ViewingPlanRecord } from '../../domain/viewings/viewingPlans';
import { practiceOffice } from '../../testing/practiceOffice';
import { showScreen } from '../../testing/showScreen';

/**
 * Ends with a slash, so the name of a call is appended directly.
 */
const PLAN = '/security/lookRoomPlan/lookRoomPlan/';
/** A customer whose plan has twelve rooms. */
const orderId = '600014';

/**
 * The listener is registered once and keeps this one array, so it is emptied in place and never
 * replaced.
 */
const toasts: string[] = [];
listen('globalToastShow', ({ text }) => toasts.push(text));
// `void` keeps the hook from returning the assigned number.
beforeEach(() => void (toasts.length = 0));

/**
 * Waits until the text is there and presses its last match in the tree, since the same label can
 * also stand further up, for instance on a screen underneath.
 */
const tap = async (name: string | RegExp) => userEvent.press((await screen.findAllByText(name)).at(-1)!);
/** Houses that customers can't open are refused, so they don't count. */
async function tick(row: number) {
  // The icon is looked for among elements hidden from accessibility too, because the query could
  // otherwise miss it and count a refused house.
  const ticks = (await screen.findAllByRole('checkbox')).filter(
    (mark) => !within(mark).queryByText(iconGlyphs.zhuanwuxiao1, { includeHiddenElements: true }),
  );
  // Rows count from 0 among the boxes that are left. A second tick of the same row takes the house
  // out again.
  await userEvent.press(ticks[row]);
}
/**
 * Reads what the office has stored, not what the screen shows. The id is that of the customer's
 * order, not of the plan.
 */
const planOf = (id: string) =>
  get(`${PLAN}getLookRoomPlanDetail`, { id }) as Promise<ViewingPlanRecord | null>;
/**
 * From the bottom of the stack to the top, so the last name is the screen in front.
 */
const routeNames = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

it('relates a customer once the server agrees, and keeps him while the rooms are picked anew', async () => {
  const office = practiceOffice();
  await showScreen('SearchUser', { office });
  await act(async () => push('SelectRooms'));
  await tick(0);
  await tick(1);
  await tap('下一步');
  await userEvent.type(await screen.findByLabelText('第1套房源的推荐理由'), '近地铁');

  async function relate() {
    await tap('发给客户');
    await tap('关联已有客户');
    await tap('关联该客户');
  }
  // A refusal with a code and a message, unlike the HTTP failures in the next test: after it the
  // broker is asked for a customer again, so `relate` runs through all its taps twice.
  await office.force({ path: `${PLAN}saveLookRoomPlan`, status: 'E0001', message: '稍后再试' });
  await relate();
  await waitFor(() => expect(toasts).toContain('稍后再试'));
  // The title can be edited only once the plan has its customer, so a missing field shows that the
  // refused one was not kept.
  expect(screen.queryByLabelText('方案标题')).toBeNull();
  await relate();
  await waitFor(() => expect(toasts).toContain('关联成功！请发送看房方案给客户吧～'));

  // Typing appends to the title that was made from the customer's name, which is why it ends with
  // 看房方案2 below.
  await userEvent.type(screen.getByLabelText('方案标题'), '2');
  await tap('上一步');
  await tick(2);
  await tap('下一步');
  expect(await screen.findByLabelText('第1套房源的推荐理由')).toHaveDisplayValue('近地铁');
  expect(screen.getByLabelText('方案标题')).toHaveDisplayValue(/的看房方案2$/);
  await tap('发给客户');
  await screen.findByText(/长按可移动房源排序/);
  // Both steps are gone, and the page of the plan lies directly on the screen where the broker
  // began.
  expect(routeNames()).toEqual(['SearchUser', 'GenerateViewingPlan']);

  const [{ body }] = await office.asked(`${PLAN}updateLookRoomPlan`);
  // An array in `toMatchObject` must have the same length, so the empty objects prove that three
  // rooms were sent, whatever the other two hold.
  expect(body).toMatchObject({ roomIds: [{ reason: '近地铁' }, {}, {}] });
  // One refused and one accepted request. What came after them went to the update call.
  expect(await office.asked(`${PLAN}saveLookRoomPlan`)).toHaveLength(2);
});

it('keeps the customer and the title of a new plan while the office can not be reached', async () => {
  const office = await showScreen('SearchUser');
  await act(async () => push('SelectRooms'));
  await tick(0);
  await tap('下一步');
  // The plan has no customer yet, so the first tap on 发给客户 asks for one. The taps after the
  // failure go on without that question, because the chosen customer is kept.
  await office.force({ path: `${PLAN}saveLookRoomPlan`, http: 500 });
  await tap('发给客户');
  await tap('关联已有客户');
  await tap('关联该客户');
  await waitFor(() => expect(toasts.at(-1)).toBe('服务器错误(500)'));
  // Here the office stores the plan but its answer is lost, so the broker is told that the content
  // may have been saved.
  await office.force({ path: `${PLAN}saveLookRoomPlan`, isLost: true });
  await tap('发给客户');
  await waitFor(() => expect(toasts.at(-1)).toMatch(/内容可能已经保存/));
  await tap('发给客户');
  await waitFor(() => expect(toasts.at(-1)).toMatch(/^关联成功！/));
  // Three attempts, but two save requests: the failed one and the lost one. The third attempt
  // finds the stored plan and takes it over.
  expect(await office.asked(`${PLAN}saveLookRoomPlan`)).toHaveLength(2);

  await userEvent.type(screen.getByLabelText('方案标题'), '2');
  // A gateway timeout also leaves open whether the update was stored, so it gets the same message
  // as a lost answer.
  await office.force({ path: `${PLAN}updateLookRoomPlan`, http: 504 });
  await tap('发给客户');
  await waitFor(() => expect(toasts.at(-1)).toMatch(/内容可能已经保存/));
  await tap('发给客户');
  await screen.findByText(/长按可移动房源排序/);
  // The customer was picked in the dialog, so the test learns his id from the first request for a
  // plan.
  const [{ query }] = await office.asked(`${PLAN}getLookRoomPlanDetail`);
  expect((await planOf(query.id as string))!.planTitle).toMatch(/的看房方案2$/);
});

it('names the new plan that is stored while another one is in front', async () => {
  const office = await showScreen('SearchUser');
  await act(async () => push('SelectRooms'));
  await tick(0);
  await tap('下一步');
  await office.force({ path: `${PLAN}saveLookRoomPlan`, isHeld: true });
  await tap('发给客户');
  await tap('关联已有客户');
  await tap('关联该客户');
  // The request must have reached the office before another plan is opened, or there would be no
  // held answer to release.
  await waitFor(async () => expect(await office.asked(`${PLAN}saveLookRoomPlan`)).toHaveLength(1));
  await act(async () => push('SelectRooms'));
  await office.release();
  const news = expect.stringMatching(/^生成方案（.+的看房方案）：关联成功！/);
  // `toContainEqual` is needed because `toContain` compares by identity and would not apply the
  // string matcher.
  await waitFor(() => expect(toasts).toContainEqual(news));
});

it('asks once before a notification closes both steps, and keeps the reasons when the broker goes back to the first', async () => {
  await showScreen('Setting');
  // This customer already has rooms in his plan, so the second step can be reached without a tick.
  await act(async () => push('SelectRooms', { orderId }));
  await tap('下一步');
  // Looked up anew for each use, since going back and forth between the steps can replace the
  // field.
  const reason = () => screen.findByLabelText('第1套房源的推荐理由');
  await userEvent.type(await reason(), '近地铁');
  await act(async () => navigate('Setting'));
  await tap('取消');
  // Typing goes on after the kept text: 近地铁 and 口 make 近地铁口. The pattern is open at its start,
  // because the room may already have had a reason.
  await userEvent.type(await reason(), '口');
  await tap('上一步');
  await tap('下一步');
  expect(await reason()).toHaveDisplayValue(/近地铁口$/);

  await act(async () => navigate('Setting'));
  await tap('确定');
  // One 确定 has to be enough for both steps. A second question would leave them open and let this
  // wait run out.
  await waitFor(() => expect(routeNames()).toEqual(['Setting']));
});

it('brings back the reason for a house that he has taken out by a slip, but not after he has emptied the plan', async () => {
  await showScreen('Setting');
  await act(async () => push('SelectRooms'));
  const reasonOfFirst = async () => {
    await tap('下一步');
    return screen.findByLabelText('第1套房源的推荐理由');
  };
  await tick(0);
  await userEvent.type(await reasonOfFirst(), '近地铁');
  await tap('上一步');
  // The first tick takes the house out and the second puts it back, which must restore its reason.
  await tick(0);
  await tick(0);
  expect(await reasonOfFirst()).toHaveDisplayValue('近地铁');
  // The same slip in the second step: the house is removed there and ticked again in the first.
  await userEvent.press(screen.getByRole('button', { name: '移除第1套房源' }));
  await tap('上一步');
  await tick(0);
  expect(await reasonOfFirst()).toHaveDisplayValue('近地铁');

  await tap('上一步');
  await tap('取消选择');
  await tap('确定');
  // Waits until the plan is really empty, so that the next tick adds the house instead of taking
  // it out.
  await screen.findByLabelText('已选0套');
  await tick(0);
  expect(await reasonOfFirst()).toHaveDisplayValue('');
});

it('keeps what the customer marked while the broker changed his plan', async () => {
  const office = practiceOffice();
  await showScreen('GenerateViewingPlan', { params: { orderId }, office });
  // The twelve rooms must have been loaded before the broker goes on to change them.
  await screen.findByText('12');
  await tap('更新方案');
  await tap('下一步');
  const { roomList } = (await planOf(orderId))!;
  // The second room is marked because the first one is about to be removed.
  const marked = planRoomId(roomList[1]);
  await office.act('markRooms', { roomIds: [marked] });

  await userEvent.press(await screen.findByLabelText('移除第1套房源'));
  await tap('保存方案');
  await screen.findByText('客户想看');
  expect(routeNames()).toEqual(['GenerateViewingPlan']);
  const after = (await planOf(orderId))!;
  // The form was opened before the mark was made, so the status and the mark must come from the
  // office's newer state. Of 12 rooms 11 are left, and one of them is marked.
  expect(after.planStatus).toBe('ORDER');
  expect(after.roomList).toHaveLength(11);
  expect(after.roomList.filter(({ isOrder }) => isOrder).map(planRoomId)).toEqual([marked]);
});

it('drops the houses that he removes, and says if anybody has changed what the plan says of them', async () => {
  const office = practiceOffice();
  await showScreen('GenerateViewingPlan', { params: { orderId }, office });
  const before = (await planOf(orderId))!.roomList;
  const { roomId, roomNo } = before[0] as PlanHouse;
  async function removeFirst() {
    await tap('更新方案');
    await tap('下一步');
    await userEvent.press(await screen.findByLabelText('移除第1套房源'));
  }
  await removeFirst();
  await post(APIS.saveRoomFollowInfo, { roomId, roomNo, followInfo: '业主同意带看' });
  // Makes sure that the follow-up note really changed the stored room. Otherwise the save below
  // would not show that such a change is let through.
  expect((await planOf(orderId))!.roomList[0]).not.toEqual(before[0]);
  await tap('保存方案');
  await waitFor(() => expect(toasts).toContain('更新成功'));
  expect((await planOf(orderId))!.roomList.map(planRoomId)).toEqual(before.slice(1).map(planRoomId));

  await removeFirst();
  // The first removal has made `before[1]` the first room, so the customer now marks the very
  // house that the broker is taking out.
  await office.act('markRooms', { orderId, roomIds: [planRoomId(before[1])] });
  await tap('保存方案');
  expect(await screen.findByText(/“所选房源”刚由 .+ 改为 .+（客户想看）/)).toBeOnTheScreen();
  await tap('知道啦');
  // After the notice the same save goes through. Two of the original rooms are gone by then, hence
  // `slice(2)`.
  await tap('保存方案');
  await waitFor(() => expect(routeNames()).toEqual(['GenerateViewingPlan']));
  expect((await planOf(orderId))!.roomList.map(planRoomId)).toEqual(before.slice(2).map(planRoomId));
});

it('closes both steps of a plan that was opened again while it was being saved', async () => {
  const office = await showScreen('GenerateViewingPlan', { params: { orderId } });
  async function openLastStep() {
    await tap('更新方案');
    await tap('下一步');
    return screen.findByLabelText('第1套房源的推荐理由');
  }
  async function leaveDuringSave(reason: string) {
    await userEvent.type(await openLastStep(), reason);
    await office.force({ path: `${PLAN}updateLookRoomPlan`, isHeld: true });
    await tap('保存方案');
    // The save must be under way before the broker leaves. The back key and two steps back then
    // bring him to the page of the plan.
    await screen.findByRole('progressbar');
    await act(async () => pressBackKey());
    await act(async () => goBack());
    await act(async () => goBack());
  }
  await leaveDuringSave('近地铁');
  // The reopened step already shows the reason whose save is still held. Releasing the answer then
  // has to close these newly opened steps.
  expect(await openLastStep()).toHaveDisplayValue(/近地铁$/);
  await office.release();
  await waitFor(() => expect(routeNames()).toEqual(['GenerateViewingPlan']));
  expect(toasts.at(-1)).toBe('更新成功');

  // This time the plan isn't opened again, so the toast has to name it.
  await leaveDuringSave('口');
  await office.release();
  await waitFor(() => expect(toasts.at(-1)).toMatch(/^编辑方案（.+）：更新成功$/));
});

it('sorts the rooms of a plan and leaves alone what others did to it meanwhile', async () => {
  const office = practiceOffice();
  const id = '600003';
  await showScreen('SearchUser', { office });
  const [first, second, third] = (await planOf(id))!.roomList.map(planRoomId);
  await office.act('markRooms', { orderId: id, roomIds: [second] });

  // The new order names an unknown room and leaves out the second. The unknown one is ignored and
  // the one left out goes to the end: third, first, second.
  await arrangePlan(id, { order: [third, 'gone', first], isSent: true });
  const { planStatus, roomList } = (await planOf(id))!;
  // `isSent` must not set back a plan on which the customer has already marked a room.
  expect(planStatus).toBe('ORDER');
  expect(roomList.map(planRoomId)).toEqual([third, first, second]);
  expect(roomList.map(({ isOrder }) => isOrder)).toEqual([false, false, true]);
});

/**
 * Own, enabled customers who look for a garden lease and have no plan. The tests take theirs from
 * the front of this list.
 */
async function customersWithoutPlan() {
  const { items } = await get(APIS.pageOrderKiv, { pageSize: 200 });
  return items
    .filter(({ planStatus, myEnabledOrder }) => !planStatus && myEnabledOrder)
    .filter((order) => order.businessSegmentsEnum === 'LEASE' && order.requirementTypeEnum === 'GARDEN')
    .map((order) => order.orderId);
}

it('asks before houses for sale take the place of those that the customer wanted to rent', async () => {
  const office = practiceOffice();
  await showScreen('SearchUser', { office });
  const { customerName } = await get(APIS.getOrderDetail, { orderId });
  const result = {
    orderId,
    customerName,
    businessSegmentsEnum: 'TRANSACTION',
    requirementTypeEnum: 'GARDEN',
  };
  // The office now describes the customer as a buyer, while his stored plan still holds twelve
  // rented houses.
  await office.force({ path: APIS.getOrderDetail, result });
  await act(async () => push('SelectRooms', { orderId }));
  await tick(0);
  await screen.findByText(/^切换房源类型将会丢失现有信息/);
  // Nothing is dropped while the question is open: all 12 rooms stay until 确定, after which the
  // ticked house is the only one.
  expect(screen.getByLabelText('已选12套')).toBeOnTheScreen();
  await tap('确定');
  expect(await screen.findByLabelText('已选1套')).toBeOnTheScreen();
  // The plan is for sale by now, so a second house is added without another question.
  await tick(1);
  expect(await screen.findByLabelText('已选2套')).toBeOnTheScreen();
  await tap('下一步');
  await tap('保存方案');
  await waitFor(() => expect(toasts).toContain('更新成功'));
  const { businessLeaseTypeEnum, roomList } = (await planOf(orderId))!;
  expect(businessLeaseTypeEnum).toBe('BUILDING_SALE');
  expect(roomList).toHaveLength(2);
});

it('asks before it empties a plan, or takes back what the end of a session has cut off', async () => {
  async function openNew() {
    await showScreen('SearchUser');
    await act(async () => push('SelectRooms'));
  }
  await openNew();
  // Nothing is chosen yet, so no question appears and the ticks below work at once.
  await tap('取消选择');
  await tick(0);
  await tick(1);
  await tap('取消选择');
  await tap('取消');
  expect(screen.getByLabelText('已选2套')).toBeOnTheScreen();

  await act(() => logOut());
  await openNew();
  await screen.findByText(/^上次有未保存的看房方案/);
  // The choice of the ended session is only offered. The count stays at 0 until the broker
  // accepts, then it is 2 again.
  expect(screen.getByLabelText('已选0套')).toBeOnTheScreen();
  await tap('确定');
  expect(await screen.findByLabelText('已选2套')).toBeOnTheScreen();
});

it('goes on with shops after the session has ended, and tells of no colleague', async () => {
  const office = practiceOffice();
  async function openPlan() {
    await showScreen('SearchUser', { office });
    const [id] = await customersWithoutPlan();
    // Names a lease but no kind of property, and the broker himself turns to shops below.
    const result = { orderId: id, customerName: '顾清和', businessSegmentsEnum: 'LEASE' };
    await office.force({ path: APIS.getOrderDetail, result });
    await act(async () => push('SelectRooms', { orderId: id }));
    return id;
  }
  await openPlan();
  await tap('商铺租');
  await tick(1);
  await act(() => logOut());

  const id = await openPlan();
  // Unlike a plan without a customer, this one has its choice back without a 确定.
  expect(await screen.findByLabelText('已选1套')).toBeOnTheScreen();
  await tap('下一步');
  await tap('发给客户');
  await waitFor(() => expect(toasts).toContain('方案已保存'));
  expect((await planOf(id))!.businessLeaseTypeEnum).toBe('SHOP_RENT');
});

it('saves and opens the first plan of a customer with one tap', async () => {
  await showScreen('SearchUser');
  const [id] = await customersWithoutPlan();
  await act(async () => push('SelectRooms', { orderId: id }));
  await tick(1);
  await tap('下一步');
  await tap('发给客户');
  await screen.findByText(/长按可移动房源排序/);
  // The customer was known from the start, so nobody is asked for and one tap saves the plan and
  // closes both steps.
  expect(routeNames()).toEqual(['SearchUser', 'GenerateViewingPlan']);
});

it('changes its own plan after a lost answer, and never a plan of others', async () => {
  const office = await showScreen('SearchUser');
  const [id, other] = await customersWithoutPlan();
  await act(async () => push('SelectRooms', { orderId: id }));
  await tick(1);
  await tap('下一步');
  await office.force({ path: `${PLAN}saveLookRoomPlan`, isLost: true });
  await tap('发给客户');
  await waitFor(() => expect(toasts.at(-1)).toMatch(/内容可能已经保存/));
  // Changed after the lost save, so the next tap must bring this reason into the plan that the
  // office already holds.
  await userEvent.type(await screen.findByLabelText('第1套房源的推荐理由'), '近地铁');
  await tap('发给客户');
  await screen.findByText(/长按可移动房源排序/);
  const [room] = (await planOf(id))!.roomList;
  expect(room.reason).toBe('近地铁');

  await act(async () => push('SelectRooms', { orderId: other }));
  await tick(1);
  await tap('下一步');
  const plan = { orderId: other, planId: '', planTitle: '同事的方案', customerDemand: '' };
  const businessLeaseTypeEnum = 'BUILDING_RENT' as const;
  // Stands for a colleague who stores a plan for the same customer while the broker is still in
  // the second step.
  await savePlan({ ...plan, businessLeaseTypeEnum, planStatus: 'CREATE', roomList: [room] });
  await tap('发给客户');
  await waitFor(() => expect(toasts.at(-1)).toBe('该客户已有看房方案'));
});

it('never begins a new plan in the place of one that could not be loaded', async () => {
  const office = practiceOffice();
  // Forced before the screen is shown, because it loads the plan as it opens. It holds for one
  // request, so the retry gets the real plan.
  await office.force({ path: `${PLAN}getLookRoomPlanDetail`, http: 500 });
  await showScreen('SelectRooms', { params: { orderId }, office });
  const retry = await screen.findByText('重新加载');
  expect(screen.queryByText('下一步')).toBeNull();
  await userEvent.press(retry);
  expect(await screen.findByLabelText('已选12套')).toBeOnTheScreen();
});
