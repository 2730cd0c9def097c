/*
 * Draws one tab for each entry of `tabs` and counts its items in `sequence`. It keeps no state: a
 * press hands an index to `onOpen`, and the parent answers with another `active`.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { colors } from '../../../core/theme/theme';
import { placeOf, type SequenceItem } from './mediaSequence';

type Tab = { id: string; name: string };
type Props = {
  tabs: readonly Tab[];
  sequence: SequenceItem[];
  active: string;
  onOpen: (index: number) => void;
};

/** The kinds of photos and videos with their numbers. A tap leads to the first of its kind. */
export const MediaTabs = ({ tabs, sequence, active, onOpen }: Props) => (
  <View role="tablist" style={styles.row}>
    {tabs.map(({ id, name }) => {
      // In a sequence of two photos and one video, the video's tab gets `first` 2 and `count` 1.
      // Without items `first` is -1, and `disabled` keeps that from reaching `onOpen`.
      const { first, count } = placeOf(sequence, id);
      return (
        <Pressable
          key={id}
          role="tab"
          aria-selected={id === active}
          disabled={!count}
          hitSlop={6}
          onPress={() => onOpen(first)}
        >
          <Text style={[styles.label, id === active && styles.active]}>{`${name}（${count}）`}</Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', pointerEvents: 'box-none' },
  label: { fontSize: 13, lineHeight: 20, color: '#999' },
  active: { color: colors.surface },
});
