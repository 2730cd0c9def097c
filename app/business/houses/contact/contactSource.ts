import type { ShareRoomRecord } from '../../../domain/houses/outlets/shareRoomRecord';
import type { RoomContact, RoomRecord } from '../../../domain/houses/roomRecord';
import { isInvalidData, isOnMarket } from '../../../domain/houses/roomStates';
import type { AskedRoom } from '../../../domain/replies/houses/houseDetail';

/** Whom brokers can call about something, and what the office wants to know when they ask for a number. */
export type ContactSource = {
  contacts: readonly RoomContact[];
  /** What the office counts looked-up numbers for. */
  asked: AskedRoom;
  cityCode?: string | null;
  /** The record may be old: the latest remarks about its contacts are asked for. */
  isOutOfDate: boolean;
  /** Says how many numbers are left before the broker asks for one. */
  countsAtOnce: boolean;
  usage: Record<string, unknown>;
};

/** The owner's side of a house, and the broker who brought it in. */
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

/** Those who let the rooms of a shared office. */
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
