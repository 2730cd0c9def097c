/*
 * Drives the app as a broker would and checks where it meets the company's native part, the module
 * and its views. A test acts through `broker`, or lets the handset emit an event as that part
 * would, and then reads the newest call by its name from `handset.told`, or looks at what the
 * front screen shows. Reading `told` doesn't wait, so the app must have made its call by then.
 * Where something has to be set before he signs in, a test takes only `phone`, switches it on and
 * ends the handset itself.
 */
import { expect } from '@playwright/test';

import type { Broker } from './broker.ts';
import { switchOn } from './phones.ts';
import { findRecords } from './records.ts';
import { savePhoto } from './savePhoto.ts';
import { test as base } from './test.ts';

const test = base.extend({
  phone: [({ phone }, provide) => provide({ ...phone, isCompanys: true }), { scope: 'worker' }],
});

/** What the company's native part was last asked to do by this name. */
const lastTold = ({ handset }: Broker, name: string) =>
  handset.told.findLast(({ method }) => method === name)?.param;

/**
 * Looks at the front screen alone, so a view below another screen isn't found, and the caller
 * fails as it reads from nothing.
 */
const sightOf = ({ eyes }: Broker, name: string) => eyes.front().find(({ view }) => view.name === name)!;

/**
 * The app names a native view by its tag when it asks for something. Read it while the view is in
 * front.
 */
function tagOf(broker: Broker, name: string) {
  const { tag } = sightOf(broker, name).view;
  expect(tag).toBeGreaterThan(0);
  return tag;
}

/**
 * The last phrase is what counts: `你好` must not turn up in what the app hands on.
 */
async function write(broker: Broker, phrase: string) {
  await broker.dictates('请输入', '你好', phrase);
  await broker.taps('保存');
}

test("names the company's view that is meant", async ({ broker, phone }) => {
  const { handset } = broker;
  const isIOS = phone.system === 'ios';
  await broker.opens('MobileChatIos', { detail: { title: '陈总', imUserId: 'S-U-1001' } });
  const chat = tagOf(broker, 'ChatView');
  handset.emit('TapIMCLAddButton', {});
  await write(broker, '您好');
  expect(lastTold(broker, 'updateFrequentMessage')).toEqual({ viewTag: chat, content: '您好' });

  handset.emit('TapImCLButton');
  await broker.waits();
  await broker.sees('常用语');
  const phrases = tagOf(broker, 'FrequentMessagesView');
  expect(lastTold(broker, 'refreshIMListData')).toEqual({ type: 'FrequentMessages', viewTag: phrases });
  await broker.taps('添加');
  await write(broker, '再见');
  // `toEqual` would fail on an iPhone if a tag came along here, while Android needs the tag of the
  // list and not that of the chat below.
  const named = isIOS ? {} : { viewTag: phrases };
  expect(lastTold(broker, 'updateFrequentMessage')).toEqual({ ...named, content: '再见' });
});

test('names the chat that has brought a customer, though he looks at another one', async ({ broker }) => {
  const { handset, office } = broker;
  const { orderId } = (await findRecords(office)).order;
  await broker.opens('MobileChatIos', { detail: { title: '陈总' } });
  // Taken before the second chat opens, which then lies in front with a tag of its own.
  const viewTag = tagOf(broker, 'ChatView');
  const contact = { imUserId: 'S-U-1001', callerNumber: [], orderId };
  handset.emit('TapCluePrivateButton', contact);
  await broker.sees('修改客户信息');
  // The answer is held until `release`, so the order is saved while he already looks at the other
  // chat.
  await office.practice('answers', { path: '/security/order/order/updateOrder', isHeld: true });
  await broker.taps('保存');
  handset.emit('TapImDetailPage', { title: '周先生', imUserId: 'S-U-1003' });
  await broker.sees('周先生');
  await office.practice('release');
  await broker.sees(/修改成功/);
  // The customer's data come from the first chat too: `orderId` comes back as `clueId`, and the
  // empty `callerNumber` as `phones`.
  expect(lastTold(broker, 'convertedToPrivate')).toEqual({
    viewTag,
    phones: [],
    clueId: orderId,
    imUserId: contact.imUserId,
  });
});

test("saves a photo through the company's part on an iPhone alone", async ({ broker, phone }) => {
  await savePhoto(broker);
  const saved = lastTold(broker, 'saveToCameraRoll');
  if (phone.system === 'android') expect(saved).toBeUndefined();
  else expect(saved).toMatchObject({ type: 'photo', loadingStyle: 'progress' });
});

test("shares a house through the company's module for WeChat", async ({ broker }) => {
  await broker.opens('HouseDetails', { roomId: '100002', pageType: 'house' });
  await broker.taps('分享');
  await broker.taps('确定');
  await broker.taps('发送好友');
  expect(lastTold(broker, 'shareToSession')).toMatchObject({
    scene: 0,
    path: expect.stringContaining('?id='),
  });
  await broker.seesNoMore('请选择分享平台');
});

test("gives the company's maps room", async ({ broker, phone }) => {
  const { house } = await findRecords(broker.office);
  // Measures the whole box, not just its visible part. On a window 800 points high, a share of 0.6
  // asks for more than 480.
  const expectRoom = (name: string, share: number) => {
    const { top, bottom } = sightOf(broker, name).box;
    expect(bottom - top).toBeGreaterThan(phone.size.height * share);
  };
  await broker.opens('MapIndex', { leaseType: 'RENT', actualUseEnum: 'BUILDING' });
  expectRoom('MapMatchHouseView', 0.6);
  await broker.opens('DavurMap', { roomKivDetail: house, mapType: 'HOUSE' });
  expectRoom('MapDetailView', 0.6);
  if (phone.system === 'android') return;
  await broker.opens('HouseDetails', { roomId: house.roomId });
  expectRoom('IosMapView', 0.5);
});

test('signs the phone in without an id for push messages', ({ broker }) => {
  // He has signed in before the test begins, so the call is already there.
  const { userInfo } = lastTold(broker, 'login') as { userInfo: object };
  expect(userInfo).toMatchObject({ imeiCode: 'handset', userId: expect.stringMatching(/./) });
});

test('opens the notification that has started the app, also if he has to sign in first', async ({
  phone,
}) => {
  const broker = switchOn(phone);
  const relateInfoDetail = JSON.stringify({ pageType: 'ORDER_DETAIL', orderId: '100001' });
  // Has to be set before he signs in, as the app is to open the customer's page right after that.
  broker.handset.startedBy = { relateInfoDetail };
  await broker.signsIn(undefined, undefined, '客户详情');
  broker.handset.end();
});

test('passes the face check on a new phone, also with a bad line', async ({ phone }) => {
  const broker = switchOn(phone);
  const { office } = broker;
  // One broken answer serves one request: the next try gets through without a reset.
  const breaksOff = (path: string) =>
    office.practice('answers', { path: `/security/person/faceVerify/${path}`, http: 0 });
  // Waits until the upload is over, so that the next picture doesn't meet it still running.
  const adds = async (side: string, outcome: string | RegExp) => {
    await broker.taps(`上传${side}`);
    await broker.taps('从相册选择图片');
    await broker.sees(outcome);
    await broker.seesNoMore('正在上传...');
  };
  await office.practice('act', { what: 'demandFace', status: 'E0080' });
  // Nobody knows the number of his identity card here yet.
  await broker.signsIn(undefined, undefined, '认证未通过');
  await broker.taps('重新认证');

  await adds('国徽面', '删除国徽面');
  await breaksOff('readIdCard');
  await adds('人像面', '连接服务器失败');
  await adds('人像面', /^990000199001/);
  await breaksOff('faceVerifyResult');
  await broker.taps('提交');
  await broker.sees('认证未完成');
  // The pictures have arrived by now, so this try passes without new ones.
  await broker.taps('重新认证');
  await broker.sees('客户管理');
  broker.handset.end();
});

test('keeps the blacklist while he looks at his notifications', async ({ broker }) => {
  await broker.taps('消息');
  // Kept to compare later: a view made anew would have another tag.
  const list = tagOf(broker, 'ConversationListView');
  await broker.taps('聊天');
  await broker.taps('显示黑名单');
  expect(lastTold(broker, 'changeIMDisplayType')).toMatchObject({ type: '1' });
  broker.handset.emit('pushNotificationTaped', {});
  await broker.sees('客户动态');
  // An iPhone takes a view away that isn't displayed. The next one would show all chats.
  expect(tagOf(broker, 'ConversationListView')).toBe(list);
});

test("takes a PDF from the company's picker", async ({ broker }) => {
  await broker.opens('ApplicationForm', { title: '申诉', complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE' });
  await broker.taps('添加图片');
  await broker.taps('上传PDF');
  await broker.sees('查看文件1');
});
