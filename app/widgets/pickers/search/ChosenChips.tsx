/*
 * Draws the chosen entries as a wrapping row of chips with shortened names. It keeps no state: a
 * cross hands its choice to `onRemove`, and the chip goes only when the caller passes a list
 * without it. `CheckBoxSearchGarden` gives that handler, while `RadioSearchGarden` leaves it out
 * and gets chips for display only.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space, text } from '../../../core/theme/theme';
import { firstName } from '../../../domain/houses/names';
import type { SearchChoice } from './searchTypes';

/**
 * The ids must differ, as they are the keys of the chips.
 */
type Props = { chosen: readonly SearchChoice[]; onRemove?: (choice: SearchChoice) => void };

/** The chosen entries. With `onRemove` each has a cross. */
export function ChosenChips({ chosen, onRemove }: Props) {
  // Without this an empty list would still take up the padding of `chips`.
  if (!chosen.length) return null;
  return (
    <View style={styles.chips}>
      {chosen.map((choice) => (
        <View key={choice.id} style={styles.chip}>
          <Text numberOfLines={1} style={styles.name}>
            {firstName(choice.name)}
          </Text>
          {onRemove && (
            <Pressable
              role="button"
              accessibilityLabel={'移除' + firstName(choice.name)}
              hitSlop={8}
              onPress={() => onRemove(choice)}
            >
              <IconFont name="guanbi" size={12} color={colors.active} />
            </Pressable>
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * `maxWidth` on the chip and `flexShrink` on the name work together: a long name is cut, and the
 * cross keeps its place.
 */
const styles = StyleSheet.create({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: space.small,
    padding: space.medium,
    paddingBottom: 0,
  },
  chip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingVertical: 6,
    paddingHorizontal: space.small,
    borderRadius: radius.small,
    backgroundColor: colors.activeGround,
  },
  name: { flexShrink: 1, fontSize: text.normal, color: colors.active },
});
