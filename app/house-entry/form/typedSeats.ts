import { stationsIn } from '../../domain/house-entry/arithmetic';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { isOffice } from '../steps/uses';

/** While he types "12.5", the seats for "12" stay for a moment. */
const withoutPoint = (typed: string | null | undefined) => typed?.replace(/\.$/, '');
const textOf = ({ minStation, maxStation }: Partial<HouseForm>) =>
  minStation || maxStation ? `${minStation ?? ''}-${maxStation ?? ''}` : '';

/** Whether seats that somebody had typed have been worked out anew, because of another area or rate. */
export function hasReplacedSeats(before: HouseForm, now: HouseForm) {
  const { coveredArea, usageRate } = before;
  const counted = stationsIn(withoutPoint(coveredArea), withoutPoint(usageRate));
  const seats = textOf(before);
  return isOffice(now) && now.isCountStation && !!seats && ![textOf(counted), textOf(now)].includes(seats);
}
