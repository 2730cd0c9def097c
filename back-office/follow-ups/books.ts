/*
 * Keeps the follow-ups of houses, shared offices and appointments, and invents their past.
 * `openFollowUps` only prepares a function for each subject; the first `followUpsOf` runs it and
 * stores the rows in `written`, which holds from then on. `writeFollowUp` and `recordCall` go
 * through `followUpsOf` too, so new rows join the invented ones and do not replace them. Lists
 * stay newest first.
 */
import type { RoomFollowRecord } from '../../app/domain/houses/roomFollows.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { atWork, DAY, momentBetween, whenRead } from '../calendar.ts';
import type { Product } from '../houses/shared-offices/product.ts';
import { diceOf } from '../invention/dice.ts';
import { strangersName } from '../invention/names.ts';
import { fitting, inTurn } from '../invention/sentences.ts';
import type { Office } from '../office.ts';
import { practiceCall } from '../pictures/recordings.ts';
import type { Appointment } from '../surveys/appointments.ts';
import { ofBrokers, ofOthers, ofProducts, ofSurveys } from './sentences.ts';

/** Two departments outside the teams also write about houses. */
const departments = [
  { peoplePositionName: '商务经理', peopleOrgName: '商务部' },
  { peoplePositionName: '品质', peopleOrgName: '品质部' },
];

const writer = ({ id, name, orgName, positionName }: Person) => ({
  createOperatorId: id,
  createOperatorName: name,
  peopleOrgName: orgName,
  peoplePositionName: positionName,
});

/**
 * Even numbers write for the first department, odd ones for the second. The name is thrown from
 * the id, not from the house, so one id can write about several houses.
 */
function otherWriter(number: number) {
  const createOperatorId = String(1910 + number);
  const createOperatorName = strangersName(diceOf(createOperatorId)('name'));
  return { createOperatorId, createOperatorName, ...departments[number % 2] };
}

/** Invents what was written between two moments, newest first: the first row is from `until`. */
function invent(
  subject: string,
  from: number,
  until: number,
  writers: Person[],
  texts: string[],
  othersTexts: string[] = [],
) {
  const dice = diceOf(subject);
  const most = dice('follow-ups').pick([0, 1, 3, 4, 7, 12, 46]);
  // At most one row for each day begun: two and a half days and a throw of 7 give 3 rows. If no
  // time has passed there are none.
  const amount = Math.min(most, Math.ceil((until - from) / DAY));
  const earlier = Array.from({ length: amount }, (_, index) =>
    momentBetween(dice(`moment ${index}`), from, until),
  );
  // `until` goes to the front and the cut drops the oldest moment. For an amount of 3, that leaves
  // `until` and the two latest of three throws; for 0, `until` goes as well.
  const moments = [until, ...earlier.toSorted((one, other) => other - one)].slice(0, amount);
  const brokersSay = inTurn(dice('texts'), texts);
  const othersSay = inTurn(dice('texts of others'), othersTexts);
  return moments.map((createTime, index): RoomFollowRecord => {
    // Numbers count down with age: of three rows the newest ends in 3 and the oldest in 1. The id
    // also seeds the row's own dice.
    const id = `${subject}-${amount - index}`;
    const about = diceOf(id);
    // Without texts for others nobody else writes, so `othersSay` is not called on an empty list.
    const isOther = othersTexts.length > 0 && about('other').chance(0.2);
    const isCall = about('call').chance(0.35);
    return {
      id,
      createTime,
      createTimeDesc: whenRead(createTime),
      ...(isOther ? otherWriter(about('other id').between(0, 11)) : writer(about('writer').pick(writers))),
      followInfo: isCall ? '' : isOther ? othersSay() : brokersSay(),
      audioFileUrl: isCall ? practiceCall : '',
      shareAudio: isCall && about('shared').chance(0.7),
      callBackAudio: isCall && about('call back').chance(0.3),
    };
  });
}

/**
 * The word in front keeps shared offices and appointments apart from houses, which stand in the
 * same maps under their bare `roomId`.
 */
export const subjectOfProduct = ({ shareRoomId }: Product) => `share ${shareRoomId}`;
export const subjectOfAppointment = ({ appointId }: Appointment) => `appointment ${appointId}`;

/** Both by house, shared office or appointment. */
type Books = {
  /** Newest first. */
  written: Map<string, RoomFollowRecord[]>;
  /** Invent what is older than the office, once somebody asks for it. What came in later has none. */
  earlier: Map<string, () => RoomFollowRecord[]>;
};

export function openFollowUps({
  account,
  houses,
  surveys,
}: Pick<Office, 'account' | 'houses' | 'surveys'>): Books {
  const crew = crewOf(account.persons);
  const whoever = (...ids: string[]) => account.persons.filter(({ id }) => ids.includes(id));
  const now = atWork(Date.now());
  const earlier: Books['earlier'] = new Map();
  for (const house of houses.list) {
    // Whoever claims the house sets its times anew.
    const { roomId, expandTime, followTime, expandId } = house;
    // These values were copied out of the house above. Read in here, they could be later than the
    // claim, and the older rows would be lost.
    earlier.set(roomId, () => {
      const [own] = whoever(expandId);
      // The house's broker stands three times in front of the crew, so he writes more often: with
      // a crew of 5 he fills at least 3 of 8 places. If nobody has this id, the crew writes alone.
      const writers = own ? [own, own, own, ...crew] : crew;
      return invent(roomId, expandTime, followTime, writers, fitting(house, ofBrokers), ofOthers);
    });
  }
  // Houses know when their last follow-up was. Here the newest moment is thrown between the two
  // limits.
  const within = (subject: string, from: number, until: number, writers: Person[], texts: () => string[]) =>
    earlier.set(subject, () =>
      invent(subject, from, momentBetween(diceOf(subject)('newest'), from, until), writers, texts()),
    );
  for (const product of houses.products)
    within(subjectOfProduct(product), product.expandTime, now, crew, () => ofProducts);
  const houseWith = (id: string) => houses.list.find(({ roomId }) => roomId === id)!;
  for (const appointment of surveys.appointments) {
    const { roomId, appointStatusEnum, createTime, updateTime } = appointment;
    const { createOperatorId, surveyOperatorId, surveyCreateTime } = appointment;
    // Writing ends with the survey, or with the cancelling if there was no survey. Otherwise it
    // runs until now.
    const until = surveyCreateTime ?? (appointStatusEnum === 'CANCEL_APPOINTMENT' ? updateTime : now);
    const writers = whoever(createOperatorId, surveyOperatorId);
    // A function, so that the house is looked up only when somebody asks for the rows.
    const texts = () => fitting(houseWith(roomId), ofSurveys);
    within(subjectOfAppointment(appointment), createTime, until, writers, texts);
  }
  return { written: new Map(), earlier };
}

type Known = Pick<Office, 'followUps'>;

export function followUpsOf({ followUps: { written, earlier } }: Known, subject: string) {
  // A subject without a past gets an empty list, which is stored too, so the past is invented once
  // at most.
  if (!written.has(subject)) written.set(subject, earlier.get(subject)?.() ?? []);
  return written.get(subject)!;
}

export function writeFollowUp(office: Known, subject: string, person: Person, followInfo: string) {
  const earlier = followUpsOf(office, subject);
  // After three rows the next id ends in `new-4`. Each new row makes the list longer, so the
  // number does not come back.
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
  // A call may have begun before the newest row was written, so it is sorted in, where
  // `writeFollowUp` simply puts its row in front.
  const rows = [record, ...earlier].toSorted((one, other) => other.createTime! - one.createTime!);
  office.followUps.written.set(subject, rows);
}
