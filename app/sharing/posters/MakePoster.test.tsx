/*
 * Tests how the poster screen copes with a code that doesn't load and with a broker who goes
 * elsewhere during the upload. Each test opens the screen by navigation and sets the answers of
 * the simulated office with `force`. Capturing and pictures are mocked, so the tests depend on
 * these answers and not on real drawing.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';

import { goBack, push } from '../../core/navigation/navigation';
import { queryClient } from '../../core/queryClient';
import type { SharedHouse } from '../../domain/sharing';
import { showScreen } from '../../testing/showScreen';

// Each capture gives the same file address, so `share` gets as far as the upload without a
// rendered view.
jest.mock('react-native-view-shot', () => ({
  captureRef: async () => 'file:///poster.jpg',
  releaseCapture: () => {},
}));
jest.mock('expo-image', () => jest.requireActual('../../testing/picturesAtOnce'));
jest.mock('../../business/posters/CapturedImage', () => jest.requireActual('../../testing/picturesAtOnce'));

const CODE = '/business/public/queryAppletQRCode';
/**
 * The `onlineNumber` of the card below as the poster writes it: 4000000123,50101 is split at the
 * comma, and the number is grouped.
 */
const HOTLINE = '400 000 0123  转 50101';

const openPoster = () =>
  act(() =>
    push('MakePoster', {
      sharePageType: 'ROOM',
      shareData: { gardenName: '云澜中心', extranetId: '9100005' } as SharedHouse,
      personInfo: { shortId: '50101' },
      wechatCard: { personName: '林知行', onlineNumber: '4000000123,50101' },
      posterIndex: 0,
      posterUrls: ['p001.jpg'],
    }),
  );

// Opens the poster three times. First the request for the code fails, then its picture can't be
// fetched, and at last both succeed. The first two must look the same to the broker.
it('shows the hotline while there is no code, and loads the code again', async () => {
  const picture = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  const office = await showScreen('Gallery');

  await office.force({ path: CODE, status: 'E0001' });
  await openPoster();
  expect(await screen.findByText(HOTLINE)).toBeOnTheScreen();

  await act(goBack);
  // Holds for one call; later ones resolve to true again.
  picture.mockResolvedValueOnce(false);
  await openPoster();
  expect(await screen.findByText(HOTLINE)).toBeOnTheScreen();

  await act(goBack);
  await openPoster();
  // Waits until no query is running, so that the next line judges the finished poster.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(screen.getByText('长按识别 可查看更多房源信息')).toBeOnTheScreen();
});

it('offers the finished poster only when the broker is back from a screen that a notification has opened', async () => {
  const office = await showScreen('Gallery');
  const path = '/security/upload/file';
  // `isHeld` keeps back the answer to the upload until `release`, which leaves time to open
  // another screen.
  await office.force({ path, result: 'https://files.test/1.jpg', isHeld: true });
  await openPoster();
  await userEvent.press(screen.getByText('分享'));
  // The upload must have been asked for before `Setting` opens, or the test wouldn't cover leaving
  // in the middle of it.
  await waitFor(async () => expect(await office.asked(path)).toHaveLength(1));
  await act(() => push('Setting'));
  await office.release();
  // Shows that the other screen is in front, so the missing sheet on the next line isn't just a
  // matter of a screen that hasn't appeared.
  await screen.findByText('退出登录');
  expect(screen.queryByText('发送好友')).toBeNull();

  await act(goBack);
  expect(await screen.findByText('发送好友')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('取消分享'));
});

it('loads a missing code again before a poster is sent, and says once that it is missing', async () => {
  const office = await showScreen('Gallery');
  // The three failures go to the opening of the poster and to the first two presses, so the third
  // press gets the code.
  await office.force({ path: CODE, status: 'E0001', times: 3 });
  // Two answers are enough for three presses, because the first ends with the message and uploads
  // nothing.
  await office.force({ path: '/security/upload/file', result: 'https://files.test/1.jpg', times: 2 });
  await openPoster();
  expect(await screen.findByText(HOTLINE)).toBeOnTheScreen();

  const share = () => userEvent.press(screen.getByText('分享'));
  await share();
  expect(await screen.findByText('部分图片或二维码未能加载，再次点击将生成不完整的图片')).toBeOnTheScreen();
  // One request from the opening and one from the press.
  expect(await office.asked(CODE)).toHaveLength(2);
  await share();
  expect(await screen.findByText('发送好友')).toBeOnTheScreen();
  // The second press goes on without the code, so the poster still shows the hotline.
  expect(screen.getByText(HOTLINE)).toBeOnTheScreen();

  await userEvent.press(screen.getByText('取消分享'));
  await share();
  expect(await screen.findByText('发送好友')).toBeOnTheScreen();
  expect(screen.queryByText(HOTLINE)).toBeNull();
});
