import {
  type ReportForm,
  type ReportListing,
  reportedRoomName,
  type StoredBandReport,
} from '../../domain/viewings/bandReports';
import type { Check } from '../../widgets/forms/checks';
import type { Part } from '../../widgets/forms/saving/clashText';
import { endOfReportDays, timeFault } from '../timeWindow';

/** What the broker can change in a report, and what is shown with it. */
export type ReportFields = {
  bandReportLookTime: string;
  roomNames: readonly string[];
  saasPersonId: string;
  saasPersonName: string;
  saasPersonPhone: string | null;
  companyName: string;
  buildingId: string | null;
  websiteId: string | null;
};

/** One form for each listing. Those without a time get that of the viewing. */
export const reportForms = (listings: readonly ReportListing[], dateTime: string): ReportForm[] =>
  listings.map((listing) => {
    const rooms = listing.bandReportRoomInfoList ?? [];
    return {
      ...listing,
      bandReportLookTime: listing.bandReportLookTime || dateTime,
      roomIds: rooms.map(({ roomId }) => roomId),
      roomNames: rooms.map(({ roomName }) => roomName),
    };
  });

export type StoredForm = ReportFields & { companyId: string; bandReportNo: string };

export const formOfStored = (report: StoredBandReport): StoredForm => ({
  companyId: report.companyId,
  companyName: report.companyName,
  bandReportNo: report.bandReportNo,
  bandReportLookTime: report.bandReportLookTimeDesc,
  roomNames: (report.allRoomDetailVOS ?? []).map(reportedRoomName),
  saasPersonId: report.saasPersonId,
  saasPersonName: report.saasPersonName,
  saasPersonPhone: report.saasPersonPhone,
  buildingId: report.buildingId,
  websiteId: report.websiteId,
});

/** What the fields of a stored report are called in notices. */
export const reportParts: Part<StoredForm>[] = [
  { label: '约看时间', fields: ['bandReportLookTime'] },
  { label: '招商人员', fields: ['saasPersonName'] },
];

type Asked = Pick<ReportFields, 'bandReportLookTime' | 'saasPersonId'>;

/** Why a time can't be chosen. */
export const reportTimeFault = (time: string) =>
  timeFault(time, { earliest: Date.now(), latest: endOfReportDays(), tooLate: '选择的时间不能超过2天' });

const passedFault = (time: string) => timeFault(time, { earliest: Date.now() });

/** Checks the times of all reports before their agents. */
export const reportChecks: Check<readonly Asked[]>[] = [
  [null, (_, forms) => forms.some(({ bandReportLookTime }) => !bandReportLookTime), '请选择时间'],
  // A stored time may lie further ahead than a new one, and stays when only the agent changes.
  [null, (_, forms) => forms.map(({ bandReportLookTime }) => passedFault(bandReportLookTime)).find(Boolean)],
  [null, (_, forms) => forms.some(({ saasPersonId }) => !saasPersonId), '请选择招商人员'],
];
