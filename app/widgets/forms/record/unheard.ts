import { sameMeaning } from '../../../core/tool/sameMeaning';
import type { createRecord } from './createRecord';
import { differences, type Edits } from './edits';

/** So many are remembered, the latest first. */
const MOST = 20;

type Options<Form> = {
  record: ReturnType<typeof createRecord<Form & object>>;
  /** What the open form knows of its own saves. */
  saving: { lost?: Form; earlier?: 'surely' | 'perhaps' };
  /** A stored record tells by itself what has arrived. */
  isKnown?: boolean;
};

/**
 * What new records have sent without ever getting an answer, once the broker has gone on to the next one. Each of them
 * may be stored, so he has to know it if he enters the same again.
 */
export function createUnheard<Form extends object>({ record, saving, isKnown }: Options<Form>) {
  let list: readonly Edits<Form>[] = [];
  /** What the open form has sent was sent by an earlier one that said the same. */
  let isRecalled = false;
  const saysThe = (form: Form) => (sent: Edits<Form>) => !differences(record.recall(sent), form).length;

  function add(...more: readonly (Edits<Form> | undefined)[]) {
    if (isKnown) return;
    const sent = more.filter((one) => !!one);
    const others = list.filter((one) => !sent.some((other) => sameMeaning(one, other)));
    list = [...sent, ...others].slice(0, MOST);
  }
  const remember = () => add(record.unsaved(saving.lost)?.sent);

  /** What is entered next is another record, whatever becomes of this one. */
  function goOn() {
    remember();
    isRecalled = false;
    Object.assign(saving, { lost: undefined, earlier: undefined });
  }

  return {
    list: () => list,
    add,
    remember,
    goOn,
    /**
     * Right before a save. A form that says the same as an earlier one goes on with that one's save. Any other is the
     * next record, whatever has become of the earlier ones.
     */
    compare(form: Form) {
      if (saving.lost && !isRecalled) return;
      if (list.some(saysThe(form))) {
        isRecalled = true;
        record.show(form);
        Object.assign(saving, { lost: form, earlier: 'perhaps' });
      } else if (isRecalled) goOn();
    },
    /** The open form now knows about this one itself. Whatever else it has sent stays in doubt. */
    settle(form: Form) {
      goOn();
      list = list.filter((sent) => !saysThe(form)(sent));
    },
  };
}
