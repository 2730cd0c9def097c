import type { RelatedRoomItem } from '../../../app/domain/houses/verification.ts';
import type { Asker } from '../../answers.ts';
import { shortName } from '../../geography/gardens.ts';
import type { House } from '../../houses/stock/house.ts';
import { houseToVerify, mayVerify } from '../whose.ts';
import { mainContact } from './mainContact.ts';

export const relatedRoom = ({ roomId, garden, tower, floors, roomNumber }: House): RelatedRoomItem => ({
  roomId,
  gardenName: shortName(garden),
  buildingName: tower.name,
  floorNames: floors.map(({ name }) => name).join(','),
  roomNumber,
});

/**
 * The house, and all others that can be proved together with it: same main contact, both to let or both for
 * sale, still without proof.
 */
export function housesOfContact(ask: Asker, roomId: string) {
  const { office, person } = ask;
  const asked = houseToVerify(ask, roomId);
  const number = mainContact(asked)?.number;
  return office.houses.list.filter(
    (house) =>
      house === asked ||
      (!!number &&
        mainContact(house)?.number === number &&
        house.leaseTypeEnum === asked.leaseTypeEnum &&
        house.verifyStatusEnum === 'TO_VERIFY' &&
        mayVerify(house, person)),
  );
}
