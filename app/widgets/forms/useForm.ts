import { useState } from 'react';

type Follow<Form> = (form: Form, changed: Partial<Form>, before: Form) => Form;

/**
 * What the broker has entered so far. `follow` completes a change with what it entails, such as a region that
 * goes with its city.
 */
export function useForm<Form extends object>(start: Form | (() => Form), follow: Follow<Form> = unchanged) {
  const [first] = useState(start);
  const [form, setForm] = useState(first);
  return {
    form,
    isChanged: form !== first,
    change: (part: Partial<Form>) => setForm((now) => follow({ ...now, ...part }, part, now)),
    reset: () => setForm(first),
  };
}

const unchanged = <Form>(form: Form) => form;
