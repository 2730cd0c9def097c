import { sign } from 'tweetnacl';

import { trustedKey } from './trustedKey';

/** Whether the package's maker has signed this fingerprint. An unreadable signature counts as wrong. */
export function isSigned(fingerprint: Uint8Array, signature: string) {
  try {
    return sign.detached.verify(fingerprint, fromBase64(signature.trim()), fromBase64(trustedKey()));
  } catch {
    return false;
  }
}

const fromBase64 = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
