import { stationsIn } from '../../domain/house-entry/arithmetic';
import type { HouseForm } from '../../domain/house-entry/houseForm';

export const seatsIn = ({ minStation, maxStation }: Partial<HouseForm>) =>
  minStation || maxStation ? `${minStation ?? ''}-${maxStation ?? ''}` : '';

/** The seats if they are somebody's own: others follow from the area and the rate. */
export const typedSeatsIn = (house: HouseForm) =>
  seatsIn(house) === seatsIn(stationsIn(house.coveredArea, house.usageRate)) ? '' : seatsIn(house);
