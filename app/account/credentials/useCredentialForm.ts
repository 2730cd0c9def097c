import { useState } from 'react';

import { failureText, RequestFailed } from '../../core/http/failures';
import { type Check, firstFault } from './rules';

type Options<Form> = {
  checks: Check<Form>[];
  /** What its failures say stands in the validation line, and everything typed stays. */
  send: (form: Form) => Promise<void>;
  /** Said when no answer came, in place of why. */
  unansweredText?: string;
};

/** A sign-in, registration or password form: its fields, its one validation line and its one request at a time. */
export function useCredentialForm<Form extends Record<string, unknown>>(
  empty: Form,
  { checks, send, unansweredText }: Options<Form>,
) {
  const [form, setForm] = useState(empty);
  const [validateText, setValidateText] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  function change(part: Partial<Form>) {
    setForm((now) => ({ ...now, ...part }));
    setValidateText('');
  }

  async function submit() {
    if (isBusy) return;
    const fault = firstFault(checks, form);
    if (fault) return setValidateText(fault);

    setIsBusy(true);
    try {
      await send(form);
    } catch (error) {
      const isUnanswered = error instanceof RequestFailed && unansweredText;
      setValidateText(isUnanswered ? unansweredText : failureText(error));
    }
    setIsBusy(false);
  }

  return {
    form,
    change,
    validateText,
    setValidateText,
    isBusy,
    submit,
    /** The properties that tie a field of the screen to one of the form. */
    field: (name: keyof Form) => ({
      value: form[name] as string,
      onChange: (value: string) => change({ [name]: value } as Partial<Form>),
    }),
  };
}
