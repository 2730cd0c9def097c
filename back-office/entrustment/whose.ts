import type { Person } from '../account/persons.ts';
import { type Asker, Refusal } from '../answers.ts';
import type { House } from '../houses/stock/house.ts';
import { houseToRead, houseToTakeOn, mayChangeCommittee } from '../houses/whose.ts';

/** The house, for a broker who brings a new entrustment. Reading one needs only `houseToRead`. */
export function houseToEntrust(ask: Asker, roomNo: unknown, isExclusive: boolean) {
  const house = houseToTakeOn(ask, roomNo, 'ENTRUST');
  if (house.exclusiveEntrust) throw new Refusal('E0001', '该房源已有独家委托');
  const isOthers = house.entrustOperatorId && house.entrustOperatorId !== ask.person.id;
  if (isOthers && !isExclusive) throw new Refusal('E0007', '该房源已有委托，只能上传独家委托');
  return house;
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
