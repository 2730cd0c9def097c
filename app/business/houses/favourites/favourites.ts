import type { AppEvents } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import type { LeaseType } from '../../../domain/houses/houses';
import type { Path, Sent } from '../../../domain/replies/replies';

type Collect<Name extends string> = Path & `/security/${string}/${Name}`;
type IsKept = Collect<'isMyCollect'>;

type Kind = {
  list: Collect<'pageRoomCollectForRoom' | 'pageSaleRoomCollect' | 'pageShareRoomCollect'>;
  /** Fields that the list sends beside the use and the keyword. */
  fields?: { imgSize: string };
  /** The request that tells whether a house is a favourite. `named(id)` are its fields. */
  isKept: IsKept;
  named: (id: string) => Sent<IsKept>;
  saving: Collect<`save${string}Collect`>;
  /** Fields that saving sends beside the id. */
  saved?: typeof kind;
  removal: Collect<`delete${string}Collect`>;
  /** Fields that the removal sends beside the id. */
  removed?: typeof kind;
  /** The event after a favourite was added or removed. */
  changed: keyof AppEvents;
};

const kind = { roomCollectTypeEnum: 'COLLECT_ROOM' } as const;

/** The requests and events for favourites of each lease type. */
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
