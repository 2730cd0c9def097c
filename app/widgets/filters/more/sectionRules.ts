import { arrayAddAnDel } from '../../../core/tool/arrays';
import {
  type ChoiceSection,
  type DateRangeSection,
  type FilterChoice,
  type FilterForm,
  type FilterSection,
  flatChoices,
  type RangeSection,
  type RequestSection,
} from '../../../domain/filters/FilterForm';
import { dateRangeFault } from '../ranges/dateRangeRules';
import { rangeFault } from '../ranges/rangeRules';

/** What is chosen in a form, by field. */
export type FilterValues = Record<string, unknown>;

export type OptionSection = ChoiceSection | RequestSection;

/**
 * What is chosen in a section. Several flags are joined into a text, which is
 * equal as long as nothing changes: then the section isn't drawn again.
 */
export const heldBy = ({ fields }: OptionSection, values: FilterValues): unknown =>
  typeof fields === 'string' ? values[fields] : fields.filter((field) => values[field] === true).join();

export function isChosen({ fields, multiple }: OptionSection, { value }: FilterChoice, held: unknown) {
  if (typeof fields !== 'string') return String(held).split(',').includes(String(value));
  return multiple ? Array.isArray(held) && held.includes(value) : held === value;
}

/** Adds the questions that follow from what is chosen, each below the section that it belongs to. */
export const withFollowUps = (form: FilterForm, values: FilterValues): FilterForm =>
  form.flatMap((section) => {
    if (section.type !== 'select') return [section];
    const held = heldBy(section, values);
    const chosen = flatChoices(section.dataSource).find(
      (choice) => choice.children && isChosen(section, choice, held),
    );
    return chosen ? [section, chosen.children!] : [section];
  });

/** Returns the values after a press on a choice. A second press removes it. */
export function pressChoice(section: OptionSection, choice: FilterChoice, old: FilterValues): FilterValues {
  const { fields, multiple } = section;
  const { value } = choice;
  const wasChosen = isChosen(section, choice, heldBy(section, old));
  const values = without(old, followUpFields(section));

  if (typeof fields !== 'string') {
    const others = without(values, [...rivals(section as ChoiceSection, choice), String(value)]);
    return wasChosen ? others : { ...others, [String(value)]: true };
  }
  if (multiple) return { ...values, [fields]: arrayAddAnDel(values[fields] as unknown[] | undefined, value) };
  return wasChosen ? without(values, [fields]) : { ...values, [fields]: value };
}

/** The flags that are removed when this choice is pressed. */
function rivals({ type, multiple, fields, dataSource }: ChoiceSection, choice: FilterChoice) {
  if (type === 'selectRole') return choice.value === 'nonRole' ? fields : ['nonRole'];
  if (!multiple) return fields;
  const group = dataSource.find((entry) => Array.isArray(entry) && entry.includes(choice)) as
    FilterChoice[] | undefined;
  return (group ?? []).map(({ value }) => String(value));
}

const followUpFields = (section: OptionSection) =>
  section.type === 'request'
    ? []
    : flatChoices(section.dataSource).flatMap(({ children }) => children?.fields ?? []);

export const without = (values: FilterValues, fields: readonly string[]): FilterValues =>
  Object.fromEntries(Object.entries(values).filter(([field]) => !fields.includes(field)));

/** Returns what is wrong with the first invalid range of the form, or undefined. */
export function firstRangeFault(form: FilterForm, values: FilterValues) {
  const faultOf = (section: FilterSection) => {
    if (section.type === 'range') return rangeFault(rangeOf(section, values), section);
    if (section.type === 'daterange') return dateRangeFault(rangeOf(section, values), section);
  };
  return form.map(faultOf).find(Boolean);
}

/** Both ends of a range, as the broker has typed or picked them. */
export const rangeOf = ({ fields }: RangeSection | DateRangeSection, values: FilterValues) =>
  fields.map((field) => values[field] as string | undefined);
