import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import type { AnswerEvent } from '../../../core/navigation/openPicker';
import { colors, space, text } from '../../../core/theme/theme';
import { pause } from '../../../core/time/timers';
import type { FieldsOfAny, Path, RowOf } from '../../../domain/replies/replies';
import { RadioOption } from '../../forms/inputs/RadioOption';
import { ListView } from '../../lists/ListView';
import { Page } from '../../page/Page';
import { StatusView } from '../../page/status/StatusView';
import { SearchBox } from '../../search/SearchBox';
import { SearchHint } from '../../search/SearchHint';
import { useFailureToast } from '../../search/useFailureToast';
import { useKeywordSearch } from '../../search/useKeywordSearch';
import { usePickerAnswer } from '../usePickerAnswer';

type Props<P extends Path> = {
  title: string;
  event: AnswerEvent<RowOf<P>>;
  path: P;
  /** Sent with every search. */
  params?: FieldsOfAny<P>;
  /** The field that carries the typed text. */
  field: keyof FieldsOfAny<P>;
  /** What starts a search: each change of the text, or the keyboard's search key. */
  trigger: 'typing' | 'key';
  /** An empty text finds everybody, so the list is full at first. */
  findsAll?: boolean;
  maxLength: number;
  placeholder: string;
  /** The field that tells rows apart. */
  rowKey: keyof RowOf<P>;
  nameOf: (row: RowOf<P>) => string;
  /** Shown in brackets after the name. */
  noteOf?: (row: RowOf<P>) => string | null | undefined;
  /** For how long the chosen row shows before the page closes, in ms. */
  linger?: number;
};

/** A screen that searches for a person by name. A tap chooses him and closes the screen. */
export function KeywordPickPage<P extends Path>({ title, event, trigger, linger = 0, ...props }: Props<P>) {
  const { path, params, field, findsAll, maxLength, placeholder, rowKey, nameOf, noteOf } = props;
  const search = useKeywordSearch({ path, params, field, isWorthwhile: (words) => findsAll || !!words });
  const [typed, setTyped] = useState('');
  useFailureToast(search.error);

  const [picked, setPicked] = useState<RowOf<P>>();
  const answer = usePickerAnswer<RowOf<P>>(event, { check: () => pause(linger) });
  function pick(row: RowOf<P>) {
    if (picked) return;
    setPicked(row);
    void answer(row);
  }

  function type(words: string) {
    setTyped(words);
    // Blanks alone start no search. Where everybody is listed at first, an emptied box ends it.
    if (words.trim() ? trigger === 'typing' : !words && findsAll) search.setText(words);
  }

  return (
    <Page title={title}>
      <View style={styles.box}>
        <SearchBox
          value={typed}
          maxLength={maxLength}
          placeholder={placeholder}
          onChangeText={type}
          onSubmitEditing={() => search.setText(typed)}
        />
      </View>
      <ListView
        rows={search.rows}
        rowKey={rowKey}
        separator
        {...dragHidesKeyboard}
        {...search.pulling}
        renderRow={(row) => (
          <RadioOption
            label={nameOf(row)}
            isChosen={row === picked}
            onPress={() => pick(row)}
            style={styles.row}
            textStyle={styles.name}
          >
            {!!noteOf?.(row) && (
              <Text numberOfLines={1} style={styles.note}>
                ({noteOf(row)})
              </Text>
            )}
          </RadioOption>
        )}
        empty={
          search.keyword || search.isSearching || search.status ? (
            <StatusView loading={search.isSearching} status={search.status} onRetry={search.retry} />
          ) : (
            <SearchHint>{trigger === 'key' ? '输入姓名，按键盘上的搜索键查找' : '输入姓名查找'}</SearchHint>
          )
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  box: { padding: space.medium, paddingBottom: space.small },
  row: { height: 52, paddingHorizontal: space.medium },
  name: { fontSize: text.medium },
  note: { flex: 1, fontSize: text.normal, color: colors.faint },
});
