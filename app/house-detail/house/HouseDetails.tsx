import { HouseBasicInfo } from '../../business/houses/detail/HouseBasicInfo';
import { HouseTitleBlock } from '../../business/houses/detail/HouseTitleBlock';
import { summaryOf } from '../../business/houses/detail/titleFacts';
import { emit, useAppEvent } from '../../core/events';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { DetailPage } from '../../widgets/details/DetailPage';
import { DetailSection } from '../../widgets/details/DetailSection';
import { useRecord } from '../../widgets/details/useRecord';
import { HouseMedia } from './HouseMedia';
import { leases } from './leases';

/** Everything about one house for rent or for sale, and all that the broker can do with it. */
export function HouseDetails({ route }: ScreenProps<'HouseDetails' | 'SellHouseDetails'>) {
  const lease = leases[route.name === 'HouseDetails' ? 'RENT' : 'SALE'];
  const query = useRecord(lease.record, { roomId: route.params.roomId, imgSize: '750x556' });
  const { record } = query;
  useAppEvent(lease.changed, (actualUse) => {
    query.refreshAll();
    emit('OrderTake');
    emit('refreshHouseList', actualUse);
  });

  return (
    <DetailPage
      query={query}
      title={record?.gardenName}
      subtitle={record ? summaryOf(record) : ''}
      media={(house) => <HouseMedia house={house} />}
    >
      {(house) => (
        <>
          <DetailSection tab="房源">
            <HouseTitleBlock house={house} />
          </DetailSection>
          <HouseBasicInfo house={house} onLook={query.change} onCopy={() => {}} />
        </>
      )}
    </DetailPage>
  );
}
