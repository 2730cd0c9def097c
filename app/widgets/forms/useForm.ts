import { useState } from 'react';

type Follow<Form> = (form: Form, changed: Partial<Form>, before: Form) => Form;

/**
 * What the broker has entered so far. `follow` completes a change with what it entails, such as a region that
 * goes with its city. Screens on which he writes take `useKeptForm`.
 */
export function useForm<Form extends object>(start: Form | (() => Form), follow: Follow<Form> = unchanged) {
  const [first] = useState(start);
  const [{ form, given, isChanged }, set] = useState({ form: first, given: first, isChanged: false });
  const names = (Object.keys(form) as (keyof Form)[]).filter((name) => form[name] !== given[name]);
  return {
    form,
    isChanged,
    /** The fields that the broker has changed, if any. */
    typed: fieldsOf(form, names),
    /** The same fields as they were given to him. */
    replaced: fieldsOf(given, names),
    change: (part: Partial<Form>) =>
      set((now) => ({ ...now, form: follow({ ...now.form, ...part }, part, now.form), isChanged: true })),
    /** Puts in values that the broker hasn't typed: leaving the form asks nothing because of them. */
    fill: (more: (form: Form) => Partial<Form>) =>
      set((now) => {
        const part = more(now.form);
        return { ...now, form: { ...now.form, ...part }, given: { ...now.given, ...part } };
      }),
    /** Goes on with what the broker had entered in an earlier form. */
    resume: (earlier: (form: Form) => Form) =>
      set((now) => ({ ...now, form: earlier(now.form), isChanged: true })),
    reset: () => set({ form: first, given: first, isChanged: false }),
  };
}

const unchanged = <Form>(form: Form) => form;

function fieldsOf<Form>(form: Form, names: (keyof Form)[]): Partial<Form> | undefined {
  if (!names.length) return undefined;
  return Object.fromEntries(names.map((name) => [name, form[name]])) as Partial<Form>;
}
