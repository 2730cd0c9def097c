import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { openLeads } from './books.ts';
import { callAnswers } from './calls.ts';
import { ownAnswers } from './ownAnswers.ts';
import { packageAnswers } from './packageAnswers.ts';
import { poolAnswers } from './poolAnswers.ts';
import { visitorAnswers } from './visitors/answers.ts';
import { tagAnswers } from './visitors/tags.ts';

/** People who may become customers: leads of one broker, bought leads, the shared pool, and visitors. */
export const leads: Area<typeof openLeads> = {
  open: openLeads,
  answers: joined(ownAnswers, poolAnswers, packageAnswers, callAnswers, visitorAnswers, tagAnswers),
};
