import { openAccounts } from './account/answers.ts';
import { openHouses } from './houses/stock/books.ts';
import { openPhones } from './phones/answers.ts';
import { openFiles } from './pictures/uploads.ts';

/** Everything that the office remembers. Each area adds its own books; a reset opens a new office. */
export function openOffice() {
  const accounts = openAccounts();
  return {
    ...accounts,
    ...openPhones(),
    ...openFiles(),
    ...openHouses(accounts.persons),
  };
}

export type Office = ReturnType<typeof openOffice>;
