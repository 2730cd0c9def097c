/*
 * Shows an outlet's products under a filter bar, with a button that copies the outlet's own facts.
 * The chosen filter and the outlet's id become the fields of a paged query, so a change in the bar
 * leads to another list. Rows that arrive are renamed by offeredRoom before the card draws them.
 * Below them stands the end of the list, or the status view while there are no rows.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PlanShareRoomCard } from '../../../business/houses/rows/PlanShareRoomCard';
import { openCopy } from '../../../business/sharing/openCopy';
import { useMetroFact } from '../../../business/sharing/useMetroFact';
import { APIS } from '../../../core/http/apis';
import type { OutletRecord } from '../../../domain/houses/outlets/outlets';
import { DetailSection } from '../../../widgets/details/DetailSection';
import { ListEnd } from '../../../widgets/lists/ListEnd';
import { usePages } from '../../../widgets/lists/usePages';
import { StatusView } from '../../../widgets/page/status/StatusView';
import { listingQuery, noFilter } from './listingFilter';
import { ListingFilterBar } from './ListingFilterBar';
import { offeredRoom } from './offeredRoom';

/** The products of an outlet, four at a time. */
export function OutletListings({ outlet }: { outlet: OutletRecord }) {
  // Kept here, not in the bar, because the query below needs the same value that the bar shows and
  // changes.
  const [filter, setFilter] = useState(noFilter);
  const products = usePages({ path: APIS.pageDetailData, fields: listingQuery(outlet.id, filter) });
  // The status view needs these apart, while ListEnd takes the whole of products to go on from the
  // pages already loaded.
  const { rows, status, isLoading, refresh } = products;
  const shared = useMetroFact({ sharePageType: 'WEBSITE', shareData: outlet });
  return (
    <DetailSection
      title="房源信息"
      more={{
        text: '复制网点信息',
        icon: 'fuzhi',
        press: () => void openCopy(shared),
      }}
    >
      <ListingFilterBar websiteId={outlet.id} filter={filter} onChange={setFilter} />
      <View style={styles.rows}>
        {rows.map((row) => (
          <PlanShareRoomCard key={row.id} item={offeredRoom(row)} marksPlatformPrice />
        ))}
        {rows.length ? (
          <ListEnd query={products} endText="" hasMoreButton moreText="查看更多" />
        ) : (
          <StatusView small loading={isLoading} status={status} onRetry={refresh} />
        )}
      </View>
    </DetailSection>
  );
}

const styles = StyleSheet.create({
  // Keeps the height while a new list loads, so that the page doesn't jump.
  rows: { minHeight: 240, justifyContent: 'center' },
});
