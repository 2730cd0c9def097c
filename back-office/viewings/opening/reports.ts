import type { BandReportStatus } from '../../../app/domain/viewings/bandReports.ts';
import { atWork, DAY, HOUR } from '../../calendar.ts';
import { BUSIEST } from '../../customers/books.ts';
import type { Office } from '../../office.ts';
import { agentsAt, deskOf } from '../agents.ts';
import type { Report } from '../reports.ts';
import { roomWith } from '../rooms.ts';
import type { Viewing } from '../viewing.ts';

type Known = Pick<Office, 'customers' | 'houses'>;

const closed: BandReportStatus[] = [
  'BAND_REPORT_COMPLETE',
  'BAND_REPORT_EXPIRE',
  'BAND_REPORT_CONFIRM',
  'BAND_REPORT_CANCEL',
];

/** One report for each booked viewing, and many old ones for the busiest customer. */
export function openReports(office: Known, viewings: Viewing[]): Report[] {
  const report = (viewing: Viewing, roomIds: string[], ago: number): Report => {
    const bandReportId = `${viewing.orderId}${String(ago).padStart(2, '0')}`;
    const agents = agentsAt(deskOf(roomWith(office, roomIds[0])));
    const createTime = atWork(Date.now() - ago * 2 * DAY - 2 * HOUR);
    return {
      bandReportId,
      orderId: viewing.orderId,
      bandReportStatus: ago < 2 ? 'APPOINT_BAND_REPORT_LOOK' : closed[ago % closed.length],
      createTime,
      lookTime: ago < 2 ? viewing.time : createTime + DAY,
      roomIds,
      agentId: agents[ago % agents.length].saasPersonId,
      operatorId: viewing.operatorId,
      confirmTime: ago % 4 === 0 && ago ? createTime + HOUR : null,
    };
  };
  return viewings
    .filter(({ bandLookStatus }) => bandLookStatus === 'APPOINT_BAND_LOOK')
    .flatMap((viewing) => {
      const order = office.customers.list.find(({ orderId }) => orderId === viewing.orderId)!;
      const isBusiest = office.customers.list.indexOf(order) === BUSIEST;
      const here = viewing.roomIds.filter(
        (id) => deskOf(roomWith(office, id)) === deskOf(roomWith(office, viewing.roomIds[0])),
      );
      const amount = isBusiest ? 25 : 1;
      order.bandReportStatusCount = Math.min(amount, 2);
      return Array.from({ length: amount }, (_, ago) => report(viewing, here, ago));
    });
}
