/*
 * Merges the answers of the house features into a single table, keyed by method and path. They are
 * merged by spreading, so where two tables hold the same key the later one silently wins, and the
 * order below decides which.
 */
import type { Answers } from '../answers.ts';
import { claimAnswers } from './claims/claims.ts';
import { detailAnswers } from './detail.ts';
import { enumerationAnswers } from './enumerations.ts';
import { favouriteAnswers } from './favourites.ts';
import { guidanceAnswers } from './guidance.ts';
import { mapAnswers } from './map/answers.ts';
import { pageAnswers } from './pages.ts';
import { placeAnswers } from './places.ts';
import { searchAnswers } from './search.ts';
import { sharedOfficeAnswers } from './shared-offices/answers.ts';
import { companyAnswers } from './stock/companies.ts';

export const houseAnswers: Answers = {
  ...pageAnswers,
  ...searchAnswers,
  ...placeAnswers,
  ...mapAnswers,
  ...sharedOfficeAnswers,
  ...favouriteAnswers,
  ...claimAnswers,
  ...companyAnswers,
  ...enumerationAnswers,
  ...guidanceAnswers,
  ...detailAnswers,
};
