import { emit, useAppEvent } from '../../core/events';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { DetailPage } from '../../widgets/details/DetailPage';
import { useRecord } from '../../widgets/details/useRecord';
import { leases } from './leases';

/** Everything about one house for rent or for sale, and all that the broker can do with it. */
export function HouseDetails({ route }: ScreenProps<'HouseDetails' | 'SellHouseDetails'>) {
  const lease = leases[route.name === 'HouseDetails' ? 'RENT' : 'SALE'];
  const query = useRecord(lease.record, { roomId: route.params.roomId, imgSize: '750x556' });
  useAppEvent(lease.changed, (actualUse) => {
    query.refreshAll();
    emit('OrderTake');
    emit('refreshHouseList', actualUse);
  });

  return (
    <DetailPage query={query} title={query.record?.gardenName}>
      {() => null}
    </DetailPage>
  );
}
