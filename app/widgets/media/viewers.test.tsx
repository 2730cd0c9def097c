/*
 * Opens the viewers as whole screens and checks what the broker sees, while `practicePhone`
 * answers for the native side and records its calls. The gallery is followed from a tab to a
 * finished download; the other viewers are checked for their starting page and for a photo's width
 * when the window changes.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { Dimensions, PermissionsAndroid } from 'react-native';

import { practicePhone } from '../../../phone/practicePhone';
import { showScreen } from '../../testing/showScreen';

const photo = { imgUrl: 'http://office.test/{size}.jpg', appointImageTypeEnumDesc: '会议室', isAudit: true };
/**
 * The file name has Chinese characters so that the test can see them encoded in the address that
 * is saved.
 */
const video = { imgUrl: '/cover.jpg', videoUrl: 'http://office.test/看房.mp4', videoCategoryDesc: '航拍' };
/**
 * The joined sequence is photo, photo, video, as the first list is empty. Index 1 is therefore the
 * second photo of its tab, "2/2".
 */
const gallery = {
  imageData: { roomVideos: [], roomImages: [photo, photo], gardenVideos: [video] },
  tabs: [
    { id: 'roomVideos', name: '视频' },
    { id: 'roomImages', name: '房源图' },
    { id: 'gardenVideos', name: '大厦视频' },
  ],
  activeTabName: 'roomImages',
  curentIndex: 1,
};

it('opens the first item of a tapped tab and saves the one in front', async () => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(true);
  practicePhone.answer('saveToCameraRoll', undefined);
  await showScreen('previewFileModal', { params: gallery });
  expect(await screen.findByText('2/2\u00a0会议室')).toBeOnTheScreen();
  expect(screen.getByText('审')).toBeOnTheScreen();

  // This tab has no items and is disabled, so the press leads nowhere.
  await userEvent.press(screen.getByText('视频（0）'));
  await userEvent.press(screen.getByText('大厦视频（1）'));
  expect(screen.getByText('1/1\u00a0航拍')).toBeOnTheScreen();
  // The video has no `isAudit`, so the mark has to go with the photo.
  expect(screen.queryByText('审')).toBeNull();

  await userEvent.press(screen.getByLabelText('下载'));
  expect(await screen.findByText('保存成功')).toBeOnTheScreen();
  // `useDownload` clears `percent` when the saving has settled, which closes the progress window.
  expect(screen.queryByText(/已下载/)).toBeNull();
  // The whole parameter must match, so a `loadingStyle`, which is added on an iPhone only, would
  // fail here.
  expect(practicePhone.calls).toContainEqual({
    method: 'saveToCameraRoll',
    param: { url: 'http://office.test/%E7%9C%8B%E6%88%BF.mp4', type: 'video' },
  });
});

// Indexes count from 0, so 2 opens the last of three. The recordings give their address as `url`
// or as `audioFileUrl`.
it.each([
  ['PhotoLookModal', { fileData: [photo, photo, photo], curentIndex: 2 }],
  ['LookPhotoModal', { imageData: ['/1.jpg', '/2.jpg', '/3.jpg'], curentIndex: 2 }],
  ['VideoLookModal', { fileData: [video, video, video], curentIndex: 2 }],
  [
    'AudioLookModal',
    { fileData: [{ url: '/1.wav' }, { url: '/2.wav' }, { audioFileUrl: '/3.wav' }], curentIndex: 2 },
  ],
] as const)('%s starts where it was opened and has a way back', async (name, params) => {
  await showScreen(name, { params, as: null });
  expect(await screen.findByText('3/3')).toBeOnTheScreen();
  expect(screen.getByLabelText('返回')).toBeOnTheScreen();
});

it('keeps a photo inside a window that gets narrower', async () => {
  await showScreen('PhotoLookModal', { params: { fileData: [photo], curentIndex: 0 }, as: null });
  const window = Dimensions.get('window');
  await act(() => Dimensions.set({ window: { ...window, width: 300 } }));
  expect(await screen.findByLabelText('图片1')).toHaveStyle({ width: 300 });
  // The dimensions are shared by the whole test file, so they are put back.
  await act(() => Dimensions.set({ window }));
});
