/*
 * Draws one found place as a row that can be pressed: an icon for its level, its name with the
 * keyword marked, where it lies and how many houses it has. The level decides both the icon and
 * the second line, and the row keeps no state.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors, space, text } from '../../core/theme/theme';
import { isSome } from '../../core/tool/numbers';
import { joined } from '../../core/tool/texts';
import type { LeaseType } from '../../domain/houses/houses';
import type { FoundPlace } from '../../domain/mapPlaces';
import { Highlighted } from '../../widgets/search/Highlighted';

/** `tag` is shown for a region, and for a place that lies in no area. */
const kinds: Record<FoundPlace['mapRoomLevelEnum'], { icon: IconName; tag: string }> = {
  REGION: { icon: 'weizhi', tag: '行政区' },
  BUSINESS: { icon: 'weizhi', tag: '商圈' },
  GARDEN: { icon: 'jianzhu', tag: '楼盘' },
  METRO_LINE: { icon: 'ditiezhan', tag: '地铁线' },
  METRO_STATION: { icon: 'ditiezhan', tag: '地铁站' },
  LANDMARK: { icon: 'weizhi', tag: '地标' },
};

/**
 * `leaseType` only picks the word before the count: 12 houses read "在租12套" for RENT and "在售12套"
 * for anything else.
 */
type Props = { place: FoundPlace; keyword: string; leaseType: LeaseType; onPress: () => void };

export function PlaceRow({ place, keyword, leaseType, onPress }: Props) {
  const { name, mapRoomLevelEnum, areaName, businessName, roomCount } = place;
  // The level comes from a response, which the type can't vouch for. One that isn't in the table
  // gets the icon and tag of a landmark instead of breaking the row.
  const { icon, tag } = kinds[mapRoomLevelEnum] ?? kinds.LANDMARK;
  const where = mapRoomLevelEnum === 'GARDEN' ? joined([areaName, businessName], '-') : areaName;
  // The count is tested with `isSome` because a plain `roomCount &&` would yield 0 for a place
  // without houses, and React Native fails on a bare number outside a Text.
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
    >
      <IconFont name={icon} size={18} color={colors.faint} />
      <View style={styles.texts}>
        <Text style={styles.name}>
          <Highlighted everywhere keyword={keyword} color={colors.active}>
            {name}
          </Highlighted>
        </Text>
        <Text style={styles.tag}>{mapRoomLevelEnum === 'REGION' ? tag : where || tag}</Text>
      </View>
      {isSome(roomCount) && (
        <Text style={styles.count}>{`${leaseType === 'RENT' ? '在租' : '在售'}${roomCount}套`}</Text>
      )}
    </Pressable>
  );
}

/**
 * `texts` takes the width that the icon and the count leave, which keeps the count at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: space.medium,
  },
  pressed: { backgroundColor: colors.chosenRow },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: text.medium, fontWeight: '600', color: colors.text },
  tag: { fontSize: text.small, color: colors.faint },
  count: { fontSize: text.small, color: colors.muted },
});
