/*
 * Shows a building or business centre as a compact row with name, place and a line on its offer,
 * and opens the details when pressed. It draws on the same centreFacts as the card with a picture,
 * but leaves out what is empty instead of showing zeros for rent and area.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { joined } from '../../core/tool/texts';
import type { CentreRecord } from '../../domain/houses/olderLists';
import { centreFacts } from './centreFacts';

/** A building or a business centre in three lines. */
export function GardenCollectCard({ item }: { item: CentreRecord }) {
  const { name, rent, area, place } = centreFacts(item);
  // If this text is empty, the space before it is dropped as well, and the line ends with 套.
  const ranges = joined([area, rent], '\u2002');
  // The name goes last so that it wins over a completeName in the record.
  const open = () => push('GardenDetails', { detailsItem: { ...item, completeName: name } });
  return (
    <Pressable role="button" onPress={open} style={({ pressed }) => [styles.card, pressed && styles.pressed]}>
      <View style={styles.facts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.place}>
          {place}
        </Text>
        <Text numberOfLines={1} style={styles.offer}>
          在租房源<Text style={styles.amount}>{item.roomAmount ?? 0}</Text>套{ranges && '\u2002' + ranges}
        </Text>
      </View>
      <IconFont name="jiantou" size={12} color={colors.faint} />
    </Pressable>
  );
}

/**
 * The facts take all the width that the arrow leaves, which is also what makes long lines end in
 * an ellipsis.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', padding: space.medium },
  pressed: { backgroundColor: colors.page },
  facts: { flex: 1, gap: space.tiny },
  name: { fontSize: 17, fontWeight: 'bold', color: colors.text },
  place: { fontSize: text.small, color: colors.muted },
  offer: { fontSize: text.small, color: colors.text },
  amount: { color: colors.active },
});
