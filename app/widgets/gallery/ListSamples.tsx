/*
 * Draws a sample page around one paged list that is loaded by `usePages`, with the status views
 * side by side in its header. The button in the header switches `keyword` between empty and a name
 * that should find nothing. The keyword goes into the query's fields, and the query goes to
 * `PagedList`, so one tap leads to the empty list and the next one back to the rows.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { APIS } from '../../core/http/apis';
import { colors, space, text } from '../../core/theme/theme';
import { ThemedButton } from '../buttons/ThemedButton';
import { PagedList } from '../lists/PagedList';
import { StatusView } from '../lists/StatusView';
import { usePages } from '../lists/usePages';
import { Page } from '../page/Page';
import type { SamplesProps } from './Samples';

/**
 * Each one is both the key and the `status` of a sample, so none may stand here twice.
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
];

/**
 * What the page uses of a row: `roomId` as its key, the others as text.
 */
type House = { roomId: string; gardenName: string; regionName: string; price: number };

/** A list of the server, whole and narrowed down to nothing, and all that can stand in its place. */
export function ListSamples({ title }: SamplesProps) {
  const [keyword, setKeyword] = useState('');
  const houses = usePages<House>({ path: APIS.pageRoom, fields: { keyword } });

  // The samples get an `onRetry` that does nothing, so a tap on one of them doesn't load the list
  // below.
  return (
    <Page title={title}>
      <PagedList
        query={houses}
        countText={(count) => `共为您找到${count}套房源`}
        rowKey="roomId"
        separator
        header={
          <>
            <ScrollView horizontal contentContainerStyle={styles.statuses}>
              <StatusView loading />
              {statuses.map((status) => (
                <StatusView key={status} status={status} onRetry={() => {}} />
              ))}
            </ScrollView>
            <ThemedButton type="text" onPress={() => setKeyword(keyword ? '' : '无此楼盘')}>
              {keyword ? '显示全部房源' : '搜索不存在的楼盘'}
            </ThemedButton>
          </>
        }
        renderRow={({ gardenName, regionName, price }) => (
          <View style={styles.row}>
            <Text style={styles.name}>{gardenName}</Text>
            <Text style={styles.place}>{regionName}</Text>
            <Text style={styles.price}>{price}元/月</Text>
          </View>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  statuses: { gap: space.large, padding: space.medium },
  row: { gap: space.tiny, padding: space.medium },
  name: { fontSize: text.medium, color: colors.text },
  place: { fontSize: text.small, color: colors.faint },
  price: { fontSize: text.normal, color: colors.price },
});
