/*
 * Describes the houses as one area of the back office: how their books are opened, which requests
 * they answer and which acts they offer. The answers and the acts are each joined from the
 * features' own tables.
 */
import type { Area } from '../area.ts';
import { joined } from '../tables/joined.ts';
import { claimAnswers } from './claims/claims.ts';
import { applicationActs } from './detail/applications.ts';
import { detailAnswers } from './detail/answers.ts';
import { enumerationAnswers } from './enumerations.ts';
import { favouriteActs, favouriteAnswers } from './favourites.ts';
import { guidanceAnswers } from './guidance.ts';
import { pageAnswers } from './lists/pages.ts';
import { searchAnswers } from './lists/search.ts';
import { mapAnswers } from './map/answers.ts';
import { placeAnswers } from './places.ts';
import { sharedOfficeAnswers } from './shared-offices/answers.ts';
import { openHouses } from './stock/books.ts';
import { companyAnswers } from './stock/companies.ts';

/**
 * The applications' answers arrive inside detailAnswers, so only their acts are named here. The
 * favourites appear in both lists.
 */
export const houses: Area<typeof openHouses> = {
  open: openHouses,
  answers: joined(
    pageAnswers,
    searchAnswers,
    placeAnswers,
    mapAnswers,
    sharedOfficeAnswers,
    favouriteAnswers,
    claimAnswers,
    companyAnswers,
    enumerationAnswers,
    guidanceAnswers,
    detailAnswers,
  ),
  acts: joined(favouriteActs, applicationActs),
};
