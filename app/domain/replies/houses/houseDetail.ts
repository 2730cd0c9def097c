import type { HouseLease, KeyType, LeaseType } from '../../houses/houses.ts';
import type { RoomRecord } from '../../houses/roomRecord.ts';
import type { RoomRoleHolder } from '../../houses/roomRoles.ts';
import type { Takes } from '../Takes.ts';

/** What a look at a masked fact brings, with the number of houses that the broker has looked up today. */
type Look<Fact> = (Fact & { lookRoomCount?: number }) | null;

type Detail = { roomId: string; imgSize?: string; edit?: boolean };
type House = { roomId: string; roomNo: string; roomTypeEnum: HouseLease };
/** A house, or something that a shared office lets. Its state goes along where a number or its place is looked up. */
export type AskedRoom = {
  roomId: string;
  roomNo?: string | null;
  roomRentSaleTypeEnum: LeaseType;
  roomStatusEnum?: string | null;
  validStatus?: boolean;
};

export type HouseDetailReplies = {
  /** To `edit`, numbers come bare: without their units. */
  '/security/room/room/getRoomKivDetail': Takes<Detail, RoomRecord>;
  '/security/room/saleRoom/getSaleRoomKivDetail': Takes<Detail, RoomRecord>;

  '/security/room/room/queryRoomRoleInfo': Takes<House, RoomRoleHolder[] | null>;
  /** Refuses whoever may not do this work for the house. */
  '/security/room/room/roomRoleCheck': Takes<
    { roomId: string; roomNo: string; typeEnum: 'APPOINT' | 'KEY' | 'ENTRUST' },
    unknown
  >;
  '/security/room/room/updateGoodRoomStatusByRoomId': Takes<
    { id: string; roomNo: string; isGoodRoom: 0 | 1; leaseTypeEnum: HouseLease },
    boolean
  >;

  '/security/room/room/lookRoomNumberAndFloorRecord': Takes<
    AskedRoom,
    Look<Pick<RoomRecord, 'floors' | 'roomNumber'>>
  >;
  '/security/room/room/lookRoomKeyRemarkRecord': Takes<
    AskedRoom,
    Look<{ keyTypeEnum?: KeyType; keyRemark?: string }>
  >;

  /** Records where the key is, or the code of the door. */
  '/security/room/room/uploadRoomKey': Takes<House & { keyTypeEnum: KeyType; keyRemark: string }, unknown>;

  /** The number to dial; a virtual one works until the time. */
  '/security/room/room/saveRoomContactRecord': Takes<
    AskedRoom & {
      /** The contact's */
      id: string;
      phone?: string | null;
      cityCode?: string | null;
      roomContactTypeEnum?: 'VIRTUAL_NUMBER' | 'REAL_NUMBER';
    },
    { virtualNumber: string; unbindTime?: number | null } | null
  >;
  /** How many houses' numbers the broker may still look up today. */
  '/security/room/room/getRoomContactRecordCount': Takes<
    AskedRoom,
    { virtualNumberCount?: number | string | null; realNumberCount?: number | string | null } | null
  >;
  /** What others have noted about a contact. */
  '/security/room/room/getContactCountDesc': Takes<
    { id: string; roomRentSaleTypeEnum: LeaseType },
    string | null
  >;

  /** Whether somebody has already asked to take the house off the market. */
  '/security/room/room/checkRoomInApplyInvalidByRoomId': Takes<{ roomId: string }, boolean>;
};
