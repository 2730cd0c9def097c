/*
 * Draws one house as a row that can be pressed: its picture, where it is, a few facts and what it
 * costs. Everything comes from the record in the props and no state is kept, so a press only calls
 * `onPress`. Missing values are dropped or replaced, so that a sparse record still gives a tidy
 * row.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../app/core/theme/IconFont';
import { Image } from '../../../app/core/theme/Image';
import { colors, radius, space, text } from '../../../app/core/theme/theme';
import type { RoomListRecord } from '../../../app/domain/houses/houseRecords';
import { floorNames } from '../../../app/domain/houses/names';

export function HouseInBuilding({ house, onPress }: { house: RoomListRecord; onPress: () => void }) {
  const { imgUrl, buildingName, floors, roomNumber, coveredArea, price, unitPrice } = house;
  // Decides only the units. A price of 5200 reads 5,200元/月 for rent and 5,200万元 otherwise. A
  // missing price reads 面议 without a unit.
  const isRent = house.leaseTypeEnum === 'RENT';
  // Empty parts are filtered out before joining, so no double spaces appear.
  const place = [buildingName, floorNames(floors), roomNumber];
  // An area of 0 counts as missing, since it would say nothing. With an area of 89 and no
  // decoration, the line starts with 89㎡ and goes straight on to the direction.
  const facts = [coveredArea ? `${coveredArea}㎡` : '', house.decorationDesc, house.roomDirectionEnumDesc];
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.picture}>
        {imgUrl ? (
          <Image source={imgUrl.replaceAll('{size}', '210x160')} style={StyleSheet.absoluteFill} />
        ) : (
          <IconFont name="xiangji" size={14} color={colors.faint} />
        )}
      </View>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.place}>
          {place.filter(Boolean).join(' ')}
        </Text>
        <Text numberOfLines={1} style={styles.grey}>
          {facts.filter(Boolean).join(' · ')}
        </Text>
      </View>
      <View style={styles.prices}>
        <Text style={styles.price}>
          {price == null ? '面议' : price.toLocaleString('en-US')}
          {price != null && <Text style={styles.unit}>{isRent ? '元/月' : '万元'}</Text>}
        </Text>
        {unitPrice != null && (
          <Text style={styles.grey}>{Math.round(unitPrice) + (isRent ? '元/㎡·月' : '元/㎡')}</Text>
        )}
      </View>
    </Pressable>
  );
}

/**
 * The row has a fixed height, so its texts keep to one line. The facts take the width that picture
 * and prices leave.
 */
const styles = StyleSheet.create({
  row: {
    height: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingHorizontal: space.medium,
  },
  pressed: { backgroundColor: colors.page },
  picture: {
    width: 72,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.small,
    backgroundColor: colors.page,
  },
  facts: { flex: 1, gap: 4 },
  place: { fontSize: text.medium, color: colors.text },
  grey: { fontSize: 11, color: colors.muted },
  prices: { alignItems: 'flex-end', gap: 4 },
  price: { fontSize: text.medium, fontWeight: '600', color: colors.price },
  unit: { fontSize: 11, fontWeight: 'normal' },
});
