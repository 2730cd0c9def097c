/*
 * Fills the search fields above the list of appointments: suggestions for a keyword, and the
 * pickers that narrow a place down from garden to tower, floor and room number. The choices are
 * taken from the appointments that findAppointments returns, so a place without a visible
 * appointment isn't offered. The pickers pass on the query with the places chosen so far, and the
 * repeated places are then merged by id.
 */
import type { AppointSuggestion } from '../../app/domain/surveys/appointments.ts';
import type { Answers, Ask, Fields } from '../answers.ts';
import type { House } from '../houses/stock/house.ts';
import { findAppointments } from './search.ts';

const MOST = 30;

/**
 * Keeps one thing per value of the field. A Map leaves a repeated key at its first position but
 * overwrites its value, so the last one wins: ids 1, 2, 1 with names A, B, C give C, B. The floor
 * picker below relies on this.
 */
const each = <Thing extends object>(things: Thing[], field: keyof Thing) => [
  ...new Map(things.map((thing) => [thing[field], thing])).values(),
];

/** Sorts 2层 before 10层. */
const inOrder = new Intl.Collator('zh', { numeric: true }).compare;

const isTower = ({ roomRentWayEnum }: House) => roomRentWayEnum === 'BUILDING';

/** Houses with appointments, inside the place that was chosen before. */
const placesIn = (ask: Ask<Fields>) =>
  findAppointments(ask, { ...ask.query, appointDataAuthTypeEnum: 'APPOINT_SEARCH' }).map(
    ({ house }) => house,
  );

export const findingAnswers: Answers = {
  'GET /security/appoint/appoint/selectBuildingNameAndAppointPersonName'(ask) {
    const { keyword = '' } = ask.query;
    // Searches without filters, because the keyword may match either a garden or a surveyor. As
    // two rules in one query, both would have to match.
    const all = findAppointments(ask, {});
    const gardens = each(
      all.map(({ house }) => house.garden).filter(({ gardenName }) => gardenName.includes(keyword)),
      'gardenId',
    ).map(({ gardenId, gardenName, regionName, businessAreaName }): AppointSuggestion => ({
      gardenId,
      gardenName,
      regionName,
      businessName: businessAreaName,
      nameLogoEnum: 'BUILDING_NAME',
    }));
    const surveyors = each(
      all
        .map(({ appointment, surveyor }) => ({
          surveyOperatorId: appointment.surveyOperatorId,
          appointPersonName: surveyor,
          nameLogoEnum: 'APPOINT_PERSON_NAME',
        }))
        .filter(({ appointPersonName }) => appointPersonName.includes(keyword)),
      'surveyOperatorId',
    );
    // Gardens go first and use up the limit: with 28 gardens and 5 surveyors, only 2 surveyors are
    // left in the answer.
    return [...gardens, ...surveyors].slice(0, MOST);
  },
  'GET /security/appoint/appoint/selectGardenInfoForAppointSelectByGardenNameKeyword': (ask) =>
    each(
      placesIn(ask).map(({ garden }) => ({ id: garden.gardenId, name: garden.gardenName })),
      'id',
    ),
  'GET /security/appoint/appoint/selectBuildingInfoForAppointSelectByGardenId': (ask) =>
    each(
      placesIn(ask).map(({ tower }) => ({ id: tower.id, name: tower.name })),
      'id',
    ),
  'GET /security/appoint/appoint/selectFloorInfoForAppointSelectByBuildingId': (ask) =>
    each(
      // Whole towers go first: they share an id with the lowest floor, whose own name has to win.
      placesIn(ask)
        .toSorted((one, other) => Number(isTower(other)) - Number(isTower(one)))
        .flatMap(({ floors }) => floors.map(({ id, name }) => ({ id, name }))),
      'id',
    ).toSorted((one, other) => inOrder(one.name, other.name)),
  'GET /security/appoint/appoint/selectRoomNumberForAppointSelectByFloorId': (ask) =>
    [...new Set(placesIn(ask).map(({ roomNumber }) => roomNumber))].toSorted(inOrder),
};
