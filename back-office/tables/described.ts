/*
 * Puts readable labels beside the coded values of a record, taken from tables by field and value.
 */
import { entryIn, hasEntry } from './entries.ts';

type Labels = Record<string, Record<string, string>>;
type Texts<Thing, Known> = { [Field in keyof Thing & keyof Known & string as `${Field}Desc`]: string };

/** Adds the label of each enumerated value to a record: `roomStatusEnumDesc` beside `roomStatusEnum`. */
export const describer =
  <Known extends Labels>(labels: Known) =>
  <Thing extends object>(record: Thing): Thing & Texts<Thing, Known> => {
    const texts: Record<string, string> = {};
    for (const [field, value] of Object.entries(record)) {
      if (!hasEntry(labels, field)) continue;
      // A list gives its labels joined by commas. Values without a label drop out, so null gives
      // an empty text.
      texts[`${field}Desc`] = [value]
        .flat()
        .map((one) => entryIn(labels[field], one))
        .filter(Boolean)
        .join(',');
    }
    return { ...record, ...(texts as Texts<Thing, Known>) };
  };
