import { sameMeaning } from '../../../core/tool/sameMeaning';
import { A_WEEK } from './createDraft';
import type { createRecord } from './createRecord';
import type { Edits } from './edits';
import type { Unheard } from './Kept';

/** So many are remembered, the latest first, and each for a week. */
const MOST = 20;

const isSame = <Form>(one: Edits<Form>, other: Edits<Form>) =>
  sameMeaning([one.from, one.to], [other.from, other.to]);

/**
 * What new records have sent without ever getting an answer, once the broker has gone on to the next one. Each of them
 * may be stored, so he has to know it if he enters the same again.
 */
export function createUnheard<Form extends object>(record: ReturnType<typeof createRecord<Form>>) {
  let list: readonly Unheard<Form>[] = [];
  return {
    list: () => list,
    add(...more: readonly (Unheard<Form> | undefined)[]) {
      const now = Date.now();
      const sent = more.filter((one) => !!one).map((one) => ({ ...one, at: one.at ?? now }));
      const others = list.filter((one) => !sent.some((other) => isSame(one, other)));
      list = [...sent, ...others].filter(({ at = now }) => at > now - A_WEEK).slice(0, MOST);
    },
    /** Returns the one that says the same, as it was sent. */
    find: (form: Form) => list.map((sent) => record.recall(sent, form)).find((sent) => !!sent),
    /** It is known now what has become of this one. */
    forget(form: Form) {
      list = list.filter((sent) => !record.recall(sent, form));
    },
  };
}
