import { stationsIn } from '../../../app/domain/house-entry/arithmetic.ts';
import type { ActualUse, HouseLease, RoomRentWay } from '../../../app/domain/houses/houses.ts';
import { measuresOf } from '../../gardens/facts.ts';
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
const smallOffice = [30, 48];
const sizes: Partial<Record<Tower['actualUse'], number[][]>> = {
  BUILDING: [smallOffice, smallOffice, ...rooms.slice(2)],
  LIVINGBUILDING: [smallOffice, ...rooms.slice(2, 7)],
  FACTORY: rooms.slice(4),
};

/** A whole tower has a single entry for all its floors. */
export const allFloors = ({ id, floorAmounts }: Pick<Tower, 'id' | 'floorAmounts'>) => [
  { id: `${id}01`, name: floorAmounts > 1 ? `1-${floorAmounts}层` : '1层' },
];

/** Floors, room number and size: of a room, of whole floors or of the whole tower. */
export function placeIn(dice: FieldDice, tower: Tower) {
  const { id, floorAmounts, actualUse } = tower;
  const { maxStandardArea: floorArea } = measuresOf(tower);
  const way: RoomRentWay = dice('isRoom').chance(0.78)
    ? 'ROOM'
    : dice('isFloor').chance(0.75)
      ? 'FLOOR'
      : 'BUILDING';
  const lowest = way === 'BUILDING' ? 1 : dice('floor').between(1, floorAmounts);
  const highest =
    way === 'BUILDING' ? floorAmounts : way === 'FLOOR' ? Math.min(lowest + 1, floorAmounts) : lowest;
  const [least, most] = dice('size').pick(sizes[actualUse] ?? rooms);
  const roomArea = dice('coveredArea').between(least, most);
  // The larger the rooms, the fewer doors.
  const door = String(dice('door').between(1, Math.min(Math.floor(floorArea / roomArea), 16))).padStart(
    2,
    '0',
  );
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
    coveredArea: way === 'ROOM' ? roomArea : floorArea * (highest - lowest + 1),
  };
}

export type Place = ReturnType<typeof placeIn>;

/** ㎡ on one floor. */
export const areaOnFloor = ({ coveredArea, lowestFloor, highestFloor }: Place) =>
  coveredArea / (highestFloor - lowestFloor + 1);

/** How many people can work there. Forms take four digits. */
export function seatsFor(area: unknown, usageRate: unknown) {
  const { minStation, maxStation } = stationsIn(String(area ?? ''), String(usageRate ?? ''));
  const [least, most] = [minStation, maxStation].map((seats) => Math.min(Number(seats), 9999));
  return { minStation: least, maxStation: most };
}

/** Rent of each use, compared with offices in the same area. */
const weight: Record<ActualUse, number> = { BUILDING: 1, LIVINGBUILDING: 0.75, SHOP: 1.9, FACTORY: 0.6 };

/** A house costs as much as 25 years' rent. */
const MONTHS_TO_BUY = 300;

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
