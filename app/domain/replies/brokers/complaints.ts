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
  /** The complaints that a broker filed, or those about him. */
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
  /** Those who hold a role for the house come first. */
  '/security/business/complaint/queryPersonByName': Takes<
    { name: string; roomRoleIds?: unknown },
    PersonSimpleModel[] | null
  >;
  /** Whether somebody works for a rental company, which then answers for him. */
  '/openapi/combo/person/checkSaasPerson': Takes<{ id: string }, boolean | null>;

  /** Whether somebody has complained about this note (`id`) of a house (`name` is its code), and nothing is decided. */
  '/security/business/complaint/checkNoteVerify': Takes<{ id: string; name: string }, boolean>;
  /** The other way round: whether a follow-up is free. */
  '/security/business/complaint/checkRoomFollowVerify': Takes<{ id: string }, boolean | null>;

  /** The new complaint's number. There is none when the broker has complained of the same already. */
  '/security/business/complaint/saveComplaint': Takes<SentComplaint, string | null>;
  '/security/business/complaint/saveComplaintAppeal': Takes<SentAppeal, boolean | null>;
  '/security/business/complaint/complaintSupplement': Takes<SentComplaintSupplement, boolean | null>;
  '/security/business/complaint/complaintAppealSupplement': Takes<SentAppealSupplement, boolean | null>;
};
