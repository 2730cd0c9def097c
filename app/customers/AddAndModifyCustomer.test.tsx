/*
 * Tests the form for new and changed customers, mostly through the screen and in part through the
 * functions that load, follow and send it. A practice office stands in for the server: force sets
 * up its next answer for a path, which may fail, get lost or be held until release, and asked
 * returns the requests it has received. The helpers below press, choose, type and save as a broker
 * would. Many tests depend on the order of these steps, above all on a request having arrived
 * before the back key is pressed.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../core/http/apis';
import { get, post } from '../core/http/request';
import { pressBackKey } from '../core/navigation/hardwareBack';
import { navigationRef, push } from '../core/navigation/navigation';
import { forgetPerson } from '../core/session/person';
import { logOut } from '../core/session/session';
import { breakable } from '../core/tool/texts';
import type { OrderContact } from '../domain/customers/customerOrder';
import { moveClock } from '../testing/moveClock';
import { practiceOffice } from '../testing/practiceOffice';
import { showScreen } from '../testing/showScreen';
import { firstFault } from '../widgets/forms/checks';
import type { CustomerForm } from './form/customerForm';
import { followCustomer } from './form/followCustomer';
import { loadCustomerForm } from './form/loadCustomerForm';
import { infoRows } from './form/rows/infoRows';
import { intentionRows } from './form/rows/intentionRows';
import { customerChecks } from './form/saving/checks';
import { bodyOf, completed } from './form/saving/request';

/**
 * A new customer goes to the first path or to the second, depending on the answer to the question
 * about automatic allocation. Corrections of a stored customer go to the third.
 */
const SAVE = '/security/order/order/saveOrder';
const ALLOCATE = '/security/order/order/saveOrderForAutomaticAllocate';
const UPDATE = '/security/order/order/updateOrder';

const user = userEvent.setup();
/**
 * A text may stand on the screen several times, for instance in a row and in the options opened
 * from it. The last match is the one that is pressed.
 */
const tap = async (text: string) => user.press((await screen.findAllByText(text)).at(-1)!);
const choose = async (row: string, option: string) => {
  await user.press(await screen.findByRole('button', { name: row }));
  await tap(option);
  // Waits until the row itself shows the option, so that the next step does not start from a form
  // that has yet to take it over.
  await waitFor(() =>
    expect(screen.getByRole('button', { name: row })).toHaveAccessibilityValue({ text: option }),
  );
};
const type = async (placeholder: string, text: string) => {
  const box = await screen.findByPlaceholderText(placeholder);
  // Typing adds to what a box holds, so a second call for the same box would otherwise join both
  // texts.
  await user.clear(box);
  await user.type(box, text);
};
/**
 * Without a fault this returns right after the press, and the caller has to wait for the outcome
 * itself.
 */
const save = async (fault?: string) => {
  await user.press(await screen.findByRole('button', { name: '保存' }));
  if (fault) expect(await screen.findByText(fault)).toBeOnTheScreen();
};

/** Fills in whatever the last refused save has asked for. */
async function fillIn(number: string) {
  // Each save expects exactly the next fault, so this helper also pins the order of the checks:
  // name, business, channel, way of contact, number, type of intention, region. Moving a check
  // breaks each test that calls it.
  await save('请输入客户姓名');
  await type('输入客户姓名', '测试客户');
  await save('请选择业务板块');
  await choose('业务板块', '租赁');
  await save('请选择渠道');
  await choose('渠道', '老客户');
  await save('请选择进线方式');
  await choose('进线方式', '400');
  await save('请输入电话号码');
  await type('输入来电号码', number);
  // The industry is filled in without a refused save before it, so its place among the checks is
  // not pinned here.
  await choose('公司行业', '金融/投资');
  await save('请选择意向类型');
  await choose('意向类型', '普通租赁');
  await save('请选择区域');
  for (const place of ['区域', '商圈']) {
    await user.press(await screen.findByRole('button', { name: place }));
    await tap('不限');
    await tap('完成');
  }
}

it('shows one fault after the other, and puts the saved customer on top of the list', async () => {
  const office = await showScreen('CustomerList');
  await act(() => push('AddAndModifyCustomer', { from: '客户列表' }));
  await fillIn('13999990000');
  await user.type(screen.getByLabelText('需求面积最低'), '100');
  await user.type(screen.getByLabelText('总价最低'), '8000');
  // Applies to one answer only. The save after it reaches the working office with the same input,
  // which must have survived the failure.
  await office.force({ path: SAVE, status: 'E0001', message: '服务器忙' });
  await save();
  await tap('否,保存订单');
  expect(await screen.findByText('服务器忙')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('测试客户')).toBeOnTheScreen();

  await save();
  await tap('否,保存订单');
  expect(await screen.findByText('添加成功')).toBeOnTheScreen();
  // The expected text goes through breakable because the list shows it in that form. The area of
  // 100 and the total of 8000 come from the two boxes filled in above.
  expect(await screen.findByText(breakable('租/区域不限/100m²/8000元/月'))).toBeOnTheScreen();
  const { items } = await get(APIS.pageOrderKiv, { orderFollowTypeEnum: 'FOLLOWING' });
  // Reads the list from the office as well, where the new customer has to be the first entry.
  expect(items[0].linkManName).toBe('测试客户');
});

it('changes a new customer whose first answer was lost, and makes no second one', async () => {
  const office = await showScreen('Setting');
  await act(() => push('AddAndModifyCustomer', { from: '客户列表' }));
  await fillIn('13999990001');
  // The office carries out the save but its answer never arrives. That is why the customer can be
  // found below although the form knows of no success.
  await office.force({ path: SAVE, isLost: true });
  await save();
  await tap('否,保存订单');
  await screen.findByText(/内容可能已经保存/);
  const find = async () => (await get(APIS.pageOrderKiv, { keyword: '13999990001' })).items;
  // A colleague has gone on with him already.
  const [{ orderId }] = await find();
  const theirs = await loadCustomerForm({ orderId }, new AbortController().signal);
  // Posted past the open form, which therefore still holds the requirement from before this
  // change.
  await post(UPDATE, bodyOf({ ...theirs, requirement: '要靠近地铁' }, { orderId }));
  await type('输入公司名称', '溪山科技');
  await save();
  expect(await screen.findByText('添加成功')).toBeOnTheScreen();
  // The second save has to change the stored customer. One match shows that no duplicate was made,
  // and the two fields below show that the new company name and the requirement of the colleague
  // both survive.
  expect(await find()).toHaveLength(1);
  const now = await get(APIS.getOrderDetail, { orderId });
  expect(now).toMatchObject({ companyName: '溪山科技', requirement: '要靠近地铁' });
});

describe('a number of a chat that was removed', () => {
  const callerNumber = ['13999990006', '13999990007'];
  const item = { callerNumber, imUserId: 'S-U-1001', roomId: '1001', gardenLeaseTypeEnum: 'BUILDING' };
  // Without an order id the chat opens a new customer, with one its numbers join those of a known
  // customer.
  const open = (orderId?: string) =>
    showScreen('AddAndModifyCustomer', { params: { type: 'dillAddIm', orderId, item } });

  /** Corrects the name while the first save is on its way. Returns the numbers that the second one sends. */
  async function correct(office: Awaited<ReturnType<typeof open>>, path: string, answer?: string) {
    await type('输入客户姓名', '陈晨');
    // Has to be set before the save, or the answer would be back before the name can be corrected.
    await office.force({ path, isHeld: true });
    await save();
    if (answer) await tap(answer);
    // The request must have reached the office before the back key ends the waiting. Otherwise the
    // test might stop a save that was never sent.
    await waitFor(async () => expect(await office.asked(path)).toHaveLength(1));
    await act(async () => pressBackKey());
    await type('输入客户姓名', '陈晨曦');
    await office.release();
    await save();
    // The second save goes to the update path even for a new customer, since the first one has
    // stored him by then. For a known customer both saves go there, so the last request is taken,
    // and the wait for the corrected name rules out the first.
    const sent = async () => (await office.asked(UPDATE)).at(-1)?.body;
    await waitFor(async () => expect(await sent()).toMatchObject({ customerName: '陈晨曦' }));
    const { orderContactSaveFormList } = (await sent()) as { orderContactSaveFormList: OrderContact[] };
    return orderContactSaveFormList.map(({ phone }) => phone);
  }

  it('is not stored with a new customer who is corrected while he is saved', async () => {
    const office = await open();
    await user.press(await screen.findByRole('button', { name: '删除第2个号码' }));
    await choose('渠道', '老客户');
    await choose('公司行业', '餐饮');
    await choose('意向类型', '普通租赁');
    expect(await correct(office, SAVE, '否,保存订单')).toEqual([callerNumber[1]]);
  });

  it('does not come back to a known one either', async () => {
    const office = await open('600014');
    await user.press((await screen.findAllByRole('button', { name: /^删除第/ })).at(-1)!);
    const numbers = await correct(office, UPDATE);
    // A known customer may have other numbers too, so the test looks for these two one by one
    // instead of comparing the whole list.
    expect(numbers).toContain(callerNumber[0]);
    expect(numbers).not.toContain(callerNumber[1]);
  });
});

describe('a new customer whom the office gives to a colleague', () => {
  // Names of the open screens from the bottom of the stack to the top.
  const openNames = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
  // Leaves the form open and usable while the office still holds the answer. The caller decides
  // with release when the customer counts as stored.
  async function stopWaiting(number: string) {
    const office = await showScreen('Setting');
    await act(() => push('AddAndModifyCustomer', { from: '客户列表' }));
    await fillIn(number);
    await office.force({ path: ALLOCATE, isHeld: true });
    await save();
    await tap('是,自动分配');
    await waitFor(async () => expect(await office.asked(ALLOCATE)).toHaveLength(1));
    await act(async () => pressBackKey());
    return office;
  }

  it('takes the broker to no list while he writes something else', async () => {
    const office = await stopWaiting('13999990002');
    await act(() => push('FeedbackForm'));
    await office.release();
    // The broker is on another screen by now, so the message has to say which form and which
    // customer it is about.
    expect(await screen.findByText('新建客户（测试客户）：添加成功')).toBeOnTheScreen();
    // The finished form is taken out from beneath the feedback form, and no customer list is
    // opened on top of what he is writing.
    expect(openNames()).toEqual(['Setting', 'FeedbackForm']);
  });

  it('says why a correction can’t be saved any more, and lets him leave', async () => {
    const office = await stopWaiting('13999990003');
    await type('输入公司名称', '溪山科技');
    await office.release();
    // The correction was typed before the answer came. Now that the customer belongs to a
    // colleague, the save is refused and offers to stay or to leave.
    await save('该客户已自动分配给同事，无法再修改');
    await tap('留在此页');
    expect(screen.getByDisplayValue('溪山科技')).toBeOnTheScreen();
    // Staying does not lift the refusal. The input can still be read, but each further save ends
    // in the same question.
    await save('该客户已自动分配给同事，无法再修改');
    await tap('离开');
    await waitFor(() => expect(openNames()).toEqual(['Setting']));
  });
});

describe('a new customer for a plan', () => {
  const SAVE_PLAN = '/security/lookRoomPlan/lookRoomPlan/saveLookRoomPlan';
  // Expects the page that follows the choice of rooms to be open, and waits for the form so that
  // the caller can type at once.
  async function enterFromPlan() {
    await tap('发给客户');
    await tap('新建客户信息');
    await screen.findByPlaceholderText('输入客户姓名');
  }
  // Unlike fillIn, this chooses neither a business nor a type of intention and answers no question
  // about allocation, and the save still reaches the office.
  async function stopWaiting(number: string) {
    const office = await showScreen('Setting');
    await act(() => push('SelectRooms'));
    await user.press((await screen.findAllByRole('checkbox'))[0]);
    await tap('下一步');
    await enterFromPlan();
    await type('输入客户姓名', '唐小满');
    await choose('渠道', '老客户');
    await choose('进线方式', '400');
    await type('输入来电号码', number);
    await choose('公司行业', '金融/投资');
    for (const place of ['区域', '商圈']) {
      await user.press(await screen.findByRole('button', { name: place }));
      await tap('不限');
      await tap('完成');
    }
    await office.force({ path: SAVE, isHeld: true });
    await save();
    await waitFor(async () => expect(await office.asked(SAVE)).toHaveLength(1));
    await act(async () => pressBackKey());
    return office;
  }

  it('is the one from the form that is open, and no earlier one who is stored late', async () => {
    const office = await stopWaiting('13999990004');
    // The back key in stopWaiting only ended the waiting. This second press leaves the form, and
    // nothing asks about it, as nothing was typed since the save.
    await act(async () => pressBackKey());
    await enterFromPlan();
    await office.release();
    expect(await screen.findByText('新建客户（唐小满）：添加成功')).toBeOnTheScreen();
    // The earlier customer is stored and announced, but the plan belongs to the second form, so no
    // plan may be sent for him.
    expect(await office.asked(SAVE_PLAN)).toHaveLength(0);
  });

  // Each row gives the way in which the broker ends the form and the name that the title of the
  // plan must then carry. leave is declared further down, which works because function
  // declarations are hoisted.
  it.each([
    ['the name that he was given last', () => save(), '唐满'],
    ['the stored name if he leaves without saving the correction', leave, '唐小满'],
  ])('comes with %s', async (_, end, name) => {
    const office = await stopWaiting('13999990005');
    await type('输入客户姓名', '唐满');
    await office.release();
    // The customer is stored by now, but the form holds a correction that is not. The plan has to
    // wait, or it would go out with the old name.
    expect(await office.asked(SAVE_PLAN)).toHaveLength(0);
    await end();
    await waitFor(async () =>
      expect(await office.asked(SAVE_PLAN)).toMatchObject([{ body: { planTitle: `${name}的看房方案` } }]),
    );
  });
  // Here the name was changed after the save, so the back key brings up a question that has to be
  // confirmed.
  async function leave() {
    await act(async () => pressBackKey());
    await tap('确定');
  }
});

it('asks about a number that another customer has, and waits for the answer before it saves', async () => {
  // The plan brings its intention and its places along, so the test has to fill in only the
  // remaining fields.
  const any = { intentionRegionIds: '不限', intentionBusinessAreaIds: '不限' };
  const params = { type: 'plan', planDetail: { intentionType: 'SALE', ...any } };
  const office = await showScreen('AddAndModifyCustomer', { params });
  // Takes a number that the office really has for another customer, so its check answers without
  // being forced.
  const known = (await get(APIS.getOrderDetail, { orderId: '600001' })).customerNumber!;
  const question = `${known}号码已经存在，是否创建重复订单？`;
  await type('输入客户姓名', '测试客户');
  await choose('渠道', '老客户');
  await choose('进线方式', '400');
  await choose('公司行业', '金融/投资');
  await type('输入来电号码', known);
  await screen.findByText(question);
  await tap('否');
  await waitFor(() => expect(screen.getByPlaceholderText('输入来电号码')).toHaveDisplayValue(''));
  // Declining gives up the number alone. What was typed before stays.
  expect(screen.getByDisplayValue('测试客户')).toBeOnTheScreen();

  await type('输入来电号码', known);
  // Pressed right after typing, while the question about the number is still open. No save may go
  // out until it is answered, and the yes then leads to exactly one, without a second press.
  await save();
  await screen.findByText(question);
  expect(await office.asked(SAVE)).toEqual([]);
  await tap('是');
  expect(await screen.findByText('添加成功')).toBeOnTheScreen();
  expect(await office.asked(SAVE)).toHaveLength(1);
});

it('asks only about the number that is still in the form', async () => {
  const office = await showScreen('AddAndModifyCustomer');
  const isKnown = { path: '/security/order/order/checkCallerNumberExist', result: true };
  // Forced answers are used in the order in which they were set. The check of the first number is
  // held, the check of the second is answered at once.
  await office.force({ ...isKnown, isHeld: true });
  await office.force(isKnown);
  await type('输入来电号码', '13999990001');
  await type('输入来电号码', '13999990000');
  await screen.findByText('13999990000号码已经存在，是否创建重复订单？');
  // The held answer now arrives for a number that has already been replaced, and it must not raise
  // a question.
  await office.release();
  expect(screen.queryByText('13999990001号码已经存在，是否创建重复订单？')).toBeNull();
});

it('takes the city from the wanted places, and no places that lie in several cities', async () => {
  await showScreen('CustomerSearch');
  const { signal } = new AbortController();
  const contact = { callerNumber: [], imUserId: 'S-U-1001', gardenLeaseTypeEnum: 'BUILDING' as const };
  // Loads the form as it would open from a chat about the given room, without drawing it.
  const chatAbout = (roomId: string) =>
    loadCustomerForm({ type: 'dillAddIm', item: { ...contact, roomId } }, signal);
  const here = await chatAbout('1001');
  expect(here).toMatchObject({ intentionCityName: '深圳', intentionRegionNames: '福田区' });
  // Finds a room of a building in another city by its name, so that no id has to be written down
  // here.
  const found = await get('/security/room/room/queryBandLookRoomGarden', { keyword: '天禾商务大厦' });
  const abroad = await chatAbout(found![0].id);
  expect(abroad).toMatchObject({
    intentionCityName: '广州',
    intentionCityCode: 'GUANGZHOU',
    intentionRegionNames: '天河区',
    gardens: [{ name: '天禾商务大厦' }],
  });

  // Joins a region of each city into one list. No single city fits both, so the form falls back to
  // 深圳 and also gives up the business areas, although those come from 广州 alone.
  const intentionRegionIds = [here, abroad].map((form) => form.intentionRegionIds).join();
  const planDetail = { intentionRegionIds, intentionBusinessAreaIds: abroad.intentionBusinessAreaIds };
  expect(await loadCustomerForm({ type: 'plan', planDetail }, signal)).toMatchObject({
    intentionCityName: '深圳',
    intentionRegionIds: '',
    intentionBusinessAreaIds: '',
  });
});

it('keeps the wanted region when the office gives its id as a number', async () => {
  const office = await showScreen('CustomerSearch');
  const order = await get(APIS.getOrderDetail, { orderId: '600004' });
  const { intentionRegionIds: id, intentionRegionNames: name } = order;
  // The order holds the id as text and the list of regions now gives it as a number. A strict
  // comparison of the two would lose the choice.
  await office.force({ path: '/openapi/combo/area/queryRegions', result: [{ id: Number(id), name }] });
  await act(() => push('AddAndModifyCustomer', { orderId: '600004' }));
  await user.press(await screen.findByRole('button', { name: '区域' }));
  // The region has to be ticked already when the options open, as completing them without a tick
  // would empty the row.
  expect(await screen.findByRole('checkbox', { name: name!, checked: true })).toBeOnTheScreen();
  await tap('完成');
  await waitFor(() =>
    expect(screen.getByRole('button', { name: '区域' })).toHaveAccessibilityValue({ text: name! }),
  );
});

it('lets nobody save over a customer who failed to load', async () => {
  const office = practiceOffice();
  // Set before the screen is shown, so that it meets the first load of the customer. The reload
  // after it gets the real answer.
  await office.force({ path: APIS.getOrderDetail, status: 'E0001', message: '查询失败' });
  await showScreen('AddAndModifyCustomer', { params: { orderId: '600001' }, office });
  await tap('重新加载');
  // The form must be back with the stored name before anything is saved.
  expect(await screen.findByPlaceholderText('输入客户姓名')).not.toHaveDisplayValue('');
  await save();
  expect(await screen.findByText('修改成功')).toBeOnTheScreen();
});

it('changes nothing about customers that are opened and saved as they are', async () => {
  await showScreen('CustomerSearch');
  const { signal } = new AbortController();
  const read = async (orderId: string) => {
    // Leaves callTimeDesc out of both readings, so a difference in it does not count as a change.
    const { callTimeDesc, ...order } = await get(APIS.getOrderDetail, { orderId, edit: true });
    return order;
  };
  // Every kind of demand, and classes that are closed.
  for (const orderId of [...Array(16).keys(), 50, 75, 90].map((index) => String(600_001 + index))) {
    // The indexes 0 to 15, 50, 75 and 90 give the ids 600001 to 600016, 600051, 600076 and 600091.
    const before = await read(orderId);
    const form = await loadCustomerForm({ orderId }, signal);
    // A stored customer has to pass the checks as he is, or a broker could not save him without
    // changing something else first.
    expect(firstFault(customerChecks, form, [...infoRows, ...intentionRows])).toBeUndefined();
    await post(UPDATE, bodyOf(form, { orderId }));
    // The kind of price is compared with the form and not with the earlier reading, since loading
    // may settle it. All other fields must come back equal.
    expect(await read(orderId)).toEqual({ ...before, orderPriceEnum: form.orderPriceEnum });
  }
});

it('keeps the prices that a broker has entered, and works out the others only after a change', async () => {
  await showScreen('CustomerSearch');
  const [orderId, { signal }] = ['600001', new AbortController()];
  // Plays the parts one after the other, as if the broker had made each change by itself, and
  // hands followCustomer the form before and after it. The result is stored, so each call goes on
  // from the outcome of the one before.
  async function change(...parts: Partial<CustomerForm>[]) {
    const stored = await loadCustomerForm({ orderId }, signal);
    const form = parts.reduce<CustomerForm>(
      (last, part) => followCustomer({ ...last, ...part }, part, last),
      stored,
    );
    await post(UPDATE, bodyOf(completed(form), { orderId }));
    return get(APIS.getOrderDetail, { orderId });
  }
  const entered = { minUnitRent: 80, maxUnitRent: 100, orderPriceEnum: 1 };
  const worth = (minTotalRent: number, maxTotalRent: number) => ({ ...entered, minTotalRent, maxTotalRent });
  const size = { minArea: '100', maxArea: '200' };
  // The totals follow from area and unit rent: 100 × 80 = 8000 and 200 × 100 = 20,000.
  expect(await change(size, { minUnitRent: '80', maxUnitRent: '100' })).toMatchObject(worth(8000, 20_000));
  // Only the area changes, and the entered unit rents stay: 300 × 80 = 24,000 and 400 × 100 =
  // 40,000.
  expect(await change({ minArea: '300', maxArea: '400' })).toMatchObject(worth(24_000, 40_000));
  // He looks at the totals, and puts a wrong digit right.
  const looked = await change(
    { orderPriceEnum: 0 },
    { orderPriceEnum: 1 },
    { minArea: '3' },
    { minArea: '300' },
  );
  // An area of 3 in between would make the lowest total 240. With 300 it is 24,000 again, and the
  // unit rents are still 80 and 100, so neither the look at the totals nor the wrong digit has
  // replaced them.
  expect(looked).toMatchObject(worth(24_000, 40_000));
  // Switching to the totals without entering one is no change of price, so the stored kind is
  // still expected to be 1.
  expect(await change({ orderPriceEnum: 0 }, { companyName: '溪山科技' })).toMatchObject(
    worth(24_000, 40_000),
  );
});

it.each([
  ['on a broken line', { http: 0 }],
  ['after an answer without a yes or a no', { result: null }],
])('knows days later %s which type of customers he may enter', async (_, answer) => {
  const office = await showScreen('CustomerSearch', { as: '13800000004' });
  const typeOfNew = async () => (await loadCustomerForm({}, new AbortController().signal)).customerTypeEnum;
  // This first load gets a proper answer, which is what the app can fall back on later.
  expect(await typeOfNew()).toBe('ONESELF');
  // Three days of 86,400,000 ms each, so the test covers more than a value kept for a short while.
  moveClock(new Date(Date.now() + 3 * 86_400_000));
  const answerSo = () => office.force({ path: '/security/order/order/canChangeCustomerType', ...answer });
  await answerSo();
  expect(await typeOfNew()).toBe('ONESELF');

  // Another broker signs in.
  await forgetPerson();
  // Forced again because the first one is used up. With the remembered answer of the other broker
  // gone, the type falls back to PLATFORM.
  await answerSo();
  expect(await typeOfNew()).toBe('PLATFORM');
  // Gives the tests that follow the real clock back.
  jest.useRealTimers();
});

it('shows the city of a lead, and keeps his region if nobody knows whether it lies there', async () => {
  const office = await showScreen('CustomerSearch');
  const { signal } = new AbortController();
  const { items } = await get('/security/shareclue/shareclue/pageShareClue', {
    currentPage: 1,
    pageSize: 100,
  });
  // Loads the form of each lead on the page, and the search below needs at least one from 广州 among
  // them.
  const leads = await Promise.all(
    items.map(({ id }) => loadCustomerForm({ type: 'SHARE_CLUE', shareClueId: id }, signal)),
  );
  const abroad = leads.find(({ intentionCityName }) => intentionCityName === '广州');
  expect(abroad).toMatchObject({ intentionCityId: '2', intentionCityCode: 'GUANGZHOU' });

  // Nine failures in a row, so that repeated attempts to load the regions fail too. The id of the
  // region then has to be kept unverified.
  await office.force({ path: '/openapi/combo/area/queryRegions', http: 0, times: 9 });
  const item = { clueId: '5', callerNumber: '13812345678', intentionCityId: '2', regionId: '201' };
  expect(await loadCustomerForm({ type: 'dillAdd', item }, signal)).toMatchObject({
    intentionCityName: '广州',
    intentionRegionIds: '201',
  });
});

it('names the wishes that another channel or business takes away, unless he is asked for them', async () => {
  await showScreen('AddAndModifyCustomer');
  await choose('业务板块', '租赁');
  await choose('渠道', '老客户');
  await choose('意向类型', '普通租赁');
  await user.type(screen.getByLabelText('需求面积最低'), '100');
  await user.type(screen.getByLabelText('总价最低'), '8000');
  // This channel takes away the area. The total outlasts it and is cleared only by the change of
  // business below, so each message names what its own step removed.
  await choose('渠道', '其他');
  expect(await screen.findByText('需求面积已清空')).toBeOnTheScreen();
  await choose('业务板块', '售卖');
  expect(await screen.findByText('总价已清空')).toBeOnTheScreen();
});

it('asks before an emptied box deletes a number', async () => {
  await showScreen('CustomerSearch');
  const { items } = await get(APIS.pageOrderKiv, { customerTypeEnum: 'PLATFORM', pageSize: 20 });
  const all = await Promise.all(items.map(({ orderId }) => get(APIS.getOrderDetail, { orderId })));
  const isFound = ({ orderContactEnum }: OrderContact) => orderContactEnum === 'PHONE_FROM_BROKER';
  // Looks for a customer with a number of this kind instead of relying on a fixed id. The test
  // needs at least one on the page.
  const { orderId } = all.find(({ orderContactModels }) => orderContactModels?.some(isFound))!;
  await act(() => push('AddAndModifyCustomer', { orderId }));
  const box = await screen.findByPlaceholderText('输入电话号码');
  const number = box.props.value;
  // Emptying the box deletes nothing yet. Only the save asks, and its question names the number
  // that was there before.
  await user.clear(box);
  await save(`确定删除号码${number}？`);
  await tap('取消');
  // Cancelling puts the number back into its box, so a further save would not delete it.
  expect(await screen.findByDisplayValue(number)).toBeOnTheScreen();
});

it('shows a lead with all that is known of him', async () => {
  const item = { clueId: '5', callerNumber: '+8613812345678', decoration: 'HARDCOVER' };
  await showScreen('AddAndModifyCustomer', { params: { type: 'dillAdd', item } });
  // The prefix +86 is dropped and the middle hidden: 13812345678 keeps its first two and last two
  // digits around seven stars.
  expect(await screen.findByDisplayValue('13*******78')).toBeOnTheScreen();
  expect(screen.getByText('精装修')).toBeOnTheScreen();
});

it('restores the input after the session has ended, with the time at which the customer called', async () => {
  const callTime = () => screen.getByRole('button', { name: '来电时间' }).props.accessibilityValue;
  await showScreen('AddAndModifyCustomer');
  await type('输入客户姓名', '测试客户');
  // Read before the session ends, to be compared with the restored form at the end.
  const called = callTime();
  await act(() => logOut());
  await waitFor(() => expect(screen.queryByPlaceholderText('输入客户姓名')).toBeNull());
  const now = Date.now();
  // Moves the clock on by an hour. A form that simply took the current time would now differ from
  // the noted one, so the comparison below can tell a restored time from a new one.
  jest.spyOn(Date, 'now').mockImplementation(() => now + 3_600_000);
  await showScreen('AddAndModifyCustomer');
  // This may be about another customer.
  await screen.findByText('上次有未保存的内容，是否继续填写？');
  expect(screen.queryByDisplayValue('测试客户')).toBeNull();
  await tap('确定');
  expect(await screen.findByDisplayValue('测试客户')).toBeOnTheScreen();
  expect(callTime()).toEqual(called);
  // Takes the shifted clock away again, so that it does not reach other tests.
  jest.restoreAllMocks();
});
