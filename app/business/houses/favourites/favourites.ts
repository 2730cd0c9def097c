import type { AppEvents } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import type { RoomListRecord, ShareRoomRecord } from '../../../domain/houseRecords';
import type { LeaseType } from '../../../domain/houses';
import type { PageResult } from '../../../domain/pages';
import type { PathTo } from '../../../domain/replies/replies';

export type Favourite = RoomListRecord | ShareRoomRecord;

export const favouriteId = (row: Favourite) => ('shareRoomId' in row ? row.shareRoomId : row.roomId);

type Kind = {
  list: PathTo<PageResult<Favourite>>;
  /** What the list asks for beside its use and the keyword. */
  fields?: object;
  removal: PathTo<boolean>;
  /** What the removal says beside the id. */
  removed?: object;
  /** Says that a favourite was added or removed elsewhere. */
  changed: keyof AppEvents;
};

/** Where the favourites of each lease are kept. */
export const favourites: Record<LeaseType, Kind> = {
  RENT: {
    list: APIS.pageRoomCollectForRoom,
    fields: { imgSize: '210x160' },
    removal: APIS.deleteRoomCollect,
    changed: 'collectRentRoomRefresh',
  },
  SALE: {
    list: APIS.pageSaleRoomCollect,
    removal: APIS.deleteSaleRoomCollect,
    changed: 'collectSaleRoomRefresh',
  },
  SHARE: {
    list: APIS.pageShareRoomCollect,
    removal: APIS.deleteShareRoomCollect,
    removed: { roomCollectTypeEnum: 'COLLECT_ROOM' },
    changed: 'collectShareRefresh',
  },
};
