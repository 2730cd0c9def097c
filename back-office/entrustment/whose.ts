import type { OwnerPapers } from '../../app/domain/contracts/saleContracts.ts';
import type { Person } from '../account/persons.ts';
import { type Asker, Refusal } from '../answers.ts';
import type { House } from '../houses/stock/house.ts';
import { houseToRead, houseToTakeOn, isColleaguesWork, mayChangeCommittee } from '../houses/whose.ts';

const withheld: Record<keyof OwnerPapers | 'entrustImages', null> = {
  roomPropertyNumber: null,
  realEstateProvince: null,
  realEstateDate: null,
  realEstateNumber: null,
  ownersCardId: null,
  businessLicense: null,
  entrustImages: null,
};

/** The entrustment. The owner's papers are only for those who may change it. */
export function entrustToRead(ask: Asker, roomNo: unknown) {
  const house = houseToRead(ask, roomNo);
  const { entrust } = house;
  return entrust && isColleaguesWork(ask.person, house, 'ENTRUST') ? { ...entrust, ...withheld } : entrust;
}

/** The house, for a broker who brings a new entrustment. */
export function houseToEntrust(ask: Asker, roomNo: unknown, isExclusive: boolean) {
  const house = houseToTakeOn(ask, roomNo, 'ENTRUST');
  if (house.exclusiveEntrust) throw new Refusal('E0001', '该房源已有独家委托');
  const isOthers = house.entrustOperatorId && house.entrustOperatorId !== ask.person.id;
  if (isOthers && !isExclusive) throw new Refusal('E0007', '该房源已有委托，只能上传独家委托');
  return house;
}

/** The sales contract. Its files are only for the broker who has registered it. */
export function committeeToRead(ask: Asker, roomId: unknown) {
  const house = houseToRead(ask, roomId);
  const { committee } = house;
  return committee && !mayChangeCommittee(house, ask.person) ? { ...committee, images: null } : committee;
}

/** The house with its sales contract, for the broker who has registered it. */
export function committeeToChange(ask: Asker, roomId: unknown) {
  const house = houseToRead(ask, roomId);
  const { committee } = house;
  if (!committee) throw new Refusal('E0001', '委卖信息不存在');
  if (!mayChangeCommittee(house, ask.person)) throw new Refusal('E0007', '只有委卖人可以修改委卖信息');
  return { house, committee };
}

export const mayVerify = ({ expandId }: House, { id, currentAuthMap }: Person) =>
  expandId === id || currentAuthMap.includes('ROOM_EDIT_FOR_ATTACHE');

export function houseToVerify(ask: Asker, roomId: unknown) {
  const house = houseToRead(ask, roomId);
  if (!mayVerify(house, ask.person)) throw new Refusal('E0007', '您没有该房源的验真权限');
  return house;
}
