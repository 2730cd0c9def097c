import type { AppointStatus } from '../../app/domain/surveys/surveyRecords.ts';
import { crewOf, nameOf, type Person } from '../account/persons.ts';
import { atWork, DAY, HOUR } from '../calendar.ts';
import type { House } from '../houses/stock/house.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import { photoOf } from '../houses/stock/photos.ts';
import { hasLeft } from '../houses/stock/roles.ts';
import { diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { type Appointment, type Change, OFFICE, rejectionOf, type Survey, surveyOf } from './appointments.ts';

/** The house's survey with two new photos. */
function renewed(house: House): Survey {
  const survey = surveyOf(house);
  const { videoUrl } = house.video ?? {};
  const added = house.photos.slice(-2).map((photo, number) => ({
    ...photoOf(house, photo.appointImageTypeEnum!, `new${number || ''}`),
    createOperatorId: house.appointOperatorId,
  }));
  return { ...survey, photos: [...survey.photos, ...added], video: videoUrl ? { videoUrl } : null };
}

type Opened = Omit<Appointment, 'changes'>;

function openedFor(house: House): Opened | undefined {
  const { roomId, appointOperatorId, roomSurveyStatusEnum: status, expandId, expandTime } = house;
  const isOld = status === 'END_SURVEY' && Number(roomId) % 4 === 0;
  if (!appointOperatorId || (status === 'END_SURVEY' && !isOld)) return;
  const since = Math.max(expandTime, Date.now() - 7 * DAY);
  // All of it has happened since the house came in.
  const step = Math.min(DAY, (Date.now() - since) / 3);
  const [booked, handedIn, judged] = [0, step, step + Math.min(HOUR, step)].map((after) =>
    atWork(since + after),
  );
  const survey = renewed(house);
  const isWaiting = status === 'TO_AUDIT';
  return {
    appointId: `5${roomId}`,
    roomId,
    appointStatusEnum: isWaiting ? 'TO_AUDIT' : isOld ? 'COMPLETE' : 'AUDIT_REJECT',
    createOperatorId: expandId && !hasLeft(expandId) ? expandId : appointOperatorId,
    surveyOperatorId: appointOperatorId,
    scope: 'EXCLUSIVE',
    isAgain: isOld,
    remark: '',
    createTime: booked,
    updateTime: isWaiting ? handedIn : judged,
    surveyCreateTime: handedIn,
    completeTime: isWaiting ? null : judged,
    wasAccepted: isOld,
    survey: isWaiting ? survey : isOld ? surveyOf(house) : null,
    rejection: isWaiting
      ? null
      : rejectionOf(survey, Number(roomId) % 2 ? '办公室照片数量不足，请补拍后重新上传' : '', judged),
  };
}

const openStates: AppointStatus[] = [
  'TO_SHOOT',
  'TO_SHOOT',
  'TO_SHOOT',
  'TO_APPOINTMENT',
  'TO_SHOOT',
  'TO_UPLOAD',
  'CANCEL_APPOINTMENT',
];
const CALL_OWNER = '业主周末在场，请提前一天联系';
const remarks = ['', '', CALL_OWNER, '房内有租客，请敲门后再进入'];

/** A city without appointments, so that an empty list can be tried. */
const QUIET_CITY = 'HUIZHOU';

/** A third of the houses without a surveyor have an appointment. */
function awaitedFor(house: House, crew: Person[], photographers: Person[]): Opened | undefined {
  const { roomId, photos, expandTime, garden, contacts } = house;
  const isOpen = isOffered(house) && house.roomSurveyStatusEnum === 'TO_SURVEY';
  if (!isOpen || garden.cityCode === QUIET_CITY || Number(roomId) % 3) return;
  const dice = diceOf(`appointment ${roomId}`);
  const booker = dice('isFirst').chance(0.4) ? crew[0] : dice('booker').pick(crew);
  const surveyor = dice('isPhotographer').chance(0.5)
    ? photographers[0]
    : dice('surveyor').pick([...photographers, ...crew]);
  const createTime = atWork(Math.max(expandTime, Date.now() - dice('createTime').between(2, 400) * HOUR));
  const remark = dice('remark').pick(remarks);
  return {
    appointId: `5${roomId}`,
    roomId,
    appointStatusEnum: dice('state').pick(openStates),
    createOperatorId: booker.id,
    surveyOperatorId: surveyor.id,
    scope: dice('scope').chance(0.5) ? 'EXCLUSIVE' : 'UNIVERSAL',
    isAgain: photos.length > 0,
    remark: remark === CALL_OWNER && !contacts.length ? '' : remark,
    createTime,
    updateTime: createTime,
    surveyCreateTime: null,
    completeTime: null,
    wasAccepted: false,
    survey: null,
    rejection: null,
  };
}

function changesOf(office: Pick<Office, 'account'>, opened: Opened): Change[] {
  const { createOperatorId, surveyOperatorId, createTime, surveyCreateTime, completeTime } = opened;
  const booker = nameOf(office, createOperatorId);
  const surveyor = nameOf(office, surveyOperatorId);
  return [
    { changeInfo: '审核实勘', createOperatorName: OFFICE, createTime: completeTime },
    { changeInfo: '上传实勘', createOperatorName: surveyor, createTime: surveyCreateTime },
    { changeInfo: '新增实勘预约', createOperatorName: booker, createTime },
  ].filter((change): change is Change => !!change.createTime);
}

/** Surveys that wait for the photos or for the office, and some on which it has decided. */
export function openSurveys({ account, houses }: Pick<Office, 'account' | 'houses'>) {
  const crew = crewOf(account.persons);
  const photographers = account.persons.filter(({ positionNumber }) => positionNumber === 'PHOTOGRAPHER');
  return {
    appointments: houses.list.flatMap((house): Appointment[] => {
      const opened = openedFor(house) ?? awaitedFor(house, crew, photographers);
      return opened ? [{ ...opened, changes: changesOf({ account }, opened) }] : [];
    }),
  };
}
