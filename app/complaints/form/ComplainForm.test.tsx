/*
 * Plays the complaint form through real navigation against a simulated office that can hold, lose
 * or replace its answers. The helpers press, choose and answer pickers the way a broker would, and
 * wait for the right screen before going on. The tests centre on uncertain moments: late answers,
 * saves whose outcome is unknown, and drafts that outlive a logout. Counting the save requests
 * shows whether a complaint was sent again or recognised as filed.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { File, Paths } from 'expo-file-system';
import { launchCameraAsync } from 'expo-image-picker';
import { PermissionsAndroid } from 'react-native';

import { listen } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { goBack, navigationRef, push } from '../../core/navigation/navigation';
import { answerPicker } from '../../core/navigation/openPicker';
import { logOut } from '../../core/session/session';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { showScreen } from '../../testing/showScreen';

// Tests have no camera, so the launch is a mock that is given its photos one by one, and no
// earlier result is pending.
jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(),
  getPendingResultAsync: async () => null,
  VideoExportPreset: {},
}));

/**
 * Screens further down the stack can stay mounted with buttons of the same name, so the last
 * match, the one in front, is pressed.
 */
const press = async (name: string | RegExp, role: 'button' | 'radio' = 'button') =>
  userEvent.press((await screen.findAllByRole(role, { name })).at(-1)!);
const tap = async (text: string) => userEvent.press((await screen.findAllByText(text)).at(-1)!);
const inFront = (name: string) => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

/**
 * Each choice closes its own screen. Waiting for the form in between keeps the next press from
 * landing on the screen that is going away.
 */
async function chooses(type: string, reason: string) {
  await press('投诉类型');
  await press(type, 'radio');
  await inFront('ComplainForm');
  await press('投诉事由');
  await press(reason, 'radio');
  await inFront('ComplainForm');
}

/**
 * Answers a picker without touching its list: the route's params carry the name of the event on
 * which the form is waiting. The answer goes out before going back, both within one `act`.
 */
async function picks(picker: string, answer: object) {
  await inFront(picker);
  const { event } = navigationRef.getCurrentRoute()!.params as { event: string };
  await act(async () => {
    answerPicker(event, answer);
    navigationRef.goBack();
  });
}

/**
 * Opens the form with two houses that can take any complaint: those with `primaryAgent` start with a
 * complaint about their survey.
 */
async function openForm() {
  const office = await showScreen('Setting');
  const { items } = await get(APIS.pageRoom, { pageSize: 200, roomStatusEnums: ['RENT'] } as object);
  // Keeps a row only if it is the first of all rows with its expandId, so the two houses have
  // different people to accuse. For the ids A, A, B the rows 0 and 2 remain. An id whose first row
  // has a primary agent is skipped altogether, even if a later row has none. '1001' is left out as
  // well.
  const [one, other] = items.filter(
    ({ primaryAgent, expandId }, index) =>
      !primaryAgent &&
      expandId &&
      expandId !== '1001' &&
      index === items.findIndex((row) => row.expandId === expandId),
  );
  const roomKivDetail = await get(APIS.getRoomKivDetail, { roomId: one.roomId });
  // The form opens on the first house; the second is returned for tests that change to it.
  await act(async () => push('ComplainForm', { roomKivDetail }));
  return { office, other, roomKivDetail };
}

it('never shows or sends late answers about a house that was chosen before', async () => {
  const { office, other } = await openForm();
  const nameOf = async (id: string) => (await get(APIS.getPersonSimpleModel, { id }))!.name;
  // Looked up before the answers are held, or this request would be the one that waits.
  const accused = await nameOf(other.expandId);
  // Holds the answer about the first house's person, while the one about the house chosen next
  // comes through.
  await office.force({ path: APIS.getPersonSimpleModel, isHeld: true });
  await chooses('拓房', '虚假房源');

  await press('投诉房源');
  await picks('SelectHouse', other);
  expect(await screen.findByText(new RegExp(`^${accused}-`))).toBeOnTheScreen();
  await office.release();
  // The late answer has arrived by now and must not replace the name of the house chosen last.
  expect(screen.getByText(new RegExp(`^${accused}-`))).toBeOnTheScreen();

  await userEvent.type(screen.getByPlaceholderText(/^请填写补充说明/), '与业主核实，房源不实');
  await tap('确定');
  await inFront('Setting');
  // The request must agree with the screen: house and respondent both belong to the second choice.
  expect((await office.asked(APIS.saveComplaint)).at(-1)?.body).toMatchObject({
    roomNo: other.roomNo,
    respondentId: other.expandId,
  });
});

it('names the accused as the house does if he is not found, and files it for the kind of the house', async () => {
  const { office, roomKivDetail } = await openForm();
  // The real answer is kept and only the key person and the lease type are replaced, so the rest
  // of the form works as usual.
  const relation = await get(APIS.relationRoom, { id: roomKivDetail!.roomNo });
  const keyPerson = { id: '1005', name: '程一诺', respondentDesc: '程一诺=启明一组' };
  await office.force({ path: APIS.relationRoom, result: { ...relation, keyPerson, leaseTypeEnum: 'SALE' } });
  // Nine empty answers cover repeated lookups, so the name has to come from the house. Its
  // '程一诺=启明一组' is shown with a hyphen in place of the equals sign.
  await office.force({ path: APIS.getPersonSimpleModel, result: null, times: 9 });
  await chooses('钥匙', '遗失钥匙');
  expect(await screen.findByText('程一诺-启明一组')).toBeOnTheScreen();

  await userEvent.type(screen.getByPlaceholderText(/^请填写补充说明/), '钥匙不见了');
  await tap('确定');
  await inFront('Setting');
  // Only the name is sent, without the group, and the lease type is the one the house's relation
  // gave.
  const sent = { leaseTypeEnum: 'SALE', respondentId: '1005', respondentName: '程一诺' };
  expect((await office.asked(APIS.saveComplaint)).at(-1)?.body).toMatchObject(sent);
});

it('does not take a complaint for filed that the office had refused earlier', async () => {
  const { office, roomKivDetail } = await openForm();
  async function complains() {
    await chooses('拓房', '虚假房源');
    await userEvent.type(await screen.findByPlaceholderText(/^请填写补充说明/), '不实');
    await tap('确定');
  }
  await complains();
  await inFront('Setting');
  const { items } = await get(APIS.pageComplaintList);
  // The earlier complaint is the same in house, type and text, but is now decided as invalid, so
  // it must not pass for the new one.
  await office.act('decideComplaint', { id: items[0].id, status: 'COMPLAINT_INVALID' });

  await act(async () => push('ComplainForm', { roomKivDetail }));
  // A 504 leaves open whether the complaint was saved, which makes the form check before it sends
  // again.
  await office.force({ path: APIS.saveComplaint, http: 504 });
  await complains();
  await screen.findByText(/内容可能已经保存/);
  await tap('确定');
  await tap('仍要提交');
  await inFront('Setting');
  // The three are the first complaint, the one that met the 504 and the one sent after '仍要提交'.
  // Taking the refused complaint for the new one would leave only two.
  expect(await office.asked(APIS.saveComplaint)).toHaveLength(3);
});

// The two cases differ in when the held answer arrives: after the other house is chosen, or while
// the picker is still open.
it.each([
  ['was begun while the last one was being filed', false],
  ['is about a house that he was still choosing then', true],
])('files the next complaint from the same form if it %s', async (_, isChoosing) => {
  const { office, other, roomKivDetail } = await openForm();
  async function hears(text: RegExp) {
    await office.release();
    expect(await screen.findByText(text)).toBeOnTheScreen();
  }
  await chooses('拓房', '虚假房源');
  await userEvent.type(await screen.findByPlaceholderText(/^请填写补充说明/), '不实');
  await office.force({ path: APIS.saveComplaint, isHeld: true });
  await tap('确定');
  // Stops only the waiting; the first complaint is still with the office and is answered later.
  await tap('不再等待');
  await press('投诉房源');
  // Nothing in the form has changed yet, so the plain success message appears although the picker
  // is in front.
  if (isChoosing) await hears(/提交成功/);
  await picks('SelectHouse', other);
  await inFront('ComplainForm');
  // The house has changed since the sending, so the message has to say that the later changes are
  // not saved.
  if (!isChoosing) await hears(/之后的修改尚未保存/);
  await tap('确定');
  await tap('继续提交');
  await inFront('Setting');
  const { items } = await get(APIS.pageComplaintList);
  const details = await Promise.all(items.slice(0, 2).map(({ id }) => get(APIS.getComplaintDetail, { id })));
  // The newest complaint comes first. Both houses appear, so the second complaint neither replaced
  // nor repeated the first.
  expect(details.map((one) => one?.roomId)).toEqual([other.roomId, roomKivDetail!.roomId]);
});

it('says that nothing was filed, and keeps what was typed', async () => {
  const { office } = await openForm();
  const filed = jest.fn();
  // Listens for the event that must stay silent as long as nothing has been filed.
  const stop = listen('refreshClueList', filed);
  await chooses('拓房', '虚假房源');
  await userEvent.type(await screen.findByPlaceholderText(/^请填写补充说明/), '不实');
  // An empty answer means that the office refused the complaint, unlike the 500 below, which is an
  // error of the server. Both must keep the text.
  await office.force({ path: APIS.saveComplaint, result: null });
  await tap('确定');
  expect(await screen.findByText('已有相同的投诉类型')).toBeOnTheScreen();
  await office.force({ path: APIS.saveComplaint, http: 500 });
  await tap('确定');
  expect(await screen.findByText(/服务器错误/)).toBeOnTheScreen();
  expect(screen.getByDisplayValue('不实')).toBeOnTheScreen();
  expect(filed).not.toHaveBeenCalled();
  // Ends the listening, so that events from later tests do not reach this mock.
  stop();
});

it('restores what was written about a note only for that note', async () => {
  // The house and the operator are the same each time, so only the note's id can tell the drafts
  // apart.
  const openFor = async (roomNoteId: string) => {
    await showScreen('Setting');
    const roomKivDetail = await get(APIS.getRoomKivDetail, { roomId: '100073' });
    const noteItem = { roomNoteId, operatorId: '1005' } as RoomNoteRecord;
    await act(async () =>
      push('ComplainForm', { entrance: 'NOTE', roomKivDetail, noteItem, createOperatorId: '1005' }),
    );
    return screen.findByPlaceholderText(/^请填写补充说明/);
  };
  await userEvent.type(await openFor('1'), '不实');
  // Logging out takes the form away without sending it, which leaves the text behind as a draft.
  await act(() => logOut());
  // The other note starts empty, and opening it must not use up the draft of the first, which the
  // next lines bring back.
  expect(await openFor('2')).toHaveDisplayValue('');
  await openFor('1');
  expect(await screen.findByDisplayValue('不实')).toBeOnTheScreen();
});

it('offers a complaint that was cut off, and adds the photo to it that is sent meanwhile', async () => {
  // The permission counts as granted, so taking a photo does not stop to ask for it.
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  const office = await showScreen('Setting');
  const open = () => act(async () => push('ComplainForm'));
  const remark = () => screen.findByPlaceholderText(/^请填写补充说明/);
  await open();
  await userEvent.type(await remark(), '不实');
  // Answers for three uploads in this order: the first photo succeeds, the second hangs, and the
  // last is for the second photo when it is sent again.
  for (const answer of [{ result: '/1.jpg' }, { result: '', isHeld: true }, { result: '/2.jpg' }])
    await office.force({ path: APIS.file, ...answer });
  // The labels are those to wait for after each photo: the first is uploaded, the second still
  // under way when the logout comes.
  for (const sent of ['查看图片1', '正在上传图片']) {
    const photo = new File(Paths.cache, 'ImagePicker', `${sent}.jpeg`);
    // The file has to exist in the cache, as the upload works with a real file and not just its
    // address.
    photo.create({ intermediates: true });
    const assets = [{ uri: photo.uri, width: 800, height: 600 }];
    jest.mocked(launchCameraAsync).mockResolvedValueOnce({ canceled: false, assets });
    await tap('添加图片');
    await tap('拍摄');
    await screen.findByLabelText(sent);
  }
  await act(() => logOut());

  // The same office is passed on, so the answer prepared for the third upload is still waiting.
  await showScreen('Setting', { office });
  await open();
  await screen.findByText('上次有未保存的投诉，是否继续填写？');
  // The text is held back until the offer is accepted, while the photo sent meanwhile already
  // shows in the form.
  expect(await remark()).toHaveDisplayValue('');
  expect(await screen.findByLabelText('查看图片1')).toBeOnTheScreen();
  await tap('确定');
  expect(await screen.findByDisplayValue('不实')).toBeOnTheScreen();
  // Accepting joins the draft with what arrived since: two photos now, where there was one before.
  expect(screen.getByLabelText('查看图片2')).toBeOnTheScreen();
});

it('takes a complaint for filed only if it is about the same lead', async () => {
  const office = await showScreen('Setting');
  const packgeDetail = (await get(APIS.selectPackageDetail, { id: '4101' }))!;
  // Only leads that have been contacted can be complained about, as the last test shows.
  const leads = packgeDetail.clueManagementModelList.filter(({ tag }) => tag === 'CONTACTED');
  // Each call ends at the message about an unknown outcome, so the office must be told beforehand
  // to lose or fail the saving.
  async function complains(lead: (typeof leads)[number]) {
    await act(async () => push('ComplainForm', { entrance: 'STALKER', packgeDetail }));
    await press('投诉事由');
    await press('空号', 'radio');
    await inFront('ComplainForm');
    await press('投诉线索');
    await picks('SelectClue', lead);
    await inFront('ComplainForm');
    await userEvent.type(screen.getByPlaceholderText(/^请填写补充说明/), '打过去是空号');
    await tap('确定');
    await screen.findByText(/内容可能已经保存/);
  }
  // The complaint about the first lead is stored, though its answer is lost.
  await office.force({ path: APIS.saveComplaint, isLost: true });
  await complains(leads[0]);
  await act(async () => goBack());
  // Confirming on the way out finds the stored complaint, and the form closes without sending it
  // again.
  await tap('确定');
  await inFront('Setting');

  // This time nothing is stored. The complaint about the first lead has the same reason and text,
  // so only the lead shows that it is another one.
  await office.force({ path: APIS.saveComplaint, http: 504 });
  await complains(leads[1]);
  await tap('确定');
  await tap('仍要提交');
  expect(await screen.findByText('投诉信息提交成功!')).toBeOnTheScreen();
  // One request for the first lead and two for the second, the failed one and its repetition.
  expect(await office.asked(APIS.saveComplaint)).toHaveLength(3);
});

it('takes a lead whom the broker has called from the list of leads', async () => {
  await showScreen('Setting');
  const packgeDetail = (await get(APIS.selectPackageDetail, { id: '4101' }))!;
  await act(async () => push('ComplainForm', { entrance: 'STALKER', packgeDetail }));
  await press('投诉线索');
  await inFront('SelectClue');
  // Searches anew at each call, because the list is drawn again after the lead has been called.
  const first = async () => userEvent.press((await screen.findAllByRole('radio'))[0]);
  await first();
  // A lead that has not been contacted is refused with a message, and the picker stays open.
  expect(await screen.findByText('很抱歉，该客户暂未联系，无法进行投诉')).toBeOnTheScreen();

  // Counted before the call, so that the test does not depend on how many leads were contacted
  // already.
  const called = screen.getAllByText('已联系').length;
  await tap(packgeDetail.name);
  await userEvent.press((await screen.findAllByRole('button', { name: '联系客户' }))[0]);
  await act(async () => goBack());
  // The picker stayed mounted below and must take over the new state by itself: exactly one more
  // lead is marked.
  await waitFor(() => expect(screen.getAllByText('已联系')).toHaveLength(called + 1));
  // The same lead as before is now accepted, and the picker returns to the form.
  await first();
  await inFront('ComplainForm');
});
