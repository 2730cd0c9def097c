import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { openSurveys } from './appointments.ts';
import { auditActs, auditAnswers } from './audit.ts';
import { historyAnswers } from './history.ts';
import { savingAnswers } from './saving.ts';

/** Photos and videos of houses: who is to take them, what was handed in, and what the office says of it. */
export const surveys: Area<typeof openSurveys> = {
  open: openSurveys,
  answers: joined(savingAnswers, auditAnswers, historyAnswers),
  acts: auditActs,
};
