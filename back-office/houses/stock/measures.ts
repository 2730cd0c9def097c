import type { HouseLease, ActualUse, RoomRentWay } from '../../../app/domain/houses/houses.ts';
import type { Garden, Tower } from '../../geography/gardens.ts';
import type { FieldDice } from '../../invention/dice.ts';

import type { HouseTower } from './sites.ts';

const rooms = [
  [12, 19],
  [25, 48],
  [52, 98],
  [52, 98],
  [105, 195],
  [105, 195],
  [210, 480],
  [210, 480],
  [520, 960],
  [1050, 2400],
];

/** A whole tower has a single entry for all its floors. */
export const allFloors = ({ id, floorAmounts }: Pick<Tower, 'id' | 'floorAmounts'>) => [
  { id: `${id}01`, name: floorAmounts > 1 ? `1-${floorAmounts}层` : '1层' },
];

/** Floors, room number and size: of a room, of whole floors or of the whole tower. */
export function placeIn(dice: FieldDice, { id, floorAmounts, actualUse }: Tower) {
  const way: RoomRentWay = dice('isRoom').chance(0.78)
    ? 'ROOM'
    : dice('isFloor').chance(0.75)
      ? 'FLOOR'
      : 'BUILDING';
  const lowest = way === 'BUILDING' ? 1 : dice('floor').between(1, floorAmounts);
  const highest =
    way === 'BUILDING' ? floorAmounts : way === 'FLOOR' ? Math.min(lowest + 1, floorAmounts) : lowest;
  const door = String(dice('door').between(1, 16)).padStart(2, '0');
  const [least, most] =
    way === 'ROOM' ? dice('size').pick(actualUse === 'FACTORY' ? rooms.slice(4) : rooms) : [700, 1600];
  return {
    roomRentWayEnum: way,
    lowestFloor: lowest,
    highestFloor: highest,
    floors:
      way === 'BUILDING'
        ? allFloors({ id, floorAmounts })
        : [...new Set([lowest, highest])].map((number) => ({
            id: `${id}${String(number).padStart(2, '0')}`,
            name: `${number}层`,
          })),
    roomNumber: { BUILDING: '整栋', FLOOR: '整层', ROOM: `${lowest}${door}` }[way],
    coveredArea: dice('coveredArea').between(least, most) * (highest - lowest + 1),
  };
}

/** Rent of each use, compared with offices in the same area. */
const weight: Record<ActualUse, number> = { BUILDING: 1, LIVINGBUILDING: 0.75, SHOP: 1.9, FACTORY: 0.6 };

/** A house costs as much as 25 years' rent. */
export const MONTHS_TO_BUY = 300;

/** `price` is a month's rent in 元 or the sale price in 万元, `unitPrice` is in 元 for each ㎡. */
export function priceOf(
  dice: FieldDice,
  lease: HouseLease,
  { actualUse }: HouseTower,
  { rentLevel }: Garden,
  area: number,
) {
  const rent = rentLevel * weight[actualUse] * dice('rent').between(70, 130) * 0.01;
  if (lease === 'RENT') return { unitPrice: Math.round(rent), price: Math.round(rent) * area };
  const unitPrice = Math.round(rent) * MONTHS_TO_BUY;
  return { unitPrice, price: Math.round((unitPrice * area) / 10_000) };
}
