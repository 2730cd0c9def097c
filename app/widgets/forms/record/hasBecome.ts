import { sameMeaning } from '../../../core/tool/sameMeaning';
import { mayBeSamePhone } from '../../../domain/persons/phoneMasks';
import { type Fields, isNameOf, isSame } from './edits';

/**
 * Whether the office has what the broker has entered. It may show a number of his with stars, but one that has been
 * masked before is still the old one.
 */
export const hasBecome = (name: PropertyKey, now: unknown, entered: unknown, before: unknown) =>
  sameMeaning(now, entered, name) || (isMasked(now, entered) && !sameMeaning(now, before, name));

const PHONE = /^[+]?[\d-]{7,13}$/;

function isMasked(shown: unknown, value: unknown) {
  if (typeof shown !== 'string' || typeof value !== 'string' || !shown.includes('*')) return false;
  if (PHONE.test(value)) return mayBeSamePhone(shown, value);
  return shown.length === value.length && [...shown].every((sign, at) => sign === '*' || sign === value[at]);
}

type Versions<Form> = { now: Partial<Form>; to: Partial<Form>; from: Partial<Form> };

/** Whether the record has what the broker has entered in this field. */
export const hasField = <Form extends object>(name: keyof Form, { now, to, from }: Versions<Form>) =>
  isSame(name, now, to) || (!isNameOf(name, to) && hasBecome(name, now[name], to[name], from[name]));

/**
 * Whether the record has what the broker has changed in fields that belong together. The office may have completed the
 * ones that he has left empty or hasn't touched.
 */
export function hasAllOf<Form extends object>(fields: Fields<Form>, versions: Versions<Form>) {
  const { from, to } = versions;
  const changed = fields.filter((name) => name in to && !isNameOf(name, to) && !isSame(name, from, to));
  const entered = changed.filter((name) => !sameMeaning(to[name], null));
  const decisive = entered.length ? entered : changed;
  return decisive.length > 0 && decisive.every((name) => hasField(name, versions));
}
