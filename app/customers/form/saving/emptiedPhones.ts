import { confirm } from '../../../widgets/dialogs/confirm';
import type { Phone } from '../customerForm';

/** Asks before a stored number is deleted: it may be the only way to reach the customer. */
export const mayDelete = async ({ stored }: Phone) =>
  !stored || (await confirm({ title: `确定删除号码${stored}？` }));

/**
 * Asks about each stored number whose box was emptied. Gives the numbers with the first one put back that the
 * broker wants to keep, or `undefined` if all may go.
 */
export async function withKept(phones: Phone[]): Promise<Phone[] | undefined> {
  for (const emptied of phones.filter(({ phone }) => !phone)) {
    if (await mayDelete(emptied)) continue;
    return phones.map((each) => (each === emptied ? { ...each, phone: each.stored! } : each));
  }
}
