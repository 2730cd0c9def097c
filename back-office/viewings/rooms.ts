import type { BandLookRoom } from '../../app/domain/viewings/viewings.ts';
import { Refusal } from '../answers.ts';
import type { Order } from '../customers/order.ts';
import { buys, uses } from '../customers/wantedHouses.ts';
import type { Product } from '../houses/shared-offices/product.ts';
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

/** Ids of rooms that suit the customer, those in the regions that he wants first. */
export function roomsFor({ houses }: Houses, order: Order, dice: FieldDice, amount: number) {
  const lease = buys(order.businessSegmentsEnum) ? 'SALE' : 'RENT';
  const suited: Room[] =
    order.intentionType === 'SHARE'
      ? houses.products
      : houses.list.filter(
          ({ roomStatusEnum, actualUseEnum }) =>
            roomStatusEnum === lease && actualUseEnum === uses[order.requirementTypeEnum ?? 'GARDEN'],
        );
  const isNear = ({ garden }: Room) => order.intentionRegionIds.includes(garden.regionId);
  const nearFirst = [...suited.filter(isNear), ...suited.filter((room) => !isNear(room))];
  const start = dice('rooms').between(0, 3);
  return nearFirst.slice(start, start + amount).map(idOf);
}
