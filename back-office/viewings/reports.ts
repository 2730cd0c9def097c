/*
 * Keeps the reports that announce viewings to the agents of a building or outlet. Bookings create
 * and trim them through `takeReports`, the end of a viewing closes them through `endReports`, and
 * the answers below list, edit and cancel them. They all work on the one list in
 * `office.viewings.reports`. The customer's record holds a count of his open reports, so a step
 * that opens or closes any has to end with `countReports`.
 */
import {
  type BandReportRecord,
  type BandReportStatus,
  bandReportStatuses,
  type ReportForm,
  type StoredBandReport,
} from '../../app/domain/viewings/bandReports.ts';
import { type Answers, type Asker, page, type Posted, Refusal } from '../answers.ts';
import type { ReportHandOff, SentReport } from '../../app/domain/viewings/sentViewings.ts';
import { minuteOf, momentIn } from '../calendar.ts';
import { customerToRead, customerWith } from '../customers/whose.ts';
import type { Office } from '../office.ts';
import { agentEntry, agentsAt, deskOf, listingsFor } from './agents.ts';
import { isAgain } from './isAgain.ts';
import { isProduct, roomRecord, roomWith } from './rooms.ts';
import { deskToRead, reportToChange, reportToRead, roomToRead } from './whose.ts';

/**
 * All rooms of a report belong to one desk, which is why other functions here work out desk and
 * agents from the first room alone. The list must therefore not become empty.
 */
export type Report = {
  bandReportId: string;
  orderId: string;
  bandReportStatus: BandReportStatus;
  createTime: number;
  lookTime: number;
  /** All in the same building or outlet. */
  roomIds: string[];
  agentId: string;
  operatorId: string;
  confirmTime: number | null;
};

/**
 * A confirmed report no longer counts as open: it can't be edited or cancelled here, and a new
 * booking doesn't move it.
 */
export const isOpen = ({ bandReportStatus }: Pick<Report, 'bandReportStatus'>) =>
  bandReportStatus === 'APPOINT_BAND_REPORT_LOOK';

/**
 * Expired and completed reports still count as reported; a cancelled one does not.
 */
export const isReported = ({ viewings }: Office, orderId: string, roomId: string) =>
  viewings.reports.some(
    (report) =>
      report.orderId === orderId &&
      report.roomIds.includes(roomId) &&
      report.bandReportStatus !== 'BAND_REPORT_CANCEL',
  );

/** Lists of customers show how many reports are open. */
function countReports(office: Office, orderId: string) {
  // Counted anew from the whole list and not adjusted by one, so it has to run after the list or a
  // status has changed.
  const open = office.viewings.reports.filter((report) => report.orderId === orderId && isOpen(report));
  customerWith(office, orderId).bandReportStatusCount = open.length;
}

/** A viewing of these rooms is over, and with it what was reported to their agents. */
export function endReports(
  office: Office,
  orderId: string,
  roomIds: readonly string[],
  end: Pick<Report, 'bandReportStatus'> & Partial<Pick<Report, 'lookTime'>>,
) {
  // One shared room is enough: a report on rooms A and B ends as a whole when the viewing had just
  // B. Confirmed reports end as well, while those already complete, cancelled or expired stay
  // untouched.
  office.viewings.reports
    .filter(
      (report) =>
        report.orderId === orderId && (isOpen(report) || report.bandReportStatus === 'BAND_REPORT_CONFIRM'),
    )
    .filter((report) => report.roomIds.some((id) => roomIds.includes(id)))
    .forEach((report) => Object.assign(report, end));
  countReports(office, orderId);
}

/** When the viewing is and which agent hears of it, unless that time has passed or nobody there has this id. */
function termsIn(form: Pick<SentReport, 'bandReportLookTime' | 'saasPersonId'>, deskId: string) {
  const lookTime = momentIn(form.bandReportLookTime);
  // Ids are compared as strings, so a form may send a number.
  const agent = agentsAt(deskId).find(({ saasPersonId }) => saasPersonId === String(form.saasPersonId));
  return agent && lookTime > Date.now() ? { lookTime, agentId: agent.saasPersonId } : null;
}

function newReport(ask: Asker, orderId: string, form: ReportForm): Omit<Report, 'bandReportId'> {
  const desks = new Set(form.roomIds.map((id) => deskOf(roomToRead(ask, id))));
  // Exactly one desk is required. A form without rooms gives none, and rooms in two buildings give
  // two; both are refused just like a wrong time or agent.
  const terms = desks.size === 1 ? termsIn(form, [...desks][0]) : null;
  if (!terms) throw new Refusal('E0001', '报备信息有误，请重新填写');
  return {
    ...terms,
    orderId,
    bandReportStatus: 'APPOINT_BAND_REPORT_LOOK',
    createTime: Date.now(),
    roomIds: [...form.roomIds],
    operatorId: ask.person.id,
    confirmTime: null,
  };
}

/** Takes over what a booking says about reports, or refuses all of it. Earlier reports move to its `lookTime`. */
export function takeReports(
  ask: Asker,
  orderId: string,
  { appointBandReportSaveFormList: forms = [], delRooms = [], delBandReport = [] }: Partial<ReportHandOff>,
  lookTime: number,
) {
  const { reports } = ask.office.viewings;
  // Built before anything is changed, because `newReport` may refuse, and then the old reports
  // must stay as they are. Numbers continue from the present length: with 40 reports, two forms
  // get 70000041 and 70000042.
  const added = forms.map((form, index) => ({
    bandReportId: String(70_000_001 + reports.length + index),
    ...newReport(ask, orderId, form),
  }));
  const removed = [...delRooms, ...delBandReport.flatMap(({ roomIds }) => roomIds)];
  // The new reports are not in the list yet, so they keep the time from their own form and lose no
  // rooms to `removed`.
  for (const report of reports.filter((one) => one.orderId === orderId && isOpen(one))) {
    // A report on A and B from which B is removed keeps A and moves to the new time. It moves even
    // if nothing was removed.
    const left = report.roomIds.filter((id) => !removed.includes(id));
    // A withdrawn report still tells what it was about.
    if (left.length) Object.assign(report, { roomIds: left, lookTime });
    else report.bandReportStatus = 'BAND_REPORT_CANCEL';
  }
  // New reports go to the front, in the order of their forms. The count has to follow, or it would
  // miss them.
  reports.unshift(...added);
  countReports(ask.office, orderId);
}

function agentOf(office: Office, report: Report) {
  const agents = agentsAt(deskOf(roomWith(office, report.roomIds[0])));
  // If the stored agent is not found at the desk, the first one there stands in.
  return agents.find(({ saasPersonId }) => saasPersonId === report.agentId) ?? agents[0];
}

function reportedRooms(office: Office, { roomIds }: Report) {
  return roomIds.map((id) => {
    // Takes `shareName` out, so that the answer has the other fields of the room without it.
    const { shareName, ...room } = roomRecord(roomWith(office, id));
    return room;
  });
}

function reportRecord(office: Office, report: Report): BandReportRecord {
  // The operator must be among the office's persons, as his name and organization are read without
  // a check.
  const operator = office.account.persons.find(({ id }) => id === report.operatorId)!;
  const { companyName, saasPersonName, saasPersonPhone } = agentOf(office, report);
  return {
    companyName,
    saasPersonName,
    saasPersonPhone,
    bandReportId: report.bandReportId,
    bandReportNo: `BB${report.bandReportId}`,
    bandReportStatus: report.bandReportStatus,
    bandReportStatusDesc: bandReportStatuses[report.bandReportStatus],
    createTime: minuteOf(report.createTime),
    bandReportLookTime: minuteOf(report.lookTime),
    bandReportLookTypeDesc: isAgain(office, report.orderId, report.lookTime) ? '复看' : '首看',
    allRoomDetailVOS: reportedRooms(office, report),
    operatorName: operator.name,
    operatorOrgName: operator.orgName,
    confirmTimeDesc: report.confirmTime ? minuteOf(report.confirmTime) : null,
  };
}

function storedReport(office: Office, report: Report): StoredBandReport {
  const room = roomWith(office, report.roomIds[0]);
  // The desk's id goes into `websiteId` for a shared office and into `buildingId` for any other
  // room; the other field is null.
  return {
    ...agentOf(office, report),
    bandReportNo: `BB${report.bandReportId}`,
    bandReportLookTimeDesc: minuteOf(report.lookTime),
    allRoomDetailVOS: reportedRooms(office, report),
    buildingId: isProduct(room) ? null : deskOf(room),
    websiteId: isProduct(room) ? deskOf(room) : null,
  };
}

/** The report, if it can still be changed. */
function openReport(ask: Asker & { body: { bandReportId: string } }) {
  const report = reportToChange(ask, ask.body.bandReportId);
  // Statuses other than the open one are refused with their name in the message, so `edit` and
  // `cancel` need no check of their own.
  if (!isOpen(report))
    throw new Refusal('E0001', `报备状态为“${bandReportStatuses[report.bandReportStatus]}”，不能修改`);
  return report;
}

function edit(ask: Asker & { body: SentReport }) {
  const report = openReport(ask);
  const terms = termsIn(ask.body, deskOf(roomWith(ask.office, report.roomIds[0])));
  // Unusable terms are answered with false and change nothing, whereas a report that is no longer
  // open raises a refusal.
  if (!terms) return false;
  // Replaces time and agent together. The status stays open, so the customer's count needs no
  // update.
  Object.assign(report, terms);
  return true;
}

function cancel(ask: Posted<'/security/order/order/cancelBandReport'>) {
  const report = openReport(ask);
  report.bandReportStatus = 'BAND_REPORT_CANCEL';
  // The report has just stopped being open, so the count must be taken after the status is set.
  countReports(ask.office, report.orderId);
  return true;
}

function reportsOf(ask: Asker & { query: { orderId: string } }) {
  // The customer is looked up with the asker's rights before his reports are filtered, for the
  // full list and the paged one alike.
  const order = customerToRead(ask, ask.query.orderId);
  return ask.office.viewings.reports.filter(({ orderId }) => orderId === order.orderId);
}

export const reportAnswers: Answers = {
  'GET /security/order/order/appointBandReport': (ask) =>
    listingsFor((ask.query.roomIds ?? []).map((id) => roomToRead(ask, id))),
  'GET /security/order/order/appointBandReportSelectSaasPerson': (ask) =>
    agentsAt(deskToRead(ask, ask.query.buildingId || ask.query.websiteId)).map(agentEntry),
  'GET /security/order/order/bandReportList': (ask) =>
    reportsOf(ask).map((report) => reportRecord(ask.office, report)),
  'GET /security/order/order/pageBandReport'(ask) {
    // The page is cut first, so rooms, agents and operators are looked up for the shown reports
    // alone.
    const found = page(reportsOf(ask), ask.query);
    return { ...found, items: found.items.map((report) => reportRecord(ask.office, report)) };
  },
  'GET /security/order/order/getBandReportById': (ask) =>
    storedReport(ask.office, reportToRead(ask, ask.query.bandReportId)),
  'POST /security/order/order/editBandReport': edit,
  'POST /security/order/order/cancelBandReport': cancel,
};
