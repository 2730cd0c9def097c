/*
 * Invents the complaints that the back office starts with, and answers the list request and the
 * check whether a note is already under complaint. `openComplaints` builds 45 records by running
 * the index through tables of different lengths, so that matters, statuses and parties mix. Both
 * answers read that list from the office and change nothing. A note counts as taken until the
 * complaint about it has one of the `decided` statuses.
 */
import type { ComplaintRecord } from '../../app/domain/complaints/complaintRecord.ts';
import {
  complaintReasonEnumList,
  complaintReasons,
  type ComplaintStatus,
} from '../../app/domain/complaints/complaints.ts';
import type { EnumItem } from '../../app/domain/enumItems.ts';
import { crewOf, type Person } from '../account/persons.ts';
import { type Answers, page } from '../answers.ts';
import { DAY, HOUR } from '../calendar.ts';
import { shortName } from '../geography/gardens.ts';
import type { Product } from '../houses/shared-offices/product.ts';
import { rentalCompanies } from '../houses/stock/companies.ts';
import type { House } from '../houses/stock/house.ts';
import { diceOf, type FieldDice } from '../invention/dice.ts';
import type { Office } from '../office.ts';

/**
 * Ten matters against six states: a pair comes back only after 30 complaints. Index 9, for
 * example, is a wrong number with `COMPLAINT_VALID`, as 9 % 6 is 3.
 */
const matters: [ComplaintRecord['complaintTypeEnum'], reason: string][] = [
  ['ROOM', 'ROOM_FALSE'],
  ['APPOINT', 'APPOINT_UNQUALIFIED'],
  ['CHANGEINFO', 'CHANGEINFO_FALSE'],
  ['KEYREMARK', 'KEYREMARK_LOSS'],
  ['NOTE', 'NOTE_PLAGIARISM'],
  ['BANDLOOK', 'BANDLOOK_FALSE'],
  ['ROOM', 'ROOM_VIOLATIONS_UPDATE_PRICE_AREA'],
  ['COOPERATION', 'COOPERATION_MIX'],
  ['TRANSACTION', 'TRANSACTION_NO_REGULATIONS'],
  ['ABNORMAL_NUMBER', 'ABNORMAL_NUMBER_EMPTY_NUMBER'],
];

/**
 * An id that isn't in the list gives an empty name instead of an error.
 */
const nameOf = (id: string, among: readonly EnumItem<string>[]) =>
  among.find((item) => item.id === id)?.name ?? '';

/** How far the office is, and what it says. */
const states: [ComplaintStatus, opinion: string][] = [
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
  leaseTypeEnum: 'SHARE' as const,
  roomPropertyEnum: 'PERSONAL',
  websiteName: outlet.websiteName,
  productName: name,
});

/** A lead whose number is nobody's has no house, and no broker answers for it. */
const aboutLead = (index: number) => ({
  customerNo: `K${200_001 + index}`,
  businessTypeDesc: index % 2 ? '写字楼出租' : '商铺出租',
});

/**
 * In about 15 of 100 cases a rental company stands in for the broker. Its entry is spread into the
 * record as it is, so it must bring the same two fields.
 */
const whoAnswers = (dice: FieldDice, { id, name }: Person) =>
  dice('isCompany').chance(0.15)
    ? dice('company').pick(rentalCompanies)
    : { respondentId: id, respondentName: name };

/** The first broker complains often and hears some, too. */
function partiesOf(dice: FieldDice, index: number, [first, ...others]: Person[]) {
  // Of nine complaints in a row the first broker files five and is the other party in three; the
  // last is between two others. Those are neighbours in the list, so at least two others are
  // needed to keep them apart.
  const turn = index % 9;
  if (turn < 5) return [first, dice('other').pick(others)];
  if (turn < 8) return [dice('other').pick(others), first];
  return [others[index % others.length], others[(index + 1) % others.length]];
}

/** What is complained about as a note is one of the accused broker's own. */
function aboutNote({ notes }: Pick<Office, 'notes'>, { id }: Person) {
  // Whoever can be accused over a note must have written one; otherwise `find` yields undefined
  // and opening the office fails here.
  const { roomNoteId, house, writer } = notes.list.find((note) => note.writer.id === id)!;
  return { ...aboutHouse(house), roomNoteId, respondentId: writer.id, respondentName: writer.name };
}

const decided: ComplaintStatus[] = ['COMPLAINT_VALID', 'COMPLAINT_INVALID', 'COMPLAINT_ABOLISH'];

/**
 * Accounts, houses and notes have to be open before this runs, since the records draw on all
 * three.
 */
export function openComplaints(office: Pick<Office, 'account' | 'houses' | 'notes'>) {
  const { account, houses } = office;
  const crew = crewOf(account.persons);
  // The list comes out newest first without sorting. Steps are 4 days, or 96 hours, and the random
  // part is at most 90: index 0 is up to 90 hours old, index 1 at least 97.
  const list = Array.from({ length: 45 }, (_, index) => {
    const id = String(5045 - index);
    const dice = diceOf(id);
    const [complainant, respondent] = partiesOf(dice, index, crew);
    const [complaintTypeEnum, complaintReasonEnum] = matters[index % matters.length];
    const [complaintStatusEnum, auditOpinion] = states[index % states.length];
    // Indexes 3, 10, 17 and so on are about a shared-office product, the others about a house in
    // stock.
    const house =
      index % 7 === 3
        ? aboutProduct(dice('product').pick(houses.products))
        : aboutHouse(dice('house').pick(houses.list));
    // The order of the spreads matters. The empty `respondentId` and `roomNoteId` come first and
    // remain for a wrong number, which accuses nobody. `aboutNote` comes last because the house
    // and the accused must be those of the note, even if a company was drawn before.
    return {
      id,
      complaintNo: `TS${100_045 - index}`,
      createTime: Date.now() - index * 4 * DAY - dice('createTime').between(1, 90) * HOUR,
      createOperatorId: complainant.id,
      respondentId: '',
      roomNoteId: '',
      complaintStatusEnum,
      auditOpinion,
      complaintTypeEnum,
      complaintTypeEnumDesc: nameOf(complaintTypeEnum, complaintReasonEnumList),
      complaintReasonEnum,
      complaintReasonEnumDesc: nameOf(complaintReasonEnum, complaintReasons(complaintTypeEnum)),
      ...(complaintTypeEnum === 'ABNORMAL_NUMBER'
        ? aboutLead(index)
        : { ...house, ...whoAnswers(dice, respondent) }),
      ...(complaintTypeEnum === 'NOTE' && aboutNote(office, respondent)),
    };
  });
  return { list };
}

export const complaintAnswers: Answers = {
  'GET /security/business/complaint/pageComplaintList'({ office, person, query }) {
    const { createOperatorId, respondentId } = query;
    // The two filters only narrow the list. With neither, the broker gets both the complaints he
    // filed and those against him; another broker's id leaves just the ones they share.
    const rows = office.complaints.list.filter(
      (complaint) =>
        (!createOperatorId || complaint.createOperatorId === createOperatorId) &&
        (!respondentId || complaint.respondentId === respondentId) &&
        // Others' quarrels are nobody's business.
        [complaint.createOperatorId, complaint.respondentId].includes(person.id),
    );
    return page(rows, query);
  },
  'POST /security/business/complaint/checkNoteVerify': ({ office, body }) =>
    office.complaints.list.some(
      ({ roomNoteId, complaintStatusEnum }) =>
        roomNoteId === body.id && !decided.includes(complaintStatusEnum),
    ),
};
