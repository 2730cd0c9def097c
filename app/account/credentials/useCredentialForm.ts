import { useState } from 'react';

import { failureText, RequestFailed, Unanswered } from '../../core/http/failures';
import type { Check } from '../../widgets/forms/checks';
import { useForm } from '../../widgets/forms/useForm';
import { useSubmit } from '../../widgets/forms/useSubmit';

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
  const { submit, isBusy, onCancel } = useSubmit({
    form,
    checks,
    send,
    canRepeat: true,
    tell: setValidateText,
    explain: (error) =>
      setsPassword && error instanceof RequestFailed ? noAnswer(error) : failureText(error),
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
    /** The properties of the field with this name. */
    field: (name: keyof Form) => ({
      value: form[name] as string,
      onChange: (value: string) => change({ [name]: value } as Partial<Form>),
    }),
  };
}
