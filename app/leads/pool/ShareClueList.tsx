/*
 * Shows the pool of leads as a paged list under a filter bar, with a line that tells how many
 * numbers can still be looked up today. The filter values and the seen switch together make the
 * query, so a change to either gives `usePages` other fields. Buttons in a row lead into
 * `usePoolWork`, whose state decides whether the call sheet and the tag form are open. Work that
 * changes a row comes back through `reloadQuietly`. With the status `no-permission` the bar and
 * the count are left out, while the list itself is still rendered.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { emit, useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { colors, space } from '../../core/theme/theme';
import { isFigure } from '../../core/tool/numbers';
import { useCoveredHeight } from '../../widgets/filters/bar/useCoveredHeight';
import { useFilters } from '../../widgets/filters/bar/useFilters';
import { PagedList } from '../../widgets/lists/PagedList';
import { useFigures } from '../../widgets/lists/useFigures';
import { usePages } from '../../widgets/lists/usePages';
import { CustomerTagModal } from './CustomerTagModal';
import { noFilter, poolQuery } from './poolFilter';
import { PoolFilterBar } from './PoolFilterBar';
import { ShareClueRow } from './ShareClueRow';
import { usePoolWork } from './usePoolWork';
import { VirtualCallSheet } from './VirtualCallSheet';

/** Leads that were not taken in time. They are open to all brokers. */
export function ShareClueList() {
  // Part of the query, as `isViewToday`. Choosing a filter sets it back to false, so the switch
  // and a newly chosen filter don't stay combined.
  const [isSeen, setIsSeen] = useState(false);
  const filters = useFilters(noFilter, { onChange: () => setIsSeen(false) });
  const leads = usePages({
    path: APIS.buriedpointDetailFormList,
    fields: poolQuery(filters.values, isSeen),
  });
  // Undefined until a page has come. Both counts below get it, which ties them to the loading of
  // the list.
  const loadedAt = leads.lastPage?.loadedAt;
  const { figures: counts } = useFigures(APIS.getShareClueCount, {}, loadedAt);
  // `countAgain` goes to `usePoolWork` as `onLookUp`, because a look-up uses up one of the numbers
  // that are left.
  const { figures: left, countAgain } = useFigures(APIS.getClueContactRecordCount, {}, loadedAt);
  const { lookUp, takeOver, call, tagging } = usePoolWork({
    onChange: leads.reloadQuietly,
    onLookUp: countAgain,
  });
  useAppEvent('refreshList', leads.reloadQuietly);

  // Clears the filters before it sets the switch. In the other order, a change reported by `clear`
  // would put `isSeen` back to false and undo the tap.
  function toggleSeen() {
    filters.clear();
    setIsSeen(!isSeen);
    emit('closeTab');
  }

  const { height, onLayout } = useCoveredHeight();
  return (
    <View style={styles.page} onLayout={onLayout}>
      {leads.status !== 'no-permission' && (
        <>
          <PoolFilterBar {...{ filters, height, counts, isSeen }} onToggleSeen={toggleSeen} />
          {isFigure(left) && (
            <Text style={styles.left}>
              今日还可查看<Text style={styles.count}>{left}</Text>条线索号码
            </Text>
          )}
        </>
      )}
      <PagedList
        query={leads}
        rowKey="id"
        endText="没有更多数据了"
        renderRow={(lead) => (
          <ShareClueRow
            item={lead}
            onTag={() => tagging.begin(lead)}
            onLookUp={() => void lookUp(lead)}
            onTakeOver={() => void takeOver(lead)}
          />
        )}
      />
      <VirtualCallSheet
        visible={call.isOpen}
        virtualNumber={call.number}
        onCall={() => void call.start()}
        onClose={call.cancel}
      />
      {tagging.lead && (
        <CustomerTagModal
          key={tagging.lead.id}
          visible={tagging.isOpen}
          isSudden={tagging.isSudden}
          lead={tagging.lead}
          onCancel={tagging.cancel}
          onSaved={tagging.finish}
          tellOthers={leads.reloadQuietly}
          onTakeOver={() => void takeOver(tagging.lead!)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  left: { paddingHorizontal: space.medium, fontSize: 13, lineHeight: 38, color: colors.muted },
  count: { color: colors.danger },
});
