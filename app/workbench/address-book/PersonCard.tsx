/*
 * Draws one colleague as a row of fixed height that is a single button as a whole. The card
 * doesn't call by itself: the tap goes to `onPress`, and the parent decides what follows. The
 * texts pass through one helper that marks the keyword, so a hit shows in whichever field it was
 * found.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import type { AddressBookPerson } from '../../domain/persons/organisation';
import { Highlighted } from '../../widgets/search/Highlighted';

type Props = { person: AddressBookPerson; keyword?: string; onPress: () => void };

/**
 * Doubles as the list of values that get a badge. The keys must match the text in `sexDesc`
 * exactly.
 */
const sexTints: Record<string, string> = { 男: '#5B8CF7', 女: '#F57FA0' };

/** A colleague. The searched text is highlighted in all of his facts. */
export function PersonCard({ person, keyword = '', onPress }: Props) {
  const { name, number, sexDesc, orgName, positionName } = person;
  // Undefined if `sexDesc` is missing or not listed above; the badge is then left out instead of
  // drawn without a colour.
  const tint = sexTints[sexDesc ?? ''];
  // A plain function that returns an element, not a component: a component defined in here would
  // be a new type at every render, and React would mount its texts anew each time.
  const marked = (words: string) => (
    <Highlighted keyword={keyword} color={colors.active}>
      {words}
    </Highlighted>
  );
  return (
    <Pressable
      role="button"
      accessibilityLabel={`拨打${name ?? ''}的电话`}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.words}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {marked(name)}
          </Text>
          <Text style={styles.number}>({marked(number)})</Text>
          {!!tint && <Text style={[styles.sex, { backgroundColor: tint }]}>{sexDesc}</Text>}
        </View>
        <Text numberOfLines={1} style={styles.place}>
          {marked(orgName)} · {marked(positionName)}
        </Text>
      </View>
      <IconFont name="dianhua1" size={36} color={colors.active} />
    </Pressable>
  );
}

/**
 * The badge is a circle because its radius of 7 is half its side of 14. Its line height equals its
 * height, which centres the character vertically.
 */
const styles = StyleSheet.create({
  card: {
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: space.medium,
    backgroundColor: colors.surface,
  },
  pressed: { backgroundColor: colors.page },
  words: { flex: 1, gap: space.small },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: colors.text },
  number: { fontSize: text.normal, color: colors.text },
  sex: {
    width: 14,
    height: 14,
    overflow: 'hidden',
    borderRadius: 7,
    textAlign: 'center',
    fontSize: 9,
    lineHeight: 14,
    color: colors.surface,
  },
  place: { fontSize: 13, color: colors.faint },
});
