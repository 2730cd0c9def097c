/*
 * Covers, leaves and resizes the app's windows: dialogs, sheets and screens above each other,
 * calls and other apps in between, back keys and swipes, folded and split screens. A test brings
 * the app into such a state through the `broker` or its `handset`, and then shows by ordinary taps
 * that everything can still be reached and answered. Some tests end with a tap and no check,
 * because a tap that finds nothing to touch is the failure they look for. Where the systems close
 * things in another order, the steps depend on `phone.system`.
 */
import { expect } from '@playwright/test';

import { parametersFrom } from './parameters.ts';
import { unpack } from './phones.ts';
import { savePhoto } from './savePhoto.ts';
import { test } from './test.ts';

// An iPhone loses windows and touches for ever where an Android phone forgives all: see `iphoneWindows.ts`.

test('goes on after a photo that is saved at once', async ({ broker }) => {
  await savePhoto(broker);
  await broker.taps('返回');
});

test('leaves the scanner and the guide of the search at once', async ({ broker }) => {
  await broker.taps('扫一扫');
  await broker.taps('返回');
  await broker.sees('客户管理');

  broker.handset.open('SearchPage', { leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING' });
  await broker.sees('想按什么找？');
  // The guide still stands when the next screen opens, and must not keep the taps there from
  // arriving.
  await broker.opens('Setting');
  await broker.taps('版本更新');
  await broker.sees('当前已是最新版本，无需更新');
});

test('is asked about a call when he is back, also beside the sheet from which he called', async ({
  broker,
  phone,
}) => {
  await broker.opens('LeadManagement');
  await broker.taps('潜客池');
  await broker.taps('查看号码');
  await broker.sees(/^呼叫/);
  broker.handset.turnApp('background');
  broker.handset.turnApp('active');
  await broker.waits();
  // On an iPhone the sheet from which he called is closed first, and the question about the call
  // has to come after it. On Android the question is reached without that step.
  if (phone.system === 'ios') await broker.taps('取消');
  await broker.sees('请对客户进行标记（单选）');
  await broker.taps('保存标记');
  await broker.sees('请对客户进行标记再保存');
});

test('finds a photo sent and a page loaded that another app has interrupted', async ({ broker }) => {
  const { handset, office } = broker;
  await broker.opens('ComplainForm', {});
  // The office holds back its answer, so the upload stays at 0% long enough for another app to
  // come in between.
  await office.practice('answers', { path: '/security/upload/file', isHeld: true });
  await broker.taps('添加图片');
  // Awaited only after the app has gone to the background, because the interruption has to come
  // while the photo is on its way.
  const picking = broker.taps('从相册选择图片');
  await broker.sees(/^0%/);
  handset.turnApp('background');
  await picking;
  handset.turnApp('active');
  await broker.sees('查看图片1');

  // This time the app is in the background before the page opens. Its data must be there once the
  // app is active again.
  handset.turnApp('background');
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  handset.turnApp('active');
  await broker.sees('联系房源');
});

test('is asked about the lead that he has called, though he has left the pool and looked at another number', async ({
  broker,
}) => {
  const { office, handset } = broker;
  // Looking at a number makes the office record a contact, so the last such record tells which
  // lead it was.
  const lookedAt = async () => (await office.lastAsked('/saveClueContactRecord'))?.body.clueId;
  const opensPool = async () => {
    await broker.opens('LeadManagement');
    await broker.taps('潜客池');
  };
  await opensPool();
  await broker.taps('查看号码');
  await broker.taps(/^呼叫/);
  expect(handset.opened).toHaveLength(1);
  // Kept now, because looking at the next number replaces the last record. The mark at the end has
  // to go to this lead and not to the one seen later.
  const called = await lookedAt();
  await broker.scrolls(300);
  await broker.taps('查看号码');
  await broker.taps('取消');
  // Makes sure that he has really looked at another lead; with the same one, the last check would
  // prove nothing.
  expect(await lookedAt()).not.toBe(called);
  await broker.taps('返回');

  await opensPool();
  await broker.taps('放盘');
  await broker.taps('保存标记');
  await broker.sees('保存成功');
  const tagged = await office.lastAsked('/updateShareClueByCustomerTag');
  expect(tagged?.body).toEqual({ customerTag: 'RELEASE', id: called });
});

test('finds two dialogs again that another screen has covered', async ({ broker }) => {
  await broker.opens('Gallery', { section: '弹窗' });
  await broker.taps('Popup.confirm');
  // Confirming the first dialog brings up a second above it. Another screen then covers both, and
  // after the return they have to be answered from the top down.
  await broker.taps('确认');
  await broker.sees('再问一次？');
  await broker.opens('Setting');
  await broker.taps('返回');
  await broker.taps('确定');
  await broker.sees('确认是否认领？');
  await broker.taps('取消');
  await broker.taps('AlertDialog');
  await broker.taps('确定');
});

test('is offered an update beside a question, and can answer both', async ({ broker, phone }) => {
  await broker.opens('Gallery', { section: '弹窗' });
  await broker.taps('confirm');
  await broker.office.practice('act', { what: 'offerUpdate' });
  broker.handset.send('UpgradeChange', 'setting');
  await broker.waits();
  // An iPhone has him answer the question before the update; Android shows the update on top, so
  // there the question comes second. Neither may swallow the other.
  if (phone.system === 'ios') await broker.taps('确定');
  await broker.taps('暂不升级');
  if (phone.system === 'android') await broker.taps('确定');
  await broker.taps('AlertDialog');
  await broker.taps('确定');
});

test('finds an offered update also above a screen that has covered the question below', async ({
  broker,
}) => {
  await broker.opens('Gallery', { section: '弹窗' });
  await broker.taps('confirm');
  await broker.office.practice('act', { what: 'offerUpdate' });
  broker.handset.send('UpgradeChange', 'setting');
  await broker.waits();
  await broker.opens('Setting');
  // The offer came up over the question, which is now covered by another screen. It has to be
  // within reach here, and the question again after going back.
  await broker.taps('暂不升级');
  await broker.taps('返回');
  await broker.taps('确定');
});

test('types at once in a dialog that asks for a text, and loses nothing by a tap beside it', async ({
  broker,
}) => {
  await broker.opens('Gallery', { section: '弹窗' });
  await broker.taps('ReasonPromptDialog');
  broker.handset.keyboard.type('重复');
  await broker.tapsBesideDialog();
  // The tap beside the dialog closes just the keyboard. The dialog and its text stay, as the
  // confirmed “重复” shows.
  expect(broker.handset.keyboard.height).toBe(0);
  await broker.taps('确定');
  await broker.sees('"重复"');
});

test("closes one thing at a time with an Android's back key", async ({ broker }) => {
  test.skip(broker.handset.system === 'ios');
  await broker.opens('FeedbackForm');
  await broker.types('留言', '列表很慢');
  await broker.pressesBackKey();
  // The first press has only closed the keyboard. The second asks whether he wants to leave, and
  // the third closes that question, not the form.
  await broker.seesNoMore('确定');
  await broker.pressesBackKey();
  await broker.sees('离开将会丢失已编辑的内容，是否确定要离开？');
  await broker.pressesBackKey();
  await broker.sees('列表很慢');
});

test('finds the app open again after he has pressed Back, Back and Home', async ({ broker }) => {
  test.skip(broker.handset.system === 'ios');
  const { handset } = broker;
  handset.pressBackKey();
  handset.pressBackKey();
  handset.turnApp('background');
  const left = Date.now();
  // Real time has to pass here, so that a leave still pending from the two presses would have
  // happened before the app comes back. Were it to strike later, it would send him away while he
  // works.
  await expect.poll(() => Date.now() - left).toBeGreaterThan(1500);
  handset.turnApp('active');
  await broker.taps('客户');
  expect(handset.appState).toBe('active');

  await broker.taps('首页');
  // The app waits a moment before it leaves. If that takes a busy machine more than a second, it stays open.
  let pressed: number;
  // Tries again only if the app is still open and more than a second has gone by. If it stays open
  // after a quick round, the loop ends and the check below fails.
  do {
    pressed = Date.now();
    handset.pressBackKey();
    handset.pressBackKey();
    await broker.waits();
  } while (handset.appState === 'active' && Date.now() - pressed > 1000);
  expect(handset.appState).toBe('background');
});

test('enters the time that the wheels of an iPhone show, also after another screen has covered them', async ({
  broker,
}) => {
  test.skip(broker.handset.system === 'android');
  await broker.opens('AddAndModifyCustomer');
  await broker.taps('来电时间');
  // Months count from 0, so this is the 5th of January, as the form shows it at the end.
  const time = new Date(2026, 0, 5, 21, 30);
  await broker.turnsWheels(time);
  // Reads the wheels anew until they fit, and is used twice: before and after the other screen has
  // covered them.
  const shown = expect.poll(() => broker.readsWheels());
  await shown.toEqual(time);
  await broker.opens('Setting');
  await broker.taps('返回');
  await shown.toEqual(time);
  await broker.taps('确认');
  await broker.sees('2026-01-05 21:30');
});

test("is asked before an iPhone's swipe closes what he has typed", async ({ broker }) => {
  test.skip(broker.handset.system === 'android');
  await broker.opens('FeedbackForm');
  await broker.dictates('留言', '列表很满', '列表很慢');
  // The correction is made as he leaves the box, just when the swipe begins. The form has to ask
  // first, and to keep the corrected text if he stays.
  await broker.swipesBack('留言');
  await broker.sees('离开将会丢失已编辑的内容，是否确定要离开？');
  await broker.taps('取消');
  await broker.sees('列表很慢');
});

/**
 * Width and height in points. The sizes differ in both, so the layout has to follow the window
 * while the app is running.
 */
const FOLDED = [360, 780] as const;
const UNFOLDED = [700, 840] as const;
const SPLIT = [360, 420] as const;

test('finds the same houses after unfolding the phone', async ({ broker }) => {
  await broker.resizes(...FOLDED);
  await broker.taps('房源');
  await broker.taps('厂房售');
  await broker.sees('地铁口');
  await broker.resizes(...UNFOLDED);
  await broker.sees('地铁口');
});

test('sees and shares everything whole after folding the phone', async ({ phone }) => {
  const [width, height] = UNFOLDED;
  // The phone is unpacked already unfolded, so the app starts wide and is folded afterwards. This
  // broker belongs to the test, which therefore ends the handset itself.
  const broker = await unpack({ ...phone, size: { ...phone.size, width, height } });
  await broker.resizes(...FOLDED);
  await broker.opens('HouseDetails', { roomId: '100003', pageType: 'house' });
  await broker.taps('查看楼层房号');
  await broker.taps('关闭');

  const parameters = await parametersFrom(broker.office);
  for (const [route, button] of [
    ['MakePoster', '分享'],
    ['MakePuzzle', '分享'],
    ['InviteCode', '朋友圈'],
  ]) {
    await broker.opens(route, parameters(route));
    // Looks for faults before the tap, while the screen is as it opened; the handset's own list is
    // read after it, when something was shared.
    broker.seesNoFaults();
    await broker.taps(button);
    expect(broker.handset.faults).toEqual([]);
  }
  broker.handset.end();
});

test('reaches everything in a split screen', async ({ broker }) => {
  await broker.resizes(...SPLIT);
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await broker.taps('分享');
  await broker.taps('确定');

  // `parametersFrom` gives back a function that finds the parameters of a route, hence the two
  // calls in a row.
  await broker.opens('NoteForm', (await parametersFrom(broker.office))('NoteForm'));
  await broker.taps('展开');
  await broker.taps('物业地址');
});

test('chooses from a sheet on an unfolded phone, and only once it stands', async ({ broker }) => {
  await broker.resizes(...UNFOLDED);
  await broker.opens('Gallery', { section: '弹窗' });
  // The first choice is tapped before the sheet stands, and must not count. Only the tap on the
  // second one decides, which is why the page shows 2.
  await broker.tapsAhead('ActionSheet', 'confirm', '高德地图');
  await broker.taps('百度地图');
  await broker.sees('2');
});
