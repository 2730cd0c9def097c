import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { sameMeaning } from '../../core/tool/sameMeaning';
import type { HouseForm } from '../../domain/house-entry/houseForm';
import { floorNames } from '../../domain/houses/names';

/** Returns the id of the broker's house that was entered like this, if a save without an answer has stored it. */
export async function findHouse(form: HouseForm, signal: AbortSignal) {
  const { leaseTypeEnum, actualUseEnum, buildingId, roomNumber, coveredArea, price } = form;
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
  // With another area or price it is an older one of his, which has kept the new one out.
  const isThis = (one: (typeof items)[number]) =>
    one.roomNumber === roomNumber &&
    floorNames(one.floors) === floorNames(form.floors) &&
    sameMeaning(one.coveredArea, coveredArea) &&
    sameMeaning(one.price, price);
  return items.find(isThis)?.roomId;
}
