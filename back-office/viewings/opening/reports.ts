/*
 * Derives the reports to building agents from viewings that already exist. For each customer,
 * `reportsOf` splits his viewings by desk, and `missedBy` adds earlier, failed visits for the
 * busiest one. The result is sorted and numbered, and the number of open reports is written to the
 * customer. Viewings need their final ids and times beforehand, since dice and dates are taken
 * from them.
 */
import { DAY, HOUR, MINUTE } from '../../calendar.ts';
import { BUSIEST } from '../../customers/books.ts';
import { diceOf } from '../../invention/dice.ts';
import type { Office } from '../../office.ts';
import { agentsAt, deskOf } from '../agents.ts';
import { isOpen, type Report } from '../reports.ts';
import { idOf, roomWith } from '../rooms.ts';
import type { Viewing } from '../viewing.ts';

type Known = Pick<Office, 'customers' | 'houses'>;

/** So many reports has the busiest customer. */
const MOST = 25;

/** A viewing is announced to the agents of each building when it is booked. Soon before it they have confirmed it. */
function reportsOf(office: Known, viewing: Viewing): Omit<Report, 'bandReportId'>[] {
  const rooms = viewing.roomIds.map((id) => roomWith(office, id));
  const isDone = viewing.bandLookStatus === 'COMPLETE_BAND_LOOK';
  // Two hours either way count as soon, but a completed viewing is tested first and stays
  // complete.
  const isSoon = Math.abs(viewing.time - Date.now()) < 2 * HOUR;
  // One report for each desk: rooms at desks A, A and B give two reports, the first with two
  // rooms.
  return [...new Set(rooms.map(deskOf))].map((desk) => {
    const dice = diceOf(`report ${viewing.bandLookId} ${desk}`);
    return {
      orderId: viewing.orderId,
      bandReportStatus: isDone
        ? 'BAND_REPORT_COMPLETE'
        : isSoon
          ? 'BAND_REPORT_CONFIRM'
          : 'APPOINT_BAND_REPORT_LOOK',
      createTime: viewing.bookedAt,
      lookTime: viewing.time,
      roomIds: rooms.filter((room) => deskOf(room) === desk).map(idOf),
      agentId: dice('agent').pick(agentsAt(desk)).saasPersonId,
      operatorId: viewing.operatorId,
      confirmTime: isDone || isSoon ? viewing.bookedAt + dice('confirmed').between(3, 25) * MINUTE : null,
    };
  });
}

/** The busiest customer puts visits off: those planned for the days before were called off or forgotten, in turn. */
const missedBy = (office: Known, viewings: Viewing[]) =>
  [1, 2].flatMap((days) =>
    viewings
      .filter(({ bandLookStatus }, index) => bandLookStatus === 'COMPLETE_BAND_LOOK' && index >= days - 1)
      .flatMap((viewing, index) =>
        reportsOf(office, viewing).map((report) => ({
          ...report,
          bandReportStatus: index % 2 ? ('BAND_REPORT_EXPIRE' as const) : ('BAND_REPORT_CANCEL' as const),
          createTime: report.createTime - days * DAY,
          lookTime: report.lookTime - days * DAY,
          confirmTime: null,
        })),
      ),
  );

/** Numbered for each customer, the newest first. */
export function openReports(office: Known, viewings: Viewing[]): Report[] {
  return office.customers.list.flatMap((order, index) => {
    const his = viewings.filter(({ orderId }) => orderId === order.orderId);
    const made = his.flatMap((viewing) => reportsOf(office, viewing));
    // Made reports go first and missed ones fill up to the limit: 9 made leave space for 16.
    const missed = index === BUSIEST ? missedBy(office, his).slice(0, MOST - made.length) : [];
    // Missed reports can be left out of the count, because they are cancelled or expired and so
    // not open.
    order.bandReportStatusCount = made.filter(isOpen).length;
    // Sorting has to come before numbering, so that the newest report gets the suffix 00.
    return [...made, ...missed]
      .toSorted((one, other) => other.createTime - one.createTime)
      .map((report, place) => ({ ...report, bandReportId: order.orderId + String(place).padStart(2, '0') }));
  });
}
