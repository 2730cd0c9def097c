import type { RoomPicture } from '../../app/domain/houses/roomRecord.ts';
import type { House } from '../houses/stock/house.ts';
import type { Appointment } from './appointments.ts';

/** What an appointment shows: the photos that were handed in, those that were refused, or those that the house has now. */
export function photosOf({ appointStatusEnum, survey, rejection }: Appointment, house: House): RoomPicture[] {
  // What was accepted once has to stay.
  if (appointStatusEnum === 'COMPLETE')
    return house.photos.map((photo) => ({ ...photo, remark: 'COMPLETE' }));
  if (appointStatusEnum === 'AUDIT_REJECT') return rejection?.photos ?? [];
  return appointStatusEnum === 'TO_AUDIT' ? (survey?.photos ?? []) : [];
}
