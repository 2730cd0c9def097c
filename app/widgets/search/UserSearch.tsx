import { type ReactNode, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import type { StorageKey } from '../../core/storage/storageKeys';
import { colors, space } from '../../core/theme/theme';
import { ListView } from '../lists/ListView';
import { BackButton } from '../page/BackButton';
import { PageContainer } from '../page/PageContainer';
import { SearchBox } from './SearchBox';
import { SearchHistory } from './SearchHistory';
import { useLatestAnswer } from './useLatestAnswer';
import { type Entry, firstOf, withChosen } from './userHistory';
import { useSearchHistory } from './useSearchHistory';

/** Everything that a search is about comes from its opener. */
export type KeywordSearchParams = {
  /** Where the history is kept; without it there is none. */
  historyKey?: StorageKey;
  /** The fields that tell entries apart, and those that name them. The first that an entry has counts. */
  key: readonly string[];
  desc: readonly string[];
  onChange: (keyword: string) => Promise<{ status: string; result?: Entry[] | null }>;
  onPress: (chosen: Entry) => void;
  renderListItem: (entry: Entry, keyword: string) => ReactNode;
};

/**
 * Searches for whatever its opener wants, and remembers what was chosen. The opener closes it. Any route that takes
 * these parameters can show it.
 */
export function UserSearch({ route: { params } }: { route: { params: KeywordSearchParams } }) {
  const { historyKey, key, desc, onChange, onPress, renderListItem } = params;
  const [typed, setTyped] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  const results = useLatestAnswer(onChange);
  const history = useSearchHistory<Entry>(historyKey, {
    merge: (entries, entry) => withChosen(entries, entry, key),
  });
  const keyword = typed.trim();

  function onChangeText(next: string) {
    setTyped(next);
    if (!next) return onClear();
    setIsSearching(true);
    if (next.trim() && next.trim() !== keyword) void results.search(next.trim());
  }
  function onClear() {
    setTyped('');
    setIsSearching(false);
    results.clear();
  }
  function choose(entry: Entry) {
    history.add(entry);
    onPress({ keyword, ...entry });
  }

  return (
    <PageContainer style={styles.page}>
      <View style={styles.header}>
        <BackButton />
        <View style={styles.box}>
          <SearchBox maxLength={25} accessibilityLabel="搜索" value={typed} onChangeText={onChangeText} />
        </View>
      </View>
      {isSearching ? (
        <ListView
          rows={results.rows}
          separator
          keyboardShouldPersistTaps="handled"
          {...dragHidesKeyboard}
          renderRow={(entry) => (
            <Pressable role="button" onPress={() => choose(entry)}>
              {renderListItem(entry, keyword)}
            </Pressable>
          )}
          header={results.isLoading && <ActivityIndicator color={colors.faint} style={styles.loading} />}
        />
      ) : (
        history.entries.length > 0 && (
          <SearchHistory
            title="最近搜索"
            entries={history.entries}
            nameOf={(entry) => String(firstOf(entry, desc) ?? '')}
            onPress={choose}
            onClear={history.clear}
          />
        )
      )}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
  header: { height: 44, flexDirection: 'row', alignItems: 'center', paddingRight: space.medium },
  box: { flex: 1 },
  loading: { padding: space.medium },
});
