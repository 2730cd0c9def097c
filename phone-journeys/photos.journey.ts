/*
 * Adds photos and videos to forms the way a broker does, and checks what he sees, what reaches the
 * office and which copies stay on the phone. A test first lays shots into the gallery and, where
 * uploads should fail, answers into the office; then it taps. Shots that are held or late wait for
 * `gallery.release()`, which lets a test act in between. Tests about one system skip the other.
 */
import { expect } from '@playwright/test';

import type { Broker } from './broker.ts';
import type { Shot } from './handset/native/gallery.ts';
import { unpack } from './phones.ts';
import { test } from './test.ts';

/**
 * Complaints and feedback send their photos to the first path, surveys to the second.
 */
const FILES = '/security/upload/file';
const PHOTOS = '/security/upload/image';

/**
 * For forms that ask where a photo should come from: the first tap brings up the question, the
 * second opens the album. An empty shot, `{}`, leaves everything to the gallery's defaults.
 */
async function picks(broker: Broker, ...shots: Shot[]) {
  await picksAtOnce(broker, ...shots);
  await broker.taps('从相册选择图片');
}

/** Photos of a survey come only from the album, which opens without a question. */
async function picksAtOnce(broker: Broker, ...shots: Shot[]) {
  // Has to be set before the tap, which may open the album at once. It replaces any shots set
  // earlier.
  broker.handset.gallery.next = shots;
  await broker.taps('添加图片');
}

/**
 * Enough to open the upload screen directly, without the form that leads to it. `saveData` differs
 * below, because photos and videos are kept under different names.
 */
const survey = { record: '1', event: 'answer', appointData: { actualUseEnum: 'BUILDING' } };
const opensPhotos = (broker: Broker) =>
  broker.opens('MyUploadFile', { ...survey, fileType: 'photo', saveData: { appointImageModel: [] } });
const opensVideo = (broker: Broker) =>
  broker.opens('MyUploadFile', { ...survey, fileType: 'video', saveData: { videos: [] } });

test('makes photos smaller that a form would refuse, and JPEGs of those that browsers can’t show', async ({
  broker,
}) => {
  // Both have 7 megabytes, but the first has about 24.5 million pixels and the second 12 million.
  // The second holds about twice as many bytes per pixel, so limiting the sides takes less off it.
  const large = { width: 5712, height: 4284, megabytes: 7 };
  const ofTrees = { width: 4000, height: 3000, megabytes: 7 };
  await broker.opens('ComplainForm', {});
  await picks(broker, large, ofTrees);
  // `lastAsked` tells of the latest upload only, so the second photo has to be there first.
  await broker.sees('查看图片2');
  expect((await broker.office.lastAsked(FILES))?.body.file).toMatchObject({ type: 'image/jpeg' });

  await opensPhotos(broker);
  await picksAtOnce(broker, { type: 'image/heic' });
  await broker.sees('查看图片1');
  expect((await broker.office.lastAsked(PHOTOS))?.body.file).toMatchObject({
    name: expect.stringMatching(/[.]jpg$/),
    type: 'image/jpeg',
  });
  expect(broker.handset.copies.size).toBe(0);
});

test('ends a film in time, and leaves it in the album', async ({ broker, phone }) => {
  const { gallery, copies } = broker.handset;
  await opensVideo(broker);
  // Ten seconds more than the 120 that the message below allows.
  gallery.next = [{ seconds: 130 }];
  await broker.taps('上传视频');
  await broker.taps('拍摄');
  // The office may refuse the survey later, when the app's own copy has gone.
  if (phone.system === 'ios') await broker.sees('查看视频1');
  else await broker.sees('请上传视频时长为120秒以下的视频，刚拍的已保存到系统相册');
  expect(gallery.saved).toHaveLength(1);
  expect(copies.size).toBe(0);
});

test('keeps the first photos where an Android lets him choose any number', async ({ phone }) => {
  test.skip(phone.system === 'ios');
  // The `broker` fixture would bring a phone without this version, so the test unpacks its own and
  // has to end it itself.
  const broker = await unpack({ ...phone, version: 31 });
  await broker.opens('ComplainForm', {});
  // Seven are picked, and the first five stay.
  await picks(broker, {}, {}, {}, {}, {}, {}, {});
  await broker.sees('每次最多选择5张图片');
  await broker.sees('查看图片5');
  expect(broker.handset.toasts).toEqual(['长按照片可多选']);
  expect(broker.handset.copies.size).toBe(0);
  broker.handset.end();
});

test('takes more photos while the phone still reads the last ones', async ({ broker, phone }) => {
  await broker.opens('ComplainForm', {});
  // Remains unread until the release below, so the second pick falls into that time.
  await picks(broker, { isHeld: true });
  await picks(broker, {});
  // An Android opens its album again only then.
  if (phone.system === 'ios') await broker.sees('查看图片1');
  broker.handset.gallery.release();
  await broker.sees('查看图片2');
});

test('gets what he picks in an album that opened so slowly that he had asked for it again', async ({
  broker,
  phone,
}) => {
  test.skip(phone.system === 'ios');
  await broker.opens('ComplainForm', {});
  await picks(broker, { isLate: true });
  await picks(broker, { isLate: true });
  broker.handset.gallery.release();
  await broker.sees('查看图片1');
  // A request that was left without an answer could keep this notice up.
  await broker.seesNoMore('正在读取图片');
});

test('sends with the form what has failed before, but not what the office refuses', async ({ broker }) => {
  await broker.opens('FeedbackForm');
  await broker.taps('功能缺陷');
  await broker.types('留言', '闪退');
  await broker.closesKeyboard();
  // Three answers for three photos: one is refused and two fail. Submitting sends the two again,
  // now with success, so just the refused one is counted as failed. Once it is removed, the form
  // goes through.
  await broker.office.practice('answers', { path: FILES, status: 'E0001', message: '图片格式不支持' });
  await broker.office.practice('answers', { path: FILES, http: 0, times: 2 });
  await picks(broker, {}, {}, {});
  await broker.sees('图片格式不支持');
  await broker.seesNoMore(/正在上传图片/);
  await broker.taps('提交');
  await broker.sees('1张图片上传失败，请重试或删除');
  await broker.sees('查看图片2');
  await broker.seesNoMore('正在上传...');
  await broker.taps('取消上传图片');
  await broker.taps('提交');
  await broker.sees('提交成功，谢谢反馈~');
});

test('stops waiting for photos as soon as one of them can’t be read', async ({ broker }) => {
  await broker.opens('FeedbackForm');
  await broker.taps('功能缺陷');
  await broker.types('留言', '闪退');
  await broker.closesKeyboard();
  await broker.office.practice('answers', { path: FILES, http: 0 });
  await picks(broker, {});
  await broker.sees('点击重试');
  await picks(broker, { isHeld: true, isGone: true });
  // The first one is sent again with the form, and takes long.
  await broker.office.practice('answers', { path: FILES, isHeld: true });
  // Not awaited yet, as the tap may last as long as the upload that the office holds. Awaiting it
  // before `release` could block the test.
  const submitting = broker.taps('提交');
  await broker.sees('正在上传...');
  broker.handset.gallery.release();
  await broker.sees('照片或视频读取失败，请重新选择');
  await broker.seesNoMore('正在上传...');
  await broker.office.practice('release');
  await submitting;
  // The unreadable photo stopped the form, even though the other upload was let go.
  expect(await broker.office.lastAsked('/saveAdvice')).toBeUndefined();
});

test('lets him choose what photos show while others are on their way', async ({ broker }) => {
  await opensPhotos(broker);
  await picksAtOnce(broker, {});
  await broker.sees('查看图片1');
  await picksAtOnce(broker, { isHeld: true });
  await broker.taps('保存');
  await broker.sees('图片上传中，请稍候');
  await broker.taps('请选择类型');
  await broker.taps('会议室');
  await broker.sees('正在读取图片');
  await broker.sees('会议室');
  broker.handset.gallery.release();
  await broker.sees('查看图片2');

  // What he could choose a moment ago is still there in a lift.
  broker.handset.line.turn(false);
  // The label now shows the chosen type, so tapping it opens the choice again.
  await broker.taps('会议室');
  await broker.taps('前台');
  await broker.sees('前台');
});

test('keeps an iPhone awake while it converts a video, and tells him why that was broken off', async ({
  broker,
  phone,
}) => {
  test.skip(phone.system === 'android');
  const { handset } = broker;
  await opensVideo(broker);
  handset.gallery.next = [{ isHeld: true }];
  const picksVideo = async () => {
    await broker.taps('上传视频');
    await broker.taps('从相册选择视频');
    await broker.sees('正在读取视频');
  };
  await picksVideo();
  // He locks it himself, which breaks the reading off; he is told once the app is active again.
  // Further down the phone would lock by itself, and the video still arrives.
  handset.lock();
  await broker.waits();
  await broker.sees('正在读取视频');
  handset.turnApp('active');
  await broker.sees('照片或视频读取失败，请重新选择');

  await picksVideo();
  handset.lock({ byItself: true });
  handset.gallery.release();
  await broker.sees('查看视频1');
});
