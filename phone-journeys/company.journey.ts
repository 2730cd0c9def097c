import { expect } from '@playwright/test';

import type { Broker } from './broker.ts';
import { savePhoto } from './savePhoto.ts';
import { test as base } from './test.ts';

const test = base.extend({
  phone: [({ phone }, provide) => provide({ ...phone, isCompanys: true }), { scope: 'worker' }],
});

/** What the company's native part was last asked to do by this name. */
const lastTold = ({ handset }: Broker, name: string) =>
  handset.told.findLast(({ method }) => method === name)?.param;

function tagOf({ eyes }: Broker, name: string) {
  const tag = eyes.front().find(({ view }) => view.name === name)?.view.tag;
  expect(tag).toBeGreaterThan(0);
  return tag;
}

async function write(broker: Broker, phrase: string) {
  await broker.types('请输入', phrase);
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
  await broker.sees('常用语');
  const phrases = tagOf(broker, 'FrequentMessagesView');
  expect(lastTold(broker, 'refreshIMListData')).toEqual({ type: 'FrequentMessages', viewTag: phrases });
  await broker.taps('添加');
  await write(broker, '再见');
  const named = isIOS ? {} : { viewTag: phrases };
  expect(lastTold(broker, 'updateFrequentMessage')).toEqual({ ...named, content: '再见' });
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
