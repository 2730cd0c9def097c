import type { Area } from '../area.ts';
import { addressBookAnswers } from './addressBook.ts';

/** Units and teams. Who works in them stands in `office.account.persons`. */
export const organisation: Area = { answers: addressBookAnswers };
