/*
 * Shows a list with ticks and answers with all ticked entries at once when 完成 is pressed. The form
 * gives ids, which are looked up in the loaded entries to get `before`. A tap stores a new choice
 * made by `toggled`, and `usePickerAnswer` compares the final one with `before`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { space } from '../../core/theme/theme';
import type { EnumItem } from '../../domain/enumItems';
import { ThemedButton } from '../buttons/ThemedButton';
import { Page } from '../page/Page';
import { isChosen, isSameChoice, toggled, tooMuch, unlimited } from './choice';
import { ChoiceList } from './ChoiceList';
import { useChoices } from './useChoices';
import { usePickerAnswer } from './usePickerAnswer';

/** Lets the broker choose up to four entries of a list, or "不限". */
export function CheckboxPicker({ route, navigation }: ScreenProps<'CheckboxPicker'>) {
  const { title, type, selected = [], event } = route.params;
  const choices = useChoices(route.params);

  // Stays undefined until there are entries, so that the list shows its status and not a lone
  // "不限".
  const items = choices.items && [unlimited, ...choices.items];
  // In the order of the form: another order would count as a change to it.
  const before = selected.flatMap((id) => items?.find((item) => item.id === id) ?? []);
  // Undefined until the first tap. Starting the state with `before` would freeze the empty choice
  // of the time before the entries were loaded.
  const [changed, setChanged] = useState<EnumItem[]>();
  const chosen = changed ?? before;

  // An id that is no longer offered is missing from both sides, so it alone doesn't count as a
  // change. After a failed load both sides are empty, and nothing is answered.
  const answer = usePickerAnswer(event, {
    isUnchanged: ({ items: next }) => isSameChoice(next, before),
    check: async ({ items: next }) => tooMuch(next),
  });

  return (
    <Page
      title={title}
      left={
        <ThemedButton type="text" style={styles.cancel} onPress={navigation.goBack}>
          取消
        </ThemedButton>
      }
      right={
        <ThemedButton type="text" onPress={() => void answer({ items: chosen, type })}>
          完成
        </ThemedButton>
      }
    >
      <ChoiceList
        from={{ ...choices, items }}
        several
        isChosen={(item) => isChosen(chosen, item)}
        onPress={(item) => setChanged(toggled(chosen, item, before))}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  cancel: { paddingLeft: space.medium },
});
