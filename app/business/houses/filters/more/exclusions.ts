import { type FilterChoice, type FilterForm, flatChoices } from '../../../../domain/filters/FilterForm';
import type { Right } from '../../../../domain/rights';
import type { Exclusions, MoreChoice } from '../../../../widgets/filters/more/MoreFilters';
import type { FilterValues, OptionSection } from '../../../../widgets/filters/more/sectionRules';
import type { HousePageType } from '../houseFilter';

// Names of choices: a flag is named by its field, any other choice by "field=value".
const entrusted = (...values: string[]) => values.map((value) => `entrustQueryEnum=${value}`);

const PLATFORM = 'roomPropertyEnum=COMPANY';
const PRIMARY = ['primaryAgent', 'noPrimaryAgent'];
const PROTECTION = ['protectRoom', 'noProtectRoom'];
const COMMITTEE = entrusted('NOT_COMMITTEE', 'HAVE_COMMITTEE', 'EXCLUSIVE_COMMITTEE');
const ENTRUSTMENT = [...COMMITTEE, ...entrusted('HAVE_ENTRUST', 'EXCLUSIVE_ENTRUST')];

/** If one of `choices` is selected, `greys` are greyed out, and both `greys` and `drops` are deselected. */
const rules: { choices: string[]; greys: string[]; drops?: string[] }[] = [
  { choices: [PLATFORM], greys: [...ENTRUSTMENT, ...PROTECTION] },
  {
    choices: PROTECTION,
    greys: [PLATFORM, 'primaryAgent', ...COMMITTEE],
    drops: ['roomPropertyEnum=PERSONAL', 'noPrimaryAgent'],
  },
  { choices: ENTRUSTMENT, greys: [PLATFORM] },
  { choices: COMMITTEE, greys: PROTECTION },
  { choices: PRIMARY, greys: PROTECTION },
  // The protection begins when a house is brought in, so that every new house is still protected.
  { choices: ['newRoom'], greys: [], drops: ['noProtectRoom'] },
  { choices: ['noProtectRoom'], greys: [], drops: ['newRoom'] },
];

const nameOf = (field: string, value: unknown) => (value === true ? field : `${field}=${String(value)}`);
const namesIn = (values: FilterValues) =>
  Object.entries(values).map(([field, value]) => nameOf(field, value));

const isGreyed = (greyed: readonly string[], { fields }: OptionSection, { value }: FilterChoice) =>
  greyed.includes(typeof fields === 'string' ? nameOf(fields, value) : String(value));

/** The state of the page when it opens with earlier choices. */
function openChoice(values: FilterValues): MoreChoice {
  const has = (fields: string[]) => fields.some((field) => field in values);
  return {
    values,
    greyed: [
      ...(has(['roomPropertyEnum', ...PRIMARY]) ? PROTECTION : []),
      ...(has(PROTECTION) ? [PLATFORM, 'primaryAgent'] : []),
    ],
  };
}

/** Applies the rules after a press. `next` are the values with that press. */
export function afterPress(old: MoreChoice, next: FilterValues): MoreChoice {
  const before = namesIn(old.values);
  const after = namesIn(next);
  const added = after.filter((name) => !before.includes(name));
  const pressed = added.length ? added : before.filter((name) => !after.includes(name));

  const touches =
    (names: string[]) =>
    ({ choices }: (typeof rules)[number]) =>
      choices.some((name) => names.includes(name));
  const called = rules.filter(touches(pressed));
  const dropped = called.flatMap(({ greys, drops = [] }) => [...greys, ...drops]);
  const values = Object.fromEntries(
    Object.entries(next).filter(([field, value]) => !dropped.includes(nameOf(field, value))),
  );

  const held = namesIn(values);
  const ended = rules.filter((rule) => touches(before)(rule) && !touches(held)(rule));
  const freed = ended.flatMap(({ greys }) => greys);
  // After a press the protection can be chosen again, unless the platform's own houses are selected.
  if (!held.includes(PLATFORM)) freed.push(...PROTECTION);
  return {
    values,
    greyed: [
      ...old.greyed.filter((name) => !freed.includes(name)),
      ...called.filter(touches(held)).flatMap(({ greys }) => greys),
    ],
  };
}

/** Choices that this list or the broker's rights exclude. They always stay greyed out. */
function overruled(form: FilterForm, pageType: HousePageType, holdsRight: (right: Right) => boolean) {
  const forOthers = form
    .flatMap((section) => ('dataSource' in section ? flatChoices(section.dataSource) : []))
    .filter(({ disabledBy }) => disabledBy && holdsRight(disabledBy))
    .map(({ value }) => String(value));
  return pageType === 'myHouse' ? [...forOthers, PLATFORM, 'nonRole'] : forOthers;
}

/** The exclusions for `MoreFilters`, if its form is that of a house list. */
export function houseExclusions(
  form: FilterForm,
  pageType: HousePageType,
  holdsRight: (right: Right) => boolean,
): Exclusions {
  const always = overruled(form, pageType, holdsRight);
  return {
    open: openChoice,
    afterPress,
    isGreyed: (greyed, section, choice) => isGreyed([...always, ...greyed], section, choice),
  };
}
