/*
 * Draws a row for each suggestion, with its label, its place in brackets if it has one, and its
 * kind at the end. It keeps no state and filters nothing: the parent passes the matches, and gets
 * the whole suggestion back when a row is pressed. Taps reach the rows while the keyboard is open.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';

import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import { colors, space, text } from '../../core/theme/theme';
import { Highlighted } from '../../widgets/search/Highlighted';
import type { Suggestion } from './surveySearch';

/**
 * Kind and value together make a row's key, so a building and a surveyor may share a value, but
 * two suggestions of the same kind may not.
 */
type Props = { suggestions: Suggestion[]; keyword: string; onPress: (suggestion: Suggestion) => void };

/** Buildings and surveyors whose names hold what is typed. */
export const SurveySuggestionList = ({ suggestions, keyword, onPress }: Props) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...dragHidesKeyboard}>
    {suggestions.map((suggestion) => (
      <Pressable
        key={`${suggestion.isBuilding} ${suggestion.value}`}
        role="button"
        onPress={() => onPress(suggestion)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text numberOfLines={1} style={styles.label}>
          <Highlighted keyword={keyword}>{suggestion.label}</Highlighted>
          {!!suggestion.place && <Text style={styles.note}>{` (${suggestion.place})`}</Text>}
        </Text>
        <Text style={styles.note}>{suggestion.isBuilding ? '大厦' : '实勘人'}</Text>
      </Pressable>
    ))}
  </ScrollView>
);

/**
 * The label takes the width that the kind leaves. A long name is cut, along with its place, and
 * the kind stays visible.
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
