/*
 * Saves through whole screens, tapped and typed in as a broker would, and checks both what he is
 * told and which requests reached the office. A test prepares an answer with office.force before
 * the tap that needs it. A held answer waits for office.release, which leaves time to stop
 * waiting, leave the form or open another. office.asked lists what was sent to a path, so its
 * length shows whether a save went out once, twice or not at all.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type ImagePickerResult, launchImageLibraryAsync } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { get, post } from '../../../core/http/request';
import { pressBackKey } from '../../../core/navigation/hardwareBack';
import { goBack, navigationRef, push } from '../../../core/navigation/navigation';
import { logOut } from '../../../core/session/session';
import { storage } from '../../../core/storage/storage';
import { showScreen } from '../../../testing/showScreen';

// The mock replaces the whole module. With the empty object, code that reads a preset gets
// undefined instead of an error.
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn(), VideoExportPreset: {} }));

const FOLLOW_UP = '/security/followinfo/followinfo/saveOrderFollowInfo';
const FILES = '/security/upload/file';
const UPDATE = '/security/order/order/updateOrder';
const SAVE = '/security/advice/saveAdvice';

// Otherwise he would be asked about what he has sent in the test before.
beforeEach(async () => {
  // Removes both kinds of keys, those that begin with "typed " and those with "left typed ". Other
  // stored data stays.
  for (const key of await storage.keys()) if (/^(left )?typed /.test(key)) await storage.remove({ key });
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
});

async function pickTwo() {
  const assets = ['1.jpg', '2.jpg'].map((name) => ({
    uri: name,
    file: new File(['-'], name),
    width: 8,
    height: 6,
  }));
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets });
  await userEvent.press(screen.getByText('添加图片'));
  await userEvent.press(await screen.findByText('从相册选择图片'));
}

it('waits for pictures that are still being uploaded, and sends nothing while one has failed', async () => {
  const office = await showScreen('FeedbackForm');
  await userEvent.press(await screen.findByText('技术bug'));
  await userEvent.type(screen.getByLabelText('留言'), '列表很慢');
  // The two answers are used in this order: the first picture is held and the second refused. Once
  // the button for a retry is there, one has failed while the other is still on its way.
  await office.force({ path: FILES, result: '/slow.jpg', isHeld: true });
  await office.force({ path: FILES, status: 'E0001', message: '图片格式不支持' });
  await pickTwo();
  expect(await screen.findByLabelText('重新上传图片')).toBeOnTheScreen();

  // The tap comes while a picture is still on its way, so the save has to wait before it can find
  // out about the failed one.
  await userEvent.press(screen.getByText('提交'));
  expect(screen.getByText('正在上传...')).toBeOnTheScreen();
  await office.release();
  expect(await screen.findByText('1张图片上传失败，请重试或删除')).toBeOnTheScreen();
  expect(await office.asked(SAVE)).toEqual([]);

  // The retry is held as well, so this tap also has to wait, but now nothing has failed when the
  // waiting ends.
  await office.force({ path: FILES, result: '/again.jpg', isHeld: true });
  await userEvent.press(screen.getByLabelText('重新上传图片'));
  await userEvent.press(screen.getByText('提交'));
  await office.release();
  expect(await screen.findByText('提交成功，谢谢反馈~')).toBeOnTheScreen();
  await waitFor(async () =>
    expect((await office.asked(SAVE)).map(({ body }) => body)).toEqual([
      expect.objectContaining({ images: ['/slow.jpg', '/again.jpg'] }),
    ]),
  );
});

it('sends nothing if the phone can’t read a picture for which the save has waited', async () => {
  const office = await showScreen('FeedbackForm');
  await writeAdvice();
  async function pickAndSubmit() {
    // The test decides when and how the album closes. Each call has a promise of its own, so the
    // second pick isn't touched by the first one's failure.
    const album = Promise.withResolvers<ImagePickerResult>();
    jest.mocked(launchImageLibraryAsync).mockReturnValueOnce(album.promise);
    await userEvent.press(screen.getByText('添加图片'));
    await userEvent.press(await screen.findByText('从相册选择图片'));
    // Without this the tap might come before the form knows of the picture, and the save would
    // have nothing to wait for.
    await screen.findByLabelText('正在读取图片');
    await userEvent.press(screen.getByText('提交'));
    return album;
  }
  const broken = await pickAndSubmit();
  await act(async () => broken.reject(new Error('PHPhotosErrorDomain')));
  expect(await screen.findByText('照片或视频读取失败，请重新选择')).toBeOnTheScreen();
  expect(await office.asked(SAVE)).toEqual([]);

  // An album closed without a choice is no failure: nothing is left to wait for, and the save of
  // the same tap goes on.
  const closed = await pickAndSubmit();
  await act(async () => closed.resolve({ canceled: true, assets: null }));
  expect(await screen.findByText('提交成功，谢谢反馈~')).toBeOnTheScreen();
});

it('asks before it drops pictures that are still being uploaded', async () => {
  // The form is pushed onto another screen, so that goBack has somewhere to go and the question
  // can come up.
  const office = await showScreen('Setting');
  await act(async () => push('FeedbackForm'));
  await screen.findByText('技术bug');
  await office.force({ path: FILES, isHeld: true, times: 2 });
  await pickTwo();
  await screen.findAllByLabelText('取消上传图片');
  await act(async () => goBack());
  // This answers the question about leaving, and the broker stays. Both uploads must have survived
  // it, hence the look at the second picture.
  await userEvent.press(await screen.findByText('取消'));
  await office.release();
  expect(await screen.findByLabelText('查看图片2')).toBeOnTheScreen();
});

it('reloads other screens after a save without an answer', async () => {
  const office = await showScreen('CustomerDetails', { params: { orderId: '600014' } });
  await userEvent.press((await screen.findAllByText('跟进')).at(-1)!);
  await userEvent.type(await screen.findByPlaceholderText('请输入跟进信息'), '下周签约');
  // The follow-up is stored although its answer never comes, so the details below, loaded earlier,
  // are out of date.
  await office.force({ path: FOLLOW_UP, isLost: true });
  await userEvent.press(screen.getByText('保存'));
  expect(await screen.findByText('网络超时(504)（内容可能已经保存）')).toBeOnTheScreen();

  await act(async () => goBack());
  await userEvent.press((await screen.findAllByText('确定')).at(-1)!);
  await waitFor(() => expect(screen.queryByPlaceholderText('请输入跟进信息')).toBeNull());
  // The form is gone by now, so this text can only come from the reloaded details.
  expect(await screen.findByText('下周签约')).toBeOnTheScreen();
});

const STILL_SENDING = '仍在提交，有结果会告诉您';
async function writeAdvice() {
  await userEvent.press(await screen.findByText('技术bug'));
  await userEvent.type(screen.getByLabelText('留言'), '列表很慢');
}

// The third entry is what the broker does while he waits. A lost answer ends the waiting by
// itself; a held one needs the back key, which leads to another notice.
it.each([
  ['was lost', { isLost: true }, () => {}, /内容可能已经保存/],
  ['is still on its way', { isHeld: true }, pressBackKey, STILL_SENDING],
])(
  'asks once, and fills nothing in unasked, after a session during which the answer %s',
  async (_, answer, wait, told) => {
    const office = await showScreen('FeedbackForm');
    await writeAdvice();
    await office.force({ path: SAVE, ...answer });
    await userEvent.press(screen.getByText('提交'));
    await act(async () => wait());
    expect(await screen.findByText(told)).toBeOnTheScreen();
    // The session ends with the form still open and its save unanswered. The forced failure
    // belongs to an unrelated request, and the catch keeps it from failing the test.
    await office.force({ path: APIS.getOrderDetail, status: 'E0004' });
    await act(() => get(APIS.getOrderDetail, { orderId: '600014' }).catch(() => {}));
    await act(() => logOut());

    // The same office goes on, so the count at the end covers both sessions.
    await showScreen('FeedbackForm', { office });
    const goOn = await screen.findByText('继续填写');
    expect(screen.getByText(/没有收到回复，可能已经保存/)).toBeOnTheScreen();
    expect(screen.queryByDisplayValue('列表很慢')).toBeNull();
    await userEvent.press(goOn);
    await screen.findByDisplayValue('列表很慢');
    // The broker has been asked when the form opened. A further question here would hold the save
    // up, and the message of success wouldn't come.
    await userEvent.press(screen.getByText('提交'));
    expect(await screen.findByText('提交成功，谢谢反馈~')).toBeOnTheScreen();
    expect(await office.asked(SAVE)).toHaveLength(2);
  },
);

it('asks before a second try if a face check has cut the first one off', async () => {
  const office = await showScreen('FeedbackForm');
  await userEvent.press(await screen.findByText('技术bug'));
  await userEvent.type(screen.getByLabelText('留言'), '列表很慢');
  await office.force({ path: SAVE, isHeld: true });
  await userEvent.press(screen.getByText('提交'));
  // The request must have left before the session is disturbed; otherwise there would be nothing
  // that may already be stored.
  await waitFor(async () => expect(await office.asked(SAVE)).toHaveLength(1));
  await office.force({ path: APIS.getOrderDetail, status: 'E0080' });
  await act(() => get(APIS.getOrderDetail, { orderId: '600014' }).catch(() => {}));

  await userEvent.press(screen.getByText('提交'));
  // With this answer he goes and looks for himself first, so the count stays at one.
  await userEvent.press(await screen.findByText('先去核对'));
  expect(await office.asked(SAVE)).toHaveLength(1);
});

it('closes only its own form when a notification has opened another screen', async () => {
  const office = await showScreen('Setting');
  await act(async () =>
    push('SortFom', { type: 'FOLLOW', title: '转无需求', orderId: '600015', orderFollowType: 'NO_NEED' }),
  );
  await userEvent.type(await screen.findByPlaceholderText('请输入转无需求原因'), '已租');
  await office.force({ path: '/security/order/order/changeOrderFollowType', isHeld: true });
  await userEvent.press(screen.getByText('保存'));
  expect(screen.getByRole('progressbar', { name: '加载中' })).toBeOnTheScreen();
  // The cover belongs to the form that waits. It must not lie over the screen that was opened on
  // top.
  await act(async () => push('Calculator'));
  expect(screen.queryByRole('progressbar', { name: '加载中' })).toBeNull();

  await office.release();
  const names = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
  // The form has been taken out from between the two. Simply going back would have closed the
  // calculator instead.
  await waitFor(() => expect(names()).toEqual(['Setting', 'Calculator']));
});

it('keeps what a colleague has saved while the form was open', async () => {
  const office = await showScreen('AddAndModifyCustomer', { params: { orderId: '600014' } });
  const companyName = await screen.findByPlaceholderText('输入公司名称');
  // The form was loaded before this, so it knows nothing of the contact that is posted next.
  // callTimeDesc is taken out of what is sent back.
  const { callTimeDesc, ...order } = await get(APIS.getOrderDetail, { orderId: '600014', edit: true });
  const contacts = order.orderContactModels!;
  const found = { orderContactEnum: 'PHONE_FROM_BROKER' as const, phone: '13700009999', major: false };
  await post(UPDATE, { ...order, orderContactSaveFormList: [...contacts, found] } as never);

  await userEvent.clear(companyName);
  await userEvent.type(companyName, '溪山科技');
  // Before it sends, the form loads the record again, and this makes that fail. The one request
  // counted below is then the colleague's own.
  await office.force({ path: APIS.getOrderDetail, http: 500 });
  await userEvent.press(screen.getByText('保存'));
  expect(await screen.findByText('服务器错误(500)')).toBeOnTheScreen();
  expect(await office.asked(UPDATE)).toHaveLength(1);
  await userEvent.press(screen.getByText('保存'));
  expect(await screen.findByText('修改成功')).toBeOnTheScreen();

  const saved = await get(APIS.getOrderDetail, { orderId: '600014' });
  expect(saved.companyName).toBe('溪山科技');
  // The name comes from the broker and the last contact from the colleague. A form that sent its
  // old list of contacts would have dropped that one.
  expect(saved.orderContactModels!.map(({ phone }) => phone)).toEqual([
    ...contacts.map(({ phone }) => phone),
    found.phone,
  ]);
});

it('tells other screens and leaves no question when a save succeeds after the broker has left its form', async () => {
  const office = await showScreen('CustomerDetails', { params: { orderId: '600014' } });
  await userEvent.press((await screen.findAllByText('跟进')).at(-1)!);
  await userEvent.type(await screen.findByPlaceholderText('请输入跟进信息'), '下周签约');
  await office.force({ path: FOLLOW_UP, isHeld: true });
  await userEvent.press(screen.getByText('保存'));
  await waitFor(async () => expect(await office.asked(FOLLOW_UP)).toHaveLength(1));
  // The back key first ends just the waiting; the form stays. goBack then leaves it, without a
  // question, as what was entered is already on its way.
  await act(async () => pressBackKey());
  expect(await screen.findByText(STILL_SENDING)).toBeOnTheScreen();
  await act(async () => goBack());
  await waitFor(() => expect(screen.queryByPlaceholderText('请输入跟进信息')).toBeNull());
  await office.release();
  expect(await screen.findByText(/^跟进.*：保存成功$/)).toBeOnTheScreen();
  // The details are told of the save although the form that sent it no longer exists.
  expect(await screen.findByText('下周签约')).toBeOnTheScreen();
});

it('says why a save was refused after the broker has stopped waiting, but not over a question', async () => {
  const office = await showScreen('Setting');
  await act(async () => push('FeedbackForm'));
  await writeAdvice();
  await office.force({ path: SAVE, status: 'E0001', message: '今天的留言已满', isHeld: true });
  await userEvent.press(screen.getByText('提交'));
  await act(async () => pressBackKey());
  // One more character makes the form differ from what was sent, so leaving it leads to a
  // question.
  await userEvent.type(screen.getByLabelText('留言'), '！');
  await act(async () => goBack());
  const stay = await screen.findByText('取消');
  // The refusal arrives while that question is open. It has to wait, and is shown as soon as the
  // broker has chosen to stay.
  await office.release();
  expect(screen.queryByText('今天的留言已满')).toBeNull();

  await userEvent.press(stay);
  expect(await screen.findByText('今天的留言已满')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('知道啦'));
  await userEvent.press(screen.getByText('提交'));
  expect(await screen.findByText('提交成功，谢谢反馈~')).toBeOnTheScreen();
});

it('takes back a correction that waits for the first save, but not what is sent', async () => {
  const office = await showScreen('FeedbackForm');
  await writeAdvice();
  await office.force({ path: SAVE, isHeld: true });
  await userEvent.press(screen.getByText('提交'));
  await userEvent.press(await screen.findByText('不再等待'));
  expect(await screen.findByText(STILL_SENDING)).toBeOnTheScreen();
  await userEvent.type(screen.getByLabelText('留言'), '！');
  await userEvent.press(screen.getByText('提交'));
  // The second save hasn't been sent yet, as it waits for the first. That is why it can be
  // cancelled, while the first could merely be left to itself.
  await userEvent.press(await screen.findByText('取消'));
  expect(await screen.findByText('之前的内容仍在提交，这次的内容尚未提交')).toBeOnTheScreen();
  await office.release();
  expect(await screen.findByText('刚才的内容已经保存，之后的修改尚未保存，请再次提交')).toBeOnTheScreen();
  // The single request is the first one. The correction is still in the form and needs another
  // tap.
  expect(await office.asked(SAVE)).toHaveLength(1);
});

it('offers again what was refused after the broker had left, and fills nothing in unasked', async () => {
  const office = await showScreen('Setting');
  await act(async () => push('FeedbackForm'));
  await writeAdvice();
  await office.force({ path: SAVE, status: 'E0001', message: '今天的留言已满', isHeld: true });
  await userEvent.press(screen.getByText('提交'));
  await waitFor(async () => expect(await office.asked(SAVE)).toHaveLength(1));
  await act(async () => pressBackKey());
  await act(async () => goBack());
  await office.release();
  // The form has been left by now, so the reason is shown over the screen below it.
  expect(await screen.findByText('今天的留言已满')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('知道啦'));

  await act(async () => push('FeedbackForm'));
  // "Not now" leaves the form empty but keeps the draft, which is why the next opening offers it
  // again.
  const notNow = await screen.findByText('暂不');
  expect(screen.queryByDisplayValue('列表很慢')).toBeNull();
  await userEvent.press(notNow);
  await act(async () => goBack());
  await act(async () => push('FeedbackForm'));
  await userEvent.press(await screen.findByText('继续填写'));
  expect(await screen.findByDisplayValue('列表很慢')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('提交'));
  expect(await screen.findByText('提交成功，谢谢反馈~')).toBeOnTheScreen();
});

it.each([
  ['the same form', false],
  ['the form that he has left and opened again', true],
])('stores a correction in %s after the save that was under way, and never before', async (_, isReopened) => {
  const office = await showScreen('Setting');
  const open = () => act(async () => push('AddAndModifyCustomer', { orderId: '600014' }));
  await open();
  const enter = async (text: string) => {
    const name = await screen.findByPlaceholderText('输入公司名称');
    await userEvent.clear(name);
    await userEvent.type(name, text);
    await userEvent.press(screen.getByText('保存'));
  };
  await office.force({ path: UPDATE, isHeld: true });
  await enter('溪山');
  await waitFor(async () => expect(await office.asked(UPDATE)).toHaveLength(1));
  await act(async () => pressBackKey());
  // In the second case the form that sent the first save is gone, so the reopened one has to learn
  // that a save is still under way.
  if (isReopened) {
    await act(async () => goBack());
    await waitFor(() => expect(screen.queryByPlaceholderText('输入公司名称')).toBeNull());
    await open();
    // Here the text that is on its way is filled in without a question, unlike in a form for a new
    // record.
    expect(await screen.findByDisplayValue('溪山')).toBeOnTheScreen();
  }
  await enter('溪山科技');
  // The second save is held back. If both were under way at once, the older name might be stored
  // last.
  expect(await office.asked(UPDATE)).toHaveLength(1);

  await office.release();
  await waitFor(() => expect(screen.queryByPlaceholderText('输入公司名称')).toBeNull());
  const saved = (await office.asked(UPDATE)).map(({ body }) => (body as { companyName: string }).companyName);
  expect(saved).toEqual(['溪山', '溪山科技']);
});

it('asks nothing and sends nothing again once a save without an answer turns out to be stored', async () => {
  const office = await showScreen('Setting');
  await act(async () => push('AddAndModifyCustomer', { orderId: '600014' }));
  const name = await screen.findByPlaceholderText('输入公司名称');
  await userEvent.clear(name);
  await userEvent.type(name, '溪山科技');
  await office.force({ path: UPDATE, isLost: true });
  await userEvent.press(screen.getByText('保存'));
  expect(await screen.findByText(/内容可能已经保存/)).toBeOnTheScreen();
  // The second tap finds the name already stored, so it reports success, and the count below stays
  // at one.
  await userEvent.press(screen.getByText('保存'));
  expect(await screen.findByText('修改成功')).toBeOnTheScreen();
  expect(await office.asked(UPDATE)).toHaveLength(1);
});

it('stores a correction of what has arrived without an answer', async () => {
  const office = await showScreen('Setting');
  await act(async () => push('AddAndModifyCustomer', { orderId: '600014' }));
  const name = await screen.findByPlaceholderText('输入公司名称');
  // The name as it was first loaded. The correction goes back to it, so compared with that first
  // version the form has no changes, although the office now holds another name. It must be sent
  // all the same.
  const before = name.props.value;
  const enter = async (text: string) => {
    await userEvent.clear(name);
    await userEvent.type(name, text);
    await userEvent.press(screen.getByText('保存'));
  };
  await office.force({ path: UPDATE, isLost: true });
  await enter('溪山科技');
  await screen.findByText(/内容可能已经保存/);
  await enter(before);
  expect(await screen.findByText('修改成功')).toBeOnTheScreen();
  expect((await get(APIS.getOrderDetail, { orderId: '600014' })).companyName).toBe(before);
});

it('sends an agreement again if its answer was lost, since nothing in the form tells whether it has arrived', async () => {
  const AGREE = '/security/room/saleRoom/editRoomEntrust';
  const office = await showScreen('Setting');
  await act(async () => push('EntrustLook', { roomKivDetail: { roomNo: 'SF101590', roomId: '101590' } }));
  // The first round gets no answer and the second an ordinary one. Both taps have to send, hence
  // two requests.
  for (const answer of [{ http: 504 }, {}]) {
    await office.force({ path: AGREE, ...answer });
    await userEvent.press(await screen.findByText('委托有效'));
    await screen.findByText(answer.http ? /内容可能已经保存/ : '委托信息修改成功!');
  }
  expect(await office.asked(AGREE)).toHaveLength(2);
});

it('begins the next new record empty while the last one is still being saved', async () => {
  const office = await showScreen('Setting');
  const open = async () => {
    await act(async () => push('FeedbackForm'));
    return screen.findByLabelText('留言');
  };
  await open();
  await writeAdvice();
  await office.force({ path: SAVE, status: 'E0001', message: '今天的留言已满', isHeld: true });
  await userEvent.press(screen.getByText('提交'));
  await waitFor(async () => expect(await office.asked(SAVE)).toHaveLength(1));
  await act(async () => pressBackKey());
  await act(async () => goBack());

  // The new form opens without an offer, as the earlier entry still waits for its answer. The
  // refusal that comes later must not touch what is typed here.
  const next = await open();
  await userEvent.type(next, '地图很慢');
  await office.release();
  await userEvent.press(await screen.findByText('知道啦'));
  expect(next).toHaveDisplayValue('地图很慢');
  await userEvent.press(screen.getByText('技术bug'));
  await userEvent.press(screen.getByText('提交'));
  await screen.findByText('提交成功，谢谢反馈~');
  await act(async () => goBack());
  await open();
  // The successful save of the second entry hasn't removed the refused first one, which is still
  // offered.
  await userEvent.press(await screen.findByText('继续填写'));
  expect(await screen.findByDisplayValue('列表很慢')).toBeOnTheScreen();
});

it('shows what a colleague has made of the same field before anything is stored', async () => {
  const office = await showScreen('Setting');
  await act(async () => push('AddAndModifyCustomer', { orderId: '600014' }));
  const name = await screen.findByPlaceholderText('输入公司名称');
  const { callTimeDesc, ...order } = await get(APIS.getOrderDetail, { orderId: '600014', edit: true });
  const orderContactSaveFormList = order.orderContactModels;
  // Posted after the form was loaded, and for the very field that the broker changes next. This is
  // the one request counted below.
  await post(UPDATE, { ...order, companyName: '远汀贸易', orderContactSaveFormList } as never);
  await userEvent.clear(name);
  await userEvent.type(name, '溪山科技');
  await userEvent.press(screen.getByText('保存'));
  expect(await screen.findByText(/“公司名称”刚被改为 远汀贸易/)).toBeOnTheScreen();
  expect(await office.asked(UPDATE)).toHaveLength(1);
  await userEvent.press(screen.getByText('知道啦'));
  // Having seen the colleague's name, the broker saves again, and now his own one wins.
  await userEvent.press(screen.getByText('保存'));
  expect(await screen.findByText('修改成功')).toBeOnTheScreen();
  expect((await get(APIS.getOrderDetail, { orderId: '600014' })).companyName).toBe('溪山科技');
});
