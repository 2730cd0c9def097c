import {
  type Edits,
  editsOf,
  entered,
  type EntryOf,
  type Fields,
  isSame,
  mergedLists,
  namesOf,
  pick,
  type Shape,
  unitsOf,
} from './edits';
import { hasAllOf, hasField } from './hasBecome';
import { type IsSame, mergedEntries } from './mergedEntries';

/** What is special about one of the lists. */
function rulesOf<Form>(name: keyof Form, { fixed = {}, single, editable, stays }: Shape<Form>) {
  const rule = (rules: object = {}) => (rules as Record<keyof Form, never>)[name];
  return { isFixed: name in fixed, mark: rule(single), editable: rule(editable), stays: rule(stays) };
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
  const { given = [] } = shape;
  const lists = mergedLists(shape);
  const known = { ...newest, ...before, ...from };
  const isIn = (name: keyof Form) => name in to && hasField(name, { now: newest, to, from: known });
  const isTheirs = (name: keyof Form) => !isSame(name, newest, known) && !isIn(name);

  const clashing = new Set<keyof Form>();
  const merged = new Set<keyof Form>();
  const own: Partial<Form> = {};
  for (const unit of unitsOf({ ...newest, ...to }, shape)) {
    const facts = unit.filter((name) => !(name in lists));
    const isThere = hasAllOf(facts, { now: newest, from: known, to });
    const isApart = !isThere && facts.some(isTheirs);
    for (const name of unit.filter((one) => one in to)) {
      if (!(name in lists) || isApart) {
        // What both have entered alike stays, too, whatever follows from his other changes.
        own[name] = (isThere ? newest : to)[name];
        continue;
      }
      const listIn = (form: Partial<Form>) => (form[name] ?? []) as EntryOf<Form[keyof Form]>[];
      const list = mergedEntries(
        listIn(from),
        listIn(to),
        listIn(newest),
        (lists as Partial<Record<keyof Form, IsSame<EntryOf<Form[keyof Form]>>>>)[name]!,
        rulesOf(name, shape),
      );
      own[name] = list.entries as Form[keyof Form];
      merged.add(name);
      if (list.isClash) clashing.add(name);
    }
  }

  const laid = { ...entered(newest, own, shape.follow), ...pick(newest, given) };
  const form = shape.settle?.(laid, namesOf(to)) ?? laid;
  // Of a price and a unit price that have both changed, the one that he has changed, too, counts as theirs.
  const theirs = editsOf(before ?? known, newest, shape, namesOf(own as Form))?.to;
  for (const name of namesOf((theirs ?? {}) as Form))
    if (!merged.has(name) && isTheirs(name) && !isSame(name, form, newest)) clashing.add(name);
  return { form, clashes: [...clashing] };
}
