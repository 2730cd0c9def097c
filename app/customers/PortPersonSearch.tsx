/*
 * Looks up one person by the typed text and answers the screen that opened it with his id and
 * name. Typing changes only `text`; a search begins when `find` copies the trimmed text to
 * `asked`, which is part of the query key. The body shows the person, else the state of the
 * search, else a hint while nothing is asked.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { get } from '../core/http/request';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { colors, space, text as sizes } from '../core/theme/theme';
import { globalToast } from '../core/toast';
import { Page } from '../widgets/page/Page';
import { listStatusOf } from '../widgets/page/status/statuses';
import { StatusView } from '../widgets/page/status/StatusView';
import { usePickerAnswer } from '../widgets/pickers/usePickerAnswer';
import { SearchBar } from '../widgets/search/SearchBar';
import { SearchHint } from '../widgets/search/SearchHint';

const PATH = '/security/order/order/queryPortPersonInfo';

/** Finds the colleague whose account with a portal brought a customer in. */
export function PortPersonSearch({ route }: ScreenProps<'PortPersonSearch'>) {
  const answer = usePickerAnswer(route.params.event);
  const [text, setText] = useState('');
  // The text that was last searched for. While it is undefined the query is disabled and the hint
  // is shown.
  const [asked, setAsked] = useState<string>();
  const search = useQuery({
    queryKey: ['port person', asked],
    queryFn: ({ signal }) => get(PATH, { value: asked }, signal),
    enabled: !!asked,
  });

  const value = text.trim();
  // Serves the keyboard, the search action and the retry alike.
  function find() {
    if (!value) return globalToast.show('请输入端口人');
    // The same text leaves the query key unchanged, so setting it would send nothing; only
    // `refetch` asks again. For a new text the changed key starts the request by itself.
    if (value === asked) void search.refetch();
    setAsked(value);
  }
  // After a failed refetch the query still holds its earlier data, and during one it still counts
  // as successful. Both conditions are needed to keep a former person from being tapped then.
  const person = search.isSuccess && !search.isFetching ? search.data : undefined;

  return (
    <Page title="选择端口人">
      <View style={styles.search}>
        <SearchBar
          hasBack={false}
          placeholder="请输入端口人"
          value={text}
          onChangeText={(next) => {
            // Editing during a search also returns to the hint, because `asked` no longer names
            // that query.
            setText(next);
            // A person who was found for another text must not be taken for this one.
            setAsked(undefined);
          }}
          onSubmitEditing={find}
          action="搜索"
          isBusy={search.isFetching}
          onAction={find}
        />
      </View>
      {person ? (
        <Pressable
          role="button"
          onPress={() => answer({ portPersonId: person.id, portPersonName: person.name })}
          style={({ pressed }) => [styles.person, pressed && styles.pressed]}
        >
          <Text style={styles.name}>{person.name}</Text>
          <Text style={styles.position}>{person.positionName}</Text>
        </Pressable>
      ) : asked ? (
        <StatusView
          loading={search.isFetching}
          status={search.isError ? listStatusOf(search.error) : 'no-data-search'}
          onRetry={search.isError ? find : undefined}
        />
      ) : (
        <SearchHint>输入端口人，点“搜索”查找</SearchHint>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  search: { paddingTop: space.small },
  person: {
    height: 100,
    gap: space.small,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  pressed: { backgroundColor: colors.page },
  name: { fontSize: 18, fontWeight: 'bold', color: colors.text },
  position: { fontSize: sizes.normal, color: colors.faint },
});
