/*
 * Builds the row that house lists send, for one house and the broker who asks. It holds back the
 * fields that lists don't carry, flattens building and tower, derives flags and dates, and lets
 * described add the names of coded values. Some of those names are then moved or replaced, so that
 * step has to come last. listRow starts from the finished record and changes only the business
 * area.
 */
import type { Person } from '../../account/persons.ts';
import { minuteOf } from '../../calendar.ts';
import { withCity } from '../../geography/cities.ts';
import { stationsNear } from '../../geography/gardens.ts';
import { described } from '../labels.ts';
import type { House } from '../stock/house.ts';
import { holdsRole } from '../stock/roles.ts';

/** Details start from this record, and lists that name the region. */
export function listRecord(house: House, person: Person) {
  // The rest is spread into the answer, so a new field of a house reaches the lists unless it is
  // taken out here or in the next step.
  const { garden, tower, noteAuthorIds, collectorIds, shopKeeperIds, claimantId, ...rest } = house;
  // Of these, application comes back below with its time as text. A house without one passes on
  // the empty value.
  const {
    keyRemark,
    keyTime,
    contacts,
    entrust,
    entrustTime,
    committee,
    committeeTime,
    particulars,
    application,
    twinId,
    photos,
    video,
    surveyedAt,
    cameIn,
    ...facts
  } = rest;
  // Invalid data shows neither floors nor a room number, not even to brokers with a role on the
  // house.
  const isInvalid = house.roomStatusEnum === 'INVALID_DATA';
  // The decoration's name is pulled out here because it goes back under two other names.
  const { roomDecorationEnumDesc: decorationDesc, ...record } = described({
    ...facts,
    shareRoomId: null,
    cityCode: garden.cityCode,
    regionName: garden.regionName,
    businessAreaName: garden.businessAreaName,
    gardenId: garden.gardenId,
    gardenName: garden.gardenName,
    gardenLatitude: garden.latitude,
    gardenLongitude: garden.longitude,
    buildingId: tower.id,
    buildingName: tower.name,
    floors: isInvalid ? [] : house.floors,
    // Everybody else looks it up on the detail, where each look is counted.
    roomNumber: holdsRole(house, person.id) && !isInvalid ? house.roomNumber : '',
    extranetRoomStatus: house.isOnSite ? 'ENABLED' : 'DISABLED',
    havingEntrust: !!house.entrustOperatorId,
    havingCommittee: !!house.committeeOperatorId,
    hasKey: house.keyTypeEnum === 'KEY',
    hasPassword: house.keyTypeEnum === 'PASSWORD',
    hasNote: !!noteAuthorIds.length,
    toVerify: !!house.verifyStatusEnum,
    roomApplyInvalidForRoomDetailVO: application && {
      ...application,
      applyInvalidCreateTimeDesc: minuteOf(application.askedAt),
    },
    // Read only by the older lists.
    expandTimeDesc: minuteOf(house.expandTime).slice(0, 10),
    metroRelationalVos: stationsNear(garden).map(({ name, away }) => ({
      stationName: name,
      siteDistance: away,
    })),
  });
  // Spreading false adds nothing, so the last entry counts only for sales by ROOM. It has to
  // follow record to replace the name given there.
  return {
    ...record,
    decorationDesc,
    // The same for the older lists.
    decorationEnumDesc: decorationDesc,
    ...(house.leaseTypeEnum === 'SALE' &&
      house.roomRentWayEnum === 'ROOM' && { roomRentWayEnumDesc: '房源分售' }),
  };
}

/** For lists that name only the business area. */
export const listRow = (house: House, person: Person) => ({
  ...listRecord(house, person),
  businessAreaName: withCity(house.garden.businessAreaName, house.garden.cityCode),
});
