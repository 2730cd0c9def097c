import { leases } from '../../business/houses/leases';
import { APIS } from '../../core/http/apis';
import { needed } from '../../core/http/failures';
import { get } from '../../core/http/request';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import type { AppointRecord } from '../../domain/surveys/appointments';
import type { SurveySubject } from '../../domain/surveys/surveyRecords';
import { isLocked } from '../media/photoRules';

/** Marks the locked photos, as the server expects them back. */
export const withLockedPhotos = (appointment: AppointRecord): AppointRecord => ({
  ...appointment,
  appointImageModel: appointment.appointImageModel?.map((photo) =>
    isLocked(appointment, photo) ? { ...photo, diabled: true } : photo,
  ),
});

/** Adds the photos and the video that still wait for the office, because a new survey would replace them. */
function withUnchecked(house: RoomRecord): RoomRecord {
  if (house.roomSurveyStatusEnum !== 'TO_AUDIT') return house;
  const { appointImageModel, waitAppointImageModel, videoModel, waitVideoModel } = house;
  const photos = [...(appointImageModel ?? []), ...(waitAppointImageModel ?? [])];
  return {
    ...house,
    appointImageModel: photos,
    videoModel: waitVideoModel?.videoUrl ? waitVideoModel : videoModel,
  };
}

/** A countdown ticks without anybody's doing, and so is no part of what the form compares. */
export const withoutCountdown = (subject: SurveySubject): SurveySubject => ({
  ...subject,
  ...{ differenceTime: undefined },
});

const loadAppointment = async (appointId: string, signal: AbortSignal) =>
  withLockedPhotos(needed(await get(APIS.getAppointDetail, { appointId }, signal)));

const loadHouse = async ({ leaseTypeEnum, roomId }: SurveySubject, signal: AbortSignal) =>
  withUnchecked(needed(await get(leases[leaseTypeEnum].record, { roomId, imgSize: '750x556' }, signal)));

/** Loads the house or the appointment again. The office may leave out whether it is to let or for sale. */
export async function loadSubject(
  subject: SurveySubject | AppointRecord,
  signal: AbortSignal,
): Promise<SurveySubject> {
  const newest = await ('appointId' in subject
    ? loadAppointment(subject.appointId, signal)
    : loadHouse(subject, signal));
  return { ...newest, leaseTypeEnum: subject.leaseTypeEnum || newest.leaseTypeEnum };
}
