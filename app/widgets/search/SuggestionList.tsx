/*
 * Maps each suggestion to a pressable row: the name, with `keyword` handed to `Highlighted`, then
 * a place in brackets and a note. It keeps no state, and a press gives the same suggestion object
 * back through `onPress`. The rows are all rendered at once, so the list has to stay short.
 */
import { Pressable, StyleSheet, Text } from 'react-native';

import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import { Highlighted } from './Highlighted';

type Props<Suggestion> = {
  suggestions: readonly Suggestion[];
  /**
   * Has to differ between the suggestions shown, since React matches the rows by it.
   */
  keyOf: (suggestion: Suggestion) => string;
  keyword?: string;
  /** Shown in brackets after the name. */
  placeOf?: (suggestion: Suggestion) => string;
  /** Shown at the end of the line. */
  noteOf: (suggestion: Suggestion) => string;
  onPress: (suggestion: Suggestion) => void;
};

/** The few names that a typed text finds. For longer results use a `ListView`. */
export const SuggestionList = <Suggestion extends { label: string }>({
  suggestions,
  keyOf,
  keyword = '',
  placeOf,
  noteOf,
  onPress,
}: Props<Suggestion>) => (
  <ScrollView {...dragHidesKeyboard}>
    {suggestions.map((suggestion) => {
      const place = placeOf?.(suggestion);
      // Either text may be empty. `!!` then yields false, so no empty brackets appear and no bare
      // string lands directly in the Pressable, where React Native wants text inside a Text.
      const note = noteOf(suggestion);
      return (
        <Pressable
          key={keyOf(suggestion)}
          role="button"
          onPress={() => onPress(suggestion)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Text numberOfLines={1} style={styles.label}>
            <Highlighted keyword={keyword}>{suggestion.label}</Highlighted>
            {!!place && <Text style={styles.note}>{` (${place})`}</Text>}
          </Text>
          {!!note && <Text style={styles.note}>{note}</Text>}
        </Pressable>
      );
    })}
  </ScrollView>
);

/**
 * `flex: 1` gives the label the width that the note leaves, so a long name is cut short and the
 * note stays whole.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    padding: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  pressed: { backgroundColor: colors.page },
  label: { flex: 1, fontSize: text.medium, color: colors.text },
  note: { fontSize: text.small, color: colors.faint },
});
