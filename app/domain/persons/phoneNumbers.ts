const COUNTRY_CODE = /^(?:\+|00)86|^86(?=1\d{10}$)/;
const MOBILE = /^1[3-9]\d{9}$/;
const HOTLINE = /^[48]00\d{7}$/;
/** Whoever writes the country's code leaves out the 0 of the area's. */
const LANDLINE = /^0?(10|2\d|[3-9]\d\d)(\d{7,8})$/;
const ABROAD = /^\+(?=[1-9]\d{6,14}$)/;

export const isMobile = (number: string) => MOBILE.test(number);

/**
 * A number as brokers write it. Chats, leads and address books put the country's code before it and blanks into it.
 * What isn't one plain number, as with an extension or with stars, stays as it came.
 */
export function localPhone(from: string | null | undefined) {
  const written = String(from ?? '');
  const whole = written.replace('＋', '+').replace(/[\s()（）-]/g, '');
  const number = whole.replace(COUNTRY_CODE, '');
  if (isMobile(number)) return number;
  if (number === whole) return ABROAD.test(whole) ? whole.replace('+', '00') : written.trim();
  if (HOTLINE.test(number)) return number;
  const [, area, line] = LANDLINE.exec(number) ?? [];
  return area ? `0${area}-${line}` : written.trim();
}

/** What a form keeps of a number that was typed or pasted into it. A pasted one is longer until it is put into shape. */
export const typedPhone = (typed: string) => localPhone(typed).slice(0, 13);

/** The digits alone: the same for each way to write a number. */
export const barePhone = (written: string) => localPhone(written).replace(/[\s-]/g, '');

/** Whether both reach the same phone, however they are written. */
export const isSamePhone = (one: string, other: string) => barePhone(one) === barePhone(other);

/** Numbers from outside, each once. Of several ways to write one the last counts. */
export const localPhones = (written: readonly string[]) =>
  written
    .map(localPhone)
    .filter((phone, index, all) => phone && !all.slice(index + 1).some((later) => isSamePhone(later, phone)));
