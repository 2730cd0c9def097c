import { narrowed, UNSEEN } from '../copiedSigns.ts';

const COUNTRY_CODE = /^(?:\+|00)86|^86(?=1\d{10}$)/;
const MOBILE = /^1[3-9]\d{9}$/;
const HOTLINE = /^[48]00\d{7}$/;
/** After the country code, the 0 of the area code is left out. */
const LANDLINE = /^0?(10|2\d|[3-9]\d\d)(\d{7,8})$/;
const ABROAD = /^\+(?=[1-9]\d{6,14}$)/;

const UNSEEN_SIGNS = new RegExp(`[${UNSEEN}]`, 'g');
const LONG_DASHES = /[\u2010-\u2015\u2212]+/g;

export const isMobile = (number: string) => MOBILE.test(number);

/** Only in a number: names keep their dashes. */
function plainlyWritten(text: string) {
  const seen = text.replace(UNSEEN_SIGNS, '');
  const plain = narrowed(seen).replace(LONG_DASHES, '-');
  return /^[\d\s()+-]*$/.test(plain) ? plain : seen;
}

/**
 * Turns a number into the usual form, without country code and spaces. Anything that isn't one plain number,
 * such as one with an extension or with stars, stays as it is.
 */
export function localPhone(from: string | null | undefined) {
  const written = plainlyWritten(String(from ?? ''));
  const whole = written.replace(/[\s()-]/g, '');
  const number = whole.replace(COUNTRY_CODE, '');
  if (isMobile(number)) return number;
  if (number === whole) return ABROAD.test(whole) ? whole.replace('+', '00') : written.trim();
  if (HOTLINE.test(number)) return number;
  const [, area, line] = LANDLINE.exec(number) ?? [];
  return area ? `0${area}-${line}` : written.trim();
}

/** Only the digits, so that numbers can be compared however they were written. */
export const barePhone = (written: string) => localPhone(written).replace(/[\s-]/g, '');

export const isSamePhone = (one: string, other: string) => barePhone(one) === barePhone(other);

/** Removes repeated numbers. If one is written in several ways, the last one stays. */
export const localPhones = (written: readonly string[]) =>
  written
    .map(localPhone)
    .filter((phone, index, all) => phone && !all.slice(index + 1).some((later) => isSamePhone(later, phone)));
