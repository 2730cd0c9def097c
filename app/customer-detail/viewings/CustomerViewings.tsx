/*
 * Lists the viewings of an order, either as a short preview inside another screen or as the full
 * list, and refreshes them on the event BandLookRefresh.
 */
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { push } from '../../core/navigation/navigation';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { ViewingRow } from './ViewingRow';

const SHOWN = 5;

type Props = {
  order: CustomerOrder;
  /** Shows only the latest ones, and a button for all. */
  isPreview?: boolean;
};

export function CustomerViewings({ order, isPreview = false }: Props) {
  const viewings = usePages({
    path: APIS.pageBandLook,
    fields: { orderId: order.orderId, pageSize: isPreview ? SHOWN : 20 },
    emptyStatus: 'no-data-found',
  });
  useAppEvent('BandLookRefresh', viewings.refresh);

  // With 5 viewings the preview has no button, with 6 it has one. The count must cover more than
  // the loaded page, which holds at most 5 in a preview.
  const hasMore = isPreview && viewings.recordCount > SHOWN;
  return (
    <PagedList
      query={viewings}
      rowKey="bandLookId"
      countText={null}
      endText=""
      openAll={hasMore ? () => push('BandLookList', { orderDetail: order }) : undefined}
      renderRow={(viewing) => <ViewingRow viewing={viewing} order={order} isPreview={isPreview} />}
    />
  );
}
