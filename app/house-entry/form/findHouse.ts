import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { sameMeaning } from '../../core/tool/sameMeaning';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { floorNames } from '../../domain/houses/names';

/** The broker's own houses on the market at this address. */
async function ownHousesAt(form: HouseForm, signal?: AbortSignal) {
  const { leaseTypeEnum, actualUseEnum, buildingId, roomNumber } = form;
  const { items } = await get(
    leaseTypeEnum === 'SALE' ? APIS.pageSaleRoom : APIS.pageRoom,
    {
      roomRolesEnums: ['MY_EXPAND_ROOM'],
      roomStatusEnums: [form.roomStatusEnum || leaseTypeEnum],
      actualUseEnum,
      buildingIds: [buildingId!],
      roomNumber,
    },
    signal,
  );
  // Nobody chooses the floors of a whole tower. The office names them.
  const isOnFloor = (one: (typeof items)[number]) =>
    form.roomRentWayEnum === 'BUILDING' || floorNames(one.floors) === floorNames(form.floors);
  return items.filter((one) => one.roomNumber === roomNumber && isOnFloor(one));
}

export const findOwnHouse = async (form: HouseForm) => (await ownHousesAt(form))[0]?.roomId;

/** Returns the id of the broker's house that was entered like this, if a save without an answer has stored it. */
export async function findHouse(form: HouseForm, signal: AbortSignal) {
  const { coveredArea, price } = form;
  const houses = await ownHousesAt(form, signal);
  // With another area or price it is an older one of his, which has kept the new one out.
  return houses.find((one) => sameMeaning(one.coveredArea, coveredArea) && sameMeaning(one.price, price))
    ?.roomId;
}
