/*
 * Draws a scrolling column of types as tabs, headed by an entry for all of them. It holds no
 * state: the parent passes the chosen id and hears of a tap through onChoose, so the mark moves
 * only when the parent passes the new id back.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';

type Props = {
  types: readonly { id: string; name: string }[];
  /** Empty for all types. */
  chosen: string;
  /**
   * Runs for a tap on the type that is already chosen, too.
   */
  onChoose: (id: string) => void;
};

/**
 * Goes through the same comparison with `chosen` as the other types, so it needs no special case
 * when drawn. Ids also serve as keys and must differ from each other.
 */
const all = { id: '', name: '全部' };

/** The types of a list. Hidden if there are none, and the list then shows everything. */
export const TypeColumn = ({ types, chosen, onChoose }: Props) => (
  <ScrollView role="tablist" scrollsToTop={false} showsVerticalScrollIndicator={false} style={styles.column}>
    {(types.length ? [all, ...types] : []).map(({ id, name }) => {
      const isChosen = id === chosen;
      return (
        <Pressable
          key={id}
          role="tab"
          aria-selected={isChosen}
          onPress={() => onChoose(id)}
          style={[styles.type, isChosen && styles.chosen]}
        >
          {isChosen && <View style={styles.mark} />}
          <Text style={[styles.name, isChosen && styles.chosenName]}>{name}</Text>
        </Pressable>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  column: { flex: 1, backgroundColor: colors.page },
  type: {
    minHeight: 50,
    justifyContent: 'center',
    paddingVertical: space.small,
    paddingHorizontal: space.small,
  },
  chosen: { backgroundColor: colors.surface },
  mark: { position: 'absolute', left: 0, width: 3, height: 14, backgroundColor: colors.active },
  name: { textAlign: 'center', fontSize: 13, color: colors.muted },
  chosenName: { fontSize: text.medium, fontWeight: 'bold', color: colors.text },
});
