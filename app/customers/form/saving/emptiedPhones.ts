import { confirm } from '../../../widgets/dialogs/confirm';
import type { Phone } from '../customerForm';

/** Whether a number may go. One that is stored may be the only way to a customer. */
export const mayDelete = async ({ stored }: Phone) =>
  !stored || (await confirm({ title: `确定删除号码${stored}？` }));

/** All numbers, with the one back in its emptied box that the broker wants to keep. Nothing if there is none. */
export async function withKept(phones: Phone[]): Promise<Phone[] | undefined> {
  for (const emptied of phones.filter(({ phone }) => !phone)) {
    if (await mayDelete(emptied)) continue;
    return phones.map((each) => (each === emptied ? { ...each, phone: each.stored! } : each));
  }
}
