/*
 * Turns a stored house into the flat record that a broker sees. Building and tower become plain
 * fields, described adds the names of coded values, and the ids of people who noted or collected
 * the house are held back. The result depends on the asker, because the room number needs a role
 * on the house.
 */
import type { Person } from '../account/persons.ts';
import { inventedName } from '../names.ts';
import { described } from './labels.ts';
import type { House } from './stock/house.ts';
import { holdsRole } from './stock/roles.ts';

/**
 * Made up from the id, so the same house gives the same answer each time. It needs a house still
 * on the market and an id divisible by 17: 1700 is 17 × 100 and gets the application id 71700.
 */
const askedToEnd = (house: House) =>
  house.roomStatusEnum === house.leaseTypeEnum && Number(house.roomId) % 17 === 0
    ? {
        applyInvalidId: `7${house.roomId}`,
        roomApplyInvalidStatusEnum: 'TO_CONFIRM',
        applyInvalidOperationName: inventedName(Number(house.roomId)),
        applyInvalidCreateTimeDesc: '昨天 16:20',
        applyInvalidRemark: '业主表示已签约，申请转无效',
      }
    : null;

/** A house as lists show it to this broker. Details start from it, too. */
export function listRecord(house: House, person: Person) {
  const { garden, tower, noteAuthorIds, collectorIds, shopKeeperIds, claimantId, ...facts } = house;
  const isInvalid = house.roomStatusEnum === 'INVALID_DATA';
  const record = described({
    ...facts,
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
    // Others look it up on the detail, where each look is counted.
    roomNumber: holdsRole(house, person.id) && !isInvalid ? house.roomNumber : '',
    havingEntrust: !!house.entrustOperatorId,
    havingCommittee: !!house.committeeOperatorId,
    hasKey: house.keyTypeEnum === 'KEY',
    hasPassword: house.keyTypeEnum === 'PASSWORD',
    hasNote: !!noteAuthorIds.length,
    roomApplyInvalidForRoomDetailVO: askedToEnd(house),
  });
  // Comes after described, so that this name replaces the usual one for ROOM.
  return house.leaseTypeEnum === 'SALE' && house.roomRentWayEnum === 'ROOM'
    ? { ...record, roomRentWayEnumDesc: '房源分售' }
    : record;
}
