import { arrayAddAnDel } from '../../../core/tool/arrays';
import type { FilterOption } from '../../../domain/filters/FilterOption';

// A choice is a tree: a kind ("区域" or "地铁") or a city, the regions or lines chosen
// in it, and what is chosen inside each of them. A place marked `all` is chosen as
// a whole, even if the places inside haven't been loaded.

type PlaceDraft = {
  chosen: FilterOption;
  /** For each column but the first: the place whose inside shows in the next column. */
  current: readonly FilterOption[];
};

export const isSame = (one: FilterOption) => (other: FilterOption) => other.value === one.value;
const isOther = (one: FilterOption) => (other: FilterOption) => other.value !== one.value;

export const startFrom = (value: FilterOption): PlaceDraft => ({
  chosen: value,
  current: value.children?.slice(0, 1) ?? [],
});

/**
 * Which of the options inside a place are chosen. If the place is chosen as a whole,
 * that is "不限", or all options if there is no "不限", or none if only one can be chosen.
 */
export function chosenOf(place: FilterOption | undefined, options: readonly FilterOption[], several = true) {
  // A filter that is made from a record may name all of its areas under each region.
  if (!place?.all) return (place?.children ?? []).filter((inner) => options.some(isSame(inner)));
  const unlimited = options.filter(({ value }) => !value);
  return unlimited.length || !several ? unlimited : options;
}

/** A tap on one of several options adds or removes it. "不限" is never chosen together with others. */
function toggleOption(
  place: FilterOption,
  option: FilterOption,
  options: readonly FilterOption[],
): FilterOption {
  const others = chosenOf(place, options).filter(({ value }) => value && option.value);
  const children = arrayAddAnDel(others, option, 'value');
  return { ...place, children, all: !option.value || children.length === options.length };
}

/** A tap on a region or line chooses all of it. If several can be chosen, a second tap removes it. */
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

/**
 * Changes a place further down the tree. Its parents are added when something
 * inside is chosen, and removed together with the last.
 */
function changeInside(
  place: FilterOption,
  [next, ...rest]: readonly FilterOption[],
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
 * Returns the draft after a tap on an option of the column at `depth`, which has these
 * `options`. `several` says for each column whether several of its options can be chosen.
 */
export function tapPlace(
  { chosen, current }: PlaceDraft,
  depth: number,
  option: FilterOption,
  options: readonly FilterOption[],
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
  [next, ...rest]: readonly FilterOption[],
): FilterOption | undefined => (next ? findInside(place?.children?.find(isSame(next)), rest) : place);

/** The text of the tab for a single place: the name of the innermost one. */
export const innermostLabel = ({ label, children: [inner] = [] }: FilterOption): string =>
  inner?.value ? innermostLabel(inner) : label;

/** The text of the tab if several places can be chosen. */
export const severalLabel = ({ children = [] }: FilterOption) =>
  children.length > 1 ? '多选' : (children[0]?.label ?? '');
