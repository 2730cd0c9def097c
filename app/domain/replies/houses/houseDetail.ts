import type { HouseLease, KeyType, LeaseType } from '../../houses/houses.ts';
import type { RoomRecord } from '../../houses/roomRecord.ts';
import type { RoomRoleHolder } from '../../houses/roomRoles.ts';
import type { Takes } from '../Takes.ts';

/** A fact that was masked, and how many houses the broker has looked up today. */
type Look<Fact> = (Fact & { lookRoomCount?: number }) | null;

type Detail = { roomId: string; imgSize?: string; edit?: boolean };
type House = { roomId: string; roomNo: string; roomTypeEnum: HouseLease };
/** A house, or a product of a shared office. Looking up its address or a number also sends its status. */
export type AskedRoom = {
  roomId: string;
  roomNo?: string | null;
  roomRentSaleTypeEnum: LeaseType;
  roomStatusEnum?: string | null;
  validStatus?: boolean;
};

export type HouseDetailReplies = {
  /** With `edit`, numbers come without their units. */
  '/security/room/room/getRoomKivDetail': Takes<Detail, RoomRecord>;
  '/security/room/saleRoom/getSaleRoomKivDetail': Takes<Detail, RoomRecord>;

  '/security/room/room/queryRoomRoleInfo': Takes<House, RoomRoleHolder[] | null>;
  /** Refuses if the broker may not do this work for the house. */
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

  /** Stores where the key is, or the code of the door. */
  '/security/room/room/uploadRoomKey': Takes<House & { keyTypeEnum: KeyType; keyRemark: string }, unknown>;

  /** The number to dial. A virtual number works until `unbindTime`. */
  '/security/room/room/saveRoomContactRecord': Takes<
    AskedRoom & {
      /** Id of the contact. */
      id: string;
      phone?: string | null;
      cityCode?: string | null;
      roomContactTypeEnum?: 'VIRTUAL_NUMBER' | 'REAL_NUMBER';
    },
    { virtualNumber: string; unbindTime?: number | null } | null
  >;
  /** For how many houses the broker may still look up a number today. */
  '/security/room/room/getRoomContactRecordCount': Takes<
    AskedRoom,
    { virtualNumberCount?: number | string | null; realNumberCount?: number | string | null } | null
  >;
  /** The latest remark about the contact, as on how often he was called. */
  '/security/room/room/getContactCountDesc': Takes<
    { id: string; roomRentSaleTypeEnum: LeaseType },
    string | null
  >;

  /** Whether somebody has already asked to take the house off the market. */
  '/security/room/room/checkRoomInApplyInvalidByRoomId': Takes<{ roomId: string }, boolean>;
};
