import type { RoomFollowRecord } from '../../app/domain/houses/roomFollows.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { atWork, HOUR, whenRead } from '../calendar.ts';
import type { Product } from '../houses/shared-offices/product.ts';
import { diceOf } from '../invention/dice.ts';
import { inventedName } from '../invention/names.ts';
import type { Office } from '../office.ts';
import { practiceCall } from '../pictures/recordings.ts';
import type { Appointment } from '../surveys/appointments.ts';

const notes = [
  '业主已确认价格，可随时预约看房。',
  '钥匙在大堂前台，报房号即可领取。',
  '与业主通话，对方希望租期两年以上，免租期可谈一个月，装修可保留。',
  '今日带客户看房，客户对采光和层高满意，认为物业费偏高，业主表示可以承担前三个月物业费，等客户下周答复。',
  '电话无人接听，已发短信说明来意。',
  '已更新实勘照片，会议室有新增家具。',
  '业主反馈近期有其他中介带看，请尽快跟进。',
];

/** Departments outside the teams that also write about houses. */
const others = [
  { peoplePositionName: '商务经理', peopleOrgName: '商务部' },
  { peoplePositionName: '品质', peopleOrgName: '品质部' },
];

const writer = ({ id, name, orgName, positionName }: Person) => ({
  createOperatorId: id,
  createOperatorName: name,
  peopleOrgName: orgName,
  peoplePositionName: positionName,
});

function invent(subject: string, staff: Person[]): RoomFollowRecord[] {
  const amount = diceOf(subject)('follow-ups').pick([0, 1, 3, 4, 7, 12, 46]);
  let moment = Date.now();
  return Array.from({ length: amount }, (_, index) => {
    const id = `${subject}-${amount - index}`;
    const dice = diceOf(id);
    const isOther = dice('other').chance(0.2);
    const isCall = dice('call').chance(0.35);
    moment -= dice('pause').between(1, 90) * HOUR;
    const createTime = atWork(moment);
    return {
      id,
      createTime,
      createTimeDesc: whenRead(createTime),
      ...(isOther
        ? {
            createOperatorId: `19${dice('other id').between(10, 99)}`,
            createOperatorName: inventedName(dice('other name').between(0, 220)),
            ...dice('office').pick(others),
          }
        : writer(dice('writer').pick(staff))),
      followInfo: isCall ? '' : dice('note').pick(notes),
      audioFileUrl: isCall ? practiceCall : '',
      shareAudio: isCall && dice('shared').chance(0.7),
      callBackAudio: isCall && dice('call back').chance(0.3),
    };
  });
}

export const subjectOfProduct = ({ shareRoomId }: Product) => `share ${shareRoomId}`;
export const subjectOfAppointment = ({ appointId }: Appointment) => `appointment ${appointId}`;

/** Both by house, shared office or appointment. */
type Books = {
  /** Newest first. They are invented when somebody first asks for them. */
  written: Map<string, RoomFollowRecord[]>;
  /** When each came in. Kept from the first day, because claiming a house sets its own time anew. */
  since: Map<string, number>;
};

export function openFollowUps({ houses, surveys }: Pick<Office, 'houses' | 'surveys'>): Books {
  const since = new Map(houses.list.map(({ roomId, expandTime }) => [roomId, expandTime]));
  for (const product of houses.products) since.set(subjectOfProduct(product), product.expandTime);
  for (const appointment of surveys.appointments) {
    const start = Math.max(appointment.createTime, since.get(appointment.roomId)!);
    since.set(subjectOfAppointment(appointment), start);
  }
  return { written: new Map(), since };
}

type Known = Pick<Office, 'account' | 'followUps'>;

export function followUpsOf({ account, followUps }: Known, subject: string) {
  const { written, since } = followUps;
  if (!written.has(subject)) {
    const [first, ...staff] = crewOf(account.persons);
    const invented = invent(subject, [first, first, first, ...staff]);
    // What has come in since the office opened begins with none.
    const start = since.get(subject) ?? Infinity;
    written.set(
      subject,
      invented.filter(({ createTime }) => createTime! >= start),
    );
  }
  return written.get(subject)!;
}

export function writeFollowUp(office: Known, subject: string, person: Person, followInfo: string) {
  const earlier = followUpsOf(office, subject);
  const id = `${subject}-new-${earlier.length + 1}`;
  const createTime = Date.now();
  const times = { createTime, createTimeDesc: whenRead(createTime) };
  const record = { id, ...times, ...writer(person), followInfo };
  office.followUps.written.set(subject, [record, ...earlier]);
}

/** Adds the recording of a call to one of the house's contacts. */
export function recordCall(
  office: Known,
  subject: string,
  person: Person,
  call: { contactName: string; phone: string; createTime: number },
) {
  const earlier = followUpsOf(office, subject);
  const record: RoomFollowRecord = {
    ...call,
    id: `${subject}-call-${earlier.length + 1}`,
    createTimeDesc: whenRead(call.createTime),
    ...writer(person),
    audioFileUrl: practiceCall,
    shareAudio: false,
  };
  const rows = [record, ...earlier].toSorted((one, other) => other.createTime! - one.createTime!);
  office.followUps.written.set(subject, rows);
}
