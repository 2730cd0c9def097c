import { sameContent } from '../rows/sameContent';
import { type EntryKind, mergedEntries } from './mergedEntries';

/** Completes a change with what depends on it, such as the region after another city. */
export type Follow<Form> = (form: Form, changed: Partial<Form>, before: Form) => Form;

export type Entered<Form> = {
  form: Form;
  /** The form before his changes. */
  given: Form;
  /** The changes that he made himself, in their order. The others followed from them. */
  entered: readonly Partial<Form>[];
  /** What he has tried to save since. The server may have it, even if no answer came. */
  sent?: Form;
};

/** How to merge a form with a record that others have changed. */
export type Merging<Form> = {
  follow?: Follow<Form>;
  /** Lists whose entries are merged one by one. Any other list is taken as a whole. */
  lists?: {
    [Field in keyof Form]?: Form[Field] extends readonly (infer Entry)[] ? EntryKind<Entry> : never;
  };
  /** Groups of fields that depend on the first one, as regions depend on their city. */
  under?: readonly (readonly (keyof Form)[])[];
};

/**
 * Puts the broker's changes into the newest record. If somebody else has changed the same field,
 * the broker's value wins. What depends on his changes is worked out anew from the newest values.
 */
export function overNewest<Form extends object>(
  newest: Form,
  { form, given, entered, sent }: Entered<Form>,
  { follow = (now) => now, lists = {}, under = [] }: Merging<Form> = {},
): Form {
  type Name = keyof Form;
  const isChanged = (name: Name) =>
    !sameContent(form[name], given[name]) || (!!sent && isChangedBack(name, sent));
  /** True if he has undone a change that the server already has from an unanswered save. */
  const isChangedBack = (name: Name, before: Form) =>
    !sameContent(form[name], before[name]) && (name in lists || sameContent(newest[name], before[name]));
  const own = (name: Name) => form[name];
  function merged(name: Name) {
    const kind = (lists as Record<Name, EntryKind<unknown> | undefined>)[name];
    const listIn = (each?: Form) => (each?.[name] ?? []) as unknown[];
    return kind ? mergedEntries(listIn(given), listIn(form), listIn(newest), kind, listIn(sent)) : form[name];
  }

  // Fields that he changed in one step stay together, such as a person and his company.
  const steps = entered.map(namesOf).filter((names) => names.some(isChanged));
  const enteredOver = (start: Form, valueOf: (name: Name) => unknown) =>
    steps.reduce((now, names) => {
      const part = valuesOf(names, valueOf);
      return follow({ ...now, ...part }, part, now);
    }, start);

  // Changes that don't come from `entered`, as in a restored form, count as his own.
  const explained = enteredOver(given, own);
  const others = namesOf({ ...given, ...form }).filter((name) => !sameContent(form[name], explained[name]));
  const result: Form = { ...enteredOver(newest, merged), ...valuesOf(others, merged) };
  const apart = under.filter(
    (group) => group.some(isChanged) && !sameContent(result[group[0]], form[group[0]]),
  );
  return { ...result, ...valuesOf(apart.flat(), own) };
}

const namesOf = <Form extends object>(form: Form) => Object.keys(form) as (keyof Form)[];
const valuesOf = <Form>(names: readonly (keyof Form)[], valueOf: (name: keyof Form) => unknown) =>
  Object.fromEntries(names.map((name) => [name, valueOf(name)])) as Partial<Form>;
