/*
 * Lists the reports of one customer order, ten to a page. The order id picks the reports and also
 * goes to the row of each report, together with the right to change it.
 */
import { useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import type { CustomerOrder } from '../../domain/customers/customerOrder';
import { PagedList } from '../../widgets/lists/PagedList';
import { usePages } from '../../widgets/lists/usePages';
import { BandReportItem } from './BandReportItem';

type Props = { order: CustomerOrder; canChange: boolean };

/** Reports by which the broker announces the customer's visits to leasing agents. */
export function BandReportTab({ order: { orderId }, canChange }: Props) {
  const reports = usePages({ path: APIS.repotItem, fields: { orderId, pageSize: 10 } });
  // Whoever sends this event needs no handle on the list, which stays in charge of its own query.
  useAppEvent('reportRefreshList', reports.reload);
  return (
    <PagedList
      query={reports}
      rowKey="bandReportId"
      countText={null}
      endText=""
      hasMoreButton
      renderRow={(report) => <BandReportItem item={report} orderId={orderId} canChange={canChange} />}
    />
  );
}
