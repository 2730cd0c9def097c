import type { Key } from 'react';
import {
  Pressable,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { colors, radius, space, text } from '../../../core/theme/theme';

type Choice = { id: Key | null; name: string };

type Props<One extends Choice> = {
  tabs: readonly One[];
  chosen?: One['id'];
  /** Also called for a tap on the chosen one. */
  onChoose: (tab: One) => void;
  /** From `useChosenInSight`, if the row scrolls. */
  labelAt?: (index: number) => Pick<ViewProps, 'onLayout'>;
  /** Replaces parts of the usual look. */
  look?: { row?: ViewStyle; tab?: ViewStyle; chosen?: ViewStyle; label?: TextStyle; chosenLabel?: TextStyle };
};

/** A row of small boxes with a word each. The chosen one decides what is shown below. */
export const ChoiceTabs = <One extends Choice>({
  tabs,
  chosen,
  onChoose,
  labelAt,
  look = {},
}: Props<One>) => (
  <View role="tablist" style={[styles.row, look.row]}>
    {tabs.map((tab, index) => {
      const isChosen = tab.id === chosen;
      return (
        <Pressable
          key={tab.id}
          role="tab"
          aria-selected={isChosen}
          onPress={() => onChoose(tab)}
          {...labelAt?.(index)}
          style={[styles.tab, look.tab, isChosen && [styles.chosen, look.chosen]]}
        >
          <Text
            numberOfLines={1}
            style={[styles.label, look.label, isChosen && [styles.chosenLabel, look.chosenLabel]]}
          >
            {tab.name}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.small },
  tab: {
    minWidth: 54,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.small,
    backgroundColor: colors.page,
  },
  chosen: { borderColor: colors.active, backgroundColor: colors.surface },
  label: { fontSize: text.normal, color: colors.muted },
  chosenLabel: { color: colors.active },
});
