/*
 * Tests the home page as the broker sees it, against a practice office that answers its requests.
 * `showScreen` draws the page and returns the office. A test then forces an answer (changed,
 * failed, held back or lost), acts on the page, and checks both the texts on the screen and the
 * requests that the office was asked. Where the first load matters, the office is made and
 * prepared before the page is shown.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { recordChanged } from '../../business/recordChanged';
import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { pressBackKey } from '../../core/navigation/hardwareBack';
import { goBack, navigationRef } from '../../core/navigation/navigation';
import { storage } from '../../core/storage/storage';
import { moveClock } from '../../testing/moveClock';
import { practiceOffice } from '../../testing/practiceOffice';
import { returnToApp } from '../../testing/returnToApp';
import { showScreen } from '../../testing/showScreen';

const ORDER = '/security/order/order/';
const TODOS = '/security/todo/todo/';

/**
 * Waits until the text has appeared, then presses one of its matches, counted from 0 in the order
 * of the page. Without an index it is the first one.
 */
const press = async (text: string | RegExp, index = 0) =>
  userEvent.press((await screen.findAllByText(text))[index]);

// Screens of earlier tests would react when the phone wakes up, and their clocks would never stop.
beforeEach(() => void jest.mocked(AppState.addEventListener).mockClear());

it('finishes a to-do from its card, which then disappears', async () => {
  const office = await showScreen('TabHome');
  await press('接受');
  expect(await screen.findByText('接受成功')).toBeOnTheScreen();
  // There were two offers. One card left means that the accepted one has gone and the other was
  // not touched.
  await waitFor(() => expect(screen.getAllByText('合作确认')).toHaveLength(1));

  await press('拒绝');
  await screen.findByText('确认拒绝这个合作吗？');
  // The one request is that of the acceptance. The refusal waits for the confirmation below.
  expect(await office.asked(ORDER + 'cooperationAcceptOrReject')).toHaveLength(1);
  await press('确定');
  await waitFor(() => expect(screen.queryByText('合作确认')).toBeNull());
  // The order matters: the acceptance was sent first, with `true`, then the refusal, with `false`.
  expect((await office.asked(ORDER + 'cooperationAcceptOrReject')).map(({ body }) => body)).toEqual([
    expect.objectContaining({ operation: true }),
    expect.objectContaining({ operation: false }),
  ]);
});

it('lets the broker stop waiting for a to-do, and tells him how it has ended', async () => {
  const ANSWER = ORDER + 'cooperationAcceptOrReject';
  const office = await showScreen('TabHome');
  await screen.findAllByText('接受');
  // Holds back the answer of one path, so that the acceptance stops at that step, and then leaves
  // the waiting with the back key. The progress bar has to appear first, or the key would be
  // pressed before there is anything to leave.
  async function acceptWhileHeld(path: string) {
    await office.force({ path, isHeld: true });
    await press('接受');
    await screen.findByRole('progressbar', { name: '加载中' });
    await act(async () => pressBackKey());
    expect(screen.queryByRole('progressbar', { name: '加载中' })).toBeNull();
  }
  // Accepting first loads the offers again. If he stops waiting at this step, nothing has been
  // submitted, and the late answer must not submit it after all.
  await acceptWhileHeld(APIS.pageTodoForCooperation);
  await office.release();
  expect(await office.asked(ANSWER)).toHaveLength(0);

  // This time the acceptance itself is on its way and can't be taken back. So he is told that it
  // goes on, and later how it ended, with the customer named because he may be busy with something
  // else by then.
  await acceptWhileHeld(ANSWER);
  expect(await screen.findByText('仍在提交，有结果会告诉您')).toBeOnTheScreen();
  await office.release();
  expect(await screen.findByText(/^客户.+的合作：接受成功$/)).toBeOnTheScreen();
});

it('asks again before he accepts a share that the owner has changed meanwhile', async () => {
  const office = await showScreen('TabHome');
  await screen.findAllByText('接受');
  // Taken from the office after the page has loaded its cards, so the copy below differs from what
  // he sees in one field alone.
  const [offer] = (await get(APIS.pageTodoForCooperation, {}))!;
  const changed = { ...offer, jsonStr: { ...offer.jsonStr, oriration: 90 } };
  // Forced for two requests. The card on the screen keeps the old facts, and the difference shows
  // when he presses.
  await office.force({ path: APIS.pageTodoForCooperation, result: [changed], times: 2 });
  await press('接受');
  await screen.findByText('合作信息已修改，是否接受？');
  // The question comes before the answer is sent, so there must be no request yet.
  expect(await office.asked(ORDER + 'cooperationAcceptOrReject')).toHaveLength(0);
  await press('确定');
  await screen.findByText('接受成功');
});

it('asks whether the broker came along on a card that opens nothing', async () => {
  // Made before the page, so that the forced to-do is already there at the first load.
  const office = practiceOffice();
  const todo = {
    todoId: '1',
    todoTypeEnum: 'AFFIRM_BAND_LOOK',
    todoTypeEnumDesc: '陪看待确认',
    jsonStr: { bandLookId: '7' },
  };
  await office.force({ path: ORDER + 'pageTodoForAppBandLook', result: [todo] });
  await showScreen('TabHome', { office });
  expect(await screen.findByText('陪看待确认')).toBeOnTheScreen();
  // The card shows its title but is not itself a button. It would otherwise be announced as one
  // that does nothing.
  expect(screen.queryByRole('button', { name: /陪看待确认/ })).toBeNull();
});

it('says that a cancellation without an answer may have worked, and removes the card', async () => {
  const office = await showScreen('TabHome');
  const todos = (await get(APIS.pageTodoForAppBandLook)) ?? [];
  // Counted from the data of the office, so that the test doesn't depend on how many viewings it
  // holds.
  const before = todos.filter(({ todoTypeEnum }) => todoTypeEnum === 'APPOINT_BAND_LOOK').length;
  // The lower cards are drawn a little later.
  await waitFor(() => expect(screen.getAllByText('带看待完成')).toHaveLength(before));
  // The answer gets lost, so the app can't know whether the viewing was cancelled.
  await office.force({ path: APIS.cancelBandLook, isLost: true });
  await press('取消');
  await press('是');
  expect(await screen.findByText('网络超时(504)（操作可能已经成功）')).toBeOnTheScreen();
  // `queryAllByText` gives an empty list where `getAllByText` would throw, which matters if there
  // was just one such card.
  await waitFor(() => expect(screen.queryAllByText('带看待完成')).toHaveLength(before - 1));
});

it('begins the new year at midnight, though the app stays open', async () => {
  const office = practiceOffice();
  // Months count from 0, so 11 is December: ten minutes before midnight on the last day of 2026.
  moveClock(new Date(2026, 11, 31, 23, 50));
  await showScreen('TabHome', { office });
  // The period of each request for the month's figures, in the order in which they were sent.
  const months = async () =>
    (await office.asked(APIS.queryHomeQuantification)).map(({ query }) => [query.startTime, query.endTime]);
  await waitFor(async () => expect(await months()).toEqual([['2026-12-01', '2026-12-31']]));

  // How often the house figures and the unread messages have been asked for. The test compares
  // later counts with the first ones, so the number of requests at the start doesn't matter.
  const counts = async () =>
    Promise.all(
      [APIS.getRoomStatisticsForTop, APIS.allNotifyUnReadCount].map(
        async (path) => (await office.asked(path)).length,
      ),
    );
  const [houses, messages] = await counts();
  // The house figures will fail at the change of day, while the messages load normally. This tells
  // a new try apart from a general reload.
  await office.force({ path: APIS.getRoomStatisticsForTop, http: 500 });
  await act(async () => moveClock(new Date(2027, 0, 1, 0, 10)));
  // On the first of the month the period begins and ends on the same day.
  await waitFor(async () => expect((await months()).at(-1)).toEqual(['2027-01-01', '2027-01-01']));
  // The new day also loads what others have changed, and goes on trying.
  expect(await counts()).toEqual([houses + 1, messages + 1]);
  // A minute later the failed house figures are asked for again, which makes two more than at the
  // start. The messages had succeeded and stay at one more.
  await act(async () => moveClock(new Date(2027, 0, 1, 0, 11)));
  await waitFor(async () => expect(await counts()).toEqual([houses + 2, messages + 1]));
  // Gives the real timers back to the tests that follow.
  jest.useRealTimers();
});

it('shows each to-do: offers first, then houses and plans, and all viewings whenever they are', async () => {
  // A viewing some days from now; a day has 86,400,000 milliseconds. With -1 it was due yesterday,
  // with 1 it is due tomorrow.
  const viewing = (todoTypeEnumDesc: string, daysAhead: number) => ({
    todoId: todoTypeEnumDesc,
    todoTypeEnum: 'APPOINT_BAND_LOOK',
    todoTypeEnumDesc,
    jsonStr: { bandLookTime: { time: Date.now() + daysAhead * 86_400_000 } },
  });
  const items = [1, 2, 3, 4].map((todoId) => ({
    todoId,
    typeEnum: 'LOOK_ROOM_PLAN_ORDER',
    title: `待办${todoId}`,
  }));
  // One viewing of yesterday, two of today and one of tomorrow. The numbers go on from the four
  // plans above, so the expected order is simply 1 to 8.
  const viewings = [viewing('待办5', -1), viewing('待办6', 0), viewing('待办7', 0), viewing('待办8', 1)];
  const office = practiceOffice();
  // Held back, so that the viewings, which belong below, are answered before the group above them.
  await office.force({ path: TODOS + 'pageTodo', result: { items }, isHeld: true });
  await office.force({ path: ORDER + 'pageTodoForAppBandLook', result: viewings });
  await showScreen('TabHome', { office });
  await screen.findAllByText('合作确认');
  // The viewings have to wait for the held group. If they were shown at once, they would move down
  // when it arrives, perhaps just as he presses one.
  expect(screen.queryByText('待办5')).toBeNull();
  await office.release();
  await screen.findByText('待办8');
  // The titles as they stand on the page from top to bottom. The pattern takes a single digit,
  // which is enough for eight to-dos.
  const titles = screen.getAllByText(/^(合作确认|待办\d)$/).map(({ props }) => props.children);
  expect(titles).toEqual([
    '合作确认',
    '合作确认',
    ...[1, 2, 3, 4, 5, 6, 7, 8].map((number) => `待办${number}`),
  ]);
});

it('leaves out a to-do that came without its facts, and shows the others', async () => {
  const office = practiceOffice();
  // `jsonStr` carries the facts of a to-do. Here it is `null`, and the same to-do is sent in two
  // lists, since each of them has to cope with it.
  const empty = {
    todoId: '1',
    todoTypeEnum: 'AFFIRM_BAND_LOOK',
    todoTypeEnumDesc: '陪看待确认',
    jsonStr: null,
  };
  // The same to-do with another id and with its facts. It has the same title, so one match below
  // means that the empty one was left out.
  const whole = { ...empty, todoId: '2', jsonStr: { bandLookId: '7' } };
  await office.force({ path: ORDER + 'pageTodoForCooperation', result: [empty] });
  await office.force({ path: ORDER + 'pageTodoForAppBandLook', result: [empty, whole] });
  await showScreen('TabHome', { office });
  expect(await screen.findAllByText('陪看待确认')).toHaveLength(1);
  await screen.findAllByText('去处理');
  expect(screen.queryByText('合作确认')).toBeNull();
  expect(screen.queryByText('很不幸，您探索了一个未知领域')).toBeNull();
});

it('says nothing of to-dos that he has no right to see, and shows the others', async () => {
  const office = practiceOffice();
  // A refusal for lack of rights, in one of the lists. The viewings come from another request and
  // must still appear.
  await office.force({ path: TODOS + 'pageTodo', status: 'E0007', message: '无权限' });
  await showScreen('TabHome', { office });
  await screen.findAllByText('带看待完成');
  expect(screen.queryByText('您没有权限')).toBeNull();
});

it('renews his card, by which customers know him, when he comes back to the app', async () => {
  const office = await showScreen('TabHome');
  await screen.findAllByText('合作确认');
  const card = { personName: '林知远' };
  // Forced after the page has loaded, so this card can reach the storage only by a request made
  // when he returns.
  await office.force({ path: APIS.selectWechatCard, result: card });
  await act(async () => returnToApp());
  await waitFor(async () => expect(await storage.load({ key: 'wechatCard' })).toEqual(card));
});

/**
 * Titles of two kinds of to-do. `getAllByText` throws if there are none, so the callers need at
 * least one that remains.
 */
const generalTodos = () => screen.getAllByText(/转无效待确认|看房方案已确认/);

/** The to-do of a plan that a customer has confirmed, and how many to-dos there are. */
async function confirmedPlan() {
  await screen.findAllByText('看房方案已确认');
  const todos = generalTodos();
  // The place among these titles also serves as the index of the button to press. This holds as
  // long as each of these cards has one button with that text and no card above them has one.
  const place = todos.findIndex(({ props }) => props.children === '看房方案已确认');
  return { handle: () => press('去处理', place), count: todos.length };
}

it('keeps a confirmed plan as a to-do until the plan can be opened', async () => {
  const office = await showScreen('TabHome');
  const { handle, count } = await confirmedPlan();
  // The plan can't be loaded, but for a reason that may pass, so the to-do must remain. The same
  // button is pressed again below.
  await office.force({ path: ORDER + 'getOrderDetail', status: 'E0001', message: '客户不存在' });
  await handle();
  expect(await screen.findByText('客户不存在')).toBeOnTheScreen();

  // The broker leaves the page before the plan is loaded.
  await office.force({ path: ORDER + 'getOrderDetail', isHeld: true });
  await handle();
  await userEvent.press(screen.getByRole('tab', { name: '客户' }));
  await office.release();
  // The home page is now behind another tab, so its button is found only with hidden elements
  // included. Waiting until it is no longer busy makes sure that the late answer has been dealt
  // with before the checks.
  const hidden = { name: '去处理', busy: true, includeHiddenElements: true };
  await waitFor(() => expect(screen.queryByRole('button', hidden)).toBeNull());
  await userEvent.press(screen.getByRole('tab', { name: '首页' }));
  // Neither the failed try nor the one he walked away from may finish the to-do, because he hasn't
  // seen the plan.
  expect(await office.asked(TODOS + 'updateTodoStatus')).toHaveLength(0);

  // Whether the office tells that the to-do is finished or not, the broker sees the plan.
  await office.force({ path: TODOS + 'updateTodoStatus', isLost: true });
  await handle();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('GenerateViewingPlan'));
  // Sent once, and for the plan that did open. The lost answer is not reported to him, since he
  // has what he wanted.
  await waitFor(async () => expect(await office.asked(TODOS + 'updateTodoStatus')).toHaveLength(1));
  expect(screen.queryByText('网络超时(504)')).toBeNull();
  await act(async () => goBack());
  // The card is gone even though the office never confirmed that the to-do is finished.
  await waitFor(() => expect(generalTodos()).toHaveLength(count - 1));
});

it('finishes the to-do of a confirmed plan that he may no longer see, and says why', async () => {
  const office = await showScreen('TabHome');
  const { handle, count } = await confirmedPlan();
  // Unlike a failure that may pass, a missing right means that he can never open this plan from
  // here. A to-do that stayed would be one he couldn't finish.
  await office.force({ path: ORDER + 'getOrderDetail', status: 'E0007', message: '该客户已转给同事' });
  await handle();
  expect(await screen.findByText('该客户已转给同事')).toBeOnTheScreen();
  await waitFor(() => expect(generalTodos()).toHaveLength(count - 1));
});

it('no longer shows what was settled elsewhere when the broker comes back, or by a house that has changed', async () => {
  const office = await showScreen('TabHome');
  await screen.findAllByText('看房方案已确认');
  // Stands for a colleague or another device having settled the to-dos. It applies to the next
  // load, and the one after it gets the usual list again.
  await office.force({ path: TODOS + 'pageTodo', result: { items: [] } });
  await userEvent.press(screen.getByRole('tab', { name: '客户' }));
  await userEvent.press(screen.getByRole('tab', { name: '首页' }));
  await waitFor(() => expect(screen.queryByText('看房方案已确认')).toBeNull());

  // A changed house makes the list load without his leaving the page. That the plans are back
  // proves that there was a new request.
  await act(async () => recordChanged.house());
  expect(await screen.findAllByText('看房方案已确认')).not.toHaveLength(0);
});

it('loads figures that have failed when the broker comes back, and doesn’t call houses none until then', async () => {
  const office = practiceOffice();
  const figures = [APIS.getRoomStatisticsForTop, APIS.queryHomeQuantification];
  // Both kinds of figures fail at the first load, before the page is shown.
  for (const path of figures) await office.force({ path, http: 500 });
  await showScreen('TabHome', { office });
  expect(await screen.findByText('24小时新上租--套，售--套')).toBeVisible();
  // The two parts fail differently: the house figures show dashes, while the card of the month is
  // left out until it has something to show.
  expect(screen.queryByText('本月量化')).toBeNull();
  await userEvent.press(screen.getByRole('tab', { name: '客户' }));
  await userEvent.press(screen.getByRole('tab', { name: '首页' }));
  expect(await screen.findByText(/^24小时新上租\d+套，售\d+套$/)).toBeVisible();
  expect(await screen.findByText('本月量化')).toBeVisible();
});

it('has closed its menu when the broker comes back', async () => {
  await showScreen('TabHome');
  await userEvent.press(await screen.findByRole('button', { name: '新增' }));
  expect(screen.getByRole('button', { name: '录客' })).toBeOnTheScreen();
  // He leaves while the menu is still open and without choosing anything from it.
  await userEvent.press(screen.getByRole('tab', { name: '客户' }));
  await userEvent.press(screen.getByRole('tab', { name: '首页' }));
  expect(await screen.findByRole('button', { name: '新增' })).toBeOnTheScreen();
});

it('refuses a tool that the broker may not use, and shows what is new in the others', async () => {
  // Signs in as another broker, who lacks the rights for the tools pressed below.
  await showScreen('TabHome', { as: '13800000002' });
  await press('数据盘');
  expect(await screen.findByText('您还没有查看数据盘的权限')).toBeOnTheScreen();
  await press('客户管理');
  expect(await screen.findByText('您还没有查看客户管理的权限')).toBeOnTheScreen();
  // Without lead packages the visitors are among the large tools.
  expect(screen.queryByText('潜客包')).toBeNull();
});
