import { accountActs, accountAnswers, accountSights } from './account/answers.ts';
import type { Acts, Answers } from './answers.ts';
import { complaintAnswers } from './complaints/complaints.ts';
import { geographyAnswers } from './geography/answers.ts';
import { houseAnswers } from './houses/answers.ts';
import { favouriteActs } from './houses/favourites.ts';
import type { Office } from './office.ts';
import { phoneActs, phoneAnswers, phoneSights } from './phones/answers.ts';
import { pictureAnswers } from './pictures/uploads.ts';
import { quantifyAnswers } from './workbench/quantify.ts';

/** Everything that the app may ask. Each area of work adds its table here. */
export const answers: Answers = {
  ...accountAnswers,
  ...phoneAnswers,
  ...pictureAnswers,
  ...geographyAnswers,
  ...houseAnswers,
  ...quantifyAnswers,
  ...complaintAnswers,
};

/** Everything that others may do, for POST /practice/act. */
export const acts: Acts = { ...accountActs, ...phoneActs, ...favouriteActs };

/** What else testers may read: GET /practice/sms and so on. */
export const sights: Record<string, (office: Office) => unknown> = { ...accountSights, ...phoneSights };
