import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import { colors, space, text } from '../../core/theme/theme';
import { StatusView } from '../../widgets/page/status/StatusView';
import { SearchHistory } from '../../widgets/search/history/SearchHistory';
import type { OutletSuggestion } from './suggestions';
import type { OutletSearch } from './useOutletSearch';

type Props = { search: OutletSearch; onChoose: (suggestion: OutletSuggestion) => void };

/** What the typed text finds; without a text, the last searches. */
export function OutletSearchOverlay({ search, onChoose }: Props) {
  const { keyword, suggestions, recents, isSearching, status } = search;
  if (!keyword) {
    return (
      <View style={styles.overlay}>
        <SearchHistory
          title="最近搜索"
          entries={recents}
          nameOf={({ label }) => label}
          onPress={onChoose}
          onClear={search.forget}
          hint="可以按楼盘、网点或品牌的名称查找网点"
        />
      </View>
    );
  }
  if (!suggestions.length) {
    return (
      <View style={styles.overlay}>
        <StatusView
          loading={isSearching}
          status={isSearching ? '' : status || 'no-data-search'}
          onRetry={search.retry}
        />
      </View>
    );
  }
  return (
    <ScrollView style={styles.overlay} keyboardShouldPersistTaps="handled" {...dragHidesKeyboard}>
      {suggestions.map((suggestion) => (
        <Pressable
          key={`${suggestion.type} ${suggestion.value}`}
          role="button"
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          onPress={() => {
            search.remember(suggestion);
            onChoose(suggestion);
          }}
        >
          <Text numberOfLines={1} style={styles.label}>
            {suggestion.label}
          </Text>
          {!!suggestion.desc && <Text style={styles.desc}>{suggestion.desc}</Text>}
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  overlay: { flex: 1, backgroundColor: colors.surface },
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
  desc: { fontSize: text.small, color: colors.faint },
});
