/*
 * Shows past entries as wrapping chips under a heading with a clear button, or just the hint while
 * there are none. It keeps no state: the caller owns the entries, names them through `nameOf`, and
 * hears of a tapped entry or a wish to clear through the callbacks. The chips change only when new
 * entries are passed in.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors, radius, space, text } from '../../../core/theme/theme';
import { SearchHint } from '../SearchHint';

type Props<Entry> = {
  entries: readonly Entry[];
  nameOf: (entry: Entry) => string;
  onPress: (entry: Entry) => void;
  /**
   * Called without the press event, because `clear` from `useSearchHistory` takes its first
   * argument as a filter. An event there would fail when called, and the history would quietly
   * stay.
   */
  onClear: () => void;
  title?: string;
  /** Shown while the history is empty: what can be searched for. */
  hint?: string;
};

/** The latest searches, one tap each. */
export function SearchHistory<Entry>({
  entries,
  nameOf,
  onPress,
  onClear,
  title = '搜索历史',
  hint,
}: Props<Entry>) {
  // Returning early means that the heading and the clear button never stand above an empty list.
  if (!entries.length) return <SearchHint>{hint}</SearchHint>;
  return (
    <View style={styles.history}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Pressable role="button" accessibilityLabel="清空搜索历史" hitSlop={12} onPress={() => onClear()}>
          <IconFont name="lajitong" size={16} color={colors.faint} />
        </Pressable>
      </View>
      <View style={styles.chips}>
        {entries.map((entry, index) => (
          <Pressable
            key={index}
            role="button"
            style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
            onPress={() => onPress(entry)}
          >
            <Text numberOfLines={1} style={styles.name}>
              {nameOf(entry)}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * With chips at most 45% wide, two long names still fit side by side with the gap between them.
 */
const styles = StyleSheet.create({
  history: { paddingHorizontal: space.medium },
  head: { height: 50, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: text.medium, color: colors.text },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: {
    height: 30,
    maxWidth: '45%',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: radius.small,
    backgroundColor: colors.field,
  },
  pressed: { opacity: 0.7 },
  name: { fontSize: text.normal, color: colors.text },
});
