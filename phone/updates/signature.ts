import { sign } from 'tweetnacl';

import { trustedKey } from './trustedKey';

/** Whether the package's maker has signed this fingerprint (in hex). An unreadable signature counts as wrong. */
export function isSigned(fingerprint: string, signature: string) {
  try {
    return sign.detached.verify(fromHex(fingerprint), fromBase64(signature.trim()), fromBase64(trustedKey()));
  } catch {
    return false;
  }
}

const fromHex = (text: string) => Uint8Array.from(text.match(/../g)!, (byte) => parseInt(byte, 16));
const fromBase64 = (text: string) => Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0));
