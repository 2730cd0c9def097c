/*
 * Maps the path of the complaint list to its answer, a page of records.
 */
import type { ComplaintRecord } from '../complaints/complaintRecord.ts';
import type { PageResult } from '../pages.ts';

export type ComplaintReplies = {
  '/security/business/complaint/pageComplaintList': PageResult<ComplaintRecord>;
};
