import type { Area } from '../area.ts';
import { openLeads } from './books.ts';
import { packageAnswers } from './packages.ts';

/** Those who might become customers today: leads of brokers, of packages and of the pool, and visitors. */
export const leads: Area<typeof openLeads> = { open: openLeads, answers: packageAnswers };
