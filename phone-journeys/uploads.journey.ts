/*
 * Sends photos, videos and a PDF from the handset and follows the copies that it keeps of them in
 * `copies`. A copy has to stay while an upload may still be tried again, and to go once the file
 * is sent or given up. The tests bring about refusals, an ended session, an emptied cache and a
 * renewed window through `office.practice` and the handset, and then look at the screen, the count
 * of copies and the last request.
 */
import { expect } from '@playwright/test';

import { test } from './test.ts';

test('leaves no copy of a picked file behind, but keeps it for another try', async ({ broker }) => {
  const { copies } = broker.handset;
  // Picks a file and has its upload refused, which leaves one copy for the retry. The refusal is
  // used up by that, so a tap on 点击重试 afterwards succeeds.
  const isRefused = async (from: string) => {
    const refusal = { path: '/security/upload/file', status: 'E0001', message: '上传服务繁忙' };
    await broker.office.practice('answers', refusal);
    await broker.taps('添加图片');
    await broker.taps(from);
    await broker.sees('点击重试');
    expect(copies.size).toBe(1);
  };
  await broker.opens('ComplainForm', {});
  await isRefused('从相册选择图片');
  await broker.taps('点击重试');
  await broker.sees('查看图片1');
  expect(copies.size).toBe(0);

  await isRefused('上传PDF');
  // Leaving the form gives up the file that was never sent, so its copy has to go, too.
  await broker.taps('返回');
  await broker.taps('确定');
  await broker.sees('客户管理');
  expect(copies.size).toBe(0);
});

test('sends a video under a name in small letters, and on an iPhone without reading it into the memory', async ({
  broker,
  phone,
}) => {
  const { copies, taken } = broker.handset;
  const survey = { record: '1', appointData: {}, saveData: { videos: [] } };
  await broker.opens('MyUploadFile', { ...survey, fileType: 'video', event: 'answer' });
  await broker.taps('上传视频');
  await broker.taps('从相册选择视频');
  await broker.sees('查看视频1');
  const sent = await broker.office.lastAsked('/upload/video');
  expect(sent?.body.file).toMatchObject({ name: 'picked.mov' });
  // An iPhone must have used the upload task of the file system, which sends straight from the
  // file; an Android must not have used it.
  expect(taken.has('FileSystem.FileSystemUploadTask')).toBe(phone.system === 'ios');
  expect(copies.size).toBe(0);
});

test('finds what he has filmed with its house again, though the session has ended and the cache was emptied', async ({
  broker,
}) => {
  const { copies, gallery } = broker.handset;
  const videoModel = { videoUrl: 'http://office/files/tour.mp4' };
  // Both houses get the same old video and differ only in `record`, so nothing else can tell to
  // which of them the new film belongs.
  const opensVideo = (record: string) =>
    broker.opens('MyUploadFile', {
      ...{ record, event: 'answer', fileType: 'video' },
      ...{ appointData: { videoModel }, saveData: { videos: [videoModel] } },
    });
  // He signs in on his other phone.
  await broker.office.practice('answers', { path: '/security/upload/video', status: 'E0004' });
  await opensVideo('1');
  await broker.taps('删除视频1');
  await broker.types('请输入删除理由', '已重新装修');
  await broker.taps('确认删除');
  await broker.taps('上传视频');
  await broker.taps('拍摄');
  await broker.sees('登录');
  gallery.emptyCache();

  await broker.signsInAgain();
  await opensVideo('2');
  await broker.sees('上传视频');
  // The film still waits, but this is the other house: it must neither appear here nor be lost.
  expect(copies.size).toBe(1);
  await opensVideo('1');
  await broker.sees('查看视频1');
  // The old video was deleted before he filmed, so the film has to be the only one. A second would
  // mean that the deletion was forgotten or the film added twice.
  expect(broker.finds('查看视频2')).toBeUndefined();
  expect(copies.size).toBe(0);
});

test('finds a photo again that an Android could not send before it renewed its window', async ({
  broker,
}) => {
  test.skip(broker.handset.system === 'ios');
  const refusal = { path: '/security/upload/file', status: 'E0001', message: '上传服务繁忙' };
  await broker.office.practice('answers', refusal);
  await broker.opens('ComplainForm', {});
  await broker.taps('添加图片');
  await broker.taps('拍摄');
  await broker.sees('点击重试');
  broker.handset.renewWindow();
  await broker.sees('客户管理');
  await broker.opens('ComplainForm', {});
  // The renewed window has lost the form, yet the photo that was refused before is there again,
  // and can be opened.
  await broker.taps('查看图片1');
});

test('reads that a photo is gone, and is not asked to try it again', async ({ broker }) => {
  const refusal = { path: '/security/upload/file', status: 'E0001', message: '上传服务繁忙' };
  await broker.office.practice('answers', refusal);
  await broker.opens('ComplainForm', {});
  await broker.taps('添加图片');
  await broker.taps('从相册选择图片');
  await broker.sees('点击重试');
  // With the file itself gone another try can't succeed, so the message has to replace the offer
  // to retry.
  broker.handset.gallery.emptyCache();
  await broker.taps('点击重试');
  await broker.sees('图片已被手机清理，请重新添加');
  await broker.seesNoMore('点击重试');
});

test('sends a picked photo with the form, though he submits it before the phone has fetched the photo', async ({
  broker,
}) => {
  await broker.opens('FeedbackForm');
  await broker.taps('功能缺陷');
  await broker.types('留言', '闪退');
  await broker.closesKeyboard();
  const { gallery } = broker.handset;
  // The phone holds back the picked photo until `release`. So he can submit while it is still
  // being read, and the form has to wait for it instead of leaving without it.
  gallery.next = [{ isHeld: true }];
  await broker.taps('添加图片');
  await broker.taps('从相册选择图片');
  await broker.sees('正在读取图片');
  await broker.taps('提交');
  await broker.sees('正在上传...');
  gallery.release();
  await broker.sees('提交成功，谢谢反馈~');
  const sent = await broker.office.lastAsked('/saveAdvice');
  expect(sent?.body.images).toHaveLength(1);
});
