import {
  differences,
  type Edits,
  editsOf,
  type Fields,
  isSame,
  mergedLists,
  pick,
  type Shape,
  unitsOf,
} from './edits';
import { hasAllOf, hasBecome } from './hasBecome';
import { layOver } from './layOver';

/**
 * All that the record doesn't have yet, as far as the broker knows. `sent`: this went to the office, but no answer
 * came; the rest he has changed since.
 */
export type Unsaved<Form> = Edits<Form> & { sent?: Edits<Form> };

type Versions<Form> = { record: Form; form: Form; typed: Fields<Form> };

/** `lost` is the form as it was sent without getting an answer. */
export function unsavedIn<Form extends object>(
  { record, form, typed }: Versions<Form>,
  lost: Form = record,
  shape: Shape<Form>,
): Unsaved<Form> | undefined {
  const sent = editsOf(record, lost, shape, typed);
  const since = editsOf(lost, form, shape, typed);
  return sent ? { from: {}, to: {}, ...since, sent } : since;
}

/**
 * Puts all of it into another version of the record. `lost` is that version with what was sent, unless it has all of
 * that already: then the save `hasArrived`. `before` are the versions that were known until now. `isStored`: the office
 * has answered that it has what was sent, so whatever differs from it by now was changed afterwards.
 */
export function layUnsaved<Form extends object>(
  newest: Form,
  { sent, ...since }: Unsaved<Form>,
  shape: Shape<Form>,
  before?: { record: Form; lost?: Form; isStored?: boolean },
): { form: Form; clashes: Fields<Form>; lost?: Form; hasArrived: boolean } {
  if (!sent) return { ...layOver(newest, since, shape, before?.record), hasArrived: false };
  const there = before?.isStored
    ? { form: newest, clashes: [] }
    : layOver(newest, sent, shape, before?.record);
  const words = officeWords(sent, there.form, shape as Shape<object>);
  const now = layOver(
    there.form,
    { from: words.known(since.from), to: words.entered(since) } as Edits<Form>,
    shape,
    before?.lost && (words.known(before.lost) as Form),
  );
  const hasArrived = !differences(newest, there.form).length;
  return {
    form: now.form,
    clashes: [...new Set([...there.clashes, ...now.clashes])],
    lost: hasArrived ? undefined : there.form,
    hasArrived,
  };
}

type Content = Record<string, any>;

/**
 * The office adds to what it has received: an id, stars in a number, the end of a range. Nobody has changed that, so
 * the broker's later changes are compared with his own words as the office now has them.
 */
function officeWords({ from, to }: Edits<Content>, now: Content, shape: Shape<Content>) {
  const lists = mergedLists(shape);
  const isSent = (name: string) => name in lists && name in to;
  const entriesIn = (form: Content, name: string): readonly Content[] => form[name] ?? [];

  const completed = unitsOf(now, shape).flatMap((unit) => {
    const facts = unit.filter((name) => !(name in lists));
    return hasAllOf(facts, { now, from, to }) ? facts : [];
  });

  function entryNow(name: string, entry: Content): Content {
    const find = (form: Content) => entriesIn(form, name).find((other) => lists[name]!(entry, other));
    const [stored, before] = [find(now), find(from)];
    if (!stored || typeof entry !== 'object') return entry;
    const isAnswered = (field: string) =>
      hasBecome(field, stored[field], entry[field], before?.[field]) || (!before && !entry[field]);
    const fields = Object.keys({ ...stored, ...entry });
    return Object.fromEntries(fields.map((field) => [field, (isAnswered(field) ? stored : entry)[field]]));
  }

  function entryEntered(name: string, entry: Content, before: Content) {
    const sent = entriesIn(before, name).find((other) => lists[name]!(entry, other));
    if (!sent || typeof entry !== 'object') return entry;
    const changed = Object.keys(entry).filter((field) => !isSame(field, sent, entry));
    return { ...entryNow(name, sent), ...pick(entry, changed) };
  }

  return {
    /** A form as it was sent. */
    known: (form: Content) =>
      mapped(form, (name, value) =>
        isSent(name)
          ? entriesIn(form, name).map((entry) => entryNow(name, entry))
          : completed.includes(name)
            ? now[name]
            : value,
      ),
    /** What the broker has entered since. */
    entered: (since: Edits<Content>) =>
      mapped(since.to, (name, value) =>
        isSent(name)
          ? entriesIn(since.to, name).map((entry) => entryEntered(name, entry, since.from))
          : value,
      ),
  };
}

const mapped = (form: Content, change: (name: string, value: unknown) => unknown): Content =>
  Object.fromEntries(Object.entries(form).map(([name, value]) => [name, change(name, value)]));
