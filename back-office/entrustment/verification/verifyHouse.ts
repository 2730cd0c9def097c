import type { House } from '../../houses/stock/house.ts';
import type { Office } from '../../office.ts';

/** The house is real: nobody asks for proof any more. */
export function verifyHouse({ entrustment }: Office, house: House) {
  house.verifyStatusEnum = '';
  house.verifyTime = null;
  entrustment.proofs.delete(house.roomId);
}
