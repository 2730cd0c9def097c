/*
 * Renders the state of `useOutletSearch` and keeps none of its own. The keyword decides between
 * history and results. A tap in either ends in the same `onChoose`, so the caller needn't know
 * where a suggestion came from.
 */
import { StyleSheet, View } from 'react-native';

import { colors } from '../../core/theme/theme';
import { StatusView } from '../../widgets/page/status/StatusView';
import { SearchHistory } from '../../widgets/search/history/SearchHistory';
import { SuggestionList } from '../../widgets/search/SuggestionList';
import type { OutletSuggestion } from './suggestions';
import type { OutletSearch } from './useOutletSearch';

type Props = { search: OutletSearch; onChoose: (suggestion: OutletSuggestion) => void };

/** The suggestions for the typed text, or the last searches if there is none. */
export const OutletSearchOverlay = (props: Props) => (
  <View style={styles.overlay}>
    {props.search.keyword ? <Found {...props} /> : <LastSearches {...props} />}
  </View>
);

/**
 * Passes `onChoose` on directly: a choice from the history isn't remembered again and doesn't
 * change the entries.
 */
const LastSearches = ({ search: { recents, forget }, onChoose }: Props) => (
  <SearchHistory
    title="最近搜索"
    entries={recents}
    nameOf={({ label }) => label}
    onPress={onChoose}
    onClear={forget}
    hint="可以按楼盘、网点或品牌的名称查找网点"
  />
);

function Found({ search: { suggestions, isSearching, status, retry, remember }, onChoose }: Props) {
  // Without suggestions one view covers three cases. During a search the status is blank, so an
  // earlier failure isn't shown beside the loading sign. Afterwards a failure shows its own
  // status, and an empty status means that nothing was found.
  if (!suggestions.length) {
    return (
      <StatusView
        loading={isSearching}
        status={isSearching ? '' : status || 'no-data-search'}
        onRetry={retry}
      />
    );
  }
  // The key joins type and id, so that an outlet and a building with equal ids stay apart.
  return (
    <SuggestionList
      suggestions={suggestions}
      keyOf={({ type, value }) => [type, value].join(' ')}
      noteOf={({ desc }) => desc}
      onPress={(suggestion) => {
        remember(suggestion);
        onChoose(suggestion);
      }}
    />
  );
}

const styles = StyleSheet.create({ overlay: { flex: 1, backgroundColor: colors.surface } });
