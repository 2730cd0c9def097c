import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { openBooks } from './books.ts';
import { figureAnswers } from './figures.ts';
import { noticeAnswers } from './notices.ts';
import { notificationActs, notificationAnswers } from './notifications/notifications.ts';
import { quantifyAnswers } from './quantify.ts';
import { todoAnswers } from './todos.ts';

/** The first tab of the app: to-dos, notices, notifications and figures. */
export const workbench: Area<typeof openBooks> = {
  open: openBooks,
  answers: joined(todoAnswers, noticeAnswers, notificationAnswers, figureAnswers, quantifyAnswers),
  acts: notificationActs,
};
