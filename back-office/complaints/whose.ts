/*
 * Fetches a single complaint or appeal by its id and checks that the asker may have it. Reading is
 * open to both sides, while `ownComplaint` and `complaintAgainst` each admit one.
 */
import { allowed, type Asker, Refusal } from '../answers.ts';
import type { Person } from '../account/persons.ts';
import { appealedWith, type Complaint, complaintWith } from './books.ts';

/**
 * An accused company leaves `respondentId` empty, so then only the complainant matches.
 */
export const concerns = ({ createOperatorId, respondentId }: Complaint, { id }: Person) =>
  [createOperatorId, respondentId].includes(id);

export function complaintToRead({ office, person }: Asker, id: unknown) {
  const complaint = complaintWith(office, id);
  if (!concerns(complaint, person)) throw new Refusal('E0007', '您无权查看该投诉单');
  return complaint;
}

/** The complaint, for the broker who made it. */
export function ownComplaint({ office, person }: Asker, id: unknown) {
  const complaint = complaintWith(office, id);
  return allowed(complaint.createOperatorId === person.id, complaint);
}

/** The complaint, for the broker who is accused. */
export function complaintAgainst({ office, person }: Asker, id: unknown) {
  const complaint = complaintWith(office, id);
  return allowed(complaint.respondentId === person.id, complaint);
}

/**
 * For the accused alone: even the complainant is refused, though he may read the complaint itself.
 */
export function ownAppeal({ office, person }: Asker, id: unknown) {
  const { complaint, appeal } = appealedWith(office, id);
  if (complaint.respondentId !== person.id) throw new Refusal('E0007', '您无权查看该申诉单');
  return appeal;
}
