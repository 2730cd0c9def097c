import type { Area } from '../area.ts';
import { addressBookAnswers } from './addressBook.ts';

/** Units and teams. Their members are in `office.account.persons`. */
export const organisation: Area = { answers: addressBookAnswers };
