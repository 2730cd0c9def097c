/*
 * Plays through what becomes of photos when the app or the session ends before they have reached
 * their form. The tests open real screens against a practice office, replace the phone's picker by
 * mocks, and put small files where the picker would leave them. A test typically starts an upload
 * or the camera, cuts it off, opens the form again, and then looks at the pictures shown, the
 * uploads asked for and the files left on the disk.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Directory, File, Paths } from 'expo-file-system';
import { getPendingResultAsync, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { Image, PermissionsAndroid } from 'react-native';

import { APIS } from '../../../core/http/apis';
import { httpSetup } from '../../../core/http/client';
import { pressBackKey } from '../../../core/navigation/hardwareBack';
import { storage } from '../../../core/storage/storage';
import { practiceOffice } from '../../../testing/practiceOffice';
import { visitPicker } from '../../../testing/returnToApp';
import { showScreen } from '../../../testing/showScreen';

// By default the camera never answers, as when Android closes the app behind it, and no result is
// pending. Tests that need an answer give one for a single call.
jest.mock('expo-image-picker', () => ({
  launchCameraAsync: jest.fn(() => new Promise(() => {})),
  launchImageLibraryAsync: jest.fn(),
  getPendingResultAsync: jest.fn(async () => null),
  VideoExportPreset: {},
}));

const UPLOAD = '/security/upload/file';
/**
 * The folder doesn't exist until something has been saved there, which counts as empty.
 */
function taken() {
  const folder = new Directory(Paths.document, 'taken');
  return folder.exists ? folder.list() : [];
}

function photo(name: string) {
  const { uri } = fileNamed(name);
  return { uri, width: 800, height: 600 };
}
/**
 * The file has to exist, since the code under test moves, looks for and deletes it. It lies in the
 * folder in which the app looks for the picker's copies.
 */
function fileNamed(name: string) {
  const file = new File(Paths.cache, 'ImagePicker', name);
  file.create({ intermediates: true });
  return file;
}

/**
 * Two calls differ only in the complaint and the account, which is what a photo must be matched
 * by. Returns the button that adds a picture.
 */
async function openForm(office: ReturnType<typeof practiceOffice>, complaintId: string, as = '13800000001') {
  const params = { title: '申诉', complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE', complaintId };
  await showScreen('ApplicationForm', { params: { ...params, eventName: 'none' }, as, office });
  return screen.findByText('添加图片');
}

async function take(adding: Awaited<ReturnType<typeof openForm>>, name: string) {
  jest.mocked(launchCameraAsync).mockResolvedValueOnce({ canceled: false, assets: [photo(name)] });
  await userEvent.press(adding);
  await userEvent.press(await screen.findByText('拍摄'));
}

beforeEach(() => jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true));
afterEach(visitPicker);

it('returns a photo to its form and broker when Android has closed the app behind the camera', async () => {
  const office = practiceOffice();
  // Holds back the answer of the album until the camera has been opened too.
  let readAlbum = (_picked: { canceled: false; assets: [] }) => {};
  jest.mocked(launchImageLibraryAsync).mockReturnValueOnce(new Promise((done) => (readAlbum = done)));
  const adding = await openForm(office, '1');
  await userEvent.press(adding);
  await userEvent.press(await screen.findByText('从相册选择图片'));
  await waitFor(() => expect(launchImageLibraryAsync).toHaveBeenCalled());
  visitPicker();
  await userEvent.press(adding);
  await userEvent.press(await screen.findByText('拍摄'));
  await waitFor(() => expect(launchCameraAsync).toHaveBeenCalled());
  // The phone was still reading what he had picked before.
  await act(() => readAlbum({ canceled: false, assets: [] }));

  // Stands for the new start of the app: Android now hands over the photo that the camera took
  // meanwhile.
  jest.mocked(getPendingResultAsync).mockResolvedValueOnce({ canceled: false, assets: [photo('1.jpeg')] });
  await office.force({ path: UPLOAD, result: '/1.jpg' });
  // Neither another complaint nor the same one under another account may receive the photo. Only
  // the third form matches both.
  await openForm(office, '2');
  await openForm(office, '1', '13800000004');
  await openForm(office, '1');
  expect(await screen.findByLabelText('查看图片1')).toBeOnTheScreen();
  // One upload in total shows that the two wrong forms haven't sent it either.
  expect(await office.asked(UPLOAD)).toHaveLength(1);
});

it('finds the photo where the camera has put it, if Android hands over nothing', async () => {
  const office = practiceOffice();
  let answer = (_taken: { canceled: true; assets: null }) => {};
  jest.mocked(launchCameraAsync).mockReturnValueOnce(new Promise((done) => (answer = done)));
  await userEvent.press(await openForm(office, '1'));
  await userEvent.press(await screen.findByText('拍摄'));
  const key = 'photoAsker';
  // Loading rejects as long as nothing is stored, so this waits until the app has noted who asked
  // for the photo.
  const asker = await waitFor(() => storage.load<{ since: number }>({ key }));
  // Written in this order so that `earlier.jpeg` isn't newer than the photo. The empty file stands
  // for a picture that was never taken.
  for (const [name, text] of [
    ['earlier.jpeg', 'earlier'],
    ['taken.jpeg', 'taken'],
    ['cancelled.jpeg', ''],
  ]) {
    await fileNamed(name).write(text);
  }
  // A camera that was cancelled while the app was running leaves nothing to look for: the note
  // goes, and no file is sent although some lie there.
  await act(() => answer({ canceled: true, assets: null }));
  await openForm(office, '1');
  await expect(storage.load({ key })).rejects.toThrow();
  expect(await office.asked(UPLOAD)).toEqual([]);

  // The files hold plain text, so their dimensions can't be measured and have to be given.
  jest.spyOn(Image, 'getSize').mockResolvedValue({ width: 800, height: 600 } as never);
  // As if the app had been closed before the camera answered.
  const { lastModified } = new File(Paths.cache, 'ImagePicker', 'taken.jpeg');
  // Puts the note back with the time of `taken.jpeg`, so that the search starts exactly at this
  // file.
  await storage.save({ key, data: { ...asker, since: lastModified } });
  await office.force({ path: UPLOAD, result: '/1.jpg' });
  await openForm(office, '1');
  expect(await screen.findByLabelText('查看图片1')).toBeOnTheScreen();
  const left = new Directory(Paths.cache, 'ImagePicker').list().map(({ name }) => name);
  // Only the photo has left the folder. The older file and the empty one weren't mistaken for it.
  expect(left).toEqual(['earlier.jpeg', 'cancelled.jpeg']);
});

it('keeps no identity card on the phone', async () => {
  const office = practiceOffice();
  // The held answer keeps the upload under way, so that the session ends in the middle of it.
  await office.force({ path: APIS.imageSafe, result: '', isHeld: true });
  const params = { roomKivDetail: { roomId: '100918', roomNo: 'SB100918' }, pageType: 'ADD' };
  await showScreen('EntrustForm', { params, office });
  const card = photo('card.jpeg');
  jest.mocked(launchCameraAsync).mockResolvedValueOnce({ canceled: false, assets: [card] });
  // The form has several grids with the same button. This takes the third.
  await userEvent.press((await screen.findAllByText('添加图片'))[2]);
  await userEvent.press(await screen.findByText('拍摄'));
  await screen.findByLabelText('正在上传图片');
  // Without its session id the app counts as logged out. This comes before the form closes, so
  // that closing finds the session already over.
  httpSetup.setup({ managerSid: '' });
  await screen.unmount();
  // Unlike photos for a complaint, this one may survive neither in the lasting folder nor in the
  // picker's cache.
  expect(taken()).toEqual([]);
  expect(new File(card.uri).exists).toBe(false);
});

it('keeps all that he has photographed for a form when the session ends, until it is sent', async () => {
  const office = practiceOffice();
  await office.force({ path: UPLOAD, result: '', isHeld: true, times: 2 });
  const adding = await openForm(office, '1');
  for (const count of [1, 2]) {
    await take(adding, `${count}.jpeg`);
    // Waits for each upload to show before the next photo is taken, so that both are under way
    // when the session ends.
    await waitFor(() => expect(screen.getAllByLabelText('正在上传图片')).toHaveLength(count));
  }
  httpSetup.setup({ managerSid: '' });
  await screen.unmount();
  // Both unsent photos now lie in the folder that outlasts the session.
  expect(taken()).toHaveLength(2);

  await office.force({ path: UPLOAD, result: '/1.jpg', times: 2 });
  // The form of another complaint is opened first and must leave them alone.
  await openForm(office, '2');
  await openForm(office, '1');
  expect(await screen.findByLabelText('查看图片2')).toBeOnTheScreen();
  expect(taken()).toEqual([]);
  // Two uploads that were cut off and two that were sent again. Their copies are gone by now.
  expect(await office.asked(UPLOAD)).toHaveLength(4);
});

it('adds what it was still sending to the photos of a form that is offered again', async () => {
  const office = practiceOffice();
  await office.force({ path: UPLOAD, result: '/1.jpg' });
  const adding = await openForm(office, '1');
  await take(adding, '1.jpeg');
  await screen.findByLabelText('查看图片1');
  await userEvent.type(screen.getByPlaceholderText(/^请填写申诉说明/), '确有带看');
  await office.force({ path: APIS.saveComplaintAppeal, isHeld: true });
  await userEvent.press(screen.getByText('确定'));
  // The request to save has gone out but stays unanswered, so the back key is pressed while saving
  // is under way.
  await waitFor(async () => expect(await office.asked(APIS.saveComplaintAppeal)).toHaveLength(1));
  await act(async () => pressBackKey());
  // The second photo is cut off during its upload, whereas the first had already arrived in the
  // form.
  await office.force({ path: UPLOAD, result: '', isHeld: true });
  await take(adding, '2.jpeg');
  await screen.findByLabelText('正在上传图片');
  httpSetup.setup({ managerSid: '' });
  await screen.unmount();

  await office.force({ path: UPLOAD, result: '/2.jpg' });
  await openForm(office, '1');
  // Waits until the photo that was cut off has been sent again, before the offer to go on with the
  // form is accepted.
  await screen.findByLabelText('查看图片1');
  await userEvent.press(await screen.findByText('继续填写'));
  // A second picture shows that accepting the offer has joined both photos instead of replacing
  // one with the other.
  expect(await screen.findByLabelText('查看图片2')).toBeOnTheScreen();
});
