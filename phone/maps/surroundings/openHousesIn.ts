import { raise } from '../../events';
import type { House, Nearby } from './useSurroundings';

/** The app opens the houses of that building which are like this one. */
export function openHousesIn({ id, name: gardenName }: Nearby, house: House) {
  const { actualUseEnum, actualUseEnumDesc, leaseTypeEnum, leaseTypeEnumDesc } = house;
  const kind = { actualUseEnum, actualUseEnumDesc, leaseTypeEnum, leaseTypeEnumDesc };
  raise('TapMapPop', { gardenId: id, gardenName, ...kind });
}
