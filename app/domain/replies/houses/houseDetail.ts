import type { KeyType } from '../../houses/houses.ts';
import type { RoomRecord } from '../../houses/roomRecord.ts';
import type { RoomRoleHolder } from '../../houses/roomRoles.ts';

/** What a look at a masked fact brings, with the number of houses that the broker has looked up today. */
type Look<Fact> = (Fact & { lookRoomCount?: number }) | null;

export type HouseDetailReplies = {
  '/security/room/room/getRoomKivDetail': RoomRecord;
  '/security/room/saleRoom/getSaleRoomKivDetail': RoomRecord;

  '/security/room/room/queryRoomRoleInfo': RoomRoleHolder[] | null;
  /** Refuses whoever may not do this work for the house. */
  '/security/room/room/roomRoleCheck': unknown;
  '/security/room/room/updateGoodRoomStatusByRoomId': boolean;

  '/security/room/room/lookRoomNumberAndFloorRecord': Look<Pick<RoomRecord, 'floors' | 'roomNumber'>>;
  '/security/room/room/lookRoomKeyRemarkRecord': Look<{ keyTypeEnum?: KeyType; keyRemark?: string }>;

  /** Records where the key is, or the code of the door. */
  '/security/room/room/uploadRoomKey': unknown;

  /** The number to dial; a virtual one works until the time. */
  '/security/room/room/saveRoomContactRecord': { virtualNumber: string; unbindTime?: number | null } | null;
  /** How many houses' numbers the broker may still look up today. */
  '/security/room/room/getRoomContactRecordCount': {
    virtualNumberCount?: number | string | null;
    realNumberCount?: number | string | null;
  } | null;
  /** What others have noted about a contact. */
  '/security/room/room/getContactCountDesc': string | null;

  /** Whether somebody has already asked to take the house off the market. */
  '/security/room/room/checkRoomInApplyInvalidByRoomId': boolean;
};
