/*
 * Joins the answers about addresses, owners, saves and invalidations into the single set through
 * which house entry is asked.
 */
import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { addressAnswers } from './addresses.ts';
import { invalidationAnswers } from './invalidations.ts';
import { ownerAnswers } from './owners.ts';
import { saveAnswers } from './saves.ts';

export const houseEntry: Area = {
  answers: joined(addressAnswers, ownerAnswers, saveAnswers, invalidationAnswers),
};
