import type { RoomPicture, RoomVideo } from '../../app/domain/houses/roomRecord.ts';
import type { AppointStatus } from '../../app/domain/surveys/surveyRecords.ts';
import { DAY, HOUR } from '../calendar.ts';
import type { House } from '../houses/stock/house.ts';
import { photoOf } from '../houses/stock/photos.ts';
import type { Office } from '../office.ts';

/** What was handed in about a house. The house takes it over once the office has accepted it. */
export type Survey = Pick<House, 'officePattern' | 'openPattern' | 'roomDecorationEnum'> & {
  photos: RoomPicture[];
  video: RoomVideo | null;
};

type Rejection = Omit<Survey, 'photos'> & {
  photos: (RoomPicture & { rejectReasonDesc?: string })[];
  opinion: string;
  at: number;
};

/** A house is to be photographed, or has been. */
export type Appointment = {
  appointId: string;
  roomId: string;
  appointStatusEnum: AppointStatus;
  /** Who booked it, and who takes the photos. */
  createOperatorId: string;
  surveyOperatorId: string;
  createTime: number;
  surveyCreateTime: number | null;
  completeTime: number | null;
  /** Waits for the audit, or was accepted. */
  survey: Survey | null;
  /** The last one that the office refused. It can still be read when another has been handed in. */
  rejection: Rejection | null;
};

export const surveyOf = ({
  photos,
  video,
  officePattern,
  openPattern,
  roomDecorationEnum,
}: House): Survey => ({
  ...{ photos, video, officePattern, openPattern, roomDecorationEnum },
});

const reasons = ['图片模糊，请重新拍摄', '图片光线过暗', '敏感信息未打码，请用马赛克遮挡后重新上传'];

/** Refuses some photos, each with its reason. Without photos to blame the reason is the whole survey's. */
export function rejectionOf(survey: Survey, opinion = '', at = Date.now()): Rejection {
  const isBad = (number: number) => number % 3 === 0;
  return {
    ...survey,
    photos: survey.photos.map((photo, number) =>
      isBad(number) ? { ...photo, rejectReasonDesc: reasons[(number / 3) % reasons.length] } : photo,
    ),
    opinion,
    at,
  };
}

/** An appointment that a broker makes for himself. */
export const newAppointment = (all: Appointment[], roomId: string, personId: string): Appointment => ({
  appointId: `5${roomId}${all.filter((one) => one.roomId === roomId).length || ''}`,
  roomId,
  appointStatusEnum: 'TO_SHOOT',
  createOperatorId: personId,
  surveyOperatorId: personId,
  createTime: Date.now(),
  surveyCreateTime: null,
  completeTime: null,
  survey: null,
  rejection: null,
});

/** What the office has yet to look at. */
export const waitingFor = ({ surveys }: Office, { roomId }: House) =>
  surveys.appointments.find((one) => one.roomId === roomId && one.appointStatusEnum === 'TO_AUDIT')?.survey;

/** Two more photos, which nobody has looked at. */
function renewed(house: House): Survey {
  const survey = surveyOf(house);
  const { videoUrl } = house.video ?? {};
  const added = house.photos.slice(-2).map((photo, number) => ({
    ...photoOf(house, photo.appointImageTypeEnum!, `new${number || ''}`),
    createOperatorId: house.appointOperatorId,
  }));
  return { ...survey, photos: [...survey.photos, ...added], video: videoUrl ? { videoUrl } : null };
}

function openedFor(house: House): Appointment | undefined {
  const { roomId, appointOperatorId, roomSurveyStatusEnum: status, expandTime } = house;
  const isOld = status === 'END_SURVEY' && Number(roomId) % 4 === 0;
  if (!appointOperatorId || (status === 'END_SURVEY' && !isOld)) return;
  const handedIn = Math.max(expandTime, Date.now() - 6 * DAY);
  const survey = renewed(house);
  const isWaiting = status === 'TO_AUDIT';
  return {
    appointId: `5${roomId}`,
    roomId,
    appointStatusEnum: isWaiting ? 'TO_AUDIT' : isOld ? 'COMPLETE' : 'AUDIT_REJECT',
    createOperatorId: house.expandId || appointOperatorId,
    surveyOperatorId: appointOperatorId,
    createTime: handedIn - DAY,
    surveyCreateTime: handedIn,
    completeTime: isWaiting ? null : handedIn + HOUR,
    survey: isWaiting ? survey : isOld ? surveyOf(house) : null,
    rejection: isWaiting
      ? null
      : rejectionOf(
          survey,
          Number(roomId) % 2 ? '办公室照片数量不足，请补拍后重新上传' : '',
          handedIn + HOUR,
        ),
  };
}

/** Every survey that waits for the office or was refused, among them some of houses that have a better one by now. */
export function openSurveys({ houses }: Pick<Office, 'houses'>): { appointments: Appointment[] } {
  return { appointments: houses.list.flatMap((house) => openedFor(house) ?? []) };
}
