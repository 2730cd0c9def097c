/*
 * Turns a broker's form into a new complaint at the head of the office's list, and answers with
 * its number. `file` checks the reason and the remark, lets `whoAnswers` settle who is accused,
 * looks for an equal open complaint and has `matterIn` describe what it is about. Input that
 * doesn't fit is refused by throwing, and the list is replaced only after these steps have passed.
 * A complaint about a lead also changes that lead's tag on the way.
 */
import { complaintReasons, LEAD_WINDOW } from '../../app/domain/complaints/complaints.ts';
import type { SentComplaint } from '../../app/domain/complaints/filing.ts';
import { type Answers, type Ask, Refusal } from '../answers.ts';
import { followUpsFor } from '../follow-ups/whose.ts';
import { houseToRead } from '../houses/whose.ts';
import { boughtLead, packagesOf } from '../leads/whose.ts';
import { noteToRead } from '../notes/whose.ts';
import { type Complaint, isOpen, isTaken } from './books.ts';
import { aboutFollowUp, aboutHouse, aboutLead, aboutNote } from './matters.ts';
import { personModel } from './people.ts';

type Filing = Ask<object, SentComplaint>;

function leadIn(ask: Filing) {
  const lead = boughtLead(ask, ask.body.clueManagementId);
  if (lead.tag !== 'CONTACTED' || Date.now() - lead.allocateTime > LEAD_WINDOW)
    throw new Refusal('E0001', '该客户无法进行投诉');
  // Does for leads what `isTaken` does for notes: the lead is no longer CONTACTED, so a second
  // complaint about it is refused above. The package is then found by identity, so `lead` has to
  // be the very object that the package holds.
  lead.tag = 'IN_THE_COMPLAINT';
  return aboutLead(lead, packagesOf(ask).find(({ leads }) => leads.includes(lead))!.name);
}

function noteIn(ask: Filing) {
  const note = noteToRead(ask, ask.body.roomNoteId);
  if (isTaken(ask.office, 'roomNoteId', note.roomNoteId))
    throw new Refusal('E0001', '该笔记已被投诉，正在处理中');
  return aboutNote(note);
}

/** Built from the office's own records, not from what the form sent. */
function matterIn(ask: Filing): ReturnType<typeof aboutHouse> {
  const { office, body } = ask;
  if (body.complaintTypeEnum === 'ABNORMAL_NUMBER') return leadIn(ask);
  const house = houseToRead(ask, body.roomNo);
  if (body.complaintTypeEnum === 'NOTE') return noteIn(ask);
  if (body.roomFollowId) {
    // Searches this house's follow-ups only, so the id of a follow-up on another house is refused
    // too.
    const row = followUpsFor(ask, house.roomId).find(({ id }) => id === body.roomFollowId);
    if (!row) throw new Refusal('E0001', '跟进不存在');
    if (isTaken(office, 'roomFollowId', row.id)) throw new Refusal('E0001', '该跟进已被投诉，正在处理中');
    return aboutFollowUp(house, row);
  }
  const about = aboutHouse(house);
  // The form's photos count only by their ids. If the house has a, b and c and the form sends c
  // and x, just c is kept.
  const chosen = body.appointImageModels.map(({ id }) => id);
  return {
    ...about,
    matter: {
      ...about.matter,
      appointImageModels: house.photos.filter(({ id }) => chosen.includes(id)),
      appointVideoModels: body.appointVideoModels.length && house.video ? [house.video] : [],
    },
  };
}

function whoAnswers({ office, person, body }: Filing): Partial<Complaint> {
  const { complaintTypeEnum, rentalCompanyId, rentalCompanyName, respondentId } = body;
  if (complaintTypeEnum === 'ABNORMAL_NUMBER') return {};
  const company = rentalCompanyId ? { rentalCompanyId, rentalCompanyName } : {};
  // A company can be accused without naming a person. Without a company, a respondent has to be
  // found.
  if (rentalCompanyId && !respondentId) return company;
  const accused = personModel(office, respondentId);
  if (!accused) throw new Refusal('E0001', '被投诉人不存在');
  if (accused.id === person.id) throw new Refusal('E0001', '不能投诉自己');
  return { ...company, respondentId: accused.id, respondentName: accused.name };
}

function file(ask: Filing) {
  const { office, person, body } = ask;
  const { complaintTypeEnum, complaintReasonEnum, remark, imageModels, videoModels } = body;
  const reason = complaintReasons(complaintTypeEnum).find(({ id }) => id === complaintReasonEnum);
  if (!reason || !remark) throw new Refusal('E0001', '投诉信息不完整');
  const answering = whoAnswers(ask);
  const isSame = (other: Complaint) =>
    isOpen(other) &&
    other.createOperatorId === person.id &&
    other.complaintTypeEnum === complaintTypeEnum &&
    !!body.roomId &&
    other.matter.roomId === body.roomId;
  // A repeated complaint gets null, not a refusal. Leads have no `roomId` to compare, so their tag
  // guards them instead.
  if (office.complaints.list.some(isSame)) return null;

  // Relies on the list being filled and newest first: after 5045 comes 5046, numbered TS100046.
  const number = Number(office.complaints.list[0].id) + 1;
  const complaint: Complaint = {
    id: String(number),
    complaintNo: `TS${95_000 + number}`,
    createTime: Date.now(),
    createOperatorId: person.id,
    respondentId: '',
    complaintStatusEnum: 'READY_ACCEPTANCE',
    complaintTypeEnum,
    complaintTypeEnumDesc: body.complaintTypeEnumDesc,
    complaintReasonEnum,
    complaintReasonEnumDesc: reason.name,
    auditOpinion: null,
    taken: {},
    ...matterIn(ask),
    ...answering,
    statement: { remark, imageModels, videoModels },
    handlingTime: null,
    supplement: null,
    appeal: null,
    review: {},
  };
  office.complaints.list = [complaint, ...office.complaints.list];
  return complaint.complaintNo;
}

export const filingAnswers: Answers = { 'POST /security/business/complaint/saveComplaint': file };
