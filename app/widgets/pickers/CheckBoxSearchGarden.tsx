/*
 * Collects search results into a list of its own and hands that list over when 完成 is pressed. The
 * typed text goes to `useKeywordSearch`, which feeds the results below. A tapped row becomes a
 * choice, joins the list and appears as a chip, from which it can be taken out again. Until the
 * answer, the choice exists only in the state of this screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { space } from '../../core/theme/theme';
import { ThemedButton } from '../buttons/ThemedButton';
import { BackButton } from '../page/BackButton';
import { PageContainer } from '../page/PageContainer';
import { isChosen, isTooMuch, without } from './choice';
import { ChosenChips } from './ChosenChips';
import { SearchBox } from './SearchBox';
import { SearchResults } from './SearchResults';
import { choiceOf, type Found, type SearchChoice, searchTypeOf } from './searchTypes';
import { useKeywordSearch } from './useKeywordSearch';
import { usePickerAnswer } from './usePickerAnswer';

/**
 * `item` holds a list here, despite its name; `CheckboxPicker` calls its list `items`.
 */
export type CheckBoxSearchAnswer = { item: SearchChoice[]; type: string };

/** Picks up to four buildings or outlets by parts of their names. */
export function CheckBoxSearchGarden({ route }: ScreenProps<'CheckBoxSearchGarden'>) {
  const { url, params, type, selected, event } = route.params;
  // `selected` counts only at the first render. Later changes build new arrays, so the list of the
  // form stays as it was.
  const [chosen, setChosen] = useState(selected ?? []);
  const search = useKeywordSearch<Found>({ path: url, params, field: searchTypeOf(type).field });
  const answer = usePickerAnswer<CheckBoxSearchAnswer>(event);

  // The same row can turn up again under another text. The ids are compared, so a second tap on it
  // changes nothing.
  function add(row: Found) {
    const choice = choiceOf(type, row);
    if (!isChosen(chosen, choice)) setChosen([...chosen, choice]);
  }
  const confirm = () => {
    if (!isTooMuch(chosen)) void answer({ item: chosen, type });
  };

  return (
    <PageContainer style={styles.page}>
      <View style={styles.header}>
        <BackButton />
        <View style={styles.box}>
          <SearchBox placeholder="请输入名称" value={search.text} onChangeText={search.setText} />
        </View>
        <ThemedButton type="text" style={styles.done} onPress={confirm}>
          完成
        </ThemedButton>
      </View>
      <ChosenChips chosen={chosen} onRemove={(choice) => setChosen(without(chosen, choice))} />
      <SearchResults search={search} type={type} onPress={add} />
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: '#fff' },
  header: { height: 52, flexDirection: 'row', alignItems: 'center' },
  box: { flex: 1 },
  done: { height: '100%', paddingHorizontal: space.medium },
});
