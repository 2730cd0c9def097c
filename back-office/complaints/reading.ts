import type { ComplaintDetail, ComplaintRecord } from '../../app/domain/complaints/complaintRecord.ts';
import { complaintAppealStatuses } from '../../app/domain/complaints/complaints.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, type Ask, page, Refusal } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { knows } from '../houses/detail/looks.ts';
import { appealedWith, type Complaint, complaintWith, isTaken } from './books.ts';

type Asker = Pick<Ask, 'office' | 'person'>;

/** Others' quarrels are nobody's business. */
const hasPart = ({ createOperatorId, respondentId }: Complaint, { id }: Person) =>
  [createOperatorId, respondentId].includes(id);

/** Nobody learns by a complaint which room it is: each look at a number is counted on the house's own page. */
function rowFor({ office, person }: Asker, complaint: Complaint): ComplaintRecord {
  const { matter, taken, statement, handlingTime, supplement, appeal, review, ...row } = complaint;
  const house = office.houses.list.find(({ roomId }) => roomId === matter.roomId);
  return house && !knows(office, person, 'rooms', house) ? { ...row, roomNumber: '' } : row;
}

/** The accused learns what he is accused of, but not in whose words. */
function detailFor(asker: Asker, complaint: Complaint): ComplaintDetail {
  const { matter, statement, handlingTime, supplement, appeal, review, respondentId } = complaint;
  return {
    ...rowFor(asker, complaint),
    ...matter,
    ...(asker.person.id === respondentId ? {} : statement),
    ...review,
    handlingTime,
    handlingTimeDesc: handlingTime ? minuteOf(handlingTime) : null,
    complaintSupplement: supplement,
    complaintAppeal: appeal && {
      appealId: appeal.appealId,
      appealNo: appeal.appealNo,
      createTimeDesc: minuteOf(appeal.createTime),
      complaintAppealDesc: complaintAppealStatuses[appeal.complaintAppealStatus],
    },
  };
}

export const readingAnswers: Answers = {
  'GET /security/business/complaint/pageComplaintList'(ask) {
    const { office, person, query } = ask;
    const { createOperatorId, respondentId } = query;
    const rows = office.complaints.list.filter(
      (complaint) =>
        (!createOperatorId || complaint.createOperatorId === createOperatorId) &&
        (!respondentId || complaint.respondentId === respondentId) &&
        hasPart(complaint, person),
    );
    const found = page(rows, query);
    return { ...found, items: found.items.map((complaint) => rowFor(ask, complaint)) };
  },
  'GET /security/business/complaint/getComplaintDetail'({ office, person, query }) {
    const complaint = complaintWith(office, query.id);
    if (!hasPart(complaint, person)) throw new Refusal('E0007', '您无权查看该投诉单');
    return detailFor({ office, person }, complaint);
  },
  'GET /security/business/complaint/getComplaintAppealDetail'({ office, person, query }) {
    const { complaint, appeal } = appealedWith(office, query.appealId);
    if (complaint.respondentId !== person.id) throw new Refusal('E0007', '您无权查看该申诉单');
    return appeal;
  },

  'POST /security/business/complaint/checkNoteVerify': ({ office, body }) =>
    isTaken(office, 'roomNoteId', body.id),
  // Unlike notes, follow-ups are asked about for being free.
  'GET /security/business/complaint/checkRoomFollowVerify': ({ office, query }) =>
    !isTaken(office, 'roomFollowId', query.id),
};
