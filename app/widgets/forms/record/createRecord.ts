import { differences, type Edits, isSame, namesOf, pick, type Shape } from './edits';
import { layOver } from './layOver';
import { layUnsaved, type Unsaved, unsavedIn } from './unsaved';

type Versions<Form> = {
  /** As it was last loaded or saved. */
  stored: Form;
  /** As the broker sees it. What differs from the record is his. */
  form: Form;
};

type State<Form> = Versions<Form> & {
  /** The fields that he has touched himself, the latest first. */
  typed: readonly (keyof Form)[];
  /** As it was loaded before the last saves. The office may have what they have sent in other words. */
  loaded?: Form;
  /** The last save got no answer, so the office may have something else by now. */
  isInDoubt?: boolean;
  /** Fields that somebody else has changed as well. The broker hasn't been told yet. */
  clashes: readonly (keyof Form)[];
  /** The fields that he is changing again and again, and what he had before the first of these changes. */
  run?: Pick<State<Form>, 'form' | 'typed'> & { names: string };
};

/** A record and what the broker has changed in it. */
export function createRecord<Form extends object>(start: Form, shape: Shape<Form> = {}) {
  const beginning: State<Form> = { stored: start, form: start, loaded: undefined, typed: [], clashes: [] };
  let state = beginning;
  const listeners = new Set<() => void>();

  function set(part: Partial<State<Form>>) {
    state = { ...state, run: undefined, ...part };
    listeners.forEach((listen) => listen());
  }
  const unsaved = (lost?: Form, { stored = state.stored, form = state.form }: Partial<Versions<Form>> = {}) =>
    unsavedIn({ record: stored, form, typed: state.typed }, lost, shape);

  const { moment = [] } = shape;
  /** The moment at which a new record was begun. */
  const begun = ({ from }: Edits<Form>) =>
    pick(
      from as Form,
      moment.filter((name) => name in from),
    );
  const fill = (part: Partial<Form>) =>
    set({ stored: { ...state.stored, ...part }, form: { ...state.form, ...part } });

  return {
    shape,
    now: () => state,
    subscribe(listen: () => void) {
      listeners.add(listen);
      return () => void listeners.delete(listen);
    },
    /** What is still to be saved. `lost` is the form as it was sent without getting an answer. */
    unsaved,
    /** Whether the form says something else than this version of it. */
    isOther: (than: Form, form = state.form) => differences(than, form).length > 0,
    isEmpty: (name: keyof Form) => isSame(name, start, state.form),

    change(part: Partial<Form>) {
      const names = Object.keys(part) as (keyof Form)[];
      const begun = { names: names.join(), form: state.form, typed: state.typed };
      const run = state.run?.names === begun.names ? state.run : begun;
      const mayBeSlip = !names.some((name) => shape.alwaysCount?.includes(name));
      // A choice has a code and a name. What had followed from a wrong one goes with it, but a number is typed sign by sign.
      const before = mayBeSlip && names.length > 1 ? run.form : state.form;
      const form = { ...before, ...part };
      // He has put a slip right, and gets back what had followed from it.
      if (mayBeSlip && names.every((name) => isSame(name, run.form, form)))
        return set({ form: { ...run.form, ...part }, typed: run.typed, run });
      set({
        form: shape.follow?.(form, part, before) ?? form,
        typed: [...names, ...state.typed.filter((name) => !names.includes(name))],
        run,
      });
    },
    /** Sets values that the broker hasn't typed. */
    fill: (more: (form: Form) => Partial<Form>) => fill(more(state.form)),
    /**
     * Takes the record as it is now. The broker's changes stay. Returns what is known now of the save that has got no
     * answer.
     */
    renew(newest: Form, lost?: Form) {
      const { loaded, stored } = state;
      const isStored = !lost && !!loaded;
      const own = isStored ? unsaved(stored, { stored: loaded }) : unsaved(lost);
      const before = { record: stored, lost: isStored ? stored : lost };
      const laid = own && layUnsaved(newest, own, shape, { ...before, isStored });
      const { form = newest, clashes = [] } = laid ?? {};
      const all = [...new Set([...state.clashes, ...clashes])];
      set({ stored: newest, form, loaded: undefined, isInDoubt: false, clashes: all });
      const hasArrived = !!lost && !!laid?.hasArrived;
      return { lost: lost && !hasArrived ? (laid?.lost ?? newest) : undefined, hasArrived };
    },
    /** Whether stored changes are still to be saved. */
    isNews: (kept: Unsaved<Form>) =>
      differences(state.stored, layUnsaved(state.stored, kept, shape).form).length > 0,
    /** Returns what another form has sent, if this one says the same. */
    recall(sent: Edits<Form>, form: Form) {
      const other = layOver({ ...state.stored, ...begun(sent) }, sent, shape).form;
      const isUntouched = (name: keyof Form) => moment.includes(name) && isSame(name, form, state.stored);
      return differences(other, form).every(isUntouched) ? other : undefined;
    },
    /** Takes changes that were stored when the form last closed. */
    resume(kept: Unsaved<Form>) {
      // He may have begun to type already.
      const typed = unsaved();
      fill(begun(kept.sent ?? kept));
      const { form, lost, clashes } = layUnsaved(state.stored, kept, shape);
      set({
        form: typed ? layOver(form, typed, shape).form : form,
        typed: [...state.typed, ...namesOf({ ...kept.to, ...kept.sent?.to } as Form)],
        clashes,
      });
      return lost;
    },
    /** This is what the server has now. What the broker has typed since is still to be saved. */
    saved: (sent: Form) =>
      set({ stored: sent, loaded: state.loaded ?? state.stored, isInDoubt: false, clashes: [] }),
    doubt: () => set({ isInDoubt: true }),
    /** Makes the form look like this. */
    show: (form: Form) => set({ form }),
    /** Returns the fields of which the broker has to be told, once. */
    takeClashes() {
      const open = differences(state.stored, state.form);
      const clashes = state.clashes.filter((name) => open.includes(name));
      if (state.clashes.length) set({ clashes: [] });
      return clashes;
    },
    reset: () => set(beginning),
  };
}
