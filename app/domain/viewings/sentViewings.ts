import type { BandReportRecord, ReportForm } from './bandReports.ts';
import type { BusinessLeaseType, PlanStatus } from './viewingPlans.ts';
import type { PeopleRef } from './viewings.ts';

/** What the form of a viewing sends, to book, change or finish it. */
export type SentViewing = {
  orderId: string;
  /** Missing if the viewing isn't booked yet. */
  bandLookId?: string;
  /** As in "2026-01-31 09:30". */
  bandLookTime: string;
  roomIds: readonly string[];
  bandLookRoomNames: readonly string[];
  bandLookOperatorIds: readonly string[];
  meetLocation: string;
  latitude?: number | null;
  longitude?: number | null;
  remark: string;
  clientPhone: string | undefined;
  /** Sent before the viewing. */
  clientName?: string;
  /** Sent after the viewing. */
  bandLookPeopleForms?: readonly Pick<PeopleRef, 'peopleId' | 'peopleOrgId' | 'peoplePositionId'>[];
} & Partial<ReportHandOff>;

/** Reports to agents that are sent together with a booking. */
export type ReportHandOff = {
  appointBandReportSaveFormList?: readonly ReportForm[];
  /** Rooms that no longer need a report, and reports without any room left. */
  delRooms: readonly string[];
  delBandReport: readonly (BandReportRecord & { roomIds: string[] })[];
};

/** A report with a new time or agent. */
export type SentReport = {
  bandReportId: string;
  orderId: string;
  bandReportNo: string;
  bandReportLookTime: string;
  saasPersonId: string;
  saasPersonName: string;
  saasPersonPhone: string | null;
  phone: string | null;
  companyId: string;
  companyName: string;
  buildingId: string | null;
  websiteId: string | null;
  roomNames: readonly string[];
};

/** What the form of a group sends. Shares are sent as they were typed. */
export type SentShares = {
  orderId: string;
  /** Empty for a new group */
  cooperationGroupId: string;
  orderPersonId: string;
  orderPersonName: string;
  oriration: string;
  yorN: 'Y' | 'N';
  cooperatorList: readonly {
    cooperatorId: string;
    cooperatorName: string;
    ration: string;
    disabled: boolean;
  }[];
};

/** What the form of a viewing plan sends. */
export type SentPlan = {
  /** Empty for a new plan */
  planId: string;
  orderId: string;
  planTitle: string;
  /** Missing if only the order of the rooms or the status has changed. */
  customerDemand?: string;
  businessLeaseTypeEnum: BusinessLeaseType;
  lookRoomPlanStatusEnum: PlanStatus;
  roomIds: readonly { roomId: string; isOrder: boolean; reason: string }[];
  /** When the plan was last changed, as far as the app knows */
  updateTime?: number;
  updateTimeDesc?: string;
};
