/*
 * Invents the appointments an office starts with, from the state its houses are already in. A
 * house with a surveyor and a survey date gets a past that leads up to its present status: booked,
 * handed in, perhaps refused, perhaps accepted. Other houses on offer may get an appointment that
 * still waits for photos. Choices are drawn from dice made from the room's id, and moments are
 * kept between the house's own dates and the end of its time on offer. The order matters, because
 * making up the past can itself change the status of a house.
 */
import type { AppointStatus } from '../../app/domain/surveys/surveyRecords.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { atWork, DAY, momentBetween, whenRead } from '../calendar.ts';
import { firstSurveyOf, type House } from '../houses/stock/house.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import { photoOf } from '../houses/stock/photos.ts';
import { diceOf } from '../invention/dice.ts';
import { fitting, type Sentences } from '../invention/sentences.ts';
import type { Office } from '../office.ts';
import {
  type Appointment,
  newAppointment,
  proceed,
  rejectionOf,
  type Survey,
  surveyOf,
} from './appointments.ts';

/** The house's survey with two new photos. */
function renewed(house: House, handedIn: number): Survey {
  const survey = surveyOf(house);
  const { videoUrl } = house.video ?? {};
  // Copies the last two photos under new names, new and new1, since the number 0 turns into an
  // empty suffix. A house with a single photo gets one copy.
  const added = house.photos.slice(-2).map((photo, number) => ({
    ...photoOf(house, photo.appointImageTypeEnum!, `new${number || ''}`),
    createTime: whenRead(handedIn),
    createOperatorId: house.appointOperatorId,
  }));
  return { ...survey, photos: [...survey.photos, ...added], video: videoUrl ? { videoUrl } : null };
}

/** What the office writes about a refused survey. */
const refusals: Sentences = {
  any: ['', '有两张角度重复，请换个位置补拍', '照片和登记的朝向对不上，请核实'],
  office: ['办公室照片太少，请补拍后重新上传', '请补一张从门口往里拍的全景'],
  shop: ['请补拍门头和两侧街景', '店内只拍到一角，请补拍全景'],
  factory: ['请补拍车间全景和卸货口', '请补一张能看出层高的照片'],
};

/** Surveys that were handed in. The house shows the photos of finished ones, and older ones beside the others. */
function surveyFor(house: House, persons: Person[]) {
  const { roomId, surveyedAt } = house;
  const surveyor = persons.find(({ id }) => id === house.appointOperatorId);
  // Without a result, openSurveys goes on to try awaitedFor for this house.
  if (!surveyor || !surveyedAt) return;
  // Of those that were accepted at once only some are kept.
  if (firstSurveyOf(diceOf(roomId), surveyor.id) === 'END_SURVEY' && Number(roomId) % 4) return;
  // For a house that is off the market, the story ends when it became invalid, not today. The
  // later moments are capped by this end.
  const end = house.invalidTime ?? atWork(Date.now());
  // The office decides on no survey of a house that came in less than a day ago.
  if (end - house.expandTime < DAY) {
    if (house.roomSurveyStatusEnum === 'END_SURVEY') return;
    // Changes the house itself, so that it agrees with the appointment made below. It must happen
    // before the status is read in the next line.
    house.roomSurveyStatusEnum = 'TO_AUDIT';
  }
  const status = house.roomSurveyStatusEnum;
  const isFinished = status === 'END_SURVEY';
  const dice = diceOf(`survey ${roomId}`);
  // A moment within two days of the given one, but not after the end: with half a day left, the
  // range is half a day.
  const soonAfter = (event: string, moment: number) =>
    momentBetween(dice(event), moment, Math.min(moment + 2 * DAY, end));

  const since = isFinished ? house.expandTime : surveyedAt;
  // Used for unfinished surveys only. One that waits for the office was handed in during the last
  // 8 days, a refused one during the last 30, but neither before the house was surveyed. If that
  // was 5 days before the end, the range is those 5 days.
  const recently = Math.max(since, end - (status === 'TO_AUDIT' ? 8 : 30) * DAY);
  const first = isFinished ? surveyedAt : momentBetween(dice('first'), recently, end);
  // Booked at most three days before the survey was handed in, and not before the start of the
  // range.
  const booked = momentBetween(dice('booked'), Math.max(since, first - 3 * DAY), first);
  const booker = persons.find(({ id }) => id === house.expandId) ?? surveyor;
  const appointment: Appointment = {
    ...newAppointment([], house, booker, booked),
    surveyOperatorId: surveyor.id,
    isAgain: !isFinished,
  };
  const handIn = (survey: Survey, at: number) =>
    proceed(appointment, { appointStatusEnum: 'TO_AUDIT', surveyCreateTime: at, survey }, surveyor, '', at);
  // Passes no person, since here it is the office that decides and not a broker.
  const decide = (
    to: Partial<Appointment> & Pick<Appointment, 'appointStatusEnum'>,
    reason: string,
    at: number,
  ) => proceed(appointment, { ...to, completeTime: at }, undefined, reason, at);

  const accept = (handedIn: number) => {
    handIn(surveyOf(house), handedIn);
    decide({ appointStatusEnum: 'COMPLETE', wasAccepted: true }, '', soonAfter('accepted', handedIn));
    return appointment;
  };
  // Whoever is refused needs days for new photos.
  if (isFinished && first > end - 3 * DAY) return accept(first);

  // From here on the survey has two photos that the house doesn't show. It stays with the office
  // or gets refused.
  const survey = renewed(house, first);
  handIn(survey, first);
  if (status === 'TO_AUDIT') return appointment;
  const refused = soonAfter('refused', first);
  const opinion = dice('opinion').pick(fitting(house, refusals));
  // The house's own photos count as known, which leaves the two added ones as new in the
  // rejection.
  const known = new Set(house.photos.map(({ imgUrl }) => imgUrl));
  const rejection = rejectionOf(survey, opinion, refused, known);
  decide({ appointStatusEnum: 'AUDIT_REJECT', rejection }, opinion, refused);
  // A finished survey was refused once and then handed in again. The second time, accept takes
  // surveyOf(house), without the two added photos, so the accepted survey agrees with what the
  // house shows.
  return isFinished ? accept(soonAfter('second', refused)) : appointment;
}

/**
 * Repeated entries act as weights: TO_SHOOT fills four of the seven places.
 */
const openStates: AppointStatus[] = [
  'TO_SHOOT',
  'TO_SHOOT',
  'TO_SHOOT',
  'TO_APPOINTMENT',
  'TO_SHOOT',
  'TO_UPLOAD',
  'CANCEL_APPOINTMENT',
];

/** What those who book a survey ask of the photographer. */
const wishes: Sentences = {
  any: ['', '', '', '', '尽量下午去，光线好一些', '到了请先和物业登记'],
  office: ['请从窗边往门口也拍一张', '公共走廊和电梯厅也要拍'],
  shop: ['门头和左右邻铺都要拍到', '避开饭点，客人少的时候拍'],
  factory: ['园区较大，请在大门口打电话', '卸货平台请单独拍一张'],
  'sale let': ['房内有租客，请敲门后再进入'],
  keyless: ['没有钥匙，请先约业主开门'],
};

/** A city without appointments, so that an empty list can be tried. */
const QUIET_CITY = 'HUIZHOU';

const cancelReasons = ['业主改期，时间再约', '业主说正在打扫，过几天再拍', '业主人在外地，没人开门'];

/** A third of the houses without a surveyor have an appointment. */
function awaitedFor(house: House, crew: Person[], photographers: Person[]) {
  const { roomId, expandTime, garden } = house;
  const isOpen = isOffered(house) && house.roomSurveyStatusEnum === 'TO_SURVEY';
  // The remainder has to be 0: room 1002 can get an appointment, 1001 leaves a remainder of 2 and
  // gets none.
  if (!isOpen || garden.cityCode === QUIET_CITY || Number(roomId) % 3) return;
  const dice = diceOf(`appointment ${roomId}`);
  // The first of the crew books 40% of these outright and can be drawn again among the rest, so
  // that person has more appointments than the others.
  const booker = dice('isFirst').chance(0.4) ? crew[0] : dice('booker').pick(crew);
  const surveyor = dice('isPhotographer').chance(0.5)
    ? photographers[0]
    : dice('surveyor').pick([...photographers, ...crew]);
  const now = atWork(Date.now());
  // Booked within the last 14 days, or since the house came in if that is more recent.
  const booked = momentBetween(dice('createTime'), Math.max(expandTime, now - 14 * DAY), now);
  const appointStatusEnum = dice('state').pick(openStates);
  const appointment: Appointment = {
    ...newAppointment([], house, booker, booked),
    surveyOperatorId: surveyor.id,
    scope: dice('scope').chance(0.5) ? 'EXCLUSIVE' : 'UNIVERSAL',
    remark: dice('remark').pick(fitting(house, wishes)),
  };
  // Only a cancellation needs a further step with a reason and a time, which lies after the
  // booking. The other states are simply set on the copy returned below.
  if (appointStatusEnum === 'CANCEL_APPOINTMENT') {
    const cancelled = momentBetween(dice('cancelled'), booked, now);
    proceed(appointment, { appointStatusEnum }, booker, dice('reason').pick(cancelReasons), cancelled);
  }
  return { ...appointment, appointStatusEnum };
}

/** Surveys that wait for the photos or for the office, and some on which it has decided. */
export function openSurveys({ account: { persons }, houses }: Pick<Office, 'account' | 'houses'>) {
  // A house yields at most one appointment: awaitedFor is asked only when surveyFor gives none,
  // and flatMap drops the empty list that remains if neither does.
  const crew = crewOf(persons);
  const photographers = persons.filter(({ positionNumber }) => positionNumber === 'PHOTOGRAPHER');
  return {
    appointments: houses.list.flatMap(
      (house) => surveyFor(house, persons) ?? awaitedFor(house, crew, photographers) ?? [],
    ),
  };
}
