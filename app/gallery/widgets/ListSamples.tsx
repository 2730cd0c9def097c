/*
 * Shows a tab with a paged list for each entry of `lists`, and a last tab with the status views
 * side by side. An entry is spread into HouseList, which starts its own query and passes it to
 * PagedList. Titles and children are built from the same object in the same order, which keeps a
 * title over its own list.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, space, text } from '../../core/theme/theme';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { PagedTabs } from '../../widgets/page/tabs/PagedTabs';
import type { SamplesProps } from '../Samples';

/**
 * These are React keys too, so they must be unique. Loading is missing here because StatusView
 * takes it as a separate prop.
 */
const statuses = [
  'no-data-found',
  'no-data-search',
  'no-data-message',
  'no-data-claim',
  'no-data-notice',
  'no-permission',
  'request-failed',
  'network-error',
  'interrupted',
];

/**
 * The keys are the tab titles, the values the props of HouseList. `as const` keeps each path a
 * literal, as ListProps demands. The last two entries bring about an empty result, with a keyword
 * meant to match nothing, and a failure, with a path that leads nowhere.
 */
const lists = {
  全部: { path: APIS.pageRoom },
  按钮翻页: { path: APIS.pageRoom, hasMoreButton: true },
  没有结果: { path: APIS.pageRoom, fields: { keyword: '无此楼盘' } },
  加载失败: { path: '/nowhere' },
} as const;

/** Lists in each of their states, and everything that can replace the rows. */
export function ListSamples({ title }: SamplesProps) {
  // Positions 0 to 3 are the lists, and 4 is 状态.
  const [tab, setTab] = useState(0);
  return (
    <Page title={title}>
      <PagedTabs tabs={[...Object.keys(lists), '状态']} index={tab} onIndexChange={setTab}>
        {Object.entries(lists).map(([name, source]) => (
          <HouseList key={name} {...source} />
        ))}
        <ScrollView contentContainerStyle={styles.statuses}>
          {statuses.map((status) => (
            <View key={status} style={styles.status}>
              <StatusView status={status} onRetry={() => {}} />
            </View>
          ))}
          <View style={styles.status}>
            <StatusView loading />
          </View>
        </ScrollView>
      </PagedTabs>
    </Page>
  );
}

type ListProps = {
  /**
   * The first literal has to agree with APIS.pageRoom; if that path changes, the spread in
   * ListSamples no longer type-checks until this does too.
   */
  path: '/security/room/room/pageRoom' | '/nowhere';
  fields?: object;
  hasMoreButton?: boolean;
};

/**
 * hasMoreButton is taken out first, so that the query receives just the path and fields; the flag
 * concerns how the list is drawn.
 */
function HouseList({ hasMoreButton, ...source }: ListProps) {
  const houses = usePages(source);
  return (
    <PagedList
      query={houses}
      countText={(count) => `共为您找到${count}套房源`}
      hasMoreButton={hasMoreButton}
      rowKey="roomId"
      separator
      renderRow={({ gardenName, regionName, price }) => (
        <View style={styles.row}>
          <Text style={styles.name}>{gardenName}</Text>
          <Text style={styles.place}>{regionName}</Text>
          <Text style={styles.price}>{price}元/月</Text>
        </View>
      )}
    />
  );
}

/**
 * Half-width cells put two on a row, so nine statuses and the loading view fill five rows.
 */
const styles = StyleSheet.create({
  statuses: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.large, paddingVertical: space.large },
  status: { width: '50%', minHeight: 190 },
  row: { gap: space.tiny, padding: space.medium },
  name: { fontSize: text.medium, color: colors.text },
  place: { fontSize: text.small, color: colors.faint },
  price: { fontSize: text.normal, color: colors.price },
});
