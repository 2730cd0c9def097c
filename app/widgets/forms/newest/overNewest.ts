import { sameContent } from '../rows/sameContent';
import { type EntryKind, mergedEntries } from './mergedEntries';

/** Completes a change with what it entails, such as a region that goes with its city. */
export type Follow<Form> = (form: Form, changed: Partial<Form>, before: Form) => Form;

export type Entered<Form> = {
  form: Form;
  /** What the broker began with. */
  given: Form;
  /** What he entered himself, in this order. The rest of his changes followed from it. */
  entered: readonly Partial<Form>[];
  /** What he has tried to save since. The office may have it, though no answer came. */
  sent?: Form;
};

/** What forms know about their fields when others have changed the same record. */
export type Merging<Form> = {
  follow?: Follow<Form>;
  /** Lists to which several brokers add. Any other list is chosen as a whole. */
  lists?: {
    [Field in keyof Form]?: Form[Field] extends readonly (infer Entry)[] ? EntryKind<Entry> : never;
  };
  /** Fields that mean nothing under another value of the first one, as regions do in another city. */
  under?: readonly (readonly (keyof Form)[])[];
};

/**
 * The record as it is now, with all that the broker has entered over it. What both have changed is as he entered it, and
 * what follows from his changes follows again from the newest values.
 */
export function overNewest<Form extends object>(
  newest: Form,
  { form, given, entered, sent }: Entered<Form>,
  { follow = (now) => now, lists = {}, under = [] }: Merging<Form> = {},
): Form {
  type Name = keyof Form;
  const isChanged = (name: Name) =>
    !sameContent(form[name], given[name]) || (!!sent && isChangedBack(name, sent));
  /** The office has what he had sent, and not what stands there again. */
  const isChangedBack = (name: Name, before: Form) =>
    !sameContent(form[name], before[name]) && (name in lists || sameContent(newest[name], before[name]));
  const own = (name: Name) => form[name];
  function merged(name: Name) {
    const kind = (lists as Record<Name, EntryKind<unknown> | undefined>)[name];
    const listIn = (each?: Form) => (each?.[name] ?? []) as unknown[];
    return kind ? mergedEntries(listIn(given), listIn(form), listIn(newest), kind, listIn(sent)) : form[name];
  }

  // What he entered at once belongs together, as a person and his company.
  const steps = entered.map(namesOf).filter((names) => names.some(isChanged));
  const enteredOver = (start: Form, valueOf: (name: Name) => unknown) =>
    steps.reduce((now, names) => {
      const part = valuesOf(names, valueOf);
      return follow({ ...now, ...part }, part, now);
    }, start);

  // What came about in another way, as in a form that was kept, counts as entered.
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
