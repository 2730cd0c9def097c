/*
 * Draws the filters above the pool of leads: three dropdowns with several choices each, and a
 * checkbox for the leads seen today. It keeps no state of its own. Chosen values and labels come
 * from `filters`, the numbers beside the options from `counts`, and the checkbox from the parent.
 * A tap on an option goes through `MultiSelectPanel` to the filter's `onChange`, and is tracked if
 * it chose the option.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { isWeb } from '../../core/native/platform';
import { colors, text } from '../../core/theme/theme';
import {
  businessType,
  clueLevelList,
  type PoolFilterOption,
  type ShareClueCount,
  transferList,
} from '../../domain/leads/poolLeads';
import { TickMark } from '../../widgets/buttons/TickMark';
import { DropdownFilterBar, TabPane } from '../../widgets/filters/bar/DropdownFilterBar';
import type { useFilters } from '../../widgets/filters/bar/useFilters';
import { MultiSelectPanel } from './MultiSelectPanel';
import type { PoolFilter } from './poolFilter';
import { trackInPool } from './usePoolWork';

type Props = {
  /**
   * The parent calls `useFilters` and passes its result, so the list can use the same filter
   * values as this bar.
   */
  filters: ReturnType<typeof useFilters<PoolFilter>>;
  /** Height of the list, including this bar. */
  height: number;
  /**
   * While it is null or undefined, the options show their labels without a number.
   */
  counts: ShareClueCount | null | undefined;
  isSeen: boolean;
  onToggleSeen: () => void;
};

/**
 * Takes the event first and returns the handler for `onSelect`, so each panel reports under its
 * own event. The label is sent without the count that the row may show.
 */
const tracked = (event: Parameters<typeof trackInPool>[0]) => (option: PoolFilterOption) =>
  trackInPool(event, { 筛选条件: option.label });

/**
 * The name in `panel(...)` picks the filter that a pane edits and matches the pane's `index`. Its
 * result supplies the `value` and `onChange` that the panel requires. A pane with the name of
 * another filter would change that one instead.
 */
export const PoolFilterBar = ({
  filters: { labels, panel },
  height,
  counts,
  isSeen,
  onToggleSeen,
}: Props) => (
  <View style={styles.row}>
    <View style={styles.bar}>
      <DropdownFilterBar height={height} navActionText={labels}>
        <TabPane index="shareClueBusinessTypes" tab="业务类型">
          <MultiSelectPanel
            data={businessType}
            counts={counts?.shareClueRoomTypeCount}
            onSelect={tracked('筛选业务类型')}
            {...panel('shareClueBusinessTypes')}
          />
        </TabPane>
        <TabPane index="transferWays" tab="入池方式">
          <MultiSelectPanel
            data={transferList}
            counts={counts?.shareClueTransferWayCount}
            onSelect={tracked('筛选入池方式')}
            {...panel('transferWays')}
          />
        </TabPane>
        <TabPane index="clueLevels" tab="线索级别">
          <MultiSelectPanel
            data={clueLevelList}
            counts={counts?.shareClueClueLevelCount}
            onSelect={tracked('筛选线索级别')}
            {...panel('clueLevels')}
          />
        </TabPane>
      </DropdownFilterBar>
    </View>
    <Pressable role="checkbox" aria-checked={isSeen} onPress={onToggleSeen} style={styles.seen}>
      <TickMark isChosen={isSeen} size={13} />
      <Text style={styles.seenText}>今日已看</Text>
    </Pressable>
  </View>
);

/**
 * The dropdowns take 78% of the width and the checkbox the rest. Its hairline is drawn here
 * because it stands outside the dropdown bar.
 */
const styles = StyleSheet.create({
  // In a browser the panels open over the list only with this. On an Android it would keep touches from them.
  row: { flexDirection: 'row', backgroundColor: colors.surface, ...(isWeb && { zIndex: 1 }) },
  bar: { width: '78%' },
  seen: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  seenText: { fontSize: text.small, color: colors.text },
});
