import type { ComplaintRecord } from '../../complaints/complaintRecord.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

export type ComplaintReplies = {
  /** The complaints that a broker filed, or those about him. */
  '/security/business/complaint/pageComplaintList': Takes<
    { createOperatorId?: string; respondentId?: string },
    PageResult<ComplaintRecord>
  >;
  /** Whether somebody has complained about this note (`id`) of a house (`name` is its code), and nothing is decided. */
  '/security/business/complaint/checkNoteVerify': Takes<{ id: string; name: string }, boolean>;
};
