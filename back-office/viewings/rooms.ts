import type { CustomerDemand } from '../../app/domain/customers/customerOrder.ts';
import type { BandLookRoom } from '../../app/domain/viewings/viewings.ts';
import { Refusal } from '../answers.ts';
import type { Order } from '../customers/order.ts';
import { pricesOf, sizeOf } from '../customers/search.ts';
import { buys, uses, wantsNew } from '../customers/wantedHouses.ts';
import type { Product } from '../houses/shared-offices/product.ts';
import type { House } from '../houses/stock/house.ts';
import type { FieldDice } from '../invention/dice.ts';
import type { Office } from '../office.ts';

type Houses = Pick<Office, 'houses'>;

/** Houses and products never have the same id. */
export type Room = House | Product;

export const isProduct = (room: Room): room is Product => 'shareRoomId' in room;
export const idOf = (room: Room) => (isProduct(room) ? room.shareRoomId : room.roomId);

export function roomWith({ houses }: Houses, asked: unknown): Room {
  const id = String(asked);
  const room =
    houses.list.find(({ roomId }) => roomId === id) ??
    houses.products.find(({ shareRoomId }) => shareRoomId === id);
  if (!room) throw new Refusal('E0001', '房源不存在');
  return room;
}

export function roomRecord(room: Room): BandLookRoom {
  const place = {
    roomId: idOf(room),
    gardenId: room.garden.gardenId,
    gardenName: room.garden.gardenName,
    latitude: room.garden.latitude,
    longitude: room.garden.longitude,
  };
  return isProduct(room)
    ? {
        ...place,
        buildingName: room.outlet.tower.name,
        websiteName: room.outlet.websiteName,
        shareName: room.name,
      }
    : { ...place, buildingName: room.tower.name, roomNumber: room.roomNumber, floors: room.floors };
}

/** Houses that have left the market were on it until their `invalidTime`. */
export const wasOffered = (room: Room, from: number, until: number) =>
  isProduct(room)
    ? room.expandTime < from && room.productAmount > 0
    : room.cameIn < from && (room.invalidTime ?? Infinity) > until && room.roomStatusEnum !== 'INVALID_DATA';

/** What it costs in 元, and what each ㎡ or seat of it does. */
const costOf = (room: Room) =>
  isProduct(room)
    ? [room.minPrice ?? Infinity, room.minUnitPrice ?? Infinity]
    : [room.price * (room.leaseTypeEnum === 'SALE' ? 10_000 : 1), room.unitPrice];

export type Kind = Pick<CustomerDemand, 'businessSegmentsEnum' | 'requirementTypeEnum' | 'intentionType'>;

/** All rooms of the kind that a customer looks for. */
export function kindFor({ houses }: Houses, kind: Kind): Room[] {
  const { businessSegmentsEnum: segment, requirementTypeEnum, intentionType } = kind;
  if (wantsNew(segment)) return [];
  if (intentionType === 'SHARE') return houses.products.filter(({ type }) => type === 'PRIVATE_OFFICE');
  const lease = buys(segment) ? 'SALE' : 'RENT';
  const use = uses[requirementTypeEnum ?? 'GARDEN'];
  return houses.list.filter(
    ({ leaseTypeEnum, actualUseEnum }) => leaseTypeEnum === lease && actualUseEnum === use,
  );
}

/** Tells whether a room has the place, the size, the state and the price that he wants. Of the place only the region counts. */
function tasteOf(order: Order) {
  const { intentionCityCode: city, intentionRegionIds: regions, roomDecorationEnum: state } = order;
  const [least, most] = sizeOf(order);
  const { total, unit } = pricesOf(order);
  return (room: Room) => {
    const size = isProduct(room) ? room.stationAmount : room.coveredArea;
    if (size < least || size > most) return false;
    const [cost, unitCost] = costOf(room);
    return (
      room.garden.cityCode === city &&
      (regions === '不限' || regions.includes(room.garden.regionId)) &&
      (!state || isProduct(room) || room.roomDecorationEnum === state) &&
      // Of an unknown budget both ends are NaN.
      !(cost > total[1] || (isNaN(total[1]) && unitCost > unit[1]))
    );
  };
}

/** Offices of one size in an outlet are as good as the same. */
const looksOf = (room: Room) =>
  isProduct(room) ? `${room.outlet.websiteId} ${room.stationAmount}` : room.roomId;

type Choice = {
  /** When he chose: only what was on the market then, and still was at `until`. */
  at?: number;
  until?: number;
  /** Rooms that he knows already. */
  seen?: readonly string[];
  /** He sees them within an hour, so they should lie in one region. */
  isOneWay?: boolean;
};

/** Ids of rooms that the customer wants, first those in the places that he has named. */
export function roomsFor(
  office: Houses,
  order: Order,
  dice: FieldDice,
  amount: number,
  { at = Date.now(), until = at, seen = [], isOneWay = false }: Choice = {},
) {
  const isWanted = tasteOf(order);
  const known = seen.map((id) => looksOf(roomWith(office, id)));
  const found = kindFor(office, order)
    .filter((room) => isWanted(room) && wasOffered(room, at, until))
    .map((room) => [looksOf(room), room] as const)
    .filter(([looks]) => !known.includes(looks));
  const suited = [...new Map(found).values()];
  const start = dice('rooms').between(0, suited.length);
  const turned = [...suited.slice(start), ...suited.slice(0, start)];
  const merit = ({ garden }: Room) =>
    Number(order.intentionGardenIds.includes(garden.gardenId)) * 4 +
    Number(order.intentionBusinessAreaIds.includes(garden.businessAreaId)) * 2 +
    Number(isOneWay && garden.regionId === turned[0].garden.regionId);
  return turned
    .toSorted((one, other) => merit(other) - merit(one))
    .slice(0, amount)
    .map(idOf);
}
