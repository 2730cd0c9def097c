/*
 * Invents the complaints that the office starts with. Two sets of plans, `fresh` and `old`, say
 * who complains, of what type, and how many hours ago each step happened. `openComplaints` sorts
 * them by age and numbers them, and `openComplaint` turns each plan into a record: it picks the
 * two parties, finds a matter that fits them and adds the appeal. The position in the sorted list
 * serves as `turn`, which varies colleagues, houses and evidence. Leads, houses, notes, follow-ups
 * and viewings have to be open before this runs, because the matters are taken from them.
 */
import {
  complaintAppealStatuses,
  type ComplaintAppealStatus,
  complaintReasons,
  type ComplaintStatus,
  type ComplaintType,
  complaintTypes,
} from '../../app/domain/complaints/complaints.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { atWork, HOUR, whenRead } from '../calendar.ts';
import { rentalCompanies } from '../houses/stock/companies.ts';
import { diceFor, diceOf } from '../invention/dice.ts';
import type { Office } from '../office.ts';
import { picture } from '../pictures/address.ts';
import { practiceContract, practiceVideo } from '../pictures/recordings.ts';
import { hasEntry } from '../tables/entries.ts';
import type { Appeal, Complaint } from './books.ts';
import { aboutHouse, aboutLead, aboutProduct, aboutWorkOf } from './matters.ts';
import { defences, statements } from './sentences.ts';

/** What the office writes with each decision; empty if it hasn't decided yet. */
export const opinions: Record<ComplaintStatus, string> = {
  READY_ACCEPTANCE: '',
  ACCEPTED: '',
  LACK_OF_EVIDENCE: '证据不足，投诉人可在24小时内补充证据',
  COMPLAINT_VALID: '投诉属实，已按平台规则处理',
  COMPLAINT_INVALID: '经核实，未发现违规行为',
  COMPLAINT_ABOLISH: '申诉成立，本次投诉作废',
};
/**
 * `appealOf` also reads from these texts whether an appeal is decided: a status without a text
 * gets neither a handling time nor an opinion.
 */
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
  /** These are in hours before now. Whoever is accused appeals a day after the answer. */
  filed: number;
  /**
   * Hours before now as well, so a later event has a smaller number: filed 60 and answered 30
   * means that the answer took 30 hours.
   */
  answered?: number;
  /**
   * The number is when the appeal was answered. It has no effect while the status is still
   * undecided.
   */
  appeal?: [status: ComplaintAppealStatus, answered: number];
};

/** Complaints on which a broker can still act, and some where he has just missed the time for it. */
const fresh: Plan[] = [
  { side: 'filed', type: 'ROOM', status: 'READY_ACCEPTANCE', filed: 3 },
  { side: 'filed', type: 'ABNORMAL_NUMBER', status: 'ACCEPTED', filed: 21 },
  { side: 'filed', type: 'APPOINT', status: 'LACK_OF_EVIDENCE', filed: 34, answered: 10 },
  { side: 'filed', type: 'BANDLOOK', status: 'LACK_OF_EVIDENCE', filed: 57, answered: 36 },
  { side: 'received', type: 'ROOM', status: 'COMPLAINT_VALID', filed: 60, answered: 30 },
  { side: 'received', type: 'APPOINT', status: 'COMPLAINT_VALID', filed: 96, answered: 72 },
  ...(Object.keys(complaintAppealStatuses) as ComplaintAppealStatus[]).map((status, index): Plan => ({
    side: 'received',
    type: (['KEYREMARK', 'NOTE', 'CHANGEINFO', 'BANDLOOK', 'COOPERATION'] as const)[index],
    status: status === 'APPEAL_VALID' ? 'COMPLAINT_ABOLISH' : 'COMPLAINT_VALID',
    filed: 100 + index * 9,
    answered: 70 + index * 9,
    appeal: [status, 6 + index * 4],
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
/**
 * COMPLAINT_VALID stands here twice, so about half of the old complaints are upheld.
 */
const endings = ['COMPLAINT_VALID', 'COMPLAINT_INVALID', 'COMPLAINT_ABOLISH', 'COMPLAINT_VALID'] as const;

/** Old complaints of all types but those about leads, which come within days. All are decided. */
const old = Array.from({ length: 33 }, (_, index): Plan => {
  // In each ten, the last is between others, 3, 4 and 8 are against the first broker, and the
  // remaining six are his own.
  const side = index % 10 === 9 ? 'others' : index % 5 > 2 ? 'received' : 'filed';
  const status = endings[index % endings.length];
  const { between } = diceFor(`complaint ${index}`);
  // The first is filed 288 hours ago, or 12 days, plus up to 40 hours, and each next one starts
  // two days earlier. Even the most recent is answered more than 200 hours ago, which leaves room
  // for the appeal 60 hours later.
  const filed = (12 + index * 2) * 24 + between(0, 40);
  const answered = filed - between(20, 70);
  const appeal: Plan['appeal'] = status === 'COMPLAINT_ABOLISH' ? ['APPEAL_VALID', answered - 60] : undefined;
  // Sides repeat every ten, so a plain remainder of 10 would give the first broker's own
  // complaints the same six types again and again. The remainder of 11 shifts them: index 15 gets
  // type 4 instead of 5, and index 25 gets type 3. The last step keeps the result within the first
  // ten types.
  const type = types[(side === 'filed' ? index % 11 : index) % 10];
  return { side, type, status, filed, answered, appeal };
});

/** So many hours ago. Each complaint has minutes of its own. */
const ago = (id: string, hours: number) =>
  atWork(Date.now() - hours * HOUR - diceFor(`complaint ${id}`).between(0, HOUR));

/** A conversation on his phone, and sometimes a contract. */
const evidenceOf = (name: string, hasContract = true) => [
  { imgUrl: picture('chat', name) },
  ...(hasContract ? [{ imgUrl: practiceContract }] : []),
];

function appealOf(
  { id, complaintTypeEnum: type }: Complaint,
  { answered: judged, appeal }: Plan,
  { name, orgName }: Person,
): Appeal | null {
  // There is nothing to appeal against before the complaint is answered.
  if (!judged || !appeal) return null;
  // `judged` is when the complaint was answered, `answered` when the appeal was. With 120 and 60,
  // the accused appeals about 106 to 86 hours ago and hears back 60 hours ago, so the order holds.
  const [status, answered] = appeal;
  const handlingTime = appealOpinions[status] ? ago(id, answered) : null;
  return {
    appealId: `7${id}`,
    appealNo: `SS${100_000 + Number(id)}`,
    complaintAppealStatus: status,
    createTime: ago(id, judged - diceFor(`appeal ${id}`).between(14, 34)),
    createOperatorName: name,
    createOperatorOrgName: orgName,
    appealRemark: defences[type] ?? '当时已经和业主核实过，附上聊天记录。',
    imageModels: evidenceOf(`appeal ${id}`),
    videoModels: [],
    handlingTime,
    handlingTimeDesc: handlingTime ? whenRead(handlingTime) : null,
    auditOpinion: appealOpinions[status] || null,
    complaintAppealSupplement: null,
  };
}

type Known = Pick<Office, 'account' | 'houses' | 'notes' | 'followUps' | 'viewings' | 'leads'>;

/** The first broker complains about each colleague in turn, and 13800000004 about him. */
function partiesOf({ account }: Known, side: Side, turn: number): [complainant: Person, respondent: Person] {
  const [first, ...colleagues] = crewOf(account.persons);
  // The last two colleagues, so the first broker is on neither side and `concerns` keeps these
  // complaints from him.
  if (side === 'others') return colleagues.slice(-2) as [Person, Person];
  return side === 'filed' ? [first, colleagues[turn % colleagues.length]] : [colleagues[0], first];
}

function matterOf(office: Known, { side, type }: Plan, respondent: Person, time: number, turn: number) {
  const { houses, leads } = office;
  if (type === 'ABNORMAL_NUMBER') {
    // Needs a lead in the first package that is already tagged as under complaint. No respondent
    // is returned, so `respondentId` keeps its empty default.
    const [{ name, leads: bought }] = leads.packages;
    return aboutLead(
      bought.find(({ tag }) => tag === 'IN_THE_COMPLAINT')!,
      name,
    );
  }
  const answers = { respondentId: respondent.id, respondentName: respondent.name };
  if (type === 'COOPERATION') {
    // Only products that existed when the complaint was filed can be its subject.
    const known = houses.products.filter(({ expandTime }) => expandTime < time);
    return { ...aboutProduct(known[turn % known.length]), ...answers };
  }
  // Complaints can accuse a rental company in place of a broker. These do.
  if (side === 'filed' && type === 'LINE') {
    const company = rentalCompanies[turn % rentalCompanies.length];
    const { rentalCompanyId, rentalCompanyName } = company;
    const house = houses.list.find(
      ({ companyName, expandTime }) => companyName === rentalCompanyName && expandTime < time,
    )!;
    // Leaves out `answers`, because the company is accused and not the colleague whom `partiesOf`
    // chose.
    return { ...aboutHouse(house), rentalCompanyId, rentalCompanyName };
  }
  return { ...aboutWorkOf(office, respondent, type, turn, time), ...answers };
}

function openComplaint(office: Known, plan: Plan, id: string, turn: number): Complaint {
  const { side, type, status, filed, answered } = plan;
  const [complainant, respondent] = partiesOf(office, side, turn);
  // The remark is picked from `statements` by the reason's id, so a reason without sentences there
  // can't be used.
  const reasons = complaintReasons(type).filter((one) => hasEntry(statements, one.id));
  const dice = diceOf(`complaint ${id}`);
  const reason = dice('reason').pick(reasons);
  // Also goes to `matterOf`, so that what is complained about happened before the complaint.
  const createTime = ago(id, filed);
  // The defaults for `respondentId` and `taken` have to stand before the spread of `matterOf`,
  // which overrides them where it knows more. A review is added only to complaints answered over
  // 20 days ago and without an appeal, for one turn in four, and is dated 80 hours after the
  // answer.
  const complaint: Complaint = {
    id,
    complaintNo: `TS${95_000 + Number(id)}`,
    createTime,
    createOperatorId: complainant.id,
    respondentId: '',
    complaintStatusEnum: status,
    complaintTypeEnum: type,
    complaintTypeEnumDesc: complaintTypes[type as keyof typeof complaintTypes],
    complaintReasonEnum: reason.id,
    complaintReasonEnumDesc: reason.name,
    auditOpinion: opinions[status] || null,
    taken: {},
    ...matterOf(office, plan, respondent, createTime, turn),
    statement: {
      remark: dice('remark').pick(statements[reason.id]),
      imageModels: evidenceOf(`complaint ${id}`, turn % 3 > 0),
      videoModels: turn % 4 ? [] : [{ videoUrl: practiceVideo }],
    },
    handlingTime: answered === undefined ? null : ago(id, answered),
    supplement: null,
    appeal: null,
    review:
      answered && answered > 20 * 24 && turn % 4 === 1 && !plan.appeal
        ? { reviewComplaintTimeDesc: whenRead(ago(id, answered - 80)), reviewReason: '复审维持原处理结果' }
        : {},
  };
  const appeal = appealOf(complaint, plan, respondent);
  // An appeal that is granted annuls the complaint.
  const handlingTime = status === 'COMPLAINT_ABOLISH' ? appeal!.handlingTime : complaint.handlingTime;
  return { ...complaint, appeal, handlingTime };
}

export function openComplaints(office: Known) {
  // The fewest hours come first, so the list runs from new to old. The newest gets id 5045, the
  // next 5044. Filing a complaint takes the id of the first entry plus one, so this order has to
  // stay.
  const plans = [...fresh, ...old].toSorted((one, other) => one.filed - other.filed);
  return { list: plans.map((plan, index) => openComplaint(office, plan, String(5045 - index), index)) };
}
