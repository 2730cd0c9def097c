import { stationsIn } from '../../domain/house-entry/arithmetic';
import type { HouseForm } from '../../domain/house-entry/houseForm';

export const seatsIn = ({ minStation, maxStation }: Partial<HouseForm>) =>
  minStation || maxStation ? `${minStation ?? ''}-${maxStation ?? ''}` : '';

/** Whether the seats are somebody's own: others follow from the area and the rate. */
export const hasTypedSeats = (house: HouseForm) =>
  !!seatsIn(house) && seatsIn(house) !== seatsIn(stationsIn(house.coveredArea, house.usageRate));
