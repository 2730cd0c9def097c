/*
 * Checks how the facts for the customer form are put together from a contact's link and the record
 * of how his chat began. The tables pair an input with the fields it must lead to, for chats in
 * the app and on the web page.
 */
import { contactFacts, webContactFacts } from './contactFacts';

const old = (content: string | null) => ({
  source: 'MPDOUYIN',
  sessionTime: '2026-01-31 09:30:00',
  content,
});
/**
 * Months count from 0, so this is 31 January, built in local time.
 */
const called = { callTime: new Date(2026, 0, 31, 9, 30).getTime(), callTimeDesc: '2026-01-31 09:30:00' };

it.each([
  [undefined, { customerTypeEnum: 'PLATFORM', customerTypeEnumDesc: '平台客', orderChannelEnum: undefined }],
  [
    { channelEnum: 'MARKETING', channel: '营销工具', sourceEnum: 'WAP' },
    { customerTypeEnum: 'ONESELF', customerTypeEnumDesc: '自拓客', orderChannelEnum: 'MARKETING' },
  ],
  [
    { channelEnum: 'PAY_BOOTH_VMRA', channel: 'Velmora', sourceEnum: 'MPDOUYIN' },
    { orderChannelEnum: 'VMRA', orderSourceEnum: 'DOUYIN_APPLET', orderSourceEnumDesc: '抖音小程序' },
  ],
  [{ channelEnum: 'EXTENSION_ROOM_TRIZ' }, { orderChannelEnum: 'TRIZ' }],
])('finds the source of a contact with the link %o', (link, facts) =>
  expect(contactFacts(link, null)).toMatchObject(facts),
);

it.each([
  [old('{"houseType":"SALE","houseId":"9100700"}'), { gardenLeaseTypeEnum: 'SALE', roomId: '9100700' }],
  [old('{"houseType":"SALE"}'), { gardenLeaseTypeEnum: 'SALE' }],
  [old(null), {}],
  // The content is a text instead of a house.
  [old('您好'), {}],
  [old('null'), {}],
])('reads how the chat began from %o', (record, house) => {
  const facts = contactFacts({}, record);
  expect(facts).toMatchObject({ ...called, ...house });
  // `toMatchObject` overlooks additional keys, so a `roomId` that is present but undefined needs
  // this check.
  expect('roomId' in facts).toBe('roomId' in house);
});

// PC is first turned into EXTRANET_PC and then labelled. DOUYIN_APPLET has no row in
// `orderSourceList`, so its label is undefined, while a missing record gives ''.
it('labels the source of a web chat with the word for customers', () => {
  const from = (source: string) => webContactFacts({ source });
  expect(from('PC')).toMatchObject({ orderSourceEnum: 'EXTRANET_PC', orderSourceEnumDesc: 'PC' });
  expect(from('MPDOUYIN')).toMatchObject({
    orderSourceEnum: 'DOUYIN_APPLET',
    orderSourceEnumDesc: undefined,
  });
  expect(webContactFacts(null)).toMatchObject({ orderSourceEnumDesc: '', orderChannelEnumDesc: '' });
});
