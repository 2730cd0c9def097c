import type { Person } from '../account/persons.ts';
import type { Fields } from '../answers.ts';
import { DAY } from '../calendar.ts';
import { entryIn } from './entries.ts';

/** Whether a thing is what one field of a query asks for. */
export type Rule<Thing> = (thing: Thing, wanted: any, query: Fields, person: Person) => boolean;
/** By the fields of a query. Whoever names those finds a misspelled rule. */
export type Rules<Thing, Field extends string = string> = { [Name in Field]?: Rule<Thing> };

const words: Record<string, boolean> = { true: true, false: false };

/** What a query really asks for: flags may come as text, and a field left empty asks for nothing. */
export const choicesIn = (query: object): Fields =>
  Object.fromEntries(
    Object.entries(query)
      .filter(([, value]) => value !== '' && value != null && !(Array.isArray(value) && !value.length))
      .map(([field, value]) => [field, typeof value === 'string' ? (entryIn(words, value) ?? value) : value]),
  );

/** Whether a thing is all that a query asks for. Fields without a rule ask for nothing. */
export const matcher =
  <Thing>(rules: Rules<Thing>) =>
  (thing: Thing, query: Fields, person: Person) => {
    for (const field in query) {
      const rule = entryIn<Rules<Thing>>(rules, field);
      if (rule && !rule(thing, query[field], query, person)) return false;
    }
    return true;
  };

const midnight = (date: string) => new Date(`${date}T00:00:00`).getTime();

/** Whether a moment lies on that day or later; on that day or earlier. */
export const isFrom = (moment: number, date: string) => moment >= midnight(date);
export const isUntil = (moment: number, date: string) => moment < midnight(date) + DAY;
