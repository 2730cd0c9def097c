/*
 * Takes appeals from the accused, and further evidence for complaints and appeals. Each handler
 * finds the record by way of the asking broker, refuses if the status or the time doesn't allow
 * the step, and only then writes to it. The time limits count from the `handlingTime` that the
 * office's last answer has left.
 */
import type { Evidence, Supplement } from '../../app/domain/complaints/complaintRecord.ts';
import { APPEAL_WINDOW, SUPPLEMENT_WINDOW } from '../../app/domain/complaints/complaints.ts';
import { type Answers, type Fields, Refusal } from '../answers.ts';
import { complaintAgainst, ownAppeal, ownComplaint } from './whose.ts';

/**
 * Without a moment to count from, the time is over. It is also over at exactly the limit, not just
 * past it.
 */
const isOver = (since: number | null, time: number) => !since || Date.now() - since >= time;

/**
 * Picks the three fields by name, so that ids and whatever else the body holds don't end up in the
 * record.
 */
const supplementOf = ({ supplementRemark, imageModels, videoModels }: Supplement): Supplement => ({
  ...{ supplementRemark, imageModels, videoModels },
});

function needWords({ remark }: Fields & Evidence) {
  if (!remark) throw new Refusal('E0001', '请输入说明');
}

export const appealAnswers: Answers = {
  'POST /security/business/complaint/saveComplaintAppeal'(ask) {
    const { person, body } = ask;
    const complaint = complaintAgainst(ask, body.complaintId);
    if (complaint.appeal) throw new Refusal('E0001', '该投诉单已申诉');
    const { complaintStatusEnum, handlingTime } = complaint;
    if (complaintStatusEnum !== 'COMPLAINT_VALID') throw new Refusal('E0001', '该投诉无需申诉');
    if (isOver(handlingTime, APPEAL_WINDOW)) throw new Refusal('E0001', '已超过申诉时限');
    needWords(body);
    const { appealRemark, imageModels, videoModels } = body;
    // Both numbers derive from the complaint's id: 5045 gives appeal `75045` with number
    // `SS105045`. They stay unique because a complaint takes one appeal at most.
    complaint.appeal = {
      appealId: `7${complaint.id}`,
      appealNo: `SS${100_000 + Number(complaint.id)}`,
      complaintAppealStatus: 'APPEAL_READY_ACCEPTANCE',
      createTime: Date.now(),
      createOperatorName: person.name,
      createOperatorOrgName: person.orgName,
      ...{ appealRemark, imageModels, videoModels },
      handlingTime: null,
      complaintAppealSupplement: null,
    };
    return true;
  },
  'POST /security/business/complaint/complaintSupplement'(ask) {
    const { body } = ask;
    const complaint = ownComplaint(ask, body.complaintId);
    // A second attempt fails twice over: the supplement is there, and the status has moved on to
    // `ACCEPTED`.
    const isAsked = complaint.complaintStatusEnum === 'LACK_OF_EVIDENCE' && !complaint.supplement;
    if (!isAsked || isOver(complaint.handlingTime, SUPPLEMENT_WINDOW))
      throw new Refusal('E0001', '已超过补充证据时限');
    needWords(body);
    complaint.supplement = supplementOf(body);
    complaint.complaintStatusEnum = 'ACCEPTED';
    return true;
  },
  'POST /security/business/complaint/complaintAppealSupplement'(ask) {
    const { body } = ask;
    const appeal = ownAppeal(ask, body.appealId);
    const isAsked =
      appeal.complaintAppealStatus === 'APPEAL_LACK_OF_EVIDENCE' && !appeal.complaintAppealSupplement;
    if (!isAsked || isOver(appeal.handlingTime, SUPPLEMENT_WINDOW))
      throw new Refusal('E0001', '已超过补充证据时限');
    needWords(body);
    appeal.complaintAppealSupplement = supplementOf(body);
    appeal.complaintAppealStatus = 'APPEAL_ACCEPTED';
    return true;
  },
};
