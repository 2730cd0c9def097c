import { sameMeaning } from '../../../core/tool/sameMeaning';
import type { createRecord } from './createRecord';
import type { Edits } from './edits';

/** So many are remembered, the latest first. */
const MOST = 20;

/**
 * What new records have sent without ever getting an answer, once the broker has gone on to the next one. Each of them
 * may be stored, so he has to know it if he enters the same again.
 */
export function createUnheard<Form extends object>(record: ReturnType<typeof createRecord<Form>>) {
  let list: readonly Edits<Form>[] = [];
  return {
    list: () => list,
    add(...more: readonly (Edits<Form> | undefined)[]) {
      const sent = more.filter((one) => !!one);
      const others = list.filter((one) => !sent.some((other) => sameMeaning(one, other)));
      list = [...sent, ...others].slice(0, MOST);
    },
    /** Returns the one that says the same, as it was sent. */
    find: (form: Form) => list.map((sent) => record.recall(sent, form)).find((sent) => !!sent),
    /** It is known now what has become of this one. */
    forget(form: Form) {
      list = list.filter((sent) => !record.recall(sent, form));
    },
  };
}
