/*
 * Drives the share sheet from the business card screen, with forced server answers and recorded
 * calls to the phone. The one test goes through a failed upload, a share to the moments and a save
 * to the album. These steps build on each other, as they use the same screen and the same lists of
 * calls.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { PermissionsAndroid } from 'react-native';

import { practicePhone } from '../../phone/practicePhone';
import { showScreen } from '../testing/showScreen';

const UPLOAD = '/security/upload/file';
const COUNT = '/security/personal/updatePersonWechatShareAmount';

// Each capture yields this fixed file, which the album step expects to find again in the call to
// the phone.
jest.mock('react-native-view-shot', () => ({
  captureRef: async () => 'file:///card.jpg',
  releaseCapture: () => {},
}));
jest.mock('expo-image', () => jest.requireActual('../testing/picturesAtOnce'));
jest.mock('../business/posters/CapturedImage', () => jest.requireActual('../testing/picturesAtOnce'));

const shared = () => practicePhone.calls.filter(({ method }) => method.startsWith('shareTo'));
// splice empties the list in place, so practicePhone keeps the same array.
beforeEach(() => practicePhone.calls.splice(0));

it('sends only uploaded cards, and saves one to the album without an upload', async () => {
  const office = await showScreen('BusinessCard', { params: { posterIndex: 6 } });
  await screen.findAllByText(/会展中心/);

  await userEvent.press(screen.getByText('分享'));
  // The answer has to be set before a target is chosen, because the upload starts only then.
  await office.force({ path: UPLOAD, status: 'E0001' });
  await userEvent.press(await screen.findByText('微信好友'));
  expect(await screen.findByText('图片生成失败，请稍后再试')).toBeOnTheScreen();
  expect(shared()).toHaveLength(0);
  expect(await office.asked(COUNT)).toHaveLength(0);

  // The sheet must be gone before it is opened again, or the next search could find the button of
  // the old one.
  await waitFor(() => expect(screen.queryByText('分享朋友圈')).toBeNull());
  await userEvent.press(screen.getByText('分享'));
  // The address comes with a size suffix, and the one that is shared must come without it.
  await office.force({ path: UPLOAD, result: 'https://files.test/1.jpg!vmra_{size}' });
  await userEvent.press(await screen.findByText('分享朋友圈'));
  await waitFor(() =>
    expect(shared()).toMatchObject([{ param: { imageUrl: 'https://files.test/1.jpg', scene: 1 } }]),
  );
  await waitFor(async () => expect(await office.asked(COUNT)).toMatchObject([{ body: { id: '1001' } }]));

  // Counted before saving and compared afterwards, so an upload caused by saving would show.
  const uploads = (await office.asked(UPLOAD)).length;
  // Grants the permission up front, so that saving doesn't depend on an answer to a system dialog.
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  practicePhone.answer('saveToCameraRoll', undefined);
  await waitFor(() => expect(screen.queryByText('分享朋友圈')).toBeNull());
  await userEvent.press(screen.getByText('分享'));
  await userEvent.press(await screen.findByText('保存相册'));
  expect(await screen.findByText('已保存到系统相册')).toBeOnTheScreen();
  expect(practicePhone.calls.at(-1)).toMatchObject({ param: { url: 'file:///card.jpg' } });
  expect(await office.asked(UPLOAD)).toHaveLength(uploads);
});
