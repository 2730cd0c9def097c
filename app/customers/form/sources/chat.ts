import { formatDate } from '../../../core/time/dates';
import { bfcPrice, isSome } from '../../../core/tool/numbers';
import type { ChatContact, ChatRoom } from '../../../domain/customers/customerSources';
import { localPhones } from '../../../domain/persons/phoneNumbers';
import { type CustomerForm, known, newPhone } from '../customerForm';

/** Uses the last of the contact's numbers, and the house that the chat began with. */
export function fromChat(contact: ChatContact, room: ChatRoom = {}): Partial<CustomerForm> {
  const { gardenLeaseTypeEnum, callTimeDesc } = contact;
  const numbers = localPhones(contact.callerNumber);
  const isSale = gardenLeaseTypeEnum === 'SALE';
  const { gardenId, gardenName, unitPrice } = room;
  return {
    ...known({
      ...contact,
      // Chats tell the seconds, too. The office doesn't, so the customer would not be found after a lost answer.
      callTime: formatDate(callTimeDesc, 'yyyy-MM-dd hh:mm'),
      intentionRegionIds: room.regionId,
      intentionRegionNames: room.regionName,
      intentionBusinessAreaIds: room.businessAreaId,
      intentionBusinessAreaNames: room.businessAreaName,
      minArea: room.coveredAreaMin || room.coveredArea,
      maxArea: room.coveredAreaMin && room.coveredAreaMax,
      minTotalRent: room.minPrice,
      maxTotalRent: room.minPrice && room.maxPrice,
      // Unit prices of houses for sale are in 元/㎡, those of the form in 万元/㎡.
      minUnitRent: bfcPrice(unitPrice, isSale),
    }),
    businessSegmentsEnum: isSale ? 'TRANSACTION' : 'LEASE',
    businessSegmentsEnumDesc: isSale ? '售卖' : '租赁',
    orderLineTypeEnum: 'VMRA_IM',
    orderLineTypeEnumDesc: 'VelmoraIM',
    callerNumber: numbers.at(-1) ?? '',
    phones: numbers.slice(0, -1).map((number) => newPhone(number)),
    lineRoom: gardenName ? lineRoomOf(gardenLeaseTypeEnum, room) : '',
    orderPriceEnum: isSome(unitPrice) ? 1 : 0,
    gardens: gardenId ? [{ id: gardenId, name: gardenName ?? '', type: 'intentionGarden' }] : [],
  };
}

/** The name of the house that the customer asked about. */
function lineRoomOf(kind: ChatContact['gardenLeaseTypeEnum'], room: ChatRoom) {
  const joined = (...names: (string | null | undefined)[]) => names.filter(Boolean).join('·');
  if (kind === 'SHARE') return joined(room.businessAffairs, room.productName);
  if (kind === 'NETWORK') return room.businessCenterName ?? '';
  if (kind === 'RENT') return joined(room.gardenName, room.buildingName);
  return room.gardenName ?? '';
}
