/*
 * Holds what differs between the three statements that share one form: their texts, the request
 * that sends them and the check whether the office has them already. wayOf picks the entry from
 * the params, first by the appeal status and then by the entrance. The requests take the remark
 * under its own name and again under the name that belongs to the statement.
 */
import { APIS } from '../../core/http/apis';
import { get, post } from '../../core/http/request';
import type { Evidence } from '../../domain/complaints/complaintRecord';
import type { ComplaintRoutes } from '../routes';

type Opened = ComplaintRoutes['ApplicationForm'];
type Statement = Evidence & { remark: string };

type Way = {
  /**
   * Names the usage event of the form's page.
   */
  point: '提交申诉' | '提交补充证据';
  label: string;
  placeholder: string;
  missingText: string;
  /** Each request takes only the ids of what it is about. */
  send: (opened: Opened, statement: Statement, signal: AbortSignal) => Promise<boolean | null>;
  /** Whether the office has it already. It accepts only one. */
  isThere: (opened: Opened, signal: AbortSignal) => Promise<boolean>;
};

/**
 * Both supplements read alike to the broker and differ only in their requests.
 */
const further = {
  point: '提交补充证据',
  label: '投诉说明',
  placeholder: '请填写补充说明，5-150字以内',
  missingText: '请输入补充说明',
} as const;

const ways: Record<'appeal' | 'complaint supplement' | 'appeal supplement', Way> = {
  appeal: {
    point: '提交申诉',
    label: '申诉说明',
    placeholder: '请填写申诉说明，5-150字以内',
    missingText: '请输入申诉说明',
    // A missing id is sent as an empty string, here and in the other ways. The status is fixed,
    // not copied from the params.
    send: ({ complaintId = '' }, statement, signal) =>
      post(
        APIS.saveComplaintAppeal,
        {
          ...statement,
          complaintId,
          complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE',
          appealRemark: statement.remark,
        },
        signal,
      ),
    // Loads the complaint afresh and looks for an appeal on it. A missing record counts as not
    // there, while a failing request rejects instead of answering false.
    isThere: async ({ complaintId = '' }, signal) =>
      !!(await get(APIS.getComplaintDetail, { id: complaintId }, signal))?.complaintAppeal,
  },
  'complaint supplement': {
    ...further,
    send: ({ complaintId = '', complaintNo }, statement, signal) =>
      post(
        APIS.complaintSupplement,
        { ...statement, complaintId, complaintNo: complaintNo ?? '', supplementRemark: statement.remark },
        signal,
      ),
    // Looks at the same record as the appeal does, but at its supplement, so an appeal does not
    // count as further evidence.
    isThere: async ({ complaintId = '' }, signal) =>
      !!(await get(APIS.getComplaintDetail, { id: complaintId }, signal))?.complaintSupplement,
  },
  'appeal supplement': {
    ...further,
    send: ({ appealId = '', appealNo }, statement, signal) =>
      post(
        APIS.complaintAppealSupplement,
        { ...statement, appealId, appealNo: appealNo ?? '', supplementRemark: statement.remark },
        signal,
      ),
    // Evidence for an appeal hangs on the appeal's own record, not on the complaint.
    isThere: async ({ appealId = '' }, signal) =>
      !!(await get(APIS.getComplaintAppealDetail, { appealId }, signal))?.complaintAppealSupplement,
  },
};

/**
 * The form also uses this to decide whether to show who is appealing.
 */
export const isAppeal = ({ complaintAppealStatus }: Opened) =>
  complaintAppealStatus === 'APPEAL_READY_ACCEPTANCE';

/** The texts and the request of the form, by what it was opened for. */
export const wayOf = (opened: Opened) =>
  ways[
    isAppeal(opened) ? 'appeal' : opened.entrance === 'APPEAL' ? 'appeal supplement' : 'complaint supplement'
  ];
