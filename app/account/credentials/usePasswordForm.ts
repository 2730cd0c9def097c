import { useRef } from 'react';

import { failureText, mayBeStored, RequestFailed } from '../../core/http/failures';
import { useChange } from '../../widgets/changes/useChange';
import type { Check } from '../../widgets/forms/checks';
import { useCredentialForm } from './useCredentialForm';

type Options<Form> = {
  checks: Check<Form>[];
  /** What the broker does here, for what he hears of it elsewhere. */
  about: string;
  send: (form: Form, signal: AbortSignal) => Promise<void>;
  doneText: string;
  /** Leaves the form once the new password is valid. */
  leave: () => Promise<void>;
};

/** A form that sets a new password. It is heard to its end, since the broker has to know which one is valid. */
export function usePasswordForm<Form extends Record<string, string>>(
  empty: Form,
  { checks, about, send, doneText, leave }: Options<Form>,
) {
  const change = useChange();
  /** Without an answer, he may have to sign in with the new one all the same. Then the old one is refused. */
  const isInDoubt = useRef(false);
  function explain(error: unknown) {
    isInDoubt.current ||= mayBeStored(error);
    const reason = error instanceof RequestFailed ? '请求出错了' : failureText(error);
    return reason && reason + (isInDoubt.current ? '（新密码可能已经生效）' : '');
  }
  const credentials = useCredentialForm<Form>(empty, {
    checks,
    async send(form) {
      let left: Promise<void> | undefined;
      await change({
        record: 'password',
        // Another password is another change.
        act: Object.values(form).join('\n'),
        about,
        send: (signal) => send(form, signal),
        explain,
        tell: credentials.setValidateText,
        doneText,
        onDone: () => void (left = leave()),
      });
      await left;
    },
  });
  return credentials;
}
