/*
 * Plays a broker who types, pastes and dictates into the app's forms, and checks what the screen
 * shows or what the office was asked for. The first test takes the bare `phone` and signs in by
 * itself; the others get a `broker`. A test opens a screen by its route, finds a box by the words
 * on it, puts text in, and then looks for words or reads the last matching request with
 * `office.lastAsked`. Requests leave some time after a tap or a key, so they are polled, or read
 * once a message has confirmed them. Where only one system behaves in a certain way, the test
 * skips the other before it does anything else.
 */
import { expect } from '@playwright/test';

import { wordsOf } from './eyes.ts';
import { switchOn } from './phones.ts';
import { findRecords } from './records.ts';
import { test } from './test.ts';

/**
 * Two tests open `NoteFormItem` with these. The `size` of 30 comes back in the counters that they
 * look for, “2/30” and “4/30”, and one of them finds the box by this placeholder, so a change here
 * has to be made there, too.
 */
const noteTitle = {
  roomId: '100002',
  event: 'note',
  title: '笔记标题',
  type: 'noteTitle',
  size: 30,
  minSize: 1,
  placeholderText: '突出特色',
};

const newContact = { type: 'add', record: '', event: 'contactForm' };
/**
 * The two certificate forms get this house as `roomKivDetail`. A later test takes a `house` of its
 * own from `findRecords`, which hides this one.
 */
const house = { roomId: '100918', roomNo: 'SB100918' };

test('reads what he has copied from his contacts', async ({ phone }) => {
  // An iPhone puts signs around them that nobody sees.
  const copied = (number: string) => `\u202d${number}\u202c`;
  // The sign-in gets a copied number as well, so the test switches the phone on itself. It then
  // also has to end the handset in its last line.
  const broker = switchOn(phone);
  await broker.signsIn(copied('138 0000 0001'));

  await broker.opens('CustomerSearch');
  await broker.types('请输入客户姓名，手机号或意向区域', copied('139 8888 7777'));
  // A function, because `expect.poll` calls it again until the value fits: the search may leave
  // only after the typing is done. Until then there may be no request at all, hence the `?.`.
  const searched = async () => (await broker.office.lastAsked('pageOrderKiv'))?.query.keyword;
  await expect.poll(searched).toBe('13988887777');
  // So phones write a landline that has called.
  await broker.types('请输入客户姓名，手机号或意向区域', '0755 8888 0000');
  // The area code 0755 and the spaces have to fall away, which leaves the eight digits 88880000.
  await expect.poll(searched).toBe('88880000');

  await broker.opens('AddContact', newContact);
  // A name copied from two lines brings a line break into a box of one line. Further down it is
  // expected as a space: “王小明 采购部”.
  await broker.types('姓名', '王小明\n采购部');
  // One number has unseen signs around it, the other a name before it. Both have to end as the
  // same eleven digits once he taps another box.
  for (const number of [copied('139 8888 7777'), '张先生139 8888 7777']) {
    await broker.types('电话', number);
    await broker.taps('姓名');
    await broker.sees('13988887777');
  }
  await broker.sees('王小明 采购部');
  // He hasn't chosen a relation, so saving ends with the request to do so.
  await broker.taps('保存');
  await broker.sees('请选择关系');
  broker.handset.end();
});

test('completes a number after its last digit, wherever he has corrected it before', async ({ broker }) => {
  await broker.opens('AddContact', newContact);
  await broker.types('电话', '1380000000');
  // Ten digits are one short of a mobile number. The cursor is left behind the third of them
  // before he goes to another box. A digit added there would make 13820000000; it has to land at
  // the end and make 13800000002.
  broker.handset.keyboard.putCursor(3);
  await broker.taps('姓名');
  await broker.adds('电话', '2');
  await broker.sees('13800000002');
});

test('enters what he has copied from a certificate of any year', async ({ broker }) => {
  await broker.opens('EntrustForm', { roomKivDetail: house, pageType: 'ADD' });
  await broker.taps('不动产证编号');
  await broker.taps('不动产证年份');
  await broker.taps('2015');
  // He pastes the whole line of the certificate. Its year is chosen in a list of its own, so only
  // the number between 第 and 号 should stay in this box.
  await broker.types('不动产证编号', '粤（2015）深圳市不动产权第0100985号');
  await broker.sees('0100985');

  await broker.opens('CommissionForm', { roomKivDetail: house, pageType: 'ADD' });
  await broker.taps('普通委卖');
  // The number has eleven digits, which the limit allows, but a word stands before it. This form
  // doesn't pick the digits out: it complains when he saves.
  await broker.types('房产编号', '编号：40310098512');
  await broker.taps('保存');
  await broker.sees('房产编号请输入11位以内数字');
});

test('sees the beginning of a long number that he cannot change', async ({ broker }) => {
  const path = '/security/room/saleRoom/getRoomEntrust';
  const roomNo = 'SB100985';
  // The office's own answer with one field replaced, so that the rest of the screen gets its usual
  // data. The number has twenty digits, enough to show whether its beginning stays in sight.
  const result = {
    ...(await broker.office.asks(path, { id: roomNo })),
    realEstateNumber: '01009850100985010098',
  };
  // This has to come after the office was asked for its usual answer, and before the screen opens
  // and asks the same path.
  await broker.office.practice('answers', { path, result });
  await broker.opens('EntrustLook', { roomKivDetail: { roomId: '100985', roomNo } });
  // A box that shows only the end of it would be a fault.
  await broker.sees(result.realEstateNumber);
});

test('asks for and stores what he means, without the signs that an iPhone adds', async ({ broker }) => {
  const { office, handset } = broker;
  await broker.opens('CustomerSearch');
  await broker.writes('请输入客户姓名，手机号或意向区域', ['so', 'so h', 'so ho']);
  const searched = async () => (await office.lastAsked('pageOrderKiv'))?.query.keyword;
  // While letters are being composed, an iPhone puts spaces between the syllables, so “so ho” has
  // to be searched as “soho”. On Android the space counts as his own and stays.
  await expect.poll(searched).toBe(handset.system === 'ios' ? 'soho' : 'so ho');

  await broker.opens('FeedbackForm');
  await broker.taps('功能缺陷');
  await broker.dictates('留言', '价格820→835，李总①840');
  await broker.taps('提交');
  // Once this message is seen the request has been answered, so the next line can read it without
  // polling. The arrow is stored as “->” and ① as “(1)”, while the wide comma stays as it is.
  await broker.sees('提交成功，谢谢反馈~');
  expect((await office.lastAsked('saveAdvice'))?.body.adviceContent).toBe('价格820->835，李总(1)840');
});

test('stores a follow-up once, as he has meant it', async ({ broker }) => {
  const { handset, office } = broker;
  const box = '请勿填写楼层、房号、钥匙等敏感信息';
  const stored = async () => (await office.lastAsked('saveRoomFollowInfo'))?.body.followInfo;
  await broker.opens('houseFollow', { roomId: '100002', roomNo: 'SZ100002' });
  // The keyboard corrects him only when he leaves the box.
  await broker.dictates(box, '业主通一带看', '业主同意带看。');
  await broker.taps('跟进');
  await broker.sees('保存成功');
  // The stored text has to be the corrected one, though the correction and the tap on the button
  // come at the same moment.
  expect(await stored()).toBe('业主同意带看。');
  // Nothing is left that the next tap would add.
  await broker.sees('0/300');

  await broker.types(box, '报价820，业主很急');
  // Position 5 is right behind “报价820”, before the comma. The arrow grows to the two signs “->”,
  // and the digits pressed next have to follow both of them, not land between or before them.
  handset.keyboard.putCursor(5);
  for (const signs of ['→', '835']) {
    handset.keyboard.press(signs);
    await broker.waits();
  }
  await broker.taps('跟进');
  // Until the second follow-up is sent, the first is still the last request. A single look could
  // read the old text, so this polls.
  await expect.poll(stored).toBe('报价820->835，业主很急');
});

test('confirms a typed price above the keyboard, with the first tap', async ({ broker }) => {
  await broker.taps('房源');
  await broker.taps('价格');
  // Wide digits and a space at the end, as a Chinese keyboard may write them. The filter has to
  // read them as the plain number 100.
  await broker.types('最低', '１００ ');
  await broker.taps('确定');
  // The button has to go after one tap. If that tap merely closed the keyboard, the button would
  // still be there.
  await broker.seesNoMore('确定');
  await broker.sees('100元以上');
});

test('reads what he types, however long it gets, and sends it with one tap', async ({ broker }) => {
  // Android's own lists follow the text, and nobody plays them here.
  test.skip(broker.handset.system === 'android');
  await broker.opens('FeedbackForm');
  await broker.taps('功能缺陷');
  // The box grows with its text up to 280 signs, still below the limit of 300, so nothing is cut.
  // The button must then be within reach of a single tap.
  for (const length of [20, 100, 200, 280]) {
    await broker.types('留言', '字'.repeat(length));
    await broker.sees(`${length}/300`);
  }
  await broker.taps('提交');
  await broker.sees('提交成功，谢谢反馈~');
});

test('finishes a word whose letters are longer than the text may be', async ({ broker }) => {
  // Keyboards of Android keep the word, whatever the app does in the box.
  test.skip(broker.handset.system === 'android');
  await broker.opens('EditRemark', { imUserId: '7' });
  // Before the word is chosen, its letters take up to 14 signs; afterwards three are left. Cutting
  // the letters at the limit would break off the word that he is still writing.
  await broker.writes('请输入', ['wang', 'wang xiao', 'wang xiao ming'], '王小明');
  await broker.sees('王小明');
  // On nine keys an iPhone writes signs that the office doesn't store.
  await broker.opens('NoteFormItem', noteTitle);
  await broker.writes('突出特色', ['➋', '➋➌', '➋➌☻'], '看房');
  await broker.sees('2/30');
});

test('keeps what he has typed when an Android renews its window', async ({ broker }) => {
  test.skip(broker.handset.system === 'ios');
  const { handset } = broker;
  await broker.opens('FeedbackForm');
  await broker.types('留言', '列表很慢');
  // The question before leaving goes with its form.
  await broker.taps('返回');
  await broker.sees('确定');
  // The renewed window begins at the start page, without the form and its question. What he typed
  // must therefore have been kept outside that window to be seen again below.
  handset.renewWindow();
  await broker.sees('客户管理');
  await broker.opens('FeedbackForm');
  await broker.sees('列表很慢');
});

test('is asked on an Android whether the next customer takes what he has typed, and has to answer', async ({
  broker,
}) => {
  test.skip(broker.handset.system === 'ios');
  const question = '上次有未保存的内容，是否继续填写？';
  await broker.opens('AddAndModifyCustomer');
  await broker.types('输入客户姓名', '王小明');
  broker.handset.renewWindow();
  await broker.sees('客户管理');
  await broker.opens('AddAndModifyCustomer');
  await broker.sees(question);
  // The back key would close an ordinary dialog. This one has to stay until he chooses, because
  // the answer decides whether the kept name goes into the form of the next customer.
  await broker.pressesBackKey();
  await broker.sees(question);
  await broker.taps('取消');
  await broker.sees('输入客户姓名');
});

test('sees above the keyboard how long his text is', async ({ broker }) => {
  await broker.opens('NoteFormItem', noteTitle);
  // He types without tapping first, so the screen itself must have put the focus into its box.
  broker.handset.keyboard.type('近地铁口');
  await broker.sees('4/30');
});

test('reads that the end of a text was cut before the next step opens', async ({ broker }) => {
  await broker.opens('AddHouse', { pageType: 'add', leaseType: 'RENT', title: '录入房源' });
  await broker.taps('产权类型');
  await broker.taps('公司业主');
  // Thirty-three signs where thirty are allowed: three are dropped. The words 产权类型 belong to this
  // step, so seeing them after the message shows that the next one hasn't opened.
  await broker.types('公司名称', '南'.repeat(33));
  await broker.taps('下一步');
  await broker.sees('最多30个字，多出的已去掉');
  await broker.sees('产权类型');
});

test('stores what he has meant, though the next step takes the box away', async ({ broker }) => {
  const { house } = await findRecords(broker.office);
  const { roomId } = house;
  await broker.opens('AddHouse', { pageType: 'edit', leaseType: 'RENT', title: '编辑房源', roomId });
  for (let step = 0; step < 2; step++) await broker.taps('下一步');
  // The fee is missing, and has to be there.
  await broker.types('元/平米*月', '20');
  // The keyboard replaces the first wording by the second only when he leaves the box. The tap
  // that follows removes that box with its step, so the correction must reach the form before the
  // box is gone.
  await broker.dictates('请输入备注信息', '业主通一带看', '业主同意带看');
  await broker.taps('下一步');
  await broker.taps('提交');
  await expect
    .poll(async () => (await broker.office.lastAsked('editRoomForExpand'))?.body.remark)
    .toBe('业主同意带看');
});

test('reads that a password was cut which he can see, before it is set', async ({ broker }) => {
  await broker.opens('ModifyCode');
  await broker.taps('显示密码');
  // Hidden boxes, as at the sign-in, offer no wide signs.
  await broker.types('请确认新密码', 'Shenzhen2026！Futian');
  // All 19 signs are shown, with the wide exclamation mark made narrow. Only 16 are allowed, which
  // would leave “Shenzhen2026!Fut”, so he has to be told before a password is set that he didn't
  // mean.
  await broker.sees('Shenzhen2026!Futian');
  await broker.taps('确认');
  await broker.sees('最多16个字，多出的已去掉');
});

test('sees the last box of a long form above the keyboard', async ({ broker }) => {
  await broker.opens('AddAndModifyCustomer', { type: 'plan', planDetail: {}, roomIds: ['100002', '100005'] });
  await broker.scrolls(3000);
  await broker.types('请输入客户备注', '近地铁口');
  await broker.sees('近地铁口');
});

test('reads above the open keyboard which row is missing, and sees that row', async ({ broker }) => {
  await broker.opens('AddAndModifyCustomer');
  await broker.types('输入客户姓名', '唐小满');
  await broker.taps('业务板块');
  await broker.taps('租赁');
  await broker.types('输入来电号码', '13988887777');
  // Not awaited yet: the message is looked for while the tap is still being finished. It is
  // awaited below, before the places are measured.
  const saving = broker.taps('保存');
  const placeOf = (words: string) =>
    broker.eyes.front().find(({ view }) => wordsOf(view).includes(words))?.box;
  await broker.sees('请选择渠道');
  await saving;
  // The lower edge of the missing row has to lie above the upper edge of the message, or the
  // message would cover what it asks for.
  expect(placeOf('渠道')!.bottom).toBeLessThan(placeOf('请选择渠道')!.top);
});

test('types on at once after another kind of search, and after emptying the box', async ({ broker }) => {
  const { keyboard } = broker.handset;
  await broker.opens('SearchPage');
  await broker.taps('关闭引导');
  await broker.taps('按大厦名搜索');
  await broker.taps('房源编码');
  // Nobody taps the box after choosing another kind of search, so the focus has to return to it by
  // itself.
  keyboard.type('R1');
  await broker.sees('直接搜索"R1"');

  await broker.opens('MapSearch', { leaseTypeEnum: 'RENT', actualUseEnum: 'BUILDING', event: 'map' });
  keyboard.type('福田');
  await broker.waits();
  // An Android's back key leaves the focus in the box.
  if (broker.handset.system === 'android') keyboard.hide();
  else keyboard.blur();
  // After the keyboard has gone, this button has to bring it back as well as empty the box, since
  // he types on without another tap.
  await broker.taps('清空输入');
  keyboard.type('南山');
  await broker.sees('南山');
});

test('types with a tap on the unit of a row, or below a remark', async ({ broker }) => {
  const { handset } = broker;
  await broker.opens('HouseMaintain', { roomId: '100002' });
  for (const area of ['123.5', '124.5']) {
    // The unit beside the box has to open the keyboard like the box itself, and do so again in the
    // second round.
    await broker.taps('平米');
    handset.keyboard.type(area);
    await broker.sees(area);
    // It leaves the focus in the box.
    if (handset.system === 'android') await broker.pressesBackKey();
  }
  await broker.opens('FeedbackForm');
  await broker.taps('0/300');
  handset.keyboard.type('列表很慢');
  await broker.sees('列表很慢');
});
