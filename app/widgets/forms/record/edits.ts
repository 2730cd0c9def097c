import { sameMeaning } from '../../../core/tool/sameMeaning';
import type { IsSame } from './mergedEntries';

/** Completes a change with what depends on it, such as the region after another city. */
export type Follow<Form> = (form: Form, changed: Partial<Form>, before: Form) => Form;

export type EntryOf<List> = NonNullable<List> extends readonly (infer Entry)[] ? Entry : never;

type Lists<Form> = { [Field in keyof Form]?: IsSame<EntryOf<Form[Field]>> };

/** How the fields of a form belong together. */
export type Shape<Form> = {
  follow?: Follow<Form>;
  /** Choosing these says something even if it changes nothing, such as that a house is still on the market. */
  alwaysCount?: Fields<Form>;
  /**
   * Mends what doesn't fit together once his changes lie over a colleague's, such as a price and the unit price that
   * follows from it. `own` are the fields that he has entered himself, the latest first.
   */
  settle?: (form: Form, own: Fields<Form>) => Form;
  /**
   * Fields that only make sense together, such as a city and its regions, or that the office completes for the broker,
   * such as the end of a range. A code and its name ("city" and "cityDesc") always are together.
   */
  together?: readonly (readonly (keyof Form)[])[];
  /** Lists that are merged entry by entry, each with what tells whether two entries are the same thing. */
  lists?: Lists<Form>;
  /** The same for lists that keep their entries. Only what these say can change. */
  fixed?: Lists<Form>;
  /** The field that only one entry of such a list may have, such as that of the main contact. */
  single?: { [Field in keyof Form]?: keyof EntryOf<Form[Field]> };
  /**
   * All that can be changed in the entries of such a list, if they tell more than that: a house in a plan gets another
   * price or follow-up without anybody having touched the plan.
   */
  editable?: { [Field in keyof Form]?: Fields<EntryOf<Form[Field]>> };
  /** Entries that can't be removed any more, such as a photo that the office has accepted meanwhile. */
  stays?: { [Field in keyof Form]?: (entry: EntryOf<Form[Field]>) => boolean };
  /** Fields that the opening of the form decides, such as the kind of a contract. They are never the broker's edit. */
  given?: readonly (keyof Form)[];
  /**
   * Fields that the opening of a new record fills in with its moment, such as the time of a call. They come back with
   * what the broker has entered, or the record would be another one after a restart.
   */
  moment?: readonly (keyof Form)[];
};

export const mergedLists = <Form>({ lists, fixed }: Shape<Form>): Lists<Form> => ({ ...lists, ...fixed });

export type Fields<Form> = readonly (keyof Form)[];

export const namesOf = <Form extends object>(form: Form) => Object.keys(form) as (keyof Form)[];
export const pick = <Form>(form: Form, fields: Fields<Form>) =>
  Object.fromEntries(fields.map((field) => [field, form[field]])) as Partial<Form>;

const codeOf = <Form>(name: keyof Form) => String(name).replace(/Desc$/, '') as keyof Form;

/** Whether the field only says what another one is called. */
export const isNameOf = <Form extends object>(name: keyof Form, form: Partial<Form>) =>
  codeOf<Form>(name) !== name && codeOf<Form>(name) in form;

/** "cityDesc" only says what "city" is called, and not everybody calls it the same. */
export function isSame<Form extends object>(name: keyof Form, one: Partial<Form>, other: Partial<Form>) {
  const code = codeOf<Form>(name);
  const field = code in one && code in other ? code : name;
  return sameMeaning(one[field], other[field], field);
}

/** The fields in which two forms differ. */
export const differences = <Form extends object>(one: Form, other: Form) =>
  one === other ? [] : namesOf({ ...one, ...other }).filter((name) => !isSame(name, one, other));

/** The fields that stand or fall together: each group of `together`, and every other field with its name. */
export function unitsOf<Form extends object>(form: Form, { together = [], given = [] }: Shape<Form>) {
  const units = new Map<unknown, (keyof Form)[]>();
  for (const name of new Set([...together.flat(), ...namesOf(form)])) {
    if (given.includes(name)) continue;
    const code = codeOf<Form>(name) in form ? codeOf<Form>(name) : name;
    const unit = together.find((group) => group.includes(name) || group.includes(code)) ?? code;
    units.set(unit, [...(units.get(unit) ?? []), name]);
  }
  return [...units.values()];
}

/**
 * What the broker has changed in a record. `from` has the record's values of all fields that look different in his
 * form; `to` has what he has entered himself. The others follow from that.
 */
export type Edits<Form> = { from: Partial<Form>; to: Partial<Form> };

/** Enters `own` into a form, with all that follows from it. */
export function entered<Form extends object>(
  form: Form,
  own: Partial<Form>,
  follow: Follow<Form> | undefined,
) {
  const next = { ...form, ...own };
  if (!follow) return next;
  const changed = pick(next, differences(form, next));
  return { ...follow(next, changed, form), ...own };
}

/**
 * Returns undefined if the broker has changed nothing. `typed` are the fields that he has touched himself, the latest
 * first: where a price follows from a unit price and the other way round, they tell which one is his.
 */
export function editsOf<Form extends object>(
  record: Form,
  form: Form,
  shape: Shape<Form> = {},
  typed: Fields<Form> = [],
): Edits<Form> | undefined {
  const { given = [], moment = [] } = shape;
  const differ = (one: Form, other: Form) => differences(one, other).filter((name) => !given.includes(name));
  const changed = differ(record, form);
  if (!changed.length) return undefined;

  const units = unitsOf({ ...record, ...form }, shape);
  const withAny = (names: Fields<Form>) => units.filter((unit) => unit.some((name) => names.includes(name)));
  const result = (own: Fields<Form>[]) => entered(record, pick(form, own.flat()), shape.follow);
  // He may have put back what had followed from a change of his.
  const looksOther = [...changed, ...differ(result(withAny(changed)), form)];
  const rankOf = (unit: Fields<Form>) => [...typed, unit[0]].findIndex((name) => unit.includes(name));
  const all = withAny(looksOther).sort((one, other) => rankOf(one) - rankOf(other));
  const own = shape.follow
    ? all.reduceRight((left, unit) => {
        const rest = left.filter((other) => other !== unit);
        return differ(result(rest), form).length ? left : rest;
      }, all)
    : all;
  return { from: pick(record, [...moment, ...all.flat()]), to: pick(form, own.flat()) };
}
