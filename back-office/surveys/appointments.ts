import type { RoomPicture, RoomVideo } from '../../app/domain/houses/roomRecord.ts';
import { type AppointScope, appointStatuses } from '../../app/domain/surveys/appointments.ts';
import type { AppointStatus } from '../../app/domain/surveys/surveyRecords.ts';
import type { Person } from '../account/persons.ts';
import type { House } from '../houses/stock/house.ts';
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
  scope: AppointScope;
  /** The house has been surveyed before. */
  isAgain: boolean;
  remark: string;
  createTime: number;
  updateTime: number;
  surveyCreateTime: number | null;
  /** When the office judged the last survey */
  completeTime: number | null;
  /** Whether the office has accepted a survey of it, whatever became of photos that were added later */
  wasAccepted: boolean;
  /** Waits for the audit, or was accepted. */
  survey: Survey | null;
  /** The last one that the office refused. It can still be read when another has been handed in. */
  rejection: Rejection | null;
  /** Who did what, newest first. */
  changes: Change[];
};

export type Change = { changeInfo: string; createOperatorName: string; createTime: number };

export const OFFICE = '平台审核';

/** Takes an appointment on, and notes who did so. Without a person it was the office. */
export function proceed(
  appointment: Appointment,
  to: Partial<Appointment> & Pick<Appointment, 'appointStatusEnum'>,
  person?: Person,
  reason = '',
) {
  const createTime = Date.now();
  const [before, after] = [appointment, to].map((one) => appointStatuses[one.appointStatusEnum]);
  const changeInfo = `预约状态：${before} → ${after}${reason && `，原因：${reason}`}`;
  const change = { changeInfo, createOperatorName: person?.name ?? OFFICE, createTime };
  Object.assign(appointment, to, { updateTime: createTime, changes: [change, ...appointment.changes] });
}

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

const reasonFor = (number: number) =>
  number >= 0 && number % 3 === 0 ? reasons[(number / 3) % reasons.length] : '';

/** What the office has accepted once. It has to stay, and nobody refuses it any more. */
export const acceptedIn = ({ wasAccepted }: Appointment, { photos }: House) =>
  new Set(wasAccepted ? photos.map(({ imgUrl }) => imgUrl) : []);

/** Refuses some new photos, each with its reason. Without photos to blame the reason is the whole survey's. */
export function rejectionOf(
  survey: Survey,
  opinion = '',
  at = Date.now(),
  accepted = new Set<string>(),
): Rejection {
  const added = survey.photos.filter(({ imgUrl }) => !accepted.has(imgUrl));
  return {
    ...survey,
    photos: survey.photos.map((photo) => ({
      ...photo,
      // A photo that was handed in again may still carry its last reason.
      rejectReasonDesc: reasonFor(added.indexOf(photo)),
    })),
    opinion,
    at,
  };
}

/** An appointment that a broker makes for himself. */
export const newAppointment = (
  all: Appointment[],
  { roomId, photos }: House,
  person: Person,
): Appointment => ({
  appointId: `5${roomId}${all.filter((one) => one.roomId === roomId).length || ''}`,
  roomId,
  appointStatusEnum: 'TO_SHOOT',
  createOperatorId: person.id,
  surveyOperatorId: person.id,
  scope: 'EXCLUSIVE',
  isAgain: photos.length > 0,
  remark: '',
  createTime: Date.now(),
  updateTime: Date.now(),
  changes: [{ changeInfo: '新增实勘预约', createOperatorName: person.name, createTime: Date.now() }],
  surveyCreateTime: null,
  completeTime: null,
  wasAccepted: false,
  survey: null,
  rejection: null,
});

/** What the office has yet to look at. */
export const waitingFor = ({ surveys }: Office, { roomId }: House) =>
  surveys.appointments.find((one) => one.roomId === roomId && one.appointStatusEnum === 'TO_AUDIT')?.survey;
