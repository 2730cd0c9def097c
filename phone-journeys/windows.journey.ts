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
  if (phone.system === 'ios') await broker.taps('取消');
  await broker.sees('请对客户进行标记（单选）');
  await broker.taps('保存标记');
  await broker.sees('请对客户进行标记再保存');
});

test('finds two dialogs again that another screen has covered', async ({ broker }) => {
  await broker.opens('Gallery', { section: '弹窗' });
  await broker.taps('Popup.confirm');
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
  await broker.taps('暂不升级');
  await broker.taps('返回');
  await broker.taps('确定');
});

test('types at once in a dialog that asks for a text', async ({ broker }) => {
  await broker.opens('Gallery', { section: '弹窗' });
  await broker.taps('ReasonPromptDialog');
  broker.handset.keyboard.type('重复');
  await broker.taps('确定');
  await broker.sees('"重复"');
});
