/*
 * Lets brokers file and edit the entrustment of a house, and lets the office accept or refuse it.
 * Filing over an existing one puts that aside in `office.entrustment.replaced`, from where the
 * audit either drops it or puts it back. An edit returns to audit, too, unless it confirms an
 * entrustment that awaits confirmation, which passes at once.
 */
import type { RoomEntrustRecord, SentEntrust } from '../../../app/domain/contracts/saleContracts.ts';
import { type Acts, type Answers, type Asker, Refusal, withRight } from '../../answers.ts';
import { midnightInChina } from '../../calendar.ts';
import type { House } from '../../houses/stock/house.ts';
import { houseToWorkOn, houseWith } from '../../houses/whose.ts';
import { aboutHouse } from '../../workbench/houseTexts.ts';
import { notifyBroker } from '../../workbench/notifications/notifyBroker.ts';
import { needTime, typedNumber } from '../../typed.ts';
import { entrustToRead, houseToEntrust } from '../whose.ts';
import { filed } from './filed.ts';

/**
 * Names the asker as operator and starts in audit. The edit route overrides the operator, and on
 * confirmation the status as well.
 */
function recordOf({ office, person }: Asker, house: House, form: SentEntrust) {
  if (!form.entrustPrice || !form.entrustStartime || !form.entrustEndtime || !form.entrustImages?.length)
    throw new Refusal('E0001', '委托信息不完整');
  return {
    roomId: house.roomId,
    roomNo: house.roomNo,
    roomPropertyNumber: form.roomPropertyNumber,
    realEstateProvince: form.realEstateProvince,
    realEstateDate: form.realEstateDate,
    realEstateNumber: form.realEstateNumber,
    ownersCardId: form.ownersCardId,
    businessLicense: form.businessLicense,
    entrustPrice: typedNumber(form.entrustPrice),
    propertyPrice: typedNumber(form.propertyPrice),
    evaluationPrice: typedNumber(form.evaluationPrice),
    entrustStartime: needTime(midnightInChina(form.entrustStartime)),
    entrustEndtime: needTime(midnightInChina(form.entrustEndtime)),
    remark: form.remark ?? '',
    exclusiveEntrust: !!form.exclusiveEntrust,
    entrustImages: filed(office, form.entrustImages),
    operatorId: person.id,
    entrustStatusEnum: 'TO_AUDIT',
  } satisfies RoomEntrustRecord;
}

/**
 * Derives the operator and the exclusive flag from the record, so that they follow whichever
 * entrustment is in force. Edits leave out `entrustTime` and so keep the old time. Each call also
 * ends the wait for confirmation.
 */
const keep = (house: House, entrust: RoomEntrustRecord | null, entrustTime = house.entrustTime) =>
  Object.assign(house, {
    entrust,
    entrustTime,
    entrustOperatorId: entrust?.operatorId ?? '',
    exclusiveEntrust: !!entrust?.exclusiveEntrust,
    awaitsEntrust: false,
  } satisfies Partial<House>);

export const entrustAnswers: Answers = {
  'GET /security/room/saleRoom/getRoomEntrust': (ask) => entrustToRead(ask, ask.query.id),
  'POST /security/room/saleRoom/saveRoomEntrust': withRight('KIV_ENTRUST_EDIT', (ask) => {
    const house = houseToEntrust(ask, ask.body.roomNo, !!ask.body.exclusiveEntrust);
    const { entrust, entrustTime } = house;
    // Has to come before `keep`, which overwrites both values on the house.
    if (entrust) ask.office.entrustment.replaced.set(house.roomId, { entrust, entrustTime });
    keep(house, recordOf(ask, house, ask.body), Date.now());
    return true;
  }),
  'POST /security/room/saleRoom/editRoomEntrust': withRight('KIV_ENTRUST_EDIT', (ask) => {
    const { newForm } = ask.body;
    const house = houseToWorkOn(ask, newForm.roomNo, 'ENTRUST');
    if (!house.entrust) throw new Refusal('E0001', '委托信息不存在');
    if (newForm.confirmEnum && !house.awaitsEntrust) throw new Refusal('E0001', '该委托已确认');
    // `CONFIRM_INVALID` removes the entrustment, any other `confirmEnum` passes it, and none at
    // all makes this an ordinary edit.
    if (newForm.confirmEnum === 'CONFIRM_INVALID') return void keep(house, null);
    // The entrustment stays with the operator it had, whoever edits it.
    const { operatorId } = house.entrust;
    const record = { ...recordOf(ask, house, newForm), operatorId };
    keep(house, newForm.confirmEnum ? { ...record, entrustStatusEnum: 'PASS' } : record);
  }),
};

export const entrustActs: Acts = {
  /**
   * The office accepts the entrustment of `roomId`, or refuses it with `passes: false`. If it was to replace
   * a colleague's, that one holds again.
   */
  auditEntrust(office, { roomId, passes = true }) {
    const house = houseWith(office, roomId);
    const { entrust } = house;
    if (entrust?.entrustStatusEnum !== 'TO_AUDIT')
      throw new Error('No entrustment of this house is in audit.');
    const { replaced } = office.entrustment;
    const before = replaced.get(house.roomId);
    replaced.delete(house.roomId);
    // The earlier entrustment returns with its own status and time. Where there was none, the
    // refused one stays on the house as `BACK`.
    if (!passes && before) keep(house, before.entrust, before.entrustTime);
    else house.entrust = { ...entrust, entrustStatusEnum: passes ? 'PASS' : 'BACK' };
    // `entrust` was read before the swap, so the news goes to the broker whose entrustment was
    // audited, not to the colleague whose one holds again.
    notifyBroker(office, entrust.operatorId, passes ? 'ENTRUST_PASS' : 'ENTRUST_REJECT', aboutHouse(house));
  },
};
