import { sameMeaning } from '../../../core/tool/sameMeaning';
import { type IsSame, mergedEntries } from './mergedEntries';

/** Completes a change with what depends on it, such as the region after another city. */
export type Follow<Form> = (form: Form, changed: Partial<Form>, before: Form) => Form;

type EntryOf<List> = NonNullable<List> extends readonly (infer Entry)[] ? Entry : never;

/** How the fields of a form belong together. */
export type Shape<Form> = {
  follow?: Follow<Form>;
  /** Fields that only make sense together, such as a city and its regions. */
  together?: readonly (readonly (keyof Form)[])[];
  /** Lists that are merged entry by entry, each with what tells whether two entries are the same thing. */
  lists?: { [Field in keyof Form]?: IsSame<EntryOf<Form[Field]>> };
  /** The field that only one entry of such a list may have, such as that of the main contact. */
  single?: { [Field in keyof Form]?: keyof EntryOf<Form[Field]> };
};

/**
 * What the broker has changed in a record. `from` has the record's values of all fields that look different in his
 * form; `to` has what he has entered himself. The others follow from that.
 */
export type Edits<Form> = { from: Partial<Form>; to: Partial<Form> };

type Fields<Form> = readonly (keyof Form)[];

const namesOf = <Form extends object>(form: Form) => Object.keys(form) as (keyof Form)[];
const pick = <Form>(form: Form, fields: Fields<Form>) =>
  Object.fromEntries(fields.map((field) => [field, form[field]])) as Partial<Form>;

/** "cityDesc" only says what "city" is called, and not everybody calls it the same. */
function isSame<Form extends object>(name: keyof Form, one: Partial<Form>, other: Partial<Form>) {
  const code = String(name).replace(/Desc$/, '') as keyof Form;
  const field = code in one && code in other ? code : name;
  return sameMeaning(one[field], other[field]);
}

/** The fields in which two forms differ. */
export const differences = <Form extends object>(one: Form, other: Form) =>
  one === other ? [] : namesOf({ ...one, ...other }).filter((name) => !isSame(name, one, other));

/** Each group of `together`, and every other field alone. */
function unitsOf<Form extends object>(form: Form, { together = [] }: Shape<Form>): Fields<Form>[] {
  const grouped = new Set(together.flat());
  return [
    ...together,
    ...namesOf(form)
      .filter((name) => !grouped.has(name))
      .map((name) => [name]),
  ];
}

/** Enters `own` into a form, with all that follows from it. */
function entered<Form extends object>(form: Form, own: Partial<Form>, follow: Follow<Form> | undefined) {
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
  const changed = differences(record, form);
  if (!changed.length) return undefined;

  const units = unitsOf({ ...record, ...form }, shape);
  const withAny = (names: Fields<Form>) => units.filter((unit) => unit.some((name) => names.includes(name)));
  const result = (own: Fields<Form>[]) => entered(record, pick(form, own.flat()), shape.follow);
  // He may have put back what had followed from a change of his.
  const looksOther = [...changed, ...differences(result(withAny(changed)), form)];
  const rankOf = (unit: Fields<Form>) => [...typed, unit[0]].findIndex((name) => unit.includes(name));
  const all = withAny(looksOther).sort((one, other) => rankOf(one) - rankOf(other));
  const own = shape.follow
    ? all.reduceRight((left, unit) => {
        const rest = left.filter((other) => other !== unit);
        return differences(result(rest), form).length ? left : rest;
      }, all)
    : all;
  return { from: pick(record, all.flat()), to: pick(form, own.flat()) };
}

/**
 * Puts the broker's changes into another version of the record. `clashes` are the fields that somebody else has changed
 * meanwhile and that now show something else than he has made of them. `before`, if it is known, is the record that
 * both have begun with.
 */
export function layOver<Form extends object>(
  newest: Form,
  { from, to }: Edits<Form>,
  shape: Shape<Form> = {},
  before?: Form,
): { form: Form; clashes: Fields<Form> } {
  const { lists = {}, single = {}, together = [] } = shape;
  const isList = (name: keyof Form) => name in lists;
  const known = { ...newest, ...before, ...from };
  const isTheirs = (name: keyof Form) => !isSame(name, newest, known);
  const isApart = (name: keyof Form) =>
    together.some(
      (group) => group.includes(name) && group.some((other) => !isList(other) && isTheirs(other)),
    );

  const clashing = new Set<keyof Form>();
  const own: Partial<Form> = {};
  for (const name of namesOf(to as Form)) {
    if (!isList(name) || isApart(name)) {
      own[name] = to[name];
      continue;
    }
    const listIn = (form: Partial<Form>) => (form[name] ?? []) as EntryOf<Form[keyof Form]>[];
    const merged = mergedEntries(
      listIn(from),
      listIn(to),
      listIn(newest),
      (lists as Partial<Record<keyof Form, IsSame<EntryOf<Form[keyof Form]>>>>)[name]!,
      (single as Partial<Record<keyof Form, never>>)[name],
    );
    own[name] = merged.entries as Form[keyof Form];
    if (merged.isClash) clashing.add(name);
  }

  const form = entered(newest, own, shape.follow);
  const isMerged = (name: keyof Form) => isList(name) && name in to && !isApart(name);
  const theirs = before ? editsOf(before, newest, shape)?.to : from;
  for (const name of namesOf((theirs ?? {}) as Form))
    if (!isMerged(name) && isTheirs(name) && !isSame(name, form, newest)) clashing.add(name);
  return { form, clashes: [...clashing] };
}

/** Whether a record has all of these changes: a save without an answer has arrived. */
export function hasAll<Form extends object>(record: Form, { from, to }: Edits<Form>, shape: Shape<Form>) {
  const { lists = {} } = shape;
  return namesOf(to as Form).every((name) => {
    const isSameEntry = (lists as Partial<Record<keyof Form, IsSame<unknown>>>)[name];
    if (!isSameEntry) return isSame(name, record, to);
    const [now, own, before] = [record, to, from].map((form) => (form[name] ?? []) as unknown[]);
    const isIn = (list: unknown[]) => (entry: unknown) => list.some((other) => isSameEntry(entry, other));
    return own.every(isIn(now)) && !before.some((entry) => !isIn(own)(entry) && isIn(now)(entry));
  });
}
