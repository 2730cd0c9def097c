import { useLayoutEffect, useRef, useState } from 'react';

import { type Entered, type Merging, overNewest } from './newest/overNewest';
import { sameContent } from './rows/sameContent';

/** The fields that a broker had changed, and the same fields as they were given to him. */
export type Kept<Form> = { typed?: Partial<Form>; replaced?: Partial<Form> };

/**
 * What the broker has entered so far. `follow` completes a change with what it entails, such as a region that
 * goes with its city. Screens on which he writes take `useKeptForm`.
 */
export function useForm<Form extends object>(start: Form | (() => Form), merging: Merging<Form> = {}) {
  const { follow = unchanged } = merging;
  const [first] = useState(start);
  const beginning: Entered<Form> & { isChanged: boolean } = {
    form: first,
    given: first,
    entered: [],
    isChanged: false,
  };
  const [state, set] = useState(beginning);
  const { form, given, isChanged } = state;
  const latest = useRef(state);
  useLayoutEffect(() => {
    latest.current = state;
  });

  const names = (Object.keys(form) as (keyof Form)[]).filter((name) => form[name] !== given[name]);
  const typed = names.length ? fieldsOf(form, names) : undefined;
  return {
    form,
    isChanged,
    /** What he began with; the record as it was loaded last. */
    given,
    /** The fields that the broker has changed, if any. */
    typed,
    /** What `restore` takes, as long as he has changed anything. */
    kept: typed && { typed, replaced: fieldsOf(given, names) },
    change: (part: Partial<Form>) =>
      set((now) => ({
        ...now,
        form: follow({ ...now.form, ...part }, part, now.form),
        entered: [...withoutThose(now.entered, part), part],
        isChanged: true,
      })),
    /** Puts in values that the broker hasn't typed: leaving the form asks nothing because of them. */
    fill: (more: (form: Form) => Partial<Form>) =>
      set((now) => {
        const part = more(now.form);
        return { ...now, form: { ...now.form, ...part }, given: { ...now.given, ...part } };
      }),
    /** Goes on with what the broker had entered in an earlier form. */
    resume: (earlier: (form: Form) => Form) =>
      set((now) => ({ ...now, form: earlier(now.form), isChanged: true })),
    /** Goes on with what he had entered when his session ended. Answers false if nothing of it is new. */
    restore({ typed: then = {}, replaced = {} }: Kept<Form>) {
      const before = { form: { ...form, ...then }, given: { ...form, ...replaced }, entered: [] };
      const restored = overNewest(form, before, merging);
      if (sameContent(restored, form)) return false;
      set((now) => ({ ...now, form: restored, isChanged: true }));
    },
    /** Lays what the broker has entered over the record as it is now, which others may have changed. Answers the form. */
    renew(newest: Form) {
      const renewed = (now: typeof state) => {
        const laidOver = overNewest(newest, now, merging);
        return { ...now, form: laidOver, given: newest, sent: laidOver };
      };
      latest.current = renewed(latest.current);
      set(renewed);
      return latest.current.form;
    },
    /** `given`, for a save that tells it right after `renew`. */
    stored: () => latest.current.given,
    reset: () => set(beginning),
  };
}

const unchanged = <Form>(form: Form) => form;

const fieldsOf = <Form>(form: Form, names: (keyof Form)[]) =>
  Object.fromEntries(names.map((name) => [name, form[name]])) as Partial<Form>;

const withoutThose = <Form extends object>(entered: readonly Partial<Form>[], part: Partial<Form>) =>
  entered
    .map((earlier) => Object.entries(earlier).filter(([name]) => !(name in part)))
    .filter((fields) => fields.length)
    .map((fields) => Object.fromEntries(fields) as Partial<Form>);
