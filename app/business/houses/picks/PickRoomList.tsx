import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../../core/events';
import { APIS } from '../../../core/http/apis';
import { screen } from '../../../core/native/metrics';
import type { RoomListRecord } from '../../../domain/houses/houseRecords';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import type { PageResult } from '../../../domain/pages';
import type { PathTo } from '../../../domain/replies/replies';
import { confirm } from '../../../widgets/dialogs/confirm';
import { useCoveredHeight } from '../../../widgets/filters/bar/useCoveredHeight';
import type { Preset } from '../../../widgets/filters/bar/useFilters';
import { PagedList } from '../../../widgets/lists/PagedList';
import { usePages } from '../../../widgets/lists/usePages';
import type { HouseFilter } from '../filters/houseFilter';
import { HouseFilterBar } from '../filters/HouseFilterBar';
import { recordDetail } from '../filters/houseUsage';
import { useHouseFilters } from '../filters/useHouseFilters';
import { HouseListRow } from '../rows/HouseListRow';
import { DemandPresetBanner } from './DemandPresetBanner';
import { pickQuery, type SearchKeys } from './pickQuery';

export type TouchPoint = { x: number; y: number };

export type PickRoomListProps = {
  kind: HouseKind & { leaseTypeEnum: RoomListRecord['leaseTypeEnum'] };
  /** Where the houses come from, if not from the lists of houses. */
  path?: PathTo<PageResult<RoomListRecord>>;
  search: SearchKeys;
  /** Narrows the list to what the customer looks for. The broker is told, and can undo it. */
  preset?: Preset<HouseFilter>;
  /** Runs when he does. What was looked for by name has to go, too. */
  onPresetCleared?: () => void;
  chosen: readonly string[];
  onToggle: (room: RoomListRecord, touch: TouchPoint) => void;
  /** Hears what the broker narrows the list by. */
  onFilter?: (filter: HouseFilter) => void;
};

/** Older shops were entered with too little for customers to go by. */
const withRecentShops = (preset: Preset<HouseFilter> = { values: {} }) => ({
  ...preset,
  values: { ...preset.values, more: { expandStartTime: '2021-06-01' } },
});

const offSite = '因该房源在外网暂未上架，用户无法查看房源链接，建议保存图片来进行发送';

/** Houses of one kind to pick some for a customer: the mark at the left picks one, the rest of the row opens it. */
export function PickRoomList({
  kind,
  path,
  search,
  preset,
  chosen,
  onToggle,
  onFilter,
  ...props
}: PickRoomListProps) {
  const filters = useHouseFilters(kind, 'house', {
    preset: kind.actualUseEnum === 'SHOP' ? withRecentShops(preset) : preset,
    isApart: true,
    record: (_page, _form, _name, _label, filter) => onFilter?.(filter),
  });
  const [isPreset, setIsPreset] = useState(!!preset);
  const query = pickQuery(filters.values, kind, search);
  const isSale = kind.leaseTypeEnum === 'SALE';
  const rooms = usePages({ path: path ?? (isSale ? APIS.pageSaleRoom : APIS.pageRoom), fields: query });
  useAppEvent('refreshHouseList', rooms.reload);

  const { height, onLayout } = useCoveredHeight(screen.height - 100);

  function clearPreset() {
    filters.clear();
    setIsPreset(false);
    props.onPresetCleared?.();
  }

  function tickOf(room: RoomListRecord) {
    const isRefused = room.extranetRoomStatus === 'DISABLED';
    return {
      isChosen: chosen.includes(room.roomId),
      isRefused,
      onPress: ({ nativeEvent: { pageX, pageY } }: { nativeEvent: { pageX: number; pageY: number } }) =>
        isRefused
          ? void confirm({ title: offSite, okText: '知道了', isNotice: true })
          : onToggle(room, { x: pageX, y: pageY }),
    };
  }

  return (
    <View style={styles.list} onLayout={onLayout}>
      <HouseFilterBar kind={kind} pageType="house" height={height} filters={filters} query={query} onePlace />
      {isPreset && <DemandPresetBanner onClear={clearPreset} />}
      <PagedList
        query={rooms}
        rowKey="roomId"
        separator
        renderRow={(room) => (
          <HouseListRow
            {...kind}
            item={room}
            pageType="house"
            tick={tickOf(room)}
            incident={() => isSale && recordDetail('house', room)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
});
