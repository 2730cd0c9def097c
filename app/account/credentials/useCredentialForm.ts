import { useRef, useState } from 'react';

import { failureText } from '../../core/http/failures';
import { takeTap } from '../../core/native/touch/doubleTaps';
import { cutTooLong } from '../../core/typing/tooLong';
import type { Check } from '../../widgets/forms/checks';
import { firstFault } from '../../widgets/forms/checks';
import { useForm } from '../../widgets/forms/useForm';

type Options<Form> = {
  checks: Check<Form>[];
  /** Settles when the broker no longer waits. If it fails, the validation line shows why and the input stays. */
  send: (form: Form) => Promise<void>;
};

/** A form for signing in, registering or setting a password. Nothing of it is ever stored on the phone. */
export function useCredentialForm<Form extends Record<string, unknown>>(
  empty: Form,
  { checks, send }: Options<Form>,
) {
  const { form, change: enter } = useForm(empty);
  const [validateText, setValidateText] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false);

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
    async submit() {
      // A wrong password counts, so a double tap sends it once.
      if (isRunning.current || cutTooLong() || !takeTap()) return;
      const fault = firstFault(checks, form);
      setValidateText(fault ?? '');
      if (fault) return;
      isRunning.current = true;
      setIsBusy(true);
      await send(form).catch((error) => setValidateText(failureText(error)));
      isRunning.current = false;
      setIsBusy(false);
    },
    /** The properties of the field with this name. */
    field: (name: keyof Form) => ({
      value: form[name] as string,
      onChange: (value: string) => change({ [name]: value } as Partial<Form>),
    }),
  };
}
