/*
 * Shows a filtered, paged list of rooms of one kind, in which rooms can be ticked. Filter values,
 * kind and search keys become one query, which goes both to the filter bar and to the request for
 * the rows. The choice itself isn't kept here: it comes in with the props, and `pickTick` connects
 * it to each row. The event `refreshHouseList` loads the rows again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { screen } from '../../../core/native/metrics';
import { SortInterval } from '../../../domain/filters/sorts';
import { type ListedHouse, listedId } from '../../../domain/houses/houseRecords';
import type { LeaseType } from '../../../domain/houses/houses';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import type { PageResult } from '../../../domain/pages';
import type { PathTo } from '../../../domain/replies/replies';
import { useCoveredHeight } from '../../../widgets/filters/bar/useCoveredHeight';
import type { Preset } from '../../../widgets/filters/bar/useFilters';
import { PagedList } from '../../../widgets/lists/PagedList';
import { usePages } from '../../../widgets/lists/usePages';
import type { HouseFilter } from '../filters/houseFilter';
import { HouseFilterBar } from '../filters/HouseFilterBar';
import { trackDetail } from '../filters/houseUsage';
import { useHouseFilters } from '../filters/useHouseFilters';
import { HouseListRow } from '../rows/HouseListRow';
import { PlanShareRoomCard } from '../rows/PlanShareRoomCard';
import { DemandPresetBanner } from './DemandPresetBanner';
import { pickQuery, type SearchKeys } from './pickQuery';
import { type Picking, pickTick } from './pickTick';

export type PickRoomListProps = Picking<ListedHouse> & {
  kind: HouseKind;
  /** The request for the rows, if it isn't the usual one of house lists. */
  path?: PathTo<PageResult<ListedHouse>>;
  search: SearchKeys;
  /** Filters by the customer's wishes. The broker sees this and can clear it. */
  preset?: Preset<HouseFilter>;
  /** Called when he clears it. A search by name has to be cleared, too. */
  onPresetCleared?: () => void;
  onFilter?: (filter: HouseFilter) => void;
};

/** Older shops have too few facts to be offered to customers. */
const withRecentShops = (preset: Preset<HouseFilter> = { values: {} }) => ({
  ...preset,
  values: { ...preset.values, more: { expandStartTime: '2021-06-01' } },
});

/**
 * `satisfies` makes the compiler demand a path for each lease type, yet keeps the exact type of
 * every path.
 */
const usualPaths = {
  RENT: APIS.pageRoom,
  SALE: APIS.pageSaleRoom,
  SHARE: APIS.getShareOffice,
} satisfies Record<LeaseType, PickRoomListProps['path']>;

/** Rooms to choose for a customer. The tick on the left chooses one, the rest of the row opens it. */
export function PickRoomList({ kind, path, search, preset, onFilter, ...props }: PickRoomListProps) {
  // For shops the start date is added even if no preset came in. The filters thus begin with a
  // value that the customer didn't ask for.
  const filters = useHouseFilters(kind, 'house', {
    preset: kind.actualUseEnum === 'SHOP' ? withRecentShops(preset) : preset,
    isApart: true,
    // Only the filter is handed on; the four arguments before it are dropped.
    onFilter: (_page, _form, _name, _label, filter) => onFilter?.(filter),
  });
  // Looks at the preset as it came in, so the date added for shops alone brings up no banner. It
  // is read on the first render only: a preset that arrives later doesn't show the banner.
  const [isPreset, setIsPreset] = useState(!!preset);
  const query = pickQuery(filters.values, kind, search);
  const isSale = kind.leaseTypeEnum === 'SALE';
  // A path from the props wins over the usual one. With `leaseTypeEnum` 'SALE' and no path, the
  // rows come from `pageSaleRoom`.
  const rooms = usePages({ path: path ?? usualPaths[kind.leaseTypeEnum], fields: query });
  useAppEvent('refreshHouseList', rooms.reload);

  const { height, onLayout } = useCoveredHeight(screen.height - 100);

  function clearPreset() {
    // Clearing the filters doesn't touch `search`, which belongs to the parent. Without the
    // callback its keys would stay in the query and go on narrowing the list.
    filters.clear();
    setIsPreset(false);
    props.onPresetCleared?.();
  }

  return (
    <View style={styles.list} onLayout={onLayout}>
      <HouseFilterBar
        kind={kind}
        pageType="house"
        height={height}
        filters={filters}
        query={query}
        onePlace
        sorts={SortInterval}
      />
      {isPreset && <DemandPresetBanner onClear={clearPreset} />}
      <PagedList
        query={rooms}
        rowKey={listedId}
        separator
        renderRow={(room) => {
          // The rest of the props holds the chosen ids and the toggle. The card is picked by each
          // row's own `shareRoomId`, not by the kind of the list, and usage is tracked for sales
          // only.
          const tick = pickTick(room, listedId(room), props);
          return room.shareRoomId != null ? (
            <PlanShareRoomCard item={room} tick={tick} />
          ) : (
            <HouseListRow
              {...kind}
              item={room}
              pageType="house"
              tick={tick}
              incident={() => isSale && trackDetail('house', room)}
            />
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
});
