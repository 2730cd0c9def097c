import type { RoomPicture } from '../../app/domain/houses/roomRecord.ts';
import type { House } from '../houses/stock/house.ts';
import { acceptedIn, type Appointment } from './appointments.ts';

function shown({ appointStatusEnum, survey, rejection }: Appointment, house: House) {
  if (appointStatusEnum === 'COMPLETE') return house.photos;
  if (appointStatusEnum === 'AUDIT_REJECT') return rejection?.photos ?? [];
  return appointStatusEnum === 'TO_AUDIT' ? (survey?.photos ?? []) : [];
}

/** Depending on the status, the photos that were handed in or refused, or those of the house. */
export function photosOf(appointment: Appointment, house: House): RoomPicture[] {
  const accepted = acceptedIn(appointment, house);
  return shown(appointment, house).map((photo) =>
    accepted.has(photo.imgUrl) ? { ...photo, remark: 'COMPLETE' } : photo,
  );
}
