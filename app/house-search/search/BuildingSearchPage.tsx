/*
 * Edits the towers, floors and room number to which the search for a building is limited. The page
 * works on its own copy of the narrowing, every field changes that copy through `change`, and
 * `submit` checks the floors before it answers the opener. The box for the towers only opens and
 * closes the list, while the list does the choosing. Both read the same chosen towers, so they
 * can't disagree.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { passedByTab } from '../../core/native/mouse-and-keys/passedByTab';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { IconFont } from '../../core/theme/IconFont';
import { colors, radius, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { arrayAddAnDel } from '../../core/tool/arrays';
import { EnterContext } from '../../core/typing/EnterContext';
import { TextEntry } from '../../core/typing/TextEntry';
import { ThemedButton } from '../../widgets/buttons/ThemedButton';
import { RangeInput } from '../../widgets/filters/ranges/RangeInput';
import { rangeFault } from '../../widgets/filters/ranges/rangeRules';
import { Page } from '../../widgets/page/Page';
import { usePickerAnswer } from '../../widgets/pickers/usePickerAnswer';
import { useFailureToast } from '../../widgets/search/useFailureToast';
import { BuildingSelectBox } from './BuildingSelectBox';
import type { Narrowing } from './narrowing';
import { TowerList, useTowers } from './TowerList';

/** Limits a search for buildings to some towers, floors or a room. */
export function BuildingSearchPage({ route }: ScreenProps<'BuildingSearchPage'>) {
  const { params: search, narrowing: old, event } = route.params;
  const answer = usePickerAnswer(event);
  // A draft: the opener learns of changes only through `submit`, so leaving the page without it
  // keeps the old narrowing.
  const [narrowing, setNarrowing] = useState(old);
  const { towers = [], minFloor, maxFloor, roomNumber = '' } = narrowing;
  // Merges into the narrowing of this render, so one event must make one call: of two, the second
  // would undo the first. Both floors therefore go in together. Clearing has to name its fields,
  // as an empty part would change nothing.
  const change = (part: Narrowing) => setNarrowing({ ...narrowing, ...part });
  // Held by the page because the list is unmounted whenever it closes. The towers outlast that,
  // and a failure is reported even while the list is closed.
  const allTowers = useTowers(search);
  useFailureToast(allTowers.error);
  const [isListOpen, setIsListOpen] = useState(false);

  // Shared by the button, the floor inputs and the search key of the room number. A fault is
  // itself the text to show, and then nothing is answered. The room number loses its outer spaces:
  // " 1203 " is answered as "1203", and one of spaces only as "", the same as a cleared one.
  function submit() {
    const fault = rangeFault([minFloor, maxFloor], { integer: true });
    if (fault) globalToast.show(fault);
    else void answer({ ...narrowing, roomNumber: roomNumber.trim() });
  }

  // Pressing a tower leaves the list open, so several can be chosen in a row. It closes through
  // its own `onClose` or another tap on the box.
  return (
    <Page
      title="搜索楼栋"
      right={
        <ThemedButton type="text" onPress={submit}>
          搜索
        </ThemedButton>
      }
    >
      <Row label="楼栋" onClear={() => change({ towers: [] })}>
        <BuildingSelectBox value={towers} open={isListOpen} onOpen={setIsListOpen} />
      </Row>
      <Row label="楼层" onClear={() => change({ minFloor: '', maxFloor: '' })}>
        <EnterContext value={submit}>
          <RangeInput
            border
            integer
            rangeSeparator="-"
            placeholders={['最低', '最高']}
            value={[minFloor, maxFloor]}
            onChange={([low, high]) => change({ minFloor: low, maxFloor: high })}
          />
        </EnterContext>
      </Row>
      <Row label="房号" onClear={() => change({ roomNumber: '' })}>
        <TextEntry
          style={styles.input}
          placeholder="请输入房号"
          placeholderTextColor={colors.faint}
          maxLength={20}
          value={roomNumber}
          onChangeText={(typed) => change({ roomNumber: typed })}
          returnKeyType="search"
          onSubmitEditing={submit}
        />
      </Row>
      {isListOpen && (
        <TowerList
          towers={allTowers}
          value={towers}
          onPress={(tower) => change({ towers: arrayAddAnDel(towers, tower, 'id') })}
          onClose={() => setIsListOpen(false)}
        />
      )}
    </Page>
  );
}

type RowProps = { label: string; onClear: () => void; children: ReactNode };

/**
 * The label also names the icon for screen readers, such as "清空楼层" for "楼层". The icon is only 16
 * wide, and the slop of 12 on either side makes 40 to tap.
 */
const Row = ({ label, onClear, children }: RowProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.control}>{children}</View>
    <Pressable
      role="button"
      accessibilityLabel={`清空${label}`}
      hitSlop={12}
      onPress={onClear}
      {...passedByTab}
    >
      <IconFont name="lajitong" size={16} color={colors.faint} />
    </Pressable>
  </View>
);

/**
 * `paddingVertical: 0` matters in the input: Android gives text inputs a padding of their own,
 * which would cut off the text at a height of 30.
 */
const styles = StyleSheet.create({
  row: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingHorizontal: space.medium,
  },
  label: { fontSize: text.medium, color: colors.text },
  control: { flex: 1 },
  input: {
    height: 30,
    paddingVertical: 0,
    paddingHorizontal: space.small,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.faint,
    borderRadius: radius.small,
    fontSize: text.normal,
    color: colors.text,
  },
});
