import type {
  ComplaintAppealRecord,
  ComplaintDetail,
  ComplaintRecord,
  Evidence,
  Supplement,
} from '../../app/domain/complaints/complaintRecord.ts';
import type { ComplaintStatus } from '../../app/domain/complaints/complaints.ts';
import { Refusal } from '../answers.ts';
import type { Office } from '../office.ts';

/** What a complaint is about, beside what lists tell of it. */
type Matter = Partial<
  Pick<
    ComplaintDetail,
    | 'roomId'
    | 'complaintRoomNoteModel'
    | 'complaintRoomFollowModel'
    | 'appointImageModels'
    | 'appointVideoModels'
    | 'packageName'
    | 'customerOrderNo'
    | 'areaName'
  >
>;

/** The note, follow-up or lead about which nobody else can complain until this is decided. */
export type Taken = Partial<Record<'roomNoteId' | 'roomFollowId' | 'clueManagementId', string>>;

export type Appeal = ComplaintAppealRecord & {
  createTime: number;
  handlingTime: number | null;
  complaintAppealSupplement: Supplement | null;
};

export type Complaint = ComplaintRecord & {
  complaintNo: string;
  complaintTypeEnumDesc: string;
  complaintReasonEnum: string;
  createOperatorId: string;
  /** Empty when no broker answers for it. */
  respondentId: string;
  matter: Matter;
  taken: Taken;
  /** What the accused doesn't get to read. */
  statement: Evidence & { remark: string };
  handlingTime: number | null;
  supplement: Supplement | null;
  appeal: Appeal | null;
  review: Pick<ComplaintDetail, 'reviewComplaintTimeDesc' | 'reviewReason'>;
};

const decided: ComplaintStatus[] = ['COMPLAINT_VALID', 'COMPLAINT_INVALID', 'COMPLAINT_ABOLISH'];

export const isOpen = ({ complaintStatusEnum }: ComplaintRecord) => !decided.includes(complaintStatusEnum);

type Known = Pick<Office, 'complaints'>;

export const isTaken = ({ complaints }: Known, kind: keyof Taken, id: unknown) =>
  complaints.list.some((complaint) => isOpen(complaint) && complaint.taken[kind] === id);

export function complaintWith({ complaints }: Known, id: unknown) {
  const complaint = complaints.list.find((each) => each.id === String(id));
  if (!complaint) throw new Refusal('E0001', '投诉单不存在');
  return complaint;
}

/** The complaint against which an appeal was made. */
export function appealedWith({ complaints }: Known, appealId: unknown) {
  const complaint = complaints.list.find(({ appeal }) => appeal?.appealId === String(appealId));
  if (!complaint?.appeal) throw new Refusal('E0001', '申诉单不存在');
  return { complaint, appeal: complaint.appeal };
}
