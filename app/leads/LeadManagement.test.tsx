/*
 * Runs the lead management screen against a simulated office and checks what the broker sees,
 * which screens are open and what was asked. Replies can be forced, refused or held back. Several
 * cases hold a reply with `isHeld`, let the broker do something else and then call `release`,
 * which fixes the order of the tap and the late answer. The pool cases mostly turn on one
 * question: which lead the broker is asked about when he returns to the app.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { emit, listen } from '../core/events';
import { isHeldTouch } from '../core/native/touch/doubleTaps';
import { pressBackKey } from '../core/navigation/hardwareBack';
import { goBack, navigationRef, push } from '../core/navigation/navigation';
import { returnToApp } from '../testing/returnToApp';
import { showScreen } from '../testing/showScreen';

const POOL = '/security/shareclue/shareclue/pageShareClue';
const LOOK_UP = '/security/clue/clue/saveClueContactRecord';
const CHECK = '/security/shareclue/shareclue/checkTransfer';
const TAG = '/security/shareclue/shareclue/updateShareClueByCustomerTag';

const user = userEvent.setup();
/**
 * Each row has the same buttons, so a search for a single one would throw; this waits for at least
 * one and takes the topmost.
 */
const first = async (name: string | RegExp) => (await screen.findAllByRole('button', { name }))[0];
/**
 * Runs from the bottom of the stack to the top, so the last name is the screen in front.
 */
const openNames = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
/** After a call for one. */
const comeBack = () => act(async () => returnToApp());
/**
 * The first entry makes the package tab appear, the second fills it with packages instead of the
 * rules.
 */
const withPackages = { permissionPackge: true, personInfo: { buyCustomerOrder: true } };

it('keeps the switch above an empty list, and says when a house is off the market', async () => {
  const toasts: string[] = [];
  const stop = listen('globalToastShow', ({ text }) => toasts.push(text));
  const office = await showScreen('LeadManagement');
  expect(screen.queryByRole('tab', { name: '潜客包' })).toBeNull();
  const [house] = await screen.findAllByRole('link');
  expect(toasts).toEqual(['共找到46条线索']);

  // `false` with a message is a refusal, and the broker sees the message.
  const path = '/security/room/room/checkRoomInvalid';
  await office.force({ path, result: false, message: '该房源已下架' });
  await user.press(house);
  await waitFor(() => expect(toasts).toContain('该房源已下架'));
  expect(openNames()).toEqual(['LeadManagement']);

  await act(() => emit('customerListRefresh'));
  // One request comes from opening the screen and one from the event. Waiting for both keeps the
  // forced empty reply for the request that the switch makes.
  await waitFor(async () => expect(await office.asked('/security/clue/clue/pageClue')).toHaveLength(2));
  const nobody = { items: [], recordCount: 0, pageCount: 0 };
  await office.force({ path: '/security/clue/clue/pageClue', result: nobody });
  await user.press(screen.getByRole('switch'));
  await screen.findByText('暂无结果');
  // The switch has to outlive the empty result, or the broker couldn't turn the filter off again.
  expect(screen.getByRole('switch')).toBeChecked();
  // Neither the quiet reload nor the empty list announces a count, so the one from the opening
  // stays the only one.
  expect(toasts.filter((text) => text.startsWith('共找到'))).toHaveLength(1);
  stop();
});

it('names a lead by the number that its list shows when it turns invalid late', async () => {
  const toasts: string[] = [];
  const stop = listen('globalToastShow', ({ text }) => toasts.push(text));
  const office = await showScreen('LeadManagement');
  // Matches a masked number such as 13*******78. The toast has to repeat exactly this text, so
  // that the broker can find the lead in his list.
  const shown = (await screen.findAllByText(/^1\d\*+/))[0].props.children as string;
  await user.press(await first('转无效'));
  await user.press(await screen.findByText('无效原因'));
  await user.press(await screen.findByText('中介同行'));
  await user.type(await screen.findByLabelText('备注信息'), '同行');
  const path = '/security/clue/clue/changeClueStatus';
  await office.force({ path, isHeld: true });
  await user.press(screen.getByText('保存'));
  await waitFor(async () => expect(await office.asked(path)).toHaveLength(1));
  // The form is left while its save is still under way, so the answer arrives when only the list
  // is open.
  await act(async () => pressBackKey());
  await act(async () => goBack());
  await office.release();
  await waitFor(() => expect(toasts).toContain(`转无效（${shown}）：操作成功!`));
  stop();
});

it('answers taps in lead packages once, none that came from a chat, and dials over no other screen', async () => {
  // 'STALKER' together with the permission opens the package tab at once, without a tap on it.
  const office = await showScreen('LeadManagement', { params: { ...withPackages, entrance: 'STALKER' } });
  await screen.findByText('福田写字楼潜客包');
  const dials = jest.spyOn(Linking, 'openURL');
  await office.force({ path: LOOK_UP, isHeld: true });
  await user.press(await first('联系客户'));
  // Another screen covers the list before the number arrives, and the late answer must not start a
  // call from there.
  await act(() => push('BundledCluesDetail', { detail: '4101' }));
  await office.release();
  expect(dials).not.toHaveBeenCalled();
  // Now two lead screens are in the stack. The tap below may add only one form, which shows that
  // they don't both answer it.
  await act(() => push('LeadManagement', withPackages));
  const lead = { customerNumber: '13800000009', businessType: 'SHOP_RENT' } as const;
  // A tap from a chat carries an `imUserId` and no customer number; it opens nothing here.
  await act(() => emit('TapCluePrivateButton', { callerNumber: [], imUserId: 'S-U-1001' }));
  expect(openNames().at(-1)).toBe('LeadManagement');
  await act(() => emit('TapCluePrivateButton', lead));
  const below = ['LeadManagement', 'BundledCluesDetail', 'LeadManagement'];
  expect(openNames()).toEqual([...below, 'AddAndModifyCustomer']);
});

it('asks after a call about the lead whose number was looked up last', async () => {
  const office = await showScreen('LeadManagement');
  await user.press(await screen.findByRole('tab', { name: '潜客池' }));
  await first('查看号码');

  // The broker comes back without having called.
  await comeBack();
  expect(screen.queryByText('保存标记')).toBeNull();

  await office.force({ path: LOOK_UP, isHeld: true });
  const [one, other] = screen.getAllByRole('button', { name: '查看号码' });
  // The second tap falls into the look-up of the first, and only one request may reach the office.
  await user.press(one);
  await user.press(other);
  await office.release();
  await screen.findByText(/^呼叫 1700/);
  const looked = await office.asked(LOOK_UP);
  expect(looked).toHaveLength(1);
  await user.press(screen.getByText('取消'));

  // A tap on another row doesn't change which lead the question is about.
  const check = { path: CHECK, result: false, message: '正在联系' };
  // The refusal keeps the form closed, so the pool stays in front for the return to the app.
  await office.force(check);
  await user.press(screen.getAllByRole('button', { name: '转私' })[2]);
  await comeBack();
  await user.press(await screen.findByRole('radio', { name: '放盘' }));
  await user.press(screen.getByText('保存标记'));
  await waitFor(async () => expect(await office.asked(TAG)).toHaveLength(1));
  const { clueId } = looked[0].body as { clueId: string };
  // The look-up calls the lead `clueId` and the tag request calls it `id`; both have to mean the
  // same lead.
  expect((await office.asked(TAG))[0].body).toEqual({ customerTag: 'RELEASE', id: clueId });
  await waitFor(() => expect(screen.queryByText('保存标记')).toBeNull());
  expect(await screen.findByText('放盘')).toBeOnTheScreen();

  // He calls him again, who has his tag, and then looks at the number of another one.
  await user.press(await first('查看号码'));
  await user.press(await screen.findByText(/^呼叫 1700/));
  await user.press(screen.getAllByRole('button', { name: '查看号码' })[1]);
  await user.press(await screen.findByText('取消'));
  await comeBack();
  await user.press(await screen.findByRole('radio', { name: '无需求' }));
  await user.press(screen.getByText('保存标记'));
  await waitFor(async () => expect(await office.asked(TAG)).toHaveLength(2));
  // The first entry is skipped, as it belongs to the look-up before the tag. The second is the
  // lead that was called again, and the third is the one whose number was looked up last, which
  // the question has to be about.
  const [, again, next] = (await office.asked(LOOK_UP)).map(({ body }) => body as { clueId: string });
  expect(again.clueId).toBe(clueId);
  expect((await office.asked(TAG))[1].body).toMatchObject({ id: next.clueId });
});

it('asks after a call without taking the tap that was meant for the next lead', async () => {
  await showScreen('LeadManagement');
  await user.press(await screen.findByRole('tab', { name: '潜客池' }));
  await user.press(await first('查看号码'));
  await user.press(await screen.findByText('取消'));
  // These stay real because promises and React's own work depend on them and would stall under a
  // stopped clock.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  await comeBack();
  // Time goes on by this step with each look at the screen.
  await screen.findByText('保存标记', {}, { interval: 1 });
  // Just after the question has appeared, a touch is held back, and 400 ms later it gets through.
  // A quick tap that was aimed at the next row thus can't press something in the question.
  expect(isHeldTouch({})).toBe(true);
  await act(() => jest.advanceTimersByTime(400));
  expect(isHeldTouch({})).toBe(false);
  jest.useRealTimers();
});

it('goes on asking about a call until its customer has a tag or is saved', async () => {
  await showScreen('LeadManagement');
  await user.press(await screen.findByRole('tab', { name: '潜客池' }));
  await user.press(await first('查看号码'));
  await user.press(await screen.findByText('取消'));
  await comeBack();
  const becomeCustomer = async () => {
    await user.press(await screen.findByText('直接转私>'));
    await screen.findByPlaceholderText('输入客户姓名');
  };

  await becomeCustomer();
  // Leaving the form without saving doesn't settle the call: the next `becomeCustomer` finds its
  // link only if the question is there again.
  await act(async () => goBack());
  await becomeCustomer();
  await user.type(screen.getByPlaceholderText('输入客户姓名'), '测试客户');
  for (const [row, choice] of [
    ['公司行业', '金融/投资'],
    ['意向类型', '普通租赁'],
  ]) {
    await user.press(await screen.findByRole('button', { name: row }));
    await user.press(await screen.findByText(choice));
  }
  await user.press(screen.getByRole('button', { name: '保存' }));
  await user.press(await screen.findByText('否,保存订单'));
  await screen.findByText('添加成功');
  // The customer is saved now, so another return to the app must not bring the question back.
  await comeBack();
  expect(openNames()).toEqual(['LeadManagement']);
  expect(screen.queryByText('保存标记')).toBeNull();
});

it('asks no more about a call whose customer a colleague has taken over', async () => {
  const office = await showScreen('LeadManagement');
  await user.press(await screen.findByRole('tab', { name: '潜客池' }));
  await user.press(await first('查看号码'));
  await user.press(await screen.findByText('取消'));
  await comeBack();
  await user.press(await screen.findByRole('radio', { name: '放盘' }));
  const message = '该线索已被其他经纪人转私';
  // The tag is refused because the lead belongs to somebody else. After the question is closed, a
  // further return must not ask again, though no tag was saved.
  await office.force({ path: TAG, status: 'E0001', message });
  await user.press(screen.getByText('保存标记'));
  await screen.findByText(message);
  await act(async () => pressBackKey());
  await comeBack();
  expect(screen.queryByText('保存标记')).toBeNull();
});

it('shows that it waits for the office before it opens a lead’s form, and opens none that he has given up', async () => {
  const office = await showScreen('LeadManagement');
  await user.press(await screen.findByRole('tab', { name: '潜客池' }));
  await first('转私');
  const [one, other] = screen.getAllByRole('button', { name: '转私' });
  await office.force({ path: CHECK, isHeld: true });
  await user.press(one);
  await screen.findByRole('progressbar', { name: '加载中' });
  // The back key gives up the wait. The reply that is released afterwards must not open the form
  // any more.
  await act(async () => pressBackKey());
  await office.release();
  expect(openNames()).toEqual(['LeadManagement']);

  await user.press(other);
  await waitFor(() => expect(openNames()).toEqual(['LeadManagement', 'AddAndModifyCustomer']));
  const { id } = (await office.lastQuery(CHECK))!;
  // The form has to belong to the second lead, not to the one that was given up.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ shareClueId: id });
});

it('filters the pool by several entries, and shows the counts once they are loaded', async () => {
  const office = await showScreen('LeadManagement');
  // The counts fail while the tab loads. So the first checkbox is found by its bare name, while
  // the next one is matched only with its count of 75.
  await office.force({ path: '/security/shareclue/shareclue/getShareClueCount', status: 'E0001' });
  await user.press(await screen.findByRole('tab', { name: '潜客池' }));
  await first('转私');
  await user.press(await first('线索级别'));
  await user.press(await screen.findByRole('checkbox', { name: 'A级线索' }));
  await user.press(await screen.findByRole('checkbox', { name: /^C级线索 \(75\)/ }));
  await waitFor(async () =>
    expect((await office.lastQuery(POOL))?.clueLevels).toEqual(['LEVEL_A_CLUE', 'LEVEL_C_CLUE']),
  );
  expect(await first('多选')).toBeOnTheScreen();

  await office.force({ path: POOL, status: 'E0001', message: '稍后再试' });
  await user.press(screen.getByRole('checkbox', { name: '不限' }));
  // The leads that he has seen before stay.
  expect(await screen.findByText('稍后再试')).toBeOnTheScreen();
  expect(await first('转私')).toBeOnTheScreen();
  // Without a limit the field is left out of the query instead of being sent as an empty list.
  expect((await office.lastQuery(POOL))?.clueLevels).toBeUndefined();
});
