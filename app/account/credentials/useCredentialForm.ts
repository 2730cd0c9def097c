import { useRef, useState } from 'react';

import { failureText, RequestFailed, Unanswered } from '../../core/http/failures';
import { useBusy } from '../../widgets/dialogs/useBusy';
import type { Check } from '../../widgets/forms/checks';
import { firstFault } from '../../widgets/forms/checks';
import { useForm } from '../../widgets/forms/useForm';

type Options<Form> = {
  checks: Check<Form>[];
  /** If it fails, the validation line shows why and the input stays. */
  send: (form: Form, signal: AbortSignal) => Promise<void>;
  /** Without an answer, he may have to sign in with the new one all the same. */
  setsPassword?: boolean;
};

const noAnswer = (error: RequestFailed) =>
  '请求出错了' + (error instanceof Unanswered ? '（新密码可能已经生效）' : '');

/** A form for signing in, registering or changing a password. */
export function useCredentialForm<Form extends Record<string, unknown>>(
  empty: Form,
  { checks, send, setsPassword }: Options<Form>,
) {
  const { form, change: enter } = useForm(empty);
  const [validateText, setValidateText] = useState('');
  const { whileBusy, isBusy, onCancel } = useBusy();
  const isRunning = useRef(false);
  const explain = (error: unknown) =>
    setsPassword && error instanceof RequestFailed ? noAnswer(error) : failureText(error);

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
    async submit() {
      if (isRunning.current) return;
      const fault = firstFault(checks, form);
      setValidateText(fault ?? '');
      if (fault) return;
      isRunning.current = true;
      await whileBusy((signal) => send(form, signal)).catch((error) => setValidateText(explain(error)));
      isRunning.current = false;
    },
    /** The properties of the field with this name. */
    field: (name: keyof Form) => ({
      value: form[name] as string,
      onChange: (value: string) => change({ [name]: value } as Partial<Form>),
    }),
  };
}
