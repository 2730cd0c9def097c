import type {
  ComplaintAppealRecord,
  ComplaintDetail,
  ComplaintRecord,
} from '../../complaints/complaintRecord.ts';
import type {
  ComplaintRoomRelation,
  PersonSimpleModel,
  SentAppeal,
  SentAppealSupplement,
  SentComplaint,
  SentComplaintSupplement,
} from '../../complaints/filing.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

export type ComplaintReplies = {
  /** Complaints that a broker has filed, or that accuse him. */
  '/security/business/complaint/pageComplaintList': Takes<
    { createOperatorId?: string; respondentId?: string },
    PageResult<ComplaintRecord>
  >;
  '/security/business/complaint/getComplaintDetail': Takes<{ id: string }, ComplaintDetail | null>;
  '/security/business/complaint/getComplaintAppealDetail': Takes<
    { appealId: string },
    ComplaintAppealRecord | null
  >;

  /** `id` is the house's code. */
  '/security/business/complaint/relationRoom': Takes<{ id: string }, ComplaintRoomRelation | null>;
  '/security/business/complaint/getPersonSimpleModel': Takes<{ id: string }, PersonSimpleModel | null>;
  /** People with a role for the house come first. */
  '/security/business/complaint/queryPersonByName': Takes<
    { name: string; roomRoleIds?: unknown },
    PersonSimpleModel[] | null
  >;
  /** Whether this person works for a rental company. A complaint then accuses the company. */
  '/openapi/combo/person/checkSaasPerson': Takes<{ id: string }, boolean | null>;

  /** Whether there is an undecided complaint about this note. `id` is the note's, `name` the house's code. */
  '/security/business/complaint/checkNoteVerify': Takes<{ id: string; name: string }, boolean>;
  /** The opposite: true if there is no undecided complaint about this follow-up. */
  '/security/business/complaint/checkRoomFollowVerify': Takes<{ id: string }, boolean | null>;

  /** The number of the new complaint. Null if the broker has already complained about the same. */
  '/security/business/complaint/saveComplaint': Takes<SentComplaint, string | null>;
  '/security/business/complaint/saveComplaintAppeal': Takes<SentAppeal, boolean | null>;
  '/security/business/complaint/complaintSupplement': Takes<SentComplaintSupplement, boolean | null>;
  '/security/business/complaint/complaintAppealSupplement': Takes<SentAppealSupplement, boolean | null>;
};
