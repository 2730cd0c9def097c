import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { colors, radius, space } from '../../core/theme/theme';
import type { NoticeType } from '../../domain/workbench/notices';

type Props = {
  types: readonly NoticeType[];
  chosen?: string;
  onChoose: (type: NoticeType) => void;
  /** All of them in rows of four, in place of one row that scrolls. */
  isGrid?: boolean;
};

/** The types of notices, one of which is shown. */
export function NoticeTypeTabs({ types, chosen, onChoose, isGrid = false }: Props) {
  const look = isGrid ? grid : strip;
  const tabs = types.map((type) => {
    const isChosen = type.id === chosen;
    return (
      <Pressable
        key={type.id}
        role="tab"
        aria-selected={isChosen}
        onPress={() => onChoose(type)}
        style={[styles.tab, look.tab, isChosen && look.chosen]}
      >
        <Text numberOfLines={1} style={[styles.label, isChosen && look.chosenLabel]}>
          {type.name}
        </Text>
      </Pressable>
    );
  });
  if (isGrid) {
    return (
      <View role="tablist" style={grid.tabs}>
        {tabs}
      </View>
    );
  }
  return (
    <ScrollView
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={strip.window}
      contentContainerStyle={strip.tabs}
    >
      {tabs}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  tab: {
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.small,
    backgroundColor: colors.page,
  },
  label: { fontSize: 13, color: colors.muted },
});

const strip = StyleSheet.create({
  // The tabs leave the card at its edges.
  window: { flexGrow: 0, marginTop: 12, marginHorizontal: -space.medium },
  tabs: { gap: 10, paddingHorizontal: space.medium },
  tab: { minWidth: 65, paddingHorizontal: 8, borderWidth: 1, borderColor: colors.page },
  chosen: { borderColor: colors.active, backgroundColor: colors.surface },
  chosenLabel: { fontWeight: 'bold', color: colors.active },
});

const grid = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: space.medium },
  tab: { width: '22.6%', paddingHorizontal: 2 },
  chosen: { backgroundColor: colors.active },
  chosenLabel: { color: colors.surface },
});
