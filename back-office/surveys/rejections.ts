import type { House } from '../houses/stock/house.ts';
import { isOffered } from '../houses/stock/isOffered.ts';

/**
 * What the broker can do after the rejection: 1 hand in a new survey, 2 nothing because one was handed in, 3
 * nothing because the house is off the market.
 */
export const operateTypeOf = (house: House) =>
  !isOffered(house) ? 3 : house.roomSurveyStatusEnum === 'AUDIT_REJECT' ? 1 : 2;
