/*
 * Shows the entries fetched through useChoices and answers with those that are picked. Rows and
 * taps work on the listed entries, while `all`, `before` and `chosen` hold the form that
 * pickedEntry makes of them, with ids as strings. Without `multiple` a tap on an open entry
 * answers at once; with it, taps only change `chosen`, and 完成 sends that. Both ways go through the
 * same `answer`, which carries the check of objectionTo.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { ListView } from '../../widgets/lists/ListView';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { isChosen, isSameChoice, toggled } from '../../widgets/pickers/choice';
import { useChoices } from '../../widgets/pickers/useChoices';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { EntryRow } from './EntryRow';
import { isOpen, type ListedEntry, objectionTo, type PickedEntry, pickedEntry } from './floorPicker';

/** Picks the floors of a house, or the trades that suit a shop. */
export function CheckboxPickerFloor({ route, navigation }: ScreenProps<'CheckboxPickerFloor'>) {
  const { title, type, multiple, selected = [], event } = route.params;
  const isFloor = type === 'floor';
  const choices = useChoices(route.params);

  const listed = (choices.items ?? []) as readonly ListedEntry[];
  const all = listed.map((entry) => pickedEntry(entry, isFloor));
  // Follows the order of `selected` and drops an id that the list doesn't contain. An id may be a
  // number, so 5 is compared as "5". Empty until the list has arrived.
  const before = selected.flatMap((id) => all.filter((entry) => entry.id === String(id)));
  // Undefined until the first change, so `chosen` follows `before` when the list arrives late. An
  // emptied choice is [], which `??` keeps, so the earlier choice doesn't come back.
  const [changed, setChanged] = useState<readonly PickedEntry[]>();
  const chosen = changed ?? before;
  const hasAll = chosen.length === all.length;
  // The limit in objectionTo holds for plain lists too: 全选 may mark more than 30 trades, and the
  // objection comes only with 完成.
  const answer = usePickerAnswer(event, {
    isUnchanged: ({ items }) => isSameChoice(items, before),
    check: async ({ items }) => objectionTo(items, isFloor),
  });

  const isOffice = route.params.roomPropertyRightTypeEnum === 'SHAEWDOFFICE';
  // A closed entry does nothing in single choice. With `multiple` it can't be added, but one that
  // is already in `chosen` can still be taken out.
  function tap(listedEntry: ListedEntry) {
    const entry = pickedEntry(listedEntry, isFloor);
    const mayChoose = isOpen(listedEntry, route.params);
    if (!multiple) return mayChoose && void answer({ items: [entry], type });
    if (mayChoose || isChosen(chosen, entry)) setChanged(toggled(chosen, entry, before));
  }

  return (
    <Page
      title={title}
      left={
        <ThemedButton type="text" style={styles.cancel} onPress={() => navigation.goBack()}>
          取消
        </ThemedButton>
      }
      right={
        <ThemedButton type="text" onPress={() => void answer({ items: chosen, type })}>
          完成
        </ThemedButton>
      }
    >
      <ListView
        rows={listed}
        rowKey={({ id }) => String(id)}
        separator
        header={
          all.length > 0 && (
            <>
              {!isFloor && (
                <View style={styles.all}>
                  <EntryRow name="全选" isChosen={hasAll} onPress={() => setChanged(hasAll ? [] : all)} />
                </View>
              )}
              {isFloor && isOffice && <OfficeRemark />}
            </>
          )
        }
        renderRow={(entry) => (
          <EntryRow
            name={entry.name}
            use={isFloor ? entry.actualUse : undefined}
            isChosen={isChosen(chosen, { id: String(entry.id) })}
            isGrey={!isOpen(entry, route.params)}
            onPress={() => tap(entry)}
          />
        )}
        empty={<StatusView status={choices.status} loading={choices.isLoading} onRetry={choices.retry} />}
      />
    </Page>
  );
}

const OfficeRemark = () => (
  <View style={styles.remark}>
    <IconFont name="yiwen" size={15} color={colors.faint} />
    <Text style={styles.remarkText}>产权类型为“共享办公”的房源仅可选择房产用途为“写字楼”的楼层</Text>
  </View>
);

const styles = StyleSheet.create({
  all: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  cancel: { paddingLeft: space.medium },
  remark: { flexDirection: 'row', alignItems: 'center', gap: space.tiny, padding: space.medium },
  remarkText: { flex: 1, fontSize: text.small, color: colors.faint },
});
