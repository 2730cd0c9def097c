import { useState } from 'react';

type Follow<Form> = (form: Form, changed: Partial<Form>, before: Form) => Form;

/**
 * What the broker has entered so far. `follow` completes a change with what it entails, such as a region that
 * goes with its city.
 */
export function useForm<Form extends object>(start: Form | (() => Form), follow: Follow<Form> = unchanged) {
  const [first] = useState(start);
  const [{ form, isChanged }, set] = useState({ form: first, isChanged: false });
  return {
    form,
    isChanged,
    change: (part: Partial<Form>) =>
      set(({ form: now }) => ({ form: follow({ ...now, ...part }, part, now), isChanged: true })),
    /** Puts in what comes later, and not from the broker: closing the form would lose nothing of his. */
    fill: (more: (form: Form) => Partial<Form>) =>
      set((now) => ({ ...now, form: { ...now.form, ...more(now.form) } })),
    reset: () => set({ form: first, isChanged: false }),
  };
}

const unchanged = <Form>(form: Form) => form;
