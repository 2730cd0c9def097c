/*
 * Shows one state of a search that the calling page owns: a sign of progress while it runs, then
 * the rows, or a message in their place. `type` decides which field identifies a row, how it is
 * labelled and whether a title stands above. A tap passes on the row as found, and both search
 * pickers turn it into a choice themselves.
 */
import { Keyboard, Pressable, StyleSheet, Text } from 'react-native';

import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import { colors, space, text } from '../../../core/theme/theme';
import { uniqueBy } from '../../../core/tool/arrays';
import { ListView } from '../../lists/ListView';
import { StatusView } from '../../page/status/StatusView';
import { Searching } from '../../search/Searching';
import { SearchHint } from '../../search/SearchHint';
import type { KeywordSearch } from '../../search/useKeywordSearch';
import { type Found, labelOf, searchTypeOf } from './searchTypes';

type Props = { search: KeywordSearch<Found>; type: string; onPress: (row: Found) => void };

export function SearchResults({ search, type, onPress }: Props) {
  const { keyword, status, isSearching, retry } = search;
  // `id` is the name of a field, not a value. For `garden` it is 'gardenId', so rows with the
  // gardenIds 5, 5 and 8 give two entries.
  const { id, title } = searchTypeOf(type);
  // The server finds a building once for each state of its houses.
  const rows = uniqueBy(id, search.rows);

  // The multiple-choice page stays open after a tap, so the keyboard is put away to uncover the
  // results.
  function choose(row: Found) {
    Keyboard.dismiss();
    onPress(row);
  }

  // Comes before the list, so rows that `search` may still hold don't show while a new search
  // runs.
  if (isSearching) return <Searching />;
  // With no rows, `keyword` tells the two cases apart: with one the search found nothing or
  // failed, and `StatusView` offers a retry; without one nothing has been asked yet, and the hint
  // stands there. The title needs at least one row, so it never heads a message.
  return (
    <ListView
      rows={rows}
      renderRow={(row) => (
        <Pressable
          role="button"
          onPress={() => choose(row)}
          style={({ pressed }) => [styles.row, pressed && styles.pressed]}
        >
          <Text numberOfLines={1} style={styles.name}>
            {labelOf(type, row)}
          </Text>
        </Pressable>
      )}
      separator
      header={!!title && rows.length > 0 && <Text style={styles.title}>{title}</Text>}
      empty={keyword ? <StatusView status={status} onRetry={retry} /> : <SearchHint>输入名称查找</SearchHint>}
      {...dragHidesKeyboard}
    />
  );
}

const styles = StyleSheet.create({
  title: { padding: space.medium, paddingBottom: space.small, fontSize: text.small, color: colors.faint },
  row: { height: 48, justifyContent: 'center', paddingHorizontal: space.medium },
  pressed: { backgroundColor: colors.chosenRow },
  name: { fontSize: text.medium, color: colors.text },
});
