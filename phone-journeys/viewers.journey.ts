/*
 * Swipes and pinches in the viewers of photos, videos, maps and recordings, and reads from the
 * counter, such as “2/3”, whether a gesture has turned the page. A zoomed photo takes a swipe for
 * itself until its edge is reached, so the order of the gestures matters: one starts where the
 * last has left the photo.
 */
import type { Broker } from './broker.ts';
import { test } from './test.ts';

/**
 * The index counts from 0, so 1 opens the middle one of three photos, from which a swipe can turn
 * either way.
 */
const opensPhotos = async (broker: Broker) => {
  const { photoUrl } = (await broker.office.asks('/security/personal/pickPersonInfo', {}))!;
  await broker.opens('LookPhotoModal', { imageData: [photoUrl, photoUrl, photoUrl], curentIndex: 1 });
  await broker.sees('2/3');
};

test('zooms a photo with two quick fingers, and leaves it from its edge', async ({ broker }) => {
  const { width } = broker.handset.size;
  await opensPhotos(broker);
  await broker.pinches('图片2', 2);
  await broker.sees('2/3');
  // First he looks at the rest of it.
  await broker.swipes('图片2', -width);
  await broker.sees('2/3');
  // The swipe before has brought him to the edge of the zoomed photo, so now even a short one
  // turns the page.
  await broker.swipes('图片2', -100);
  await broker.sees('3/3');

  // It is whole again, and stays so if it is hardly zoomed.
  await broker.swipes('图片3', width / 1.5);
  // So small a zoom has to fall back to the whole photo. Otherwise the next swipe would only move
  // it, and 1/3 would not come.
  await broker.pinches('图片2', 1.15);
  await broker.swipes('图片2', width / 1.5);
  await broker.sees('1/3');
  await broker.taps('图片1');
  await broker.seesNoMore('1/3');
});

test('stays at a photo if the second finger of a pinch comes late', async ({ broker }) => {
  test.skip(broker.handset.system === 'ios', 'Only its system knows what becomes of the swipe.');
  await opensPhotos(broker);
  await broker.pinches('图片2', 2, -60);
  await broker.sees('2/3');
});

test('leaves a video by a swipe from its button, and a zoomed photo by another tab', async ({ broker }) => {
  const { photoUrl: imgUrl } = (await broker.office.asks('/security/personal/pickPersonInfo', {}))!;
  const imageData = { videos: [{ imgUrl, videoUrl: imgUrl }], photos: [{ imgUrl }, { imgUrl }] };
  const tabs = [
    { id: 'videos', name: '视频' },
    { id: 'photos', name: '图片' },
  ];
  await broker.opens('previewFileModal', { imageData, tabs, activeTabName: 'videos', curentIndex: 0 });
  await broker.swipes('播放', -200);
  await broker.sees(/^1\/2/);
  await broker.pinches('图片2', 2);
  await broker.taps('视频（1）');
  await broker.taps('图片（2）');
  // Going to the other tab and back must have undone the zoom, or this swipe would stay within the
  // photo.
  await broker.swipes('图片2', -200);
  await broker.sees(/^2\/2/);
  // The title takes no finger from the photo.
  await broker.swipes(/^2\/2/, 200);
  await broker.sees(/^1\/2/);
});

test('closes a page by a swipe that begins at the edge of its photos or its map', async ({ broker }) => {
  test.skip(broker.handset.system === 'android');
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await broker.swipes('查看第1张', -200);
  await broker.sees(/^2\/\d+$/);
  await broker.taps('查看周边地图');
  // This closes only the map. The page below stays open until the second swipe, which begins at a
  // photo.
  await broker.swipesBack('放大地图');
  await broker.seesNoMore('放大地图');
  await broker.swipesBack('查看第2张');
  await broker.sees('客户管理');
});

test('drags a recording to another place however the drag begins, and stays at it', async ({ broker }) => {
  const fileData = [{ url: '/files/1.wav' }, { url: '/files/2.wav' }];
  await broker.opens('AudioLookModal', { fileData, curentIndex: 0 });
  await broker.swipes('播放进度', -180, 200);
  // A drag to the left would turn to the second recording if the pages took it, instead of the
  // bar.
  await broker.sees('1/2');
});
