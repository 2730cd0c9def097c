/*
 * Types what is sent and answered when a survey of a house is saved, confirmed or looked up. Rent
 * and sale have separate paths for the audit details, with the same fields and reply, so only the
 * choice of path tells them apart.
 */
import type { HouseLease } from '../../houses/houses.ts';
import type { AppointConfirmation } from '../../houses/roomRecord.ts';
import type { AppointAuditDetail, AppointHistoryRecord, SurveySave } from '../../surveys/surveyRecords.ts';
import type { Takes } from '../Takes.ts';

type Decision = {
  id: string;
  roomNo: string;
  /**
   * Without `NON_CONFIRM`, the undecided state can't be sent as a decision.
   */
  confirmAppointEnum: Exclude<AppointConfirmation, 'NON_CONFIRM'>;
  /**
   * Needed because a single path takes the decisions for every kind of lease.
   */
  roomRentSaleTypeEnum: HouseLease;
};

export type SurveyReplies = {
  /** Answers whether it was done. */
  '/security/appoint/saveAppointImg': Takes<SurveySave, boolean | null>;
  '/security/appoint/saveAppointImgForPhotographer': Takes<SurveySave, boolean | null>;
  '/security/room/room/confirmRoomAppoint': Takes<Decision, boolean | null>;

  '/security/appoint/appoint/getAppointDetailForAudit': Takes<
    { appointId: string },
    AppointAuditDetail | null
  >;
  '/security/appoint/appoint/getSaleAppointDetailForAudit': Takes<
    { appointId: string },
    AppointAuditDetail | null
  >;
  /** `id` is the house's code. */
  '/security/appoint/getHistoryAppointDetail': Takes<{ id: string }, AppointHistoryRecord | null>;
};
