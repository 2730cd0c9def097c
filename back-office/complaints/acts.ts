/*
 * Carries out what the office itself decides about complaints and appeals, and tells the brokers.
 * Both acts look up the record, check the status, change the record in place and then send
 * notifications. An appeal that succeeds also goes through `decide`, because it abolishes the
 * complaint behind it.
 */
import type { ComplaintAppealStatus, ComplaintStatus } from '../../app/domain/complaints/complaints.ts';
import type { Acts } from '../answers.ts';
import { whenRead } from '../calendar.ts';
import type { Office } from '../office.ts';
import { hasEntry } from '../tables/entries.ts';
import { notifyBroker } from '../workbench/notifications/notifyBroker.ts';
import { appealedWith, type Complaint, complaintWith, isOpen } from './books.ts';
import { appealOpinions, opinions } from './opening.ts';

const answered = (opinion: string) => ({
  handlingTimeDesc: whenRead(Date.now()),
  auditOpinion: opinion,
});

const about = ({ id, complaintNo }: Complaint) => ({
  name: `投诉单${complaintNo}`,
  ids: { complaintId: id },
});

/**
 * A status that has no entry here, such as `APPEAL_ACCEPTED`, changes the appeal without any
 * notification.
 */
const appealNews = {
  APPEAL_VALID: 'ROOM_APPEAL_VALID',
  APPEAL_REJECT: 'ROOM_APPEAL_INVALID',
  APPEAL_LACK_OF_EVIDENCE: 'ROOM_APPEAL_LACK_OF_EVIDENCE',
} as const;

/** The lead can be called again once the complaint about it is decided. */
function releaseLead({ leads }: Office, { taken }: Complaint) {
  // The tag is compared as well as the id, so a lead that has already moved on keeps its tag.
  const lead = leads.packages
    .flatMap((bought) => bought.leads)
    .find(({ id, tag }) => id === taken.clueManagementId && tag === 'IN_THE_COMPLAINT');
  if (lead) lead.tag = 'CONTACTED';
}

/** Once the broker has handed in further evidence, the office's answer belongs to that. */
function decide(complaint: Complaint, status: ComplaintStatus, opinion = opinions[status]) {
  // The first opinion stays in `auditOpinion` when the answer goes to the supplement.
  if (complaint.supplement) complaint.supplement = { ...complaint.supplement, ...answered(opinion) };
  else complaint.auditOpinion = opinion || null;
  complaint.complaintStatusEnum = status;
  // The time limits for appeals and further evidence run from this moment. With an empty opinion
  // it is null, which counts as too late there.
  complaint.handlingTime = opinion ? Date.now() : null;
}

export const complaintActs: Acts = {
  /** The office gives the complaint `id` a new `status`, with an `opinion` for the brokers. */
  decideComplaint(office, { id, status = 'COMPLAINT_VALID', opinion }) {
    const complaint = complaintWith(office, id);
    // Checked before the first change, so an unknown status leaves the complaint as it was.
    if (!hasEntry(opinions, status)) throw new Error(`There is no status "${status}".`);
    decide(complaint, status, opinion);
    // `isOpen` reads the status that `decide` has just set, so this has to come after it. With
    // `LACK_OF_EVIDENCE` the complaint stays open and the lead stays blocked.
    if (!isOpen(complaint)) releaseLead(office, complaint);
    notifyBroker(office, complaint.createOperatorId, 'COMPLAINT_RESULT', about(complaint));
    // The accused hears only of the decision.
    if (complaint.respondentId && !isOpen(complaint))
      notifyBroker(office, complaint.respondentId, 'COMPLAINT_RESULT', about(complaint));
    return complaint;
  },
  /** The office gives the appeal `appealId` a new `status` and an `opinion`. */
  decideAppeal(
    office,
    { appealId, status = 'APPEAL_VALID', opinion = appealOpinions[status as ComplaintAppealStatus] },
  ) {
    const { complaint, appeal } = appealedWith(office, appealId);
    if (!hasEntry(appealOpinions, status)) throw new Error(`There is no status "${status}".`);
    appeal.complaintAppealStatus = status;
    if (appeal.complaintAppealSupplement)
      appeal.complaintAppealSupplement = { ...appeal.complaintAppealSupplement, ...answered(opinion) };
    else Object.assign(appeal, answered(opinion), { handlingTime: Date.now() });

    const type = appealNews[status as keyof typeof appealNews];
    const { name, ids } = about(complaint);
    if (type === 'ROOM_APPEAL_VALID') {
      // No opinion is passed, so the complaint gets the standard one for `COMPLAINT_ABOLISH`, not
      // the text written for the appeal.
      decide(complaint, 'COMPLAINT_ABOLISH');
      notifyBroker(office, complaint.respondentId, type, { name, ids });
      const text = '因对方申诉成立已作废';
      notifyBroker(office, complaint.createOperatorId, 'COMPLAINT_RESULT', { name, ids, text });
    } else if (type)
      notifyBroker(office, complaint.respondentId, type, {
        name: `申诉单${appeal.appealNo ?? ''}`,
        ids: { appealId },
      });
    return appeal;
  },
};
