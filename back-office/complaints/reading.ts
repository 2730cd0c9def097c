import type { ComplaintDetail, ComplaintRecord } from '../../app/domain/complaints/complaintRecord.ts';
import { complaintAppealStatuses } from '../../app/domain/complaints/complaints.ts';
import type { Person } from '../account/persons.ts';
import { type Answers, page, Refusal } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { appealedWith, type Complaint, complaintWith, isTaken } from './books.ts';

/** Others' quarrels are nobody's business. */
const hasPart = ({ createOperatorId, respondentId }: Complaint, { id }: Person) =>
  [createOperatorId, respondentId].includes(id);

function rowOf(complaint: Complaint): ComplaintRecord {
  const { matter, taken, statement, handlingTime, supplement, appeal, review, ...row } = complaint;
  return row;
}

/** The accused learns what he is accused of, but not in whose words. */
function detailFor({ id }: Person, complaint: Complaint): ComplaintDetail {
  const { matter, statement, handlingTime, supplement, appeal, review, respondentId } = complaint;
  return {
    ...rowOf(complaint),
    ...matter,
    ...(id === respondentId ? {} : statement),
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
  'GET /security/business/complaint/pageComplaintList'({ office, person, query }) {
    const { createOperatorId, respondentId } = query;
    const rows = office.complaints.list.filter(
      (complaint) =>
        (!createOperatorId || complaint.createOperatorId === createOperatorId) &&
        (!respondentId || complaint.respondentId === respondentId) &&
        hasPart(complaint, person),
    );
    const found = page(rows, query);
    return { ...found, items: found.items.map(rowOf) };
  },
  'GET /security/business/complaint/getComplaintDetail'({ office, person, query }) {
    const complaint = complaintWith(office, query.id);
    if (!hasPart(complaint, person)) throw new Refusal('E0007', '您无权查看该投诉单');
    return detailFor(person, complaint);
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
