/*
 * Proves a house through a text message to its main contact. The answers show the masked number,
 * send a five-digit code, and check the code before `verifyHouse` takes the demand for proof away.
 * Each request finds the house anew by its room id, and the code is checked against the number
 * that `mobileOf` finds at that moment. The act plays the contact's part with the same check.
 */
import { acceptsCode, sendCode } from '../../account/sign-in/sms.ts';
import { type Acts, type Answers, type Asker, Refusal } from '../../answers.ts';
import { masked } from '../../houses/masked.ts';
import type { House } from '../../houses/stock/house.ts';
import { houseWith } from '../../houses/whose.ts';
import { aboutHouse } from '../../workbench/houseTexts.ts';
import { notifyBroker } from '../../workbench/notifications/notifyBroker.ts';
import { houseToVerify } from '../whose.ts';
import { mainContact } from './mainContact.ts';
import { verifyHouse } from './verifyHouse.ts';

/** A landline gets no text messages. */
function mobileOf(house: House) {
  const number = mainContact(house)?.number ?? '';
  // A house without a main contact arrives here as an empty text and is refused like a landline.
  if (!/^1\d{10}$/.test(number)) throw new Refusal('E0001', '该联系方式不支持发送短信');
  return number;
}

function unverified(ask: Asker, roomId: string) {
  const house = houseToVerify(ask, roomId);
  // `verifyHouse` clears this status, so a proved house gets no further code and cannot be proved
  // again.
  if (!house.verifyStatusEnum) throw new Refusal('E0001', '该房源已完成验真');
  return house;
}

export const smsCodeAnswers: Answers = {
  'GET /security/verify/room/checkVerifyPhone': (ask) =>
    masked(mobileOf(houseToVerify(ask, ask.query.roomId))),
  'POST /security/verify/room/sendVerifySms'(ask) {
    sendCode(ask.office, mobileOf(unverified(ask, ask.body.roomId)), { digits: 5, use: '房源验真' });
    return true;
  },
  'POST /security/verify/room/verifyRoomSms'(ask) {
    const house = unverified(ask, ask.body.roomId);
    if (!acceptsCode(ask.office, mobileOf(house), ask.body.code)) throw new Refusal('E0001', '验证码错误');
    verifyHouse(ask.office, house);
    return true;
  },
};

export const smsCodeActs: Acts = {
  /** The main contact of `roomId` answers the text message, which proves the house without the broker. */
  answerVerifySms(office, { roomId }) {
    const house = houseWith(office, roomId);
    // The latest message to this number counts, as earlier ones may hold older codes.
    const code = office.account.sms.findLast(({ phone }) => phone === mobileOf(house))?.code;
    if (!acceptsCode(office, mobileOf(house), code)) throw new Error('The contact has got no message.');
    verifyHouse(office, house);
    notifyBroker(office, house.expandId, 'VERIFY_PASS', aboutHouse(house));
  },
};
