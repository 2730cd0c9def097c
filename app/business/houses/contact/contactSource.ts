import type { ShareRoomRecord } from '../../../domain/houses/outlets/shareRoomRecord';
import type { RoomContact, RoomRecord } from '../../../domain/houses/roomRecord';
import { isInvalidData, isOnMarket } from '../../../domain/houses/roomStates';
import type { AskedRoom } from '../../../domain/replies/houses/houseDetail';

/** The contacts of a house or product, and what has to be sent to look up their numbers. */
export type ContactSource = {
  contacts: readonly RoomContact[];
  /** The house or product for which the office counts the look. */
  asked: AskedRoom;
  cityCode?: string | null;
  /** The record may be old, so the latest remarks about contacts are loaded. */
  isOutOfDate: boolean;
  /** Shows how many numbers may still be looked up before the broker has looked up one. */
  countsAtOnce: boolean;
  usage: Record<string, unknown>;
};

/** The owner's contacts, and the house's own broker. */
export const houseContacts = (house: RoomRecord): ContactSource => ({
  contacts: house.roomContactModels ?? [],
  asked: {
    roomId: house.roomId,
    roomNo: house.roomNo,
    roomRentSaleTypeEnum: house.leaseTypeEnum,
    roomStatusEnum: house.roomStatusEnum,
    validStatus: isOnMarket(house),
  },
  cityCode: house.cityCode,
  isOutOfDate: isInvalidData(house),
  countsAtOnce: false,
  usage: { 房源ID: house.roomId, 房源编号: house.roomNo },
});

export const outletContacts = (product: ShareRoomRecord): ContactSource => ({
  contacts: (product.websiteContactModels ?? []).map(({ id, name, phone, relationDesc }) => ({
    contactId: id,
    name,
    phone,
    roomContactRelationEnumDesc: relationDesc,
  })),
  asked: { roomId: product.shareRoomId, roomNo: product.productNo, roomRentSaleTypeEnum: 'SHARE' },
  cityCode: product.cityCode,
  isOutOfDate: false,
  countsAtOnce: true,
  usage: { 房源ID: product.shareRoomId, 产品编号: product.productNo },
});
