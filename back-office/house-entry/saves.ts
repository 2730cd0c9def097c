/*
 * Takes in the forms by which a house is entered, edited, put back on the market or maintained,
 * and writes them into office.houses.list. Entering builds a new house from the form. The other
 * ways find a stored house, turn the form into facts with factsIn, narrow these to what the person
 * may alter, and hand them to change, which writes them into the house in place and sends the
 * notices. The refusals thrown here come before that first write.
 */
import type { RoomSaveForm } from '../../app/domain/house-entry/houseForm.ts';
import type { HouseLease } from '../../app/domain/houses/houses.ts';
import type { RoomRecord } from '../../app/domain/houses/roomRecord.ts';
import type { Right } from '../../app/domain/rights.ts';
import { type Answer, type Answers, type Asker, type Fields, Refusal, withRight } from '../answers.ts';
import { settle } from '../houses/detail/applications.ts';
import type { House } from '../houses/stock/house.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import { keepKey } from '../houses/stock/roles.ts';
import { seatsFor } from '../houses/stock/measures.ts';
import { houseToEdit, houseToMaintain, houseToRevive, houseToTakeOn } from '../houses/whose.ts';
import { aboutHouse } from '../workbench/houseTexts.ts';
import { notifyBroker } from '../workbench/notifications/notifyBroker.ts';
import { housesAt, refuseTaken } from './addresses.ts';
import { factsIn } from './enteredFacts.ts';
import { broughtInBy, enteredHouse, stateOf } from './enteredHouse.ts';

/**
 * The answer is the house's id when it was entered or put back on the market, and null after a
 * plain edit.
 */
type Save = Answer<string | null, Fields, RoomSaveForm>;

/**
 * Gives back the same form, so that callers can check and use it in one step. A contact that
 * already has an id may come without a phone, but a new one may not.
 */
function checked(form: RoomSaveForm) {
  if (!form.roomContactSaveForms.some(({ major }) => major))
    throw new Refusal('E0001', '请设置一个主要联系人');
  if (form.roomContactSaveForms.some(({ contactId, phone }) => !contactId && !phone))
    throw new Refusal('E0001', '请填写联系人电话');
  return form;
}

const save = (lease: HouseLease): Save =>
  withRight('KIV_SALE_ROOM_ADD', ({ office, person, body }) => {
    const form = checked(body);
    // The route fixes the lease, so a form for the other kind is refused rather than filed in the
    // wrong list.
    if (form.leaseTypeEnum !== lease) throw new Refusal('E0001', '租售类型有误');
    // Only houses of the same lease stand in the way: one address may be to let and for sale at
    // once.
    refuseTaken(housesAt(office, form).filter(({ leaseTypeEnum }) => leaseTypeEnum === lease));
    const { list } = office.houses;
    // One above the highest id, whatever the order of the list: ids '7', '12' and '9' give '13'.
    // The ids are strings, hence Number. The list must hold a house already, as Math.max of
    // nothing is -Infinity.
    const roomId = String(Math.max(...list.map((house) => Number(house.roomId))) + 1);
    const house = enteredHouse(roomId, form, person);
    keepKey(house, person);
    list.unshift(house);
    return roomId;
  });

const isOwn = ({ person }: Asker, { expandId }: House) => expandId === person.id;

/** What a colleague may change: not the house's state, its key or the known contacts. He may add contacts. */
function colleaguesFacts(form: RoomSaveForm, house: House): Partial<House> {
  // The form must repeat the state that the house has now. If a colleague opened it as RENT and it
  // has since become RENTED, the house is no longer offered, so he is told to refresh. If it is
  // still offered, he tried to change the state himself.
  if (form.roomStatusEnum !== house.roomStatusEnum)
    throw isOffered(house)
      ? new Refusal('E0007', '只有拓房人可以更改房源状态')
      : new Refusal('E0001', '该房源已不在市场上，请刷新后再试');
  const facts = factsIn(form, house);
  const { keyTypeEnum, keyRemark, contacts: known } = house;
  const isKnown = new Set(known.map(({ contactId }) => contactId));
  // Contacts are told apart by contactId alone. Whatever the form says of a known contact is
  // dropped, and leaving one out doesn't remove it.
  const added = facts.contacts?.filter(({ contactId }) => !isKnown.has(contactId)) ?? [];
  const hasNewMain = added.some(({ major }) => major);
  // A new main contact takes the mark from the known ones, so that the old and the new don't both
  // carry it. The known ones are copied, not altered in place.
  const contacts = [...known.map((one) => (hasNewMain ? { ...one, major: false } : one)), ...added];
  // The key and the contacts come after the spread, so they win over what the form says.
  return { ...facts, keyTypeEnum, keyRemark, contacts };
}

/** Changes the house, and tells those whom it concerns. */
function change({ office, person }: Asker, house: House, facts: Partial<House>) {
  // These must be read before Object.assign, which overwrites them in the same object. Otherwise
  // no price would ever look new.
  const { price, unitPrice, expandId } = house;
  Object.assign(house, facts);
  keepKey(house, person);
  const isNewPrice = house.price !== price || house.unitPrice !== unitPrice;
  // This is the broker from before the change. He isn't told of a price that he set himself.
  if (isNewPrice && expandId && expandId !== person.id)
    notifyBroker(office, expandId, 'ROOM_UPDATE', aboutHouse(house));
  // Judged on the changed house: an application to take it off the market has no purpose once it
  // is off.
  if (house.application && !isOffered(house)) settle(office, house);
}

const edit = (right: Right): Save =>
  withRight(right, (ask) => {
    const form = checked(ask.body);
    const house = houseToEdit(ask, form.roomId);
    const facts = isOwn(ask, house) ? factsIn(form, house) : colleaguesFacts(form, house);
    // Compared before change overwrites the state. The fields from stateOf are added only when the
    // state differs, so an edit that leaves it alone doesn't set them anew.
    const isMoved = form.roomStatusEnum !== house.roomStatusEnum;
    change(ask, house, { ...facts, ...(isMoved && stateOf(form)), followTime: Date.now() });
    return null;
  });

const hasKeyOf = ({ keyTypeEnum, keyRemark }: House, facts: Partial<House>) =>
  facts.keyTypeEnum === keyTypeEnum && facts.keyRemark === keyRemark;

/** Changes a house that is off the market. Whoever puts it back on the market becomes its broker. */
const revive = (right: Right): Save =>
  withRight(right, (ask) => {
    const form = checked(ask.body);
    // The exception covers the second sending: the first made him the house's broker and put it on
    // the market, so its address would now be refused on account of the house itself.
    const house = houseToRevive(ask, form.roomId);
    // It is back on the market already if he sends the form twice.
    if (!(isOwn(ask, house) && isOffered(house))) refuseTaken([house]);
    const facts = factsIn(form, house);
    const isBack = form.roomStatusEnum === form.leaseTypeEnum;
    // The form begins without the former key. That goes when the house is put back on the market, and another one is new.
    const { keyTypeEnum, keyRemark, keyOperatorId } = house;
    // The former key stays if the form repeats it, or if the form names none and the house stays
    // off the market. In the other cases keyOperatorId is emptied before change calls keepKey, so
    // the former holder doesn't carry over to a new key.
    const isFormer = hasKeyOf(house, facts) || (!isBack && !facts.keyTypeEnum);
    const key = isFormer ? { keyTypeEnum, keyRemark, keyOperatorId } : { keyOperatorId: '' };
    change(ask, house, { ...facts, ...key });
    if (!isBack) return null;
    // This has to follow change, which sends the price notice to the broker that the house had
    // until now. Done earlier, the person would count as the broker himself and nobody would hear
    // of it.
    Object.assign(house, broughtInBy(ask.person), stateOf(form));
    return house.roomId;
  });

/** The fields of the maintenance form. A house keeps all others. */
const maintained = [
  'coveredArea',
  'price',
  'unitPrice',
  'roomDecorationEnum',
  'roomDirectionEnum',
  'roomStructureEnum',
  'officePattern',
  'openPattern',
  'record',
  'water',
  'elevator',
  'keyTypeEnum',
  'keyRemark',
] as const satisfies (keyof House)[];
/**
 * These live one level down, in house.particulars. The fields record, water and elevator are in
 * both lists because the house holds them in both places.
 */
const maintainedParticulars = [
  'roomRentInfoModel',
  'record',
  'water',
  'elevator',
  'roomLeaseTaxEnum',
  'usageRate',
  'propertyFee',
  'includeAirConditioningFee',
  'floorHeight',
] as const satisfies (keyof RoomRecord)[];

const maintain: Answer<boolean, Fields, { newForm: RoomSaveForm }> = (ask) => {
  const { newForm } = ask.body;
  const house = houseToMaintain(ask, newForm.roomId);
  // The particulars are split off because change replaces whole fields: passed on as they are,
  // they would push out those that the form doesn't cover.
  const { particulars = {}, ...facts } = factsIn(newForm, house);
  // Touching the key asks for more than maintaining the house does, so this comes before anything
  // is written.
  if (!hasKeyOf(house, facts)) houseToTakeOn(ask, house.roomId, 'KEY');
  // The new particulars are laid over the old ones, with the seats last. All this is worked out
  // before change runs, so seatsIn still sees the old area and rate.
  change(ask, house, {
    ...part(facts, maintained),
    particulars: {
      ...house.particulars,
      ...part(particulars, maintainedParticulars),
      ...seatsIn(newForm, house),
    },
    followTime: Date.now(),
  });
  return true;
};

/**
 * Each listed field comes out even if the whole lacks it, then as undefined, and it would
 * overwrite the old value when spread over it.
 */
const part = <Whole extends object>(whole: Whole, fields: readonly (keyof Whole)[]) =>
  Object.fromEntries(fields.map((field) => [field, whole[field]]));

/** The maintenance form doesn't ask for seats. They follow from the area, unless a broker has typed others. */
function seatsIn({ coveredArea, usageRate }: RoomSaveForm, house: House) {
  const { minStation, maxStation, usageRate: rate } = house.particulars;
  const counted = seatsFor(house.coveredArea, rate);
  const isTyped = minStation !== counted.minStation || maxStation !== counted.maxStation;
  return maxStation && isTyped ? { minStation, maxStation } : seatsFor(coveredArea, usageRate);
}

/**
 * Letting and selling share their code and differ in the lease or the right passed in. Only the
 * maintenance route expects its form wrapped in newForm.
 */
export const saveAnswers: Answers = {
  'POST /security/room/room/saveRoom': save('RENT'),
  'POST /security/room/saleRoom/saveSaleRoom': save('SALE'),
  'POST /security/room/room/editRoomForExpand': edit('KIV_ROOM_EXPAND_EDIT'),
  'POST /security/room/saleRoom/editSaleRoom': edit('KIV_SALE_ROOM_EDIT'),
  'POST /security/room/room/editRoomForInformation': revive('KIV_ROOM_INFORMATION_EDIT'),
  'POST /security/room/saleRoom/editSaleRoomForInformation': revive('KIV_SALE_ROOM_INFORMATION_EDIT'),
  'POST /security/room/room/editRoomForMaintain': withRight('KIV_ROOM_MAINTAIN_EDIT', maintain),
};
