import type { AxiosError, AxiosResponse } from 'axios';

import { isSecret } from '../secrets';

// Secret as a whole: a sign-in answers the session id, a face check the identity card.
const SECRET_ANSWERS = /^\/(login\/login$|security\/person\/faceVerify\/)/;
const PERSONAL_NUMBER = /\b(\d{3})\d{4,11}(\d{3}[\dXx])\b/g;

/** Hides session ids, digests, identity numbers and phone numbers. */
function masked(value: unknown, key = ''): unknown {
  if (value && isSecret(key)) return '***';
  if (typeof value === 'string') return value.replace(PERSONAL_NUMBER, '$1****$2');
  if (Array.isArray(value)) return value.map((item) => masked(item));
  if (value && typeof value === 'object') {
    return Object.fromEntries(Object.entries(value).map(([name, inner]) => [name, masked(inner, name)]));
  }
  return value;
}

const isLogged = __DEV__ && process.env.NODE_ENV !== 'test';

export function logReply({ config, data }: AxiosResponse) {
  if (!isLogged) return;
  const body = SECRET_ANSWERS.test(config.url ?? '') ? { ...data, result: '***' } : masked(data);
  console.log(config.url, body);
}

export function logFailure(error: Error & Pick<Partial<AxiosError>, 'config'>) {
  if (isLogged) console.log(error.config?.url ?? '', error.message);
}
