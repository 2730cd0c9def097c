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

/** What a complaint is about, as far as only its detail tells. */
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

/** The note, follow-up or lead in question. Until the decision nobody else can complain about it. */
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
  /** Empty if no broker is accused, as with a wrong number. */
  respondentId: string;
  matter: Matter;
  taken: Taken;
  /** What the complainant wrote. The accused may not read it. */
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

export function appealedWith({ complaints }: Known, appealId: unknown) {
  const complaint = complaints.list.find(({ appeal }) => appeal?.appealId === String(appealId));
  if (!complaint?.appeal) throw new Refusal('E0001', '申诉单不存在');
  return { complaint, appeal: complaint.appeal };
}
