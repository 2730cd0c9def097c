import { arrayAddAnDel } from '../../../core/tool/arrays';
import type { FilterOption } from '../../../domain/filters/FilterOption';

// A choice is a tree: a kind or city, the regions or lines chosen in it, and what is chosen inside each of them.
// A place marked `all` is chosen as a whole, whether or not its inside has been loaded.

type PlaceDraft = {
  chosen: FilterOption;
  /** The place in each column but the first whose inside the next column shows. */
  current: FilterOption[];
};

export const isSame = (one: FilterOption) => (other: FilterOption) => other.value === one.value;
const isOther = (one: FilterOption) => (other: FilterOption) => other.value !== one.value;

export const startFrom = (value: FilterOption): PlaceDraft => ({
  chosen: value,
  current: value.children?.slice(0, 1) ?? [],
});

/**
 * What is chosen among the options inside a place. In a place chosen as a whole that is "不限", or all options where
 * there is no "不限". Where only one can be chosen, none is yet.
 */
export function chosenOf(place: FilterOption | undefined, options: FilterOption[], several = true) {
  if (!place?.all) return place?.children ?? [];
  const unlimited = options.filter(({ value }) => !value);
  return unlimited.length || !several ? unlimited : options;
}

/** A tap on one of several options: chosen, or given up again. "不限" stands alone. */
function toggleOption(place: FilterOption, option: FilterOption, options: FilterOption[]): FilterOption {
  const others = chosenOf(place, options).filter(({ value }) => value && option.value);
  const children = arrayAddAnDel(others, option, 'value');
  return { ...place, children, all: !option.value || children.length === options.length };
}

/** A tap on a region or line chooses all of it. Where there may be several, a second tap gives it up. */
function togglePlace(
  place: FilterOption,
  option: FilterOption,
  several: boolean,
  isCurrent: boolean,
): FilterOption {
  const chosen = place.children ?? [];
  const whole = { ...option, all: true };
  if (!several) return { ...place, children: [whole] };
  if (!chosen.some(isSame(option))) return { ...place, children: [...chosen, whole] };
  return isCurrent ? { ...place, children: chosen.filter(isOther(option)) } : place;
}

/** Changes a place further down. It joins the choice when something in it is chosen, and leaves with the last. */
function changeInside(
  place: FilterOption,
  [next, ...rest]: FilterOption[],
  change: (inner: FilterOption) => FilterOption,
): FilterOption {
  if (!next) return change(place);
  const chosen = place.children ?? [];
  const old = chosen.find(isSame(next));
  const changed = changeInside(old ?? { ...next, children: [], all: false }, rest, change);
  if (!changed.all && !changed.children?.length) return { ...place, children: chosen.filter(isOther(next)) };
  return {
    ...place,
    children: old ? chosen.map((one) => (one === old ? changed : one)) : [...chosen, changed],
  };
}

/**
 * The draft after a tap on an option of the column at `depth`, which offers `options`. `several` tells for each
 * column whether several of its options may be chosen together.
 */
export function tapPlace(
  { chosen, current }: PlaceDraft,
  depth: number,
  option: FilterOption,
  options: FilterOption[],
  several: boolean[],
): PlaceDraft {
  if (depth === 0) return { chosen: option, current: [] };
  const above = current.slice(0, depth - 1);
  if (depth < several.length - 1) {
    const isCurrent = current[depth - 1]?.value === option.value;
    const choose = (place: FilterOption) => togglePlace(place, option, several[depth], isCurrent);
    return { chosen: changeInside(chosen, above, choose), current: [...above, option] };
  }
  const choose = (place: FilterOption) =>
    several[depth] ? toggleOption(place, option, options) : { ...place, children: [option], all: false };
  return { chosen: changeInside(chosen, above, choose), current };
}

export const findInside = (
  place: FilterOption | undefined,
  [next, ...rest]: FilterOption[],
): FilterOption | undefined => (next ? findInside(place?.children?.find(isSame(next)), rest) : place);

/** The tab's text for one place: the innermost that has a name of its own. */
export const innermostLabel = ({ label, children: [inner] = [] }: FilterOption): string =>
  inner?.value ? innermostLabel(inner) : label;

/** The tab's text where several may be chosen. */
export const severalLabel = ({ children = [] }: FilterOption) =>
  children.length > 1 ? '多选' : (children[0]?.label ?? '');
