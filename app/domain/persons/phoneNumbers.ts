import { narrowed, UNSEEN } from '../copiedSigns.ts';

const COUNTRY_CODE = /^(?:\+|00)86|^86(?=1\d{10}$)/;
const MOBILE = /^1[3-9]\d{9}$/;
const HOTLINE = /^[48]00\d{7}$/;
/** After the country code, the 0 of the area code is left out. */
const LANDLINE = /^0?(10|2\d|[3-9]\d\d)(\d{7,8})$/;
const ABROAD = /^(?:\+|00)(?=[1-9]\d{6,14}$)/;
/** As phones write a landline that has called: "0755 8888 0000". */
const CALLED = /^0\d{2,3}[\s-]?\d{3,4}\s\d{4}$/;
/**
 * After a mobile number, as in ",801", ",分机号:801" and "接通后转801". Without it, the number reaches somebody
 * else.
 */
const EXTENSION = /^(?:[,;#*]\s*|\D{0,8}(?:转|分机|ext)\D{0,4})\d/i;

/** The office stores no longer ones. Boxes don't cut them: that would be another number. */
export const LONGEST_PHONE = 13;

const UNSEEN_SIGNS = new RegExp(`[${UNSEEN}]`, 'g');
const LONG_DASHES = /[\u2010-\u2015\u2212]+/g;

export const isMobile = (number: string) => MOBILE.test(number);

const withPlainSigns = (text: string) => narrowed(text.replace(UNSEEN_SIGNS, '')).replace(LONG_DASHES, '-');

/** Only in a number: names keep their dashes. */
function plainlyWritten(text: string) {
  const plain = withPlainSigns(text);
  return (/^[\d\s()+-]*$/.test(plain) ? plain : text.replace(UNSEEN_SIGNS, '')).trim();
}

/** With "00", as the office writes those of Hong Kong. Most others are so long that only "+" leaves room for them. */
function numberAbroad(whole: string) {
  const dialled = whole.replace(ABROAD, '00');
  return dialled.length > LONGEST_PHONE ? whole.replace(ABROAD, '+') : dialled;
}

/**
 * Turns a number into the usual form, without country code and spaces. Anything that isn't one plain number,
 * such as one with an extension or with stars, stays as it is.
 */
export function localPhone(from: string | null | undefined) {
  const written = plainlyWritten(String(from ?? ''));
  // After a country code, the 0 in brackets isn't dialled.
  const whole = written.replace('(0)', '').replace(/[\s()-]/g, '');
  const number = whole.replace(COUNTRY_CODE, '');
  if (isMobile(number)) return number;
  if (number === whole && !CALLED.test(written)) return ABROAD.test(whole) ? numberAbroad(whole) : written;
  if (HOTLINE.test(number)) return number;
  const [, area, line] = LANDLINE.exec(number) ?? [];
  return area ? `0${area}-${line}` : written;
}

/** Only in a box: some keypads have no dash. Searches and other numbers stay as they were written. */
const withDash = (number: string) => (number.startsWith('0') ? number.replace(LANDLINE, '0$1-$2') : number);

/** What a box for a phone number takes of a text: from "张先生 138 0000 0001" the only mobile number. */
export function phoneIn(text: string) {
  const plain = withPlainSigns(text);
  const numbers = [...plain.matchAll(/\+?\d[\d\s()-]*/g)];
  const [mobile, ...others] = numbers.filter(([number]) => isMobile(localPhone(number)));
  const isOnly = mobile && !others.length && !EXTENSION.test(plain.slice(mobile.index + mobile[0].length));
  return withDash(localPhone(isOnly ? mobile[0] : text));
}

/**
 * What a search asks for. Of a landline that has called or is typed without its dash, these are the digits of its line,
 * and of a number abroad those after "00" or "+": they stand in each way of writing the number.
 */
export function searchedPhone(typed: string) {
  const phone = localPhone(typed).replace(ABROAD, '');
  if (CALLED.test(plainlyWritten(typed))) return phone.replace(/^\d+-/, '');
  return phone.startsWith('0') ? phone.replace(LANDLINE, '$2') : phone;
}

/** Only the digits, so that numbers can be compared however they were written. */
const barePhone = (written: string) => localPhone(written).replace(/[\s-]/g, '');

export const isSamePhone = (one: string, other: string) => barePhone(one) === barePhone(other);

/** Removes repeated numbers. If one is written in several ways, the last one stays. */
export const localPhones = (written: readonly string[]) =>
  written
    .map(localPhone)
    .filter((phone, index, all) => phone && !all.slice(index + 1).some((later) => isSamePhone(later, phone)));
