import type { House } from '../houses/stock/house.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import type { Office } from '../office.ts';
import type { Appointment } from './appointments.ts';

/**
 * What the broker can do after the rejection: 1 hand in a new survey, 2 nothing because one was handed in, 3
 * nothing because the house is off the market.
 */
export const operateTypeOf = (house: House) =>
  !isOffered(house) ? 3 : house.roomSurveyStatusEnum === 'AUDIT_REJECT' ? 1 : 2;

/**
 * At most one rejection of each kind: those that he can mend, one to let and one for sale, and one for each
 * reason why he can't.
 */
export function rejectionsHeardBy({ surveys, houses }: Pick<Office, 'surveys' | 'houses'>, personId: string) {
  const found = new Map<string, { house: House; appointment: Appointment }>();
  for (const appointment of surveys.appointments) {
    if (!appointment.rejection || appointment.surveyOperatorId !== personId) continue;
    const house = houses.list.find(({ roomId }) => roomId === appointment.roomId)!;
    const type = operateTypeOf(house);
    const kind = type === 1 ? house.leaseTypeEnum : String(type);
    if (!found.has(kind)) found.set(kind, { house, appointment });
  }
  return ['RENT', 'SALE', '2', '3'].flatMap((kind) => found.get(kind) ?? []);
}
