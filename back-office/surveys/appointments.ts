import type { RoomPicture, RoomVideo } from '../../app/domain/houses/roomRecord.ts';
import { type AppointScope, appointStatuses } from '../../app/domain/surveys/appointments.ts';
import type { AppointStatus } from '../../app/domain/surveys/surveyRecords.ts';
import type { Person } from '../account/persons.ts';
import type { House } from '../houses/stock/house.ts';
import type { Office } from '../office.ts';

/** What a broker has handed in. It reaches the house once the office accepts it. */
export type Survey = Pick<House, 'officePattern' | 'openPattern' | 'roomDecorationEnum'> & {
  photos: readonly RoomPicture[];
  video: RoomVideo | null;
  /** Whoever has handed it in: the surveyor, or a colleague who corrects his survey. */
  senderId: string;
};

type Rejection = Omit<Survey, 'photos'> & {
  photos: (RoomPicture & { rejectReasonDesc?: string })[];
  opinion: string;
  at: number;
};

/** A booked or finished survey of a house. */
export type Appointment = {
  appointId: string;
  roomId: string;
  appointStatusEnum: AppointStatus;
  /** Who booked it, and who takes the photos: ids of brokers. */
  createOperatorId: string;
  surveyOperatorId: string;
  scope: AppointScope;
  /** Whether the house had been surveyed before. */
  isAgain: boolean;
  remark: string;
  createTime: number;
  updateTime: number;
  surveyCreateTime: number | null;
  /** When the office last decided. */
  completeTime: number | null;
  /** Whether the office has ever accepted one of its surveys, even if it refused photos that came later. */
  wasAccepted: boolean;
  /** The survey that waits for the office, or that it has accepted. */
  survey: Survey | null;
  /** The last refused survey. It can still be read after a new one was handed in. */
  rejection: Rejection | null;
  /** Newest first. */
  changes: Change[];
};

export type Change = { changeInfo: string; createOperatorName: string; createTime: number };

export const OFFICE = '平台审核';

/** Moves the appointment to another status and records who did it. Without `person` it was the office. */
export function proceed(
  appointment: Appointment,
  to: Partial<Appointment> & Pick<Appointment, 'appointStatusEnum'>,
  person?: Person,
  reason = '',
  createTime = Date.now(),
) {
  const before = appointStatuses[appointment.appointStatusEnum];
  const after = appointStatuses[to.appointStatusEnum];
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
  appointOperatorId: senderId,
}: House): Survey => ({
  ...{ photos, video, officePattern, openPattern, roomDecorationEnum, senderId },
});

const reasons = ['图片模糊，请重新拍摄', '图片光线过暗', '敏感信息未打码，请用马赛克遮挡后重新上传'];

/** Photos that the office has accepted. Brokers can't remove them, and the office can't refuse them again. */
export const acceptedIn = ({ wasAccepted }: Appointment, { photos }: House) =>
  new Set(wasAccepted ? photos.map(({ imgUrl }) => imgUrl) : []);

/** Refuses every third of the new photos, each with a reason. `opinion` is about the whole survey. */
export function rejectionOf(
  survey: Survey,
  opinion = '',
  at = Date.now(),
  accepted = new Set<string>(),
): Rejection {
  const added = survey.photos.filter(({ imgUrl }) => !accepted.has(imgUrl));
  return {
    ...survey,
    photos: survey.photos.map((photo, place) => {
      const number = added.indexOf(photo);
      // Overwrites an earlier reason: a refused photo may have been handed in again.
      return { ...photo, rejectReasonDesc: number % 3 ? '' : reasons[(place + number / 3) % reasons.length] };
    }),
    opinion,
    at,
  };
}

/** An appointment that a broker makes for himself. */
export const newAppointment = (
  all: Appointment[],
  { roomId, photos }: House,
  person: Person,
  createTime = Date.now(),
): Appointment => ({
  appointId: `5${roomId}${all.filter((one) => one.roomId === roomId).length || ''}`,
  roomId,
  appointStatusEnum: 'TO_SHOOT',
  createOperatorId: person.id,
  surveyOperatorId: person.id,
  scope: 'EXCLUSIVE',
  isAgain: photos.length > 0,
  remark: '',
  createTime,
  updateTime: createTime,
  changes: [{ changeInfo: '新增实勘预约', createOperatorName: person.name, createTime }],
  surveyCreateTime: null,
  completeTime: null,
  wasAccepted: false,
  survey: null,
  rejection: null,
});

/** The survey that waits for the office. */
export const waitingFor = ({ surveys }: Office, { roomId }: House) =>
  surveys.appointments.find((one) => one.roomId === roomId && one.appointStatusEnum === 'TO_AUDIT')?.survey;
