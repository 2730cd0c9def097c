/*
 * Shows the recommended houses for the customer handed over in the route. It asks for one page of
 * 20 and loads no further ones, and the event `refreshHouseList` repeats the same query.
 */
import { useEffect } from 'react';

import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { globalToast } from '../../core/toast';
import { listedId } from '../../domain/houses/houseRecords';
import { useRecord } from '../../widgets/details/useRecord';
import { ListView } from '../../widgets/lists/ListView';
import { Page } from '../../widgets/page/Page';
import { StatusView } from '../../widgets/page/status/StatusView';
import { houseWish } from './houseWish';
import { RecommendedRoomRow } from './RecommendedRoomRow';

export function RecommendList({ route }: ScreenProps<'RecommendList'>) {
  const fields = { ...houseWish(route.params.orderDetail), currentPage: 1, pageSize: 20 };
  const houses = useRecord(APIS.pageRoomKivForRecommend, fields);
  const { record, isLoading, status, retry } = houses;
  useAppEvent('refreshHouseList', houses.refresh);
  const rooms = record?.items ?? [];

  // The effect depends on the number of rows alone. A refresh from 20 to 18 rows shows the toast
  // again, one that brings 20 again doesn't, and an empty list shows none. The number is that of
  // the loaded rows, not of all matches.
  useEffect(() => {
    if (rooms.length) globalToast.show(`共为您推荐${rooms.length}套房源`);
  }, [rooms.length]);

  return (
    <Page title="推荐配盘">
      <ListView
        rows={rooms}
        rowKey={listedId}
        separator
        renderRow={(room) => <RecommendedRoomRow item={room} />}
        empty={<StatusView status={status || 'no-data-found'} loading={isLoading} onRetry={retry} />}
      />
    </Page>
  );
}
