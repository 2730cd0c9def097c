/*
 * Finds appointments for the list, its pickers and its counts. An appointment is joined with its
 * house and the name of its surveyor, then tested against what the person may see and the filters
 * in the query, and the rest is sorted by last change. Since findAppointments does all of this,
 * the counts per area follow the same rules as the list. The key remark is guarded separately,
 * because people who may see an appointment don't necessarily get to enter the house.
 */
import type {
  AppointDataAuthType,
  AppointListQuery,
  AppointListRecord,
} from '../../app/domain/surveys/appointments.ts';
import { isOffice } from '../../app/domain/surveys/photoNeed.ts';
import { nameOf, type Person } from '../account/persons.ts';
import { type Answers, type Ask, type Asker, type Fields, page, withRight } from '../answers.ts';
import { businessAreas, cities } from '../geography/cities.ts';
import type { House } from '../houses/stock/house.ts';
import { maySee } from '../houses/whose.ts';
import type { Office } from '../office.ts';
import { entryIn } from '../tables/entries.ts';
import { choicesIn, isFrom, isUntil, matcher, type Rule, type Rules } from '../tables/matching.ts';
import type { Appointment } from './appointments.ts';
import { photosOf } from './photos.ts';
import { isBookerOrSurveyor, mayWorkOn } from './whose.ts';

/**
 * Rules may test the appointment, its house or the surveyor's name, so all three are gathered
 * before the filtering.
 */
type Found = { appointment: Appointment; house: House; surveyor: string };

/** Only for brokers who may do the survey: with the key remark one can get in. */
export const keyFor = (appointment: Appointment, { keyRemark }: House, person: Person) =>
  mayWorkOn(appointment, person) ? keyRemark : '';

const views: Record<AppointDataAuthType, (appointment: Appointment, person: Person) => boolean> = {
  // The shared pool: houses that still have to be photographed.
  APPOINT_SHARED: ({ appointStatusEnum: status }) =>
    ['TO_APPOINTMENT', 'TO_UPLOAD', 'TO_SHOOT'].includes(status),
  APPOINT_PERSONAL: isBookerOrSurveyor,
  // Lets through what the other rules allow. Whether the person may see the house is still checked
  // in findAppointments.
  APPOINT_SEARCH: () => true,
};

type Moment = 'createTime' | 'surveyCreateTime' | 'completeTime';
/**
 * A moment that hasn't happened yet counts as 0, long before any day one would ask for. An
 * appointment that isn't complete therefore falls out of a search by completion time.
 */
const from =
  (moment: Moment): Rule<Found> =>
  ({ appointment }, day) =>
    isFrom(appointment[moment] ?? 0, day);
/**
 * The counterpart: a missing moment counts as Infinity, later than any last day.
 */
const until =
  (moment: Moment): Rule<Found> =>
  ({ appointment }, day) =>
    isUntil(appointment[moment] ?? Infinity, day);

/**
 * The keys are the names of the query's fields. A new filter needs a rule here that says whether
 * one found appointment fits the chosen value.
 */
const rules: Rules<Found, Omit<AppointListQuery, 'type'>> = {
  // A view that isn't in the table gives undefined, which becomes false, so an unknown name finds
  // nothing instead of everything.
  appointDataAuthTypeEnum: ({ appointment }, view: AppointDataAuthType, _query, person) =>
    !!entryIn(views, view)?.(appointment, person),
  // The query names the city by id but the garden by code, so the id is translated first.
  cityId: ({ house }, id) => cities.find((city) => city.id === id)?.code === house.garden.cityCode,
  regionId: ({ house }, id) => house.garden.regionId === id,
  businessAreaId: ({ house }, id) => house.garden.businessAreaId === id,
  lineId: ({ house }, id) => house.garden.lineIds.includes(id),
  // One station in common is enough: a garden at stations 1 and 2 fits a query for 2 and 3.
  metroStationIds: ({ house }, ids: string[]) => house.garden.metroStationIds.some((id) => ids.includes(id)),
  appointAnTypeEnum: ({ appointment }, scope) => appointment.scope === scope,
  // Compares two yes-or-no answers, so any value other than PASSWORD asks for the houses that have
  // no password.
  passwordTypeEnum: ({ house }, type) => (house.keyTypeEnum === 'PASSWORD') === (type === 'PASSWORD'),
  appointStatusEnum: ({ appointment }, status) => appointment.appointStatusEnum === status,
  minAppointTime: from('createTime'),
  maxAppointTime: until('createTime'),
  minSurveyCreateTime: from('surveyCreateTime'),
  maxSurveyCreateTime: until('surveyCreateTime'),
  minCompleteTime: from('completeTime'),
  maxCompleteTime: until('completeTime'),
  gardenNameKeyword: ({ house }, name) => house.garden.gardenName.includes(name),
  gardenId: ({ house }, id) => house.garden.gardenId === id,
  buildingId: ({ house }, id) => house.tower.id === id,
  // A house can extend over several floors and is found under each of them.
  floorId: ({ house }, floorId) => house.floors.some(({ id }) => id === floorId),
  roomNumber: ({ house }, number) => house.roomNumber === String(number),
  surveyOperatorId: ({ appointment }, id) => appointment.surveyOperatorId === id,
  surveyOperatorName: ({ surveyor }, name) => surveyor.includes(name),
};
const matches = matcher(rules);

/**
 * Relies on the house of an appointment staying in the office's list, even when it is off the
 * market. Without it, the check in findAppointments would have no house to work with.
 */
const withHouse = (office: Office, appointment: Appointment): Found => ({
  appointment,
  house: office.houses.list.find(({ roomId }) => roomId === appointment.roomId)!,
  surveyor: nameOf(office, appointment.surveyOperatorId),
});

/** Last changed first, unless the query asks for the other order. */
export function findAppointments({ office, person }: Asker, query: Fields) {
  const wanted = choicesIn(query);
  // With -1 the later change goes first: for the times 100 and 200 the result is -1 * (100 - 200)
  // = 100, which puts 200 ahead. The sort returns a new array and leaves the office's own list in
  // its order.
  const direction = query.appointSortEnum === 'TIME_ASC' ? 1 : -1;
  return office.surveys.appointments
    .map((appointment) => withHouse(office, appointment))
    .filter((found) => maySee(person, found.house) && matches(found, wanted, person))
    .toSorted((one, other) => direction * (one.appointment.updateTime - other.appointment.updateTime));
}

const listRecord = ({ appointment, house }: Found, person: Person): AppointListRecord => ({
  appointId: appointment.appointId,
  appointStatusEnum: appointment.appointStatusEnum,
  appointTypeEnum: appointment.isAgain ? 'AGAIN_APPOINT' : 'FIRST_APPOINT',
  imgURL: photosOf(appointment, house)[0]?.imgUrl ?? '',
  updateTime: appointment.updateTime,
  gardenName: house.garden.gardenName,
  buildingName: house.tower.name,
  floors: house.floors,
  roomNumber: house.roomNumber,
  coveredArea: house.coveredArea,
  ...(isOffice(house) && { patternOffice: house.officePattern, patternOpen: house.openPattern }),
  roomDecorationEnum: house.roomDecorationEnum,
  regionName: house.garden.regionName,
  businessName: house.garden.businessAreaName,
  keyRemark: keyFor(appointment, house, person),
});

/** For the picker of areas: the list's filters, but in the region that the broker has just tapped. */
const inRegion = (ask: Ask<Fields>) => {
  // The area chosen earlier is left out. If it stayed, the other areas of the region would be
  // counted as 0.
  const { $regionId, businessAreaId, ...query } = ask.query;
  return findAppointments(ask, { ...query, regionId: $regionId });
};

export const searchAnswers: Answers = {
  'GET /security/appoint/appoint/pageAppoint': withRight('KIV_ROOM_SELECT', (ask) => {
    // Records are built only for the page that is sent, after the whole result has been sorted.
    const found = page(findAppointments(ask, ask.query), ask.query);
    return { ...found, items: found.items.map((each) => listRecord(each, ask.person)) };
  }),
  'GET /security/appoint/appoint/selectBusinessAreaAppointAmountByRegionId'(ask) {
    // Searches once and counts per area from that result. Areas without appointments stay in the
    // answer with 0.
    const found = inRegion(ask);
    return businessAreas
      .filter(({ regionId }) => regionId === ask.query.$regionId)
      .map(({ id, name }) => ({
        id,
        name,
        more: found.filter(({ house }) => house.garden.businessAreaId === id).length,
      }));
  },
  'GET /security/appoint/appoint/getRegionTotalAppointAmountByRegionId': (ask) => inRegion(ask).length,
};
