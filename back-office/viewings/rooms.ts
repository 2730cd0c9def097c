import type { BandLookRoom } from '../../app/domain/viewings/viewings.ts';
import { Refusal } from '../answers.ts';
import type { Order } from '../customers/order.ts';
import { buys, uses } from '../customers/wantedHouses.ts';
import type { Product } from '../houses/shared-offices/product.ts';
import { sizeOf } from '../houses/shared-offices/products.ts';
import type { House } from '../houses/stock/house.ts';
import type { FieldDice } from '../invention/dice.ts';
import type { Office } from '../office.ts';

type Houses = Pick<Office, 'houses'>;

/** Houses and products never have the same id. */
export type Room = House | Product;

export const isProduct = (room: Room): room is Product => 'shareRoomId' in room;
export const idOf = (room: Room) => (isProduct(room) ? room.shareRoomId : room.roomId);

export function roomWith({ houses }: Houses, id: unknown): Room {
  const room =
    houses.list.find(({ roomId }) => roomId === String(id)) ??
    houses.products.find(({ shareRoomId }) => shareRoomId === String(id));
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

const isInCity = ({ garden }: Room, { intentionCityCode }: Order) => garden.cityCode === intentionCityCode;

function isOfSize(room: Room, { minArea, maxArea, minWorkStation, maxWorkStation }: Order) {
  const [size, least, most] = isProduct(room)
    ? [sizeOf(room), minWorkStation, maxWorkStation]
    : [room.coveredArea, minArea, maxArea];
  // Customers without an upper limit have none or -1.
  return size >= (least ?? 0) && (!most || most < 0 || size <= most);
}

const fits = (room: Room, order: Order) => isInCity(room, order) && isOfSize(room, order);

/** Rooms in his city and of his size, then others in his city, then any: each time his regions first. */
export function bestFirst<Kind extends Room>(rooms: Kind[], order: Order) {
  const isNear = ({ garden }: Kind) => order.intentionRegionIds.includes(garden.regionId);
  const merit = (room: Kind) =>
    Number(fits(room, order)) * 4 + Number(isInCity(room, order)) * 2 + Number(isNear(room));
  return rooms.toSorted((one, other) => merit(other) - merit(one));
}

/** Ids of rooms for the customer, the best ones first. If many fit, the dice choose among these. */
export function roomsFor({ houses }: Houses, order: Order, dice: FieldDice, amount: number) {
  const lease = buys(order.businessSegmentsEnum) ? 'SALE' : 'RENT';
  const suited: Room[] =
    order.intentionType === 'SHARE'
      ? houses.products
      : houses.list.filter(
          ({ roomStatusEnum, actualUseEnum }) =>
            roomStatusEnum === lease && actualUseEnum === uses[order.requirementTypeEnum ?? 'GARDEN'],
        );
  const spare = suited.filter((room) => fits(room, order)).length - amount;
  const start = Math.min(dice('rooms').between(0, 3), Math.max(spare, 0));
  return bestFirst(suited, order)
    .slice(start, start + amount)
    .map(idOf);
}
