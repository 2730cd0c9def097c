import type { BandReportRecord, ReportForm } from './bandReports.ts';
import type { BusinessLeaseType, PlanStatus } from './viewingPlans.ts';
import type { PeopleRef } from './viewings.ts';

/** A viewing as its form sends it: booked, changed, finished or written down afterwards. */
export type SentViewing = {
  orderId: string;
  /** Only of one that is booked already */
  bandLookId?: string;
  /** "2026-01-31 09:30" */
  bandLookTime: string;
  roomIds: readonly string[];
  bandLookRoomNames: readonly string[];
  bandLookOperatorIds: readonly string[];
  meetLocation: string;
  latitude?: number | null;
  longitude?: number | null;
  remark: string;
  clientPhone: string | undefined;
  /** As long as the viewing lies ahead */
  clientName?: string;
  /** Once it lies behind */
  bandLookPeopleForms?: readonly Pick<PeopleRef, 'peopleId' | 'peopleOrgId' | 'peoplePositionId'>[];
} & Partial<ReportHandOff>;

/** What a booking takes along, so that its reports go with it. */
export type ReportHandOff = {
  appointBandReportSaveFormList?: readonly ReportForm[];
  /** Rooms that no longer have to be reported, and reports of which no room is left */
  delRooms: readonly string[];
  delBandReport: readonly (BandReportRecord & { roomIds: string[] })[];
};

/** A stored report with another time or another agent. */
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

/** How a customer's owner wants to share the commission. Shares go out as they were typed. */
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

/** The rooms that a customer is to see. */
export type SentPlan = {
  /** Empty for a new plan */
  planId: string;
  orderId: string;
  planTitle: string;
  customerDemand: string | null;
  businessLeaseTypeEnum: BusinessLeaseType;
  lookRoomPlanStatusEnum: PlanStatus;
  roomIds: readonly { roomId: string; isOrder: boolean; reason: string }[];
  /** When the plan was last changed, as far as the app knows */
  updateTime?: number;
  updateTimeDesc?: string;
};
