import type { Person } from '../account/persons.ts';
import type { Fields } from '../answers.ts';
import { entryIn } from './entries.ts';

/** Whether a record matches one field of a query. */
export type Rule<Thing> = (thing: Thing, wanted: any, query: Fields, person: Person) => boolean;
/** Fields that order the rows or cut them into pages. */
type Order = `${string}SortEnum` | 'currentPage' | 'pageSize';
/** A rule for each filter of a query. One without a rule would find everything. */
export type Rules<Thing, Query> = { [Field in Exclude<keyof Query, Order>]: Rule<Thing> };

const words: Record<string, boolean> = { true: true, false: false };

/** Leaves out empty fields, which ask for nothing, and turns the texts "true" and "false" into flags. */
export const choicesIn = (query: object): Fields =>
  Object.fromEntries(
    Object.entries(query)
      .filter(([, value]) => value !== '' && value != null && !(Array.isArray(value) && !value.length))
      .map(([field, value]) => [field, typeof value === 'string' ? (entryIn(words, value) ?? value) : value]),
  );

/** Whether a record matches every field of a query that has a rule. */
export const matcher =
  <Thing, Query>(rules: Rules<Thing, Query>) =>
  (thing: Thing, query: Fields, person: Person) => {
    for (const field in query) {
      const rule = entryIn<Record<string, Rule<Thing>>>(rules, field);
      if (rule && !rule(thing, query[field], query, person)) return false;
    }
    return true;
  };

/** Whether a typed text is part of a name or code, in large or small letters. */
export const isPartOf = (name: string, typed = '') =>
  name.toLowerCase().includes(String(typed).toLowerCase());

const midnight = (date: string) => new Date(`${date}T00:00:00`).getTime();

/** Both include the whole day. */
export const isFrom = (moment: number, date: string) => moment >= midnight(date);
export const isUntil = (moment: number, date: string) => moment < new Date(midnight(date)).setHours(24);
