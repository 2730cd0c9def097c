import { type Ask, Refusal } from '../../answers.ts';
import { houseWith } from '../../houses/detail/houseAsked.ts';
import type { House } from '../../houses/stock/house.ts';

export const mainContact = ({ contacts }: House) => contacts.find(({ major }) => major);

/** The house, for whoever may prove that it is real. */
export function houseToVerify({ office, person }: Pick<Ask, 'office' | 'person'>, roomId: unknown) {
  const house = houseWith(office, roomId);
  if (!mayVerify(house, person)) throw new Refusal('E0007', '您没有该房源的验真权限');
  return house;
}

export const mayVerify = ({ expandId }: House, { id, currentAuthMap }: Ask['person']) =>
  expandId === id || currentAuthMap.includes('ROOM_EDIT_FOR_ATTACHE');
