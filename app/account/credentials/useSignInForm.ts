import { useEffect, useEffectEvent } from 'react';

import { useAppEvent } from '../../core/events';
import { httpSetup } from '../../core/http/client';
import { post } from '../../core/http/request';
import { deviceFacts } from '../../core/session/device';
import { signIn } from '../../core/session/session';
import { loadOr } from '../../core/storage/storage';
import { md5Encryption } from '../../core/tool/md5Encryption';
import { useBusy } from '../../widgets/dialogs/useBusy';
import type { Check } from '../../widgets/forms/checks';
import { phoneChecks } from './rules';
import { useCredentialForm } from './useCredentialForm';

export type SignInForm = { phone: string; password: string; isAccepted: boolean };

type Options = {
  checks?: Check<SignInForm>[];
  /** The office may have the application also if the broker stops waiting. */
  isApplication?: boolean;
  /** Handles what isn't meant for the validation line, and throws the rest. */
  onFailure?: (error: unknown) => Promise<void>;
};

const fail = (error: unknown): Promise<void> => Promise.reject(error);

/** Shared by signing in and registering: a new number that signs in is an application for an account. */
export function useSignInForm({ checks = [], isApplication, onFailure = fail }: Options) {
  const { whileBusy } = useBusy(undefined, { isSent: isApplication });
  const credentials = useCredentialForm<SignInForm>(
    { phone: '', password: '', isAccepted: false },
    {
      checks: [...phoneChecks<SignInForm>(), ['password', (password) => !password, '请输入密码'], ...checks],
      async send(form) {
        await whileBusy((signal) => enter(form, signal)).catch(onFailure);
        // The form stays below the tabs for as long as the session lasts.
        credentials.change({ password: '' });
      },
    },
  );
  const { form, change } = credentials;

  const prefill = useEffectEvent((phone?: string) => {
    if (phone && !form.phone) change({ phone });
  });
  useEffect(() => {
    // All requests are blocked after a session has ended, so this allows them again.
    httpSetup.initInterceptors();
    void loadOr<{ username?: string }>('userInfo', {}).then(({ username }) => prefill(username));
  }, []);
  useAppEvent('findCode', (isChanged) => {
    if (isChanged) change({ password: '' });
  });

  return { ...credentials, isComplete: !!form.phone && !!form.password };
}

async function enter({ phone, password }: SignInForm, signal: AbortSignal) {
  const { deviceCode, model, brandName, systemName, systemVersion, appVersion } = await deviceFacts();
  const facts = {
    userName: phone,
    password: md5Encryption(password),
    imeiCode: deviceCode,
    mobileType: model,
    brandName,
    systemVersion: systemName + systemVersion,
    appVersion,
  };
  const managerSid = await post('/login/login', facts, signal);
  await signIn({ managerSid, imeiCode: deviceCode }, phone, signal);
}
