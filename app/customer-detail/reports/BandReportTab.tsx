import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { BandReportItem } from './BandReportItem';

/** Reports by which the broker announces the customer's visits to leasing agents. */
export function BandReportTab({ order: { orderId } }: { order: CustomerOrder }) {
  const reports = usePages({ path: APIS.repotItem, fields: { orderId, pageSize: 10 } });
  useAppEvent('reportRefreshList', reports.refresh);
  return (
    <PagedList
      query={reports}
      rowKey="bandReportId"
      countText={null}
      endText=""
      hasMoreButton
      renderRow={(report) => <BandReportItem item={report} />}
    />
  );
}
