import { leases } from '../../business/houses/leases';
import { APIS } from '../../core/http/apis';
import { needed } from '../../core/http/failures';
import { get } from '../../core/http/request';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import type { AppointRecord } from '../../domain/surveys/appointments';
import type { SurveySubject } from '../../domain/surveys/surveyRecords';

/** Photos that the office has once accepted can't be deleted. */
export function withLockedPhotos(appointment: AppointRecord): AppointRecord {
  const { appointStatusEnum, completeSign, appointImageModel: photos } = appointment;
  if (appointStatusEnum !== 'COMPLETE' && !completeSign) return appointment;
  return { ...appointment, appointImageModel: photos?.map((photo) => ({ ...photo, diabled: true })) };
}

/** Adds the photos and the video that still wait for the office, because a new survey would replace them. */
function withUnchecked(house: RoomRecord): RoomRecord {
  if (house.roomSurveyStatusEnum !== 'TO_AUDIT') return house;
  const { appointImageModel, waitAppointImageModel, videoModel, waitVideoModel } = house;
  const photos = [...(appointImageModel ?? []), ...(waitAppointImageModel ?? [])];
  return { ...house, appointImageModel: photos, videoModel: waitVideoModel ?? videoModel };
}

/** Loads the house or the appointment again. */
export async function loadSubject(
  subject: SurveySubject | AppointRecord,
  signal: AbortSignal,
): Promise<SurveySubject> {
  if ('appointId' in subject)
    return withLockedPhotos(
      needed(await get(APIS.getAppointDetail, { appointId: subject.appointId }, signal)),
    );
  const { record } = leases[subject.leaseTypeEnum];
  return withUnchecked(needed(await get(record, { roomId: subject.roomId, imgSize: '750x556' }, signal)));
}
