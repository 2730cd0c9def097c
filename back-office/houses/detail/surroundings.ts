import type { Queried } from '../../answers.ts';
import { distance } from '../../geography/distance.ts';
import { gardens } from '../../geography/gardens.ts';
import { findHouses } from '../lists/pages.ts';

/** Metres. */
const NEIGHBOURHOOD = 5000;

/** Buildings near the house's own that have houses of the same kind. */
export const surroundings = (ask: Queried<'/security/room/room/getSurroundingRoomInfo'>) => {
  const { gardenId, actualUseEnum, roomTypeEnum = 'RENT' } = ask.query;
  const centre = gardens.find((garden) => garden.gardenId === String(gardenId));
  if (!centre) return [];
  const houses = findHouses(ask, {
    // Offices and homes that may be used as offices stand in the same lists.
    actualUseEnum: actualUseEnum === 'LIVINGBUILDING' ? 'BUILDING' : actualUseEnum,
    leaseTypeEnum: roomTypeEnum,
    roomStatusEnums: [roomTypeEnum],
  });
  return gardens
    .map((garden) => ({ garden, away: distance(centre, garden) }))
    .filter(({ garden, away }) => garden !== centre && away < NEIGHBOURHOOD)
    .toSorted((one, other) => one.away - other.away)
    .map(({ garden, away }) => ({
      gardenId: garden.gardenId,
      gardenName: garden.gardenName,
      cityCode: garden.cityCode,
      latitude: garden.latitude,
      longitude: garden.longitude,
      distance: away,
      roomAmount: houses.filter((house) => house.garden === garden).length,
    }))
    .filter(({ roomAmount }) => roomAmount > 0);
};
