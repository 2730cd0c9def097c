/*
 * Lets the broker narrow the notifications by type. With `hasSeveral`, ticks gather in `marks`
 * until they are confirmed; otherwise a press goes straight to `onChoose`.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ScrollView } from '../../../core/theme/ScrollView';
import { globalToast } from '../../../core/toast';
import type { NotifyRoomType } from '../../../domain/workbench/notifications';
import { FilterPanelFooter } from '../../../widgets/filters/bar/FilterPanelFooter';
import { DropPanel } from '../DropPanel';
import { PanelRow } from '../PanelRow';
import { ALL, toggled } from './notifyFilter';

type Props = {
  types: readonly NotifyRoomType[];
  chosen: readonly string[];
  /** Several choices need "确定". A single one applies at once. */
  hasSeveral: boolean;
  onChoose: (keys: string[]) => void;
  onClose: () => void;
};

/** The filter for the notifications of a category. */
export function NotifyFilterPanel({ types, chosen, hasSeveral, onChoose, onClose }: Props) {
  // Copied from `chosen` on mounting. `MessageList` unmounts the panel on closing, so unconfirmed
  // ticks are forgotten.
  const [marks, setMarks] = useState(chosen);

  // ALL applies at once in both modes. With several allowed, pressing b while a is marked gives a
  // and b, and waits for the footer.
  function press(key: string) {
    if (hasSeveral && key !== ALL) setMarks(toggled(marks, key));
    else onChoose([key]);
  }
  function confirm() {
    // Unticking the last type leaves no marks. The panel then stays open with a hint.
    if (marks.length) onChoose([...marks]);
    else globalToast.show('请勾选最少一个类型');
  }

  return (
    <DropPanel onClose={onClose}>
      <ScrollView style={styles.rows}>
        <PanelRow name="全部动态" isMarked={marks.includes(ALL)} onPress={() => press(ALL)} />
        {types.map(({ notifyRoomTypeEnum: key, notifyRoomTypeEnumDesc: name, count }) => (
          <PanelRow
            key={key}
            name={name}
            detail={`${count}条`}
            hasTick={hasSeveral}
            isMarked={marks.includes(key)}
            onPress={() => press(key)}
          />
        ))}
      </ScrollView>
      {hasSeveral && <FilterPanelFooter onReset={() => onChoose([ALL])} onOk={confirm} />}
    </DropPanel>
  );
}

/**
 * Shrinking makes a long list scroll and leaves room for the footer within the panel's maximum
 * height.
 */
const styles = StyleSheet.create({
  rows: { flexGrow: 0, flexShrink: 1 },
});
