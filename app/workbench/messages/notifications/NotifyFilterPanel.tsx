import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { space } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import type { NotifyRoomType } from '../../../domain/workbench/notifications';
import { ThemedButton } from '../../../widgets/buttons/ThemedButton';
import { DropPanel } from '../DropPanel';
import { PanelRow } from '../PanelRow';
import { ALL, toggled } from './notifyFilter';

type Props = {
  types: readonly NotifyRoomType[];
  chosen: readonly string[];
  /** Several are marked first and taken with "确定"; one is taken at once. */
  hasSeveral: boolean;
  onChoose: (keys: string[]) => void;
  onClose: () => void;
};

/** What the notifications of a category can be narrowed to. */
export function NotifyFilterPanel({ types, chosen, hasSeveral, onChoose, onClose }: Props) {
  const [marks, setMarks] = useState(chosen);

  function press(key: string) {
    if (hasSeveral && key !== ALL) setMarks(toggled(marks, key));
    else onChoose([key]);
  }
  function confirm() {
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
      {hasSeveral && (
        <View style={styles.buttons}>
          <ThemedButton width="auto" style={styles.button} onPress={() => onChoose([ALL])}>
            重置
          </ThemedButton>
          <ThemedButton type="highlight" width="auto" style={styles.button} onPress={confirm}>
            确定
          </ThemedButton>
        </View>
      )}
    </DropPanel>
  );
}

const styles = StyleSheet.create({
  rows: { flexGrow: 0, flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: 12, padding: space.medium },
  button: { flexGrow: 1, flexBasis: 0, alignSelf: 'auto' },
});
