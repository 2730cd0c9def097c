/*
 * Shows the favourites of one kind as a paged list under a search bar. A submitted keyword becomes
 * a field of the query, and the loaded rows then pass a filter that leaves out the ids in
 * `without`. The caller owns those ids and draws the rows. Two app events make the query load
 * again, so the list follows changes made elsewhere.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppEvent } from '../../../core/events';
import { dragHidesKeyboard } from '../../../core/native/touch/dragHidesKeyboard';
import { sendBuryingPointAndSave } from '../../../core/usage';
import { type ListedHouse, listedId } from '../../../domain/houses/houseRecords';
import type { HouseKind } from '../../../domain/houses/houseTypeTabs';
import { PagedList } from '../../../widgets/lists/PagedList';
import { usePages } from '../../../widgets/lists/usePages';
import { CollectSearchBar } from './CollectSearchBar';
import { favourites } from './favourites';

type Props = HouseKind & {
  /** Ids of rows that are hidden because they are being removed. */
  without?: readonly string[];
  renderRow: (row: ListedHouse) => ReactNode;
};

/** The broker's favourites of one kind, with a search. The screen draws the rows. */
export function CollectList({ leaseTypeEnum, actualUseEnum, without = [], renderRow }: Props) {
  // The lease type decides the extra fields too: RENT sends `imgSize`, while SALE and SHARE send
  // none.
  const { list, fields, changed } = favourites[leaseTypeEnum];
  const [keyword, setKeyword] = useState('');
  const query = usePages({
    path: list,
    fields: { pageSize: 20, ...fields, landTypeEnum: actualUseEnum, keyword },
  });
  useAppEvent(changed, query.reload);
  useAppEvent('refreshHouseList', query.reload);

  function search(next: string) {
    sendBuryingPointAndSave('MY', 'MY_COLLECTION', '搜索收藏房源', { 搜索内容: next });
    // The same keyword again wouldn't change the state, so no new query would start. The refresh
    // makes a repeated search ask the server anyway.
    if (next === keyword) query.refresh();
    else setKeyword(next);
  }

  const rows = query.rows.filter((row) => !without.includes(listedId(row)));
  // If two rows are loaded and both ids are in `without`, the list shows as empty instead of
  // blank. With no loaded rows the query's own status stays, so that a failure isn't shown as an
  // empty result.
  const status = query.rows.length && !rows.length ? 'no-data-search' : query.status;
  return (
    <View style={styles.list}>
      <CollectSearchBar onChangeSearch={search} />
      <PagedList
        query={{ ...query, rows, status }}
        rowKey={listedId}
        renderRow={renderRow}
        separator
        // While rows are being removed, messages about that are more important than the new count.
        countText={without.length ? null : (count) => `共为您找到${count}套房源`}
        endText=""
        {...dragHidesKeyboard}
      />
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
