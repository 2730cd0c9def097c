/*
 * Keeps the values of a search form and whether it is unfolded. The rows and the function that
 * turns the values into a query come from the parent, which also gets the finished query and runs
 * it.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { colors, space } from '../../../../core/theme/theme';
import { EnterContext } from '../../../../core/typing/EnterContext';
import { FoldToggle } from '../../../../widgets/buttons/FoldToggle';
import { FormRows } from '../../../../widgets/forms/FormRows';
import { FooterButtons } from '../../../../widgets/forms/page/FooterButtons';
import { useForm } from '../../../../widgets/forms/useForm';
import { anyRoom, type RoomSearchFields } from './wantedRoom';

type Props<Query> = { search: RoomSearchFields<Query>; onSearch: (query: Query) => void };

/** Filters the list below. It folds up after a search. */
export function BandLookRoomSearchForm<Query>({ search: { rows, query }, onSearch }: Props<Query>) {
  // The values live outside the part that folds away, so they are still there when it unfolds.
  // `reset` changes only the form; the results stay until the next search.
  const { form, change, reset } = useForm(anyRoom);
  const [isUnfolded, setIsUnfolded] = useState(true);

  // Serves both the button and the `EnterContext`, so both ways hide the keyboard and fold the
  // form.
  function searchForm() {
    Keyboard.dismiss();
    onSearch(query(form));
    setIsUnfolded(false);
  }

  return (
    <View>
      {isUnfolded && (
        <View style={styles.form}>
          <EnterContext value={searchForm}>
            <FormRows rows={rows} form={form} onChange={change} />
          </EnterContext>
          <FooterButtons
            buttons={[
              { text: '清空', isMinor: true, onPress: reset },
              { text: '查询', onPress: searchForm },
            ]}
          />
        </View>
      )}
      <FoldToggle visible={isUnfolded} onChangeAllow={setIsUnfolded} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: space.medium, backgroundColor: colors.surface },
});
