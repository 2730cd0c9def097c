import type { AppEvents } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import type { ListedHouse } from '../../../domain/houses/houseRecords';
import type { LeaseType } from '../../../domain/houses/houses';
import type { PageResult } from '../../../domain/pages';
import type { PathTo } from '../../../domain/replies/replies';

type Kind = {
  list: PathTo<PageResult<ListedHouse>>;
  /** What the list asks for beside its use and the keyword. */
  fields?: object;
  /** Says whether the broker keeps it, when asked with `named(id)`. */
  isKept: PathTo<boolean>;
  named: (id: string) => object;
  saving: PathTo<boolean>;
  /** What saving says beside the id. */
  saved?: object;
  removal: PathTo<boolean>;
  /** What the removal says beside the id. */
  removed?: object;
  /** Says that a favourite was added or removed elsewhere. */
  changed: keyof AppEvents;
};

const kind = { roomCollectTypeEnum: 'COLLECT_ROOM' };

/** Where the favourites of each lease are kept. */
export const favourites: Record<LeaseType, Kind> = {
  RENT: {
    list: APIS.pageRoomCollectForRoom,
    fields: { imgSize: '210x160' },
    isKept: APIS.isMyCollect,
    named: (commonId) => ({ commonId, ...kind }),
    saving: APIS.saveRoomCollect,
    saved: kind,
    removal: APIS.deleteRoomCollect,
    changed: 'collectRentRoomRefresh',
  },
  SALE: {
    list: APIS.pageSaleRoomCollect,
    isKept: APIS.isMyCollectSale,
    named: (id) => ({ id }),
    saving: APIS.saveSaleRoomCollect,
    removal: APIS.deleteSaleRoomCollect,
    changed: 'collectSaleRoomRefresh',
  },
  SHARE: {
    list: APIS.pageShareRoomCollect,
    isKept: APIS.isMyCollectShare,
    named: (commonId) => ({ commonId, ...kind }),
    saving: APIS.saveShareRoomCollect,
    saved: kind,
    removal: APIS.deleteShareRoomCollect,
    removed: kind,
    changed: 'collectShareRefresh',
  },
};
