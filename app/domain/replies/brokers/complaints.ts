import type { ComplaintRecord } from '../../complaints/complaintRecord.ts';
import type { PageResult } from '../../pages.ts';
import type { Takes } from '../Takes.ts';

export type ComplaintReplies = {
  /** Of whoever complained, or of whoever is accused. */
  '/security/business/complaint/pageComplaintList': Takes<
    { createOperatorId?: string; respondentId?: string },
    PageResult<ComplaintRecord>
  >;
};
