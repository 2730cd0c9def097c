/*
 * Gathers what the back office needs for viewings: how to open their books, the answers to
 * requests and the acts. The tables are joined when the module loads, so a name in two of them
 * fails there.
 */
import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { viewingActs } from './acts.ts';
import { openBooks } from './books.ts';
import { cooperationAnswers } from './cooperation.ts';
import { pickerAnswers } from './picker.ts';
import { planAnswers } from './plans.ts';
import { reportAnswers } from './reports.ts';
import { suggestionAnswers } from './suggestions.ts';
import { todoAnswers } from './todos.ts';
import { viewingAnswers } from './viewings.ts';

export const viewings: Area<typeof openBooks> = {
  open: openBooks,
  answers: joined(
    viewingAnswers,
    todoAnswers,
    planAnswers,
    suggestionAnswers,
    reportAnswers,
    cooperationAnswers,
    pickerAnswers,
  ),
  acts: viewingActs,
};
