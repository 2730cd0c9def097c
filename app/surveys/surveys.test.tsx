/*
 * Takes a broker through the survey form and the pages that lead to it, and checks mainly what is
 * sent to saveAppointImg. A test first sets the answers of the office with force, then opens a
 * screen and taps through it by visible text or label. Answers forced for one path are used up in
 * the order they were set, so a record can look one way when the form opens and another when it is
 * handed in.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { APIS } from '../core/http/apis';
import { get } from '../core/http/request';
import { goBack, push } from '../core/navigation/navigation';
import type { RoomRecord } from '../domain/houses/roomRecord';
import { showScreen } from '../testing/showScreen';

/**
 * A page beneath the front one can stay mounted and hold the same text. The last match belongs to
 * the page on top.
 */
const tap = async (text: string) => userEvent.press((await screen.findAllByText(text)).at(-1)!);

/**
 * Opens the form for a house that this broker has surveyed. It has a stored video. `later` is what colleagues
 * change until he saves.
 */
async function openForm(part: Partial<RoomRecord> = {}, later: Partial<RoomRecord> = {}) {
  // Setting lies beneath the form, so a test can tell by its texts that the form has closed.
  const office = await showScreen('Setting');
  const house = await get(APIS.getRoomKivDetail, { roomId: '100002' });
  const videoModel = { videoUrl: '/old.mp4' };
  const appointData = { ...house, videoModel, ...part };
  // A part with an appointId makes the record an appointment, which is loaded from another path
  // than a house.
  const path = 'appointId' in part ? APIS.getAppointDetail : APIS.getRoomKivDetail;
  // The first load sees the record as it was. The next nine see it with the changes of colleagues
  // merged in.
  await office.force({ path, result: appointData });
  await office.force({ path, result: { ...appointData, ...later }, times: 9 });
  await act(async () => push('ReserveForm', { appointData, type: 'update' }));
  expect(await screen.findByText('提交审核')).toBeOnTheScreen();
  return office;
}

it('keeps the form if the survey was not accepted, and closes it if none is needed', async () => {
  const office = await openForm();
  await office.force({ path: APIS.saveAppointImg, result: false });
  await tap('提交审核');
  expect(await screen.findByText('提交失败')).toBeOnTheScreen();

  // This status means that no survey is needed any more: the message is shown and the form closes.
  // The sign-out text belongs to the Setting page beneath it.
  await office.force({ path: APIS.saveAppointImg, status: 'G1022', message: '该房源已有实勘' });
  await tap('提交审核');
  expect(await screen.findByText('该房源已有实勘')).toBeOnTheScreen();
  expect(await screen.findByText('退出登录')).toBeOnTheScreen();
  expect(screen.queryByText('提交审核')).toBeNull();
});

/**
 * expect.anything() matches neither null nor undefined, so a videoUrl of null counts as no video
 * too.
 */
const NO_VIDEO = expect.not.objectContaining({ videoUrl: expect.anything() });

// In the second case the record already holds /new.mp4 when the form is handed in. The deletion
// was meant for /old.mp4, so the new video is sent along and the reason is dropped.
it.each<[string, Partial<RoomRecord>, object]>([
  ['for a reason', {}, { appointVideoModel: NO_VIDEO, deleteVideoReason: '拍到了车牌' }],
  [
    'but not the one that a colleague has put in its place',
    { videoModel: { videoUrl: '/new.mp4' } },
    { appointVideoModel: { videoUrl: '/new.mp4' }, deleteVideoReason: null },
  ],
])('deletes a stored video at once, %s', async (_, later, sent) => {
  const office = await openForm({}, later);
  await userEvent.press(screen.getByLabelText('实勘视频'));
  await userEvent.press(await screen.findByLabelText('删除视频1'));
  // Without a reason this tap only brings up the request for one. The video goes after the second
  // tap, once a reason is typed.
  await tap('确认删除');
  expect(await screen.findByText('请输入删除理由')).toBeOnTheScreen();
  await userEvent.type(screen.getByPlaceholderText('请输入删除理由'), '拍到了车牌');
  await tap('确认删除');
  await waitFor(() => expect(screen.queryByLabelText('删除视频1')).toBeNull());
  await act(async () => goBack());

  await tap('提交审核');
  await waitFor(async () =>
    expect((await office.asked(APIS.saveAppointImg)).at(0)?.body).toMatchObject(sent),
  );
});

it('keeps his own video when he deletes the one that a colleague has added meanwhile', async () => {
  // The stored video comes second in the saved list. It is therefore video 2 that asks for a
  // reason, and his own keeps place 1.
  await showScreen('MyUploadFile', {
    params: {
      ...{ record: '1', event: 'none', fileType: 'video' },
      appointData: { videoModel: { videoUrl: '/colleagues.mp4' } },
      saveData: { videos: [{ videoUrl: '/own.mp4' }, { videoUrl: '/colleagues.mp4' }] },
    },
  });
  await userEvent.press(await screen.findByLabelText('删除视频2'));
  await userEvent.type(await screen.findByPlaceholderText('请输入删除理由'), '重复');
  await tap('确认删除');
  await waitFor(() => expect(screen.queryByLabelText('查看视频2')).toBeNull());
  expect(screen.getByLabelText('查看视频1')).toBeOnTheScreen();
});

it('keeps the photos of a completed survey when all others are deleted', async () => {
  const photos = ['1', '2', '3'].map((name) => ({ imgUrl: name, appointImageTypeEnum: 'OFFICE' }));
  // Only this photo is marked as accepted, so it gets no delete button and outlives the deletion
  // of all others.
  const done = { ...photos[0], remark: 'COMPLETE', diabled: true };
  await openForm({ appointImageModel: [done, ...photos.slice(1)], completeSign: true } as never);
  await userEvent.press(screen.getByLabelText('实勘图片'));
  expect(await screen.findByLabelText('查看图片3')).toBeOnTheScreen();
  expect(screen.queryByLabelText('删除图片1')).toBeNull();

  await tap('全部删除');
  expect(await screen.findByText(/^已通过审核的图片会保留/)).toBeOnTheScreen();
  await tap('是');
  await waitFor(() => expect(screen.queryByLabelText('查看图片2')).toBeNull());
  expect(screen.getByLabelText('查看图片1')).toBeOnTheScreen();
  // With nothing left that may be deleted, the button for it has to go as well.
  expect(screen.queryByText('全部删除')).toBeNull();
});

it('hands in no refused photo that the broker has deleted, though earlier ones were accepted', async () => {
  const photos = ['1', '2', '3', '4'].map((name) => ({
    imgUrl: name,
    appointImageTypeEnum: 'OFFICE',
    cover: name === '1',
    remark: 'COMPLETE',
  }));
  // The blank remark sets this photo apart from the four accepted ones. It stands fifth, hence the
  // label used to delete it.
  const refused = { imgUrl: 'refused', appointImageTypeEnum: 'OFFICE', remark: '' };
  const appointment = { appointId: '1', appointStatusEnum: 'AUDIT_REJECT', completeSign: true };
  const office = await openForm({
    ...appointment,
    officePattern: 1,
    openPattern: 0,
    appointImageModel: [...photos, refused],
  } as never);
  await userEvent.press(screen.getByLabelText('实勘图片'));
  await userEvent.press(await screen.findByLabelText('删除图片5'));
  await tap('是');
  await waitFor(() => expect(screen.queryByLabelText('查看图片5')).toBeNull());
  await tap('保存');
  await tap('提交审核');
  await waitFor(async () => expect(await office.asked(APIS.saveAppointImg)).toHaveLength(1));
  // toMatchObject compares arrays with their length, so a fifth photo among those sent would fail.
  // The deleted one must turn up in the log instead.
  expect((await office.asked(APIS.saveAppointImg))[0].body).toMatchObject({
    appointImageModel: photos,
    removeAppointImageLog: [refused],
  });
});

it('offers a new survey when the house is loaded, and says if a message has no house', async () => {
  const relateInfo = JSON.stringify({ roomId: '101833', roomTentSaleType: 'RENT', appointId: '5101833' });
  const office = await showScreen('Setting');
  // Only the first load of the house fails; the tap on the retry text gets a normal answer.
  await office.force({ path: APIS.getRoomKivDetail, status: 'E0001', message: '系统繁忙' });
  await act(async () => push('AuditDetails', { msgItem: { relateInfo } }));
  await tap('房源加载失败，点击重试');
  await tap('上传实勘');
  expect(await screen.findByText('提交审核')).toBeOnTheScreen();

  // A single brace is not valid JSON, so there is no house to load and the page has to say so.
  await act(async () => push('AuditDetails', { msgItem: { relateInfo: '{' } }));
  expect(await screen.findByText('无法读取这条消息的内容')).toBeOnTheScreen();
});

const refusal = { relateInfo: '{"roomId":"101833","roomTentSaleType":"RENT","appointId":"5101833"}' };
// Each case holds a function, because a page can be pushed only after the test has shown a screen.
// The last column lists taps needed before the upload button can be reached: the house page keeps
// it behind a menu.
it.each([
  ['the message that a survey was refused', () => push('AuditDetails', { msgItem: refusal }), []],
  ['the page of a house without a surveyor', () => push('HouseDetails', { roomId: '101833' }), ['更多']],
])('keeps the accepted photos, and that the house is to let: from %s', async (_, opens, taps) => {
  const office = await showScreen('Setting');
  const appointImageModel = ['1', '2', '3', '4'].map((name) => ({
    imgUrl: name,
    appointImageTypeEnum: 'OFFICE',
    cover: name === '1',
  }));
  const house = await get(APIS.getRoomKivDetail, { roomId: '101833' });
  const result = {
    ...house,
    leaseTypeEnum: '',
    roomSurveyStatusEnum: 'TO_SURVEY',
    appointOperatorId: '',
    officePattern: 1,
    openPattern: 0,
    appointImageModel,
  };
  // The house may be loaded more than once on the way to the form, so the same answer is set for
  // nine requests.
  await office.force({ path: APIS.getRoomKivDetail, result, times: 9 });
  await act(async () => opens());
  for (const text of [...taps, '上传实勘']) await tap(text);
  await tap('提交审核');
  await waitFor(async () => expect(await office.asked(APIS.saveAppointImg)).toHaveLength(1));
  expect((await office.asked(APIS.saveAppointImg))[0].body).toMatchObject({
    roomRentSaleTypeEnum: 'RENT',
    appointImageModel,
    removeAppointImageLog: [],
  });
});

it('offers the first upload whatever the office answers, and asks again what else can be done', async () => {
  const office = await showScreen('Setting');
  const { items } = await get(APIS.getPageAppoint, {
    cityId: '1',
    appointStatusEnum: 'TO_SHOOT',
    appointDataAuthTypeEnum: 'APPOINT_PERSONAL',
  });
  const params = { appointId: items[0].appointId };
  const path = APIS.checkAllowReplenishImg;
  // The failed check hides only the further buttons. The first upload is offered regardless, and a
  // retry brings the rest.
  await office.force({ path, status: 'E0001', message: '系统繁忙' });
  await act(async () => push('ReserveDetail', params));
  expect(await screen.findByText('立即上传')).toBeOnTheScreen();
  await tap('操作按钮加载失败，点击重试');
  expect(await screen.findByText('取消预约')).toBeOnTheScreen();
  await act(async () => goBack());

  await office.force({ path, result: false });
  await act(async () => push('ReserveDetail', params));
  expect(await screen.findByText('立即上传')).toBeOnTheScreen();
  // The three requests are the failed one, its retry and the one of the second visit. The cancel
  // button is also absent before an answer arrives, so its absence is checked only after the third
  // request.
  await waitFor(async () => expect(await office.asked(path)).toHaveLength(3));
  expect(screen.queryByText('取消预约')).toBeNull();
});
