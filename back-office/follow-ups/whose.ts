import { type Asker, Refusal } from '../answers.ts';
import { followUpsOf } from './books.ts';

/** A recorded call can be heard only by the broker who made it, until he shares it. */
export const followUpsFor = ({ office, person }: Asker, subject: string) =>
  followUpsOf(office, subject).filter(
    (row) => !row.audioFileUrl || row.shareAudio || row.createOperatorId === person.id,
  );

/** `rows` are all follow-ups of the same house. */
export function ownFollowUp({ office, person }: Asker, id: unknown) {
  for (const [subject, rows] of office.followUps.written) {
    const row = rows.find((each) => each.id === id);
    if (!row) continue;
    if (row.createOperatorId !== person.id) throw new Refusal('E0007', '只能设置自己的录音');
    return { subject, rows };
  }
  throw new Refusal('E0001', '跟进不存在');
}
