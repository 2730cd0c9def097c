/*
 * Presses 朋友圈 on the invitation screen twice, first with an upload that succeeds and then with one
 * that fails, and looks at what reaches the native share call. Capturing and pictures are mocked,
 * as no native view is drawn here.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { showScreen } from '../../testing/showScreen';

const UPLOAD = '/security/upload/file';

jest.mock('react-native-view-shot', () => ({
  captureRef: async () => 'file:///card.jpg',
  releaseCapture: () => {},
}));

jest.mock('expo-image', () => jest.requireActual('../../testing/picturesAtOnce'));
jest.mock('../../business/posters/CapturedImage', () => jest.requireActual('../../testing/picturesAtOnce'));

const shared = () => practicePhone.calls.filter(({ method }) => method === 'shareToTimeline');

it('shares the picture that was just uploaded, or none', async () => {
  const office = await showScreen('InviteCode', { params: { userName: '林知行', teamName: '启明一组' } });
  // The ending from the exclamation mark on must be gone from the address that is shared.
  await office.force({ path: UPLOAD, result: 'https://files.test/1.jpg!vmra_{size}' });
  await userEvent.press(screen.getByText('朋友圈'));
  await waitFor(() =>
    expect(shared()).toMatchObject([{ param: { imageUrl: 'https://files.test/1.jpg', scene: 1 } }]),
  );

  await office.force({ path: UPLOAD, status: 'E0001' });
  await userEvent.press(screen.getByText('朋友圈'));
  expect(await screen.findByText('图片生成失败，请稍后再试')).toBeOnTheScreen();
  // Still the one call from before: a failed upload must not send the earlier picture again.
  expect(shared()).toHaveLength(1);
});
