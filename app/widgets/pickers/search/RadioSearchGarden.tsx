/*
 * Answers with a single entry as soon as a result is tapped; there is no button to confirm. Two
 * paths lead to `answer`: a tapped row turned into a choice by `choiceOf`, and a company handed
 * back by `AddRentalCompany`, whose `type` is replaced by the one of this search. The entry chosen
 * before serves twice, as a chip above the results and as the id that tells whether anything
 * changed.
 */
import { StyleSheet, View } from 'react-native';

import { openPicker } from '../../../core/navigation/openPicker';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { space } from '../../../core/theme/theme';
import { ThemedButton } from '../../buttons/ThemedButton';
import { Page } from '../../page/Page';
import { SearchBox } from '../../search/SearchBox';
import { useKeywordSearch } from '../../search/useKeywordSearch';
import { usePickerAnswer } from '../usePickerAnswer';
import { ChosenChips } from './ChosenChips';
import { SearchResults } from './SearchResults';
import { choiceOf, type SearchChoice, searchTypeOf } from './searchTypes';

/** Lets the broker search for one entry by name. */
export function RadioSearchGarden({ route }: ScreenProps<'RadioSearchGarden'>) {
  const { title, url, params, type, typeText, keywordType, selected, event, roomId, record } = route.params;
  // The field comes from the route here, not from `searchTypeOf` as in `CheckBoxSearchGarden`.
  const search = useKeywordSearch({ path: url, params, field: keywordType });
  // `typeof null` is 'object' too, so `chosen` can be null as well as undefined; the tests below
  // cope with both. A bare id such as '7' leaves `chosen` undefined and becomes `chosenId`, so no
  // chip is shown but tapping that entry still counts as no change.
  const chosen = typeof selected === 'object' ? selected : undefined;
  const chosenId = chosen ? chosen.id : selected;
  const answer = usePickerAnswer(event, { isUnchanged: ({ id }) => id === chosenId });

  // The type's own placeholder wins over `typeText`: `garden` has one, `website` has none and
  // shows `typeText` if given.
  const { placeholder = typeText ?? '请输入关键字' } = searchTypeOf(type);
  const canAdd = type === 'rentalCompany' && route.params.saveRentalCompany;
  // A company that has just been added is also chosen.
  const addCompany = () =>
    openPicker(
      'AddRentalCompany',
      { roomId, record },
      (company: SearchChoice) => void answer({ ...company, type }),
    );

  return (
    <Page
      title={title}
      right={
        canAdd && (
          <ThemedButton type="text" onPress={addCompany}>
            新增
          </ThemedButton>
        )
      }
    >
      <View style={styles.box}>
        <SearchBox placeholder={placeholder} value={search.text} onChangeText={search.setText} />
      </View>
      <ChosenChips chosen={chosen?.id ? [chosen] : []} />
      <SearchResults search={search} type={type} onPress={(row) => void answer(choiceOf(type, row))} />
    </Page>
  );
}

const styles = StyleSheet.create({
  box: { padding: space.medium, paddingBottom: space.small },
});
