/*
 * Lists the houses of the page type `myMaintain`, with two amounts above them. An answer from the
 * search raises `clearings`, which is the key of the list, so React replaces the list with a new
 * one. `Amounts` is its child and is mounted anew too, but its query result lives in the query
 * cache and can outlast that.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { useAppEvent } from '../core/events';
import { APIS } from '../core/http/apis';
import { get } from '../core/http/request';
import { openPicker } from '../core/navigation/openPicker';
import { colors, space, text } from '../core/theme/theme';
import { Page } from '../widgets/page/Page';
import { HeaderSearchBox } from '../widgets/search/HeaderSearchBox';
import { FilteredHouses } from './lists/FilteredHouses';

/** The houses that the broker keeps up to date. */
export function HouseList() {
  const [clearings, setClearings] = useState(0);
  const search = () =>
    openPicker('HouseSearch', { pageType: 'myMaintain' }, () => setClearings((count) => count + 1));

  return (
    <Page box={<HeaderSearchBox text="大厦名/包租公司/房源编码" onPress={search} />}>
      <FilteredHouses key={clearings} isBrief lease="RENT" pageType="myMaintain">
        <Amounts />
      </FilteredHouses>
    </Page>
  );
}

/** How many of these houses need an update. */
function Amounts() {
  const { data, isLoadingError, refetch } = useQuery({
    queryKey: ['maintained amounts'],
    // Passing the signal on lets the query cancel a request whose result is no longer wanted.
    queryFn: ({ signal }) => get(APIS.getMyMaintainAmount, {}, signal),
  });
  useAppEvent('refreshHouseList', () => void refetch());
  // True only if the very first load failed. When a later refetch fails, the earlier amounts stay
  // on screen. During the first load the labels stand there without a number.
  if (isLoadingError) return null;
  return (
    <View style={styles.amounts}>
      <Text style={styles.text}>待维护：{data?.toMaintainAmount ?? ''}</Text>
      <Text style={styles.text}>维护延迟：{data?.maintainDelayAmount ?? ''}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  amounts: {
    flexDirection: 'row',
    gap: space.large,
    paddingVertical: space.small,
    paddingHorizontal: space.medium,
    backgroundColor: colors.page,
  },
  text: { fontSize: text.small, color: colors.muted },
});
