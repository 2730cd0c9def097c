import { openAccounts } from './account/answers.ts';
import { openComplaints } from './complaints/complaints.ts';
import { openHouses } from './houses/stock/books.ts';
import { openPhones } from './phones/answers.ts';
import { openFiles } from './pictures/uploads.ts';

/** Everything that the office remembers. Each area adds its own books; a reset opens a new office. */
export function openOffice() {
  const accounts = openAccounts();
  const stock = openHouses(accounts.persons);
  return {
    ...accounts,
    ...openPhones(),
    ...openFiles(),
    ...stock,
    ...openComplaints({ ...accounts, ...stock }),
  };
}

export type Office = ReturnType<typeof openOffice>;
