import type { House } from '../../houses/stock/house.ts';
import type { Office } from '../../office.ts';

/** From now on nobody asks for proof of this house. */
export function verifyHouse({ entrustment }: Office, house: House) {
  house.verifyStatusEnum = '';
  house.verifyTime = null;
  entrustment.proofs.delete(house.roomId);
}
