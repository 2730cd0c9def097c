import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { auditActs, auditAnswers } from './audit.ts';
import { appointmentAnswers } from './detail.ts';
import { findingAnswers } from './finding.ts';
import { historyAnswers } from './history.ts';
import { openSurveys } from './opening.ts';
import { savingAnswers } from './saving.ts';
import { searchAnswers } from './search.ts';

/** Photos and videos of houses: appointments to take them, and what the office decided. */
export const surveys: Area<typeof openSurveys> = {
  open: openSurveys,
  answers: joined(
    searchAnswers,
    findingAnswers,
    appointmentAnswers,
    savingAnswers,
    auditAnswers,
    historyAnswers,
  ),
  acts: auditActs,
};
