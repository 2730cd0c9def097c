import { crewOf, type Person } from '../account/persons.ts';
import { type Answers, page } from '../answers.ts';
import { diceOf, type FieldDice } from '../dice.ts';
import { shortName } from '../geography/gardens.ts';
import type { Product } from '../houses/shared-offices/product.ts';
import { rentalCompanies } from '../houses/stock/companies.ts';
import type { Office } from '../office.ts';
import { DAY, HOUR, type House } from '../houses/stock/house.ts';

/** Type and reason, each with its name. */
const matters = [
  ['ROOM', '拓房', 'ROOM_FALSE', '虚假房源'],
  ['APPOINT', '实勘', 'APPOINT_UNQUALIFIED', '不合格实勘'],
  ['CHANGEINFO', '跟进', 'CHANGEINFO_FALSE', '虚假跟进'],
  ['KEYREMARK', '钥匙', 'KEYREMARK_LOSS', '遗失钥匙'],
  ['NOTE', '看房笔记', 'NOTE_PLAGIARISM', '笔记内容抄袭'],
  ['BANDLOOK', '带看', 'BANDLOOK_FALSE', '虚假带看'],
  ['ROOM', '拓房', 'ROOM_VIOLATIONS_UPDATE_PRICE_AREA', '违规改价/面积'],
  ['COOPERATION', '合作', 'COOPERATION_MIX', '搅单抢单'],
  ['TRANSACTION', '交易', 'TRANSACTION_NO_REGULATIONS', '未按规定收佣'],
  ['ABNORMAL_NUMBER', '异常潜客', 'ABNORMAL_NUMBER_EMPTY_NUMBER', '空号'],
];

/** How far the office is, and what it says. */
const states = [
  ['READY_ACCEPTANCE', ''],
  ['ACCEPTED', ''],
  ['LACK_OF_EVIDENCE', '证据不足，请在24小时内补充证据'],
  ['COMPLAINT_VALID', '投诉属实，已按平台规则处理'],
  ['COMPLAINT_INVALID', '经核实，未发现违规行为'],
  ['COMPLAINT_ABOLISH', '投诉人已撤回，本次投诉作废'],
];

const aboutHouse = ({ roomId, leaseTypeEnum, roomPropertyEnum, garden, tower, roomNumber }: House) => ({
  roomId,
  leaseTypeEnum,
  roomPropertyEnum,
  gardenName: shortName(garden),
  buildingName: tower.name,
  roomNumber,
});

const aboutProduct = ({ shareRoomId, outlet, name }: Product) => ({
  roomId: shareRoomId,
  leaseTypeEnum: 'SHARE',
  roomPropertyEnum: 'PERSONAL',
  websiteName: outlet.websiteName,
  productName: name,
});

/** A lead whose number is nobody's has no house, and no broker answers for it. */
const aboutLead = (index: number) => ({
  customerNo: `K${200_001 + index}`,
  businessTypeDesc: index % 2 ? '写字楼出租' : '商铺出租',
});

const whoAnswers = (dice: FieldDice, { id, name }: Person) =>
  dice('isCompany').chance(0.15)
    ? dice('company').pick(rentalCompanies)
    : { respondentId: id, respondentName: name };

/** The first broker complains often and hears some, too. */
function partiesOf(dice: FieldDice, index: number, [first, ...others]: Person[]) {
  const turn = index % 9;
  if (turn < 5) return [first, dice('other').pick(others)];
  if (turn < 8) return [dice('other').pick(others), first];
  return [others[index % others.length], others[(index + 1) % others.length]];
}

export function openComplaints({ account, houses }: Pick<Office, 'account' | 'houses'>) {
  const crew = crewOf(account.persons);
  const list = Array.from({ length: 45 }, (_, index) => {
    const id = String(5045 - index);
    const dice = diceOf(id);
    const [complainant, respondent] = partiesOf(dice, index, crew);
    const [complaintTypeEnum, complaintTypeEnumDesc, complaintReasonEnum, complaintReasonEnumDesc] =
      matters[index % matters.length];
    const [complaintStatusEnum, auditOpinion] = states[index % states.length];
    const house =
      index % 7 === 3
        ? aboutProduct(dice('product').pick(houses.products))
        : aboutHouse(dice('house').pick(houses.list));
    return {
      id,
      complaintNo: `TS${100_045 - index}`,
      createTime: Date.now() - index * 4 * DAY - dice('createTime').between(1, 90) * HOUR,
      createOperatorId: complainant.id,
      respondentId: '',
      complaintStatusEnum,
      auditOpinion,
      complaintTypeEnum,
      complaintTypeEnumDesc,
      complaintReasonEnum,
      complaintReasonEnumDesc,
      ...(complaintTypeEnum === 'ABNORMAL_NUMBER'
        ? aboutLead(index)
        : { ...house, ...whoAnswers(dice, respondent) }),
    };
  });
  return { list };
}

export const complaintAnswers: Answers = {
  'GET /security/business/complaint/pageComplaintList'({ office, person, query }) {
    const { createOperatorId, respondentId } = query;
    const rows = office.complaints.list.filter(
      (complaint) =>
        (!createOperatorId || complaint.createOperatorId === createOperatorId) &&
        (!respondentId || complaint.respondentId === respondentId) &&
        // Others' quarrels are nobody's business.
        [complaint.createOperatorId, complaint.respondentId].includes(person.id),
    );
    return page(rows, query);
  },
};
