/*
 * Shows a sheet over the bottom of the map with the houses that match both the tapped mark and the
 * current filter. The mark supplies the header at once, while the list is loaded page by page as
 * it is scrolled. Taps on a house or on the link leave as events for the app. Closing is left to
 * the parent, which also sets the height, for which `sheetHeight` gives the limits.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { ActivityIndicator, FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { SlideInDown, SlideOutDown } from 'react-native-reanimated';

import { IconFont } from '../../../app/core/theme/IconFont';
import { colors, radius, space, text } from '../../../app/core/theme/theme';
import type { HouseMark } from '../../../app/domain/mapPlaces';
import { app } from '../../app';
import { raise } from '../../events';
import { isForbidden } from '../isForbidden';
import { HouseInBuilding } from './HouseInBuilding';
import type { MapRoomQuery } from './mapRoomQuery';
import { useAskedAgain } from './useAskedAgain';
import { housesOf } from './useHousesOnMap';

/**
 * Upper limit of the sheet in points. With 400 to keep free above, a map of 700 gives a sheet of
 * 300. One of 900 would give 500 and is held at 372, and one of 500 would give 100 and is raised
 * to 166.
 */
const HIGHEST = 372;
/** Shows one house and the half of the next. */
const LOWEST = 166;

/** A low map keeps the room above for itself. */
export const sheetHeight = (mapHeight: number, above: number) =>
  Math.min(Math.max(mapHeight - above, LOWEST), HIGHEST);

/**
 * Loads the houses for one mark and returns the whole query, so that the sheet can tell loading,
 * failure and an empty result apart.
 */
function useHousesIn({ gardenId }: HouseMark, query: MapRoomQuery) {
  // The mark's garden comes after the spread, so it replaces any `gardenIds` of the filter.
  const fields = { ...housesOf(query), gardenIds: [gardenId ?? ''] };
  const path =
    query.leaseTypeEnum === 'SALE' ? '/security/room/saleRoom/pageSaleRoom' : '/security/room/room/pageRoom';
  // With `path` and `fields` in the key, another building or filter starts its own list at page 1,
  // and sale and rent never share one.
  const houses = useInfiniteQuery({
    queryKey: ['map', 'houses', path, fields],
    queryFn: ({ pageParam, signal }) => app.get(path, { ...fields, currentPage: pageParam }, signal),
    initialPageParam: 1,
    // `page` is the number just loaded, counted from 1. With a `pageCount` of 3, page 1 leads to
    // 2, and page 3 gives `undefined`, which turns `hasNextPage` off. A count of 0 ends it after
    // the first request.
    getNextPageParam: ({ pageCount }, _pages, page) => (page < pageCount ? page + 1 : undefined),
  });
  useAskedAgain(fields, query.currentTime, houses.refetch);
  return houses;
}

/**
 * `onClose` has to make the parent remove the sheet: the exit animation runs on unmounting.
 */
type Props = { building: HouseMark; query: MapRoomQuery; height: number; onClose: () => void };

/** Houses of the tapped building. The app opens the one that is tapped here. */
export function BuildingSheet({ building, query, height, onClose }: Props) {
  // `roomCount` comes from the mark, not from the loaded rows, so it is there before the first
  // page.
  const { cityCode, gardenId, buildingId, name, roomCount } = building;
  const houses = useHousesIn(building, query);
  // Empty until the first page arrives, and then the list's empty component chooses between
  // failure, loading and no match. If a later page fails, the rows so far stay, and the failure
  // notice doesn't appear.
  const rows = houses.data?.pages.flatMap(({ items }) => items) ?? [];

  return (
    <Animated.View
      entering={SlideInDown.duration(220)}
      exiting={SlideOutDown.duration(180)}
      style={[styles.sheet, { height }]}
    >
      <View style={styles.header}>
        <View style={styles.titles}>
          <Text role="heading" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text style={styles.count}>{roomCount}套</Text>
        </View>
        <Pressable
          role="button"
          hitSlop={8}
          onPress={() => raise('TapFindMapGarden', { cityCode, gardenId, buildingId })}
        >
          <Text style={styles.link}>楼盘详情</Text>
        </Pressable>
        <Pressable role="button" accessibilityLabel="收起房源" hitSlop={12} onPress={onClose}>
          <IconFont name="guanbi" size={14} color={colors.muted} />
        </Pressable>
      </View>
      <FlatList
        keyboardShouldPersistTaps="handled"
        data={rows}
        keyExtractor={({ roomId }) => roomId}
        renderItem={({ item }) => (
          <HouseInBuilding house={item} onPress={() => raise('TapFindMapRoom', { roomId: item.roomId })} />
        )}
        onEndReached={() => houses.hasNextPage && void houses.fetchNextPage()}
        ListEmptyComponent={
          houses.isError ? (
            <Pressable role="button" onPress={() => void houses.refetch()}>
              <Text style={styles.notice}>
                {isForbidden(houses.error) ? '您还没有查看房源的权限' : '房源加载失败，点击重试'}
              </Text>
            </Pressable>
          ) : houses.isPending ? (
            <ActivityIndicator aria-label="加载中" color={colors.active} style={styles.notice} />
          ) : (
            <Text style={styles.notice}>没有符合条件的房源</Text>
          )
        }
      />
    </Animated.View>
  );
}

/**
 * The header's fixed 52 points leave the list 114 in the lowest sheet and 320 in the highest, so a
 * change here also changes how many houses `LOWEST` shows.
 */
const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopLeftRadius: radius.large,
    borderTopRightRadius: radius.large,
    backgroundColor: colors.surface,
    boxShadow: '0 -2px 12px rgba(30, 50, 90, 0.16)',
  },
  header: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingHorizontal: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  titles: { flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: space.small },
  name: { flexShrink: 1, fontSize: 16, fontWeight: '600', color: colors.text },
  count: { fontSize: text.small, color: colors.muted },
  link: { fontSize: text.normal, color: colors.active },
  notice: { paddingVertical: 48, textAlign: 'center', fontSize: text.normal, color: colors.muted },
});
