/*
 * Bundles complaints for the rest of the back office: how the records are opened, four sets of
 * answers joined into one, and the office's own acts.
 */
import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { complaintActs } from './acts.ts';
import { appealAnswers } from './appeals.ts';
import { filingAnswers } from './filing.ts';
import { openComplaints } from './opening.ts';
import { peopleAnswers } from './people.ts';
import { readingAnswers } from './reading.ts';

export const complaints: Area<typeof openComplaints> = {
  open: openComplaints,
  answers: joined(filingAnswers, peopleAnswers, readingAnswers, appealAnswers),
  acts: complaintActs,
};
