/*
 * Keeps the typed text and the searched keyword apart: the box shows each letter at once, while
 * the list gets a cleaned keyword only after typing has paused. The search covers the unit whose
 * number came with the route.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { colors, space } from '../../core/theme/theme';
import { debounce } from '../../core/time/timers';
import { searchedPhone } from '../../domain/persons/phoneNumbers';
import { BackButton } from '../../widgets/page/BackButton';
import { PageContainer } from '../../widgets/page/PageContainer';
import { SearchBox } from '../../widgets/search/SearchBox';
import { SearchHint } from '../../widgets/search/SearchHint';
import { AddressBookList } from './AddressBookList';

const TYPING_PAUSE = 300;

/** Searches for colleagues by any of their facts. */
export function PersonSearch({ route }: ScreenProps<'PersonSearch'>) {
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  // Built once by the lazy initialiser. A new debounced function at each render would have a timer
  // of its own, and no keystroke could hold back the one before.
  const [searchSoon] = useState(() => debounce(TYPING_PAUSE, setKeyword));
  // Drops a waiting search when the screen goes, so that it doesn't set state afterwards.
  useEffect(() => searchSoon.cancel, [searchSoon]);

  function type(next: string) {
    setText(next);
    // Copied numbers have spaces, and those of colleagues have none.
    searchSoon(searchedPhone(next));
  }

  // The list needs both values. `text` hides it as soon as the box is emptied, while `keyword`
  // still holds the old word; `keyword` keeps the hint up until the first pause.
  return (
    <PageContainer style={styles.page}>
      <View style={styles.bar}>
        <BackButton />
        <View style={styles.box}>
          <SearchBox
            value={text}
            onChangeText={type}
            maxLength={25}
            placeholder="工号/姓名/手机号/部门/岗位"
          />
        </View>
      </View>
      {text.trim() && keyword ? (
        <AddressBookList params={{ keyword, orgLongNumber: route.params.orgLongNumber }} />
      ) : (
        <SearchHint>输入工号、姓名、手机号、部门或岗位</SearchHint>
      )}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.surface },
  bar: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: space.medium,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  box: { flex: 1 },
});
