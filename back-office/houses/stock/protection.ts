import { DAY } from '../../calendar.ts';
import type { House } from './house.ts';

const PROTECTED = 15 * DAY;

/** For this long a broker has a house that he has brought in to himself. */
export const isNewlyBroughtIn = ({ expandTime }: House) => Date.now() - expandTime < PROTECTED;
