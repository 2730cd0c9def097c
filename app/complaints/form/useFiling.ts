/*
 * Takes a complaint from the filled form to the server and tells the rest of the app about it. The
 * steps are handed to useSave: ask settles who is accused, send posts the result, and findSaved
 * looks for a complaint that matches what was sent. ask puts the relation of the house into the
 * query cache and send reads it from there, so the two have to agree on the key.
 */
import { useState } from 'react';

import { recordChanged } from '../../business/recordChanged';
import { emit } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { Explained, failureText, Interrupted } from '../../core/http/failures';
import { get, post } from '../../core/http/request';
import { queryClient } from '../../core/queryClient';
import { loadPerson } from '../../core/session/person';
import { globalToast } from '../../core/toast';
import { sameMeaning } from '../../core/tool/sameMeaning';
import { sendBuryingAllDetailPoint } from '../../core/usage';
import type { AccusedFollow } from '../../domain/complaints/complaintRecord';
import type { ComplaintStatus } from '../../domain/complaints/complaints';
import type { SentComplaint } from '../../domain/complaints/filing';
import type { PackageLeadRow } from '../../domain/leads/packageLeads';
import { useSave } from '../../widgets/forms/saving/useSave';
import type { FormState } from '../../widgets/forms/useForm';
import type { ComplaintRoutes } from '../routes';
import { type Accused, accusedOf, relationOf } from './accused';
import { complaintChecks, nobodyText } from './complaintChecks';
import type { ComplaintFields } from './complaintFields';
import { reasonName, sentComplaint } from './sentComplaint';

/**
 * Reports a failed filing to the usage log and then passes the error on, so the caller still has
 * to handle it.
 */
async function file(complaint: SentComplaint, signal: AbortSignal) {
  try {
    const complaintNo = await post(APIS.saveComplaint, complaint, signal);
    // An answer without a number counts as a failure too. Being thrown inside the try, it is
    // reported like the others.
    if (!complaintNo) throw new Explained('已有相同的投诉类型');
    return complaintNo;
  } catch (error) {
    // An interrupted request is no failed filing, so it is passed on without a report.
    if (!(error instanceof Interrupted))
      sendBuryingAllDetailPoint('ROOM', 'COMPLAINTS', 'COMPLAINTS_FAIL', failureText(error));
    throw error;
  }
}

/** A complaint doesn't tell which lead it is about, but the lead tells that there is one. */
async function isInComplaint({ id, orderPackageRelationId }: PackageLeadRow, signal: AbortSignal) {
  const bought = await get(APIS.selectPackageDetail, { id: orderPackageRelationId }, signal);
  // If the package or the lead is missing, this is undefined and the result is false.
  const now = bought?.clueManagementModelList.find((lead) => lead.id === id);
  return now?.tag === 'IN_THE_COMPLAINT';
}

/**
 * Compares what the follow says, who made it and when, not its id. All three have to agree.
 */
const isSameFollow = (one: AccusedFollow, other: AccusedFollow | null | undefined) =>
  (['followInfo', 'createOperatorName', 'createTimeDesc'] as const).every((field) =>
    sameMeaning(one[field], other?.[field], field),
  );

/** After these the broker may complain about the same again. */
const refused: ComplaintStatus[] = ['COMPLAINT_INVALID', 'COMPLAINT_ABOLISH'];

/** Returns the number of the complaint that was sent like this, if it has arrived. */
async function findSaved(sent: ComplaintFields, signal: AbortSignal) {
  const { type, house, lead, follow, note, picked, remark } = sent;
  const { id: createOperatorId } = await loadPerson();
  const { items } = await get(APIS.pageComplaintList, { createOperatorId }, signal);
  // The first complaint of this type that was not refused is the one candidate. If its details
  // differ, no later one is tried.
  const last = items.find(
    ({ complaintTypeEnum, complaintStatusEnum }) =>
      complaintTypeEnum === type && !refused.includes(complaintStatusEnum),
  );
  const found = last && (await get(APIS.getComplaintDetail, { id: last.id }, signal));
  // A part the broker left empty is not compared: without a house the test of roomId simply
  // passes. The lead comes last because it costs another request, which is skipped as soon as
  // something before it differs.
  const isThis =
    found?.remark === remark &&
    found.complaintReasonEnumDesc === reasonName(sent) &&
    (!house || found.roomId === house.roomId) &&
    (!picked || found.respondentId === picked.id) &&
    (!follow || isSameFollow(follow, found.complaintRoomFollowModel)) &&
    (!note || found.complaintRoomNoteModel?.noteTitle === note.noteTitle) &&
    (!lead || (await isInComplaint(lead, signal)));
  // A match without a number ends as undefined, just like no match.
  return isThis ? (found.complaintNo ?? undefined) : undefined;
}

/** The office takes one complaint of a type about a house or a lead. */
const isAnother = (one: ComplaintFields, other: ComplaintFields) =>
  one.type !== other.type || one.house?.roomNo !== other.house?.roomNo || one.lead?.id !== other.lead?.id;

/** Files the complaint as soon as the accused is known. */
export function useFiling(
  complaint: FormState<ComplaintFields>,
  accused: Accused & { isLooking: boolean },
  { roomKivDetail }: NonNullable<ComplaintRoutes['ComplainForm']>,
  onFiled: () => void,
) {
  // Undefined until the first send, which keeps again at 'never' until then.
  const [sent, setSent] = useState<ComplaintFields>();
  return useSave<ComplaintFields, string, Accused>(complaint, {
    checks: complaintChecks(accused),
    async ask(complete, whileBusy) {
      const { house, picked } = complete;
      // Without a house there is nothing to look up, so the accused known to the screen is used.
      if (!house) return accused;
      const found = await whileBusy(async () => {
        // Waiting for the relation also makes sure that it is in the cache when send needs it.
        await queryClient.ensureQueryData(relationOf(house.roomNo));
        return queryClient.ensureQueryData(accusedOf(complete));
      });
      // A person picked by hand replaces the one that was found, but the company stays. If company
      // C and person A are found and B is picked, the complaint accuses C and B.
      const { company, person = picked } = { ...found, ...(picked && { person: picked }) };
      if (company || person) return { company, person };
      globalToast.show(nobodyText);
    },
    send(complete, { asked, signal }) {
      // Keeps the form as it was sent, because the broker can change the live one while the
      // request runs.
      setSent(complete);
      const { house } = complete;
      // Reads the cache without a request. A missing entry becomes null below, and then the
      // complaint carries just the fields of the house itself.
      const relation = house && queryClient.getQueryData(relationOf(house.roomNo).queryKey);
      return file(sentComplaint(complete, relation ?? null, asked), signal);
    },
    // While the last one was being filed, he may have begun the next one over it.
    again: sent && isAnother(sent, complaint.form) ? 'asks' : 'never',
    findSaved,
    about: ({ house }) => house?.roomNo,
    doneText: '投诉信息提交成功!',
    tellOthers() {
      recordChanged.complaint(true);
      // This type is about a lead, so the leads have changed as well.
      if (complaint.form.type === 'ABNORMAL_NUMBER') recordChanged.lead();
      // The kind of house comes from the route, not from the house in the form.
      if (roomKivDetail) recordChanged.house(roomKivDetail.leaseTypeEnum, roomKivDetail.actualUseEnum);
    },
    onDone(complaintNo) {
      // The event needs a number, but onFiled runs with or without one.
      if (complaintNo) emit('refreshClueList', { type: 'COMPLAIN', complaintNo });
      onFiled();
    },
    closes: true,
  });
}
