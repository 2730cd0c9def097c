import type { Person } from '../account/persons.ts';
import type { Fields } from '../answers.ts';
import type { Garden } from '../geography/gardens.ts';

/** Whether a thing is what one field of a query asks for. */
export type Rule<Thing> = (thing: Thing, wanted: any, query: Fields, person: Person) => boolean;
export type Rules<Thing> = Record<string, Rule<Thing>>;

const words: Record<string, boolean> = { true: true, false: false };

/** What a query really asks for: flags may come as text, and a field left empty asks for nothing. */
export const choicesIn = (query: Fields) =>
  Object.fromEntries(
    Object.entries(query)
      .filter(([, value]) => value !== '' && value != null && !(Array.isArray(value) && !value.length))
      .map(([field, value]) => [field, typeof value === 'string' ? (words[value] ?? value) : value]),
  );

/** Whether a thing is all that a query asks for. Fields without a rule ask for nothing. */
export const matcher =
  <Thing>(rules: Rules<Thing>) =>
  (thing: Thing, query: Fields, person: Person) => {
    for (const field in query) {
      if (field in rules && !rules[field](thing, query[field], query, person)) return false;
    }
    return true;
  };

const midnight = (date: string) => new Date(`${date}T00:00:00`).getTime();

/** What every list of houses, shared offices and outlets can be narrowed by. */
export const siteRules: Rules<{ garden: Garden }> = {
  cityCode: ({ garden }, code) => garden.cityCode === code,
  regionIds: ({ garden }, ids) => ids.includes(garden.regionId),
  businessAreaIds: ({ garden }, ids) => ids.includes(garden.businessAreaId),
  lineIds: ({ garden }, ids) => garden.lineIds.some((id) => ids.includes(id)),
  metroStationIds: ({ garden }, ids) => garden.metroStationIds.some((id) => ids.includes(id)),
  gardenId: ({ garden }, id) => garden.gardenId === id,
  gardenIds: ({ garden }, ids) => ids.includes(garden.gardenId),
};

export const expandRules: Rules<{ expandName: string; expandTime: number }> = {
  expandName: ({ expandName }, name) => expandName.includes(name),
  expandStartTime: ({ expandTime }, date) => expandTime >= midnight(date),
  expandEndTime: ({ expandTime }, date) => expandTime < midnight(date) + 86_400_000,
};
