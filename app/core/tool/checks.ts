/*
 * Judges what somebody has typed: company codes give true or false, percentages throw an
 * `Explained` with the message to show.
 */
import { Explained } from '../http/failures';

/**
 * The letters I, O, S, V and Z never occur. This leaves the 31 characters of `CREDIT_DIGITS`,
 * whose positions are their values.
 */
const CREDIT_CODE = /^[159Y][1239][0-9A-HJ-NPQRTUWXY]{16}$/;
const CREDIT_DIGITS = '0123456789ABCDEFGHJKLMNPQRTUWXY';
/**
 * Powers of 3 modulo 31, one for each character before the check character.
 */
const CREDIT_WEIGHTS = [1, 3, 9, 27, 19, 26, 16, 17, 20, 29, 25, 13, 8, 24, 10, 30, 28];

/** Whether a company's registration number or credit code is well formed. */
export function businessLicense(code: string | null | undefined) {
  if (!code) return false;
  if (code.length === 15) return /^\d+$/.test(code) && hasRegistrationCheckDigit(code);
  if (code.length === 16) return /^\d+$/.test(code);
  // The pattern must come first: it makes sure that `indexOf` finds each character below.
  return CREDIT_CODE.test(code) && hasCreditCheckDigit(code);
}

// ISO/IEC 7064, MOD 11,10
function hasRegistrationCheckDigit(code: string) {
  let product = 10;
  let sum = 0;
  for (const digit of code) {
    sum = product + Number(digit);
    product = ((sum % 10 || 10) * 2) % 11;
  }
  return sum % 10 === 1;
}

// GB 32100-2015
function hasCreditCheckDigit(code: string) {
  const sum = CREDIT_WEIGHTS.reduce(
    (total, weight, index) => total + weight * CREDIT_DIGITS.indexOf(code[index]),
    0,
  );
  // For 91350100M000100Y4 the sum is 1640, which leaves 28, so the last character is number 3. The
  // outer remainder turns 31 into 0 when nothing is left.
  return code[17] === CREDIT_DIGITS[(31 - (sum % 31)) % 31];
}

/** Throws an `Explained` unless the text is a whole number above 0 and below 100. */
export function numberVerification(text: string | null | undefined, name: string) {
  const typed = (text ?? '').trim();
  const value = Number(typed);
  if (isNaN(value)) throw new Explained('请输入数字');
  // An empty text counts as 0, not as NaN, so it gets past the check above and is caught here.
  if (!typed) throw new Explained(`请输入${name}`);
  if (value <= 0 || value >= 100) throw new Explained('请输入0至100的整数');
  if (!Number.isInteger(value)) throw new Explained('请输入整数');
}
