import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { dragHidesKeyboard } from '../../core/native/touch/dragHidesKeyboard';
import type { HistoryName } from '../../core/storage/storageKeys';
import { colors } from '../../core/theme/theme';
import { debounce } from '../../core/time/timers';
import type { TextEntryRef } from '../../core/typing/TextEntry';
import { ListView } from '../lists/ListView';
import { useOnReturn } from '../page/front/useOnReturn';
import { PageContainer } from '../page/PageContainer';
import { StatusView } from '../page/status/StatusView';
import { SearchHistory } from './history/SearchHistory';
import { type Entry, firstOf, withChosen } from './history/userHistory';
import { useSearchHistory } from './history/useSearchHistory';
import { SearchBar } from './SearchBar';
import { Searching } from './Searching';
import { useLatestAnswer } from './useLatestAnswer';

/** What the screen that opens the search decides. */
export type KeywordSearchParams = {
  /** Where the history is kept; without it there is none. */
  historyKey?: HistoryName;
  /**
   * The fields that tell entries apart (`key`) and those that name them (`desc`).
   * The first that an entry has counts.
   */
  key: readonly string[];
  desc: readonly string[];
  onChange: (keyword: string) => Promise<{ status: string; result?: readonly Entry[] | null }>;
  onPress: (chosen: Entry) => void;
  renderListItem: (entry: Entry, keyword: string) => ReactNode;
  /** How long the typing has to rest before a search, in ms. */
  pause?: number;
  /** What can be searched for. */
  placeholder?: string;
};

type Props = {
  route: { params: KeywordSearchParams };
  /** In place of the back arrow, a button "取消" stands beside the box. */
  onCancel?: () => void;
  /** Used in place of the history under `historyKey`. */
  history?: Pick<ReturnType<typeof useSearchHistory<Entry>>, 'entries' | 'add' | 'clear'>;
};

/**
 * A search page for any kind of entry. The screen that opens it says how to search and closes it
 * in `onPress`. Chosen entries are kept as history. Any route with these parameters can show it.
 */
export function UserSearch({ route: { params }, onCancel, ...props }: Props) {
  const { historyKey, key, desc, onChange, onPress, renderListItem, pause = 0, placeholder } = params;
  const [typed, setTyped] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  const results = useLatestAnswer(onChange);
  const usual = useSearchHistory<Entry>(historyKey, {
    merge: (entries, entry) => withChosen(entries, entry, key),
  });
  const { history = usual } = props;
  const keyword = typed.trim();

  const [searchSoon] = useState(() => debounce(pause, results.search));
  useEffect(() => searchSoon.cancel, [searchSoon]);
  const search = pause ? searchSoon : results.search;

  const box = useRef<TextEntryRef>(null);
  useOnReturn(() => {
    if (onCancel) box.current?.focus();
  });

  function onChangeText(next: string) {
    // Blanks alone count as nothing typed.
    if (!next.trim()) onClear();
    setTyped(next);
    if (!next.trim()) return;
    setIsSearching(true);
    if (next.trim() !== keyword) void search(next.trim());
  }
  function onClear() {
    setTyped('');
    setIsSearching(false);
    searchSoon.cancel();
    results.clear();
  }
  function choose(entry: Entry) {
    history.add(entry);
    onPress({ keyword: results.foundBy, ...entry });
  }

  return (
    <PageContainer style={styles.page}>
      <SearchBar
        ref={box}
        maxLength={25}
        accessibilityLabel="搜索"
        placeholder={placeholder}
        value={typed}
        onChangeText={onChangeText}
        hasBack={!onCancel}
        action={onCancel && '取消'}
        onAction={onCancel}
      />
      {isSearching ? (
        <View style={styles.found}>
          <ListView
            rows={results.rows}
            separator
            {...dragHidesKeyboard}
            renderRow={(entry) => (
              <Pressable role="button" onPress={() => choose(entry)}>
                {renderListItem(entry, keyword)}
              </Pressable>
            )}
            empty={
              !results.isLoading && (
                <StatusView status={results.status} onRetry={() => void results.search(keyword)} />
              )
            }
          />
          {results.isLoading && (
            // Lets touches through: what was found for the text so far can still be chosen.
            <View style={styles.searching}>
              <Searching />
            </View>
          )}
        </View>
      ) : (
        (history.entries.length > 0 || !!placeholder) && (
          <SearchHistory
            title="最近搜索"
            hint="搜索过的内容会留在这里"
            entries={history.entries}
            nameOf={(entry) => String(firstOf(entry, desc) ?? '')}
            onPress={(entry) => onPress({ keyword, ...entry })}
            onClear={history.clear}
          />
        )
      )}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
  found: { flex: 1 },
  searching: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
