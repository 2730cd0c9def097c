/*
 * Shows complaints to the two brokers they concern, as rows in a list or in detail, and answers
 * whether a note or follow-up is already under complaint. Both views start from `rowFor`, which
 * strips a record down to its row and may blank the room number. `detailFor` then adds back the
 * parts that this reader may see. Access is decided by `concerns` for the list and by the
 * functions of `whose.ts` for single records.
 */
import type { ComplaintDetail, ComplaintRecord } from '../../app/domain/complaints/complaintRecord.ts';
import { complaintAppealStatuses } from '../../app/domain/complaints/complaints.ts';
import type { Sent } from '../../app/domain/replies/replies.ts';
import { type Answers, type Asker, page } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { knows } from '../houses/detail/looks.ts';
import { choicesIn, matcher } from '../tables/matching.ts';
import { type Complaint, isTaken } from './books.ts';
import { complaintToRead, concerns, ownAppeal } from './whose.ts';

/** Leaves out the room number until the broker has looked it up on the house's page, which counts looks. */
function rowFor({ office, person }: Asker, complaint: Complaint): ComplaintRecord {
  // Naming the parts takes them out of `row`. A field added to `Complaint` later lands in the list
  // unless it is named here too.
  const { matter, taken, statement, handlingTime, supplement, appeal, review, ...row } = complaint;
  // Complaints about leads have no `roomId`, so no house is found and the row stays as it is.
  const house = office.houses.list.find(({ roomId }) => roomId === matter.roomId);
  return house && !knows(office, person, 'rooms', house) ? { ...row, roomNumber: '' } : row;
}

/** The accused doesn't get to read what the complainant wrote. */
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

const matches = matcher<Complaint, Sent<'/security/business/complaint/pageComplaintList'>>({
  createOperatorId: ({ createOperatorId }, id) => createOperatorId === id,
  respondentId: ({ respondentId }, id) => respondentId === id,
});

export const readingAnswers: Answers = {
  'GET /security/business/complaint/pageComplaintList'(ask) {
    const { office, person, query } = ask;
    const wanted = choicesIn(query);
    // `concerns` applies whatever the filters ask for, so no query brings up a complaint between
    // two others.
    const rows = office.complaints.list.filter(
      (complaint) => matches(complaint, wanted, person) && concerns(complaint, person),
    );
    // Pages first, so that houses are looked up only for the rows that are shown.
    const found = page(rows, query);
    return { ...found, items: found.items.map((complaint) => rowFor(ask, complaint)) };
  },
  'GET /security/business/complaint/getComplaintDetail': (ask) =>
    detailFor(ask, complaintToRead(ask, ask.query.id)),
  'GET /security/business/complaint/getComplaintAppealDetail': (ask) => ownAppeal(ask, ask.query.appealId),

  'POST /security/business/complaint/checkNoteVerify': ({ office, body }) =>
    isTaken(office, 'roomNoteId', body.id),
  // Asks the opposite of the request for notes: true means that a complaint is possible.
  'GET /security/business/complaint/checkRoomFollowVerify': ({ office, query }) =>
    !isTaken(office, 'roomFollowId', query.id),
};
