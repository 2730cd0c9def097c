import { stationsIn } from '../../app/domain/house-entry/arithmetic.ts';
import type { RoomSaveForm } from '../../app/domain/house-entry/houseForm.ts';
import type { HouseLease } from '../../app/domain/houses/houses.ts';
import type { Right } from '../../app/domain/rights.ts';
import { type Answer, type Answers, Refusal, withRight } from '../answers.ts';
import { houseAsked } from '../houses/detail/houseAsked.ts';
import type { House } from '../houses/stock/house.ts';
import { housesAt, refuseTaken } from './addresses.ts';
import { factsIn } from './enteredFacts.ts';
import { broughtInBy, enteredHouse, stateOf } from './enteredHouse.ts';

const formIn = (body: object) => body as RoomSaveForm;

const save = (lease: HouseLease): Answer<string> =>
  withRight('KIV_SALE_ROOM_ADD', ({ office, person, body }) => {
    const form = formIn(body);
    if (form.leaseTypeEnum !== lease) throw new Refusal('E0001', '租售类型有误');
    refuseTaken(housesAt(office, form).filter(({ leaseTypeEnum }) => leaseTypeEnum === lease));
    const { list } = office.houses;
    const roomId = String(Math.max(...list.map((house) => Number(house.roomId))) + 1);
    list.unshift(enteredHouse(roomId, form, person));
    return roomId;
  });

/** Changes a house that is on the market, and leaves it where it stands. */
const edit = (right: Right): Answer<string | null> =>
  withRight(right, (ask) => {
    const form = formIn(ask.body);
    const house = houseAsked({ ...ask, body: { roomId: form.roomId } });
    const isEnded = form.roomStatusEnum !== house.roomStatusEnum;
    Object.assign(house, factsIn(form, house), isEnded && stateOf(form), { followTime: Date.now() });
    return null;
  });

/** Changes a house that has left the market. One that comes back belongs to the broker who brings it. */
const revive = (right: Right): Answer<string | null> =>
  withRight(right, (ask) => {
    const form = formIn(ask.body);
    const house = houseAsked({ ...ask, body: { roomId: form.roomId } });
    Object.assign(house, factsIn(form, house));
    if (form.roomStatusEnum !== form.leaseTypeEnum) return null;
    Object.assign(house, broughtInBy(ask.person), stateOf(form));
    return house.roomId;
  });

/** The maintenance form knows nothing of what only shops and factories have. */
const maintain: Answer<boolean> = (ask) => {
  const newForm = formIn(ask.body.newForm);
  const house = houseAsked({ ...ask, body: { roomId: newForm.roomId } });
  const { leaseTypeEnum, actualUseEnum, particulars } = house;
  const facts = factsIn({ ...newForm, leaseTypeEnum, actualUseEnum }, house);
  const { roomShopModel, roomFactoryModel } = particulars;
  Object.assign(house, {
    ...facts,
    ...Object.fromEntries(ofOneUse.map((field) => [field, house[field]])),
    particulars: { ...facts.particulars, ...seatsIn(newForm), roomShopModel, roomFactoryModel },
    followTime: Date.now(),
  });
  return true;
};

/** It leaves the seats to the office. */
function seatsIn({ coveredArea, usageRate }: RoomSaveForm) {
  const { minStation, maxStation } = stationsIn(coveredArea, usageRate);
  return { minStation: Number(minStation), maxStation: Number(maxStation) };
}

const ofOneUse = [
  'transferShop',
  'shopTypeEnum',
  'shopDetailTypeEnum',
  'shopIndustryTypeEnum',
  'flame',
  'upWater',
  'downWater',
  'naturalGas',
  'outArea',
  'high380V',
  'division',
  'factoryUseTypeEnum',
  'factoryTypeEnum',
] as const satisfies (keyof House)[];

export const saveAnswers: Answers = {
  'POST /security/room/room/saveRoom': save('RENT'),
  'POST /security/room/saleRoom/saveSaleRoom': save('SALE'),
  'POST /security/room/room/editRoomForExpand': edit('KIV_ROOM_EXPAND_EDIT'),
  'POST /security/room/saleRoom/editSaleRoom': edit('KIV_SALE_ROOM_EDIT'),
  'POST /security/room/room/editRoomForInformation': revive('KIV_ROOM_INFORMATION_EDIT'),
  'POST /security/room/saleRoom/editSaleRoomForInformation': revive('KIV_SALE_ROOM_INFORMATION_EDIT'),
  'POST /security/room/room/editRoomForMaintain': withRight('KIV_ROOM_MAINTAIN_EDIT', maintain),
};
