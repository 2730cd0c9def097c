/*
 * Shows a business centre as a card: a picture with the number of houses on it, then name, rent,
 * area and place. The texts come ready from centreFacts, and a press opens the details with the
 * whole record. Without a picture the frame keeps its size and shows a camera icon with a short
 * text instead.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import type { CentreRecord } from '../../domain/houses/olderLists';
import { Picture } from '../../widgets/media/Picture';
import { centreFacts } from './centreFacts';

/** A business centre with a wide picture. */
export function BusinessCenterCard({ item }: { item: CentreRecord }) {
  // An empty rent or area is replaced below by a text with zero, because || also catches the empty
  // string. The number of houses uses ??, so only a null or missing amount becomes 0.
  const { name, rent, area, place } = centreFacts(item);
  // The name is written after the spread, so it replaces a completeName that the record may
  // already have.
  const open = () => push('GardenDetails', { detailsItem: { ...item, completeName: name } });
  return (
    <Pressable
      role="button"
      accessibilityLabel={name}
      onPress={open}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.frame}>
        {item.imgUrl ? (
          <Picture url={item.imgUrl} size="750x424" style={styles.picture} />
        ) : (
          <>
            <IconFont name="xiangji" size={24} color={colors.faint} />
            <Text style={styles.small}>待拍摄</Text>
          </>
        )}
        <Text style={styles.count}>{item.roomAmount ?? 0}套</Text>
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text style={styles.rent}>
        {rent || '0元/工位/月'}
        <Text style={styles.small}>{`\u2003面积：${area || '0m²'}`}</Text>
      </Text>
      <Text numberOfLines={1} style={styles.small}>
        {place}
      </Text>
    </Pressable>
  );
}

/**
 * The frame has a fixed height, so cards with and without a picture take the same room there, and
 * its hidden overflow cuts the picture and the count to the round corners. The count is placed
 * absolutely in the top left corner, outside the centring of the frame. In small, the normal
 * weight is needed because nested text would otherwise inherit the bold of the rent around it.
 */
const styles = StyleSheet.create({
  card: {
    gap: space.tiny,
    paddingHorizontal: space.medium,
    paddingTop: space.medium,
    paddingBottom: space.small,
  },
  pressed: { backgroundColor: colors.page },
  frame: {
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    marginBottom: space.tiny,
    borderRadius: radius.medium,
    backgroundColor: '#ECEFF5',
  },
  picture: { width: '100%', height: '100%' },
  count: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 10,
    fontSize: text.normal,
    lineHeight: 26,
    fontWeight: 'bold',
    color: colors.surface,
    backgroundColor: '#131D35',
  },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.text },
  rent: { fontSize: text.medium, fontWeight: 'bold', color: colors.price },
  small: { fontSize: text.small, fontWeight: 'normal', color: colors.muted },
});
