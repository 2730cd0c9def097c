/*
 * Shows a list of which one entry can be chosen, and answers at the first tap, without a button to
 * confirm. The answer repeats the `type` and index that the form sent, so that the form can tell
 * which field was meant.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import type { EnumItem } from '../../domain/enumItems';
import { Page } from '../page/Page';
import { ChoiceList } from './ChoiceList';
import { useChoices } from './useChoices';
import { usePickerAnswer } from './usePickerAnswer';

export function SelectPicker({ route }: ScreenProps<'SelectPicker'>) {
  const { title, type, selected, currentIndex: index = 0, hasRemark, event } = route.params;
  const choices = useChoices(route.params);
  // Serves twice: it ticks the row, and it tells `usePickerAnswer` that the answer holds the old
  // id. Both have an `id`, which is all it reads.
  const isChosen = ({ id }: Pick<EnumItem, 'id'>) => id === selected;
  const answer = usePickerAnswer(event, { isUnchanged: isChosen });

  const choose = (item: EnumItem) => {
    const { id, name, code, more } = item;
    // Spreading `false` adds no field. A city gets `code`, a building gets `actualUse` from
    // `more`, and other types get neither.
    const isCity = type === 'city' || type === 'intentionCity';
    void answer({
      id,
      name,
      type,
      index,
      ...(isCity && { code }),
      ...(type === 'building' && { actualUse: more }),
      item,
    });
  };

  // The remark waits for the entries, so it doesn't stand below a loading or failed status.
  return (
    <Page title={title}>
      <ChoiceList
        from={choices}
        isChosen={isChosen}
        onPress={choose}
        footer={hasRemark && choices.items && <Remark />}
      />
    </Page>
  );
}

const Remark = () => (
  <View style={styles.remark}>
    <IconFont name="yiwen" size={15} color={colors.faint} />
    <Text style={styles.text}>若以上内容均不符合请联系楼盘字典部~</Text>
  </View>
);

const styles = StyleSheet.create({
  remark: { flexDirection: 'row', alignItems: 'center', gap: space.tiny, padding: space.medium },
  text: { fontSize: text.small, color: colors.faint },
});
