/*
 * Keeps a working list of choices while the broker searches, and sends the whole list in one
 * answer when the button in the bar is tapped. A tapped result becomes a choice through `choiceOf`
 * and joins the list; the cross on a chip takes it out again. The list is state of this screen
 * alone, so going back without that button drops the edits.
 */
import { useState } from 'react';

import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { colors } from '../../../core/theme/theme';
import { PageContainer } from '../../page/PageContainer';
import { SearchBar } from '../../search/SearchBar';
import { useKeywordSearch } from '../../search/useKeywordSearch';
import { isChosen, isSameChoice, tooMuch, without } from '../choice';
import { usePickerAnswer } from '../usePickerAnswer';
import { ChosenChips } from './ChosenChips';
import { SearchResults } from './SearchResults';
import { choiceOf, type Found, searchTypeOf } from './searchTypes';

/** Lets the broker search for buildings or outlets and choose up to four. */
export function CheckBoxSearchGarden({ route }: ScreenProps<'CheckBoxSearchGarden'>) {
  const { url, params, type, event } = route.params;
  // Also what the answer is compared with later: if the list ends up the same, the picker closes
  // without answering.
  const selected = route.params.selected ?? [];
  const [chosen, setChosen] = useState(selected);
  const search = useKeywordSearch({ path: url, params, field: searchTypeOf(type).field });
  const answer = usePickerAnswer(event, {
    isUnchanged: ({ item }) => isSameChoice(item, selected),
    // The limit is tested here and not in `add`, so the list on the screen may grow past it. A
    // reason is then toasted and the picker stays open for chips to be removed.
    check: async ({ item }) => tooMuch(item),
  });

  function add(row: Found) {
    const choice = choiceOf(type, row);
    // Chips are keyed by `id`, so a second tap on the same result must not add it again.
    if (!isChosen(chosen, choice)) setChosen([...chosen, choice]);
  }

  return (
    <PageContainer style={{ backgroundColor: colors.surface }}>
      <SearchBar
        placeholder="请输入名称"
        value={search.text}
        onChangeText={search.setText}
        action="完成"
        onAction={() => void answer({ item: chosen, type })}
      />
      <ChosenChips chosen={chosen} onRemove={(choice) => setChosen(without(chosen, choice))} />
      <SearchResults search={search} type={type} onPress={add} />
    </PageContainer>
  );
}
