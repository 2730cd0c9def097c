import { differences, type Edits, editsOf, hasAll, layOver, type Shape } from './edits';

type State<Form> = {
  /** As it was last loaded or saved. */
  record: Form;
  /** As the broker sees it. What differs is his. */
  form: Form;
  /** The fields that he has touched himself, the latest first. */
  typed: readonly (keyof Form)[];
  /** Fields that somebody else has changed as well. The broker hasn't been told yet. */
  clashes: readonly (keyof Form)[];
};

/** A record and what the broker has changed in it. */
export function createRecord<Form extends object>(start: Form, shape: Shape<Form> = {}) {
  const beginning: State<Form> = { record: start, form: start, typed: [], clashes: [] };
  let state = beginning;
  const listeners = new Set<() => void>();

  function set(part: Partial<State<Form>>) {
    state = { ...state, ...part };
    listeners.forEach((listen) => listen());
  }
  const edits = (form = state.form) => editsOf(state.record, form, shape, state.typed);

  function lay(record: Form, own: Edits<Form> | undefined, before?: Form) {
    const laid = own ? layOver(record, own, shape, before) : { form: record, clashes: [] };
    set({ record, form: laid.form, clashes: [...new Set([...state.clashes, ...laid.clashes])] });
  }

  return {
    now: () => state,
    subscribe(listen: () => void) {
      listeners.add(listen);
      return () => void listeners.delete(listen);
    },
    /** What is to be saved, or would be if the form looked like this. */
    edits,
    /** Whether the form says something else than this version of it. */
    isOther: (than: Form) => differences(than, state.form).length > 0,

    change(part: Partial<Form>) {
      const form = { ...state.form, ...part };
      const names = Object.keys(part) as (keyof Form)[];
      set({
        form: shape.follow?.(form, part, state.form) ?? form,
        typed: [...names, ...state.typed.filter((name) => !names.includes(name))],
      });
    },
    /** Sets values that the broker hasn't typed. */
    fill(more: (form: Form) => Partial<Form>) {
      const part = more(state.form);
      set({ record: { ...state.record, ...part }, form: { ...state.form, ...part } });
    },
    /**
     * Takes the record as it is now. The broker's changes stay. `lost` is what he has sent without getting an answer: if
     * it has arrived, only what he has typed since is still his.
     */
    renew(newest: Form, lost?: Form) {
      const sent = lost && edits(lost);
      const isThere = sent && hasAll(newest, sent, shape);
      const own = isThere ? editsOf(lost, state.form, shape, state.typed) : edits();
      lay(newest, own, state.record);
    },
    /** Whether stored changes are still to be saved. */
    isNews: (stored: Edits<Form>) =>
      differences(state.record, layOver(state.record, stored, shape).form).length > 0,
    /** Takes changes that were stored when the form last closed. */
    resume(stored: Edits<Form>) {
      // He may have begun to type already.
      const typed = edits();
      lay(state.record, stored);
      if (typed) set({ form: layOver(state.form, typed, shape).form });
    },
    /** This is what the server has now. What the broker has typed since is still to be saved. */
    saved: (sent: Form) => set({ record: sent, clashes: [] }),
    /** Drops what the broker has typed since the form looked like this. */
    returnTo: (form: Form) => set({ form }),
    /** Returns the fields of which the broker has to be told, once. */
    takeClashes() {
      const open = differences(state.record, state.form);
      const clashes = state.clashes.filter((name) => open.includes(name));
      if (state.clashes.length) set({ clashes: [] });
      return clashes;
    },
    reset: () => set(beginning),
  };
}
