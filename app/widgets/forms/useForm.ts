import { useLayoutEffect, useRef, useState } from 'react';

import type { LateAnswer } from './drafts/unanswered';
import { type Entered, type Merging, overNewest } from './newest/overNewest';
import { sameContent } from './rows/sameContent';

/** The fields that the broker had changed (`typed`), and their values before (`replaced`). */
export type Kept<Form> = { typed?: Partial<Form>; replaced?: Partial<Form> };

/**
 * The state of a form. `follow` completes a change with what depends on it, such as
 * the region after another city. Screens on which the broker writes use `useKeptForm`.
 */
export function useForm<Form extends object>(start: Form | (() => Form), merging: Merging<Form> = {}) {
  const { follow = unchanged } = merging;
  const [first] = useState(start);
  const beginning: Entered<Form> & { isChanged: boolean; /** By a late answer. */ saved?: Form } = {
    form: first,
    given: first,
    entered: [],
    isChanged: false,
  };
  const [state, set] = useState(beginning);
  const { form, given, isChanged, saved } = state;
  const isSaved = sameContent(form, saved);
  const latest = useRef(state);
  useLayoutEffect(() => {
    latest.current = state;
  });

  const names = (Object.keys(form) as (keyof Form)[]).filter((name) => form[name] !== given[name]);
  const typed = names.length ? fieldsOf(form, names) : undefined;
  return {
    form,
    isChanged,
    /** The form before his changes: the record as it was last loaded. */
    given,
    /** The fields that the broker has changed, or undefined. */
    typed,
    /** What to store for `restore`, or undefined without unsaved changes. */
    kept: typed && !isSaved ? { typed, replaced: fieldsOf(given, names) } : undefined,
    change: (part: Partial<Form>) =>
      set((now) => ({
        ...now,
        form: follow({ ...now.form, ...part }, part, now.form),
        entered: [...withoutThose(now.entered, part), part],
        isChanged: true,
      })),
    /** Sets values that the broker hasn't typed: they don't count as changes when he leaves the form. */
    fill: (more: (form: Form) => Partial<Form>) =>
      set((now) => {
        const part = more(now.form);
        return { ...now, form: { ...now.form, ...part }, given: { ...now.given, ...part } };
      }),
    /** Continues with a form that the broker had filled in earlier. */
    resume: (earlier: (form: Form) => Form) =>
      set((now) => ({ ...now, form: earlier(now.form), isChanged: true })),
    /** Restores the changes from before the end of the session. Returns false if the form already has them all. */
    restore({ typed: then = {}, replaced = {} }: Kept<Form>) {
      const before = { form: { ...form, ...then }, given: { ...form, ...replaced }, entered: [] };
      const restored = overNewest(form, before, merging);
      if (sameContent(restored, form)) return false;
      set((now) => ({ ...now, form: restored, isChanged: true }));
    },
    /** Puts the broker's changes into the newest record, which others may have changed, and returns the form. */
    renew(newest: Form) {
      const renewed = (now: typeof state) => {
        const laidOver = overNewest(newest, now, merging);
        return { ...now, form: laidOver, given: newest, sent: laidOver };
      };
      latest.current = renewed(latest.current);
      set(renewed);
      return latest.current.form;
    },
    /** The latest `given`, for a save that needs it right after `renew`, before the form is drawn again. */
    stored: () => latest.current.given,
    /** For `useFollowed`: once saved, the form has no changes until the broker types again. */
    followSave(): LateAnswer {
      const { form: sent } = latest.current;
      return {
        // After a long silence the answer may mean that it wasn't saved.
        saved: (isCertain) => isCertain && set((now) => ({ ...now, saved: sent })),
      };
    },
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
