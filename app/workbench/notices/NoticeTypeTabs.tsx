/*
 * Shows the notice types as tabs, either as a grid or as a strip that scrolls sideways. Both draw
 * the same ChoiceTabs and differ in their styles; the strip also keeps track of where the chosen
 * tab lies. The choice itself belongs to the parent.
 */
import { StyleSheet } from 'react-native';

import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space } from '../../core/theme/theme';
import type { NoticeType } from '../../domain/workbench/notices';
import { ChoiceTabs } from '../../widgets/page/tabs/ChoiceTabs';
import { useChosenInSight } from '../../widgets/page/tabs/useChosenInSight';

type Props = {
  types: readonly NoticeType[];
  chosen?: string;
  onChoose: (type: NoticeType) => void;
  /** Shows all types in rows of four instead of one row that scrolls. */
  isGrid?: boolean;
};

export function NoticeTypeTabs({ types, isGrid = false, ...choice }: Props) {
  if (isGrid) return <ChoiceTabs tabs={types} look={grid} {...choice} />;
  return <Strip types={types} {...choice} />;
}

function Strip({ types, ...choice }: Omit<Props, 'isGrid'>) {
  // The margin and gap given here must equal those in `look`, or the computed position of a tab
  // would be off. An unknown or missing choice gives -1 from findIndex, which becomes the first
  // tab.
  const { strip, labelAt } = useChosenInSight({
    tabs: types.map(({ name }) => name),
    activeTab: Math.max(
      types.findIndex(({ id }) => id === choice.chosen),
      0,
    ),
    margin: space.medium,
    gap: GAP,
  });
  return (
    <ScrollView {...strip} horizontal showsHorizontalScrollIndicator={false} style={styles.window}>
      <ChoiceTabs tabs={types} labelAt={labelAt} look={look} {...choice} />
    </ScrollView>
  );
}

const GAP = 10;

const styles = StyleSheet.create({
  // The tabs scroll up to the edges of the card.
  window: { flexGrow: 0, marginTop: 12, marginHorizontal: -space.medium },
});

const look = StyleSheet.create({
  row: { gap: GAP, paddingHorizontal: space.medium },
  tab: { minWidth: 65, paddingHorizontal: 8 },
  label: { fontSize: 13 },
  chosenLabel: { fontWeight: 'bold' },
});

/**
 * Four tabs take 4 × 22.8 = 91.2 percent and leave the rest for the gaps. A fifth would need 114
 * and wraps.
 */
const grid = StyleSheet.create({
  row: { flexWrap: 'wrap', gap: space.small, padding: space.medium },
  // Four fit into a row, also on narrow phones.
  tab: { width: '22.8%', paddingHorizontal: 2, borderWidth: 0 },
  chosen: { backgroundColor: colors.active },
  label: { fontSize: 13 },
  chosenLabel: { color: colors.surface },
});
