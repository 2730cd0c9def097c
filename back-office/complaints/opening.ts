import {
  complaintAppealStatuses,
  type ComplaintAppealStatus,
  complaintReasons,
  type ComplaintStatus,
  complaintStatuses,
  type ComplaintType,
  complaintTypes,
} from '../../app/domain/complaints/complaints.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { DAY, HOUR, whenRead } from '../calendar.ts';
import { rentalCompanies } from '../houses/stock/companies.ts';
import type { Office } from '../office.ts';
import { picture } from '../pictures/address.ts';
import { practiceContract, practiceVideo } from '../pictures/recordings.ts';
import type { Appeal, Complaint } from './books.ts';
import { aboutLead, aboutProduct, aboutWorkOf } from './matters.ts';

/** What the office writes with each decision; empty if it hasn't decided yet. */
export const opinions: Record<ComplaintStatus, string> = {
  READY_ACCEPTANCE: '',
  ACCEPTED: '',
  LACK_OF_EVIDENCE: '证据不足，投诉人可在24小时内补充证据',
  COMPLAINT_VALID: '投诉属实，已按平台规则处理',
  COMPLAINT_INVALID: '经核实，未发现违规行为',
  COMPLAINT_ABOLISH: '申诉成立，本次投诉作废',
};
export const appealOpinions: Record<ComplaintAppealStatus, string> = {
  APPEAL_READY_ACCEPTANCE: '',
  APPEAL_ACCEPTED: '',
  APPEAL_LACK_OF_EVIDENCE: '申诉材料不足，请在24小时内补充证据',
  APPEAL_VALID: '申诉成立，处罚已撤销',
  APPEAL_REJECT: '申诉理由不成立，维持原处理结果',
};

type Side = 'filed' | 'received' | 'others';
type Plan = {
  /** Who complains, seen from the first broker: he does, he is accused, or neither. */
  side: Side;
  type: ComplaintType;
  status: ComplaintStatus;
  /** Both in hours before now. */
  filed: number;
  answered?: number;
  appeal?: [status: ComplaintAppealStatus, answered: number];
};

/** Complaints on which a broker can still act, and some where he has just missed the time for it. */
const fresh: Plan[] = [
  { side: 'filed', type: 'ROOM', status: 'READY_ACCEPTANCE', filed: 3 },
  { side: 'filed', type: 'ABNORMAL_NUMBER', status: 'ACCEPTED', filed: 21 },
  { side: 'filed', type: 'APPOINT', status: 'LACK_OF_EVIDENCE', filed: 34, answered: 10 },
  { side: 'filed', type: 'BANDLOOK', status: 'LACK_OF_EVIDENCE', filed: 57, answered: 30 },
  { side: 'received', type: 'ROOM', status: 'COMPLAINT_VALID', filed: 60, answered: 30 },
  { side: 'received', type: 'APPOINT', status: 'COMPLAINT_VALID', filed: 96, answered: 72 },
  ...(Object.keys(complaintAppealStatuses) as ComplaintAppealStatus[]).map((status, index): Plan => ({
    side: 'received',
    type: (['KEYREMARK', 'NOTE', 'CHANGEINFO', 'BANDLOOK', 'COOPERATION'] as const)[index],
    status: status === 'APPEAL_VALID' ? 'COMPLAINT_ABOLISH' : 'COMPLAINT_VALID',
    filed: 100 + index * 9,
    answered: 70 + index * 9,
    appeal: [status, 10],
  })),
  {
    side: 'filed',
    type: 'KEYREMARK',
    status: 'COMPLAINT_VALID',
    filed: 150,
    answered: 120,
    appeal: ['APPEAL_REJECT', 60],
  },
];

const types = Object.keys(complaintTypes) as ComplaintType[];
const statuses = Object.keys(complaintStatuses) as ComplaintStatus[];

/** Old complaints of all types and states. Those about leads are all decided. */
const old = Array.from({ length: 33 }, (_, index): Plan => {
  const side = index % 10 === 9 ? 'others' : index % 5 > 2 ? 'received' : 'filed';
  const type = side === 'filed' ? types[index % 11] : types[index % 10];
  const status = type === 'ABNORMAL_NUMBER' ? 'COMPLAINT_VALID' : statuses[(index * 5 + 2) % 6];
  const filed = (12 + index * 2) * 24;
  return { side, type, status, filed, answered: opinions[status] ? filed - 30 : undefined };
});

const remarks: Partial<Record<ComplaintType, string>> = {
  ROOM: '业主明确表示没有委托过出租，房源信息与实际不符，已附聊天截图。',
  APPOINT: '实勘照片与现场装修不一致，会议室为旧照片。',
  ABNORMAL_NUMBER: '多次拨打均提示空号，附通话记录截图。',
  KEYREMARK: '大堂前台没有该房源的钥匙，多次联系未果。',
};

const ago = (hours: number) => Date.now() - hours * HOUR;

function appealOf(
  id: string,
  [status, answered]: NonNullable<Plan['appeal']>,
  { name, orgName }: Person,
): Appeal {
  const handlingTime = appealOpinions[status] ? ago(answered) : null;
  return {
    appealId: `7${id}`,
    appealNo: `SS${100_000 + Number(id)}`,
    complaintAppealStatus: status,
    createTime: ago(answered + 15),
    createOperatorName: name,
    createOperatorOrgName: orgName,
    appealRemark: '当时已与业主核实过，情况属实，附上与业主的沟通记录。',
    imageModels: [{ imgUrl: picture('room', `appeal ${id}`) }, { imgUrl: practiceContract }],
    videoModels: [],
    handlingTime,
    handlingTimeDesc: handlingTime ? whenRead(handlingTime) : null,
    auditOpinion: appealOpinions[status] || null,
    complaintAppealSupplement: null,
  };
}

type Known = Pick<Office, 'account' | 'houses' | 'notes' | 'followUps' | 'leads'>;

/** The first broker complains about each colleague in turn, and 13800000004 about him. */
function partiesOf({ account }: Known, side: Side, turn: number): [complainant: Person, respondent: Person] {
  const [first, ...colleagues] = crewOf(account.persons);
  if (side === 'others') return colleagues.slice(-2) as [Person, Person];
  return side === 'filed' ? [first, colleagues[turn % colleagues.length]] : [colleagues[0], first];
}

function matterOf(office: Known, { side, type, status, filed }: Plan, respondent: Person, turn: number) {
  if (type === 'ABNORMAL_NUMBER') {
    const [{ name, leads }] = office.leads.packages;
    const tag = status === 'ACCEPTED' ? 'IN_THE_COMPLAINT' : 'CONTACTED';
    return aboutLead(
      leads.find((lead) => lead.tag === tag)!,
      name,
    );
  }
  const answers = { respondentId: respondent.id, respondentName: respondent.name };
  if (type === 'COOPERATION') return { ...aboutProduct(office.houses.products[turn % 40]), ...answers };
  const about = aboutWorkOf(office, respondent, type, turn, ago(filed));
  // Complaints can accuse a rental company in place of a broker. These do.
  if (side === 'filed' && type === 'LINE') {
    const { rentalCompanyId, rentalCompanyName } = rentalCompanies[turn % rentalCompanies.length];
    return { ...about, rentalCompanyId, rentalCompanyName };
  }
  return { ...about, ...answers };
}

function openComplaint(office: Known, plan: Plan, id: string, turn: number): Complaint {
  const { side, type, status, filed, answered, appeal } = plan;
  const [complainant, respondent] = partiesOf(office, side, turn);
  const reasons = complaintReasons(type);
  const reason = reasons[turn % reasons.length];
  const imgUrl = picture('room', `complaint ${id}`);
  return {
    id,
    complaintNo: `TS${95_000 + Number(id)}`,
    createTime: ago(filed),
    createOperatorId: complainant.id,
    respondentId: '',
    complaintStatusEnum: status,
    complaintTypeEnum: type,
    complaintTypeEnumDesc: complaintTypes[type as keyof typeof complaintTypes],
    complaintReasonEnum: reason.id,
    complaintReasonEnumDesc: reason.name,
    auditOpinion: opinions[status] || null,
    taken: {},
    ...matterOf(office, plan, respondent, turn),
    statement: {
      remark: remarks[type] ?? '该经纪人未按平台规则操作，影响了正常带看和成交，请核实处理。',
      imageModels: turn % 3 ? [{ imgUrl }, { imgUrl: practiceContract }] : [{ imgUrl }],
      videoModels: turn % 4 ? [] : [{ videoUrl: practiceVideo }],
    },
    handlingTime: answered === undefined ? null : ago(answered),
    supplement: null,
    appeal: appeal ? appealOf(id, appeal, respondent) : null,
    review:
      answered && answered > 20 * 24 && turn % 4 === 1
        ? { reviewComplaintTimeDesc: whenRead(ago(answered) + 3 * DAY), reviewReason: '复审维持原处理结果' }
        : {},
  };
}

export function openComplaints(office: Known) {
  const plans = [...fresh, ...old].toSorted((one, other) => one.filed - other.filed);
  return { list: plans.map((plan, index) => openComplaint(office, plan, String(5045 - index), index)) };
}
