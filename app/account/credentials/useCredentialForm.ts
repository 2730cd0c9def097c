import { useState } from 'react';

import { failureText, RequestFailed } from '../../core/http/failures';
import type { Check } from '../../widgets/forms/checks';
import { useForm } from '../../widgets/forms/useForm';
import { useSubmit } from '../../widgets/forms/useSubmit';

type Options<Form> = {
  checks: Check<Form>[];
  /** When it fails, the validation line says why, and everything typed stays. */
  send: (form: Form, signal: AbortSignal) => Promise<void>;
  /** Shown when no answer came, in place of the usual text. */
  unansweredText?: string;
};

/** A sign-in, registration or password form: its fields, its one validation line and its one request at a time. */
export function useCredentialForm<Form extends Record<string, unknown>>(
  empty: Form,
  { checks, send, unansweredText }: Options<Form>,
) {
  const { form, change: enter } = useForm(empty);
  const [validateText, setValidateText] = useState('');
  const { submit, isBusy, onCancel } = useSubmit({
    form,
    checks,
    send,
    canRepeat: true,
    tell: setValidateText,
    explain: (error) => (error instanceof RequestFailed && unansweredText) || failureText(error),
  });

  function change(part: Partial<Form>) {
    enter(part);
    setValidateText('');
  }

  return {
    form,
    change,
    validateText,
    setValidateText,
    isBusy,
    onCancel,
    submit() {
      setValidateText('');
      void submit();
    },
    /** The properties that tie a field of the screen to one of the form. */
    field: (name: keyof Form) => ({
      value: form[name] as string,
      onChange: (value: string) => change({ [name]: value } as Partial<Form>),
    }),
  };
}
